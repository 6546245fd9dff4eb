// What a till installs before its first screen: commands name their operator, the agent checks managers'
// PINs, and who leaves the clock is signed out. The web till installs its own.
import { createEffect, on } from "solid-js";
import { agentCommandDirect, rememberApproval, setCommandIdentity } from "#frame/agent/agent-command.ts";
import { realAgent } from "#frame/agent/agent-store.ts";
import { cancelQuestions } from "#frame/commands/ask-manager.ts";
import { isWebTill } from "#frame/page/page.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { workIsOpen } from "#ui/layers.ts";
import { checkDefaultManagerPin, type PinCheck, setPinCheck } from "#ui/pin-check.ts";
import { currentOperator, forgetOperator, type Operator, staffConfigured } from "./operator.ts";
import { registerCredentialMethods } from "./sign-in/credential-methods.ts";
import { currentPerson, signOutPerson } from "./training/training-state.ts";

/** The answer holds the token that the approved command must carry. */
export async function askAgentForApprover(pin: string): ReturnType<PinCheck> {
  // Before the first status, nothing says that the store has no staff.
  if (realAgent.status && !staffConfigured()) return checkDefaultManagerPin(pin);
  const person = await agentCommandDirect("checkPin", { pin, approver: true });
  if (person) rememberApproval(person.name, person.approval);
  return person ?? null;
}

/** Who has been on the clock since they signed in here. They may leave it elsewhere while this tab sleeps. */
const onClockKey = "korvu.onClock";

/** Somebody who has clocked out can sign in again, to close the day, say: then nothing ends that. */
function signOutWhoLeavesTheClock(): void {
  let seenOnClock = tabStorage.read(onClockKey);
  function see(id: string | null): void {
    seenOnClock = id;
    tabStorage.write(onClockKey, id);
  }

  createEffect<Operator | null>((before) => {
    const person = currentPerson();
    const on = realAgent.state?.attendance?.on;
    if (before && before.id !== person?.id) see(null);
    if (!person || !on) return person;
    if (on.some(({ staff }) => staff === person.id)) see(person.id);
    // A web till's PIN screen takes the till's place, and would take what they are in the middle of with it.
    else if (seenOnClock === person.id && !(isWebTill && workIsOpen())) signOutPerson();
    return person;
  }, null);
}

/** A manager who answers it now would let somebody act who has gone, and whom nobody can name. */
function cancelTheirQuestions(): void {
  const changed = on(currentPerson, (person, before) => {
    if (before && before.id !== person?.id) cancelQuestions();
  });
  createEffect(changed);
}

/** Lasts as long as the reactive root that it is called in. */
export function startOperatorSession(): void {
  cancelTheirQuestions();
  signOutWhoLeavesTheClock();
  if (isWebTill) return;
  setCommandIdentity(
    () => currentOperator()?.name,
    () => currentOperator()?.id,
    () => currentOperator()?.session,
    forgetOperator,
  );
  setPinCheck(askAgentForApprover, () => realAgent.status?.staff?.pin_len ?? 4);
  registerCredentialMethods();
}
