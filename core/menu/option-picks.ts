// The working list of picks behind the item sheets: hints, checks, one tap, one less, and what is sent.
// A group that the cashier empties keeps a marker in the list, or its default would come back.
import type { Catalog, ModifierGroup, Product } from "../catalog/catalog.ts";
import { catalogIndex } from "../catalog/catalog-index.ts";
import { sumBy } from "../values/numbers.ts";
import { pricedSizes } from "./build-item.ts";
import type { ModifierPick, OptionPick } from "./line-item.ts";
import {
  type CountedPick,
  chooseText,
  defaultPicks,
  emptyGroupMarker,
  mergeEntries,
  modifierGroupsFor,
} from "./modifiers.ts";
import { removableIngredients } from "./products.ts";

type Picks = readonly CountedPick[];

/**
 * `message` is filled only when `ok` is false; the hint is there either way.
 */
interface GroupCheck {
  total: number;
  ok: boolean;
  hint: string;
  message?: string;
}

/**
 * A product given as an object is used as it stands, even if the catalogue does not list it. Only
 * a sku is looked up, and an unknown one gives undefined.
 */
function knownProduct(catalog: Catalog, product: Product | string): Product | undefined {
  return typeof product === "string" ? catalogIndex(catalog).products.get(product) : product;
}

/** The groups as a sheet shows them: without hidden options, and without the groups that are empty then. */
export function productOptionGroups(catalog: Catalog, productOrSku: Product | string): ModifierGroup[] {
  const product = knownProduct(catalog, productOrSku);
  return modifierGroupsFor(catalog, product ? [product] : [])
    .map((group) => ({ ...group, options: group.options.filter((option) => !option.hidden) }))
    .filter((group) => group.options.length > 0);
}

/**
 * Each group lands in exactly one of the two lists, in its old order. The flag alone is not
 * enough: a flagged group with a minimum of 1 stays in `own`, because it has to be answered.
 */
export function splitFreeGroups(groups: readonly ModifierGroup[]): {
  own: ModifierGroup[];
  free: ModifierGroup[];
} {
  const isFree = (group: ModifierGroup) => group.free_modifier && group.min < 1;
  return { own: groups.filter((group) => !isFree(group)), free: groups.filter(isFree) };
}

/**
 * A group whose options are all hidden does not count. Without visible groups, a product still has
 * options if ingredients can be left off, except for a pizza, where this is not asked.
 */
export function hasOptions(catalog: Catalog, productOrSku: Product | string): boolean {
  const product = knownProduct(catalog, productOrSku);
  if (!product) return false;
  if (productOptionGroups(catalog, product).length > 0) return true;
  return product.kind !== "pizza" && removableIngredients(catalog, product).length > 0;
}

/**
 * A price table with a single size leaves nothing to choose, so it counts as having no sizes.
 */
function hasSizes(catalog: Catalog, product: Product): boolean {
  return pricedSizes(catalog, product).length > 1;
}

/** Whether a builder has anything to ask about it. */
export function hasChoices(catalog: Catalog, product: Product): boolean {
  return product.kind === "pizza" || hasSizes(catalog, product) || hasOptions(catalog, product);
}

/**
 * Leaves out entries of quantity 0, so the marker of an emptied group is never counted, shown as
 * picked or changed.
 */
function picksInGroup(picks: Picks, groupId: string): CountedPick[] {
  return picks.filter(({ group, qty }) => group === groupId && qty > 0);
}

export function pickQty(picks: Picks, groupId: string, optionId: string): number {
  return picks.find(({ group, option }) => group === groupId && option === optionId)?.qty ?? 0;
}

/**
 * The optional cases come first, so below them `min` is at least 1. From there 1 to 1 reads
 * "Choose 1", 2 to 2 "Choose 2" and 1 to 3 "Choose 1 to 3".
 */
function groupHint({ min, max }: ModifierGroup): string {
  if (min < 1) return max === 1 ? "Optional, choose 1" : `Optional, up to ${max}`;
  if (max === 1) return "Choose 1";
  return min === max ? `Choose ${min}` : `Choose ${min} to ${max}`;
}

function upToText(group: ModifierGroup): string {
  return `${group.name}: up to ${group.max}`;
}

/**
 * Adds up quantities, not entries, and both bounds are inclusive: with 1 to 3 allowed, one option
 * taken 3 times passes and a fourth fails.
 */
export function checkModifierGroup(group: ModifierGroup, picks: Picks): GroupCheck {
  const total = sumBy(picksInGroup(picks, group.id), ({ qty }) => qty);
  const hint = groupHint(group);
  if (total < group.min) return { total, ok: false, hint, message: chooseText(group) };
  if (total > group.max) return { total, ok: false, hint, message: upToText(group) };
  return { total, ok: true, hint };
}

/**
 * Reports only the first group that fails, in the order given, so the order of `groups` decides
 * which message the cashier sees. No groups means no error.
 */
export function picksError(groups: readonly ModifierGroup[], picks: Picks): string | undefined {
  return groups.map((group) => checkModifierGroup(group, picks)).find(({ ok }) => !ok)?.message;
}

/**
 * Defaults are drawn from the visible groups only. A hidden option therefore cannot satisfy a
 * minimum, and a group with nothing visible cannot block the product.
 */
export function defaultsSatisfyGroups(catalog: Catalog, product: Product): boolean {
  const groups = productOptionGroups(catalog, product);
  return picksError(groups, defaultPicks(groups)) === undefined;
}

/** Whether one tap can add the product. An open-price product passes too: callers ask for its price first. */
export function hasValidDefaults(catalog: Catalog, product: Product): boolean {
  return !hasSizes(catalog, product) && defaultsSatisfyGroups(catalog, product);
}

/**
 * The group's picks move to the end of the list, behind those of the other groups. An empty `mine`
 * becomes the marker, so callers need not add it themselves.
 */
function replaceGroup(group: ModifierGroup, picks: Picks, mine: Picks): CountedPick[] {
  const others = picks.filter((pick) => pick.group !== group.id);
  return [...others, ...(mine.length > 0 ? mine : [emptyGroupMarker(group)])];
}

/**
 * A pick that falls to 0 drops out of the list. An option that is not picked changes nothing, so
 * this cannot add one.
 */
function changeQty(mine: Picks, optionId: string, by: number): CountedPick[] {
  return mine
    .map((pick) => (pick.option === optionId ? { ...pick, qty: pick.qty + by } : pick))
    .filter(({ qty }) => qty > 0);
}

/** The list after one tap on an option; `message` says why a tap changed nothing. */
export function toggleModifierPick(
  group: ModifierGroup,
  picks: Picks,
  optionId: string,
): { picks: CountedPick[]; message?: string } {
  const mine = picksInGroup(picks, group.id);
  const isPicked = mine.some(({ option }) => option === optionId);
  const fresh = { group: group.id, option: optionId, qty: 1 };
  const become = (next: Picks) => ({ picks: replaceGroup(group, picks, next) });

  if (group.max === 1) {
    // With room for one, a tap on another option swaps the pick and no limit message is needed.
    if (!isPicked) return become([fresh]);
    // A required single choice can be swapped but not cleared, so tapping it again returns the
    // same picks without a message.
    return group.min >= 1 ? { picks: [...picks] } : become([]);
  }
  // Must come before the limit check, or a full group could not be unticked: with `a` and `b`
  // filling a limit of 2, a tap on `a` leaves `b`.
  if (isPicked && !group.repeat) return become(mine.filter(({ option }) => option !== optionId));
  // The tap would add one more, so a group already at its limit refuses it.
  if (sumBy(mine, ({ qty }) => qty) >= group.max) return { picks: [...picks], message: upToText(group) };
  return become(isPicked ? changeQty(mine, optionId, 1) : [...mine, fresh]);
}

/**
 * Takes off one at a time: 2 becomes 1, and the next call leaves the marker if nothing else in the
 * group is picked.
 */
export function removePick(group: ModifierGroup, picks: Picks, optionId: string): CountedPick[] {
  return replaceGroup(group, picks, changeQty(picksInGroup(picks, group.id), optionId, -1));
}

/**
 * A missing `qty` stands for 1, so only larger quantities are written out.
 */
export function pickToSend({ group, option, qty }: CountedPick): OptionPick {
  return qty > 1 ? { group, option, qty } : { group, option };
}

/** The `mods` of the line to send. */
export function normalisePicks(groups: readonly ModifierGroup[], picks: Picks): OptionPick[] {
  // Walks the groups and not the picks, so each group is answered by its picks or by a marker, and
  // picks of a group outside `groups` are dropped.
  return groups.flatMap((group) => {
    const mine = picksInGroup(picks, group.id);
    return mine.length > 0 ? mine.map(pickToSend) : [emptyGroupMarker(group)];
  });
}

/** A built line's picks as a working list again. */
export function mergePicks(picks: readonly ModifierPick[]): CountedPick[] {
  // Copies just these three fields, so whatever else a built pick carries stays out of the working
  // list.
  return mergeEntries(picks).map(({ group, option, qty }) => ({ group, option, qty }));
}
