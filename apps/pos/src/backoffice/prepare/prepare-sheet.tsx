// The sheet that making a batch and cutting portions share: the items at the side, the chosen one's form
// beside them, and one button that records it.
import { type JSX, Show } from "solid-js";
import { type StockItem, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Pane } from "#ui/desk-sheet.tsx";
import { ViewSheet } from "../forms/view-sheet.tsx";

export function PrepareSheet(props: {
  title: string;
  onClose: () => void;
  items: readonly StockItem[];
  /** Shown in place of the form when there are no items. */
  emptyText: string;
  chosen: StockItem | undefined;
  onChoose: (code: string) => void;
  submitLabel: (item: StockItem) => string;
  ready: boolean;
  onSubmit: (item: StockItem) => Promise<void>;
  children: (item: () => StockItem) => JSX.Element;
}) {
  return (
    <ViewSheet
      title={props.title}
      onClose={props.onClose}
      side={props.items.length > 0 ? "start" : undefined}
      footer={
        <Show when={props.chosen}>
          {(item) => (
            <Button nextStep size="large" disabled={!props.ready} onPress={() => props.onSubmit(item())}>
              {props.submitLabel(item())}
            </Button>
          )}
        </Show>
      }
    >
      <Show when={props.items.length > 0} fallback={<p class="muted">{props.emptyText}</p>}>
        <Pane kind="side">
          <ChoiceButtons
            label={translate("Item")}
            options={props.items.map(({ code, name }) => ({ value: code, label: name }))}
            value={props.chosen?.code}
            onChange={props.onChoose}
          />
        </Pane>
        <Show when={props.chosen}>{(item) => <Pane>{props.children(item)}</Pane>}</Show>
      </Show>
    </ViewSheet>
  );
}
