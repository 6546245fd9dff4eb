// The customer of the order being rung up: the order's own once it has one, else the draft's.
import { createSignal } from "solid-js";
import { counterPhoneMode, normalisePhone, omitAbsent } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { currentOrder, orderCustomer, orderMode, setOrderCustomerDraft } from "../entry/order-entry.ts";
import { isPhoneMode, isTabMode } from "../entry/order-modes.ts";
import type { CustomerDraft } from "../entry/order-opening.ts";

export type KnownCustomer = Pick<CustomerDraft, "id" | "name" | "visits"> & { phone: string };

/** The draft outlives a table's order, and would open the next counter order for that table's guest. */
const [tabCustomer, setTabCustomer] = createSignal<CustomerDraft | null>(null);
const remembered = () => (isTabMode(orderMode()) ? tabCustomer() : orderCustomer());

export const samePhone = (a = "", b = "") => normalisePhone(a) === normalisePhone(b);
export const channelAsksCustomer = () => !isPhoneMode(orderMode());
export const phonePromptMode = () => (agentStore.catalog ? counterPhoneMode(agentStore.catalog) : "optional");

export function currentCustomer(): CustomerDraft | null {
  const own = currentOrder()?.opened.customer;
  if (!own?.phone) return isTabMode(orderMode()) ? null : orderCustomer();
  const known = remembered();
  return known?.visits !== undefined && samePhone(known.phone, own.phone)
    ? { ...own, visits: known.visits }
    : own;
}

/** What was known under another number is somebody else's, and is dropped. */
export function rememberCustomer(customer: KnownCustomer): void {
  const earlier = remembered();
  const kept = samePhone(earlier?.phone, customer.phone) ? earlier : null;
  const next: CustomerDraft = { ...kept, ...omitAbsent<KnownCustomer>(customer) };
  if (isTabMode(orderMode())) setTabCustomer(next);
  else setOrderCustomerDraft(next);
}

export async function setCurrentCustomer(customer: KnownCustomer): Promise<void> {
  rememberCustomer(customer);
  const order = currentOrder();
  if (!order || order.status === "closed" || order.status === "voided") return;
  await run("setOrderCustomer", { order_id: order.id, phone: customer.phone, name: customer.name });
}

export async function clearCurrentCustomer(): Promise<void> {
  setOrderCustomerDraft(null);
  const order = currentOrder();
  if (order) await run("setOrderCustomer", { order_id: order.id, clear: true });
}
