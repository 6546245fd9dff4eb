// Opens the signed-in person's training.
import { Show } from "solid-js";
import { translate } from "#core";
import { practising } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { openTraining } from "./open-training.ts";
import { leavePractice } from "./practice/practice-mode.ts";
import { hasTraining } from "./training-progress.ts";
import { currentPerson } from "./training-state.ts";

export interface TrainingButtonProps {
  onOpen?: () => void;
}

export function TrainingButton(props: TrainingButtonProps) {
  // The person is read before `onOpen` runs, so whatever that callback changes cannot switch whose
  // training opens. During practice the sandbox is left first and the panel reopens at the path.
  // With nobody signed in and no practice, only the callback runs.
  function open(): void {
    const person = currentPerson();
    props.onOpen?.();
    // The panel never lies over a practice: closing it would end that unasked.
    if (practising()) leavePractice({ k: "path" });
    else if (person) openTraining(person);
  }

  return (
    <Show when={hasTraining(currentPerson())}>
      <Button kind="rapid" tone="ghost" size="small" onPress={open}>
        {translate("Training")}
      </Button>
    </Show>
  );
}
