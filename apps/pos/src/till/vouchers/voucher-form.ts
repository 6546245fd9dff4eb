// One voucher on its way onto an order: typed, checked at head office, then redeemed or, with head office out
// of reach, accepted by a manager. An answer belongs to the number that it was asked for, and goes with it.
import { batch, createSignal } from "solid-js";
import {
  type ArgsOf,
  type CheckedVoucher,
  isValidVoucherCode,
  normaliseVoucherCode,
  translate,
  typedCents,
  typedNumber,
  type UncheckedVoucher,
  voucherPayable,
} from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { createLatest } from "#ui/latest.ts";
import { toast } from "#ui/toasts.tsx";
import { allowedUnless, lowerTotalRefusal, noFoodAdded } from "../entry/lower-total.ts";
import type { SendOptions } from "../money/money-way.ts";
import { redemptions } from "../money/payments.ts";
import type { PayPanelProps } from "../pay/pay-methods.ts";

export interface VoucherPanelProps extends PayPanelProps {
  /** A promotion's discount is on the order. */
  onDone?: () => void;
}

/** What a manager takes an unchecked voucher for: money, or a discount in cents or per cent. */
export type OfflineKind = "gift" | "amount" | "percent";

/** NaN for an unreadable text. */
export function offlineWorth(kind: OfflineKind, text: string): number | undefined {
  return kind === "percent" ? typedNumber(text) : typedCents(text);
}

type Request = Omit<ArgsOf<"redeemVoucher">, "order_id">;

/** Longer than the agent waits for head office, so that "offline" is heard as an answer. */
const timeoutsMs = { check: 9000, redeem: 15_000, accept: 9000 };

export const voucherDigits = 12;

function hasBadCheckDigit(code: string): boolean {
  return code.length === voucherDigits && /^\d+$/.test(code) && !isValidVoucherCode(code);
}

export type VoucherForm = ReturnType<typeof createVoucherForm>;

export function createVoucherForm({ orderId, amount: wanted, seat, onPaid, onDone }: VoucherPanelProps) {
  const [typed, setTyped] = createSignal("");
  const [answer, setAnswer] = createSignal<CheckedVoucher | UncheckedVoucher>();
  const [checking, setChecking] = createSignal(false);
  const [typedAmount, setTypedAmount] = createSignal<number>();
  const checks = createLatest();
  const order = () => orderById(orderId);
  const code = () => normaliseVoucherCode(typed());
  const busy = () => redemptions.busy(orderId);

  function payable(): number {
    const shown = order();
    return shown ? Math.min(voucherPayable(shown), wanted()) : 0;
  }

  function type(text: string): void {
    checks.cancel();
    batch(() => {
      setTyped(text);
      setAnswer(undefined);
      setChecking(false);
    });
  }

  redemptions.tell(orderId, ({ kind, amount = 0 }, { due }) => {
    type("");
    if (kind === "gift") onPaid(amount, due);
    else onDone?.();
  });

  async function check(text = typed()): Promise<void> {
    const asked = normaliseVoucherCode(text);
    if (!asked || busy()) return;
    type(asked);
    if (hasBadCheckDigit(asked)) return;
    const isLatest = checks.begin();
    setChecking(true);
    const done = await run(
      "checkVoucher",
      { code: asked, order_id: orderId },
      { timeoutMs: timeoutsMs.check, onFailure: (refusal) => isLatest() && toast(refusal, "err") },
    );
    if (!isLatest()) return;
    batch(() => {
      setChecking(false);
      if (!done) return;
      const voucher = { ...done.result, code: done.result.code || asked };
      setAnswer(voucher);
      if (!voucher.offline) setTypedAmount(Math.min(voucher.balance ?? 0, payable()));
    });
  }

  const refusal = () => lowerTotalRefusal({ id: orderId });

  /** Why a gift voucher cannot pay now. */
  function giftRefusal(): string | undefined {
    if (payable() > 0) return undefined;
    return translate("Nothing on this order that a voucher can pay{x}.", {
      x: wanted() > 0 ? translate(" (a voucher cannot buy a gift voucher)") : "",
    });
  }

  async function send(request: Request, options: SendOptions<"redeemVoucher">): Promise<void> {
    const { allowed = allowedUnless(refusal) } = options;
    if (!allowed()) return;
    // Head office ties an id to the voucher that it was first sent with.
    if (redemptions.of(orderId)?.args.code !== request.code) redemptions.drop(orderId);

    const sent = { ...request, order_id: orderId, seat: seat?.() };
    const result = await redemptions.send(sent, { ...options, allowed });
    if (result?.offline) setAnswer({ ...result, code: request.code });
  }

  /** What a gift voucher is about to pay. */
  const share = ({ balance = 0 }: CheckedVoucher) => Math.min(typedAmount() || 0, payable(), balance);

  return {
    orderId,
    typed,
    type,
    answer,
    typedAmount,
    setTypedAmount,
    payable,
    share,
    check,
    checking,
    redeeming: busy,
    giftRefusal,
    badCheckDigit: () => hasBadCheckDigit(code()),
    mayCheck: () => code() !== "" && !hasBadCheckDigit(code()) && !busy(),

    redeem(voucher: CheckedVoucher): Promise<void> {
      const { code, kind } = voucher;
      const amount = kind === "gift" ? share(voucher) : undefined;
      return send({ code, amount }, { timeoutMs: timeoutsMs.redeem });
    },

    async accept({ code, redemption_id }: UncheckedVoucher, kind: OfflineKind, worth: string): Promise<void> {
      const value = offlineWorth(kind, worth) || 0;
      if (value <= 0) return toast(translate("Enter what the voucher is worth"), "err");
      const refusals = { gift: giftRefusal, percent: noFoodAdded({ id: orderId }), amount: () => undefined };
      const allowed = allowedUnless(() => refusal() ?? refusals[kind]());
      const approval = await askManager(
        translate(
          "No internet: the voucher can't be checked. A manager accepts it; head office checks it later.",
        ),
        { permission: "voucher_offline", allowed },
      );
      if (!approval) return;
      // Read now: somebody may have paid a part while the manager was fetched.
      const claim =
        kind === "gift"
          ? { kind, amount: Math.min(value, payable()) }
          : { kind: "promo" as const, promo_kind: kind, value };
      await send(
        { code, offline: true, ...claim, approved_by: approval.name },
        { id: redemption_id, timeoutMs: timeoutsMs.accept, allowed },
      );
    },
  };
}
