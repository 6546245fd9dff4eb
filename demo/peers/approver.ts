// Who approves a change to the device's settings. A name in a message proves nothing: the token of a PIN check does.
import { type CommandArgs, mayApprove } from "#core";
import type { StandInAgent } from "../store-agent.ts";

/** The manager's name, or a refusal in the words that make a screen ask for one. */
export function requireManager({ model }: StandInAgent, { approved_by, approval }: CommandArgs): string {
  const { guard, catalog } = model;
  if (!guard?.people.length && typeof approved_by === "string" && approved_by) return approved_by;
  const person = guard?.approvals.get(approval);
  if (person && mayApprove(catalog.hq?.till_roles, person.role)) return person.name;
  throw new Error("Manager approval is needed");
}
