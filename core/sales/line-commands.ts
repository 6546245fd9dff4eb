// Putting lines on an order and taking them off, and the record of what was suggested along the way.
import type { Catalog } from "../catalog/catalog.ts";
import {
  countArg,
  cutArg,
  numericArg,
  recordArg,
  requireValue,
  textArg,
  textsArg,
  typedArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandEnv } from "../commands/context.ts";
import { findOrder, findStandingOrder, requireUnlocked } from "../commands/order-rules.ts";
import { requireClockedIn } from "../commands/selling-rules.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { translate } from "../i18n/translate.ts";
import { buildItem } from "../menu/build-item.ts";
import type { LineItem } from "../menu/line-item.ts";
import { missingPriceRefusal } from "../menu/open-price.ts";
import { pricingContext } from "../menu/price-lists.ts";
import { readLineInput } from "../menu/read-line-input.ts";
import { itemAvailability } from "../menu/sold-out/availability.ts";
import { cleanUpsellNote, cleanUpsellTag, upsellArm } from "../menu/upsells/upsell-tags.ts";
import { type DerivedOrder, isFinished } from "../orders/derived-order.ts";
import { isWholeNumber } from "../values/numbers.ts";
import type { UnknownRecord } from "../values/records.ts";
import { requirePaidCovered, requireVouchersCovered } from "./order-total.ts";
import { requireOnlineRefundApproved, requireRefundsCovered } from "./prepaid-orders.ts";
import { requireSpendKept } from "./vouchers/voucher-lines.ts";

function settledPriceRefusal({ status, opened }: DerivedOrder): string | undefined {
  if (status === "paid" && opened.payment_flow === "pay_first") return "Order is paid; start a new order";
  // A prepaid order counts as paid whatever its total, so a line added here would be given away.
  const paidOnline = opened.payment_flow === "prepaid" && opened.external;
  return paidOnline ? "Order was paid online; start a new order" : undefined;
}

/** Whether `addLine` would add to it, for whoever offers something more. */
export function canGrow(order: DerivedOrder): boolean {
  return !isFinished(order) && !order.locked && settledPriceRefusal(order) === undefined;
}

function sellableItem(env: CommandEnv, order: DerivedOrder, line: UnknownRecord): LineItem {
  const { state, catalog } = env;
  const input = readLineInput({ ...line, qty: undefined });
  const unpriced = missingPriceRefusal(catalog, input);
  if (unpriced) throw new CommandError(unpriced);

  const item = buildItem(catalog, input, pricingContext(catalog, order.opened.channel, env.context.now));
  const availability = itemAvailability(catalog, item, state.unavailable);
  if (!availability.available) throw new CommandError(`${item.name}: ${availability.reason}`);
  return item;
}

interface Leaving {
  line_ids: readonly unknown[];
  reason: string | undefined;
  approved_by?: string;
  /** What takes their place in the same step. */
  coming?: Payload<"LineAdded">;
}

function takeOff(
  { context }: CommandEnv,
  order: DerivedOrder,
  { line_ids, reason, approved_by, coming }: Leaving,
): DraftOf<"LineVoided">[] {
  const leaving = [...new Set(line_ids)].map((id) =>
    requireValue(
      order.lines.find(({ line_id }) => line_id === id),
      "Line not found",
    ),
  );
  const lines = order.lines.filter((line) => !leaving.includes(line));
  if (coming) lines.push({ ...coming, voided: false, sent: false, fired: false });
  if (leaving.some(({ voided }) => voided)) throw new CommandError("Line already voided");
  requireRefundsCovered(order, lines);
  requireSpendKept(order, lines, approved_by);
  if (leaving.some((line) => line.sent || order.vouchers?.some(({ line_id }) => line_id === line.line_id))) {
    requireValue(approved_by, "Manager approval needed to void a sent item");
    requireValue(reason, "Pick a reason for the void");
  }
  requireOnlineRefundApproved(order, approved_by);
  // What counts as paid of a prepaid order follows its total.
  if (order.opened.payment_flow !== "prepaid") {
    // Guests who each pay their own can have paid more than is left once another has run away: a manager may take that
    // food off, and the difference is paid back.
    if (approved_by) requireVouchersCovered(order, { lines });
    else requirePaidCovered(order, { lines }, translate("Payments taken — refund first"));
  }
  return leaving.map(({ line_id }) =>
    draftEvent("LineVoided", {
      order_id: order.id,
      line_id,
      reason: reason ?? "removed",
      approved_by,
      by: context.staff || undefined,
    }),
  );
}

const addLine: Command = (env, args) => {
  const order = requireUnlocked(findOrder(env.state, args));
  const refusal = settledPriceRefusal(order);
  if (refusal) throw new CommandError(refusal);
  requireClockedIn(env);
  const line = requireValue(recordArg(args, "line"), "line required");
  const item = sellableItem(env, order, line);
  const qty = numericArg(line, "qty") ?? numericArg(args, "qty") ?? 1;
  if (!isWholeNumber(qty) || qty < 1 || qty > 99) throw new CommandError("Quantity must be 1–99");
  const exchange = recordArg(args, "replaces");
  const replaces = exchange && textsArg(exchange, "line_ids");
  const added = draftEvent("LineAdded", {
    order_id: order.id,
    line_id: env.newId(),
    qty,
    item,
    seat: countArg(args, "seat"),
    course: countArg(args, "course"),
    note: cutArg(args, "note"),
    upsell: cleanUpsellTag(args.upsell),
    replaces,
  });
  if (!exchange) return [added];
  // Nobody's approval counts here: whoever only exchanges a line is not asked for one.
  const leaving = { line_ids: replaces ?? [], reason: typedArg(exchange, "reason", 200) };
  return [added, ...takeOff(env, order, { ...leaving, coming: added.data })];
};

const voidLine: Command = (env, args) => {
  const order = requireUnlocked(findStandingOrder(env.state, args));
  const [reason, approved_by] = [typedArg(args, "reason", 200), textArg(args, "approved_by")];
  return takeOff(env, order, { line_ids: [args.line_id], reason, approved_by });
};

/** Nothing while upselling is off. The session is kept only where it is not the order itself. */
export function upsellNoted(catalog: Catalog, order_id: string, value: unknown): DraftOf<"UpsellNoted">[] {
  const settings = catalog.hq?.upsell?.cfg;
  const note = settings?.enabled && cleanUpsellNote(value);
  if (!note) return [];
  return [
    draftEvent("UpsellNoted", {
      order_id,
      arm: upsellArm(note.session, settings.holdout_pct),
      shown: note.shown,
      declined: note.declined,
      session: note.session === order_id ? undefined : note.session,
    }),
  ];
}

const noteUpsell: Command = ({ state, catalog }, args) => {
  const { id } = findOrder(state, args);
  return upsellNoted(catalog, id, { session: id, shown: args.shown, declined: args.declined });
};

export const lineCommands = { addLine, voidLine, noteUpsell } satisfies Record<string, Command>;
