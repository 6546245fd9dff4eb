// Sit-down service and bar tabs. A table's lock is advice for the screens: no command heeds it.
import { numericArg, requireText, requireValue, typedArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { Command, CommandEnv } from "../../commands/context.ts";
import {
  findOrder,
  openTableOrder,
  requireNotPrepaid,
  requireOpen,
  requireTable,
  requireUnlocked,
  requireUnvoided,
} from "../../commands/order-rules.ts";
import { draftEvent, type EventDraft } from "../../events/envelope.ts";
import { minuteMs } from "../../formats/days.ts";
import { formatMoney } from "../../formats/money.ts";
import { type DerivedOrder, dueApartFromRefunds, isBarTab } from "../../orders/derived-order.ts";
import { liveLines, serviceChargeBase } from "../../orders/order-lines.ts";
import { payableAmount } from "../../orders/till-money.ts";
import type { TillState } from "../../orders/till-state.ts";
import { todaysOrders } from "../../orders/todays-orders.ts";
import { isWholeNumber, roundTo, sumBy } from "../../values/numbers.ts";
import { closeDrafts } from "../order-drafts.ts";
import {
  autoServiceCharge,
  chargeAfterCovers,
  crossesMinCovers,
  isChargeDecided,
  storeServiceCharge,
} from "../service-charge.ts";

export const maxCovers = 99;
const defaultLockMs = 2 * minuteMs;

const moveTable: Command = ({ state, context }, args) => {
  const order = requireOpen(findOrder(state, args));
  const from = requireTable(order);
  const to = requireValue(typedArg(args, "to"), "Pick the table to move to");
  if (to === from) throw new CommandError(`Already at ${to}`);
  const other = openTableOrder(state, to, isBarTab(order));
  if (other) throw new CommandError(`${to} has order #${other.number}. Use Merge to combine them.`);
  return [draftEvent("TableMoved", { order_id: order.id, from, to, by: context.staff })];
};

/**
 * A discount off one table's food must not come off the other's: it stays on the joint bill as the amount that it
 * was, and says where it is from. Whoever wants it on all of the food gives it again, with the approval that its
 * size needs.
 */
function keptDiscounts(env: CommandEnv, staying: DerivedOrder, joining: DerivedOrder): EventDraft[] {
  return [staying, joining].flatMap(({ id: order_id, number, table, discounts }) =>
    discounts
      // An amount that the food did not come to would grow with it.
      .filter(({ scope, kind, value, amount }) => scope === "order" && (kind === "percent" || value > amount))
      .flatMap(({ amount, discount_id, ...discount }) => {
        const removed = draftEvent("DiscountRemoved", { order_id, discount_id, by: env.context.staff });
        const from = table ? `Table ${table}` : `Order #${number}`;
        const { kind, value, note = kind === "percent" ? `${from}: ${value}%` : undefined } = discount;
        const kept = { ...discount, order_id: staying.id, kind: "amount" as const, value: amount, note };
        return amount > 0
          ? [removed, draftEvent("DiscountApplied", { ...kept, discount_id: env.newId() })]
          : [removed];
      }),
  );
}

/**
 * The charges that waiters added stay what they were, as a percentage of the joint bill; a guest must be able to read
 * that, so it may be some cents off. A party that is due the automatic charge pays no less than that on all of its food,
 * unless somebody had decided otherwise for one of the tables.
 */
function jointServiceCharge(
  env: CommandEnv,
  staying: DerivedOrder,
  joining: DerivedOrder,
  covers: number,
): EventDraft[] {
  const charges = [staying.service_charge, joining.service_charge];
  const [charge, other] = charges;
  const isDecided = [staying, joining].some((order) => isChargeDecided(env.catalog, order));
  if (charge?.auto && !isDecided) return [];
  const base = serviceChargeBase(staying) + serviceChargeBase(joining);
  const pct = base > 0 ? roundTo((sumBy(charges, (each) => each?.amount ?? 0) * 100) / base, 2) : 0;
  const usualPct = charge?.pct ?? storeServiceCharge(env.catalog)?.pct ?? 0;
  if (!isDecided && pct <= usualPct && crossesMinCovers(env.catalog, staying.covers ?? 0, covers)) {
    return charge ? [] : autoServiceCharge(env, staying.id);
  }
  // Said of the joint bill too, or the charge would come with its next guest.
  const staysOff = joining.service_charge_off && !charge && !staying.service_charge_off;
  if ((charge?.pct === other?.pct || base === 0) && !staysOff) return [];
  const { taxable = false, by = env.context.staff, approved_by } = charge ?? other ?? {};
  return [
    draftEvent("ServiceChargeSet", {
      order_id: staying.id,
      pct,
      taxable,
      auto: false,
      by,
      approved_by,
      reason: "merged tables",
    }),
  ];
}

const mergeTables: Command = (env, args) => {
  const staying = requireUnlocked(findOrder(env.state, args));
  requireTable(staying);
  const joining = findOrder(env.state, {
    order_id: requireText(args, "from_order_id", "Pick the table to merge"),
  });
  if (joining.id === staying.id) throw new CommandError("Pick a different table");
  requireUnlocked(joining);
  if (joining.paid > 0) {
    throw new CommandError(
      `${joining.table ?? `#${joining.number}`} has payments. Finish or refund them before merging.`,
    );
  }
  // Even when refunded in full: a merge would carry its refunds over, but not what was paid online.
  requireNotPrepaid(joining);
  // Guests who ordered at the table themselves were never counted.
  const covers = Math.min((staying.covers ?? 0) + (joining.covers ?? 0), maxCovers);
  return [
    draftEvent("TablesMerged", {
      order_id: staying.id,
      from_order_id: joining.id,
      from_table: joining.table,
      seat_offset: Math.max(0, ...staying.lines.map((line) => line.seat ?? 0)),
      by: env.context.staff,
    }),
    ...keptDiscounts(env, staying, joining),
    ...(joining.covers
      ? [draftEvent("CoversSet", { order_id: staying.id, covers, by: env.context.staff })]
      : []),
    ...jointServiceCharge(env, staying, joining, covers),
  ];
};

const transferServer: Command = ({ state, context }, args) => {
  const order = requireOpen(findOrder(state, args));
  const to = requireValue(typedArg(args, "to"), "Pick a waiter");
  return to === order.server
    ? []
    : [draftEvent("ServerTransferred", { order_id: order.id, to, by: context.staff })];
};

const setCovers: Command = (env, args) => {
  const order = requireOpen(findOrder(env.state, args));
  const covers = numericArg(args, "covers");
  if (!isWholeNumber(covers) || covers < 1 || covers > maxCovers)
    throw new CommandError("Covers must be 1 to 99");
  if (covers === order.covers) return [];
  const seen = numericArg(args, "seen");
  if (seen !== undefined && seen !== order.covers) {
    throw new CommandError(`There are ${order.covers} guests at this table by now`);
  }
  return [
    draftEvent("CoversSet", { order_id: order.id, covers, by: env.context.staff }),
    ...chargeAfterCovers(env, order, covers),
  ];
};

/** Marks the bill as printed; the printing is the agent's. */
const printBill: Command = ({ state, context }, args) => {
  const order = requireUnvoided(findOrder(state, args));
  if (liveLines(order).length === 0) throw new CommandError("Nothing to bill yet");
  return [draftEvent("BillPrinted", { order_id: order.id, by: context.staff })];
};

/** Others who sat there and left without anybody clearing the table, but for those who still owe something. */
function partiesBefore(state: TillState, { id, table, opened }: DerivedOrder): DerivedOrder[] {
  return todaysOrders(state).filter(
    (other) =>
      other.id !== id &&
      other.table === table &&
      other.opened.channel === opened.channel &&
      other.status === "closed" &&
      !other.merged_into &&
      !other.cleared &&
      payableAmount(other) === 0,
  );
}

const clearTable: Command = ({ state, context }, args) => {
  const order = findOrder(state, args);
  const table = requireTable(order);
  requireUnvoided(order);
  if (order.cleared) return [];
  const cleared = [order, ...partiesBefore(state, order)].map(({ id: order_id }) =>
    draftEvent("TableCleared", { order_id, table, by: context.staff }),
  );
  // Whatever another till has put on it since, the next guests can have the table.
  if (order.status === "closed") return cleared;
  const due = dueApartFromRefunds(order);
  if (due > 0) throw new CommandError(`${formatMoney(due)} still due on ${table}`);
  return [...closeDrafts(order), ...cleared];
};

const takeTableLock: Command = ({ context }, args) => {
  const table = requireText(args, "table");
  const until = context.now + (numericArg(args, "ttl_ms") || defaultLockMs);
  return [draftEvent("TableLockTaken", { table, by: context.staff, until })];
};

export const tableCommands = {
  moveTable,
  mergeTables,
  transferServer,
  setCovers,
  printBill,
  clearTable,
  takeTableLock,
} satisfies Record<string, Command>;
