// A product's option groups, and the checking and pricing of the picks that a line arrives with.
// The order of the checks matters: the first refusal is the one that the cashier reads.
import type { Catalog, ModifierGroup, ModifierOption, Product, RecipeUse } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { nonEmpty } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { omitAbsent, ownEntry } from "../values/records.ts";
import type { ModifierPick, OptionPick } from "./line-item.ts";
import { MenuError } from "./menu-error.ts";
import { earnedCommission } from "./products.ts";

export type CountedPick = Required<OptionPick>;

/** Keeps the builder from filling a group with its defaults. */
export function emptyGroupMarker(group: ModifierGroup): CountedPick {
  return { group: group.id, option: "", qty: 0 };
}

/** For each product its category's groups, then its own; each group once. */
export function modifierGroupsFor(catalog: Catalog, products: readonly Product[]): ModifierGroup[] {
  const { categories, optionGroups } = catalogIndex(catalog);
  const ids = products.flatMap((product) => [
    ...(categories.get(product.category)?.modifier_groups ?? []),
    ...(product.modifier_groups ?? []),
  ]);
  return [...new Set(ids)].flatMap((id) => optionGroups.get(id) ?? []);
}

export function pickedOption(catalog: Catalog, pick: OptionPick): ModifierOption | undefined {
  const group = catalogIndex(catalog).optionGroups.get(pick.group);
  return group?.options.find(({ id }) => id === pick.option);
}

export function optionPrice(option: ModifierOption, size?: string): number {
  return (size ? ownEntry(option.price_by_size, size) : undefined) ?? option.price ?? 0;
}

/** An option that only takes ingredients away, such as "No onion". */
export function isHold({ ingredients = [] }: ModifierOption): boolean {
  const isTakenAway = ({ qty = 0, per_size = {} }: RecipeUse) =>
    (nonEmpty(Object.values(per_size)) ?? [qty]).every((amount) => amount < 0);
  return ingredients.length > 0 && ingredients.every(isTakenAway);
}

export function defaultPicks(groups: readonly ModifierGroup[]): CountedPick[] {
  return groups.flatMap((group) =>
    group.options
      .filter((option) => option.default && !option.hidden)
      .map((option) => ({ group: group.id, option: option.id, qty: 1 })),
  );
}

/** What to say of a group with too few picks. */
export function chooseText({ name, min }: ModifierGroup): string {
  if (min > 1) return `Choose at least ${min} for ${name}`;
  return `Choose ${name.toLowerCase().replace(/^choose (an? )?/, "a ")}`;
}

function takenPicks(group: ModifierGroup, picks: readonly OptionPick[]): CountedPick[] {
  const given = picks.filter((pick) => pick.group === group.id);
  if (given.length === 0) return defaultPicks([group]);
  return given.flatMap(({ option, qty = 1 }) =>
    qty > 0 ? { group: group.id, option, qty: Math.max(1, Math.floor(qty)) } : [],
  );
}

function requireCount(group: ModifierGroup, total: number): void {
  // No sheet shows a group whose options are all hidden, so nobody could meet its minimum.
  const canBeMet = group.options.some((option) => !option.hidden);
  if (total < group.min && canBeMet) throw new MenuError(chooseText(group));
  if (total > group.max) throw new MenuError(`${group.name}: pick up to ${group.max}`);
}

function pricePicks(group: ModifierGroup, taken: readonly CountedPick[], size?: string): ModifierPick[] {
  const priced: ModifierPick[] = [];
  let freeLeft = group.free ?? 0;
  for (const pick of taken) {
    const option = group.options.find(({ id }) => id === pick.option);
    if (!option || option.hidden) throw new MenuError(`${pick.option} is not an option for ${group.name}`);
    const repeated = pick.qty > 1 || priced.some((earlier) => earlier.option === option.id);
    if (repeated && !group.repeat) throw new MenuError(`${option.name} can only be picked once`);

    const comm = earnedCommission(option.commission);
    const entry = (qty: number, price: number) =>
      omitAbsent({ group: group.id, option: option.id, name: option.name, qty, price, comm });
    const free = Math.min(freeLeft, pick.qty);
    freeLeft -= free;
    if (free > 0) priced.push(entry(free, 0));
    if (pick.qty > free) priced.push(entry(pick.qty - free, optionPrice(option, size)));
  }
  return priced;
}

/** A group that `picks` does not mention at all gets its defaults. A partly free pick becomes two entries. */
export function modifierPicks(
  catalog: Catalog,
  products: readonly [Product, ...Product[]],
  picks: readonly OptionPick[],
  size?: string,
): ModifierPick[] {
  const groups = modifierGroupsFor(catalog, products);
  const stray = picks.find((pick) => !groups.some(({ id }) => id === pick.group));
  if (stray) {
    const name = catalogIndex(catalog).optionGroups.get(stray.group)?.name ?? stray.group;
    throw new MenuError(`${products[0].name} has no "${name}" options`);
  }
  return groups.flatMap((group) => {
    const taken = takenPicks(group, picks);
    requireCount(
      group,
      sumBy(taken, ({ qty }) => qty),
    );
    return pricePicks(group, taken, size);
  });
}

export function picksPrice(picks: readonly ModifierPick[] = []): number {
  return sumBy(picks, ({ price, qty }) => price * qty);
}

/** One entry an option, its free and paid parts added up. */
export function mergeEntries(picks: readonly ModifierPick[]): ModifierPick[] {
  const merged: ModifierPick[] = [];
  for (const pick of picks) {
    const same = merged.find(({ group, option }) => group === pick.group && option === pick.option);
    if (same) same.qty += pick.qty;
    else merged.push({ ...pick });
  }
  return merged;
}

/** A required single choice and a "no onion" are not extras, so the kitchen reads them without a plus. */
function isExtra(catalog: Catalog, pick: ModifierPick): boolean {
  const group = catalogIndex(catalog).optionGroups.get(pick.group);
  if (group && group.min >= 1 && group.max === 1) return false;
  const option = pickedOption(catalog, pick);
  return !option || !isHold(option);
}

export function modifierLabels(catalog: Catalog, picks: readonly ModifierPick[]): string[] {
  return mergeEntries(picks).map(
    (pick) => `${pick.qty > 1 ? `${pick.qty}x ` : ""}${isExtra(catalog, pick) ? "+" : ""}${pick.name}`,
  );
}
