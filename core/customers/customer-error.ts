import { DomainError } from "../values/domain-error.ts";

/** A refusal of what was typed about a customer. Nothing was recorded. */
export class CustomerError extends DomainError {}

export class ConsentError extends CustomerError {}
