// Who is signed in on this till, and what their role allows. With nobody signed in, the screens offer
// everything: it is the agent that refuses. Staff are the real agent's, also while practising.
import { createSignal, untrack } from "solid-js";
import { isRecord, type PermissionId, permissionFor, roleTier, type StaffMember } from "#core";
import { agentCommandDirect } from "#frame/agent/agent-command.ts";
import { agentStore, practising, realAgent } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { tabStorage } from "#frame/page/web-storage.ts";

export interface Operator extends StaffMember {
  /** The agent's proof of the sign-in. Rights and the name on an event follow from it alone. */
  session?: string;
}

const operatorKey = "korvu.operator";

function isOperator(value: unknown): value is Operator {
  return isRecord(value) && typeof value.id === "string" && typeof value.name === "string";
}

function keptOperator(): Operator | null {
  const kept = isWebTill ? null : tabStorage.readJson(operatorKey);
  return isOperator(kept) ? kept : null;
}

const [currentOperator, setCurrentOperator] = createSignal(keptOperator());
const [webTillRole, setWebTillRoleGetter] = createSignal<() => string | null | undefined>(() => null);

export { currentOperator };

/** Null signs out. The web till has a sign-in of its own, and no operator. */
export function setOperator(operator: Operator | null): void {
  if (isWebTill) return;
  const present = untrack(currentOperator);
  if (present && present.session !== operator?.session) endSession(present);
  setCurrentOperator(operator);
  tabStorage.write(operatorKey, operator && JSON.stringify(operator));
}

/** For a session that the agent has ended itself. */
export function forgetOperator(): void {
  setCurrentOperator(null);
  tabStorage.write(operatorKey, null);
}

/** A session that the agent does not hear the end of runs out there by itself. */
export function endSession({ session }: Operator): void {
  if (session) agentCommandDirect("signOut", { operator_session: session }).catch(() => undefined);
}

/** Null for a wrong PIN. */
export function checkOperatorPin(pin: string): Promise<Operator | null> {
  return agentCommandDirect("checkPin", { pin });
}

export function setWebTillRole(role: () => string | null | undefined): void {
  setWebTillRoleGetter(() => role);
}

export function staffConfigured(): boolean {
  return isWebTill || (realAgent.status?.staff?.count ?? 0) > 0;
}

function signedInRole(): string | null | undefined {
  return isWebTill ? webTillRole()() : currentOperator()?.role;
}

/** Who practises tries out everything. */
const hasEveryRight = () => practising() || !staffConfigured();

export function tillPermission(permission: PermissionId): "yes" | "approve" | "no" {
  const role = signedInRole();
  if (!role || hasEveryRight()) return "yes";
  return permissionFor(agentStore.catalog?.hq?.till_roles, role, permission);
}

export function isManager(): boolean {
  if (hasEveryRight()) return true;
  const role = signedInRole();
  return role ? roleTier(agentStore.catalog?.hq?.till_roles, role) === "manager" : false;
}
