// Lends the order entry to training, and takes the real sale up again afterwards.
import { batch } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { setAsideOrderId, setOrderAside } from "#frame/agent/current-order.ts";
import type { PracticeOrderEntry } from "../../staff/index.ts";
import { awaitsMoney } from "../money/attempts.ts";
import { owesOrders } from "./keep-orders.ts";
import {
  chosenMode,
  currentOrderId,
  customerSkipped,
  orderAccount,
  orderCourse,
  orderCustomer,
  orderSeat,
  resetOrderEntry,
  setCurrentOrderId,
  setCustomerSkipped,
  setOrderAccount,
  setOrderCourse,
  setOrderCustomerDraft,
  setOrderMode,
  setOrderSeat,
} from "./order-entry.ts";

/** All that the order entry holds beside the order. */
function entryNow() {
  return {
    mode: chosenMode(),
    seat: orderSeat(),
    course: orderCourse(),
    customer: orderCustomer(),
    skipped: customerSkipped(),
    account: orderAccount(),
  };
}

/**
 * Holds the real entry while training has the till, and is undefined otherwise; lend and giveBack
 * both go by it.
 */
let before: ReturnType<typeof entryNow> | undefined;

export const practiceOrderEntry: PracticeOrderEntry = {
  refusal() {
    if (awaitsMoney()) return translate("A card payment is under way — finish or cancel it first");
    return owesOrders() ? translate("Finish the current sale first.") : undefined;
  },

  lend: (practiceOrderId) =>
    batch(() => {
      // Only the first lend sets the real sale aside. Training may lend again with another order,
      // and saving then would overwrite the real entry with the practice one.
      if (!before) {
        before = entryNow();
        setOrderAside(currentOrderId());
      }
      resetOrderEntry();
      setOrderMode("counter");
      setCurrentOrderId(practiceOrderId);
    }),

  giveBack: () =>
    batch(() => {
      // Without a lend before it there is nothing to restore, and the reset below would wipe a
      // real sale.
      if (!before) return;
      resetOrderEntry();
      setOrderMode(before.mode);
      setOrderSeat(before.seat);
      setOrderCourse(before.course);
      setOrderCustomerDraft(before.customer);
      setCustomerSkipped(before.skipped);
      setOrderAccount(before.account);
      // Looked up afresh at the real agent: an order that it no longer has becomes null. This must
      // come before setOrderAside(null), which clears the id read here.
      setCurrentOrderId(realAgent.orderById(setAsideOrderId())?.id ?? null);
      before = undefined;
      setOrderAside(null);
    }),
};
