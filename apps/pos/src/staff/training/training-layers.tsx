// All that training lays over the till: panel, practice banner, coach and selling gate.
import { Show } from "solid-js";
import { lazyView } from "#ui/lazy.tsx";
import { borrowOrderEntry, coachRun, type PracticeOrderEntry } from "./practice/practice-mode.ts";
import { TrainingBanner } from "./practice/training-banner.tsx";
import { showTrainingGate } from "./selling-gate.ts";
import { TrainingGate } from "./training-gate.tsx";
import { currentPerson, practiceStart, trainingPerson, trainingView } from "./training-state.ts";

/**
 * Passed on so that whoever supplies the order entry can name its type from here, without
 * importing from the practice folder.
 */
export type { PracticeOrderEntry };

/**
 * Panel and coach come through dynamic imports, so their code is loaded apart from the till's own.
 */
const TrainingPanel = lazyView(async () => (await import("./training-panel.tsx")).TrainingPanel);
const CoachOverlay = lazyView(async () => (await import("./coach/coach-overlay.tsx")).CoachOverlay);

export interface TrainingLayersProps {
  orderEntry: PracticeOrderEntry;
}

export function TrainingLayers(props: TrainingLayersProps) {
  // Runs once, when the component is created: an order entry passed in later is not picked up.
  borrowOrderEntry(props.orderEntry);
  // The panel is for trainingPerson, who need not be signed in; the gate is for currentPerson, who
  // is.
  return (
    <>
      <Show when={trainingView() && trainingPerson()}>{(person) => <TrainingPanel person={person()} />}</Show>
      <Show when={practiceStart()}>
        <TrainingBanner />
      </Show>
      <Show when={coachRun()}>{(run) => <CoachOverlay run={run()} />}</Show>
      <Show when={showTrainingGate() && currentPerson()}>
        {(person) => <TrainingGate person={person()} />}
      </Show>
    </>
  );
}
