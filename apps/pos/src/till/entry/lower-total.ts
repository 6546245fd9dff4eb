// What must hold before the till takes anything off an order. Each rule goes by the order as it stands at that
// moment, so it serves again after a wait, as `allowed`, and says in a toast why not.
import {
  type DerivedOrder,
  isFinished,
  liveLines,
  needsRefundFirst,
  type OrderLine,
  totalWith,
  translate,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { toast } from "#ui/toasts.tsx";
import { cardUnderWay } from "../money/cards.ts";
import { endingText } from "./ended-order.ts";

type Named = Pick<DerivedOrder, "id">;

/** A card sale is for the total at its start: the agent could not book it on a smaller one. */
export function mayLowerTotal({ id }: Named): boolean {
  const order = orderById(id);
  const refusal =
    (order && endingText(order)) ??
    (cardUnderWay(id) ? translate("A card payment is under way — finish or cancel it first") : undefined);
  if (refusal) toast(aboutOrder(id, refusal), "err");
  return !refusal;
}

/** A rule to ask after a wait: that nothing has come to what was there before it. `refusal` says what. */
function noneAdded(ids: () => readonly string[], refusal: string): () => boolean {
  const seen = new Set(ids());
  return () => {
    const isSame = ids().every((id) => seen.has(id));
    if (!isSame) toast(refusal, "err");
    return isSame;
  };
}

/**
 * What is asked for a whole bill, and approved by a manager, is meant for the food that is on it now: not for what a
 * colleague adds meanwhile, or brings with another table.
 */
export function noFoodAdded({ id }: Named): () => boolean {
  return noneAdded(
    () => liveLines(orderById(id)).map(({ line_id }) => line_id),
    translate("Items were added to this order meanwhile. Check it and try again."),
  );
}

/** Two waiters who each fetch a manager for the same complaint would otherwise take it off twice. */
export function noDiscountAdded({ id }: Named): () => boolean {
  return noneAdded(
    () => (orderById(id)?.discounts ?? []).map(({ discount_id }) => discount_id),
    translate("A discount was given on this order meanwhile. Check it and try again."),
  );
}

export function mayVoidOrder({ id }: Named): boolean {
  const order = orderById(id);
  if (!order || isFinished(order) || !needsRefundFirst(order)) return mayLowerTotal({ id });
  toast(translate("Payments taken — refund first"), "err");
  return false;
}

/** Whether these lines may leave the order, with that item, if any, coming in their place. */
export function mayRemoveLines(
  { id }: Named,
  leaving: readonly OrderLine[],
  replacement?: Pick<OrderLine, "item" | "qty">,
): boolean {
  const order = orderById(id);
  if (!order || isFinished(order)) return mayLowerTotal({ id });
  const lines = liveLines(order).filter(({ line_id }) => !leaving.some((line) => line.line_id === line_id));
  const [first] = leaving;
  if (first && replacement) lines.push({ ...first, ...replacement, line_id: "" });
  const total = totalWith(order, { lines });
  if (total >= order.total) return true;
  if (!mayLowerTotal(order)) return false;
  // What counts as paid of a prepaid order follows its total.
  if (total >= order.paid || order.opened.payment_flow === "prepaid") return true;
  toast(translate("Payments taken — refund first"), "err");
  return false;
}
