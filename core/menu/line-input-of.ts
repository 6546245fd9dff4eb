// A stored line back as the input that built it: for editing it, repeating it, or moving it into a deal.
// A line keeps no trace of a group that was emptied, so the markers are put back here; without them
// a declined default, the milk in a black coffee, would return.
import type { Catalog } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { nonEmpty } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { type LineInput, type LineItem, type OptionPick, productSkusOf } from "./line-item.ts";
import { extrasPrice } from "./line-price.ts";
import { emptyGroupMarker, modifierGroupsFor } from "./modifiers.ts";
import { mergePicks, pickToSend } from "./option-picks.ts";

function picksOf(catalog: Catalog, item: LineItem): OptionPick[] {
  const picks = mergePicks(item.mods ?? []).map(pickToSend);
  const products = productSkusOf(item).flatMap((sku) => catalogIndex(catalog).products.get(sku) ?? []);
  const emptied = modifierGroupsFor(catalog, products).filter(
    (group) => group.min < 1 && !picks.some((pick) => pick.group === group.id),
  );
  return [...picks, ...emptied.map(emptyGroupMarker)];
}

export function lineInputOf(catalog: Catalog, item: LineItem): LineInput {
  if (item.kind === "deal") {
    const slots = (item.slots ?? []).map((slot) => lineInputOf(catalog, slot));
    return { sku: item.sku, deal: { id: item.sku, slots } };
  }
  const halves = nonEmpty(item.halves?.map(({ sku }) => sku));
  return omitAbsent<LineInput>({
    sku: halves?.[0] ?? item.sku,
    size: item.size,
    base: item.base,
    halves,
    add: nonEmpty(item.add?.map(({ code }) => code)),
    remove: nonEmpty(item.remove?.map(({ code }) => code)),
    mods: nonEmpty(picksOf(catalog, item)),
    price: item.open_price ? item.unit_price - extrasPrice(catalog, item) : undefined,
  });
}
