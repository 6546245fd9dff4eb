// The two ways in which the till's keys send a command: plainly, or asking a manager when the agent wants one.

import { failureText } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import type { OnPin } from "#frame/screens.ts";
import { toast, withErrorToast } from "#ui/toasts.tsx";

/** Whether the command worked. A failure has been shown as a toast. */
export async function run(name: string, args?: object, timeoutMs?: number): Promise<boolean> {
  return (await withErrorToast(agentCommand(name, args, timeoutMs).then(() => true))) ?? false;
}

export interface ApprovableCommand {
  name: string;
  /** Sent as they are both times, the second time with `approved_by`. */
  args: object;
  onPin: OnPin;
  /** Once it has worked, at the first try or with the approver. */
  onDone?: (approver?: string) => void;
  /** What to ask the manager after this refusal; nothing when no manager can help. */
  question?: (refusal: string) => string | undefined;
}

function managerQuestion(refusal: string): string | undefined {
  return refusal.includes("Manager approval") ? refusal : undefined;
}

/** Settles with the first try. A refused second try is shown, and nobody is asked again. */
export async function withApproval(command: ApprovableCommand): Promise<void> {
  const { name, args, onPin, onDone, question = managerQuestion } = command;
  try {
    await agentCommand(name, args);
  } catch (failure) {
    const refusal = failureText(failure);
    const reason = question(refusal);
    if (reason === undefined) return toast(refusal, "err");
    return onPin(reason, async (approved_by) => {
      if (await run(name, { ...args, approved_by })) onDone?.(approved_by);
    });
  }
  onDone?.();
}
