// Head office keeps the register of vouchers, so the agent asks it round the model's commands: before one is
// redeemed, and after an order with gift vouchers is paid. No wait for head office holds up the agent's turns.
import { roundedArg, textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { ulid } from "../../events/ulid.ts";
import { translate } from "../../i18n/translate.ts";
import { isFinished } from "../../orders/derived-order.ts";
import { lineValue } from "../../orders/order-lines.ts";
import type { CommandResult } from "../../protocol/commands/index.ts";
import { normaliseVoucherCode } from "../../sales/vouchers/voucher-code.ts";
import { holdsRedemption } from "../../sales/vouchers/voucher-commands.ts";
import { subtotalLessGifts, unissuedGiftLines, voucherPayable } from "../../sales/vouchers/voucher-lines.ts";
import { isRecord } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import { askHeadOffice, type HeadOffice, tryHeadOffice } from "../head-office.ts";
import { heldOrder, namedOrder } from "../named-order.ts";
import type { PageAgent } from "../page-agent.ts";
import { requireRecording } from "../record-drafts.ts";
import { type CommandRequest, runCommand } from "../run-command.ts";
import { argsFromScreen } from "../screen-input.ts";
import { callerOf } from "../sessions.ts";

/** After each of these an order may be paid up. */
const payingCommands = [
  "addPayment",
  "redeemVoucher",
  "chargeAccount",
  "closeOrder",
  "clearTable",
  "applyTablePayment",
];

export interface VoucherTable extends AgentTable {
  /** Runs a paying command, then issues the gift vouchers of an order that is now paid. */
  runPaying(request: CommandRequest): Promise<CommandResult>;
}

function codeArg(args: CommandArgs): string {
  const code = normaliseVoucherCode(textArg(args, "code") ?? "");
  if (!code) throw new CommandError(translate("Enter the voucher number"));
  return code;
}

export function voucherTable(agent: PageAgent, headOffice: HeadOffice): VoucherTable {
  const issuing = new Set<string>();
  /** Order ids by redemption id: head office may have spent these vouchers, and no order shows them. */
  const inDoubt = new Map<string, string>();

  async function release(redemption_id: string, orderId: string): Promise<void> {
    inDoubt.delete(redemption_id);
    // A refusal is an answer too.
    const answered = await askHeadOffice(headOffice, "voucher.release", { redemption_id }).catch(() => true);
    if (!answered) inDoubt.set(redemption_id, orderId);
  }

  /** Until its order is over, the cashier may still try a redemption again or a manager accept it. */
  function releaseGivenUp(): void {
    for (const [redemptionId, orderId] of inDoubt) {
      const order = heldOrder(agent, orderId);
      if (order && holdsRedemption(order, redemptionId)) inDoubt.delete(redemptionId);
      else if (order && isFinished(order)) void release(redemptionId, orderId);
    }
  }

  async function issueVouchers(order_id: string, staff: string): Promise<void> {
    const order = heldOrder(agent, order_id);
    if (!order || order.due > 0 || order.status === "voided" || issuing.has(order_id)) return;
    const lines = unissuedGiftLines(order).map((line) => ({
      line_id: line.line_id,
      amount: lineValue(line),
    }));
    if (lines.length === 0) return;
    issuing.add(order_id);
    const answer = await tryHeadOffice(headOffice, "voucher.issue", { order_id, lines, staff });
    const args = { order_id, codes: isRecord(answer?.codes) ? answer.codes : {} };
    // The payment stands whatever becomes of this, and the order's next paying command tries again.
    await Promise.allSettled([runCommand(agent, { name: "issueVouchers", args, staff, origin: "agent" })]);
    issuing.delete(order_id);
  }

  async function runPaying(request: CommandRequest): Promise<CommandResult> {
    const staff = request.staff ?? callerOf(agent, request.args).staff;
    const result = await runCommand(agent, request);
    if (result.order_id) await issueVouchers(result.order_id, staff);
    return result;
  }

  async function checkVoucher(args: CommandArgs) {
    const code = codeArg(args);
    const order = heldOrder(agent, textArg(args, "order_id"));
    const subtotal = order && subtotalLessGifts(order);
    return (await askHeadOffice(headOffice, "voucher.check", { code, subtotal })) ?? { offline: true, code };
  }

  async function redeemVoucher(sent: CommandArgs) {
    const name = "redeemVoucher";
    // What would be refused anyway must not spend the voucher first.
    requireRecording(agent);
    const args = argsFromScreen(name, sent);
    const order = namedOrder(agent, args);
    const ids = {
      code: codeArg(args),
      redemption_id: textArg(args, "redemption_id") ?? ulid(agent.now(), agent.random),
    };
    const unchecked = { offline: true, ...ids };
    if (args.offline === true || !headOffice.connected()) {
      // With a kind, a manager has taken the customer's word for what the voucher is.
      return args.kind ? runPaying({ name, args, vouched: ids }) : unchecked;
    }

    const voucher = await askHeadOffice(headOffice, "voucher.redeem", {
      ...ids,
      order_id: order.id,
      amount: Math.min(voucherPayable(order), roundedArg(args, "amount") ?? Infinity),
      subtotal: subtotalLessGifts(order),
      customer: order.opened.customer?.id,
    });
    const { redemption_id } = ids;
    if (!voucher) {
      inDoubt.set(redemption_id, order.id);
      return unchecked;
    }
    const { kind, amount, promo_kind, value } = voucher;
    try {
      const vouched = { ...ids, verified: true, kind, amount, promo_kind, value };
      return { ...(await runPaying({ name, args, vouched })), voucher };
    } catch (failure) {
      // A refused repeat must not give back what the first attempt has booked.
      const booked = holdsRedemption(namedOrder(agent, args), redemption_id);
      if (!booked) void release(redemption_id, order.id);
      throw failure;
    }
  }

  const paying = payingCommands.map((name) => [name, (args: CommandArgs) => runPaying({ name, args })]);
  return {
    runPaying,
    handlers: { ...Object.fromEntries(paying), checkVoucher, redeemVoucher },
    fold: releaseGivenUp,
  };
}
