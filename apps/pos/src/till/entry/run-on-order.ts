// A command about an order shows on the order whether it has worked, so a lost answer ends like any other.
import type { AgentCommandName, ArgsOf, DerivedOrder } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import type { RunOptions } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";

/** False once the failure has been shown, or the step is not allowed. */
export async function runOnOrder<Name extends AgentCommandName>(
  name: Name,
  args: ArgsOf<Name> & { order_id: string },
  isShown: (order: DerivedOrder) => unknown,
  options?: RunOptions<Name>,
): Promise<boolean> {
  const shows = () => {
    const order = orderById(args.order_id);
    return order && isShown(order);
  };
  return Boolean(await runUntilShown(name, args, shows, options));
}
