// The attempts of the panels that take a payment by themselves. They stand here, apart from the panels'
// code, because the pay dialog must know of them before that code is loaded.
import { isRecord, isWholeNumber } from "#core";
import { createAttempts } from "./attempts.ts";

interface VoucherUse {
  code: string;
  dueBefore: number;
}

function isVoucherUse(stored: unknown): stored is VoucherUse {
  return isRecord(stored) && typeof stored.code === "string" && isWholeNumber(stored.dueBefore);
}

/** To customer accounts and to wallets. Each remembers what was due before it. */
export const accountCharges = createAttempts("chargeAccount", isWholeNumber, "posting_id");
export const redemptions = createAttempts("redeemVoucher", isVoucherUse, "redemption_id");

export function panelPaymentUnderWay(orderId: string): boolean {
  return [accountCharges, redemptions].some((attempts) => attempts.of(orderId)?.state === "sent");
}
