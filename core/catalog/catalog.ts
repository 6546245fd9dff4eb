// One store's configuration as head office publishes it. Money is whole cents, VAT included; lists keep
// head office's order. A catalogue never changes in place: what is derived from it is cached per object.
import type { SalesChannel } from "../events/vocabulary.ts";
import type { HqSettings } from "./hq-settings.ts";
import type { InventorySettings, StockItem, Wastage } from "./inventory.ts";

export type BySize = Record<string, number>;
type SecondsByStation = Record<string, number>;

export interface Commission {
  kind: "pct" | "fixed";
  rate: number;
}

export interface Category {
  id: string;
  name: string;
  /** A token of the till's palette, such as "cat-1". */
  color?: string;
  parent?: string;
  modifier_groups?: string[];
  channels?: SalesChannel[];
}

export interface Size {
  code: string;
  name: string;
}

export interface PizzaBase {
  code: string;
  name: string;
  surcharge?: BySize;
}

export interface Topping {
  code: string;
  name: string;
  ingredient?: string;
  price: BySize;
  portion?: BySize;
  commission?: Commission;
}

export interface RecipeUse {
  ingredient: string;
  qty?: number;
  per_size?: BySize;
  /** Cannot be left off the item. */
  fixed?: boolean;
  waste_pct?: number;
  waste_qty?: number;
  location?: string;
}

export interface Product {
  sku: string;
  name: string;
  category: string;
  kind: "pizza" | "item";
  price: number | BySize;
  desc?: string;
  image?: string;
  toppings?: string[];
  /** The kitchen route, in order. */
  stations?: string[];
  recipe?: { version: number; uses: RecipeUse[] };
  open_price?: { min?: number; max?: number };
  commission?: Commission;
  modifier_groups?: string[];
  channels?: SalesChannel[];
  dayparts?: string[];
  barcodes?: { code: string; size?: string }[];
  allergens?: string[];
  wastage?: Wastage;
  station_seconds?: SecondsByStation;
  board_hidden?: boolean;
}

export interface ModifierOption {
  id: string;
  name: string;
  price?: number;
  price_by_size?: BySize;
  default?: boolean;
  hidden?: boolean;
  ingredients?: RecipeUse[];
  commission?: Commission;
}

export interface ModifierGroup {
  id: string;
  name: string;
  min: number;
  max: number;
  free?: number;
  free_modifier?: boolean;
  repeat?: boolean;
  options: ModifierOption[];
}

export interface DealSlot {
  name: string;
  choose_from: { skus?: string[]; category?: string; sizes?: string[] };
}

export interface Deal {
  id: string;
  name: string;
  desc?: string;
  price: number;
  slots: DealSlot[];
  channels?: SalesChannel[];
  /** Weekdays count from 0, Sunday. */
  when?: { days?: number[]; from?: string; to?: string };
  image?: string;
}

export interface PriceRule {
  skus?: string[];
  categories?: string[];
  sizes?: string[];
  price?: number;
  pct?: number;
  amount?: number;
  round?: { step: number; end?: number };
}

export interface PriceList {
  id: string;
  name: string;
  off?: boolean;
  rules: PriceRule[];
  from?: string;
  to?: string;
  channels?: SalesChannel[];
  days?: number[];
  starts?: string;
  ends?: string;
}

export interface Daypart {
  id: string;
  name: string;
  from: string;
  to: string;
}

export interface Station {
  code: string;
  name: string;
  /** Gets every line of every order. */
  expediter?: boolean;
}

export interface KitchenStation {
  code: string;
  kind: "parallel" | "conveyor";
  slots: number;
  seconds: number;
}

export interface KitchenModel {
  stations: KitchenStation[];
  product_seconds?: Record<string, SecondsByStation>;
  /** By station, then by daypart id, or by that id with "@wd" (weekdays) or "@we" (weekends). */
  daypart_seconds?: Record<string, Record<string, number>>;
  default_promise_min?: number;
  pacing?: {
    raise_at_min?: number;
    pause_at_min?: number;
    resume_below_min?: number;
    up_hold_s?: number;
    down_hold_s?: number;
  };
}

export interface Catalog {
  version: number;
  brand: string;
  currency: string;
  vat_rate: number;
  categories: Category[];
  /** The last is the default pizza size. */
  sizes: Size[];
  /** The first is the default base. */
  bases: PizzaBase[];
  toppings: Topping[];
  half_half?: { enabled: boolean; pricing?: string };
  products: Product[];
  modifier_groups?: ModifierGroup[];
  deals?: Deal[];
  /** The first that matches wins. */
  price_lists?: PriceList[];
  dayparts?: Daypart[];
  delivery_fee?: number;
  stations: Station[];
  kitchen?: KitchenModel;
  ingredients: StockItem[];
  inventory?: InventorySettings;
  hq?: HqSettings;
}
