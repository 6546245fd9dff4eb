// Readers of a command's arguments. "Given" means one thing everywhere: present, not null, not "".
// A reader answers undefined for what is not given, and refuses what is given in a form it cannot use.
import { maxTextLength } from "../events/field-kinds.ts";
import { isFiniteNumber, isTooLarge, isWholeNumber, roundTo } from "../values/numbers.ts";
import { isOneOf, isRecord, type UnknownRecord } from "../values/records.ts";
import { cleanText, cutText } from "../values/text.ts";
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

function requireInRange<T>(value: T): T {
  if (isTooLarge(value)) throw new CommandError("That number is too large");
  return value;
}

function reader<T>(expected: string, accepts: (value: unknown) => value is T) {
  return (args: CommandArgs, name: string, refusal = `${name} must be ${expected}`): T | undefined => {
    const value = args[name];
    if (!isGiven(value)) return undefined;
    if (!accepts(value)) throw new CommandError(refusal);
    return requireInRange(value);
  };
}

export const numberArg = reader("a number", isFiniteNumber);
export const wholeArg = reader("a whole number", isWholeNumber);
export const recordArg = reader<UnknownRecord>("a record", isRecord);
export const listArg = reader<unknown[]>("a list", Array.isArray);

const stringArg = reader("a text", (value) => typeof value === "string");

/** A number counts as its digits: tables and references come as either. */
function wholeText(args: CommandArgs, name: string, refusal?: string): string | undefined {
  const value = args[name];
  return isFiniteNumber(value) ? String(value) : stringArg(args, name, refusal);
}

function requireFits(text: string | undefined): string | undefined {
  if (text && text.length > maxTextLength) {
    throw new CommandError(`That text is too long: at most ${maxTextLength} characters`);
  }
  return text;
}

/** The text as it was sent. It is refused when too long: cut, an id or a name would mean something else. */
export function textArg(args: CommandArgs, name: string, refusal?: string): string | undefined {
  return requireFits(wholeText(args, name, refusal));
}

/** A list of such texts. */
export function textsArg(args: CommandArgs, name: string): string[] | undefined {
  const each = (text: unknown) => textArg({ text }, "text", `${name} must be a list of texts`) ?? "";
  return listArg(args, name)?.map(each);
}

/** What a person typed: trimmed, cut to `max`, and not given when nothing is left. */
export function typedArg(args: CommandArgs, name: string, max = Infinity): string | undefined {
  return requireFits(cleanText(wholeText(args, name) ?? "", max) || undefined);
}

/** A detail of something already charged or sold: a bad one is left out, as it is no reason to refuse. */
export function detailArg(args: CommandArgs, name: string, max = maxTextLength): string | undefined {
  const value = args[name];
  return typeof value === "string" || isFiniteNumber(value) ? typedArg(args, name, max) : undefined;
}

export function choiceArg<const T>(
  args: CommandArgs,
  name: string,
  choices: readonly T[],
  refusal?: string,
): T | undefined {
  return reader(`one of ${choices.join(", ")}`, (value) => isOneOf(choices, value))(args, name, refusal);
}

/** The text as it was sent, cut to what its field holds. */
export function cutArg(args: CommandArgs, name: string, max = maxTextLength): string | undefined {
  const text = wholeText(args, name);
  return text && cutText(text, max);
}

export function requireText(args: CommandArgs, name: string, refusal = `${name} required`): string {
  return requireValue(textArg(args, name, refusal), refusal);
}

export function requireChoice<const T>(
  args: CommandArgs,
  name: string,
  choices: readonly T[],
  refusal: string,
): T {
  return requireValue(choiceArg(args, name, choices, refusal), refusal);
}

/** The typed `reason` of a manager's correction: an auditor must be able to make something of it. */
export function requireExplanation(args: CommandArgs, refusal: string): string {
  const reason = typedArg(args, "reason", 300) ?? "";
  if (reason.length < 3) throw new CommandError(refusal);
  return reason;
}

/** A number, or its digits as text. Anything else is NaN, which the command refuses in its own words. */
export function numericArg(args: CommandArgs, name: string): number | undefined {
  const value = args[name];
  if (!isGiven(value)) return undefined;
  const numeric = typeof value === "number" || (typeof value === "string" && value.trim() !== "");
  return numeric ? requireInRange(Number(value)) : NaN;
}

/** Rounded to a whole number; what is no number counts as not given. */
export function roundedArg(args: CommandArgs, name: string): number | undefined {
  const value = numericArg(args, name);
  return isFiniteNumber(value) ? roundTo(value, 0) : undefined;
}

/** A seat, a course, a number of guests: a whole number, of which 0 means none. */
export function countArg(
  args: CommandArgs,
  name: string,
  refusal = `${name} must be a whole number, 0 or more`,
): number | undefined {
  const count = numericArg(args, name) ?? 0;
  if (!isWholeNumber(count) || count < 0) throw new CommandError(refusal);
  return count || undefined;
}

/** Milliseconds since the epoch. */
export function instantArg(
  args: CommandArgs,
  name: string,
  refusal = `${name} must be a time`,
): number | undefined {
  const instant = numericArg(args, name);
  if (instant !== undefined && !isFiniteNumber(instant)) throw new CommandError(refusal);
  return instant;
}
