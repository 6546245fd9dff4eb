// What stands in the way of closing the trading day: open orders and drawers block it, the rest warns. An order that an
// earlier close left open (its till was out of reach) counts like one of the day's own.

import type { MoneySettings } from "../formats/region.ts";
import { isPromisedAfter } from "../kitchen/kitchen-jobs.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { orderDuty } from "../orders/order-duty.ts";
import { unfinishedOrders } from "../orders/order-lookup.ts";
import { payableAmount } from "../orders/till-money.ts";
import type { TillState } from "../orders/till-state.ts";
import { todaysOrders } from "../orders/todays-orders.ts";
import { dotted } from "../values/text.ts";
import { reportMoney } from "./report-money.ts";

/**
 * One entry for each kind of finding. The level only sorts and counts findings: closeDay refuses
 * through its own two requirements, so a new "block" entry here does not by itself stop a close.
 * `satisfies` keeps the exact keys, from which the item's `kind` is typed.
 */
const checks = {
  open_orders: {
    level: "block",
    one: "order still open. Pay and close or void it first.",
    many: "orders still open. Pay and close or void them first.",
    maxDetail: 12,
  },
  open_drawers: {
    level: "block",
    one: "drawer not cashed up. Count it (Cash-up), or a manager closes past this.",
    many: "drawers not cashed up. Count them (Cash-up), or a manager closes past this.",
  },
  later_orders: {
    level: "warn",
    one: "order for a later day stays open.",
    many: "orders for later days stay open.",
    maxDetail: 12,
  },
  clocked_in: {
    level: "warn",
    one: "staff member is still clocked in. Clock them out now: at the end of their rostered shift, or now (marked automatic, for a manager to check).",
    many: "staff members are still clocked in. Clock them out now: at the end of their rostered shift, or now (marked automatic, for a manager to check).",
  },
  deliveries: {
    level: "warn",
    one: "delivery is still out with a driver.",
    many: "deliveries are still out with a driver.",
  },
  unsynced: {
    level: "warn",
    one: "device has sales this till has not received yet. Their sales count when they reconnect.",
    many: "devices have sales this till has not received yet. Their sales count when they reconnect.",
  },
} satisfies Record<string, Check>;

/**
 * `one` and `many` follow the count in the finished text, so they start in lower case with the
 * noun. Without `maxDetail` the whole detail is kept.
 */
interface Check {
  level: "block" | "warn";
  one: string;
  many: string;
  maxDetail?: number;
}

/**
 * `count` is the full number found, and `detail` may be shorter: 13 open orders give a count of 13
 * and 12 details. Of this, closeDay stores `kind` and `count` with the closed day.
 */
export interface CloseDayCheckItem {
  kind: keyof typeof checks;
  level: Check["level"];
  count: number;
  text: string;
  detail: string[];
}

/**
 * `business_day` is null while no day is open. `blockers` and `warnings` count items, not what is
 * in them: 13 open orders are one blocker.
 */
export interface CloseDayChecks {
  business_day: string | null;
  items: CloseDayCheckItem[];
  blockers: number;
  warnings: number;
}

function checkItem(kind: CloseDayCheckItem["kind"], found: readonly string[]): CloseDayCheckItem {
  // The annotation widens the entry to Check, so that `maxDetail` can be read from entries that do
  // not set it.
  const { level, one, many, maxDetail }: Check = checks[kind];
  const count = found.length;
  return {
    kind,
    level,
    count,
    text: `${count} ${count === 1 ? one : many}`,
    detail: found.slice(0, maxDetail),
  };
}

/**
 * The unfinished orders, split in two: an order is in one list or the other, so the same order
 * cannot both block and warn.
 */
interface OpenOrders {
  /** To be paid and closed, or voided, before the day ends. */
  due: DerivedOrder[];
  /** Promised for a later day. */
  later: DerivedOrder[];
}

/** `tz` is the store's. */
export function openOrders(state: TillState, tz?: string): OpenOrders {
  const day = state.business_day ?? "";
  const isForLater = ({ opened }: DerivedOrder) => isPromisedAfter(day, opened.promised_at, tz);
  const open = unfinishedOrders(state);
  // Both lists come from one fetch and one test, which keeps them complete and apart. closeDay
  // uses `due` as well, so its refusal and the report agree when given the same time zone.
  return { due: open.filter((order) => !isForLater(order)), later: open.filter(isForLater) };
}

/**
 * Gives "Tab Sam (#1)" for a named bar tab, "Table 4 (#2)" for other orders with a table, and "#3"
 * without one.
 */
function labelOf({ table, number, opened }: DerivedOrder): string {
  return table ? `${opened.channel === "bar" ? "Tab" : "Table"} ${table} (#${number})` : `#${number}`;
}

/**
 * Money owed comes first; only an order with nothing left to pay is looked at for unsent food.
 * False means there is nothing to add, and the label then stands alone, as in "#3".
 */
function standing(order: DerivedOrder, money: (cents: number) => string): string | false {
  const payable = payableAmount(order);
  if (payable > 0) return `${money(payable)} due`;
  return orderDuty(order) === "send" && "paid, not sent to the kitchen";
}

/**
 * Paid and closed orders count too, for a driver can be out after the money is in. Of the statuses
 * only "voided" rules an order out, and "assigned" counts like "out".
 */
function isWithDriver({ opened, status, delivery, merged_into }: DerivedOrder): boolean {
  return (
    !merged_into &&
    opened.service === "delivery" &&
    status !== "voided" &&
    (delivery?.status === "assigned" || delivery?.status === "out")
  );
}

/**
 * Reports without refusing or changing anything, so a screen can show it before the close and
 * closeDay can record it. Time zone, money format and the devices not yet synced come from the
 * caller, as the state does not supply them here.
 */
export function closeDayCheck(
  state: TillState,
  options: { money?: MoneySettings; tz?: string; unsynced?: readonly string[] } = {},
): CloseDayChecks {
  const { business_day, cash, attendance } = state;
  const money = reportMoney(options.money);
  const { due, later } = openOrders(state, options.tz);
  // Gives the date itself when it differs from the open day, so the label reads "#1 · 2024-03-04 ·
  // R65.00 due", and false for the day's own orders.
  const ofEarlierDay = (order: DerivedOrder) => order.business_day !== business_day && order.business_day;
  const openOrder = (order: DerivedOrder) =>
    dotted(labelOf(order), ofEarlierDay(order), standing(order, money));
  // The order here is the order shown, with the blocking kinds first. Kinds with nothing found
  // drop out at the end, so an empty list means nothing stands in the way.
  const items = [
    checkItem("open_orders", due.map(openOrder)),
    checkItem(
      "open_drawers",
      (cash?.open ?? []).map((shift) =>
        dotted(shift.drawer, `opened by ${shift.by}`, `expected ${money(shift.expected)}`),
      ),
    ),
    checkItem("later_orders", later.map(openOrder)),
    checkItem(
      "clocked_in",
      (attendance?.on ?? []).map(({ name, on_break }) => (on_break ? `${name} (on a break)` : name)),
    ),
    checkItem(
      "deliveries",
      todaysOrders(state)
        .filter(isWithDriver)
        .map((order) => dotted(`#${order.number}`, order.delivery?.driver_name)),
    ),
    checkItem("unsynced", options.unsynced ?? []),
  ].filter((item) => item.count > 0);
  // There are just two levels, so what does not block is a warning. A third level would be counted
  // among the warnings.
  const blockers = items.filter((item) => item.level === "block").length;
  return { business_day, items, blockers, warnings: items.length - blockers };
}
