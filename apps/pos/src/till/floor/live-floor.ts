// The floor as the agent's state has it now, and what its screens ask of the order screen.
import { type Accessor, createMemo } from "solid-js";
import { compareText, type DerivedOrder, type FloorLayout } from "#core";
import { agentStore, todaysOrders } from "#frame/agent/agent-store.ts";
import { now } from "#ui/clock.ts";
import { registeredStaffNames } from "../../webtill/index.ts";
import { completeLayout } from "./floor-layout.ts";
import { minutesOpen, openedAt, type TableKind, tableOrders } from "./table-state.ts";

export interface FloorActions {
  /** An order has become the current one: show the menu. */
  onPicked: () => void;
  /** An order has become the current one: take its payment. */
  onPay: () => void;
}

export function clearAfterPay(): boolean {
  return Boolean(agentStore.catalog?.hq?.clear_after_pay);
}

export function floorLayout(): Required<FloorLayout> {
  return completeLayout(agentStore.catalog?.hq?.floor);
}

/** By a table's id or a tab's name. It walks the day's orders: call it once for all tables. */
export function liveTableOrders(kind: TableKind): ReadonlyMap<string, DerivedOrder> {
  return tableOrders(todaysOrders(), kind, clearAfterPay());
}

/** Follows the one-second clock, but wakes its readers only once a minute. */
export function createMinutesOpen(order: Accessor<DerivedOrder>): Accessor<number> {
  const since = createMemo(() => openedAt(order()));
  return createMemo(() => minutesOpen(since(), now()));
}

export function waiterNames(): string[] {
  const names = new Set([
    ...registeredStaffNames(),
    ...floorLayout().sections.flatMap(({ staff }) => staff ?? []),
    ...todaysOrders().flatMap(({ server }) => server ?? []),
  ]);
  return [...names].filter(Boolean).sort(compareText);
}
