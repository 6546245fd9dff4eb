// A drawer's shift: opened with a float, paid into and out of, checked by X counts and ended by a Z count.
// The ledger keeps the cash that each open shift should hold; these commands only read it.
import { inventorySettings } from "../catalog/inventory.ts";
import { cutArg, isGiven, recordArg, textArg, typedArg } from "../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { maxTextLength } from "../events/field-kinds.ts";
import { cashMoveKinds } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import { regionFromConfig } from "../formats/region.ts";
import { approverFor, exceeds } from "../stock/commands/approval-limits.ts";
import { recordedBy, recordId, wholeAmount } from "../stock/commands/stock-arguments.ts";
import { StockError } from "../stock/stock-error.ts";
import { stockEvent } from "../stock/stock-event.ts";
import { sumBy } from "../values/numbers.ts";
import { isOneOf } from "../values/records.ts";
import type { ShiftView } from "./cash-view.ts";
import { denominations, denominationsOf } from "./denominations.ts";
import { untippedCardPayments } from "./untipped-payments.ts";

const maxRemarkLength = 200;
/**
 * Limits the order numbers in the event only; the count and total still cover all untipped
 * payments.
 */
const maxUntippedOrders = 100;

function drawerOf({ context }: CommandEnv, args: CommandArgs): string {
  return textArg(args, "drawer") ?? context.device;
}

/**
 * Finds the open shift by drawer name in the cash state; the commands below take its expected cash
 * and ids from this view.
 */
function runningShift(env: CommandEnv, args: CommandArgs): ShiftView | undefined {
  const drawer = drawerOf(env, args);
  return env.state.cash?.open.find((shift) => shift.drawer === drawer);
}

const openShift: Command = (env, args) => {
  if (runningShift(env, args))
    throw new StockError("This drawer already has an open shift. Cash it up first.");
  // Tests for presence, not truth, so an explicit 0 opens an empty drawer instead of using the
  // default float.
  const float = isGiven(args.float) ? args.float : inventorySettings(env.catalog).cash.default_float;
  return [
    stockEvent("ShiftOpened", {
      shift_id: env.newId(),
      drawer: drawerOf(env, args),
      float: wholeAmount(float, "Float"),
      by: recordedBy(env, args),
    }),
  ];
};

function expenseBooking({ catalog }: CommandEnv, args: CommandArgs) {
  const id = textArg(args, "account");
  if (id === undefined) return undefined;
  // The id must be in the catalog of this till; an unknown one is refused rather than booked
  // without a name.
  const account = catalog.inventory?.expense_accounts?.find((listed) => listed.id === id);
  if (!account) throw new StockError("That expense account is not on this till. Pick another one.");
  // An empty account name becomes undefined and so cannot serve as the reason for the pay-out.
  return { account: id, account_name: account.name || undefined, slip: args.slip === true };
}

/**
 * Looks through closed shifts too, so a movement sent again after the Z count is still recognised
 * while its shift is listed.
 */
function holdsMove({ state: { cash } }: CommandEnv, moveId: string): boolean {
  return (
    cash !== undefined && [...cash.open, ...cash.closed].some((shift) => shift.move_ids?.includes(moveId))
  );
}

const cashMove: Command = (env, args) => {
  const move_id = recordId(env, args, "move_id");
  // Comes before all other checks: a repeat may arrive when the shift is closed or the cash is
  // already gone, and must then give no event instead of an error.
  if (holdsMove(env, move_id)) return [];
  const shift = runningShift(env, args);
  if (!shift) throw new StockError("Open a shift on this drawer first");
  const { kind } = args;
  if (!isOneOf(cashMoveKinds, kind)) throw new StockError("Unknown cash movement");
  const amount = wholeAmount(args.amount, "Amount");
  // Checked after rounding, so 0.4 is refused as well.
  if (amount === 0) throw new StockError("Enter an amount");

  const paidOut = kind === "pay_out";
  const booking = paidOut ? expenseBooking(env, args) : undefined;
  // What was typed wins over the account's name. A pay-in has no booking and always needs a typed
  // reason.
  const reason = typedArg(args, "reason", maxTextLength) ?? booking?.account_name;
  if (!reason) throw new StockError("Give a reason");
  const approved_by = textArg(args, "approved_by");
  // An approver named in the arguments lifts the limit, but not the check on the drawer's cash
  // below.
  if (paidOut && !approved_by && exceeds(amount, inventorySettings(env.catalog).cash.payout_approval)) {
    throw new StockError("Manager approval needed for this pay-out");
  }
  // Pay-outs and drops may empty the drawer but not overdraw it: with 50000 expected, 50000 passes
  // and 50001 does not.
  if (kind !== "pay_in" && amount > shift.expected) {
    throw new StockError("That is more cash than the drawer should hold");
  }

  return [
    stockEvent("CashMoved", {
      move_id,
      shift_id: shift.shift_id,
      kind,
      amount,
      reason,
      by: recordedBy(env, args),
      approved_by,
      ...booking,
      note: paidOut ? typedArg(args, "note", maxRemarkLength) : undefined,
    }),
  ];
};

function notesAndCoins({ catalog }: CommandEnv, args: CommandArgs): Record<string, number> {
  // A screen may offer the default set whatever the store's currency is.
  const accepted = [...denominations, ...denominationsOf(regionFromConfig(catalog).currency)];
  const counts: Record<string, number> = {};
  for (const [denomination, entered] of Object.entries(recordArg(args, "denominations") ?? {})) {
    const count = wholeAmount(entered, "Count");
    // Skipped before the check below, so a screen can send zeros for coins that the store does not
    // use.
    if (count === 0) continue;
    const cents = Number(denomination);
    if (!accepted.includes(cents)) throw new StockError(`Unknown note or coin ${denomination}`);
    // Keys that are the same number are added together: "500" and "500.0" both count under 500.
    counts[cents] = (counts[cents] ?? 0) + count;
  }
  return counts;
}

function countedCash(counts: Record<string, number>, { total }: CommandArgs): number {
  const kept = Object.entries(counts);
  // The total is used only when no note or coin was counted. Entries of zero were dropped earlier,
  // so a list of nothing but zeros also leaves the total in force.
  if (kept.length === 0 && isGiven(total)) return wholeAmount(total, "Total");
  return sumBy(kept, ([cents, count]) => Number(cents) * count);
}

function untippedSummary({ state }: CommandEnv, shift: ShiftView) {
  const untipped = untippedCardPayments(state, shift);
  if (!untipped) return undefined;
  return {
    count: untipped.count,
    total: untipped.total,
    orders: untipped.orders.slice(0, maxUntippedOrders),
  };
}

/**
 * An X count only records what is in the drawer; a Z count also ends the shift and so asks for a
 * reason, and for approval when far off. Any kind other than "z" is treated as an X count.
 */
const countDrawer: Command = (env, args) => {
  const shift = runningShift(env, args);
  if (!shift) throw new StockError("No open shift on this drawer");
  const endsShift = args.kind === "z";
  const count_id = recordId(env, args, "count_id");
  // An X count sent again under its id gives no event, whatever amounts it carries this time.
  if (!endsShift && shift.x_count_ids?.includes(count_id)) return [];
  const counts = notesAndCoins(env, args);
  const counted = countedCash(counts, args);

  // Negative when cash is missing: 41500 counted against 46500 expected gives -5000.
  const variance = counted - shift.expected;
  const off = `drawer is ${variance < 0 ? "short" : "over"} by ${formatMoney(Math.abs(variance))}`;
  const variance_reason = typedArg(args, "variance_reason", maxRemarkLength);
  // Any difference at all needs a reason at the Z count, even one cent.
  if (endsShift && variance !== 0 && !variance_reason) throw new StockError(`Give a reason: the ${off}`);
  // The absolute value applies the limit to a surplus as much as to a shortage.
  const farOff = exceeds(Math.abs(variance), inventorySettings(env.catalog).cash.variance_approval);
  // Passing false for an X count means that approval is never demanded for it, however far off it
  // is.
  const approved_by = approverFor(args, endsShift && farOff, off);

  // The expected cash and variance are stored as they stood at the count, next to the notes they
  // were worked out from.
  return [
    stockEvent("DrawerCounted", {
      count_id,
      shift_id: shift.shift_id,
      kind: endsShift ? "z" : "x",
      denominations: counts,
      counted,
      expected: shift.expected,
      variance,
      by: recordedBy(env, args),
      approved_by,
      note: cutArg(args, "note"),
      variance_reason,
      untipped: endsShift ? untippedSummary(env, shift) : undefined,
    }),
  ];
};

export const drawerCommands = { openShift, cashMove, countDrawer };
