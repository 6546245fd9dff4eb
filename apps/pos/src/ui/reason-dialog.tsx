// A sheet that asks only for a reason.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "./button.tsx";
import { isValidReason, ReasonPicker } from "./reason-picker.tsx";
import { Sheet } from "./sheet.tsx";

export interface ReasonDialogProps {
  title: string;
  text?: string;
  reasons: readonly string[];
  /** The text of the button that goes on. */
  ok?: string;
  /** The button is busy until a promise given here settles. */
  onOk: (reason: string) => unknown;
  onCancel: () => void;
}

export function ReasonDialog(props: ReasonDialogProps) {
  const [reason, setReason] = createSignal("");
  return (
    <Sheet
      title={props.title}
      onClose={() => props.onCancel()}
      footer={
        <Button
          nextStep
          size="large"
          disabled={!isValidReason(reason())}
          onPress={() => props.onOk(reason().trim())}
        >
          {props.ok ?? translate("Continue")}
        </Button>
      }
    >
      <div class="stack">
        <Show when={props.text}>
          <p>{props.text}</p>
        </Show>
        <ReasonPicker reasons={props.reasons} value={reason()} onChange={setReason} />
      </div>
    </Sheet>
  );
}
