// From a line of the order back to the menu: its product, and the choices that built it.
import {
  catalogIndex,
  hasChoices,
  type LineInput,
  type LineItem,
  lineInputOf,
  type OrderLine,
  type Product,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";

/** Of a half-and-half pizza, the first half's. */
export function lineProduct({ item }: Pick<OrderLine, "item">): Product | undefined {
  const { catalog } = agentStore;
  return catalog ? catalogIndex(catalog).products.get(item.halves?.[0]?.sku ?? item.sku) : undefined;
}

/** Whether a builder has anything to change about it. */
export function lineEditable(line: Pick<OrderLine, "item">): boolean {
  const { catalog } = agentStore;
  const product = lineProduct(line);
  if (!catalog || !product || line.item.kind === "deal" || line.item.kind === "fee") return false;
  return hasChoices(catalog, product);
}

export function lineFromConfig(item: LineItem): LineInput {
  return lineInputOf(requireCatalog(), item);
}
