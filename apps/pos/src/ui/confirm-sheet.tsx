// Asks once more before something that cannot be undone.
import { type JSX, Show } from "solid-js";
import { Button, type PressHandler } from "./button.tsx";
import { ErrorLine } from "./fields.tsx";
import { createOnceAtATime } from "./once-at-a-time.ts";
import { Sheet } from "./sheet.tsx";

export interface ConfirmSheetProps {
  title: string;
  /** What will happen. */
  children: JSX.Element;
  /** The text of the button that does it. */
  confirm: string;
  /** Until a promise given here settles, the sheet cannot be closed. The owner removes it. */
  onConfirm: PressHandler;
  /** The text of a button that backs out, which is then the next step. Without it there is only Close. */
  cancel?: string;
  onCancel: () => void;
  error?: string;
}

export function ConfirmSheet(props: ConfirmSheetProps) {
  const action = createOnceAtATime();
  const cancel = () => action.busy() || props.onCancel();
  return (
    <Sheet
      title={props.title}
      onClose={cancel}
      footer={
        <>
          <Button tone="danger" size="large" onPress={() => action.run(props.onConfirm)}>
            {props.confirm}
          </Button>
          <Show when={props.cancel}>
            <Button nextStep size="large" disabled={action.busy()} onPress={cancel}>
              {props.cancel}
            </Button>
          </Show>
        </>
      }
    >
      <div class="stack">
        {props.children}
        <ErrorLine text={props.error} />
      </div>
    </Sheet>
  );
}
