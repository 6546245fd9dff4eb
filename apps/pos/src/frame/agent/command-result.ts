// What a command's answer says of its effect, in each of the shapes that agents give it.
import { isRecord } from "#core";

/** Nothing for an answer that does not tell. */
export function eventsOfResult(result: unknown): readonly unknown[] | undefined {
  const events = isRecord(result) ? (result.events ?? result.drafts) : result;
  return Array.isArray(events) ? events : undefined;
}

export function orderIdOfResult(result: unknown): string | undefined {
  if (isRecord(result) && typeof result.order_id === "string") return result.order_id;
  const [first] = eventsOfResult(result) ?? [];
  const id = isRecord(first) && isRecord(first.data) ? first.data.order_id : undefined;
  return typeof id === "string" ? id : undefined;
}
