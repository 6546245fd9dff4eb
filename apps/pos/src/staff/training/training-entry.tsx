// The way into training from a sign-in screen: a PIN opens that person's training, and signs nobody in.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { Modal } from "#ui/modal.tsx";
import { endSession, type Operator } from "../operator.ts";
import { PinPad } from "../sign-in/pin-pad.tsx";
import { openTraining } from "./open-training.ts";
import { trainingSettings } from "./training-progress.ts";

/**
 * The button exists only while the store's settings hold at least one course: with no settings or
 * an empty list the length is undefined or 0, and Show draws neither button nor PIN pad.
 */
export function TrainingEntry() {
  const [asking, setAsking] = createSignal(false);
  const close = () => setAsking(false);

  function open(person: Operator): void {
    // Training is handed a plain object with these three fields, so nothing else that came with
    // the PIN goes along with it.
    const { id, name, role } = person;
    // The session ends before training opens, so the lessons never run under a sign-in that this
    // PIN began.
    endSession(person);
    close();
    openTraining({ id, name, role });
  }

  return (
    <Show when={trainingSettings()?.courses?.length}>
      <Button tone="ghost" class="train-entry" onPress={() => setAsking(true)}>
        {translate("Training")}
      </Button>
      <Show when={asking()}>
        <Modal layer="training" label={translate("Training")} onEscape={close}>
          <header>
            <h2>{translate("Training")}</h2>
            <Button tone="ghost" size="small" onPress={close}>
              {translate("Cancel")}
            </Button>
          </header>
          <div class="sheet-body">
            <PinPad hint={translate("Enter your PIN to see your training.")} onPerson={open} />
          </div>
        </Modal>
      </Show>
    </Show>
  );
}
