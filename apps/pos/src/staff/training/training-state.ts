// Where training stands on this page. Every page's first paint carries this file, so it stays light.
import { createSignal } from "solid-js";
import type { PracticeStart } from "#core";
import { isWebTill } from "#frame/page/page.ts";
import { currentOperator, type Operator, setOperator } from "../operator.ts";

/** `lesson` is a lesson's id. */
export type TrainingView = { k: "path" } | { k: "course"; family: string; lesson?: string };

/** Whose training is open. They need not be signed in to sell. */
export const [trainingPerson, setTrainingPerson] = createSignal<Operator>();
/** What the panel shows; nothing while it is closed. */
export const [trainingView, setTrainingView] = createSignal<TrainingView>();
/** Set for as long as practice runs. */
export const [practiceStart, setPracticeStart] = createSignal<PracticeStart>();

const [webTillPerson, setWebTillPerson] = createSignal<() => Operator | null>(() => null);
let webTillSignOut = () => {};

/** True while the training panel or practice is open. */
export function isTrainingActive(): boolean {
  return trainingView() !== undefined || practiceStart() !== undefined;
}

/** The web till says who is signed in there, and how they sign out. */
export function setTrainingOperator(person: () => Operator | null, signOut = webTillSignOut): void {
  setWebTillPerson(() => person);
  webTillSignOut = signOut;
}

export function currentPerson(): Operator | null {
  return isWebTill ? webTillPerson()() : currentOperator();
}

export function signOutPerson(): void {
  if (isWebTill) webTillSignOut();
  else setOperator(null);
}
