// For a command whose effect the state shows. Without an answer, the state tells whether it worked: a lost
// answer then ends like any other, and nobody reads "timed out" of what was done.
import type { AgentCommandName, ArgsOf, ResultOf } from "#core";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { CommandRefusal, NotSent } from "../agent/agent-command.ts";
import { linkStatus } from "../agent/link-state.ts";
import { aboutOrder } from "./about-order.ts";
import { type RunOptions, run } from "./run.ts";

/** How long after its time-out, or once a lost link is back, a command is still waited for. */
const lateEffectMs = 3000;
/** How long a lost link may take to come back. */
export const reconnectMs = 10_000;

/** How long the state may take to show that a colleague was quicker. */
const othersEffectMs = 300;

interface ShownOptions<N extends AgentCommandName> extends RunOptions<N> {
  /** Done is done, whoever did it: what the agent refuses because a colleague was quicker has worked. */
  byAnybody?: boolean;
}

/** `result` is absent when the answer was lost. */
export interface Shown<N extends AgentCommandName> {
  result?: ResultOf<N>;
}

export async function runUntilShown<N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  isShown: () => unknown,
  options: ShownOptions<N> = {},
): Promise<Shown<N> | false> {
  let failed: { text: string; failure: unknown } | undefined;
  const onFailure = (text: string, failure: unknown) => {
    failed = { text, failure };
  };
  // A colleague may change the same order meanwhile, so not any change will do.
  const done = await run(name, args, { shown: isShown, ...options, onFailure });
  if (done || !failed) return done;

  const { text, failure } = failed;
  const refused = failure instanceof CommandRefusal;
  // Waiting for what was never sent would only keep the message back: the press would seem ignored.
  const isUnanswered = !refused && !(failure instanceof NotSent);
  const mayTell = isUnanswered && (await until(() => isShown() || linkStatus() === "open", reconnectMs));
  const lateMs = mayTell ? lateEffectMs : 0;
  if ((options.byAnybody || !refused) && (await until(isShown, refused ? othersEffectMs : lateMs))) {
    options.attempt?.settle();
    if (options.okText) toast(options.okText);
    return {};
  }
  if (options.onFailure) options.onFailure(text, failure);
  else toast(aboutOrder(Object(args).order_id, text), "err");
  return false;
}
