// Lends the order entry to training, and takes the real sale up again afterwards.
import { batch } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { setAsideOrderId, setOrderAside } from "#frame/agent/current-order.ts";
import type { PracticeOrderEntry } from "../../staff/index.ts";
import { awaitsMoney } from "../money/attempts.ts";
import { owesOrders } from "./keep-orders.ts";
import {
  currentOrderId,
  orderCustomer,
  orderMode,
  resetOrderEntry,
  setCurrentOrderId,
  setOrderCustomerDraft,
  setOrderMode,
} from "./order-entry.ts";
import type { OrderMode } from "./order-modes.ts";
import type { CustomerDraft } from "./order-opening.ts";

let before: { mode: OrderMode; customer: CustomerDraft | null } | undefined;

function startAfresh(mode: OrderMode, orderId: string | null, customer: CustomerDraft | null = null): void {
  resetOrderEntry();
  // A reset keeps the customer of a table.
  setOrderCustomerDraft(customer);
  setOrderMode(mode);
  setCurrentOrderId(orderId);
}

export const practiceOrderEntry: PracticeOrderEntry = {
  refusal() {
    if (awaitsMoney()) return translate("A card payment is under way — finish or cancel it first");
    return owesOrders() ? translate("Finish the current sale first.") : undefined;
  },

  lend: (practiceOrderId) =>
    batch(() => {
      if (!before) {
        before = { mode: orderMode(), customer: orderCustomer() };
        setOrderAside(currentOrderId());
      }
      startAfresh("counter", practiceOrderId);
    }),

  giveBack: () =>
    batch(() => {
      if (!before) return;
      startAfresh(before.mode, realAgent.orderById(setAsideOrderId())?.id ?? null, before.customer);
      before = undefined;
      setOrderAside(null);
    }),
};
