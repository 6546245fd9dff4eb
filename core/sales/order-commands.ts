// The life of an order as a whole: opened, locked for payment, and closed or voided.
import {
  choiceArg,
  countArg,
  instantArg,
  recordArg,
  requireValue,
  textArg,
  typedArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { findOrder, openTableOrder, requireDay, requireOpen } from "../commands/order-rules.ts";
import { requireClockedIn } from "../commands/selling-rules.ts";
import { draftEvent, type EventDraft } from "../events/envelope.ts";
import type { ExternalSource } from "../events/payloads.ts";
import { orderServices, paymentFlows, salesChannels } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import type { OrderOpening } from "../orders/derived-order.ts";
import { liveLines } from "../orders/order-lines.ts";
import { heldByTills } from "../orders/till-money.ts";
import { omitAbsent } from "../values/records.ts";
import { customerArg, deliveryFeeLine, hasAddress, numberForNewOrder } from "./opening.ts";
import { closeDrafts } from "./order-drafts.ts";
import { autoServiceCharge, crossesMinCovers } from "./service-charge.ts";
import { defaultPaymentFlows, openingService, serviceLabels, storeServices } from "./services.ts";

/**
 * Where an order sits and how it is served; these fields are spread as they are into the
 * `OrderOpened` event.
 */
type Placement = Pick<OrderOpening, "channel" | "service" | "table" | "lane">;

function readPlacement(args: CommandArgs): Placement {
  const channel =
    choiceArg(args, "channel", salesChannels, `Unknown channel ${textArg(args, "channel")}`) ?? "counter";
  const seated = channel === "table" || channel === "bar";
  // An explicit service wins; otherwise tables and bar tabs eat in and other channels collect.
  const service = choiceArg(args, "service", orderServices) ?? (seated ? "eat_in" : "collection");
  if (service === "delivery" && !hasAddress(args)) throw new CommandError("Delivery needs an address");
  const table = typedArg(args, "table");
  if (seated && !table) throw new CommandError(channel === "bar" ? "Name the tab" : "Pick a table");
  // Any lane but "drive_thru" is dropped without a refusal.
  return { channel, service, table, lane: args.lane === "drive_thru" ? "drive_thru" : undefined };
}

/**
 * Checks the placement against the store, which needs the catalog and the running orders;
 * `readPlacement` looks at the arguments alone.
 */
function requireRoomFor({ state, catalog }: CommandEnv, { channel, service, table, lane }: Placement): void {
  const needed = openingService(channel, service, lane);
  // A placement that maps to no store service passes unchecked.
  if (needed && !storeServices(catalog)[needed]) {
    throw new CommandError(`This store doesn't do ${serviceLabels[needed].toLowerCase()}`);
  }
  // A table name given on another channel is kept but does not block anything. For tables and tabs
  // the last argument tells the lookup which of the two is meant.
  const running =
    table && (channel === "table" || channel === "bar") && openTableOrder(state, table, channel === "bar");
  if (running) {
    throw new CommandError(
      `${channel === "bar" ? "Tab" : "Table"} ${table} already has order #${running.number}`,
    );
  }
}

function externalArg(args: CommandArgs): ExternalSource | undefined {
  const external = recordArg(args, "external");
  if (!external) return undefined;
  const [source, ref, display] = ["source", "ref", "display"].map((field) => textArg(external, field));
  // Unlisted fields pass through as sent, while the three read as text replace their raw values
  // because they are spread last.
  return omitAbsent({ ...external, source, ref, display });
}

/**
 * The drafts are returned together at the end, so a refusal on the way leaves no half-opened
 * order.
 */
const openOrder: Command = (env, args) => {
  const { state, catalog, context } = env;
  requireDay(state);
  const placement = readPlacement(args);
  requireClockedIn(env);
  requireRoomFor(env, placement);

  // The id is made before the drafts because the fee line and the service charge must point to the
  // same order.
  const order_id = env.newId();
  const guests = countArg(args, "guests");
  const drafts: EventDraft[] = [
    draftEvent("OrderOpened", {
      order_id,
      number: numberForNewOrder(env),
      ...placement,
      payment_flow: choiceArg(args, "payment_flow", paymentFlows) ?? defaultPaymentFlows[placement.channel],
      guests,
      server: textArg(args, "server") ?? context.staff,
      customer: customerArg(args),
      external: externalArg(args),
      promised_at: instantArg(args, "promised_at"),
    }),
  ];
  // The context's fee goes before the catalog's, even when it is 0: a catalog fee of 3500 is then
  // waived, and no fee line is added.
  const fee = context.deliveryFee ?? catalog.delivery_fee ?? 0;
  if (placement.service === "delivery" && fee > 0)
    drafts.push(deliveryFeeLine(catalog, order_id, env.newId(), fee));
  // The party counts as growing from 0 to its guests, so with a minimum of six a table of 6
  // crosses it and one of 5 does not. An absent count is taken as 0.
  if (placement.channel === "table" && crossesMinCovers(catalog, 0, guests ?? 0)) {
    drafts.push(...autoServiceCharge(env, order_id));
  }
  return drafts;
};

const lockOrder: Command = ({ state, context }, args) => {
  const order = requireOpen(findOrder(state, args));
  // Locking twice adds no second event.
  return order.locked ? [] : [draftEvent("OrderLocked", { order_id: order.id, by: context.staff })];
};

const closeOrder: Command = ({ state }, args) => {
  const order = requireOpen(findOrder(state, args));
  // A prepaid order may close with an amount still due; others must be settled first.
  if (order.due > 0 && order.opened.payment_flow !== "prepaid") {
    throw new CommandError(`${formatMoney(order.due)} still due`);
  }
  return closeDrafts(order);
};

const voidOrder: Command = ({ state, context }, args) => {
  const order = findOrder(state, args);
  const approver = textArg(args, "approved_by");
  const reason = typedArg(args, "reason", 200);
  // Kept as a function so that the refusal is thrown just on the paths that need a manager.
  const requireApprover = () => requireValue(approver, "Manager approval needed to void an order");
  const voided = (approved_by: string, reason: string) => [
    draftEvent("OrderVoided", { order_id: order.id, reason, approved_by, by: context.staff || undefined }),
  ];

  // `paid` is what remains after refunds: 2000 taken and 2000 refunded leaves 0. A closed order
  // with part of its money kept does not qualify.
  const refundedInFull = order.status === "closed" && order.refunded > 0 && order.paid === 0;
  // This must come before `requireOpen`, which refuses closed orders. One merged into another
  // falls through to that refusal.
  if (refundedInFull && !order.merged_into) return voided(requireApprover(), reason ?? "refunded");
  requireOpen(order);
  if (heldByTills(order) > 0) throw new CommandError("Refund the payments before voiding");
  // Voided lines do not count, so an order whose sent lines were all taken off can be voided
  // freely again.
  if (liveLines(order).some((line) => line.sent)) {
    // Arguments are evaluated from left to right, so a missing approval is reported before a
    // missing reason.
    return voided(requireApprover(), requireValue(reason, "Pick a reason for the void"));
  }
  // Without a named approver the acting staff member is recorded as the one who approved.
  return voided(approver ?? context.staff, reason ?? "voided");
};

export const orderCommands = { openOrder, lockOrder, closeOrder, voidOrder } satisfies Record<
  string,
  Command
>;
