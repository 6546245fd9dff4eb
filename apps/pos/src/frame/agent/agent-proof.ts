// What an agent gives for a PIN: a session, or a manager's approval. Whoever sends it is taken for that person, and
// anybody on the network can pose as an agent. So the app keeps each together with the address of the agent that gave
// it, and sends it to no other. Who asks, every agent is told: it decides what that is worth.
import { isRecord, omitAbsent, type UnknownRecord } from "#core";

/** A command's result, as the app keeps it. */
export function withGiver(result: unknown, agentUrl: string): unknown {
  if (!isRecord(result)) return result;
  const { session, approval, who } = result;
  const kept: Record<string, unknown> = { ...result };
  if (session) kept.session = `${agentUrl} ${session}`;
  if (approval) kept.approval = `${agentUrl} ${approval}`;
  if (who) kept.who = withGiver(who, agentUrl);
  return kept;
}

/** As the agent at that address knows it; undefined when another one gave it. */
function proofFor(agentUrl: string, kept: unknown): string | undefined {
  const [, giver, proof] = /^(\S+) (.+)$/.exec(String(kept)) ?? [];
  return giver === agentUrl ? proof : undefined;
}

/** A command's arguments for the agent at that address. */
export function withProofsFor(agentUrl: string, args: UnknownRecord): UnknownRecord {
  return omitAbsent({
    ...args,
    operator_session: args.operator_session && proofFor(agentUrl, args.operator_session),
    approval: args.approval && proofFor(agentUrl, args.approval),
  });
}
