// The orders that this device is closing. No event tells of a receipt, so that one duty is kept with the device until the
// printer has answered.
import { isRecord } from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

interface Closing {
  /** The agent that was asked to close it, and has closed it unless another till was quicker. */
  askedOf?: string;
}

function readClosing(stored: unknown): Closing | undefined {
  if (!isRecord(stored)) return undefined;
  return { askedOf: typeof stored.askedOf === "string" ? stored.askedOf : undefined };
}

export const closing = createAgentRecord(keptStorage, "korvu.closingOrders", readClosing);
