// The ways to pay, in the order of their keys, and the apps that a QR code can be paid with.
import { type QrApp, translate } from "#core";
import type { ViewProps } from "#frame/screens.ts";

const payMethodIds = ["wallet", "cash", "card", "qr", "voucher", "account"] as const;
export type PayMethod = (typeof payMethodIds)[number];

interface PayMethodRow {
  label: () => string;
  /** The view that takes this payment by itself, with its own keys and without a tip. */
  view?: keyof ViewProps;
}

export const payMethods: Record<PayMethod, PayMethodRow> = {
  wallet: { label: () => translate("Wallet"), view: "WalletPay" },
  cash: { label: () => translate("Cash") },
  card: { label: () => translate("Card") },
  qr: { label: () => translate("QR code") },
  voucher: { label: () => translate("Voucher"), view: "VoucherPanel" },
  account: { label: () => translate("Account"), view: "AccountCharge" },
};

interface PaySetting {
  hasResident: boolean;
  hasAccounts: boolean;
  hasView: (view: keyof ViewProps) => boolean;
}

/** The first is the one that the dialog opens on. */
export function offeredPayMethods({ hasResident, hasAccounts, hasView }: PaySetting): PayMethod[] {
  return payMethodIds.filter((method) => {
    const { view } = payMethods[method];
    if (view && !hasView(view)) return false;
    return (method !== "wallet" || hasResident) && (method !== "account" || hasAccounts);
  });
}

export const qrAppLabels: Record<QrApp, string> = { snapscan: "SnapScan", zapper: "Zapper", other: "QR" };
