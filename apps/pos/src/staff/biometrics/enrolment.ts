// What an enrolment dialog holds and does. The agent captures, stores and matches; this only asks it to.
import { createSignal } from "solid-js";
import { type EnrolledPerson, isRecord, needsApproval, translate } from "#core";
import { agentCommand, CommandRefusal } from "#frame/agent/agent-command.ts";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { callDesktop } from "#native/bridge.ts";
import { createAnswer } from "#ui/answer.tsx";
import { createDialogError } from "#ui/dialog-error.ts";
import { createTimer } from "#ui/timer.ts";
import { toast } from "#ui/toasts.tsx";
import type { BiometricKind } from "./biometric-kinds.ts";

/**
 * Limit for listing and deleting. Enrolling gets the longer limit below, because a person has to
 * be captured while that command runs.
 */
const timeoutMs = 15_000;
const captureTimeoutMs = 130_000;
/** How long the agent takes to find a reader that it has just been allowed to use. */
const readerStartMs = 1500;

/**
 * Accepts a record with a message or a bare string. An empty text, or a failure of another shape,
 * falls through to the fixed advice, so the dialog never shows a blank error.
 */
function allowFailureText(failure: unknown): string {
  const text = isRecord(failure) ? failure.message : failure;
  return typeof text === "string" && text
    ? text
    : translate("This till app is older: update it, or add the reader rule by hand.");
}

export type Enrolment = ReturnType<typeof createEnrolment>;

/**
 * The kind's id is the prefix of each agent command: an id of "x" would send "xList", "xEnroll",
 * "xDelete" and "xCancel". Its agent commands must therefore share one spelling.
 */
export function createEnrolment(kind: BiometricKind, manager: string | undefined) {
  const list = createAnswer(() => agentCommand(`${kind.id}List`, {}, timeoutMs));
  const [approver, setApprover] = createSignal(manager);
  const [enrolling, setEnrolling] = createSignal<EnrolledPerson>();
  const [allowing, setAllowing] = createSignal(false);
  const [error, setError] = createDialogError();
  const timer = createTimer();

  // Spread into both enrol and remove. Only a message that needsApproval accepts leads to a
  // question. The name from the new approval replaces the approver, so later commands carry it
  // too.
  const askingAgain = {
    question: (message: string) =>
      needsApproval({ message }) ? translate("A manager's PIN again, please.") : undefined,
    onApproved: ({ name }: ApprovalStamp) => setApprover(name),
  };

  /** The capture itself tells how it ended. */
  function cancel(): void {
    // A failed cancel is swallowed, or it would surface as an unhandled rejection.
    agentCommand(`${kind.id}Cancel`, {}).catch(() => undefined);
  }

  function captureFailed(text: string, failure: unknown): void {
    setError(text);
    // After a time-out the reader may still be capturing, and would be busy for the next person.
    if (!(failure instanceof CommandRefusal)) cancel();
  }

  async function enrol(person: EnrolledPerson): Promise<void> {
    setError(undefined);
    setEnrolling(person);
    await run(
      `${kind.id}Enroll`,
      { staff: person.id, consent: true, approved_by: approver() },
      {
        ...askingAgain,
        timeoutMs: captureTimeoutMs,
        okText: kind.enrolled(person.name),
        onFailure: captureFailed,
      },
    );
    // Cleared before the list is fetched, so the dialog stops showing a capture without waiting
    // for that answer.
    setEnrolling(undefined);
    // Fetched after a failure as well, since a time-out doesn't tell whether the agent stored
    // anything.
    await list.refetch();
  }

  async function remove(person: EnrolledPerson): Promise<void> {
    setError(undefined);
    await run(
      `${kind.id}Delete`,
      { staff: person.id, approved_by: approver() },
      { ...askingAgain, timeoutMs, okText: kind.deleted(person.name), onFailure: setError },
    );
    await list.refetch();
  }

  async function allowReader(): Promise<void> {
    setError(undefined);
    setAllowing(true);
    try {
      toast(String(await callDesktop("fingerprint_allow")));
      // The list is asked for only after the reader has had time to start. The timer isn't
      // awaited, so allowing goes back to false before the new list arrives.
      timer.after(readerStartMs, list.refetch);
    } catch (failure) {
      setError(allowFailureText(failure));
    }
    setAllowing(false);
  }

  return { kind, list, approver, enrolling, allowing, error, enrol, cancel, remove, allowReader };
}
