// Prices that the cashier types, for a line or for an open-price product, and what is said about them.
import {
  type DerivedOrder,
  digitsOf,
  isWholeNumber,
  type OrderLine,
  ownEntry,
  type PriceChangeReason,
  type Product,
  roundTo,
  translate,
  typedCents,
  withPlainDigits,
} from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";

/** Forgives spaces, and what stands around the number: a currency sign, say. 0 without a digit. */
export function priceTextToCents(text: string): number {
  const figures = withPlainDigits(text).replace(/\s|^[^\d.,٫،-]+|[^\d.,٫،%]+$/g, "");
  return typedCents(`0${figures}`) ?? 0;
}

/** A text without a digit is no price: a stray letter must not give the item away. */
export function typedPrice(text: string): number | undefined {
  const cents = priceTextToCents(text);
  return digitsOf(text) !== "" && isWholeNumber(cents) ? cents : undefined;
}

const overrideReasonLabels = (): Record<PriceChangeReason, string> => ({
  market_price: translate("Market price"),
  price_match: translate("Price match"),
  wrong_price: translate("Wrong price on the menu"),
  damaged: translate("Damaged or short"),
  goodwill: translate("Goodwill"),
  other: translate("Other"),
});

/** A reason that only a newer till knows shows as it is. */
export function priceReasonLabel(reason: string): string {
  return ownEntry(overrideReasonLabels(), reason) ?? reason;
}

export function currentPriceText({ item, override }: OrderLine): string {
  const was =
    override &&
    translate(" (was {R}, {x})", {
      R: formatMoneyPlain(override.from),
      x: priceReasonLabel(override.reason),
    });
  return translate("Price {R} each{x}.", { R: formatMoneyPlain(item.unit_price), x: was ?? "" });
}

/** Why the line keeps its price; nothing when it can be changed. */
export function fixedPriceText(order: DerivedOrder, { item }: OrderLine): string | undefined {
  if (item.kind === "deal") return translate("A deal keeps its price; change the items in it.");
  const fixed = item.kind === "fee" || order.opened.payment_flow === "prepaid";
  return fixed ? translate("This line's price can't be changed here.") : undefined;
}

/** Measured from the line's first price. It only warns: the agent decides whether a manager is needed. */
export function priceChange(
  { item, override }: OrderLine,
  price: number | undefined,
  limit: number,
): { text: string; overLimit: boolean } | undefined {
  const base = override?.from ?? item.unit_price;
  if (base <= 0 || price === undefined) return undefined;
  const pct = roundTo((Math.abs(price - base) / base) * 100, 1);
  const overLimit = pct > limit;
  const direction = price < base ? translate("off|price") : translate("up");
  const warning =
    overLimit && !item.open_price ? translate(" · over {limit}%: a manager approves", { limit }) : "";
  return { text: `${pct}% ${direction}${warning}`, overLimit };
}

type PriceRange = Product["open_price"];

export function openPricePrompt({ min, max }: PriceRange = {}): string {
  const bounds: string[] = [];
  if (min !== undefined) bounds.push(translate("from {R}", { R: formatMoneyPlain(min) }));
  if (max !== undefined) bounds.push(translate("up to {R}", { R: formatMoneyPlain(max) }));
  return translate("Enter the price for this item{x}.", {
    x: bounds.length > 0 ? ` (${bounds.join(" ")})` : "",
  });
}

/** A blank text has neither. */
export function readOpenPrice(text: string, range: PriceRange): { price?: number; problem?: string } {
  if (text.trim() === "") return {};
  const price = typedPrice(text);
  if (price === undefined) return { problem: translate("Enter an amount") };
  const inRange = price >= (range?.min ?? 0) && price <= (range?.max ?? Infinity);
  return inRange ? { price } : { problem: translate("Outside the allowed range") };
}
