// The customer of the order being rung up: the order's own once it has one, else the draft's.
import { counterPhoneMode, type DerivedOrder, isFinished, normalisePhone, omitAbsent } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import {
  currentOrder,
  isGuestGone,
  orderCustomer,
  orderMode,
  setOrderCustomerDraft,
} from "../entry/order-entry.ts";
import { isPhoneMode, isTabMode } from "../entry/order-modes.ts";
import type { CustomerDraft } from "../entry/order-opening.ts";
import { orderOnItsWay } from "../entry/start-order.ts";

type KnownCustomer = Pick<CustomerDraft, "id" | "name" | "visits"> & { phone: string };

export const samePhone = (a = "", b = "") => normalisePhone(a) === normalisePhone(b);
export const channelAsksCustomer = () => !isPhoneMode(orderMode());
export const phonePromptMode = () => (agentStore.catalog ? counterPhoneMode(agentStore.catalog) : "optional");

/** A closed or voided order keeps its customer: whoever is chosen then is the next order's. */
export function unfinishedOrder(): DerivedOrder | undefined {
  const order = currentOrder();
  return order && !isFinished(order) ? order : undefined;
}

/** The order that a change of customer is for. One that is still being opened is waited for. */
export async function customerOrderId(): Promise<string | undefined> {
  return unfinishedOrder()?.id ?? orderOnItsWay();
}

export function currentCustomer(): CustomerDraft | null {
  const own = unfinishedOrder()?.opened.customer;
  const draft = orderCustomer();
  if (!own?.phone) return isTabMode(orderMode()) ? null : draft;
  return draft?.visits !== undefined && samePhone(draft.phone, own.phone)
    ? { ...own, visits: draft.visits }
    : own;
}

/** What was known under another number is somebody else's, and is dropped. */
export function rememberCustomer(customer: KnownCustomer): void {
  const order = unfinishedOrder();
  // It goes on the order that they are paying for, and must not be on the next one.
  if (order && isGuestGone(order.id)) return;
  setOrderCustomerDraft((earlier) => ({
    ...(samePhone(earlier?.phone, customer.phone) && earlier),
    ...omitAbsent<KnownCustomer>(customer),
  }));
}

/** `servedOrderId` is the order that they were asked for, where that took a while: the till may be at the next one. */
export async function setCurrentCustomer(
  customer: KnownCustomer,
  servedOrderId = unfinishedOrder()?.id,
): Promise<void> {
  if (servedOrderId === unfinishedOrder()?.id) rememberCustomer(customer);
  const order_id = servedOrderId ?? (await customerOrderId());
  if (order_id) await run("setOrderCustomer", { order_id, phone: customer.phone, name: customer.name });
}

export async function clearCurrentCustomer(): Promise<void> {
  setOrderCustomerDraft(null);
  const order_id = await customerOrderId();
  if (order_id) await run("setOrderCustomer", { order_id, clear: true });
}
