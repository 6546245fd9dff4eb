// "Add an item": the stocked items that are not on the form yet.
import { createMemo } from "solid-js";
import { type Catalog, cachedPer, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Select } from "#ui/select.tsx";
import { stockGroups } from "../forms/groups.ts";

export const stockedOptions = cachedPer(({ ingredients }: Catalog) =>
  stockGroups(ingredients.filter((item) => !item.not_stocked)).flatMap(({ name: group, items }) =>
    items.map(({ code, name }) => ({ value: code, label: name, group })),
  ),
);

export interface StockItemPickerProps {
  exclude: readonly string[];
  onAdd: (code: string) => void;
  class?: string;
}

export function StockItemPicker(props: StockItemPickerProps) {
  // A typed quantity gives a new list of the same codes, for which a thousand options are not redrawn.
  const excluded = createMemo(() => new Set(props.exclude), undefined, {
    equals: (before, after) => before.size === after.size && [...after].every((code) => before.has(code)),
  });
  return (
    <Select
      class={props.class}
      label={translate("Add an item")}
      prompt={translate("Pick an item…")}
      options={stockedOptions(requireCatalog()).filter(({ value }) => !excluded().has(value))}
      onChange={(code) => props.onAdd(code)}
    />
  );
}
