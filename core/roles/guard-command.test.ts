import { describe, expect, it } from "vitest";
import type { Role } from "../catalog/hq-settings.ts";
import type { CommandArgs } from "../commands/context.ts";
import type { ModelCommands } from "../protocol/commands/index.ts";
import { ApprovalTokens } from "./approvals.ts";
import { type GuardContext, guardCommand } from "./guard-command.ts";
import { permissions } from "./permissions.ts";
import { builtInRoles, permissionFor, roleTier } from "./roles.ts";

const cas = { id: "1", name: "Cas", role: "cashier" };
const sue = { id: "2", name: "Sue", role: "supervisor" };
const max = { id: "3", name: "Max", role: "manager" };
const tia = { id: "4", name: "Tia", role: "trainee" };
const trainee: Role = { id: "trainee", name: "Trainee", perms: { sell: "no", discount: "no" } };
const approvals = new ApprovalTokens();
const context: GuardContext = { people: [cas, sue, max, tia], roles: [...builtInRoles, trainee], approvals };
const pinOf = (who: typeof cas) => ({ approved_by: "Somebody", approval: approvals.issue(who) });

/** Gives the arguments that the command ran on; it fails with `asks` as long as it has no approver. */
function guarded(
  command: keyof ModelCommands,
  args: CommandArgs,
  asks?: string,
  more: Partial<GuardContext> = {},
) {
  let received: CommandArgs | undefined;
  guardCommand(command, args, { ...context, ...more }, (given) => {
    if (asks && !given.approved_by) throw new Error(asks);
    received = given;
    return [];
  });
  return received;
}

describe("guardCommand", () => {
  const overLimit = "Manager approval needed for a discount";

  it.each<[keyof ModelCommands, CommandArgs, string | undefined, string]>([
    ["openOrder", { staff: "Tia" }, undefined, "Tia isn't allowed to: take orders and payments"],
    ["openOrder", { operator_id: "4", staff: "Max", ...pinOf(max) }, undefined, "Tia isn't allowed to"],
    [
      "openDrawer",
      { staff: "Cas", reason: "" },
      undefined,
      "Manager approval needed: open the drawer without a sale",
    ],
    ["openDrawer", { staff: "Cas", ...pinOf(sue) }, undefined, "Sue can't approve this: open the drawer"],
    ["refundPayment", pinOf(sue), undefined, "Sue can't approve this: refunds"],
    ["addLine", { approved_by: "" }, undefined, "Manager approval needed: enter the PIN again"],
    ["applyDiscount", { staff: "Cas" }, overLimit, overLimit],
    ["applyDiscount", { staff: "Tia" }, overLimit, "Tia isn't allowed to: discounts over the brand limit"],
    ["closeDay", { staff: "Max" }, "Cash up, or a manager approves closing.", "Cash up"],
    ["openDay", { staff: "Max" }, "A manager must approve reopening it", "A manager must approve"],
    ["openDay", pinOf(cas), undefined, "Cas can't approve this: reopen a closed day"],
  ])("refuses %s (%#)", (command, args, asks, refusal) => {
    expect(() => guarded(command, args, asks)).toThrow(refusal);
  });

  it("names the token's holder as approver, or the operator who holds the gate", () => {
    expect(guarded("openDay", { operator_id: "1", ...pinOf(max) })).toEqual({ approved_by: "Max" });
    expect(guarded("applyDiscount", { staff: "Sue" }, overLimit)?.approved_by).toBe("Sue");
    expect(guarded("submitCount", { operator_id: "2", staff: "Max" })).toEqual({ staff: "Sue" });
    expect(guarded("openDrawer", { staff: "Cas", reason: "float", approved_by: undefined })).toBeDefined();
  });

  it("accepts no bare name as a sign-in, and checks nothing in a store without staff", () => {
    const signedIn = { signedIn: true };
    expect(() => guarded("openOrder", { staff: "Max" }, undefined, signedIn)).toThrow(
      "Sign in on the till first",
    );
    const args = { approved_by: "Anyone", approval: "x", operator_id: "9" };
    expect(guarded("refundPayment", args, undefined, { people: [] })).toEqual(args);
  });
});

it("answers cautiously for what a role list leaves out", () => {
  const cashier: Role = { id: "cashier", name: "Cashier", perms: { refund: "yes" } };
  expect(permissionFor([trainee, cashier], "gone", "refund")).toBe("yes");
  expect(permissionFor([trainee], "gone", "sell")).toBe("yes");
  expect(permissionFor([trainee], "trainee", "constructor")).toBe("approve");
  const owner: Role = {
    id: "owner",
    name: "Owner",
    perms: Object.fromEntries(permissions.map(({ id }) => [id, "yes"])),
  };
  expect([roleTier([owner], "owner"), roleTier([], "supervisor")]).toEqual(["manager", "cashier"]);
});

it("lets a token lapse after three minutes", () => {
  let now = 0;
  const tokens = new ApprovalTokens(() => now);
  const token = tokens.issue(max);
  expect(token).toMatch(/^ap_[0-9a-f]{36}$/);
  now = 180_000;
  expect(tokens.get(token)).toBe(max);
  now++;
  expect(tokens.get(token)).toBeNull();
});
