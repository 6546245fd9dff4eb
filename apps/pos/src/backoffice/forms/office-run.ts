// How the back office sends its commands: through the app's runner, one at a time, under the approval
// that opened it, and with word of what came back on sale.
import { createSignal, untrack } from "solid-js";
import {
  type AgentCommandName,
  type ArgsOf,
  isFiniteNumber,
  isRecord,
  minuteMs,
  type ResultOf,
  translate,
} from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { reconnectMs, runUntilShown, type Shown } from "#frame/commands/run-until-shown.ts";
import { fewNames } from "#frame/display/few-names.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { markName } from "../whats-out/marks.ts";
import { createRecordAttempts, isBookedOnce, type UnconfirmedRecords } from "./record-attempts.ts";

/** Entered again within this time, the same form means the same goods; later, others like them. */
const resumedMs = 5 * minuteMs;

const records = createAgentRecord(keptStorage, "korvu.unconfirmedForms", (stored) =>
  isRecord(stored) && typeof stored.record === "string" && isFiniteNumber(stored.at)
    ? { record: stored.record, at: stored.at }
    : undefined,
);

const unconfirmed: UnconfirmedRecords = {
  get(content) {
    const held = untrack(() => records.get(content));
    return held && Date.now() - held.at < resumedMs ? held.record : undefined;
  },
  set: (content, record) => records.set(content, { record, at: Date.now() }),
  delete: records.delete,
};

const unconfirmedText = () =>
  translate("This form is not confirmed yet. Press again: it cannot count twice.");
const countedOnceText = () =>
  translate(
    "Counted once, together with the same entry before, which was not confirmed. If it happened twice, record it again.",
  );

/** A function where it depends on the agent's answer. It gives nothing when the form says by itself what came of it. */
type OkText<N extends AgentCommandName> = string | ((result: ResultOf<N>) => string | undefined);

interface OfficeOptions<N extends AgentCommandName> extends Omit<RunOptions<N>, "shown"> {
  /** Whether the state shows its effect: a lost answer then ends like any other. */
  shown?: () => unknown;
}

export interface BackOfficeRun {
  /**
   * False once a failure has been shown or the manager's question cancelled. It never rejects. A form gives a
   * function of what it shows: where that has changed by the time of the answer, the form is not done either.
   */
  <N extends AgentCommandName>(
    name: N,
    args: ArgsOf<N> | (() => ArgsOf<N>),
    okText: OkText<N>,
    options?: OfficeOptions<N>,
  ): Promise<boolean>;
  /** An attempt of this form, or at this record, is under way, or may be booked though its answer was lost. */
  unanswered(record?: string): boolean;
}

export interface FormProps {
  run: BackOfficeRun;
  /** Leaves the form, be it finished or closed. */
  done: () => void;
}

/** Made once for each form that is opened: it knows which of the form's attempts were never answered. */
export function runWithApproval(stamp?: () => ApprovalStamp | undefined): BackOfficeRun {
  const attempts = createRecordAttempts(unconfirmed);
  const [running, setRunning] = createSignal(false);

  async function send<N extends AgentCommandName>(
    name: N,
    form: ArgsOf<N> | (() => ArgsOf<N>),
    okText: OkText<N>,
    options: OfficeOptions<N> = {},
  ): Promise<boolean> {
    if (untrack(running)) return false;
    setRunning(true);
    const shown = () => (typeof form === "function" ? form() : form);
    const args = shown();
    const sent = attempts.withRecord(name, args);
    const repeats = isBookedOnce(name) && !attempts.unanswered();
    const outcome = await sendUntilAnswered(name, sent, { ...options, stamp: stamp?.() }, repeats);
    setRunning(false);

    if (!outcome) {
      attempts.refuse(name, sent);
      return false;
    }
    if ("failure" in outcome) {
      const { text, failure } = outcome;
      const isLost = !(failure instanceof CommandRefusal);
      if (isLost) attempts.lose(name, sent);
      else attempts.refuse(name, sent);
      if (options.onFailure) options.onFailure(text, failure);
      else toast(isLost && isBookedOnce(name) ? unconfirmedText() : text, "err");
      return false;
    }
    if (JSON.stringify(shown()) !== JSON.stringify(args)) {
      // It is booked as it was. The next press replaces that, as after a lost answer.
      attempts.lose(name, sent);
      toast(unconfirmedText(), "err");
      return false;
    }
    attempts.settle(name, sent);
    const text = typeof okText === "string" ? okText : outcome.result && okText(outcome.result);
    if (text) toast(text);
    if (attempts.isResumed(name, sent)) toast(countedOnceText(), "err");
    toastWithBackOn(outcome.result);
    return true;
  }

  return Object.assign(send, { unanswered: (record?: string) => running() || attempts.unanswered(record) });
}

interface Failed {
  text: string;
  failure: unknown;
}

/** What goes under an id is sent once more when its answer was lost: the second answer speaks for both. */
async function sendUntilAnswered<N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  { shown, ...options }: OfficeOptions<N>,
  repeats: boolean,
): Promise<Shown<N> | Failed | false> {
  // Another till's agent would book it on its own drawer.
  const { device } = agentStore;
  const isBack = () => linkStatus() === "open" && agentStore.device === device;
  let { stamp } = options;
  let failed: Failed | undefined;
  const watched: RunOptions<N> = {
    ...options,
    onApproved(approval) {
      stamp = approval;
    },
    onFailure(text, failure) {
      failed = { text, failure };
    },
  };
  const done = await (shown ? runUntilShown(name, args, shown, watched) : run(name, args, watched));
  if (done || !failed) return done;
  const isLost = !(failed.failure instanceof CommandRefusal);
  if (!repeats || !isLost || !(await until(isBack, reconnectMs))) return failed;
  return sendUntilAnswered(name, args, { ...options, stamp }, false);
}

function toastWithBackOn(result: unknown): void {
  const marks = isRecord(result) && Array.isArray(result.back_on) ? result.back_on : [];
  if (marks.length === 0) return;
  const names = fewNames(marks.map((mark) => markName(String(mark))));
  toast(translate("Back on sale, stock came in: {names}", { names }));
}
