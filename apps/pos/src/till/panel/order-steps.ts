// What can be done with an order as it stands: the small buttons that are offered, and the one next step.
import {
  type Catalog,
  type DerivedOrder,
  heldAfterVoid,
  isFinished,
  isTabOrder,
  liveLines,
  payableAmount,
  storeServiceCharge,
  tableOf,
  translate,
  unsentLines,
} from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { aggregatorSource } from "#frame/display/order-display.ts";
import { placeOf } from "../entry/order-labels.ts";
import { heldCourses } from "./courses.ts";

interface OfferedButtons {
  /** True: the button voids the order. False: there is nothing to void, and it only starts the next one. */
  clear?: boolean;
  gift?: boolean;
  /**
   * These two need food on the order, and are disabled until it is there. Were they shown only then, they would push
   * the other buttons aside.
   */
  discount?: boolean;
  serviceCharge?: boolean;
  fire?: number[];
  send?: boolean;
  bill?: boolean;
  /**
   * An open order with payments can be voided only once they are refunded, and a voided one keeps none. For an order of
   * a delivery platform it tells whom to phone.
   */
  refund?: boolean;
}

export function needsClearing(order: DerivedOrder): boolean {
  return !isFinished(order) && liveLines(order).length > 0;
}

/** Without an order, the buttons are those of the order that the first dish will open. `paysLast` tells its kind. */
export function offeredButtons(
  order: DerivedOrder | undefined,
  catalog: Catalog,
  paysLast = false,
): OfferedButtons {
  const hasServiceCharge = storeServiceCharge(catalog) !== undefined;
  if (!order) {
    return { discount: true, gift: true, serviceCharge: hasServiceCharge, send: paysLast, bill: paysLast };
  }
  if (order.status === "voided") return { refund: heldAfterVoid(order) > 0 };
  const { payment_flow } = order.opened;
  const pricedHere = payment_flow !== "prepaid";
  const growing = pricedHere && (order.status === "open" || order.status === "sent");
  const sendsBeforePaying = payment_flow !== "pay_first";
  const fire = sendsBeforePaying ? heldCourses(order) : [];
  return {
    clear: needsClearing(order),
    discount: pricedHere,
    gift: growing,
    serviceCharge: growing && hasServiceCharge,
    fire,
    send: sendsBeforePaying && fire.length === 0 && !isTabOrder(order),
    bill: sendsBeforePaying,
    refund: order.paid > 0 && !isFinished(order),
  };
}

interface NextStep {
  /**
   * "joint" leads to the order that has the bill of this one. With `free` (lines, but nothing to pay for them) and
   * `idle`, the label is that of a disabled Pay button.
   */
  kind: "joint" | "add" | "close" | "pay" | "free" | "idle";
  label: string;
}

function closeLabel(order: DerivedOrder): string {
  const x = tableOf(order);
  if (order.opened.channel === "table") return translate("Close table {x}", { x });
  if (order.opened.channel === "bar") return translate("Close tab {x}", { x });
  return aggregatorSource(order) ? translate("Ready for pickup") : translate("Close order");
}

function payWords({ opened }: DerivedOrder): string {
  if (opened.channel === "table") return translate("Pay & close table · ");
  return opened.channel === "bar" ? translate("Pay & close tab · ") : translate("Pay ");
}

/** With `foodComing`, the step is the one that the order's first food will ask for. */
export function nextStep(order: DerivedOrder | undefined, blind: boolean, foodComing = false): NextStep {
  const pay = translate("Pay");
  if (!order) return { kind: foodComing ? "pay" : "idle", label: pay };
  if (order.merged_into) return { kind: "joint", label: translate("Open order") };
  const payable = payableAmount(order);
  // A colleague may void the order that this cashier has open.
  if (order.status === "voided" && payable === 0) return { kind: "idle", label: pay };
  if (isTabOrder(order) && !isFinished(order) && (foodComing || unsentLines(order).length > 0)) {
    return { kind: "add", label: translate("Add to {where}", { where: placeOf(order) }) };
  }
  if (payable > 0) return { kind: "pay", label: blind ? pay : payWords(order) + formatMoneyPlain(payable) };
  if (order.total > 0) return { kind: "close", label: closeLabel(order) };
  if (foodComing) return { kind: "pay", label: pay };
  return { kind: needsClearing(order) && order.due === 0 ? "free" : "idle", label: pay };
}
