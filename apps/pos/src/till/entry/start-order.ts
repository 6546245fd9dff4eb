// Opening the order that takes new lines. However many presses race for it, one order is opened.
import { createSignal } from "solid-js";
import { compareText } from "#core";
import { agentStore, orderById, unfinishedOrders } from "#frame/agent/agent-store.ts";
import { orderIdOfResult } from "#frame/agent/command-result.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { mergedText } from "./ended-order.ts";
import { isAtWork, tend } from "./finish-order.ts";
import { finishOrderInHand } from "./keep-orders.ts";
import { modeRefusal } from "./mode-refusal.ts";
import { currentOrder, currentOrderId, orderCustomer, orderMode, setCurrentOrderId } from "./order-entry.ts";
import { isTabMode, modeOfOpening, type OrderMode } from "./order-modes.ts";
import { type OpenOrderRequest, openingRefusal, orderOpening, takesLines } from "./order-opening.ts";
import { promisedSlot } from "./promised-slot.ts";

const [opening, setOpening] = createSignal<{
  mode: OrderMode;
  /** Whose agent was asked. */
  device: string;
  id: Promise<string | undefined>;
}>();
/** Opened here, and not yet seen in the mirror. */
let awaitedOrderId: string | undefined;
let ordersStarted = 0;

function openOrderArgs(mode: OrderMode, table?: string, guests?: number): OpenOrderRequest {
  const request = orderOpening(mode, orderCustomer(), table, guests);
  const quote = isTabMode(mode) ? undefined : promisedSlot();
  return quote ? { ...request, promised_at: quote.at } : request;
}

/**
 * A colleague may begin an order at the same moment, at the same agent and under the same name. A table or a tab is one
 * for both. Any other order bears the time that it was promised for, to the very millisecond of this press.
 */
function newestOrderAsAsked(
  known: ReadonlySet<string>,
  mode: OrderMode,
  { table, promised_at }: OpenOrderRequest,
): string | undefined {
  return unfinishedOrders()
    .filter(({ id, opened }) => !known.has(id) && !opened.external && modeOfOpening(opened) === mode)
    .filter(({ opened }) => opened.table === table && opened.promised_at === promised_at)
    .map(({ id }) => id)
    .sort(compareText)
    .pop();
}

/**
 * The id of the new order, which is now the current one unless the cashier has moved on: to another order, or away
 * from the sheet that asked for it, which `isWanted` says.
 */
export async function startOrder(
  mode: OrderMode,
  table?: string,
  guests?: number,
  isWanted = () => true,
): Promise<string | undefined> {
  const known = new Set(unfinishedOrders().map(({ id }) => id));
  const request = openOrderArgs(mode, table, guests);
  // Sent again after a lost answer, it would open a second order, and leave the first one empty.
  const isOpened = () => newestOrderAsAsked(known, mode, request);
  const idOf = (result: unknown) => orderIdOfResult(result) ?? isOpened();
  const before = { mode: orderMode(), id: currentOrderId(), started: ++ordersStarted };
  const done = await runUntilShown("openOrder", request, isOpened, {
    shown: (result) => orderById(idOf(result)),
  });
  const id = done && idOf(done.result);
  if (!id) return undefined;
  // The order before it may have been finished meanwhile, and has then left by itself.
  const isInFront = [before.id, id, null].includes(currentOrderId());
  const movedOn =
    !isWanted() || ordersStarted !== before.started || orderMode() !== before.mode || !isInFront;
  // A new table then waits on the plan. Any other order still takes the line that it was opened for.
  if (movedOn) return isTabMode(mode) ? undefined : id;
  awaitedOrderId = orderById(id) ? undefined : id;
  setCurrentOrderId(id);
  return id;
}

/** The id of the order that new lines are waiting for, while the agent has yet to answer or to show it. */
export function orderOnItsWay(): Promise<string | undefined> | undefined {
  if (!currentOrder() && awaitedOrderId === currentOrderId()) return Promise.resolve(awaitedOrderId);
  const { mode, device, id } = opening() ?? {};
  // After a failover, new lines don't wait for what the lost agent may have done.
  return mode === orderMode() && device === agentStore.device ? id : undefined;
}

/** The id of the order that takes new lines; nothing once the cashier has been told why there is none. */
export async function ensureOrder(): Promise<string | undefined> {
  const paid = currentOrder();
  // What is rung up while a slow agent closes a caller's order is for the next guest.
  if (paid && takesLines(paid) && isAtWork(paid.id)) await tend(paid.id);
  const order = currentOrder();
  if (order) awaitedOrderId = undefined;
  if (order && takesLines(order)) return order.id;
  return orderOnItsWay() ?? beginOpening();
}

function beginOpening(): Promise<string | undefined> {
  const id = openNextOrder();
  const own = setOpening({ mode: orderMode(), device: agentStore.device, id });
  return id.finally(() => opening() === own && setOpening(undefined));
}

async function openNextOrder(): Promise<string | undefined> {
  finishOrderInHand();
  const left = currentOrder();
  const refusal = modeRefusal() ?? (left && mergedText(left)) ?? openingRefusal(orderMode(), orderCustomer());
  if (!refusal) return startOrder(orderMode());
  toast(refusal, "err");
  return undefined;
}
