// The words for an order as a whole: its title, its state, and where it is going.
import {
  type DerivedOrder,
  dotted,
  isFinished,
  type OrderLine,
  type OrderStatus,
  ownEntry,
  tableOf,
  translate,
  unsentFood,
} from "#core";
import { channelName } from "#frame/display/channel-labels.ts";
import { aggregatorLabel } from "#frame/display/order-display.ts";
import type { OrderMode } from "./order-modes.ts";
import { payBackText } from "./pay-back.ts";

/**
 * A function, so that the texts are translated at each call and not once when the module loads.
 * The `Record` type makes a new mode without a hint a type error.
 */
export const orderModeHints = (): Record<OrderMode, string> => ({
  counter: translate("Counter · pay first"),
  drive_thru: translate("Drive-thru · pay first"),
  table: translate("Pick a table"),
  bar: translate("Open a tab"),
  delivery: translate("Delivery"),
  collection: translate("Collection"),
});

const orderStatusLabels = (): Record<OrderStatus, string> => ({
  open: translate("Open"),
  sent: translate("In kitchen"),
  paid: translate("Paid"),
  closed: translate("Closed"),
  voided: translate("Voided"),
});

const paymentFlowLabels = () => ({
  pay_first: translate("pay first"),
  pay_last: translate("pay at the end"),
  prepaid: translate("paid online"),
});

/** Of several that are told of at once. */
export function orderNumbers(orders: readonly Pick<DerivedOrder, "number">[]): string {
  // Numbers 12 and 15 give "#12, #15"; an empty list gives an empty text.
  return orders.map(({ number }) => `#${number}`).join(", ");
}

/** What only a newer agent knows shows as it is. */
function labelOf(labels: Record<string, string>, id: string): string {
  return ownEntry(labels, id) ?? id;
}

export function orderStatusLabel(order: DerivedOrder): string {
  const { status, kitchen } = order;
  // Food added after the kitchen was ready is unsent, so the order falls back to "In kitchen"
  // until that has gone out too.
  const isReady = status === "sent" && kitchen?.ready_at !== undefined && unsentFood(order).length === 0;
  return isReady ? translate("Ready") : labelOf(orderStatusLabels(), status);
}

export function orderChannelLabel({ opened }: DerivedOrder): string {
  return channelName(opened.channel);
}

/** Within a sentence: "table 4", "tab Sam". */
export function placeOf(order: DerivedOrder): string {
  // The trim drops the trailing space when `tableOf` gives an empty text.
  return `${order.opened.channel === "bar" ? translate("tab") : translate("table")} ${tableOf(order)}`.trim();
}

/** On its own: "Table 4", "Tab Sam". */
export function tabTitle(order: Pick<DerivedOrder, "opened" | "table">): string {
  // Whole phrases with a placeholder, so a translation may put the name elsewhere than at the end.
  const where = tableOf(order);
  return order.opened.channel === "bar"
    ? translate("Tab {where}", { where })
    : translate("Table {where}", { where });
}

/** With its seat: two guests may have the same. */
export function lineTitle({ qty, item, seat }: Pick<OrderLine, "qty" | "item" | "seat">): string {
  // Two colas read "2× Cola", a single one just "Cola". A missing seat, or seat 0, adds nothing.
  const name = qty > 1 ? `${qty}× ${item.name}` : item.name;
  return dotted(name, seat ? translate("Seat {seat}", { seat }) : undefined);
}

/**
 * The missing order is tested first, so a blind till also says "New order" before there is one.
 */
export function panelTitle(order: DerivedOrder | undefined, blind: boolean): string {
  if (!order) return translate("New order");
  return blind ? translate("Order") : translate("Order #{number}", { number: order.number });
}

/** For an order in hand that the agent which answers now has not heard of. A paid one is told of above the menu. */
export function unknownNotice({ number, payments }: DerivedOrder): string | undefined {
  if (payments.length > 0) return undefined;
  return translate(
    "This till does not know order #{number} at the moment. Wait for it, or ring it up again.",
    { number },
  );
}

/**
 * The order of the checks matters. Table and bar return before `handover` is used, which would
 * call eating in "Collection". Drive-thru shares the counter's channel, so its lane is tested
 * before the general last line. Delivery comes before the phone check, or a phoned delivery would
 * lose its address.
 */
export function orderSubtitle(order: DerivedOrder): string {
  const { channel, service, lane, guests, customer, payment_flow } = order.opened;
  const handover = service === "delivery" ? translate("Delivery") : translate("Collection");
  const platform = aggregatorLabel(order);
  if (platform) return dotted(platform, handover, customer?.name);
  if (channel === "table") {
    // The order's own `covers` win over the guests given at opening, and "?" stands in when
    // neither is known. The server's part brings its own separator, so nothing dangles without
    // one.
    return translate("Table {x} · {x2} guests{x3} · pay at the end", {
      x: tableOf(order),
      x2: order.covers ?? guests ?? "?",
      x3: order.server ? ` · ${order.server}` : "",
    });
  }
  if (channel === "bar") return translate("Tab {x} · pay at the end", { x: tableOf(order) });
  if (lane === "drive_thru") return orderModeHints().drive_thru;
  if (service === "delivery") return dotted(handover, customer?.name, customer?.address);
  if (channel === "phone") return dotted(handover, customer?.name);
  return dotted(orderChannelLabel(order), labelOf(paymentFlowLabels(), payment_flow));
}

export function lockNotice(order: DerivedOrder): string | undefined {
  // Shown only while there is something left to pay: a locked order with nothing due gets no
  // notice.
  if (!order.locked || isFinished(order) || order.due <= 0) return undefined;
  return translate("Locked for payment: take the payment, or void the order to make changes.");
}

export function flagsNotice(order: DerivedOrder): string | undefined {
  // Flags "a_b" and "c" become "a b, c". No flags give an empty text, and so no notice.
  const named = order.flags.join(", ").replace(/_/g, " ");
  return named
    ? dotted(translate("Needs a manager: {join}", { join: named }), payBackText(order))
    : undefined;
}
