// The warning on a till whose trading day was never closed.
import { translate } from "#core";

/** A short date in the device's own locale. Noon is the same day however the clocks change. */
function dayLabel(day: string): string {
  return new Date(`${day}T12:00:00`).toLocaleDateString(undefined, {
    weekday: "short",
    day: "numeric",
    month: "short",
  });
}

export function staleDayText({ day, days }: { day: string; days: number }): string {
  const values = { day: dayLabel(day), days };
  return days === 1
    ? translate(
        "This till is still trading on yesterday ({day}): every sale is filed under that date. Close the day and open today.",
        values,
      )
    : translate(
        "This till is still trading on {day}, {days} days ago: every sale is filed under that date. Close the day and open today.",
        values,
      );
}
