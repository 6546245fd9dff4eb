// An order can end under a colleague's hands: closed, voided, or merged into another table's, where its bill then is.
import { type DerivedOrder, dotted, followMerged, isFinished, refundableAmount, translate } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { orderStatusLabel, placeOf } from "./order-labels.ts";

/** The order that has the bill of one that was merged away. */
export function mergedInto({ id, merged_into }: DerivedOrder): DerivedOrder | undefined {
  const { state } = agentStore;
  return merged_into && state ? followMerged(state, id) : undefined;
}

/** The order that a bill is on by now: its own, unless a colleague has merged it. */
export function billOf(orderId: string): DerivedOrder | undefined {
  const order = orderById(orderId);
  return (order && mergedInto(order)) ?? order;
}

export function mergedText(order: DerivedOrder): string | undefined {
  const target = mergedInto(order);
  return target && translate("Merged into {where}", { where: placeOf(target) });
}

/**
 * Why there is nothing left to put right about the order's payments. They may be on another bill by now, or the order
 * voided and all of them given back or its channel's to give back.
 */
export function correctionRefusal({ id }: Pick<DerivedOrder, "id">): string | undefined {
  const order = orderById(id);
  const isOver = order?.status === "voided" && refundableAmount(order) === 0;
  const ending = order && (isOver ? endingText(order) : mergedText(order));
  return ending && aboutOrder(id, ending);
}

/** Nothing while the order goes on. */
export function endingText(order: DerivedOrder): string | undefined {
  if (!isFinished(order)) return undefined;
  const number = translate("Order #{number}", { number: order.number });
  return mergedText(order) ?? dotted(number, orderStatusLabel(order));
}
