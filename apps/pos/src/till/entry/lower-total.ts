// What must hold before the till takes anything off an order's total. Each function says why not in a toast.
import {
  allocateDiscounts,
  type DerivedOrder,
  lineValue,
  liveLines,
  type OrderLine,
  serviceChargeBase,
  sumBy,
  translate,
} from "#core";
import { toast } from "#ui/toasts.tsx";
import { cardUnderWay } from "../money/cards.ts";

/** A card sale is for the total at its start: the agent could not book it on a smaller one. */
export function mayLowerTotal(order: Pick<DerivedOrder, "id">): boolean {
  if (!cardUnderWay(order.id)) return true;
  toast(translate("A card payment is under way — finish or cancel it first"), "err");
  return false;
}

function totalOf({ discounts, service_charge }: DerivedOrder, lines: OrderLine[]): number {
  const discount_total = allocateDiscounts(lines, discounts).total;
  const service = (serviceChargeBase({ lines, discount_total }) * (service_charge?.pct ?? 0)) / 100;
  return sumBy(lines, lineValue) - discount_total + Math.round(service);
}

/** Whether these lines may leave the order, with that item, if any, coming in their place. */
export function mayRemoveLines(
  order: DerivedOrder,
  leaving: readonly OrderLine[],
  replacement?: Pick<OrderLine, "item" | "qty">,
): boolean {
  const lines = liveLines(order).filter(({ line_id }) => !leaving.some((line) => line.line_id === line_id));
  const [first] = leaving;
  if (first && replacement) lines.push({ ...first, ...replacement, line_id: "" });
  const total = totalOf(order, lines);
  if (total >= order.total) return true;
  if (!mayLowerTotal(order)) return false;
  // What counts as paid of a prepaid order follows its total.
  if (total >= order.paid || order.opened.payment_flow === "prepaid") return true;
  toast(translate("Payments taken — refund first"), "err");
  return false;
}
