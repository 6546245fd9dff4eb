// The bill that guests look at before they pay.
import { type DerivedOrder, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { lastAsked } from "./paid-outside.ts";

export async function printBill(
  { id, due }: DerivedOrder,
  okText = translate("Bill printed"),
): Promise<boolean> {
  const done = await run("printBill", { order_id: id }, { okText });
  if (done && due > 0) lastAsked.set(id, due);
  return done !== undefined;
}
