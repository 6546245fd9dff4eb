// Explodes a built line into the stock that it takes. Added toppings and options belong to the whole
// item: they are neither split between halves nor grossed up by the product's wastage.
import type { Catalog, RecipeUse } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { type LineItem, productSkusOf } from "../menu/line-item.ts";
import { pickedOption } from "../menu/modifiers.ts";
import { toppingIngredient } from "../menu/sold-out/needed-ingredients.ts";
import { clampLoss, forSize, productWastagePct } from "./wastage.ts";

/** Called once a contribution, so an ingredient may come several times. */
export type UsageReport = (code: string, qty: number, location?: string) => void;

interface Explosion {
  catalog: Catalog;
  multiplier: number;
  report: UsageReport;
  net: boolean;
}

const defaultToppingPortion = 30;

/** With `net`, the percentages of expected loss are left out. */
export function recipeUsage(
  catalog: Catalog,
  item: LineItem,
  multiplier: number,
  report: UsageReport,
  { net = false }: { net?: boolean } = {},
): void {
  explode(item, { catalog, multiplier, report, net });
}

function explode(item: LineItem, explosion: Explosion): void {
  if (item.kind === "fee") return;
  if (item.slots?.length) {
    for (const slot of item.slots) explode(slot, explosion);
    return;
  }
  reportRecipes(item, explosion);
  reportToppings(item, explosion);
  reportOptions(item, explosion);
}

function reportRecipes(item: LineItem, explosion: Explosion): void {
  const { catalog, multiplier, report, net } = explosion;
  const { products } = catalogIndex(catalog);
  const removed = new Set(item.remove?.map(({ code }) => toppingIngredient(catalog, code)));
  const skus = productSkusOf(item);
  const share = 1 / skus.length;
  for (const sku of skus) {
    const productFactor = grossUp(productWastagePct(catalog, sku, item.size));
    for (const use of products.get(sku)?.recipe?.uses ?? []) {
      if (removed.has(use.ingredient)) continue;
      const amount = amountOf(use, item);
      const qty = amount < 0 || net ? amount : withLoss(amount, use, explosion) * productFactor;
      report(use.ingredient, qty * multiplier * share, use.location);
    }
  }
}

function reportToppings(item: LineItem, explosion: Explosion): void {
  const { catalog, multiplier, report } = explosion;
  for (const { code } of item.add ?? []) {
    const topping = catalogIndex(catalog).toppings.get(code);
    if (!topping?.ingredient) continue;
    const portion = forSize(topping.portion, item.size) ?? defaultToppingPortion;
    report(topping.ingredient, portion * multiplier * lossFactor(topping.ingredient, undefined, explosion));
  }
}

function reportOptions(item: LineItem, explosion: Explosion): void {
  const { catalog, multiplier, report } = explosion;
  for (const pick of item.mods ?? []) {
    for (const use of pickedOption(catalog, pick)?.ingredients ?? []) {
      const amount = amountOf(use, item);
      const qty = amount < 0 ? amount : withLoss(amount, use, explosion);
      report(use.ingredient, qty * pick.qty * multiplier, use.location);
    }
  }
}

/** Below 0 when the recipe or option takes the ingredient away. */
function amountOf(use: RecipeUse, item: LineItem): number {
  return forSize(use.per_size, item.size) ?? use.qty ?? 0;
}

function withLoss(amount: number, use: RecipeUse, explosion: Explosion): number {
  return amount * lossFactor(use.ingredient, use.waste_pct, explosion) + (use.waste_qty ?? 0);
}

function lossFactor(code: string, overridePct: number | undefined, { catalog, net }: Explosion): number {
  if (net) return 1;
  return grossUp(overridePct ?? 100 - (catalogIndex(catalog).stockItems.get(code)?.yield_pct ?? 100));
}

function grossUp(lossPct: number): number {
  return 1 / (1 - clampLoss(lossPct) / 100);
}
