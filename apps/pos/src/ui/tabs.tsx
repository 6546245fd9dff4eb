// One choice out of several: a segmented control.
import { Index, type JSX } from "solid-js";
import { Button, type ButtonKind } from "./button.tsx";
import { ButtonGroup } from "./button-group.tsx";

export interface TabOption<T> {
  value: T;
  label: JSX.Element;
  disabled?: boolean;
}

export interface TabsProps<T> {
  /** What is being chosen, for screen readers. */
  label: string;
  options: readonly TabOption<T>[];
  value: T | undefined;
  /** Also called for the segment that is already chosen. */
  onChange: (value: T) => unknown;
  class?: string;
  disabled?: boolean;
  kind?: ButtonKind;
}

export function Tabs<T>(props: TabsProps<T>) {
  return (
    <ButtonGroup class={`tabs ${props.class ?? ""}`} aria-label={props.label}>
      <Index each={props.options}>
        {(option) => (
          <Button
            size="small"
            chosen={option().value === props.value}
            disabled={props.disabled || option().disabled}
            kind={props.kind}
            onPress={() => props.onChange(option().value)}
          >
            {option().label}
          </Button>
        )}
      </Index>
    </ButtonGroup>
  );
}
