// Cash that moves without an open shift is in no drawer's books. So whoever takes or gives back cash is asked for the
// float first, from anywhere on the page. The till's screen draws the question.
import { createSignal, untrack } from "solid-js";
import type { ShiftView } from "#core";
import { until } from "#ui/until.ts";
import { agentStore, practising } from "../agent/agent-store.ts";
import { homeTill, isAtHome } from "../agent/screen-home.ts";

const [floatAsked, setFloatAsked] = createSignal(false);

export { floatAsked };

/** The open shift of this till's own drawer. */
export function homeShift(): ShiftView | undefined {
  return agentStore.state?.cash?.open.find(({ drawer }) => drawer === homeTill());
}

/** Nobody is asked while another till's agent answers: its drawer is not the one at hand. */
export function needsFloat(): boolean {
  return (practising() || isAtHome()) && !homeShift();
}

/** Where it `needsFloat`, before cash moves. False when the till takes none after all. */
export async function askFloat(): Promise<boolean> {
  setFloatAsked(true);
  await until(() => !floatAsked() || !needsFloat(), Infinity);
  setFloatAsked(false);
  return !untrack(needsFloat);
}

/** The answer of whoever takes no cash. */
export const refuseCash = (): void => void setFloatAsked(false);
