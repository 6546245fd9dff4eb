// What is being rung up on this page now. Every sheet of the till reads it; a reload forgets it.
import { batch, createSignal, untrack } from "solid-js";
import { type DerivedOrder, isFinished, type Resident } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { currentOrderId, setCurrentOrderId } from "#frame/agent/current-order.ts";
import { isBlindOrder } from "#frame/display/order-display.ts";
import { modeOfOpening, modesOffered, type OrderMode, orderModes, type TillChannel } from "./order-modes.ts";
import { type CustomerDraft, takesLines } from "./order-opening.ts";

export { currentOrderId, guestChanged, setCurrentOrderId };

/** What the cashier has chosen. The next order is opened in it, whatever is brought up in between. */
export const [chosenMode, setOrderMode] = createSignal<OrderMode>("counter");
/** The latest order that was brought up, as it was then. */
const [broughtUp, setBroughtUp] = createSignal<DerivedOrder>();
/** The seat and the course that new lines get in table mode. */
export const [orderSeat, setOrderSeat] = createSignal(1);
export const [orderCourse, setOrderCourse] = createSignal<number>();
export const [orderCustomer, setOrderCustomerDraft] = createSignal<CustomerDraft | null>(null);
export const [customerSkipped, setCustomerSkipped] = createSignal<"yes" | null>(null);
/** Counts how often the till has turned to somebody else, so that what was under way for the one before can be dropped. */
const [guestChanged, countGuest] = createSignal(0);
/** The resident whose wallet pays. */
export const [orderAccount, setOrderAccount] = createSignal<Resident | null>(null);

/** Nothing also while a new order is still on its way from the agent. */
export function currentOrder(): DerivedOrder | undefined {
  return orderById(currentOrderId());
}

/** An existing order is worked on in its own mode for as long as it takes food. */
export function orderMode(): OrderMode {
  const earlier = broughtUp();
  // Also while an agent that stands in for another does not know it.
  const order = currentOrder() ?? (earlier?.id === currentOrderId() ? earlier : undefined);
  return order && takesLines(order) ? modeOfOpening(order.opened) : chosenMode();
}

/** Whether somebody has opened it again after its end, to look at it. */
export function isLookedUp({ id }: DerivedOrder): boolean {
  const order = broughtUp();
  return order?.id === id && isFinished(order);
}

export function enabledOrderModes(): { id: OrderMode; label: string }[] {
  return modesOffered(agentStore.catalog);
}

export function priceChannel(): TillChannel {
  return orderModes[orderMode()].opening.channel;
}

/** Whether the order's amounts stay hidden until it is locked for payment. */
export function isBlind(order: DerivedOrder | undefined): boolean {
  return isBlindOrder(order, agentStore.catalog?.hq?.blind_order);
}

/** The order in front, once its guest has been forgotten, and how often they had ordered and paid by then. */
let guestGone: { from: string; served: number } | undefined;

/** One guest's name, address and wallet must not pass to the next. */
export function forgetGuest(): void {
  guestGone = undefined;
  batch(() => {
    setOrderCustomerDraft(null);
    setCustomerSkipped(null);
    setOrderAccount(null);
    countGuest((count) => count + 1);
  });
}

export function isGuestGone(orderId: string): boolean {
  return guestGone?.from === orderId;
}

/**
 * For an order that ends, which takes a while: who taps their tag after this is the next guest. But whoever is served on
 * it again is forgotten again.
 */
export function forgetGuestOf(orderId: string): void {
  const { lines = [], payments = [] } = untrack(() => orderById(orderId)) ?? {};
  const served = lines.length + payments.length;
  const isGone = guestGone?.from === orderId && served <= guestGone.served;
  if (untrack(currentOrderId) !== orderId || isGone) return;
  forgetGuest();
  guestGone = { from: orderId, served };
}

export function putInFront(orderId: string | null): void {
  setCurrentOrderId(orderId);
  setOrderSeat(1);
  setOrderCourse(undefined);
}

export function resetOrderEntry(): void {
  batch(() => {
    putInFront(null);
    forgetGuest();
  });
}

/** Makes an existing order the one being rung up. */
export function selectOrder(order: DerivedOrder): void {
  batch(() => {
    if (order.id !== untrack(currentOrderId)) forgetGuest();
    setBroughtUp(order);
    putInFront(order.id);
  });
}
