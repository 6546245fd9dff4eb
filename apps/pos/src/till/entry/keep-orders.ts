// Sees to it that paid orders get what they are owed, and then leave the screen. It goes by the orders as they stand,
// at every news from the agent and at the start, so it needs no open dialog and no memory of a press: it holds after a
// lost answer, a reload, a killed app and another till's payment.
import { createEffect, createSignal, onCleanup, untrack } from "solid-js";
import { type DerivedOrder, isFinished, minuteMs, orderDuty, payableAmount, unsentFood } from "#core";
import { agentStore, orderById, unfinishedOrders } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { isHandWorking } from "#ui/hold-still.ts";
import { createTimer } from "#ui/timer.ts";
import { toast } from "#ui/toasts.tsx";
import { signInPending } from "../../staff/index.ts";
import { askedOrders, unbookedText } from "../money/attempts.ts";
import { cardOutNotice, unrecordedCardNotice } from "../money/cards.ts";
import { closing } from "./closing-orders.ts";
import { endingText } from "./ended-order.ts";
import { endedTries, failedTry, finishPaidOrder, isAtWork, leave, tend } from "./finish-order.ts";
import { currentOrder, currentOrderId, isLookedUp } from "./order-entry.ts";
import { takesLines } from "./order-opening.ts";
import { paidOnlineNotice } from "./paid-online.ts";
import { payBackText } from "./pay-back.ts";

const [openSheets, setOpenSheets] = createSignal<readonly { orderId: string }[]>([]);

/** For the life of the calling sheet, its order is in somebody's hands. */
export function holdOrder(orderId: string): void {
  const sheet = { orderId };
  setOpenSheets((open) => [...open, sheet]);
  onCleanup(() => setOpenSheets((open) => open.filter((each) => each !== sheet)));
}

/** Somebody is paying it right now. Signed out, they are not. */
function isInHand({ id }: DerivedOrder): boolean {
  return !signInPending() && openSheets().some(({ orderId }) => orderId === id);
}

/** Opened at this till, or at the agent that stands in for its own, or asked money for from this screen. */
function isOurs({ id, opened_by_device: device }: DerivedOrder): boolean {
  return closing.has(id) || askedOrders.has(id) || device === homeTill() || device === agentStore.device;
}

/** For so long, an order is left to the screen that took its money, so that the receipt comes out there. */
const headStartMs = 10_000;
/** That may be this screen. One that was asked in vain, or for a share, is still quick enough to help out. */
const askedHeadStartMs = 1000;
/** Whoever has it in front, here or at another screen of this device, may still be adding to it. */
const growingHeadStartMs = 45_000;
const overdueMs = minuteMs;

/** Since when this page has seen each order that is owed something. */
let owedSince: ReadonlyMap<string, number> = new Map();
const [overdueOrders, setOverdueOrders] = createSignal<readonly string[]>([], {
  equals: (a, b) => a.length === b.length && a.every((id, place) => id === b[place]),
});

/** The orders, of any device, that have stood paid and unsent, or paid and unclosed, for more than a minute. */
export { overdueOrders };

function isOwed(order: DerivedOrder): boolean {
  return orderDuty(order) !== undefined || closing.has(order.id);
}

/** The agent has said in words why not, and the order has not changed since. */
function isRefused(order: DerivedOrder): boolean {
  return failedTry(order.id)?.refused === order;
}

/** Whether this device still has to see to an order: nobody does while somebody practises on it. */
export function owesOrders(): boolean {
  return unfinishedOrders().some((order) => isOwed(order) && isOurs(order) && !isRefused(order));
}

function headStart(order: DerivedOrder): number {
  const isInFront = order.id === currentOrderId() && !signInPending();
  if (takesLines(order) && (isInFront || !askedOrders.has(order.id))) return growingHeadStartMs;
  return askedOrders.has(order.id) ? askedHeadStartMs : headStartMs;
}

function owedOrders(): DerivedOrder[] {
  const kept = [...closing.entries().keys()].flatMap((id) => orderById(id) ?? []);
  // One that grew after its payment is somebody's business again, and will not be closed by itself.
  for (const order of kept) if (!isFinished(order) && payableAmount(order) > 0) closing.delete(order.id);
  return [...new Set([...unfinishedOrders(), ...kept])].filter(isOwed);
}

/** `Infinity` is never: once it is closed, only its receipt is still to come. */
function overdueAt(order: DerivedOrder): number {
  return isFinished(order) ? Infinity : (owedSince.get(order.id) ?? Infinity) + overdueMs;
}

/**
 * When the order's next try is due. Never while it is in somebody's hands, or after a refusal; but also while nobody is
 * signed in, for whoever paid is waiting for their food.
 */
function nextTryAt(order: DerivedOrder): number {
  const { id } = order;
  if (linkStatus() !== "open" || isAtWork(id) || isRefused(order) || !isOurs(order) || isInHand(order))
    return Infinity;
  const since = owedSince.get(id) ?? Infinity;
  return Math.max(failedTry(id)?.nextAt ?? 0, closing.has(id) ? 0 : since + headStart(order));
}

/** Closed or voided, by whichever till, with nothing left that whoever has it in front would have to see to. */
function isOver(order: DerivedOrder): boolean {
  const { id, merged_into } = order;
  if (!isFinished(order) || merged_into || closing.has(id) || isLookedUp(order)) return false;
  // What was voided needs no sending.
  const awaitsFood = order.status === "closed" && unsentFood(order).length > 0;
  if (payableAmount(order) > 0 || awaitsFood) return false;
  const isAmiss = payBackText(order) ?? paidOnlineNotice(order) ?? unbookedText(id);
  return !(isAmiss ?? unrecordedCardNotice(id) ?? cardOutNotice(id));
}

function makeRoomForNext(): void {
  createEffect(() => {
    const order = currentOrder();
    const ending = order && isOver(order) && !isHandWorking() && !inUse() && endingText(order);
    if (!ending) return;
    toast(ending);
    leave(order);
  });
}

/** For the life of the till's screen. */
export function keepOrders(): void {
  makeRoomForNext();
  const timer = createTimer();
  const [pauses, setPauses] = createSignal(0);

  createEffect(() => {
    endedTries();
    pauses();
    const now = performance.now();
    const owed = owedOrders();
    owedSince = new Map(owed.map(({ id }) => [id, owedSince.get(id) ?? now]));
    setOverdueOrders(owed.filter((order) => overdueAt(order) <= now).map(({ id }) => id));
    for (const order of owed) if (nextTryAt(order) <= now) void tend(order.id);
    const times = owed.flatMap((order) => [overdueAt(order), nextTryAt(order)]);
    const next = Math.min(...times.filter((at) => at > now));
    if (next < Infinity) timer.after(next - now, () => setPauses((count) => count + 1));
  });
}

/** For whatever begins the next order: a paid one that takes no more lines is over. */
export function finishOrderInHand(): void {
  const order = untrack(() => orderById(currentOrderId()));
  if (order && orderDuty(order) && !takesLines(order)) void finishPaidOrder(order.id);
}
