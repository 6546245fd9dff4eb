// "Add an item": the stocked items that are not on the form yet.
import { createMemo } from "solid-js";
import { type Catalog, cachedPer, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Select, type SelectOption } from "#ui/select.tsx";
import { stockGroups } from "../forms/groups.ts";
import { onHandAt } from "../forms/locations.ts";
import { ingredientByCode, qtyWithUnit } from "../forms/stock-items.ts";

export const stockedOptions = cachedPer(({ ingredients }: Catalog) =>
  stockGroups(ingredients.filter((item) => !item.not_stocked)).flatMap(({ name: group, items }) =>
    items.map(({ code, name }) => ({ value: code, label: name, group })),
  ),
);

export interface StockItemPickerProps {
  exclude: readonly string[];
  /** Where it is taken from. What lies there comes first, and says how much. */
  from?: string;
  onAdd: (code: string) => void;
  class?: string;
}

function optionsFrom(location: string): SelectOption<string>[] {
  const options = stockedOptions(requireCatalog());
  const isHere = ({ value }: SelectOption<string>) => onHandAt(value, location) > 0;
  const here = options.filter(isHere).map((option) => {
    const amount = qtyWithUnit(onHandAt(option.value, location), ingredientByCode(option.value));
    return { ...option, label: option.label + translate(" ({amount} here)", { amount }) };
  });
  return [...here, ...options.filter((option) => !isHere(option))];
}

export function StockItemPicker(props: StockItemPickerProps) {
  // A typed quantity gives a new list of the same codes, for which a thousand options are not redrawn.
  const excluded = createMemo(() => new Set(props.exclude), undefined, {
    equals: (before, after) => before.size === after.size && [...after].every((code) => before.has(code)),
  });
  const options = () => (props.from ? optionsFrom(props.from) : stockedOptions(requireCatalog()));
  return (
    <Select
      class={props.class}
      label={translate("Add an item")}
      prompt={translate("Pick an item…")}
      options={options().filter(({ value }) => !excluded().has(value))}
      onChange={(code) => props.onAdd(code)}
    />
  );
}
