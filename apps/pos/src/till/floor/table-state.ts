// Which order stands at a table or on a tab, and how far along its guests are.
import {
  compareText,
  type DerivedOrder,
  firstAtTable,
  isBarTab,
  isFinished,
  minuteMs,
  payableAmount,
  translate,
  ulidTime,
} from "#core";

export type TableKind = "table" | "bar";

/** In the legend's order. */
export const tableStates = ["free", "seated", "kitchen", "bill", "paid"] as const;

export type TableState = (typeof tableStates)[number];

export const tableStateLabels = (): Record<TableState, string> => ({
  free: translate("Free"),
  seated: translate("Seated"),
  kitchen: translate("In kitchen"),
  bill: translate("Bill printed"),
  paid: translate("Paid · clear table"),
});

export function shortStateLabel(state: TableState): string {
  return tableStateLabels()[state].replace(/ · .*/, "");
}

/** Nobody may have cleared the table after the parties before: they are gone, and these guests perhaps are not. */
function lastToLeave(order: DerivedOrder, found: DerivedOrder | undefined): DerivedOrder {
  const leftAt = ({ closed_at = 0 }: DerivedOrder) => closed_at;
  return found && (leftAt(found) - leftAt(order) || compareText(found.id, order.id)) > 0 ? found : order;
}

/**
 * The order at each table, or on each tab: a tab named "4" is not table 4. With `clearAfterPay`, or with money still
 * due, a closed order keeps its table until somebody has cleared it, or seated the next guests.
 */
export function tableOrders(
  ordersOfDay: readonly DerivedOrder[],
  kind: TableKind,
  clearAfterPay: boolean,
): ReadonlyMap<string, DerivedOrder> {
  const running = new Map<string, DerivedOrder>();
  const uncleared = new Map<string, DerivedOrder>();
  for (const order of ordersOfDay) {
    const { table, status, opened } = order;
    if (!table || order.merged_into || status === "voided" || isBarTab(order) !== (kind === "bar")) continue;
    const lingers =
      opened.channel === "table" && !order.cleared && (clearAfterPay || payableAmount(order) > 0);
    if (status !== "closed") running.set(table, firstAtTable(order, running.get(table)));
    else if (lingers) uncleared.set(table, lastToLeave(order, uncleared.get(table)));
  }
  return new Map([...uncleared, ...running]);
}

export function openTabs(ordersOfDay: readonly DerivedOrder[]): DerivedOrder[] {
  return ordersOfDay.filter((order) => isBarTab(order) && !order.merged_into && !isFinished(order));
}

/** Tills that were out of reach of each other can both seat one table. The plan shows only one of the orders. */
export function otherOrdersAt(ordersOfDay: readonly DerivedOrder[], order: DerivedOrder): DerivedOrder[] {
  return ordersOfDay.filter(
    (other) =>
      other.id !== order.id &&
      other.table === order.table &&
      isBarTab(other) === isBarTab(order) &&
      !isFinished(other),
  );
}

export function tableState(order: DerivedOrder | undefined): TableState {
  if (!order) return "free";
  const isPaid = order.status === "closed" ? payableAmount(order) === 0 : order.due <= 0 && order.total > 0;
  if (isPaid) return "paid";
  if (order.bill_printed_at !== undefined) return "bill";
  return order.lines.some((line) => line.sent && !line.voided) ? "kitchen" : "seated";
}

/** An order that guests placed themselves has a hashed id, which tells no time: it counts from its sending. */
export function openedAt({ id, kitchen }: DerivedOrder): number | undefined {
  return (/^[0-7]/.test(id) ? ulidTime(id) : undefined) ?? kitchen?.sent_at;
}

export function minutesOpen(since: number | undefined, now: number): number {
  return Math.max(0, Math.round((now - (since ?? now)) / minuteMs));
}
