// Finishing an order on this till: to the kitchen, closed and, after a payment, printed. At a refusal the
// order stays current, where the panel's own button can try again.
import { type DerivedOrder, entryOf, giftLines, unissuedGiftLines, unsentLines } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { paidText } from "../sheets/paid-text.ts";
import { currentOrder, currentOrderId, forgetGuest } from "./order-entry.ts";

/** By the time a slow answer comes, the cashier may be at another order, which must stay. */
export function leave({ id }: DerivedOrder, nextOrder: () => void): void {
  if (currentOrderId() === id) nextOrder();
}

/** A closed order cannot be sent any more, so it closes only once the kitchen has all of it. */
async function sendThenClose(order: DerivedOrder): Promise<boolean> {
  const args = { order_id: order.id };
  if (unsentLines(order).length > 0 && !(await run("sendOrder", args))) return false;
  return Boolean(await run("closeOrder", args));
}

const closing = new Map<string, Promise<boolean>>();

/** Once at a time: the panel's own button is live while a paid order is being finished. */
export function sendAndClose(order: DerivedOrder): Promise<boolean> {
  return entryOf(closing, order.id, () => sendThenClose(order).finally(() => closing.delete(order.id)));
}

/** A paid table or tab stays open on the floor, as its guests may order more; but they get what they paid for. */
export async function sendWhatIsPaidFor(order: DerivedOrder): Promise<void> {
  if (unsentLines(order).length > 0 && !closing.has(order.id)) await run("sendOrder", { order_id: order.id });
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

/** Paid while no pay dialog was there to finish it: by a card approved after "Cancel", for one. */
export function isPaidCounterOrder({ status, opened }: DerivedOrder): boolean {
  return status === "paid" && opened.payment_flow === "pay_first";
}

/** For whatever puts another order in the current one's place, as nothing else would have its food made. */
export async function finishOrderLeftPaid(nextOrder: () => void = () => {}): Promise<boolean> {
  const order = currentOrder();
  if (!order || !isPaidCounterOrder(order) || closing.has(order.id)) return true;
  return finishPaidOrder(order.id, nextOrder);
}
