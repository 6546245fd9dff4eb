// What must hold before the till takes anything off an order. Each rule gives why not, by the order as it stands at
// that moment, so it serves again after a wait.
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

/** For a step that is only `allowed` while nothing stands against it. What does is shown. */
export function allowedUnless(refusal: () => string | undefined): () => boolean {
  return () => {
    const text = refusal();
    if (text) toast(text, "err");
    return !text;
  };
}

/** A card sale is for the total at its start: the agent could not book it on a smaller one. */
export function lowerTotalRefusal({ id }: Named): string | undefined {
  const order = orderById(id);
  const refusal =
    (order && endingText(order)) ??
    (cardUnderWay(id) ? translate("A card payment is under way — finish or cancel it first") : undefined);
  return refusal && aboutOrder(id, refusal);
}

/**
 * A rule to ask after a wait: that nothing has come to what was there before it. `refusal` says what, and whoever has
 * been told may go on.
 */
function noneAdded(ids: () => readonly string[], refusal: string): () => string | undefined {
  const seen = new Set(ids());
  return () => {
    const added = ids().filter((id) => !seen.has(id));
    for (const id of added) seen.add(id);
    return added.length > 0 ? refusal : undefined;
  };
}

/**
 * What is asked for a whole bill, and approved by a manager, is meant for the food that is on it now: not for what a
 * colleague adds meanwhile, or brings with another table.
 */
export function noFoodAdded({ id }: Named): () => string | undefined {
  return noneAdded(
    () => liveLines(orderById(id)).map(({ line_id }) => line_id),
    translate("Items were added to this order meanwhile. Check it and try again."),
  );
}

/** Lines that this screen takes off. Behind a slow agent, one goes while a manager is already asked for the next. */
export const ownVoids = new Set<string>();

/** Discounts, lower prices, and food that others voided although the kitchen had it. */
function takenOff({ discounts, lines }: DerivedOrder): string[] {
  const offLines = lines.flatMap(({ line_id, sent, voided, override }) => {
    if (voided) return sent && !ownVoids.has(line_id) ? [line_id] : [];
    return override && override.to < override.from ? [`${line_id} ${override.to}`] : [];
  });
  return [...discounts.map(({ discount_id }) => discount_id), ...offLines];
}

/** Two waiters who each fetch a manager for the same complaint would otherwise take it off twice. */
export function nothingTakenOff({ id }: Named): () => string | undefined {
  return noneAdded(() => {
    const order = orderById(id);
    return order ? takenOff(order) : [];
  }, translate("Something was taken off this order meanwhile. Check it and try again."));
}

/** The same complaint, once the guest has paid. */
export function noRefundAdded({ id }: Named): () => string | undefined {
  return noneAdded(
    () => (orderById(id)?.refunds ?? []).map(({ refund_id }) => refund_id),
    translate("A refund was given on this order meanwhile. Check it and try again."),
  );
}

export function voidRefusal({ id }: Named): string | undefined {
  const order = orderById(id);
  if (!order || isFinished(order) || !needsRefundFirst(order)) return lowerTotalRefusal({ id });
  return translate("Payments taken — refund first");
}

type Replacement = Pick<OrderLine, "item" | "qty">;

function totalWithout(order: DerivedOrder, leaving: readonly OrderLine[], replacement?: Replacement): number {
  const lines = liveLines(order).filter(({ line_id }) => !leaving.some((line) => line.line_id === line_id));
  const [first] = leaving;
  if (first && replacement) lines.push({ ...first, ...replacement, line_id: "" });
  return totalWith(order, { lines });
}

/** What is to be paid back once the line is off. What counts as paid of a prepaid order follows its total. */
export function paidBeyond(order: DerivedOrder, leaving: OrderLine): number {
  const total = totalWithout(order, [leaving]);
  if (total >= order.total || order.opened.payment_flow === "prepaid") return 0;
  return Math.max(0, order.paid - total);
}

/**
 * Why these lines may not leave the order, with that item, if any, coming in their place. `payBack`: as much may be paid
 * too much then, for a manager knows of it.
 */
export function removalRefusal(
  { id }: Named,
  leaving: readonly OrderLine[],
  { replacement, payBack = 0 }: { replacement?: Replacement; payBack?: number } = {},
): string | undefined {
  const order = orderById(id);
  if (!order || isFinished(order)) return lowerTotalRefusal({ id });
  const total = totalWithout(order, leaving, replacement);
  if (total >= order.total) return undefined;
  const isCovered = order.paid - total <= payBack || order.opened.payment_flow === "prepaid";
  return lowerTotalRefusal(order) ?? (isCovered ? undefined : translate("Payments taken — refund first"));
}
