// Building a line must cost the same from a supermarket of a menu as from a snack bar's. The lines are of
// the last products and option groups, which a search through the lists would reach last.
import { buildItem, type Catalog, type LineInput, type ModifierGroup, type Product } from "#core";
import { testCatalog } from "#core/testing";
import { compare, repeated } from "./measure.ts";

function catalogOf(productCount: number, groupCount: number): Catalog {
  const { products, modifier_groups: groups = [] } = testCatalog();
  const moreGroups = Array.from(
    { length: groupCount - groups.length },
    (_, n): ModifierGroup => ({
      id: `G${n}`,
      name: `Group ${n}`,
      min: 0,
      max: 1,
      options: [{ id: "o", name: "O" }],
    }),
  );
  const moreProducts = Array.from(
    { length: productCount - products.length },
    (_, n): Product => ({
      sku: `P${n}`,
      name: `Product ${n}`,
      category: "sides",
      kind: "item",
      price: 1000 + n,
      modifier_groups: [`G${n % moreGroups.length}`],
    }),
  );
  return testCatalog({
    products: [...moreProducts, ...products],
    modifier_groups: [...moreGroups, ...groups],
  });
}

const burger = { sku: "BURGER", remove: ["ONION"], mods: [{ group: "extras", option: "egg", qty: 2 }] };

const lines: Record<string, LineInput> = {
  "an item with options": burger,
  "a half-and-half pizza": { sku: "MARG", halves: ["MARG", "HAWAII"], base: "thin", add: ["HAM"] },
  "a deal": { sku: "MEAL", deal: { id: "MEAL", slots: [burger, { sku: "COFFEE" }] } },
};

export default async function* () {
  const large = catalogOf(1500, 60);
  const small = catalogOf(30, 5);
  const context = { at: Date.UTC(2026, 2, 14, 17, 30), channel: "counter" };
  for (const [name, input] of Object.entries(lines)) {
    yield compare(
      repeated(`${name} from 1,500 products`, () => buildItem(large, input, context)),
      repeated("from 30", () => buildItem(small, input, context)),
      { atMost: 1.5 },
    );
  }
}
