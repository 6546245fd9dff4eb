// Asking why: one of the store's reasons, or the person's own words.
import { createSignal, createUniqueId, For, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "./button.tsx";
import { ButtonGroup } from "./button-group.tsx";
import { Field } from "./fields.tsx";
import { reasonLabel } from "./reason-label.ts";

export interface ReasonPickerProps {
  reasons: readonly string[];
  value: string;
  onChange: (reason: string) => void;
  label?: string;
}

/**
 * Blanks at the ends do not count: " ok " has two characters and fails, "N/A" has three and
 * passes. The picker reports shorter texts too, so whoever takes the reason has to ask here, as
 * `ReasonDialog` does for its button.
 */
export function isValidReason(text: string): boolean {
  return text.trim().length >= 3;
}

export function ReasonPicker(props: ReasonPickerProps) {
  const headingId = createUniqueId();
  // Kept apart from the value, because "" means both nothing chosen yet and "Other…" just pressed.
  // It is worked out from the value only once, at creation.
  const [ownWords, setOwnWords] = createSignal(props.value !== "" && !props.reasons.includes(props.value));

  // "Other…" passes "", so the field opens empty instead of holding the ready-made reason chosen
  // before.
  function choose(reason: string, inOwnWords: boolean): void {
    props.onChange(reason);
    setOwnWords(inOwnWords);
  }

  return (
    <ButtonGroup class="options reasons" aria-labelledby={headingId}>
      <h3 id={headingId}>{props.label ?? translate("Reason")}</h3>
      <For each={props.reasons}>
        {(reason) => (
          <Button chosen={!ownWords() && reason === props.value} onPress={() => choose(reason, false)}>
            {reasonLabel(reason)}
          </Button>
        )}
      </For>
      <Button chosen={ownWords()} onPress={() => choose("", true)}>
        {translate("Other…")}
      </Button>
      <Show when={ownWords()}>
        <Field
          autofocus
          maxLength={200}
          placeholder={translate("Say what happened")}
          value={props.value}
          onText={(text) => props.onChange(text)}
        />
      </Show>
    </ButtonGroup>
  );
}
