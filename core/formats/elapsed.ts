// A time that has passed, as the kitchen's tickets and the order-ready board show it.
import { twoDigits } from "./days.ts";

/** "4:05". Minutes are not wrapped at the hour, and a start in the future reads "0:00". */
export function elapsedText(elapsedMs: number): string {
  const seconds = Math.max(0, Math.floor(elapsedMs / 1000));
  return `${Math.floor(seconds / 60)}:${twoDigits(seconds % 60)}`;
}
