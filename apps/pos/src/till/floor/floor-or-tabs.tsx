// What the tab modes show in place of the menu until a table or a tab is picked.
import { Show } from "solid-js";
import { BarTabs } from "./bar-tabs.tsx";
import { FloorPlan } from "./floor-plan.tsx";
import type { FloorActions } from "./live-floor.ts";
import type { TableKind } from "./table-state.ts";
import "./floor.css";

export function FloorOrTabs(props: FloorActions & { kind: TableKind }) {
  return (
    <Show when={props.kind === "table"} fallback={<BarTabs {...props} />}>
      <FloorPlan {...props} />
    </Show>
  );
}
