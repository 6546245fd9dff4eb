// A product's catalogue price, and the price lists laid over it: happy hours, lunch prices, delivery mark-ups.
// Store agents run the same arithmetic and must agree to the cent, so its order and rounding are fixed.
import type { Catalog, PriceList, PriceRule, Product } from "../catalog/catalog.ts";
import { scheduleHolds } from "../formats/daily-window.ts";
import { type StoreClock, storeClock } from "../formats/store-time.ts";
import { isFiniteNumber } from "../values/numbers.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import { MenuError } from "./menu-error.ts";
import { admits } from "./products.ts";

export interface PricingContext {
  /** Now, when absent. */
  at?: number;
  channel?: string;
  /** The device's clock counts when it is absent, or unknown to the platform. */
  tz?: string;
}

export interface PriceResult {
  price: number;
  /** Only when a list changed the price; `was` is the catalogue's. */
  list?: { id: string; name: string; was: number };
}

const timeOfDay = /^([01]\d|2[0-3]):[0-5]\d$/;

export function pricingContext(catalog: Catalog, channel: string, at: number): PricingContext {
  return omitAbsent({ at, channel, tz: catalog.hq?.timezone || undefined });
}

function productBasePrice(product: Product, size?: string): number {
  if (typeof product.price === "number") return product.price;
  const price = ownEntry(product.price, size ?? "");
  if (!isFiniteNumber(price)) throw new MenuError(`${product.name} has no size ${size ?? ""}`);
  return price;
}

function clockOf({ at = Date.now(), tz }: PricingContext): StoreClock {
  return storeClock(at, tz);
}

/** A caller that tests several lists reads the clock once, and passes it in. */
export function priceListActive(list: PriceList, context: PricingContext, clock = clockOf(context)): boolean {
  const { from = "", to = "", days, starts, ends } = list;
  if (list.off || !list.rules?.length || !timeOfDay.test(from) || !timeOfDay.test(to)) return false;
  if (context.channel && !admits<string>(list.channels, context.channel)) return false;
  const schedule = { from, to, days, start: starts, end: ends };
  return scheduleHolds(schedule, clock.date, clock.hm, { equalIsAllDay: true });
}

export function activePriceLists({ price_lists }: Catalog, context: PricingContext): PriceList[] {
  if (!price_lists?.length) return [];
  const clock = clockOf(context);
  return price_lists.filter((list) => priceListActive(list, context, clock));
}

function priceRuleMatches(rule: PriceRule, product: Product, size?: string): boolean {
  return (
    admits(rule.skus, product.sku) && admits(rule.categories, product.category) && admits(rule.sizes, size)
  );
}

/** Up to the next price with the wanted ending: step 100 and end 99 turn 452 into 499. */
function roundPriceUp(value: number, round?: PriceRule["round"]): number {
  const cents = Math.max(0, Math.round(value));
  if (!round || !(round.step > 0)) return cents;
  const { step } = round;
  const end = isFiniteNumber(round.end) ? Math.round(round.end) : 0;
  const shortOfEnding = (((end - cents) % step) + step) % step;
  return Math.round(cents + shortOfEnding);
}

export function priceRulePrice(rule: PriceRule, basePrice: number): number {
  const value = rule.price ?? basePrice * (1 + (rule.pct ?? 0) / 100) + (rule.amount ?? 0);
  return roundPriceUp(value, rule.round);
}

/** The first active list with a matching rule decides, even when that rule changes nothing. */
function applyPriceLists(
  catalog: Catalog,
  product: Product,
  size: string | undefined,
  basePrice: number,
  context?: PricingContext,
): PriceResult {
  if (!context || product.open_price) return { price: basePrice };
  for (const { id, name, rules } of activePriceLists(catalog, context)) {
    const rule = rules.find((candidate) => priceRuleMatches(candidate, product, size));
    if (!rule) continue;
    const price = priceRulePrice(rule, basePrice);
    return price === basePrice ? { price } : { price, list: { id, name, was: basePrice } };
  }
  return { price: basePrice };
}

/** What the product costs in this size at the moment and on the channel of the context. */
export function productPrice(
  catalog: Catalog,
  product: Product,
  size?: string,
  context?: PricingContext,
): PriceResult {
  return applyPriceLists(catalog, product, size, productBasePrice(product, size), context);
}
