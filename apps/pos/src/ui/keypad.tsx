// The keypad for PINs and codes. Head office's remote view hides which key is pressed inside the class
// "keypad". Its keys are rapid, because people type a PIN faster than the page's rest between presses.
import { For, type JSX, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "./button.tsx";

/** A digit, or "del". */
export type KeypadKey = "0" | "1" | "2" | "3" | "4" | "5" | "6" | "7" | "8" | "9" | "del";

export interface KeypadProps {
  onKey: (key: KeypadKey) => void;
  disabled?: boolean;
  /** A key of the caller's for the last place; delete then moves to the empty one. */
  action?: JSX.Element;
}

const upperKeys: readonly KeypadKey[] = ["1", "2", "3", "4", "5", "6", "7", "8", "9"];

/** The digits after a key, never more than `max`. */
export function typeKey(digits: string, key: KeypadKey, max: number): string {
  return key === "del" ? digits.slice(0, -1) : (digits + key).slice(0, max);
}

export function Keypad(props: KeypadProps) {
  const hasAction = "action" in props;
  const key = (name: KeypadKey) => (
    <Button
      kind="rapid"
      disabled={props.disabled}
      aria-label={name === "del" ? translate("Delete") : undefined}
      onPress={() => props.onKey(name)}
    >
      {name === "del" ? "⌫" : name}
    </Button>
  );

  return (
    <div class="keypad">
      <For each={upperKeys}>{key}</For>
      <Show when={hasAction} fallback={<span />}>
        {key("del")}
      </Show>
      {key("0")}
      <Show when={hasAction} fallback={key("del")}>
        {props.action}
      </Show>
    </div>
  );
}
