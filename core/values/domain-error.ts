/** A refusal: its message is the English sentence that the user sees, values filled in. */
export class DomainError extends Error {}
