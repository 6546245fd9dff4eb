// A cashier's choices, and the priced line made of them. A `LineItem` is stored in the log and is
// self-contained: it still reads and adds up the same after the menu has changed.
import type { Commission } from "../catalog/catalog.ts";

/** A `qty` of 0 (with option "") marks a group that was left empty on purpose. */
export interface OptionPick {
  group: string;
  option: string;
  qty?: number;
}

export interface LineInput {
  sku: string;
  size?: string;
  base?: string;
  halves?: string[];
  add?: string[];
  remove?: string[];
  mods?: OptionPick[];
  /** The typed price of an open-price product. Any other product refuses even a null. */
  price?: number | null;
  qty?: number;
  deal?: { id: string; slots: LineInput[] };
}

export interface ModifierPick {
  group: string;
  option: string;
  name: string;
  qty: number;
  price: number;
  comm?: Commission;
}

export interface LineItem {
  sku: string;
  name: string;
  kind: "item" | "pizza" | "deal" | "fee";
  size?: string;
  base?: string;
  halves?: { sku: string; name: string }[];
  add?: { code: string; name: string; price: number; comm?: Commission }[];
  remove?: { code: string; name: string }[];
  mods?: ModifierPick[];
  comm?: Commission;
  open_price?: true;
  price_list?: { id: string; name: string; was: number };
  unit_price: number;
  vat_rate: number;
  recipe_version?: number;
  stations: string[];
  /** The kitchen's text of the line. */
  build: string;
  slots?: LineItem[];
  gift?: true;
}

/** Carried by a line that was added from a suggestion: its key, source and rule, and what it replaced. */
export type UpsellTag = { k: string; s: string; r?: string; was?: number; was_sku?: string };

/** As much of an order's line as the menu's rules read. */
export interface MenuLine {
  line_id: string;
  qty: number;
  item: LineItem;
  voided?: boolean;
}

/** The products in an item: the two halves of a half-and-half pizza, else the item's own. */
export function productSkusOf(item: LineItem): string[] {
  return item.halves?.length ? item.halves.map(({ sku }) => sku) : [item.sku];
}
