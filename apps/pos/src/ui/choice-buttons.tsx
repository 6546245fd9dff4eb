// One choice out of more than a row holds: buttons that wrap, each with room for a second line.
import { Index, type JSX, Show } from "solid-js";
import { Button } from "./button.tsx";
import { ButtonGroup } from "./button-group.tsx";
import type { TabOption, TabsProps } from "./tabs.tsx";
import "./styles/choice-buttons.css";

export interface ChoiceOption<T> extends TabOption<T> {
  /** The second line. */
  note?: JSX.Element;
}

export interface ChoiceButtonsProps<T> extends TabsProps<T> {
  options: readonly ChoiceOption<T>[];
  /** Shows the label above them, too. */
  headed?: boolean;
}

export function ChoiceButtons<T>(props: ChoiceButtonsProps<T>) {
  return (
    <ButtonGroup class={`choice-buttons ${props.class ?? ""}`} aria-label={props.label}>
      <Show when={props.headed}>
        <h3>{props.label}</h3>
      </Show>
      <Index each={props.options}>
        {(option) => (
          <Button
            size="two-line"
            chosen={option().value === props.value}
            disabled={props.disabled || option().disabled}
            kind={props.kind}
            onPress={() => props.onChange(option().value)}
          >
            <bdi>{option().label}</bdi>{" "}
            <Show when={option().note}>
              <small dir="auto">{option().note}</small>
            </Show>
          </Button>
        )}
      </Index>
    </ButtonGroup>
  );
}
