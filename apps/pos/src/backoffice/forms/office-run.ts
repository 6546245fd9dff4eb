// How the back office sends its commands: through the app's runner, one at a time, under the approval
// that opened it, and with word of what came back on sale.
import { type AgentCommandName, type ArgsOf, isRecord, translate } from "#core";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { markName } from "../whats-out/marks.ts";

/** False once a failure has been shown or the manager's question cancelled. It never rejects. */
export type BackOfficeRun = <N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  okText: string,
  options?: RunOptions<N>,
) => Promise<boolean>;

export interface FormProps {
  run: BackOfficeRun;
  /** Leaves the form, be it finished or closed. */
  done: () => void;
}

/** Made once for each form that is opened. */
export function runWithApproval(stamp?: () => ApprovalStamp | undefined): BackOfficeRun {
  let running = false;
  return async (name, args, okText, options) => {
    if (running) return false;
    running = true;
    const outcome = await run(name, args, { ...options, stamp: stamp?.() });
    running = false;
    if (outcome) toastWithBackOn(okText, outcome.result);
    return outcome !== false;
  };
}

function toastWithBackOn(okText: string, result: unknown): void {
  toast(okText);
  const marks = isRecord(result) && Array.isArray(result.back_on) ? result.back_on : [];
  if (marks.length === 0) return;
  const names = marks.map((mark) => markName(String(mark))).join(", ");
  toast(translate("Back on sale, stock came in: {names}", { names }));
}
