// What the pizza builder and the options sheet are given: a new item, or a line of the order to change.
import type { ItemBuilderProps } from "../builders/item-sheet.tsx";
import { changeLine, removeLine } from "../entry/add-line.ts";
import { lineFromConfig } from "../entry/line-product.ts";
import type { TillSheet } from "./till-sheet.ts";

export function builderProps(
  { p, init, line }: TillSheet<"pizza" | "options">,
  onClose: () => void,
): ItemBuilderProps {
  if (!line) return { product: p, initial: init, onClose };
  return {
    product: p,
    initial: lineFromConfig(line.item),
    onSave: (input) => changeLine(line, input),
    onRemove: () => removeLine(line).then(onClose),
    onClose,
  };
}
