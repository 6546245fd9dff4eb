// What the order screen has in front: a sheet, the floor or the menu, and on phones the order. One of these
// lives as long as the screen, and every button that moves the cashier about is given it.

import { type Accessor, batch, createEffect, createMemo, createSignal, on, untrack } from "solid-js";
import { type DerivedOrder, isFinished } from "#core";
import { phoneTill } from "#ui/viewport.ts";
import {
  currentOrder,
  currentOrderId,
  enabledOrderModes,
  forgetGuest,
  orderMode,
  resetOrderEntry,
  selectOrder,
  setOrderMode,
} from "../entry/order-entry.ts";
import { isPhoneMode, isTabMode, type OrderMode } from "../entry/order-modes.ts";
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
      setOrderMode(mode);
      resetOrderEntry();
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
  // Done with an order, it is on to the next customer.
  createEffect(on(currentOrderId, (id) => id === null && showFloor(), { defer: true }));

  // Closed or voided on another till, an order stays on this screen, and the next line opens a new one.
  const finishedId = createMemo(() => {
    const order = currentOrder();
    return order && isFinished(order) ? order.id : undefined;
  });
  createEffect(() => finishedId() && forgetGuest());

  createEffect(() => {
    const modes = enabledOrderModes();
    const [first] = modes;
    if (!first || modes.some(({ id }) => id === orderMode())) return;
    // An order of a mode that is off, a platform's delivery for one, must still be worked to its end.
    const order = currentOrder();
    if (!order || isFinished(order)) untrack(() => switchMode(first.id));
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
        selectOrder(order);
        setFloorWanted(false);
        setPanelOpen(phoneTill());
      }),
  };
}
