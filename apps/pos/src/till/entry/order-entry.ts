// What is being rung up on this page now. Every sheet of the till reads it; a reload forgets it.
import { batch, createSignal, untrack } from "solid-js";
import type { DerivedOrder, Resident } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { currentOrderId, setCurrentOrderId } from "#frame/agent/current-order.ts";
import { isBlindOrder } from "#frame/display/order-display.ts";
import { modeOfOpening, modesOffered, type OrderMode, orderModes, type TillChannel } from "./order-modes.ts";
import type { CustomerDraft } from "./order-opening.ts";

export { currentOrderId, guestChanged, setCurrentOrderId };

export const [orderMode, setOrderMode] = createSignal<OrderMode>("counter");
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

/** One guest's name, address and wallet must not pass to the next. */
export function forgetGuest(): void {
  batch(() => {
    setOrderCustomerDraft(null);
    setCustomerSkipped(null);
    setOrderAccount(null);
    countGuest((count) => count + 1);
  });
}

export function resetOrderEntry(): void {
  batch(() => {
    setCurrentOrderId(null);
    setOrderSeat(1);
    setOrderCourse(undefined);
    forgetGuest();
  });
}

/** Makes an existing order the one being rung up. */
export function selectOrder(order: DerivedOrder): void {
  batch(() => {
    if (order.id !== untrack(currentOrderId)) forgetGuest();
    setOrderMode(modeOfOpening(order.opened));
    setCurrentOrderId(order.id);
    setOrderSeat(1);
    setOrderCourse(undefined);
  });
}
