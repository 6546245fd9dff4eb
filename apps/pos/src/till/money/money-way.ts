// How money is asked for: each way to move it is a row, and its command is sent at a press. What has moved and is in no
// books is then sent again by itself, under the same id, until an agent books it or refuses it in words.
import { untrack } from "solid-js";
import { type ArgsOf, failureText, isApprovalForgotten, needsApproval, type ResultOf, ulid } from "#core";
import { agentCommand, CommandRefusal, isRefusal } from "#frame/agent/agent-command.ts";
import { currentAgentLink, linkStatus } from "#frame/agent/link-state.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { askFloat, needsFloat } from "#frame/commands/ask-float.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { type Attempt, createAttempts, type MoneyCommand, type MoneyWay, subjectOf } from "./attempts.ts";
import { keepSending } from "./keep-sending.ts";

export interface SendOptions<Name extends MoneyCommand>
  extends Pick<RunOptions<Name>, "timeoutMs" | "question" | "allowed"> {
  /** One that the agent has given, or that of money which an agent has lost, in place of the latest attempt's. */
  id?: string;
}

/** How long the state may take to show what the agent has answered. */
const shownMs = 3000;
/** How long the status may take to list a transaction that the agent has started. */
const begunMs = 10_000;

interface Moved {
  amount: number;
  method?: string;
}

export function isSameMoney(a: Moved, b: Moved): boolean {
  return a.amount === b.amount && a.method === b.method;
}

/** Cash that moves now would be in no drawer's books: it belongs to the shift that has yet to begin. */
function lacksShift(args: ArgsOf<MoneyCommand>): boolean {
  return "method" in args && args.method === "cash" && needsFloat();
}

/** Made at module level: it follows its attempts for as long as the page lives. */
export function createMoneyWay<Name extends MoneyCommand, Outcome, Args extends ArgsOf<Name> = ArgsOf<Name>>(
  way: MoneyWay<Name, Outcome, Args>,
) {
  const { command, idField } = way;
  const attempts = createAttempts(way);
  const commandOf = ({ id, args }: Attempt<Args>) => Object.assign({}, args, { [idField]: id });

  /** Gives the answer, if any. No manager is asked unless there is a `question`, or one has approved it before. */
  async function send(args: Args, options: SendOptions<Name> = {}): Promise<ResultOf<Name> | undefined> {
    if (untrack(() => lacksShift(args)) && !(await askFloat())) return undefined;
    const subject = subjectOf(args);
    const before = untrack(() => attempts.of(subject));
    const unbooked = before && !options.id && attempts.unbooked(before);
    if (unbooked && way.isAgain?.(before.args, args) === false) {
      toast(aboutOrder(subject, unbooked), "err");
      return undefined;
    }
    const attempt = attempts.begin(options.id ?? before?.id ?? ulid(), args);
    const { id, isLost } = attempt;
    const link = currentAgentLink();
    const { timeoutMs, allowed, question = isLost ? undefined : () => undefined } = options;
    const done = await run(command, commandOf(attempt), {
      timeoutMs,
      allowed,
      question,
      onFailure: (text, failure) => tellFailure(attempt, text, failure),
      onCancel: () => attempts.mark(id, isLost ? "unanswered" : "refused"),
    });
    if (!done) return undefined;
    await settle(attempt, done.result, link);
    return done.result;
  }

  async function settle(attempt: Attempt<Args>, result: ResultOf<Name>, link: unknown): Promise<void> {
    const { id, args } = attempt;
    if (way.begun) {
      const isBegun = await until(() => !attempts.get(id) || way.begun?.(attempt), begunMs);
      attempts.mark(id, isBegun ? "started" : "unanswered");
      return;
    }
    // The state knows better than the form: the agent may have kept an earlier try, or capped the amount.
    await until(() => way.find(attempt), shownMs);
    const found = untrack(() => way.find(attempt));
    const outcome = way.answered?.(result, found, args);
    // The agent that answered is gone, and the next one has not heard of it.
    if (!found && currentAgentLink() !== link) attempts.mark(id, "unanswered");
    else if (outcome) attempts.conclude(id, outcome);
    else attempts.mark(id, "refused");
  }

  async function tellFailure({ id, isLost }: Attempt<Args>, text: string, failure: unknown): Promise<void> {
    // An agent that wants a sign-in first has not refused what another one had booked.
    const isRefused = isLost ? isRefusal(failure) : failure instanceof CommandRefusal;
    const failed = attempts.mark(id, isRefused ? "refused" : "unanswered");
    if (!failed) return;
    if (isLost && isRefused) return attempts.giveUp(failed, text);
    const stands = () => attempts.get(id) === failed;
    // One that the state shows, now or in a moment, has not failed.
    if (!isRefused && linkStatus() === "open") await until(() => !stands(), shownMs);
    if (!untrack(stands)) return;
    const unbooked = attempts.unbooked(failed);
    const options = { stands: unbooked ? stands : undefined };
    toast(aboutOrder(subjectOf(failed.args), unbooked ?? text), "err", options);
  }

  const isToSend = ({ args }: Attempt<Args>) =>
    !lacksShift(args) && (way.unheard?.(args) ?? "send") === "send";

  /** What the agent makes of it. */
  async function tellAgain(attempt: Attempt<Args>): Promise<"booked" | "undecided" | { refusal: string }> {
    try {
      const result = await agentCommand(command, commandOf(attempt));
      await until(() => attempts.get(attempt.id) !== attempt, shownMs);
      return way.answered?.(result, undefined, attempt.args) ? "booked" : "undecided";
    } catch (failure) {
      const refusal = failureText(failure);
      // Only whoever is there can fetch a manager, who may also be wanted anew for what an agent had booked.
      const needsManager = attempt.isLost
        ? needsApproval({ message: refusal })
        : isApprovalForgotten(refusal);
      return isRefusal(failure) && !needsManager ? { refusal } : "undecided";
    }
  }

  /** False when the next try has to wait longer. */
  async function sendAgain(attempt: Attempt<Args>): Promise<boolean> {
    const isOver = () => attempts.get(attempt.id) !== attempt;
    // Of a lost answer, the state is about to tell, and of what a colleague has done to the bill meanwhile.
    if ((await until(isOver)) || !untrack(() => isToSend(attempt))) return true;
    const link = currentAgentLink();
    const verdict = await tellAgain(attempt);
    if (verdict === "undecided") return false;
    // Once the state shows it, it has been told.
    if (untrack(isOver) || currentAgentLink() !== link) return true;
    // Else it was booked before, on a day that the state no longer shows.
    if (verdict === "booked") attempts.forget(attempt.id);
    else attempts.giveUp(attempt, verdict.refusal);
    return true;
  }
  keepSending(() => attempts.allUnbooked().filter(isToSend), sendAgain);

  const { of, lost, busy, tell, adopt, recover, drop } = attempts;
  return { send, of, lost, busy, tell, adopt, recover, drop };
}
