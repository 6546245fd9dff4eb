// How every screen sends a command: send it, ask a manager if the agent wants one and send it again, say
// why it failed, and settle only once its effect is on the screen. It never rejects.
import { untrack } from "solid-js";
import {
  type AgentCommandName,
  type ArgsOf,
  failureText,
  isApprovalForgotten,
  isRecord,
  needsApproval,
  permissionsForCommand,
  type ResultOf,
} from "#core";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { agentCommand, CommandRefusal, commandSender } from "../agent/agent-command.ts";
import { orderById, orderTickets, stateUpdates } from "../agent/agent-store.ts";
import { eventsOfResult } from "../agent/command-result.ts";
import { aboutOrder } from "./about-order.ts";
import { type ApprovalStamp, askManager, recentApprover } from "./ask-manager.ts";
import type { AttemptId } from "./attempt-id.ts";

export interface Done<N extends AgentCommandName> {
  result: ResultOf<N>;
  /** The manager whom it was sent with, if any. */
  approver?: string;
}

export interface RunOptions<N extends AgentCommandName> {
  /** The toast once it has worked. */
  okText?: string;
  /** Takes the failure in place of the toast. Unless it is a `CommandRefusal`, the command may have run. */
  onFailure?: (text: string, failure: unknown) => void;
  timeoutMs?: number;
  /** The effect to wait for, where that is no change of the state: a field of the status, say. */
  shown?: (result: ResultOf<N>) => unknown;
  /** The source of the id in the arguments. It is settled once the command has worked. */
  attempt?: AttemptId;

  /** What must hold for it to be sent: asked at once, and again after a manager was fetched. It says why not itself. */
  allowed?: () => boolean;
  /** What to ask the manager after this refusal; nothing when no manager can help. */
  question?: (refusal: string) => string | undefined;
  /** Closes the calling sheet, for a question that takes its place. */
  inPlaceOf?: () => void;
  /** While it is recent, this approval is tried before anybody is asked. */
  stamp?: ApprovalStamp;
  onApproved?: (stamp: ApprovalStamp) => void;
  onCancel?: () => void;
}

type Outcome<N extends AgentCommandName> = Done<N> | { failure: unknown };

const printCommands: readonly AgentCommandName[] = ["printReceipt", "printBill", "printFlash", "printLabels"];
/** Longer than the agent waits for a printer, so that the cashier hears what the printer said. */
const printTimeoutMs = 15_000;

/** False once the failure has been shown, or the manager's question was cancelled, or it is not `allowed`. */
export async function run<N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  options: RunOptions<N> = {},
): Promise<Done<N> | false> {
  const outcome = await sendWithApproval(name, args, options);
  if (!outcome) {
    options.onCancel?.();
    return false;
  }
  if ("failure" in outcome) {
    const text = failureText(outcome.failure);
    if (options.onFailure) options.onFailure(text, outcome.failure);
    else toast(aboutOrder(fieldsOf(args).order_id, text), "err");
    return false;
  }
  options.attempt?.settle();
  if (options.okText) toast(options.okText);
  return outcome;
}

/** A manager is asked at most once. False on Cancel, and when it is not allowed. */
async function sendWithApproval<N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  options: RunOptions<N>,
): Promise<Outcome<N> | false> {
  const { allowed, inPlaceOf } = options;
  if (allowed && !allowed()) return false;
  const sender = commandSender();
  const isSignedOut = () => sender !== undefined && sender !== commandSender();
  const first = await send(name, args, options);
  const refusal = refusalOf(first);
  const reason = refusal && questionAfter(refusal.message, options.question);
  // No manager is asked for somebody who was signed out during the wait.
  if (!reason || isSignedOut()) return first;

  const recent = recentApprover(options.stamp);
  if (recent) {
    const repeat = await send(name, { ...args, approved_by: recent }, options);
    // After a time-out it may have run, so only a refusal leads to another try.
    if (!refusalOf(repeat)) return repeat;
  }

  const { gate } = permissionsForCommand(name, fieldsOf(args));
  const approval = await askManager(reason, { permission: gate, inPlaceOf, allowed });
  // The question may have ended with their session, and nobody has pressed Cancel.
  if (!approval) return isSignedOut() && first;
  options.onApproved?.(approval);
  return send(name, { ...args, approved_by: approval.name }, options);
}

/**
 * An approval that the agent does not know is asked for again, also where no manager was to be asked: one has
 * approved already, too long ago or at another agent.
 */
function questionAfter(refusal: string, question = managerQuestion): string | undefined {
  return question(refusal) ?? (isApprovalForgotten(refusal) ? refusal : undefined);
}

function managerQuestion(message: string): string | undefined {
  return needsApproval({ message }) || /needs approval/i.test(message) ? message : undefined;
}

function refusalOf<N extends AgentCommandName>(outcome: Outcome<N>): CommandRefusal | undefined {
  return "failure" in outcome && outcome.failure instanceof CommandRefusal ? outcome.failure : undefined;
}

function fieldsOf(value: unknown) {
  return isRecord(value) ? value : {};
}

async function send<N extends AgentCommandName>(
  name: N,
  args: ArgsOf<N>,
  { shown, timeoutMs = printCommands.includes(name) ? printTimeoutMs : undefined }: RunOptions<N>,
): Promise<Outcome<N>> {
  const { order_id, approved_by } = fieldsOf(args);
  const changed = watchMirror(order_id);
  try {
    const result = await agentCommand(name, args, timeoutMs);
    // The answer can come before the state, and a button that is live in between takes a second tap.
    if (shown) await until(() => shown(result));
    else if (eventsOfResult(result)?.length) await until(changed);
    return { result, approver: typeof approved_by === "string" ? approved_by : undefined };
  } catch (failure) {
    return { failure };
  }
}

/** Whether the order or its tickets have changed since now; without an order, whether any state has come. */
function watchMirror(orderId: unknown): () => boolean {
  const read = (): unknown[] =>
    typeof orderId === "string" ? [orderById(orderId), orderTickets(orderId)] : [stateUpdates()];
  const before = untrack(read);
  return () => read().some((value, place) => value !== before[place]);
}
