// A table or a tab as a button: its name, its state, and what the caller says of it below.
import { createUniqueId, type JSX, Show } from "solid-js";
import type { DerivedOrder, FloorTable } from "#core";
import { Button } from "#ui/button.tsx";
import { DottedText } from "#ui/dotted-text.tsx";
import { FittedText } from "#ui/fitted-text.tsx";
import { Icon } from "#ui/icon.tsx";
import { unsentCount, unsentText } from "../entry/unsent-food.ts";
import { shortStateLabel, type TableState, tableStateLabels } from "./table-state.ts";

export function TableButton(props: {
  name: string;
  shape?: FloorTable["shape"];
  state: TableState;
  /** Only its place is left. */
  isGone?: boolean;
  onPress: () => void;
  children: JSX.Element;
}) {
  const factsId = createUniqueId();
  return (
    <Button
      kind="sheet"
      class={`tbl tbl-${props.shape ?? "square"} tbl-${props.state}`}
      classList={{ gone: props.isGone }}
      aria-label={`${props.name}, ${tableStateLabels()[props.state]}`}
      aria-describedby={factsId}
      onPress={props.onPress}
    >
      <b class="tbl-name">
        <FittedText text={props.name} lines={1.7} />
      </b>
      <span class="tbl-state">{shortStateLabel(props.state)}</span>
      <span id={factsId} class="tbl-facts whole-lines">
        {props.children}
      </span>
    </Button>
  );
}

/** How many items of the order the kitchen has yet to hear of. */
export function UnsentMark(props: { order: DerivedOrder }) {
  return (
    <Show when={unsentCount(props.order)}>
      {(count) => (
        <span class="tbl-unsent">
          <Icon path="M21 3 3 10.5l7.5 3 3 7.5zM21 3 10.5 13.5" />
          <span aria-hidden="true">{count()}</span>
          <span class="visually-hidden">{unsentText(props.order)}</span>
        </span>
      )}
    </Show>
  );
}

/** What matters most comes first: where there is no room, the last goes. The lines break at the dots. */
export function FactLine(props: { text: string }) {
  return (
    <span>
      <DottedText text={props.text} />
    </span>
  );
}
