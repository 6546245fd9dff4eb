// Which order stands at a table or on a tab, and how far along its guests are.
import {
  type DerivedOrder,
  type FloorTable,
  type HqSettings,
  isFinished,
  minuteMs,
  translate,
  ulidTime,
} from "#core";

export type TableState = "free" | "seated" | "kitchen" | "bill" | "paid";

export const tableStateLabels: Record<TableState, string> = {
  free: translate("Free"),
  seated: translate("Seated"),
  kitchen: translate("In kitchen"),
  bill: translate("Bill printed"),
  paid: translate("Paid · clear table"),
};

export function shortStateLabel(state: TableState): string {
  return tableStateLabels[state].replace(/ · .*/, "");
}

const usualSeats = 4;
const defaultTables: FloorTable[] = Array.from({ length: 12 }, (_, index) => ({ id: `T${index + 1}` }));

export function floorTables(floor: HqSettings["floor"]): FloorTable[] {
  return floor?.tables?.length ? floor.tables : defaultTables;
}

export function seatsOf(table: FloorTable): number {
  return table.seats ?? usualSeats;
}

/** With `clearAfterPay`, a closed order keeps its table until somebody has cleared it. */
export function tableOrder(
  ordersOfDay: readonly DerivedOrder[],
  table: string,
  clearAfterPay: boolean,
): DerivedOrder | undefined {
  const here = ordersOfDay.filter(
    (order) => order.table === table && !order.merged_into && order.status !== "voided",
  );
  return (
    here.find((order) => order.status !== "closed") ??
    here.find((order) => clearAfterPay && !order.cleared && order.opened.channel === "table")
  );
}

export function openTabs(ordersOfDay: readonly DerivedOrder[]): DerivedOrder[] {
  return ordersOfDay.filter((order) => order.opened.channel === "bar" && !isFinished(order));
}

export function tableState(order: DerivedOrder | undefined): TableState {
  if (!order) return "free";
  if (order.status === "closed" || (order.due <= 0 && order.total > 0)) return "paid";
  if (order.bill_printed_at !== undefined) return "bill";
  return order.lines.some((line) => line.sent && !line.voided) ? "kitchen" : "seated";
}

export function minutesOpen(order: DerivedOrder, now: number): number {
  return Math.max(0, Math.round((now - (ulidTime(order.id) ?? now)) / minuteMs));
}
