// What a role can be allowed, and what the three built-in roles answer.
// The ids stand in the role lists that head office publishes.

type PermissionGroup = "selling" | "voids" | "tables" | "accounts" | "cash" | "stock" | "staff" | "reports";
/**
 * The names serve both as the `from` value of a row and as the keys under which a permission keeps
 * its answers, which roles.ts reads as `permission[id]`. Another role would need its own key in
 * the map below, since the ranking is spelled out there and not computed.
 */
export type BuiltInRoleId = "cashier" | "supervisor" | "manager";

/** The lowest built-in role that needs no approval. */
type Row = readonly [id: string, group: PermissionGroup, label: string, from: BuiltInRoleId, hint?: string];

// biome-ignore format: one row a line
const table = [
  ["sell", "selling", "Take orders and payments", "cashier"],
  ["discount", "selling", "Discounts over the brand limit", "supervisor", "Smaller discounts are always allowed"],
  ["price_override", "selling", "Price changes over the limit", "supervisor"],
  ["service_charge", "selling", "Remove or change the service charge", "supervisor"],
  ["menu_86", "selling", "Mark items sold out", "supervisor"],
  ["voucher_offline", "selling", "Accept a voucher that cannot be checked online", "manager", "Recorded as unchecked; head office sees it if it was not valid"],
  ["void_sent", "voids", "Void items the kitchen already has", "supervisor", "Items not yet sent can always be removed"],
  ["void_order", "voids", "Void a whole order", "manager", "Once anything on it was sent or paid"],
  ["refund", "voids", "Refunds", "manager"],
  ["tender_correct", "voids", "Correct how a sale was paid", "manager", "Cash marked as card, and the like"],
  ["tables_move", "tables", "Move and merge tables", "cashier"],
  ["server_transfer", "tables", "Hand tables to another server", "supervisor"],
  ["account_payment", "accounts", "Take payments on accounts", "cashier"],
  ["account_over", "accounts", "Charge an account over its limit", "manager"],
  ["no_sale", "cash", "Open the drawer without a sale", "manager", "Recorded with who opened it and who approved"],
  ["shift_open", "cash", "Open a cash drawer shift", "cashier"],
  ["pay_in", "cash", "Pay-ins and cash drops", "cashier"],
  ["pay_out", "cash", "Cash pay-outs over the limit", "supervisor", "The limit is under Stock and cash, Count settings"],
  ["cash_variance", "cash", "Accept a cash-up difference", "manager", "Also closing the day with a drawer not cashed up"],
  ["close_day", "cash", "Close the trading day", "cashier"],
  ["stock_access", "stock", "Open Stock and cash", "supervisor"],
  ["count", "stock", "Do stock counts", "cashier", "Including saving drafts"],
  ["count_variance", "stock", "Accept big count differences", "manager", "Over the Count settings threshold"],
  ["receive", "stock", "Receive deliveries", "cashier"],
  ["receive_mismatch", "stock", "Accept an invoice that does not add up", "manager"],
  ["returns", "stock", "Return stock to a supplier", "supervisor"],
  ["waste", "stock", "Record wastage", "cashier"],
  ["make_batch", "stock", "Make batches (prep)", "cashier"],
  ["portion", "stock", "Cut bulk stock into portions", "cashier"],
  ["waste_over", "stock", "Wastage, batch or portioning loss over the limit", "manager"],
  ["moves", "stock", "Move stock between locations", "cashier"],
  ["transfers", "stock", "Send stock to another store", "supervisor"],
  ["clock_fix", "staff", "Fix clock-in times", "supervisor"],
  ["roster_change", "staff", "Swap shifts, mark someone absent or sick, log leave", "supervisor"],
  ["clock_off_roster", "staff", "Let someone clock in off the roster", "supervisor"],
  ["order_history", "reports", "See past orders", "cashier"],
] as const satisfies readonly Row[];

/**
 * The union is read off the first column, so a new row adds its id by itself, and removing one
 * makes the compiler point at code that still names it. This works because the table is `as const`
 * and merely checked with `satisfies`; annotating it as `Row[]` would widen every id to `string`.
 */
export type PermissionId = (typeof table)[number][0];

/**
 * A row spread out into one answer for each built-in role. The type has no "no": the flat refusal
 * that guardCommand also handles has to come from a role list passed in.
 */
interface Permission extends Record<BuiltInRoleId, "yes" | "approve"> {
  id: PermissionId;
  group: PermissionGroup;
  label: string;
  hint?: string;
}

/**
 * The role in `from` and those above it answer "yes", those below it "approve". So "discount",
 * from supervisor, gives approve, yes, yes, and "refund", from manager, gives approve, approve,
 * yes. A row without a hint gets no `hint` key at all, rather than one set to undefined.
 */
export const permissions: readonly Permission[] = table.map(([id, group, label, from, hint]) => ({
  id,
  group,
  label,
  cashier: from === "cashier" ? "yes" : "approve",
  supervisor: from === "manager" ? "approve" : "yes",
  manager: "yes",
  ...(hint && { hint }),
}));

/**
 * Accepts any string, and an id without a row comes back unchanged, so the caller still has text
 * to show.
 */
export function permissionLabel(id: string): string {
  return permissions.find((permission) => permission.id === id)?.label ?? id;
}
