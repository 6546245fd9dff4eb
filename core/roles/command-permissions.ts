// Which permissions stand around which command. A command decides for itself when it needs a
// manager; its gate only says who may be that manager.
import type { CommandArgs } from "../commands/context.ts";
import type { AgentCommandName, ModelCommands } from "../protocol/commands/index.ts";
import { ownEntry } from "../values/records.ts";
import type { PermissionId } from "./permissions.ts";

interface CommandPermissions {
  /** Needed to run the command at all. */
  access?: PermissionId;
  /** Needed to approve it. */
  gate?: PermissionId;
}

type Rule = CommandPermissions | ((args: CommandArgs) => CommandPermissions);

/** Every command has a row, so that whoever adds one decides who may run it. */
const commandPermissions: Readonly<Record<keyof ModelCommands, Rule>> = {
  openOrder: { access: "sell" },
  applyDiscount: { gate: "discount" },
  overridePrice: { gate: "price_override" },
  setServiceCharge: { gate: "service_charge" },
  setAvailability: { access: "menu_86" },
  voidLine: { gate: "void_sent" },
  voidOrder: { gate: "void_order" },
  refundPayment: { gate: "refund" },
  correctTender: { gate: "tender_correct" },
  enterTip: { access: "sell", gate: "tender_correct" },
  moveTable: { access: "tables_move" },
  mergeTables: { access: "tables_move" },
  transferServer: { access: "server_transfer" },
  receiveOnAccount: { access: "account_payment" },
  chargeAccount: { gate: "account_over" },
  openDrawer: ({ reason }) => (reason === "float" || reason === "cash_up" ? {} : { access: "no_sale" }),
  openShift: { access: "shift_open" },
  cashMove: ({ kind }) => (kind === "pay_out" ? { gate: "pay_out" } : { access: "pay_in" }),
  countDrawer: { gate: "cash_variance" },
  closeDay: { access: "close_day", gate: "cash_variance" },
  submitCount: { access: "count", gate: "count_variance" },
  saveCountDraft: { access: "count" },
  receiveStock: { access: "receive", gate: "receive_mismatch" },
  returnStock: { access: "returns", gate: "returns" },
  recordWaste: { access: "waste", gate: "waste_over" },
  makeBatch: { access: "make_batch", gate: "waste_over" },
  portionStock: { access: "portion", gate: "waste_over" },
  moveStock: { access: "moves" },
  transferStock: { access: "transfers" },
  editPunch: { gate: "clock_fix" },
  changeRoster: { gate: "roster_change" },
  requestLeave: { gate: "roster_change" },
  clockIn: { gate: "clock_off_roster" },
  autoClockOut: ({ mode }) => (mode === "roster_end" ? {} : { access: "close_day" }),
  addGiftVoucher: { access: "sell" },
  redeemVoucher: { gate: "voucher_offline" },

  // Open to every role. Where one wants a manager, any manager will do.
  lockOrder: {},
  closeOrder: {},
  addLine: {},
  noteUpsell: {},
  removeDiscount: {},
  setCovers: {},
  printBill: {},
  clearTable: {},
  takeTableLock: {},
  sendOrder: {},
  fireCourse: {},
  bumpTicket: {},
  recallTicket: {},
  markOrderReady: {},
  markOrderCollected: {},
  addPayment: {},
  applyTablePayment: {},
  issueVouchers: {},
  ingestAggregatorOrder: {},
  setAggregatorStatus: {},
  setDeliveryStatus: {},
  bookMeal: {},
  cancelMealBooking: {},
  collectMeal: {},
  noShowMeal: {},
  openDay: {},
  clockOut: {},
  startBreak: {},
  endBreak: {},
  recordTraining: {},
};

export function permissionsForCommand(command: AgentCommandName, args: CommandArgs = {}): CommandPermissions {
  const rule = ownEntry<Rule>(commandPermissions, command) ?? {};
  return typeof rule === "function" ? rule(args) : rule;
}
