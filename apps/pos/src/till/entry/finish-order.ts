// Finishing an order: its food goes to the kitchen, it is closed, and whoever closes it prints its receipt.
// Every step goes by the order as it stands, so a second try takes up where the first was cut off.
import { batch, createSignal, untrack } from "solid-js";
import {
  type DerivedOrder,
  entryOf,
  giftLines,
  heldByTills,
  isFinished,
  isPaidFor,
  isTabOrder,
  liveLines,
  unissuedGiftLines,
  unsentLines,
} from "#core";
import { isRefusal } from "#frame/agent/agent-command.ts";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { run } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { askedOrders } from "../money/attempts.ts";
import { pauseAfter } from "../money/keep-sending.ts";
import { closing } from "./closing-orders.ts";
import { currentOrderId, forgetGuestOf, putInFront } from "./order-entry.ts";
import { paidText } from "./paid-text.ts";
import { payBackText } from "./pay-back.ts";
import { tellIfUnheard } from "./unsent-food.ts";

interface FailedTry {
  /** When the next one may follow, by the page's own clock. */
  nextAt: number;
  pauseMs: number;
  /** The order at which the agent refused in words: it is not asked again about the same. */
  refused?: DerivedOrder;
}

const failedTries = new Map<string, FailedTry>();

export const failedTry = (orderId: string) => failedTries.get(orderId);

function noteFailure(orderId: string, text: string, failure: unknown): void {
  const pauseMs = pauseAfter(failedTries.get(orderId)?.pauseMs);
  const refused = isRefusal(failure) ? orderById(orderId) : undefined;
  const nextAt = performance.now() + pauseMs;
  failedTries.set(orderId, { nextAt, pauseMs, refused });
  if (refused) toast(aboutOrder(orderId, text), "err");
}

/** By the time a slow answer comes, the cashier may be at another order, which must stay. */
export function leave({ id }: Pick<DerivedOrder, "id">): void {
  if (untrack(currentOrderId) !== id) return;
  batch(() => {
    forgetGuestOf(id);
    putInFront(null);
  });
}

/** The state decides: the agent that has answered may be gone, and the next one not have heard of it. */
async function take(
  command: "sendOrder" | "closeOrder",
  order_id: string,
  isDone: () => boolean,
): Promise<boolean> {
  let failed: { text: string; failure: unknown } | undefined;
  const onFailure = (text: string, failure: unknown) => {
    failed = { text, failure };
  };
  await runUntilShown(command, { order_id }, isDone, { byAnybody: true, onFailure });
  if (await until(isDone)) return true;
  noteFailure(order_id, failed?.text ?? "", failed?.failure);
  return false;
}

async function send(order_id: string): Promise<boolean> {
  const isSent = () => unsentLines(orderById(order_id) ?? { lines: [] }).length === 0;
  if (isSent()) return true;
  const sent = await take("sendOrder", order_id, isSent);
  if (sent) tellIfUnheard(order_id);
  return sent;
}

function close(order_id: string): Promise<boolean> {
  // Cancelled by its channel in the same moment, it must not leave the screen as if it were handed over.
  const isClosed = () => (orderById(order_id)?.status ?? "closed") === "closed";
  closing.set(order_id, { askedOf: agentStore.device });
  return take("closeOrder", order_id, isClosed);
}

/** A closed order cannot be sent any more, so it closes only once the kitchen has all of it. */
async function sendAndClose(order: DerivedOrder): Promise<boolean> {
  const { id } = order;
  const isOver = closing.has(id) || !isTabOrder(order);
  // Now, not as it leaves: behind a slow agent, a quick cashier serves the next guest before that.
  if (isOver) forgetGuestOf(id);
  if (!(await send(id))) return false;
  if (!isOver) return true;
  if (!(await close(id))) return false;
  // Who is given their food waits for its number too.
  const isForGuest = order.opened.payment_flow !== "prepaid" && liveLines(order).length > 0;
  if (isForGuest) toast(paidText(order, agentStore.catalog?.hq?.clear_after_pay));
  leave(order);
  const payBack = payBackText(orderById(id) ?? order);
  if (payBack) toast(aboutOrder(id, payBack), "err");
  return true;
}

/** Well beyond the time for which an agent waits for head office before it makes the codes itself. */
const giftCodesMs = 8000;

/** The receipt is the gift voucher, and the payment shows before head office has given the voucher's code. */
async function print(order: DerivedOrder): Promise<boolean> {
  const order_id = order.id;
  await until(() => unissuedGiftLines(orderById(order_id) ?? order).length === 0, giftCodesMs);
  // A web till without a printer prints only what is asked for, and the customer cannot leave without this.
  const manual = giftLines(order).length > 0 || undefined;
  let answered = true;
  await run(
    "printReceipt",
    { order_id, once: true, manual },
    {
      onFailure(text, failure) {
        answered = isRefusal(failure);
        noteFailure(order_id, text, failure);
      },
    },
  );
  return answered;
}

/** Whoever closed the order prints its receipt, also for a guest whose food a colleague took off as they paid. */
function owesReceipt(order: DerivedOrder): boolean {
  const { id, status, merged_into, closed_by_device } = order;
  if (status !== "closed" || merged_into || !(isPaidFor(order) || heldByTills(order) > 0)) return false;
  return closed_by_device === undefined || closed_by_device === closing.get(id)?.askedOf;
}

/** Those whose receipt is still to come. Whoever opens one again is not sent away at each new try. */
const left = new Set<string>();

async function endClosing(order: DerivedOrder): Promise<boolean> {
  // A slow agent may have closed it after this screen had given up waiting.
  if (order.status === "closed" && !order.merged_into && !left.has(order.id)) leave(order);
  left.add(order.id);
  if (owesReceipt(order) && !(await print(order))) return false;
  left.delete(order.id);
  closing.delete(order.id);
  askedOrders.delete(order.id);
  return true;
}

const atWork = new Map<string, Promise<boolean>>();
const [endedTries, setEndedTries] = createSignal(0);

export { endedTries };

export const isAtWork = (orderId: string) => atWork.has(orderId);

/** The next that the order is owed, one try at a time. False when the try has failed, which has been shown. */
export function tend(orderId: string): Promise<boolean> {
  async function work(): Promise<boolean> {
    const order = orderById(orderId);
    const done = order !== undefined && (await (isFinished(order) ? endClosing(order) : sendAndClose(order)));
    if (done) failedTries.delete(orderId);
    atWork.delete(orderId);
    setEndedTries((count) => count + 1);
    return done;
  }
  return untrack(() => entryOf(atWork, orderId, work));
}

/** Whatever it is: also a table, once its bill is paid, or an order that costs nothing. */
export async function finishPaidOrder(orderId: string): Promise<boolean> {
  const order = untrack(() => orderById(orderId));
  if (!order || isFinished(order)) return order !== undefined;
  closing.set(orderId, closing.get(orderId) ?? {});
  const done = await tend(orderId);
  // The customer's receipt does not hold up the next one.
  if (done) void tend(orderId);
  return done;
}
