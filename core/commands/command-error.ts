import { DomainError } from "../values/domain-error.ts";

/** A refused command. It recorded nothing, and the agent answers with this message. */
export class CommandError extends DomainError {}
