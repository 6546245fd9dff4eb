// What platforms and drivers report of an order. It may overtake the order's own events, which come from
// another till, so it waits for them: else the kitchen would cook an order that was cancelled.
import { ulid } from "../../events/ulid.ts";
import { dayMs } from "../../formats/days.ts";
import { orderHoldingQr } from "../../sales/outside-orders/table-qr-order.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import type { CloudMessageOf } from "../cloud-messages.ts";
import type { PageAgent } from "../page-agent.ts";
import { type CommandRequest, runCommand } from "../run-command.ts";
import { Pending, type PendingStorage } from "./pending.ts";

/** The till that has taken the order may be out of reach for a whole evening. */
const longestWaitMs = dayMs;

type OrderUpdate = CloudMessageOf<"AGG_ACCEPTED" | "AGG_CANCELLED" | "DELIVERY_UPDATE">;

interface WaitingUpdate {
  update: OrderUpdate;
  at: number;
}

function isWaitingUpdate(value: unknown): value is WaitingUpdate {
  return isRecord(value) && isRecord(value.update) && isFiniteNumber(value.at);
}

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

interface OrderUpdateTable extends AgentTable {
  take(update: OrderUpdate): void;
}

export function orderUpdateTable(agent: PageAgent, storage?: PendingStorage): OrderUpdateTable {
  const waiting = new Pending(storage, "order_updates", isWaitingUpdate);
  let willRun = false;

  /** A table's QR order can stand on the bill of whoever ordered there first. */
  function isKnown({ order_id }: OrderUpdate): boolean {
    return orderHoldingQr(agent.projector.state(), order_id) !== undefined;
  }

  /** False while its order is not known. */
  function run(update: OrderUpdate): boolean {
    if (!isKnown(update)) return false;
    // Head office expects no answer, and a menu board refuses them all.
    void Promise.allSettled([runCommand(agent, { ...commandFor(update), origin: "agent" })]);
    return true;
  }

  function runDue(): void {
    willRun = false;
    const oldest = agent.now() - longestWaitMs;
    const over = waiting.entries().filter(([, { update, at }]) => at < oldest || run(update));
    waiting.delete(...over.map(([key]) => key));
  }

  return {
    handlers: {},
    take(update) {
      runDue();
      const at = agent.now();
      if (!run(update)) void waiting.set(ulid(at, agent.random), { update, at });
    },
    fold({ type }) {
      if (willRun || (type !== "OrderOpened" && type !== "OrderSent")) return;
      // Once for all that has come together: another till may bring a whole evening.
      willRun = true;
      void Promise.resolve().then(runDue);
    },
  };
}
