// Opening and closing a person's training.
import { batch } from "solid-js";
import type { Operator } from "../operator.ts";
import { leavePractice } from "./practice/practice-mode.ts";
import { flushTrainingOutbox } from "./training-outbox.ts";
import {
  currentPerson,
  setTrainingPerson,
  setTrainingView,
  type TrainingView,
  trainingPerson,
} from "./training-state.ts";

/**
 * Person and view change together, so no screen draws the new view for the previous person. The
 * outbox is flushed without waiting for it.
 */
export function openTraining(person: Operator, view: TrainingView = { k: "path" }): void {
  batch(() => {
    setTrainingPerson(person);
    setTrainingView(view);
  });
  void flushTrainingOutbox();
}

export function closeTraining(): void {
  leavePractice();
  batch(() => {
    setTrainingView(undefined);
    // Keeps the signed-in person, but forgets anyone else whose training was open.
    if (currentPerson()?.id !== trainingPerson()?.id) setTrainingPerson(undefined);
  });
}
