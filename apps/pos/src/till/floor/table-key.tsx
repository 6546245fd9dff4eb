// A table or a tab as a key: its name, its state, and what the caller says of it below.
import type { JSX } from "solid-js";
import { Button } from "#ui/button.tsx";
import { shortStateLabel, type TableState, tableStateLabels } from "./table-state.ts";

export function TableKey(props: {
  name: string;
  state: TableState;
  onPress: () => void;
  children: JSX.Element;
}) {
  return (
    <Button
      class={`tbl tbl-${props.state}`}
      aria-label={`${props.name}, ${tableStateLabels[props.state]}`}
      onPress={props.onPress}
    >
      <b class="tbl-name">{props.name}</b>
      <span class="tbl-state">{shortStateLabel(props.state)}</span>
      <span class="tbl-facts">{props.children}</span>
    </Button>
  );
}
