// The sheets that close when the current order changes, and the functions that open them.

import { createEffect, createMemo, createResource, type JSX, Show, untrack } from "solid-js";
import { type DerivedOrder, lineAsItStands, liveLines, type OrderLine } from "#core";
import { lazyView } from "#ui/lazy.tsx";
import { until } from "#ui/until.ts";
import { isFoodComing } from "../entry/add-line.ts";
import { holdOrder } from "../entry/keep-orders.ts";
import { lineEditable, lineProduct } from "../entry/line-product.ts";
import { currentOrder, currentOrderId, isBlind } from "../entry/order-entry.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { orderOnItsWay } from "../entry/start-order.ts";
import { voidLineWithApproval } from "../entry/void-line.ts";
import { nextStep } from "../panel/order-steps.ts";
import type { Sheets } from "./till-sheet.ts";

const LineSheet = lazyView(async () => (await import("../line/line-sheet.tsx")).LineSheet);

export function editLine(sheets: Sheets, line: OrderLine): void {
  const p = lineProduct(line);
  if (p) sheets.open({ k: p.kind === "pizza" ? "pizza" : "options", p, line });
}

type OrderView = (orderId: string) => JSX.Element;

/** Closes with the order that it was opened for, so that the next one does not bring it up again. */
function whileOrderIsCurrent(onClose: () => void, view: OrderView): JSX.Element {
  const orderId = currentOrderId();
  createEffect(() => (orderId && currentOrderId() === orderId) || onClose());
  if (orderId) holdOrder(orderId);
  return orderId && view(orderId);
}

/** False when nothing has come of the first dish. The cashier has been told why. */
async function hasFood(): Promise<boolean> {
  await until(() => !isFoodComing(), Infinity);
  return nextStep(currentOrder(), false).kind !== "idle";
}

/**
 * Quick hands go on in the sheet before a slow agent has opened the order. So it is open from the press on, or they
 * would hit a dish.
 */
export function onCurrentOrder(
  onClose: () => void,
  view: OrderView,
  prepared: () => true | Promise<boolean> = () => true,
): JSX.Element {
  const order = currentOrder();
  const [ready] = createResource(() =>
    order ? prepared() : Promise.resolve(orderOnItsWay()).then(() => prepared()),
  );
  createEffect(() => ready() === false && onClose());
  if (liveLines(order).length === 0) void hasFood().then((has) => has || onClose());
  return <Show when={ready()}>{untrack(() => whileOrderIsCurrent(onClose, view))}</Show>;
}

async function lock(order_id: string): Promise<boolean> {
  // Locked, it takes no more food.
  if (!(await hasFood())) return false;
  const isLocked = await runOnOrder("lockOrder", { order_id }, ({ locked }) => locked);
  // Another order that is in front by now has not been locked.
  return isLocked && currentOrderId() === order_id;
}

/** A blind order is locked first: once its amounts are shown, it can no longer be changed. */
export function payCurrentOrder(onClose: () => void, view: OrderView): JSX.Element {
  return onCurrentOrder(onClose, view, () => {
    const order = currentOrder();
    return !order || !isBlind(order) || lock(order.id);
  });
}

export function CurrentLineSheet(props: { line: OrderLine; sheets: Sheets; onClose: () => void }) {
  const { sheets, onClose } = props;
  const opened = currentOrder();
  createEffect(() => (opened && currentOrder()?.id === opened.id) || onClose());
  if (!opened) return null;

  const order = createMemo((last: DerivedOrder) => currentOrder() ?? last, opened);
  const line = () => lineAsItStands(order(), props.line);
  return (
    <LineSheet
      order={order()}
      line={line()}
      onEdit={!line().sent && lineEditable(line()) ? () => editLine(sheets, line()) : undefined}
      onRemove={() => voidLineWithApproval(order(), line())}
      onClose={onClose}
    />
  );
}
