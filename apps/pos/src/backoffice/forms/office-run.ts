// How the back office sends its commands: through the app's runner, one at a time, under the approval
// that opened it, and with word of what came back on sale.
import { type AgentCommandName, type ArgsOf, isRecord, type ResultOf, translate } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { markName } from "../whats-out/marks.ts";
import { createRecordAttempts } from "./record-attempts.ts";

/** A function where it depends on the agent's answer. It gives nothing when the form says by itself what came of it. */
type OkText<N extends AgentCommandName> = string | ((result: ResultOf<N>) => string | undefined);

export interface BackOfficeRun {
  /** False once a failure has been shown or the manager's question cancelled. It never rejects. */
  <N extends AgentCommandName>(
    name: N,
    args: ArgsOf<N>,
    okText: OkText<N>,
    options?: RunOptions<N>,
  ): Promise<boolean>;
  /** An attempt of this form, or at this record, may be booked though its answer was lost. */
  unanswered(record?: string): boolean;
}

export interface FormProps {
  run: BackOfficeRun;
  /** Leaves the form, be it finished or closed. */
  done: () => void;
}

/** Made once for each form that is opened: it knows which of the form's attempts were never answered. */
export function runWithApproval(stamp?: () => ApprovalStamp | undefined): BackOfficeRun {
  const attempts = createRecordAttempts();
  let running = false;

  async function send<N extends AgentCommandName>(
    name: N,
    args: ArgsOf<N>,
    okText: OkText<N>,
    options: RunOptions<N> = {},
  ): Promise<boolean> {
    if (running) return false;
    running = true;
    const sent = attempts.withRecord(name, args);
    const outcome = await run(name, sent, {
      ...options,
      stamp: stamp?.(),
      onFailure(text, failure) {
        if (!(failure instanceof CommandRefusal)) attempts.lose(name, sent);
        if (options.onFailure) options.onFailure(text, failure);
        else toast(text, "err");
      },
    });
    running = false;
    if (!outcome) return false;
    attempts.settle();
    const text = typeof okText === "string" ? okText : okText(outcome.result);
    if (text) toast(text);
    toastBackOn(outcome.result);
    return true;
  }

  return Object.assign(send, { unanswered: attempts.unanswered });
}

function toastBackOn(result: unknown): void {
  const marks = isRecord(result) && Array.isArray(result.back_on) ? result.back_on : [];
  if (marks.length === 0) return;
  const names = marks.map((mark) => markName(String(mark))).join(", ");
  toast(translate("Back on sale, stock came in: {names}", { names }));
}
