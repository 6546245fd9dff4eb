// Reading what was thrown, or what would throw.
import { isRecord } from "./records.ts";

/** Errors are not all that gets thrown: the hosting apps reject with plain records and bare texts too. */
export function failureText(failure: unknown): string {
  return String((isRecord(failure) && failure.message) || failure);
}

/** Undefined for a text that is no JSON. The decoder's error is dropped: it quotes the text, secrets and all. */
export function decodeJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
