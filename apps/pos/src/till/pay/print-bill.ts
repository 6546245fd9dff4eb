// The bill that guests look at before they pay.
import { type DerivedOrder, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { askedSums } from "./paid-outside.ts";

/**
 * Prints the bill and, once that has worked with something due, keeps the printed sum under the
 * order's id.
 */
export async function printBill(order: DerivedOrder, okText = translate("Bill printed")): Promise<boolean> {
  const { id, due } = order;
  // Taken before the wait, so that what is kept is the sum as it stood at the request.
  const asked = { sum: due, payments: order.payments.length };
  const done = await run("printBill", { order_id: id }, { okText });
  if (done && due > 0) askedSums.set(id, asked);
  return done !== undefined;
}
