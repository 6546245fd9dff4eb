// What the till has in front: a sheet, the floor or the menu, and on phones the order. One of these lives as long
// as the till is drawn, and every button that moves the cashier about is given it.

import { type Accessor, batch, createEffect, createMemo, createSignal, on, untrack } from "solid-js";
import { type DerivedOrder, isFinished } from "#core";
import { currentBusinessDay } from "#frame/agent/agent-store.ts";
import { toast } from "#ui/toasts.tsx";
import { phoneTill } from "#ui/viewport.ts";
import { currentPerson } from "../../staff/index.ts";
import { customerForMode, returnToWaiting, serveMeanwhile } from "../customer/waiting-customer.ts";
import { modeRefusal } from "../entry/mode-refusal.ts";
import {
  currentOrder,
  currentOrderId,
  enabledOrderModes,
  forgetGuest,
  forgetGuestOf,
  orderCustomer,
  orderMode,
  resetOrderEntry,
  setOrderCustomerDraft,
  setOrderMode,
} from "../entry/order-entry.ts";
import { isPhoneMode, isTabMode, type OrderMode } from "../entry/order-modes.ts";
import { detachUnlessServed } from "../residents/wallet.ts";
import { createSheets, type Sheets } from "../sheets/till-sheet.ts";

export interface TillControls extends Sheets {
  /** The floor plan or the bar tabs stand in the menu's place. */
  floorShown: Accessor<boolean>;
  hideFloor(): void;
  panelOpen: Accessor<boolean>;
  setPanelOpen(open: boolean): void;
  /** Done with this order: on to the next customer. */
  nextOrder(): void;
  switchMode(mode: OrderMode): void;
  pickOrder(order: DerivedOrder): void;
}

export function createTillControls(): TillControls {
  const sheets = createSheets();
  const [floorWanted, setFloorWanted] = createSignal(!currentOrder());
  const [panelOpen, setPanelOpen] = createSignal(false);

  function switchMode(mode: OrderMode): void {
    batch(() => {
      const customer = customerForMode(mode);
      setOrderMode(mode);
      resetOrderEntry();
      setOrderCustomerDraft(customer);
      setPanelOpen(false);
      setFloorWanted(isTabMode(mode));
      if (isPhoneMode(mode)) sheets.open({ k: "customer" });
    });
  }

  createEffect(() => phoneTill() || setPanelOpen(false));

  function showFloor(): void {
    setPanelOpen(false);
    setFloorWanted(true);
  }
  const openDay = createMemo(currentBusinessDay);
  createEffect(
    on(openDay, (day) => {
      const order = currentOrder();
      if (day) return;
      if (!order) showFloor();
      // Or last night's table would greet the morning.
      else if (isFinished(order)) resetOrderEntry();
    }),
  );
  // Nor is the first sale of a date for last night's caller, or paid from last night's wallet. Whoever is on the phone
  // as their colleagues close the day and open the next one is still there.
  const lastDay = createMemo<string | undefined>((before) => openDay() ?? before);
  createEffect(on(lastDay, () => currentOrder() || forgetGuest(), { defer: true }));
  createEffect(on(currentPerson, (person) => person || detachUnlessServed(), { defer: true }));
  // Done with an order, it is on to the next customer.
  createEffect(
    on(currentOrderId, (id, before) => {
      if (id !== null || !before) return;
      showFloor();
      returnToWaiting(before);
    }),
  );

  // Voided on another till, or closed with something left to see to, an order stays on this screen, and the next line opens a new one.
  const finishedId = createMemo(() => {
    const order = currentOrder();
    return order && isFinished(order) ? order.id : undefined;
  });
  createEffect(
    on(finishedId, (id) => {
      if (!id) return;
      forgetGuestOf(id);
      returnToWaiting(id);
    }),
  );

  const modeOff = createMemo(() => {
    // An order of a mode that is off, a platform's delivery for one, must still be worked to its end.
    const order = currentOrder();
    return openDay() && (!order || isFinished(order)) ? modeRefusal() : undefined;
  });
  const customerWaits = () => orderCustomer() !== null || sheets.sheet()?.k === "customer";
  createEffect(on(modeOff, (refusal) => refusal && customerWaits() && toast(refusal, "err")));
  createEffect(() => {
    const [first] = enabledOrderModes();
    if (first && modeOff() && !customerWaits()) untrack(() => switchMode(first.id));
  });

  return {
    ...sheets,
    floorShown: () => isTabMode(orderMode()) && floorWanted(),
    hideFloor: () => void setFloorWanted(false),
    panelOpen,
    setPanelOpen,
    nextOrder: () =>
      batch(() => {
        resetOrderEntry();
        showFloor();
      }),
    switchMode,
    pickOrder: (order) =>
      batch(() => {
        serveMeanwhile(order);
        setFloorWanted(false);
        setPanelOpen(phoneTill());
      }),
  };
}
