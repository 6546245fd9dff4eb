// Opening the order that takes new lines. However many presses race for it, one order is opened.
import { createSignal } from "solid-js";
import { compareText } from "#core";
import { agentStore, orderById, unfinishedOrders } from "#frame/agent/agent-store.ts";
import { orderIdOfResult } from "#frame/agent/command-result.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import { mergedText } from "./ended-order.ts";
import { finishOrderInHand } from "./keep-orders.ts";
import { modeRefusal } from "./mode-refusal.ts";
import { currentOrder, currentOrderId, orderCustomer, orderMode, setCurrentOrderId } from "./order-entry.ts";
import { isTabMode, modeOfOpening, type OrderMode } from "./order-modes.ts";
import { type OpenOrderRequest, openingRefusal, orderOpening, takesLines } from "./order-opening.ts";
import { promisedSlot } from "./promised-slot.ts";

const [opening, setOpening] = createSignal<{ mode: OrderMode; id: Promise<string | undefined> }>();
/** Opened here, and not yet seen in the mirror. */
let awaitedOrderId: string | undefined;
let ordersStarted = 0;

function openOrderArgs(mode: OrderMode, table?: string, guests?: number): OpenOrderRequest {
  const request = orderOpening(mode, orderCustomer(), table, guests);
  const quote = isTabMode(mode) ? undefined : promisedSlot();
  return quote ? { ...request, promised_at: quote.at } : request;
}

/**
 * At the same time, another screen of this device may have opened one elsewhere, and the device taken in what a guest
 * ordered at a kiosk or online.
 */
function newestOwnOrderId(
  device: string,
  known: ReadonlySet<string>,
  mode: OrderMode,
  table: string | undefined,
): string | undefined {
  return unfinishedOrders()
    .filter(({ id, opened_by_device }) => !known.has(id) && opened_by_device === device)
    .filter(({ opened }) => !opened.external && modeOfOpening(opened) === mode && opened.table === table)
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
  // A colleague's till may stand in before there is an answer, and has new orders of its own.
  const { device } = agentStore;
  // Sent again after a lost answer, it would open a second order, and leave the first one empty.
  const isOpened = () => newestOwnOrderId(device, known, mode, table);
  const idOf = (result: unknown) => orderIdOfResult(result) ?? isOpened();
  const before = { mode: orderMode(), id: currentOrderId(), started: ++ordersStarted };
  const done = await runUntilShown("openOrder", openOrderArgs(mode, table, guests), isOpened, {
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
  return opening()?.mode === orderMode() ? opening()?.id : undefined;
}

/** The id of the order that takes new lines; nothing once the cashier has been told why there is none. */
export async function ensureOrder(): Promise<string | undefined> {
  const order = currentOrder();
  if (order) awaitedOrderId = undefined;
  if (order && takesLines(order)) return order.id;
  return orderOnItsWay() ?? beginOpening();
}

function beginOpening(): Promise<string | undefined> {
  const id = openNextOrder();
  const own = setOpening({ mode: orderMode(), id });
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
