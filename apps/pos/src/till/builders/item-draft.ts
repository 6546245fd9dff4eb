// One product or pizza while it is being configured: where its choices start, the line that they make,
// and what that line would read and cost.
import {
  type Catalog,
  type CountedPick,
  catalogIndex,
  checkModifierGroup,
  type DealSlot,
  defaultPicks,
  dotted,
  itemAvailability,
  type LineInput,
  type LineItem,
  type ModifierGroup,
  mergePicks,
  nonEmpty,
  normalisePicks,
  omitAbsent,
  type PricingContext,
  type Product,
  picksError,
  productOptionGroups,
  slotExtras,
  slotSize,
  startingSize,
  tryBuildItem,
} from "#core";
import { itemDetails } from "#frame/display/order-display.ts";

export interface ItemSubject {
  product: Product;
  /** The choices of a line that is being changed, or those that a barcode named. */
  initial?: LineInput;
  /** Of a line that is being changed. Until something about it is, it keeps the price that it was rung up at. */
  old?: LineItem;
  /** Of the deal that the line is for. It has its own price, and charges only extras on top. */
  slot?: DealSlot;
}

export interface ItemDraft {
  size?: string;
  base?: string;
  otherHalf?: string;
  add: string[];
  remove: string[];
  picks: CountedPick[];
}

interface ItemPreview {
  /** Why it cannot be sold as it stands. */
  problem?: string;
  /** Both absent while nothing builds. */
  text?: string;
  price?: number;
}

function startingPicks(catalog: Catalog, { product, initial }: ItemSubject): CountedPick[] {
  const item = initial && tryBuildItem(catalog, initial).item;
  return item ? mergePicks(item.mods ?? []) : defaultPicks(productOptionGroups(catalog, product));
}

/** A deal's slot leaves no choice of it. */
export function fixedSize({ product, slot }: ItemSubject): string | undefined {
  return slot && slotSize(slot, product);
}

export function startingDraft(catalog: Catalog, subject: ItemSubject): ItemDraft {
  const { product, initial } = subject;
  const size = startingSize(catalog, product);
  return {
    size: size && (fixedSize(subject) ?? initial?.size ?? size),
    base: product.kind === "pizza" ? (initial?.base ?? catalog.bases[0]?.code) : undefined,
    otherHalf: initial?.halves?.[1],
    add: initial?.add ?? [],
    remove: initial?.remove ?? [],
    picks: startingPicks(catalog, subject),
  };
}

/** The product's own groups, and those of a pizza's other half that its defaults leave wanting a choice. */
export function draftGroups(catalog: Catalog, product: Product, otherHalf?: string): ModifierGroup[] {
  const own = productOptionGroups(catalog, product);
  const wanting = (otherHalf ? productOptionGroups(catalog, otherHalf) : []).filter(
    (group) => !own.some(({ id }) => id === group.id) && !checkModifierGroup(group, defaultPicks([group])).ok,
  );
  return [...own, ...wanting];
}

export function draftLine(catalog: Catalog, { product, initial }: ItemSubject, draft: ItemDraft): LineInput {
  return omitAbsent<LineInput>({
    sku: product.sku,
    size: draft.size,
    base: draft.base,
    halves: draft.otherHalf ? [product.sku, draft.otherHalf] : undefined,
    add: nonEmpty(draft.add),
    remove: nonEmpty(draft.remove),
    mods: nonEmpty(normalisePicks(draftGroups(catalog, product, draft.otherHalf), draft.picks)),
    price: initial?.price,
    qty: initial?.qty,
  });
}

/** As people say it: the kitchen's tickets have codes. */
export function itemText(catalog: Catalog, item: LineItem): string {
  return dotted(item.name, ...itemDetails(item, catalog.bases));
}

export function previewDraft(
  catalog: Catalog,
  subject: ItemSubject,
  draft: ItemDraft,
  unavailable: readonly string[],
  pricing?: PricingContext,
): ItemPreview {
  const line = draftLine(catalog, subject, draft);
  const { item, refusal } = tryBuildItem(catalog, line, pricing);
  const unmet = picksError(draftGroups(catalog, subject.product, draft.otherHalf), draft.picks);
  if (!item) return { problem: unmet ?? refusal };
  const { unit_price } = subject.old?.build === item.build ? subject.old : item;
  const price = subject.slot ? slotExtras(catalog, item) : unit_price;
  return {
    problem: unmet ?? itemAvailability(catalog, item, unavailable).reason,
    text: itemText(catalog, item),
    price: price * (line.qty ?? 1),
  };
}

export function toggled(codes: readonly string[], code: string): string[] {
  return codes.includes(code) ? codes.filter((each) => each !== code) : [...codes, code];
}

export function removableToppings(catalog: Catalog, pizza: Product, otherHalf?: string): string[] {
  const other = otherHalf ? catalogIndex(catalog).products.get(otherHalf) : undefined;
  return [...new Set([...(pizza.toppings ?? []), ...(other?.toppings ?? [])])];
}

/** What was taken off the other half goes with it: no button would be left to put it back. */
export function withoutOtherHalf(pizza: Product, { remove }: ItemDraft): Partial<ItemDraft> {
  return { otherHalf: undefined, remove: remove.filter((code) => pizza.toppings?.includes(code)) };
}
