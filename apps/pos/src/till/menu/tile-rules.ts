// What a tile says, and what a press on it leads to.
import {
  activePriceLists,
  awaitedHours,
  type Catalog,
  currentLanguage,
  type Deal,
  daypartRefusal,
  hasChoices,
  hasValidDefaults,
  type PriceResult,
  type PricingContext,
  type Product,
  productAvailability,
  productPrice,
  startingSize,
  translate,
  translateLabel,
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

export interface Refusal {
  /** In place of the price. */
  text: string;
  /** Where that has no room. */
  least: string;
  /** The answer to a press. */
  message: string;
}

/** False once its dayparts have been deleted, or hold at no time. Its tile would refuse it for ever, as a scan does. */
function hasHours({ dayparts = [] }: Catalog, product: Product): boolean {
  return dayparts.some(({ id, from, to }) => from !== to && product.dayparts?.includes(id));
}

/** Why a product cannot be sold now, which is what a scan of it says. */
export function tileRefusal(
  catalog: Catalog,
  product: Product,
  marks: readonly string[],
  at: number,
): Refusal | undefined {
  const { reason } = productAvailability(catalog, product, marks);
  if (reason) {
    const text = translateLabel(reason);
    return { text, least: translate("Sold out"), message: `${product.name}: ${text}` };
  }
  const message = daypartRefusal(catalog, product, at);
  if (!message || !hasHours(catalog, product)) return undefined;
  const least = translate("Not available right now");
  return { text: awaitedHours(catalog, product, at)?.join(", ") || least, least, message };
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
