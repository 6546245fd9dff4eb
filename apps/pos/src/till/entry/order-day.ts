// The day and time that an order stands for, where today's orders are not alone.
import { type DerivedOrder, formatMoment, isPromisedAfter, translate } from "#core";
import { agentStore, currentBusinessDay } from "#frame/agent/agent-store.ts";
import { hhmm } from "#ui/clock.ts";

function isForOtherDay({ business_day, opened }: DerivedOrder): boolean {
  return isPromisedAfter(business_day, opened.promised_at, agentStore.catalog?.hq?.timezone);
}

/**
 * When the order is for, unless that is the day on which it was ordered. Of another that an earlier day has left, that
 * day: today may have one with its number.
 */
export function otherDay(order: DerivedOrder): string | undefined {
  if (isForOtherDay(order)) return formatMoment(order.opened.promised_at, "weekdayDateTime");
  return order.business_day === currentBusinessDay() ? undefined : order.business_day;
}

/** When it is for on the day on which it was ordered. */
export function dueText(order: DerivedOrder): string | undefined {
  const { promised_at } = order.opened;
  if (promised_at === undefined || isForOtherDay(order)) return undefined;
  return translate("· due {hhmm}", { hhmm: hhmm(promised_at) });
}
