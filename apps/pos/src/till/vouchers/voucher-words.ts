// What a voucher is worth, in the cashier's words.
import { type CheckedVoucher, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

export function voucherSummary({ kind, value, balance = 0, promo_kind, min_spend }: CheckedVoucher): string {
  const worth = formatMoneyPlain(value);
  if (kind === "gift") {
    return translate("Gift voucher · {R} left of {R2}", { R: formatMoneyPlain(balance), R2: worth });
  }
  return translate("Promo voucher · {x}{x2}", {
    x: promo_kind === "percent" ? translate("{value}% off", { value }) : translate("{R} off", { R: worth }),
    x2: min_spend ? translate(" when you spend {R}", { R: formatMoneyPlain(min_spend) }) : "",
  });
}

/** What follows the number. */
export function voucherDetails({ expires_at, customer }: CheckedVoucher): string {
  // Unlike `toISOString`, this gives null for what is no time.
  const day = expires_at ? new Date(expires_at).toJSON()?.slice(0, 10) : undefined;
  const validity = day ? translate(" · valid until {day}", { day }) : "";
  return customer?.name ? `${validity} · ${customer.name}` : validity;
}
