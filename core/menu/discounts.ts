// A discount is stored as its request. What it takes off is worked out here each time the order is
// derived, against the lines as they are then.
import type { Catalog } from "../catalog/catalog.ts";
import type { DiscountPolicy } from "../catalog/hq-settings.ts";
import type { Payload } from "../events/payloads.ts";
import { type DiscountReason, discountReasons } from "../events/vocabulary.ts";
import { formatMoney } from "../formats/money.ts";
import type { DiscountView } from "../orders/derived-order.ts";
import { clamp, isFiniteNumber, sumBy } from "../values/numbers.ts";
import { compareText } from "../values/text.ts";
import { isMenuItem } from "./gift-item.ts";
import type { MenuLine } from "./line-item.ts";

type Discount = Payload<"DiscountApplied">;

/** The log also knows "deal", which is not for staff to give. */
const discountReasonCodes: readonly DiscountReason[] = discountReasons.filter((code) => code !== "deal");

/** A policy with its fallbacks filled in. An absent `max_pct` or `max_amount` sets no limit. */
interface DiscountRules {
  max_pct?: number;
  max_amount?: number;
  override_max_pct: number;
  reasons: readonly string[];
}

export const defaultDiscountPolicy: DiscountRules = {
  max_pct: 10,
  max_amount: 5000,
  override_max_pct: 10,
  reasons: discountReasonCodes,
};

export function discountPolicy(catalog: Catalog): DiscountRules {
  const published = catalog.hq?.discount_policy;
  if (!published) return defaultDiscountPolicy;
  return {
    ...published,
    override_max_pct: published.override_max_pct ?? defaultDiscountPolicy.override_max_pct,
    reasons: published.reasons ?? defaultDiscountPolicy.reasons,
  };
}

type DiscountLimits = Pick<DiscountPolicy, "max_pct" | "max_amount">;

/** Whether a discount that takes `amount` off `base` needs a manager. */
export function overDiscountLimit(
  policy: DiscountLimits,
  kind: Discount["kind"],
  value: number,
  amount: number,
  base: number,
): boolean {
  // Multiplied first: 7 / 100 × 100 is a hair above 7, and would call a manager at exactly the limit.
  const share = base > 0 ? (amount * 100) / base : 0;
  const pct = kind === "percent" ? value : share;
  return pct > (policy.max_pct ?? Infinity) || amount > (policy.max_amount ?? Infinity);
}

/** The refusal of a discount over the limit; it names only the limits that the policy sets. */
export function discountApprovalText({ max_pct, max_amount }: DiscountLimits): string {
  const limits: string[] = [];
  if (isFiniteNumber(max_pct)) limits.push(`${max_pct}%`);
  if (isFiniteNumber(max_amount)) limits.push(formatMoney(max_amount));
  return `Manager approval needed for a discount over ${limits.join(" or ")}`;
}

function amountOff({ kind, value }: Discount, base: number): number {
  const asked = Math.round(kind === "percent" ? (base * value) / 100 : value);
  return clamp(asked, 0, base);
}

function discountableValue({ item, qty, voided }: MenuLine): number {
  return voided || !isMenuItem(item) ? 0 : item.unit_price * qty;
}

/** Line discounts come off first, then order discounts off what is left; each kind in the order given. */
export function allocateDiscounts(
  lines: readonly MenuLine[],
  discounts: readonly Discount[],
): { views: DiscountView[]; total: number } {
  if (discounts.length === 0) return { views: [], total: 0 };
  const inOrder = [...discounts].sort((a, b) => compareText(a.discount_id, b.discount_id));
  const views: DiscountView[] = [];

  const leftOnLine = new Map<string | undefined, number>(
    lines.map((line) => [line.line_id, discountableValue(line)]),
  );
  for (const discount of inOrder.filter(({ scope }) => scope === "line")) {
    const base = leftOnLine.get(discount.line_id) ?? 0;
    const amount = amountOff(discount, base);
    leftOnLine.set(discount.line_id, base - amount);
    views.push({ ...discount, amount });
  }

  let leftOnOrder = sumBy(leftOnLine.values(), (left) => left);
  for (const discount of inOrder.filter(({ scope }) => scope === "order")) {
    const amount = amountOff(discount, leftOnOrder);
    leftOnOrder -= amount;
    views.push({ ...discount, amount });
  }
  return { views, total: sumBy(views, ({ amount }) => amount) };
}
