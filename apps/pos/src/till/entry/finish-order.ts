// Finishing an order on this till: to the kitchen, closed and, after a payment, printed. At a refusal the
// order stays current, where the panel's own button can try again.
import { type DerivedOrder, entryOf, giftLines, unissuedGiftLines, unsentLines } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { isTabOrder } from "../panel/order-labels.ts";
import { paidText } from "../sheets/paid-text.ts";
import { currentOrder, currentOrderId, forgetGuest } from "./order-entry.ts";

/** By the time a slow answer comes, the cashier may be at another order, which must stay. */
export function leave({ id }: DerivedOrder, nextOrder: () => void): void {
  if (currentOrderId() === id) nextOrder();
}

/** How long after a lost answer the order is still watched. */
const lateCloseMs = 3000;

/** Without an answer the order says whether it closed: nothing would print its receipt afterwards. */
async function close(order_id: string): Promise<boolean> {
  let unanswered = false;
  function onFailure(text: string, failure: unknown): void {
    unanswered = !(failure instanceof CommandRefusal);
    toast(text, "err");
  }
  if (await run("closeOrder", { order_id }, { onFailure })) return true;
  return unanswered && until(() => orderById(order_id)?.status === "closed", lateCloseMs);
}

/** A closed order cannot be sent any more, so it closes only once the kitchen has all of it. */
async function sendThenClose(order: DerivedOrder): Promise<boolean> {
  if (unsentLines(order).length > 0 && !(await run("sendOrder", { order_id: order.id }))) return false;
  return close(order.id);
}

const closing = new Map<string, Promise<boolean>>();

/** Once at a time: the panel's own button is live while a paid order is being finished. */
export function sendAndClose(order: DerivedOrder): Promise<boolean> {
  return entryOf(closing, order.id, () => sendThenClose(order).finally(() => closing.delete(order.id)));
}

/** Well beyond the time for which an agent waits for head office before it makes the codes itself. */
const giftCodesMs = 8000;

/** The receipt is the gift voucher, and the payment shows before head office has given the voucher's code. */
async function printWithGiftCodes(order: DerivedOrder): Promise<void> {
  await until(() => unissuedGiftLines(orderById(order.id) ?? order).length === 0, giftCodesMs);
  // A web till without a printer prints only what is asked for, and the customer cannot leave without this.
  const manual = giftLines(order).length > 0 || undefined;
  await run("printReceipt", { order_id: order.id, manual });
}

/** Whether it was closed. Only the call that began the closing prints. */
export async function finishPaidOrder(orderId: string, nextOrder: () => void): Promise<boolean> {
  const order = orderById(orderId);
  if (!order) return false;
  const begunAlready = closing.has(orderId);
  // Now, not with the reset: behind a slow agent, a quick cashier begins the next order before that.
  leave(order, forgetGuest);
  if (!(await sendAndClose(order))) return false;
  if (!begunAlready) {
    void printWithGiftCodes(order);
    toast(paidText(order, agentStore.catalog?.hq?.clear_after_pay));
  }
  leave(order, nextOrder);
  return true;
}

/** An order that is paid partly by card and partly otherwise is reported twice. */
const sending = new Set<string>();

/**
 * For a payment of this till that pays an order off while no pay dialog is open. A table or tab only gets its
 * food and stays open, as its guests may order more.
 */
export async function finishUnattended(order: DerivedOrder, nextOrder: () => void): Promise<void> {
  const { id } = order;
  if (!isTabOrder(order)) await finishPaidOrder(id, nextOrder);
  else if (unsentLines(order).length > 0 && !closing.has(id) && !sending.has(id)) {
    sending.add(id);
    await run("sendOrder", { order_id: id });
    sending.delete(id);
  }
}

/** Paid while no pay dialog was there to finish it: on another till, for one. */
export function isPaidCounterOrder({ status, opened }: DerivedOrder): boolean {
  return status === "paid" && opened.payment_flow === "pay_first";
}

/** For whatever puts another order in the current one's place, as nothing else would have its food made. */
export async function finishOrderLeftPaid(nextOrder: () => void = () => {}): Promise<boolean> {
  const order = currentOrder();
  if (!order || !isPaidCounterOrder(order) || closing.has(order.id)) return true;
  return finishPaidOrder(order.id, nextOrder);
}
