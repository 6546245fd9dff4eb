// The headings that head office has given its stock and its menu. Long lists stand under them.
import {
  catalogIndex,
  currentLanguage,
  dotted,
  groupBy,
  ownEntry,
  type Product,
  type StockItem,
  translate,
} from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";

export interface ItemGroup<T> {
  name: string;
  items: T[];
}

const storageAreaNames = (): Record<string, string> => ({
  walkin: translate("Walk-in fridge"),
  freezer: translate("Freezer"),
  dry: translate("Dry store"),
  front: translate("Front of house"),
});

/** By storage area, in the order in which a count walks through them. */
export function areasOf(items: readonly StockItem[]): (ItemGroup<StockItem> & { key: string })[] {
  const known = requireCatalog().inventory?.areas ?? [];
  return [...groupBy(items, ({ area }) => area || "other")]
    .map(([key, items]) => {
      const place = known.findIndex(({ id }) => id === key);
      const name = known[place]?.name ?? ownEntry(storageAreaNames(), key) ?? translate("Other");
      return { key, name, items, place: place < 0 ? known.length : place };
    })
    .sort((a, b) => a.place - b.place);
}

/** For whoever looks for one of them: by name in each area. A store without areas has one group, without a name. */
export function stockGroups(items: readonly StockItem[]): ItemGroup<StockItem>[] {
  const areas = areasOf(items);
  // "Butter 2 kg" comes before "Butter 10 kg".
  const names = new Intl.Collator(currentLanguage(), { numeric: true });
  return areas.map(({ name, items }) => ({
    name: areas.length > 1 ? name : "",
    items: [...items].sort((a, b) => names.compare(a.name, b.name)),
  }));
}

/** As the menu has them: a category, and then what lies under it. */
export function menuGroups(products: readonly Product[]): ItemGroup<Product>[] {
  const { categories } = requireCatalog();
  const byId = catalogIndex(requireCatalog()).categories;
  const inCategory = groupBy(products, ({ category }) => category);
  const parentOf = (id: string) => byId.get(byId.get(id)?.parent ?? "");
  const placeOf = (id: string) =>
    categories.findIndex((category) => category.id === (parentOf(id)?.id ?? id));
  const known = categories.map(({ id }) => id).sort((a, b) => placeOf(a) - placeOf(b));
  return [...new Set([...known, ...inCategory.keys()])].flatMap((key) => {
    const items = inCategory.get(key);
    const name = dotted(parentOf(key)?.name, byId.get(key)?.name) || translate("Other");
    return items ? { name, items } : [];
  });
}
