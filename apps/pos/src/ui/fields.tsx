// Text fields, tick boxes and error lines, each tied to its label or announced, so that no screen has to.
import { createEffect, type JSX, onMount, Show, splitProps } from "solid-js";
import { pauseMs } from "./tap-rule.ts";

export interface FieldProps
  extends Omit<JSX.InputHTMLAttributes<HTMLInputElement>, "onInput" | "value" | "ref"> {
  /** Shown above the field. Without one, the placeholder or `aria-label` names it. */
  label?: string;
  value: string;
  /** Given the text at every change. */
  onText: (text: string) => void;
  onEnter?: () => unknown;
  ref?: (input: HTMLInputElement) => void;
}

/**
 * A tap that gives it the focus offers all that it holds to the first key, and so does one that follows without a look.
 * After that, a tap places the cursor.
 */
function offerWhole(input: HTMLInputElement): void {
  let focusedAt = Number.NEGATIVE_INFINITY;
  let isOffered = false;
  // Heard by the whole label: a tap beside the input goes to it, too.
  input.closest("label")?.addEventListener("mousedown", ({ timeStamp }) => {
    if (document.activeElement !== input) focusedAt = timeStamp;
    isOffered = timeStamp - focusedAt < pauseMs;
  });
  input.addEventListener("input", () => {
    focusedAt = Number.NEGATIVE_INFINITY;
  });
  // The browser would still set its cursor after the click.
  input.addEventListener("mouseup", (event) => isOffered && event.preventDefault());
  input.addEventListener("click", () => isOffered && input.select());
}

const numberModes: unknown[] = ["decimal", "numeric"];

/** What a date or a time is given as while it is half typed, so that nobody takes it for one that was left out. */
const halfTyped = "?";

/** The browser takes "26" for a whole year, the twenty-sixth. */
const lacksYear = ({ type, value }: HTMLInputElement) => type.startsWith("date") && value.startsWith("0");

const textIn = (input: HTMLInputElement) =>
  input.validity.badInput || lacksYear(input) ? halfTyped : input.value;

export function Field(props: FieldProps) {
  const [own, attributes] = splitProps(props, ["label", "value", "onText", "onEnter", "class", "ref"]);

  function attach(input: HTMLInputElement): void {
    // The browser honours `autofocus` once per page, not for each field that appears later.
    if (props.autofocus) onMount(() => input.focus());
    if (numberModes.includes(props.inputMode)) offerWhole(input);
    input.addEventListener("keydown", (event) => {
      if (event.key !== "Enter" || event.repeat || event.isComposing || !own.onEnter) return;
      // When this closes a sheet, the same keystroke would go on to press the button that gets the focus back.
      event.preventDefault();
      own.onEnter();
    });
    // Written back, a date that is half typed would lose what has been typed of it.
    createEffect(() => {
      if (own.value !== textIn(input)) input.value = own.value;
    });
    own.ref?.(input);
  }

  return (
    <label class={`labelled ${own.class ?? ""}`}>
      <Show when={own.label}>
        <span class="label">{own.label}</span>
      </Show>
      <input
        ref={attach}
        class="field"
        autocomplete="off"
        aria-label={own.label ? undefined : props.placeholder}
        onInput={(event) => own.onText(textIn(event.currentTarget))}
        {...attributes}
      />
    </label>
  );
}

export interface CheckBoxProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
  disabled?: boolean;
  /** Drawn as a switch: for what takes effect at once. */
  switch?: boolean;
  children: JSX.Element;
}

export function CheckBox(props: CheckBoxProps) {
  return (
    <label class="check">
      <input
        type="checkbox"
        role={props.switch ? "switch" : undefined}
        checked={props.checked}
        disabled={props.disabled}
        onChange={(event) => props.onChange(event.currentTarget.checked)}
      />
      <span>{props.children}</span>
    </label>
  );
}

/** Nothing while there is no text. */
export function ErrorLine(props: { text: string | null | undefined }) {
  return (
    <Show when={props.text}>
      <p class="error" role="alert">
        {props.text}
      </p>
    </Show>
  );
}
