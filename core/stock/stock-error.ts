// The refusal of the stock and cash commands, and the check of a number that they all share.
import { DomainError } from "../values/domain-error.ts";
import { isFiniteNumber, isTooLarge } from "../values/numbers.ts";

export class StockError extends DomainError {}

/** Takes a number or its text. Null and a blank are refused: as 0 they would record "counted none". */
export function nonNegativeNumber(value: unknown, label: string): number {
  const number = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
  if (isTooLarge(number)) throw new StockError(`${label} is too large`);
  if (isFiniteNumber(number) && number >= 0) return number;
  throw new StockError(`${label} must be a number of zero or more`);
}
