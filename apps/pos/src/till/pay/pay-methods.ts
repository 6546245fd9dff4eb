// The ways to pay, in the order of their buttons.
import { translate } from "#core";

const payMethodIds = ["wallet", "cash", "card", "qr", "voucher", "account"] as const;
export type PayMethod = (typeof payMethodIds)[number];

export const payMethodLabels: Record<PayMethod, string> = {
  wallet: translate("Wallet"),
  cash: translate("Cash"),
  card: translate("Card"),
  qr: translate("QR code"),
  voucher: translate("Voucher"),
  account: translate("Account"),
};

export function takesTip(method: PayMethod): boolean {
  return method === "cash" || method === "card" || method === "qr";
}

/** For a way to pay that takes the payment by itself, with its own buttons and without a tip. */
export interface PayPanelProps {
  orderId: string;
  /** The most that it should take now. */
  amount: () => number;
  /** Whose share that is, when the bill is split by seat. */
  seat?: () => number | undefined;
  onPaid: (amount: number, dueBefore: number) => void;
}

interface PaySetting {
  hasResident: boolean;
  hasAccounts: boolean;
}

/** The first is the one that the dialog opens on. */
export function offeredPayMethods({ hasResident, hasAccounts }: PaySetting): PayMethod[] {
  return payMethodIds.filter(
    (method) => (method !== "wallet" || hasResident) && (method !== "account" || hasAccounts),
  );
}
