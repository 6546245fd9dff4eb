// The permission guard that an agent puts around a command. The approver's name comes from the
// token, never from the screen; an operator who holds a command's gate approves it without a PIN.
import type { Role } from "../catalog/hq-settings.ts";
import type { CommandArgs } from "../commands/context.ts";
import type { EventDraft } from "../events/envelope.ts";
import type { ModelCommands } from "../protocol/commands/index.ts";
import { signedOutRefusal } from "../protocol/messages.ts";
import { DomainError } from "../values/domain-error.ts";
import { type ApprovalTokens, approvalForgotten, needsApproval } from "./approvals.ts";
import { permissionsForCommand } from "./command-permissions.ts";
import { type PermissionId, permissionLabel } from "./permissions.ts";
import { permissionFor, roleTier, type StaffMember } from "./roles.ts";

export class PermissionError extends DomainError {}

export interface GuardContext {
  /** A store without a staff list has no permissions. */
  people: readonly StaffMember[];
  roles?: readonly Role[];
  approvals: ApprovalTokens;
  /** The till requires a signed-in operator, so a mere name attributes nothing. */
  signedIn?: boolean;
}

export function guardCommand(
  command: keyof ModelCommands,
  args: CommandArgs,
  context: GuardContext,
  run: (args: CommandArgs) => EventDraft[],
): EventDraft[] {
  if (context.people.length === 0) return run(args);
  const { access, gate } = permissionsForCommand(command, args);
  const operator = findOperator(args, context);
  if (context.signedIn && access && !operator) throw new PermissionError(signedOutRefusal);

  const approver = findApprover(args, context);
  if (access && operator) requireAccess(context, access, operator, approver);
  if (gate && approver) requireApprover(context, gate, approver);
  // Reopening has no permission of its own, and any staff member's PIN gets a token.
  if (command === "openDay" && approver && roleTier(context.roles, approver.role) !== "manager") {
    throw cannotApprove(approver, "reopen a closed day");
  }

  const { approval: _token, operator_id: _operator, ...sent } = args;
  // Events name `staff` as who did it, so it is the person whose rights were checked. Only in a
  // training record may it be somebody else, the trainee.
  const attributed = operator && sent.staff !== undefined && command !== "recordTraining";
  const plain = attributed ? { ...sent, staff: operator.name } : sent;
  if (approver) return run({ ...plain, approved_by: approver.name });
  try {
    return run(plain);
  } catch (error) {
    if (!gate || !operator || !needsApproval(error)) throw error;
    const answer = permissionFor(context.roles, operator.role, gate);
    if (answer === "yes") return run({ ...plain, approved_by: operator.name });
    throw answer === "no" ? notAllowed(operator, gate) : error;
  }
}

export function findOperator(args: CommandArgs, { people, signedIn }: GuardContext): StaffMember | undefined {
  const byId = people.find(({ id }) => id === args.operator_id);
  return byId ?? (signedIn ? undefined : people.find(({ name }) => name === args.staff));
}

function findApprover(args: CommandArgs, { approvals }: GuardContext): StaffMember | undefined {
  if (args.approved_by === undefined) return undefined;
  const approver = approvals.get(args.approval);
  if (!approver) throw new PermissionError(approvalForgotten);
  return approver;
}

function requireAccess(
  context: GuardContext,
  access: PermissionId,
  operator: StaffMember,
  approver: StaffMember | undefined,
): void {
  const answer = permissionFor(context.roles, operator.role, access);
  if (answer === "yes") return;
  if (answer === "no") throw notAllowed(operator, access);
  if (!approver) throw new PermissionError(`Manager approval needed: ${inRefusal(access)}`);
  requireApprover(context, access, approver);
}

function requireApprover({ roles }: GuardContext, permission: PermissionId, approver: StaffMember): void {
  if (permissionFor(roles, approver.role, permission) !== "yes") {
    throw cannotApprove(approver, inRefusal(permission));
  }
}

function notAllowed({ name }: StaffMember, permission: PermissionId): PermissionError {
  return new PermissionError(`${name} isn't allowed to: ${inRefusal(permission)}`);
}

function cannotApprove({ name }: StaffMember, what: string): PermissionError {
  return new PermissionError(`${name} can't approve this: ${what}`);
}

function inRefusal(permission: PermissionId): string {
  return permissionLabel(permission).toLowerCase();
}
