// UNBUILT
// What other rooms ask of training. Every page's first paint carries this file, so it stays light.
import type { Operator } from "../operator.ts";

/** True while the training panel or practice is open. */
export function isTrainingActive(): boolean {
  return false;
}

/** The web till says who is signed in there, and how they sign out. */
export function setTrainingOperator(_person: () => Operator | null, _signOut?: () => void): void {}
