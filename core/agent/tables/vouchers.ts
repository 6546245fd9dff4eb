// Head office keeps the register of vouchers, so the agent asks it round the model's commands: before one is
// redeemed, and after an order with gift vouchers is paid. No wait for head office holds up the agent's turns.
import { roundedArg, textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { ulid } from "../../events/ulid.ts";
import { translate } from "../../i18n/translate.ts";
import { type DerivedOrder, isFinished } from "../../orders/derived-order.ts";
import { lineValue } from "../../orders/order-lines.ts";
import type { CommandResult, ResultOf, UncheckedVoucher } from "../../protocol/commands/index.ts";
import { normaliseVoucherCode } from "../../sales/vouchers/voucher-code.ts";
import { holdsRedemption } from "../../sales/vouchers/voucher-commands.ts";
import { subtotalLessGifts, unissuedGiftLines, voucherPayable } from "../../sales/vouchers/voucher-lines.ts";
import { BoundedMap } from "../../values/bounded-map.ts";
import { isRecord, type UnknownRecord } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import { askHeadOffice, type HeadOffice, tryHeadOffice } from "../head-office.ts";
import { readCheckedVoucher, readRedeemedVoucher } from "../head-office-answers.ts";
import { heldOrder, namedOrder } from "../named-order.ts";
import type { PageAgent } from "../page-agent.ts";
import { requireRecording } from "../record-drafts.ts";
import { type CommandRequest, runCommand } from "../run-command.ts";
import { argsFromScreen } from "../screen-input.ts";
import { callerOf } from "../sessions.ts";
import type { CommandName } from "../till-commands.ts";
import { Pending, type PendingStorage } from "./pending.ts";

export interface VoucherTable extends AgentTable {
  /** Runs a paying command, then issues the gift vouchers of an order that is now paid. */
  runPaying(request: CommandRequest): Promise<CommandResult>;
  /** Takes up what a lost link or a restart has left undone. */
  reconnected(): void;
}

const checksKept = 100;

const isText = (value: unknown): value is string => typeof value === "string";

function codeArg(args: CommandArgs): string {
  const code = normaliseVoucherCode(textArg(args, "code") ?? "");
  if (!code) throw new CommandError(translate("Enter the voucher number"));
  return code;
}

export function voucherTable(
  agent: PageAgent,
  headOffice: HeadOffice,
  storage?: PendingStorage,
): VoucherTable {
  const issuing = new Set<string>();
  /** Order ids by redemption id: head office may have spent these vouchers, and no order shows them. */
  const inDoubt = new Pending(storage, "redemptions", isText);
  /** What a promotion asks to be spent, by its code: only the check is told. */
  const minSpends = new BoundedMap<string, number | undefined>(checksKept);
  /** The redemption ids whose request to head office is under way. */
  const redeeming = new Set<string>();
  const releasing = new Set<string>();
  /** Who took a payment for gift vouchers, by order id: a restart may come between the money and the codes. */
  const codesOwed = new Pending(storage, "gift_orders", isText);

  /** Gives whether head office answered. */
  async function release(redemption_id: string): Promise<boolean> {
    releasing.add(redemption_id);
    // A refusal counts as answered: only an unreachable head office leaves the redemption in doubt.
    const answered = await askHeadOffice(headOffice, "voucher.release", { redemption_id }).catch(() => true);
    releasing.delete(redemption_id);
    if (answered && !redeeming.has(redemption_id)) inDoubt.delete(redemption_id);
    return Boolean(answered);
  }

  function releaseUnbooked(isGivenUp: (order: DerivedOrder) => boolean): Promise<boolean>[] {
    const releases: Promise<boolean>[] = [];
    for (const [redemptionId, orderId] of inDoubt.entries()) {
      if (redeeming.has(redemptionId) || releasing.has(redemptionId)) continue;
      const order = heldOrder(agent, orderId);
      if (order && holdsRedemption(order, redemptionId)) inDoubt.delete(redemptionId);
      else if (order && isGivenUp(order)) releases.push(release(redemptionId));
    }
    return releases;
  }

  /** Until its order is over, the cashier may still try a redemption again or a manager accept it. */
  function releaseGivenUp(): void {
    releaseUnbooked(isFinished);
  }

  function lacksCodes(orderId: string): boolean {
    const order = heldOrder(agent, orderId);
    return order !== undefined && order.status !== "voided" && unissuedGiftLines(order).length > 0;
  }

  async function issueVouchers(paidFor: string, staff: string): Promise<void> {
    const order = heldOrder(agent, paidFor);
    if (!order || !lacksCodes(order.id)) return codesOwed.delete(paidFor);
    const order_id = order.id;
    if (order.due > 0 || issuing.has(order_id)) return;
    const lines = unissuedGiftLines(order).map((line) => ({
      line_id: line.line_id,
      amount: lineValue(line),
    }));
    issuing.add(order_id);
    const answer = await tryHeadOffice(headOffice, "voucher.issue", { order_id, lines, staff });
    const args = { order_id, codes: isRecord(answer?.codes) ? answer.codes : {} };
    // The payment stands whatever becomes of this, and the next paying command or welcome tries again.
    await Promise.allSettled([runCommand(agent, { name: "issueVouchers", args, staff, origin: "agent" })]);
    issuing.delete(order_id);
    if (!lacksCodes(order_id)) codesOwed.delete(paidFor);
  }

  async function runPaying(request: CommandRequest): Promise<CommandResult> {
    const staff = request.staff ?? callerOf(agent, request.args).staff;
    const orderId = textArg(request.args, "order_id");
    if (orderId && lacksCodes(orderId)) void codesOwed.set(orderId, staff);
    const result = await runCommand(agent, request);
    if (result.order_id) await issueVouchers(result.order_id, staff);
    return result;
  }

  async function checkVoucher(args: CommandArgs): Promise<ResultOf<"checkVoucher">> {
    const code = codeArg(args);
    const order = heldOrder(agent, textArg(args, "order_id"));
    const subtotal = order && subtotalLessGifts(order);
    // Redemptions in doubt are released first, or the check would call the guest's voucher "already used".
    const released = await Promise.all(releaseUnbooked(() => true));
    if (released.includes(false)) return { offline: true, code };
    const answer = await askHeadOffice(headOffice, "voucher.check", { code, subtotal });
    const voucher = answer && readCheckedVoucher(answer, code);
    if (voucher) minSpends.set(code, voucher.min_spend);
    return voucher ?? { offline: true, code };
  }

  async function redeemVoucher(sent: CommandArgs): Promise<ResultOf<"redeemVoucher">> {
    const name = "redeemVoucher";
    // What would be refused anyway must not spend the voucher first.
    requireRecording(agent);
    const args = argsFromScreen(name, sent);
    const order = namedOrder(agent, args);
    const ids = {
      code: codeArg(args),
      redemption_id: textArg(args, "redemption_id") ?? ulid(agent.now(), agent.random),
    };
    const unchecked: UncheckedVoucher = { offline: true, ...ids };
    if (args.offline === true || !headOffice.connected()) {
      // With a kind, a manager has taken the customer's word for what the voucher is.
      return args.kind ? runPaying({ name, args, vouched: ids }) : unchecked;
    }

    const { redemption_id } = ids;
    const triedBefore = inDoubt.get(redemption_id) !== undefined;
    redeeming.add(redemption_id);
    try {
      // Stored first: the page may go while head office is spending the voucher.
      await inDoubt.set(redemption_id, order.id);
      const voucher = await askHeadOffice(headOffice, "voucher.redeem", {
        ...ids,
        order_id: order.id,
        amount: Math.min(voucherPayable(order), roundedArg(args, "amount") ?? Infinity),
        subtotal: subtotalLessGifts(order),
        customer: order.opened.customer?.id,
      }).catch((refusal) => {
        if (!triedBefore) inDoubt.delete(redemption_id);
        throw refusal;
      });
      return voucher ? await bookVoucher(args, ids, voucher) : unchecked;
    } finally {
      redeeming.delete(redemption_id);
      releaseGivenUp();
    }
  }

  async function bookVoucher(
    args: CommandArgs,
    ids: { code: string; redemption_id: string },
    voucher: UnknownRecord,
  ) {
    const { redemption_id } = ids;
    const { kind, amount, promo_kind, value } = voucher;
    try {
      const min_spend = minSpends.get(ids.code);
      const vouched = { ...ids, verified: true, kind, amount, promo_kind, value, min_spend };
      return {
        ...(await runPaying({ name: "redeemVoucher", args, vouched })),
        voucher: readRedeemedVoucher(voucher),
      };
    } catch (failure) {
      // A refused repeat must not give back what the first attempt has booked.
      const booked = holdsRedemption(namedOrder(agent, args), redemption_id);
      if (!booked) void release(redemption_id);
      throw failure;
    }
  }

  /** For a command after which an order may be paid up. */
  const paying = (name: CommandName) => (args: CommandArgs) => runPaying({ name, args });
  return {
    runPaying,
    handlers: {
      addPayment: paying("addPayment"),
      chargeAccount: paying("chargeAccount"),
      closeOrder: paying("closeOrder"),
      clearTable: paying("clearTable"),
      applyTablePayment: paying("applyTablePayment"),
      checkVoucher,
      redeemVoucher,
    },
    fold: releaseGivenUp,
    reconnected() {
      releaseGivenUp();
      for (const [orderId, staff] of codesOwed.entries()) void issueVouchers(orderId, staff);
    },
  };
}
