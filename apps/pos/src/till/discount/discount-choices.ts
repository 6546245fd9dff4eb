// The discounts that the till has buttons for, and how a discount reads.
import {
  type Catalog,
  type DiscountReason,
  type DiscountView,
  discountPolicy,
  dotted,
  roundSums,
  translate,
} from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

export type DiscountSize = Pick<DiscountView, "kind" | "value">;

const discountReasons = (): readonly { id: DiscountReason; label: string }[] => [
  { id: "promo", label: translate("Promotion") },
  { id: "staff", label: translate("Staff meal") },
  { id: "complaint", label: translate("Goodwill") },
  { id: "manager", label: translate("Manager") },
  { id: "loyalty", label: translate("Loyalty") },
  { id: "voucher", label: translate("Voucher") },
  { id: "other", label: translate("Other") },
];

const discountPercents = [5, 10, 15, 20, 50, 100];
const discountAmounts = [1000, 2000, 5000];

export function discountSizes(): DiscountSize[] {
  return [
    ...discountPercents.map((value): DiscountSize => ({ kind: "percent", value })),
    ...roundSums(discountAmounts).map((value): DiscountSize => ({ kind: "amount", value })),
  ];
}

/** The agent refuses a reason that head office does not list. */
export function offeredReasons(catalog: Catalog): ReturnType<typeof discountReasons> {
  const { reasons } = discountPolicy(catalog);
  return discountReasons().filter(({ id }) => reasons.includes(id));
}

export function sizeLabel({ kind, value }: DiscountSize): string {
  return kind === "percent" ? `${value}%` : formatMoneyPlain(value);
}

/** With where it is from: its voucher, or the table that it was given to before a merge. */
export function discountLabel(discount: Omit<DiscountView, "order_id" | "discount_id">): string {
  const reason = discountReasons().find(({ id }) => id === discount.reason)?.label ?? discount.reason;
  const size = discount.kind === "percent" ? ` ${sizeLabel(discount)}` : "";
  return dotted(`${reason}${size}`, `−${formatMoneyPlain(discount.amount)}`, discount.note);
}
