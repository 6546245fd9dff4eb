// Lends the order entry to training, and takes the real sale up again afterwards.
import { batch } from "solid-js";
import { realAgent } from "#frame/agent/agent-store.ts";
import { setAsideOrderId, setOrderAside } from "#frame/agent/current-order.ts";
import type { PracticeOrderEntry } from "../../staff/index.ts";
import {
  currentOrderId,
  orderMode,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderMode,
} from "./order-entry.ts";
import type { OrderMode } from "./order-modes.ts";

let modeBefore: OrderMode | undefined;

function startAfresh(mode: OrderMode, orderId: string | null): void {
  resetOrderEntry();
  setOrderMode(mode);
  setCurrentOrderId(orderId);
}

export const practiceOrderEntry: PracticeOrderEntry = {
  lend: (practiceOrderId) =>
    batch(() => {
      if (!modeBefore) {
        modeBefore = orderMode();
        setOrderAside(currentOrderId());
      }
      startAfresh("counter", practiceOrderId);
    }),

  giveBack: () =>
    batch(() => {
      if (!modeBefore) return;
      startAfresh(modeBefore, realAgent.orderById(setAsideOrderId())?.id ?? null);
      modeBefore = undefined;
      setOrderAside(null);
    }),
};
