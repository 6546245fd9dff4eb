// Sends a command and waits for its answer. Nothing is ever sent twice from here: a command that timed out
// may still have run, so whoever repeats one that costs money repeats it with the same id.
import { untrack } from "solid-js";
import {
  type AckMessage,
  type AgentCommandName,
  type AgentLink,
  type ArgsOf,
  type ResultOf,
  signedOutRefusal,
  translate,
  type UnknownRecord,
} from "#core";
import { withGiver, withProofsFor } from "./agent-proof.ts";
import { agentUrl, openAgentLink } from "./link-state.ts";
import { override } from "./mirrors.ts";

const defaultTimeoutMs = 5000;
/** A little less than the agent honours an approval's token. */
export const approvalLifeMs = 170_000;

/** The agent refused the command. After any other failure, the command may still have run. */
export class CommandRefusal extends Error {
  constructor(
    message: string,
    readonly result?: unknown,
  ) {
    super(message);
  }
}

/** An agent that restarted knows nobody's session: the same command goes through after that, signed in or not. */
export function isRefusal(failure: unknown): boolean {
  return failure instanceof CommandRefusal && failure.message !== signedOutRefusal;
}

/** No agent was there to take the command. It has not run, though an earlier try of it may have. */
export class NotSent extends Error {}

type IdentityGetter = () => string | null | undefined;

const identity: Record<"staff" | "operator_id" | "operator_session", IdentityGetter> = {
  staff: () => null,
  operator_id: () => null,
  operator_session: () => null,
};
let onSignedOut: (() => void) | undefined;
let approval: { name: string; token: string; at: number } | undefined;

interface PendingCommand {
  succeed(result: unknown): void;
  fail(error: Error): void;
  timer: number;
  /** The operator's session that it carried. */
  session: unknown;
  /** The agent's address. Without one, it went to the agent that stands in during practice. */
  sentTo?: string;
}

const pending = new Map<string, PendingCommand>();
let commandCount = 0;

/** What is left out stays as it was. */
export function setCommandIdentity(
  staff: IdentityGetter,
  operatorId = identity.operator_id,
  operatorSession = identity.operator_session,
  signedOut = onSignedOut,
): void {
  identity.staff = staff;
  identity.operator_id = operatorId;
  identity.operator_session = operatorSession;
  onSignedOut = signedOut;
}

/** The id of the person whom commands name now. */
export const commandSender = (): string | undefined => untrack(identity.operator_id) || undefined;

/** Without a token, forgets the approval. */
export function rememberApproval(name: string, token?: string | null): void {
  approval = token ? { name, token, at: Date.now() } : undefined;
}

/** The commands that require no argument. */
type PlainCommandName = {
  [Name in AgentCommandName]: Record<never, never> extends ArgsOf<Name> ? Name : never;
}[AgentCommandName];

/** Goes to the override link while one is installed. */
export function agentCommand<Name extends AgentCommandName>(
  name: Name,
  args: ArgsOf<Name>,
  timeoutMs?: number,
): Promise<ResultOf<Name>>;
export function agentCommand<Name extends PlainCommandName>(name: Name): Promise<ResultOf<Name>>;
export function agentCommand(name: AgentCommandName, args?: object, timeoutMs?: number): Promise<unknown> {
  return send(untrack(override)?.link ?? openAgentLink(), name, args, timeoutMs);
}

/** Always goes to the real agent. */
export function agentCommandDirect<Name extends AgentCommandName>(
  name: Name,
  args: ArgsOf<Name>,
  timeoutMs?: number,
): Promise<ResultOf<Name>>;
export function agentCommandDirect<Name extends PlainCommandName>(name: Name): Promise<ResultOf<Name>>;
export function agentCommandDirect(
  name: AgentCommandName,
  args?: object,
  timeoutMs?: number,
): Promise<unknown> {
  return send(openAgentLink(), name, args, timeoutMs);
}

/** Passes a command that another agent was sent on to the real one, as it came. */
export function relayCommand(name: AgentCommandName, args: object, timeoutMs?: number): Promise<unknown> {
  return send(openAgentLink(), name, args, timeoutMs);
}

function send(
  link: AgentLink | undefined,
  name: string,
  given: object = {},
  timeoutMs = defaultTimeoutMs,
): Promise<unknown> {
  if (!link) return Promise.reject(new NotSent(translate("Not connected to this till")));
  const rid = `r${++commandCount}`;
  const args = withIdentity(given);
  const session = args.operator_session;
  const sentTo = link === untrack(override)?.link ? undefined : untrack(agentUrl);
  return new Promise((succeed, fail) => {
    const timeOut = () => take(rid)?.fail(new Error(translate("{name} timed out", { name })));
    const timer = window.setTimeout(timeOut, timeoutMs);
    pending.set(rid, { succeed, fail, timer, session, sentTo });
    link.send({ t: "cmd", rid, name, args: sentTo ? withProofsFor(sentTo, args) : args });
  });
}

function withIdentity(given: object): UnknownRecord {
  const args: Record<string, unknown> = { ...given };
  for (const [field, getter] of Object.entries(identity)) {
    const value = untrack(getter);
    if (value) args[field] ??= value;
  }
  if (approval && args.approved_by === approval.name && Date.now() - approval.at < approvalLifeMs) {
    args.approval ??= approval.token;
  }
  return args;
}

function take(rid: string) {
  const command = pending.get(rid);
  pending.delete(rid);
  clearTimeout(command?.timer);
  return command;
}

export function answerCommand(ack: AckMessage): void {
  const command = take(ack.rid);
  if (!command) return;
  if (ack.ok) {
    command.succeed(command.sentTo ? withGiver(ack.result, command.sentTo) : ack.result);
    return;
  }
  command.fail(new CommandRefusal(ack.error || translate("Command failed"), ack.result));
  // A late answer says nothing of who is signed in now.
  const current = command.session === (untrack(identity.operator_session) || undefined);
  if (ack.error === signedOutRefusal && current && !override()) onSignedOut?.();
}

export function failPendingCommands(text: string): void {
  for (const rid of [...pending.keys()]) take(rid)?.fail(new Error(text));
}
