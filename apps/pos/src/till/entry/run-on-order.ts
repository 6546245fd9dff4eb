// A command about an order shows on the order whether it has worked, so a lost answer ends like any other.
import type { AgentCommandName, ArgsOf, DerivedOrder } from "#core";
import type { RunOptions } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { billOf } from "./ended-order.ts";

/** False once the failure has been shown, or the step is not allowed. */
export async function runOnOrder<Name extends AgentCommandName>(
  name: Name,
  args: ArgsOf<Name> & { order_id: string },
  isShown: (order: DerivedOrder) => unknown,
  options?: RunOptions<Name>,
): Promise<boolean> {
  const shows = () => {
    // Of one that was merged away nothing is left to see: its food is on the joint bill.
    const order = billOf(args.order_id);
    return order && isShown(order);
  };
  return Boolean(await runUntilShown(name, args, shows, { ...options, byAnybody: true }));
}
