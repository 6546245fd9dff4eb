// Who is signed in on this till, and what their role allows. With nobody signed in, the screens offer
// everything: it is the agent that refuses.
import { createSignal, untrack } from "solid-js";
import { type PermissionId, permissionFor, roleTier, type StaffMember } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";

export interface Operator extends StaffMember {
  session?: string;
}

const [currentOperator, setCurrentOperator] = createSignal<Operator | null>(null);

export { currentOperator };

/** Null signs out. */
export function setOperator(operator: Operator | null): void {
  const session = untrack(currentOperator)?.session;
  if (session && session !== operator?.session) {
    // A session that the agent does not hear the end of runs out there by itself.
    agentCommand("signOut", { operator_session: session }).catch(() => undefined);
  }
  setCurrentOperator(operator);
}

export function staffConfigured(): boolean {
  return isWebTill || (agentStore.status?.staff?.count ?? 0) > 0;
}

export function tillPermission(permission: PermissionId): "yes" | "approve" | "no" {
  const role = currentOperator()?.role;
  if (!role || !staffConfigured()) return "yes";
  return permissionFor(agentStore.catalog?.hq?.till_roles, role, permission);
}

export function isManager(): boolean {
  if (!staffConfigured()) return true;
  const role = currentOperator()?.role;
  return role !== undefined && roleTier(agentStore.catalog?.hq?.till_roles, role) === "manager";
}
