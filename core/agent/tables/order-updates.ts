// What platforms and drivers report of an order. It may overtake the order's own events, which come from
// another till, so it waits for them: else the kitchen would cook an order that was cancelled.
import { minuteMs } from "../../formats/days.ts";
import type { AgentTable } from "../agent-table.ts";
import type { CloudMessageOf } from "../cloud-messages.ts";
import { heldOrder } from "../named-order.ts";
import type { PageAgent } from "../page-agent.ts";
import { type CommandRequest, runCommand } from "../run-command.ts";

const longestWaitMs = 10 * minuteMs;
const mostWaiting = 200;

type OrderUpdate = CloudMessageOf<"AGG_ACCEPTED" | "AGG_CANCELLED" | "DELIVERY_UPDATE">;

function commandFor(update: OrderUpdate): CommandRequest {
  const { order_id } = update;
  switch (update.kind) {
    case "AGG_ACCEPTED":
      return { name: "setAggregatorStatus", args: { order_id, status: "accepted" } };
    case "AGG_CANCELLED":
      return { name: "setAggregatorStatus", args: { order_id, status: "cancelled", reason: update.reason } };
    case "DELIVERY_UPDATE": {
      const { status, driver, driver_name, run_id, proof, reason } = update;
      const args = { order_id, status, driver, driver_name, run_id, proof, reason };
      return { name: "setDeliveryStatus", args, staff: driver ?? "driver-app" };
    }
  }
}

export interface OrderUpdateTable extends AgentTable {
  take(update: OrderUpdate): void;
}

export function orderUpdateTable(agent: PageAgent): OrderUpdateTable {
  let waiting: { update: OrderUpdate; at: number }[] = [];

  function runDue(): void {
    const oldest = agent.now() - longestWaitMs;
    waiting = waiting.slice(-mostWaiting).filter(({ update, at }) => {
      if (at < oldest) return false;
      if (!heldOrder(agent, update.order_id)) return true;
      // Head office expects no answer, and a menu board refuses them all.
      void Promise.allSettled([runCommand(agent, { ...commandFor(update), origin: "agent" })]);
      return false;
    });
  }

  return {
    handlers: {},
    take(update) {
      waiting.push({ update, at: agent.now() });
      runDue();
    },
    fold({ type }) {
      if (waiting.length > 0 && type === "OrderOpened") runDue();
    },
  };
}
