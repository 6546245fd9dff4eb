// Whether unfinished training stands between the signed-in person and selling. It is a rule of the screen
// alone: the agent does not know of it.
import { createEffect, createSignal } from "solid-js";
import { sellingGateCourses, translate } from "#core";
import { createLasting } from "#ui/lasting.ts";
import { toast } from "#ui/toasts.tsx";
import type { Operator } from "../operator.ts";
import { queueOutcome } from "./lesson-results.ts";
import { mergedTrainingDone, trainingSettings, trainingToday } from "./training-progress.ts";
import { currentPerson, isTrainingActive } from "./training-state.ts";

/** The sign-in that a manager has let through. */
const [gateOverride, setGateOverride] = createSignal<string>();

/**
 * Ties an override to one sign-in and not just to the person: id 7 with session a gives "7:a", and
 * the next session gives another key.
 */
function personKey({ id, session = "" }: Operator): string {
  return `${id}:${session}`;
}

// Drops the override as soon as someone else, a new session or nobody is signed in, so it does not
// come back with a later sign-in.
createLasting(() =>
  createEffect(() => {
    const person = currentPerson();
    setGateOverride((key) => (person && key === personKey(person) ? key : undefined));
  }),
);

/** Their titles. */
export function gateCourses(): string[] {
  const person = currentPerson();
  if (!person) return [];
  const training = { ...trainingSettings(), done: mergedTrainingDone() };
  return sellingGateCourses(training, person.id, person.role, trainingToday());
}

/**
 * Stays hidden while training is active, since the gate would otherwise stand in the way of the
 * training that lifts it.
 */
export function showTrainingGate(): boolean {
  const person = currentPerson();
  if (!person || gateOverride() === personKey(person) || isTrainingActive()) return false;
  return gateCourses().length > 0;
}

export function allowUntrainedSale(manager: string): void {
  const person = currentPerson();
  if (!person) return;
  setGateOverride(personKey(person));
  toast(translate("{manager} let {name} sell for this sign-in", { manager, name: person.name }));
  // `gateCourses` ignores the override, so it still lists the courses here. The first title is
  // matched back to its gate course, and the exception is queued there as a sign-off that was not
  // passed, took 0 seconds and names the manager. With no match, selling is allowed but nothing is
  // queued.
  const [first] = gateCourses();
  const course = trainingSettings()?.courses?.find(({ gate, title }) => gate && title === first);
  if (!course) return;
  const outcome = { passed: false, secs: 0, by: manager };
  void queueOutcome(person, course, { id: "gate-override", kind: "signoff" }, outcome);
}
