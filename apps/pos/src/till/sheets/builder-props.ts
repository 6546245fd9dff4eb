// What the pizza builder and the options sheet are given: a new item, or a line of the order to change.
import { catalogIndex } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import type { ItemBuilderProps } from "../builders/item-sheet.tsx";
import { changeLine } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";
import { currentOrder } from "../entry/order-entry.ts";
import { voidLineWithApproval } from "../entry/void-line.ts";
import type { TillSheet } from "./till-sheet.ts";

export function builderProps(
  { p, init, line }: TillSheet<"pizza" | "options">,
  onClose: () => void,
): ItemBuilderProps {
  const order = currentOrder();
  return {
    // A new menu may arrive while the sheet is open, and the item is charged by that.
    get product() {
      return catalogIndex(requireCatalog()).products.get(p.sku) ?? p;
    },
    initial: line ? lineFromConfig(line.item) : init,
    old: line?.item,
    onSave: line && ((input) => changeLine(line, input)),
    onRemove: order && line && (() => voidLineWithApproval(order, line).then(onClose)),
    onClose,
  };
}
