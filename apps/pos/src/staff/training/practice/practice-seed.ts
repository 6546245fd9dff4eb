// What a practice till starts with: an open day and drawer, and for some starts a sample order or two.
import {
  type Catalog,
  type CommandArgs,
  type CommandName,
  hasOptions,
  inventorySettings,
  type PracticeStart,
} from "#core";

interface SeedStep {
  name: CommandName;
  /** "$x" stands for the id of the order named x, "$due:x" for what is due on it. */
  args: CommandArgs;
  /** Names the order that the step opens. */
  as?: string;
}

/** Nobody clocks in to practise. Catalogues never change, so the rest is shared with the real one. */
export function practiceCatalog(catalog: Catalog): Catalog {
  const { hq } = catalog;
  if (!hq?.labour?.require_clock_in) return catalog;
  return { ...catalog, hq: { ...hq, labour: { ...hq.labour, require_clock_in: false } } };
}

/** Products that are rung up with one tap, of different categories where there are such. */
function pickSampleSkus(catalog: Catalog, n = 2): string[] {
  const eligible = catalog.products.filter(
    (product) =>
      product.kind === "item" &&
      typeof product.price === "number" &&
      product.price > 0 &&
      !product.channels?.length &&
      !hasOptions(catalog, product),
  );
  const categories = new Set<string | undefined>();
  const firstOfEach = eligible.filter(
    ({ category }) => !categories.has(category) && categories.add(category),
  );
  return [...new Set([...firstOfEach, ...eligible])].slice(0, n).map(({ sku }) => sku);
}

function sampleOrder(name: string, skus: readonly string[]): SeedStep[] {
  return [
    {
      name: "openOrder",
      args: { channel: "counter", service: "collection", payment_flow: "pay_first" },
      as: name,
    },
    ...skus.map((sku): SeedStep => ({ name: "addLine", args: { order_id: `$${name}`, line: { sku } } })),
  ];
}

export function practiceSeed(catalog: Catalog, start: PracticeStart, device: string): SeedStep[] {
  const steps: SeedStep[] = [
    { name: "openDay", args: {} },
    { name: "openShift", args: { float: inventorySettings(catalog).cash.default_float, drawer: device } },
  ];
  const skus = start === "pay" || start === "orders" ? pickSampleSkus(catalog) : [];
  if (skus.length === 0) return steps;
  if (start === "orders") {
    steps.push(
      ...sampleOrder("paid", skus.slice(0, 1)),
      {
        name: "addPayment",
        args: { order_id: "$paid", method: "cash", amount: "$due:paid", tendered: "$due:paid" },
      },
      { name: "closeOrder", args: { order_id: "$paid" } },
    );
  }
  return [...steps, ...sampleOrder("sample", skus)];
}
