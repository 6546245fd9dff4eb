import { DomainError } from "../values/domain-error.ts";

/** A choice that the menu does not allow. */
export class MenuError extends DomainError {}
