// What a tile says, and what a press on it leads to.
import {
  activePriceLists,
  type Catalog,
  currentLanguage,
  type Deal,
  hasChoices,
  hasValidDefaults,
  type PriceResult,
  type PricingContext,
  type Product,
  productPrice,
  startingSize,
  translate,
} from "#core";

export function tilePrice(
  catalog: Catalog,
  product: Product,
  context: PricingContext,
): PriceResult | undefined {
  const size = startingSize(catalog, product);
  if (size === undefined && typeof product.price !== "number") return undefined;
  return productPrice(catalog, product, size, context);
}

/** The sheet that must ask something first; nothing when one tap adds the product. */
export function sheetBeforeAdding(
  catalog: Catalog,
  product: Product,
): "pizza" | "price" | "options" | undefined {
  if (product.kind === "pizza") return "pizza";
  if (product.open_price) return "price";
  return hasChoices(catalog, product) && !hasValidDefaults(catalog, product) ? "options" : undefined;
}

function dayInitials(days: readonly number[]): string {
  const initials = [
    translate("S|Sunday"),
    translate("M|Monday"),
    translate("T|Tuesday"),
    translate("W|Wednesday"),
    translate("T|Thursday"),
    translate("F|Friday"),
    translate("S|Saturday"),
  ];
  // Other languages need more than one letter a day, or would join their letters into a word.
  return days.map((day) => initials[day]).join(currentLanguage() === "en" ? "" : " ");
}

export function dealWindowText({ when }: Pick<Deal, "when">): string {
  const { days = [], from = "", to = "" } = when ?? {};
  const workingWeek = days.length === 5 && days.every((day) => day >= 1 && day <= 5);
  const daysText = workingWeek ? translate("Mon–Fri") : dayInitials(days);
  return `${daysText} ${from || to ? `${from}–${to}` : ""}`.trim();
}

/** The price list in force. Its name can be of any length; until when it holds is what the guest asks. */
export function priceListWords(
  catalog: Catalog,
  context: PricingContext,
): [name: string, until: string] | undefined {
  const [list] = activePriceLists(catalog, context);
  if (!list) return undefined;
  const { name, from, to } = list;
  return [name, to && to !== from ? translate(" until {to}", { to }) : translate(" today")];
}
