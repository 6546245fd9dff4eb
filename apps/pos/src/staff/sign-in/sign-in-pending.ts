// Whether the till waits for somebody to sign in. It holds also before the gate's code has arrived.
import { isWebTill } from "#frame/page/page.ts";
import { currentOperator, staffConfigured } from "../operator.ts";
import { isTrainingActive } from "../training/training-state.ts";

export function signInPending(): boolean {
  return !isWebTill && staffConfigured() && !currentOperator() && !isTrainingActive();
}
