// A trading day that nobody closed. Trading on past midnight is no fault until the morning.
import { daysBetween, localDay, localHHMM } from "#core";

const morning = "06:00";

export function staleTradingDay(
  day: string | null | undefined,
  at: number,
): { day: string; days: number } | undefined {
  if (!day) return undefined;
  const days = daysBetween(day, localDay(at));
  return days > 1 || (days === 1 && localHHMM(at) >= morning) ? { day, days } : undefined;
}
