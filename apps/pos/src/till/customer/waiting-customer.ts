// Somebody whose details were taken, and whose order has no item yet, is still on the phone when another order has
// to be handed out, or when head office switches their way of ordering off. They stay until their order is begun
// or cleared.
import { batch } from "solid-js";
import { type DerivedOrder, omitAbsent } from "#core";
import { modeRefusal } from "../entry/mode-refusal.ts";
import {
  currentOrderId,
  orderCustomer,
  orderMode,
  selectOrder,
  setOrderCustomerDraft,
  setOrderMode,
} from "../entry/order-entry.ts";
import type { OrderMode } from "../entry/order-modes.ts";
import type { CustomerDraft } from "../entry/order-opening.ts";
import { orderOnItsWay } from "../entry/start-order.ts";
import { unfinishedOrder } from "./current-customer.ts";

interface Waiting {
  mode: OrderMode;
  customer: CustomerDraft;
}

/** `behind` is the order that came between. Once another one is current, theirs was begun or given up. */
let waiting: (Waiting & { behind: string }) | undefined;

function customerBehind(): Waiting | undefined {
  return waiting?.behind === currentOrderId() ? waiting : undefined;
}

/** Saved, and without an order that is open or being opened for them. */
function customerInFront(): Waiting | undefined {
  const customer = orderCustomer();
  return customer && !unfinishedOrder() && !orderOnItsWay() ? { mode: orderMode(), customer } : undefined;
}

/** Turns to an existing order. */
export function serveMeanwhile(order: DerivedOrder): void {
  const customer = customerInFront() ?? customerBehind();
  selectOrder(order);
  waiting = customer && { ...customer, behind: order.id };
}

/** The order in front is finished with: the next item is for whoever waited behind it. */
export function returnToWaiting(finishedId: string): void {
  const back = waiting;
  if (back?.behind !== finishedId) return;
  batch(() => {
    setOrderMode(back.mode);
    setOrderCustomerDraft(back.customer);
  });
}

/** Who goes along to another mode: nobody, unless they waited for that one or theirs was switched off. */
export function customerForMode(mode: OrderMode): CustomerDraft | null {
  const back = customerBehind();
  waiting = undefined;
  if (back?.mode === mode) return back.customer;
  const { id, phone, name, visits } = (modeRefusal() && customerInFront()?.customer) || {};
  return phone || name ? omitAbsent<CustomerDraft>({ id, phone, name, visits }) : null;
}
