// Codes of the model that stand inside sentences: "Refund R10.00 cash". In English each reads as it is.
import { type OrderPaymentMethod, ownEntry, translate } from "#core";

const payments = (): Record<OrderPaymentMethod, string> => ({
  cash: translate("cash"),
  card: translate("card"),
  qr: translate("qr"),
  voucher: translate("voucher"),
  account: translate("account"),
  aggregator: translate("paid online"),
});

const words = (): Record<string, string> => ({
  ...payments(),
  declined: translate("declined"),
  cancelled: translate("cancelled"),
  unknown: translate("unknown"),
  absent: translate("absent"),
  sick: translate("sick"),
});

export function codeWord(code: string): string {
  return ownEntry(words(), code) ?? code;
}
