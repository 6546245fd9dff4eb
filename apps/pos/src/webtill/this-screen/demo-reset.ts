// Leaves a demo store clean for the next person. A command that fails says so in a toast, and the reset goes on.
import { type DerivedOrder, prepaidOnlinePaid, refundedOf } from "#core";
import { openTickets, orderById, unfinishedOrders } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";

/** A charge goes back to its account, what a platform took is the platform's to return, and the rest is cash. */
async function refundAndVoid(order: DerivedOrder, approved_by: string): Promise<boolean> {
  const args = { order_id: order.id, reason: "demo reset", approved_by };
  for (const payment of order.payments) {
    if (payment.method !== "account" || refundedOf(order, payment) >= payment.amount) continue;
    await run("refundPayment", { ...args, payment_id: payment.payment_id });
  }
  const amount = (orderById(order.id) ?? order).paid - prepaidOnlinePaid(order);
  if (amount > 0) await run("refundPayment", { ...args, method: "cash", amount });
  return Boolean(await run("voidOrder", args));
}

/** Gives how many orders were voided; undefined when it stopped for want of an approver. */
export async function demoReset(approver: () => Promise<string | undefined>): Promise<number | undefined> {
  let voided = 0;
  for (const order of unfinishedOrders()) {
    const name = await approver();
    if (!name) return undefined;
    if (await refundAndVoid(order, name)) voided++;
  }
  for (const { id, order_id, station } of [...openTickets()]) {
    await run("bumpTicket", { order_id, station, ticket_id: id });
  }
  return voided;
}
