// When each order was paid, as far as this page watched it happen. An order that was paid already when it
// came up counts as paid long ago: its change is not to be shown to the next customer.
import type { DerivedOrder } from "#core";

const remembered = 21;
const longAgo = 0;

type Balance = Pick<DerivedOrder, "id" | "paid" | "due">;

/** Call it at every change of the watched order; gives nothing while that is not fully paid. */
export function watchPayments(): (order: Balance | undefined, now: number) => number | undefined {
  const instants = new Map<string, number>();
  let awaited: string | undefined;

  function record(id: string, now: number): void {
    instants.delete(id);
    instants.set(id, now);
    const [oldest] = instants.keys();
    if (oldest !== undefined && instants.size > remembered) instants.delete(oldest);
  }

  return (order, now) => {
    if (!order || order.paid <= 0 || order.due > 0) {
      awaited = order?.id;
      return undefined;
    }
    if (order.id === awaited) record(order.id, now);
    awaited = undefined;
    return instants.get(order.id) ?? longAgo;
  };
}
