// The ways to pay, in the order of their buttons.
import { isOneOf, tenderChoices, translate } from "#core";

const payMethodIds = ["wallet", ...tenderChoices, "account"] as const;
export type PayMethod = (typeof payMethodIds)[number];

export const payMethodLabels = (): Record<PayMethod, string> => ({
  wallet: translate("Wallet"),
  cash: translate("Cash"),
  card: translate("Card"),
  qr: translate("QR code"),
  voucher: translate("Voucher"),
  account: translate("Account"),
});

/** Their panels take the payment by themselves, with their own buttons and without a tip. */
const paidInPanel = ["wallet", "voucher", "account"] as const satisfies readonly PayMethod[];
/** What the dialog's own button takes. */
export type TakenMethod = Exclude<PayMethod, (typeof paidInPanel)[number]>;

export function takesTip(method: PayMethod): method is TakenMethod {
  return !isOneOf(paidInPanel, method);
}

/** For a panel that takes the payment by itself. */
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
