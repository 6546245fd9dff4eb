// Less, the number, more.
import { Show } from "solid-js";
import { clamp } from "#core";
import { Button } from "./button.tsx";
import { ButtonGroup } from "./button-group.tsx";
import { NumberField } from "./number-field.tsx";
import "./styles/stepper.css";

export interface StepperProps {
  /** What is being counted, for screen readers. */
  label: string;
  /** Unknown shows as "?", and steps as if it were 0. */
  value: number | undefined;
  /** Also called at a bound, with that bound. */
  onChange: (value: number) => unknown;
  /** 0 when left out. */
  min?: number;
  max?: number;
  /** The number can be typed too: blank gives `min`, and an unreadable text NaN. */
  typed?: boolean;
  /** For a step that is a command: the button is busy until the promise of `onChange` settles. */
  waits?: boolean;
  disabled?: boolean;
}

export function Stepper(props: StepperProps) {
  const min = () => props.min ?? 0;
  const step = (by: number) => props.onChange(clamp((props.value || 0) + by, min(), props.max ?? Infinity));
  return (
    <ButtonGroup class="stepper" aria-label={props.label}>
      <Button kind={props.waits ? "acts" : "rapid"} disabled={props.disabled} onPress={() => step(-1)}>
        −
      </Button>
      <Show when={props.typed} fallback={<output>{props.value ?? "?"}</output>}>
        <NumberField
          whole
          small
          aria-label={props.label}
          placeholder={String(min())}
          min={props.min}
          max={props.max}
          disabled={props.disabled}
          value={props.value}
          onValue={(value) => props.onChange(value ?? min())}
        />
      </Show>
      <Button kind={props.waits ? "acts" : "rapid"} disabled={props.disabled} onPress={() => step(1)}>
        +
      </Button>
    </ButtonGroup>
  );
}
