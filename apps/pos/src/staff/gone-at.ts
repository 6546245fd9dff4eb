// When whoever touched a till last counts as gone from it.
import { minuteMs } from "#core";

export interface Touch {
  at: number;
  /** The store's trading day then; null while none was open. */
  day?: string | null;
}

/** How long they may leave the till alone once their day is over. */
export const minutesAfterDay = 30;

/** `day` is that of now; undefined until it is known. With 0 minutes, they may leave the till alone until it changes. */
export function goneAt(touch: Touch, day: string | null | undefined, minutes: number): number {
  const isOver = day === null || (day !== undefined && day !== touch.day);
  return touch.at + (minutes || (isOver ? minutesAfterDay : Infinity)) * minuteMs;
}
