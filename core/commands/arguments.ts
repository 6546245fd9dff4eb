// Readers of a command's arguments. "Given" means one thing everywhere: present, not null, not "".
// A reader answers undefined for what is not given, and refuses what is given in a form it cannot use.
import { isFiniteNumber, isWholeNumber } from "../values/numbers.ts";
import { isOneOf, isRecord, type UnknownRecord } from "../values/records.ts";
import { cleanText } from "../values/text.ts";
import { CommandError } from "./command-error.ts";
import type { CommandArgs } from "./context.ts";

export function isGiven<T>(value: T): value is NonNullable<T> {
  return value !== undefined && value !== null && value !== "";
}

/** 0 and false are values. */
export function requireValue<T>(value: T, refusal: string): NonNullable<T> {
  if (!isGiven(value)) throw new CommandError(refusal);
  return value;
}

function reader<T>(expected: string, accepts: (value: unknown) => value is T) {
  return (args: CommandArgs, name: string, refusal = `${name} must be ${expected}`): T | undefined => {
    const value = args[name];
    if (!isGiven(value)) return undefined;
    if (!accepts(value)) throw new CommandError(refusal);
    return value;
  };
}

export const numberArg = reader("a number", isFiniteNumber);
export const wholeArg = reader("a whole number", isWholeNumber);
export const recordArg = reader<UnknownRecord>("a record", isRecord);
export const listArg = reader<unknown[]>("a list", Array.isArray);

const stringArg = reader("a text", (value) => typeof value === "string");

/** The text as it was sent. A number counts as its digits: tables and references come as either. */
export function textArg(args: CommandArgs, name: string, refusal?: string): string | undefined {
  const value = args[name];
  return isFiniteNumber(value) ? String(value) : stringArg(args, name, refusal);
}

/** What a person typed: trimmed, cut to `max`, and not given when nothing is left. */
export function typedArg(args: CommandArgs, name: string, max = Infinity): string | undefined {
  return cleanText(textArg(args, name) ?? "", max) || undefined;
}

export function choiceArg<const T>(
  args: CommandArgs,
  name: string,
  choices: readonly T[],
  refusal?: string,
): T | undefined {
  return reader(`one of ${choices.join(", ")}`, (value) => isOneOf(choices, value))(args, name, refusal);
}
