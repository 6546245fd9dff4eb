// What a role answers to a permission. Head office's role list replaces the built-in one whole, and whatever
// it leaves out gets the stricter answer.
import type { PermissionAnswer, Role } from "../catalog/hq-settings.ts";
import { ownEntry } from "../values/records.ts";
import { type BuiltInRoleId, type PermissionId, permissions } from "./permissions.ts";

export interface StaffMember {
  id: string;
  name: string;
  role: string;
}

type RoleTier = "manager" | "cashier";

function builtInRole(id: BuiltInRoleId, name: string): Role {
  const perms = Object.fromEntries(permissions.map((permission) => [permission.id, permission[id]]));
  return { id, name, perms, builtin: true };
}

const builtInCashier = builtInRole("cashier", "Cashier");

export const builtInRoles: readonly Role[] = [
  builtInCashier,
  builtInRole("supervisor", "Supervisor"),
  builtInRole("manager", "Manager"),
];

export function permissionFor(
  roles: readonly Role[] | undefined,
  roleId: string | undefined,
  permission: string,
): PermissionAnswer {
  const list = roles?.length ? roles : builtInRoles;
  const role =
    list.find(({ id }) => id === roleId) ?? list.find(({ id }) => id === "cashier") ?? builtInCashier;
  return ownEntry(role.perms, permission) ?? "approve";
}

export function roleTier(roles: readonly Role[] | undefined, roleId: string | undefined): RoleTier {
  const mayDoEverything = () => permissions.every(({ id }) => permissionFor(roles, roleId, id) === "yes");
  return roleId === "manager" || mayDoEverything() ? "manager" : "cashier";
}

/** Without a permission to ask for, whoever may do something that a cashier may not. */
export function mayApprove(
  roles: readonly Role[] | undefined,
  roleId: string,
  permission?: PermissionId,
): boolean {
  const may = (role: string, id: PermissionId) => permissionFor(roles, role, id) === "yes";
  if (permission) return may(roleId, permission);
  return (
    roleTier(roles, roleId) === "manager" ||
    permissions.some(({ id }) => may(roleId, id) && !may("cashier", id))
  );
}
