import { compareText } from "../values/text.ts";
import type { EventEnvelope } from "./envelope.ts";

type Stamped = Pick<EventEnvelope, "id" | "device_time">;

/** Oldest first. The ids decide within one instant, so every device arrives at the same order. */
export function compareByTime(a: Stamped, b: Stamped): number {
  return a.device_time - b.device_time || compareText(a.id, b.id);
}
