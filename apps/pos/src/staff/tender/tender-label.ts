// The name of a payment method in the books.
import { capitalised, type OrderPaymentMethod, ownEntry, translate } from "#core";

const labels = (): Record<OrderPaymentMethod, string> => ({
  cash: translate("Cash"),
  card: translate("Card"),
  qr: translate("QR"),
  voucher: translate("Voucher"),
  account: translate("Account"),
  aggregator: translate("Paid online"),
});

/** Also for a method that only a newer till knows. */
export function tenderLabel(method: string): string {
  return ownEntry(labels(), method) ?? capitalised(method);
}
