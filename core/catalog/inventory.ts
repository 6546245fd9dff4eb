// What the store keeps in stock, and its rules for stock and cash. Each published key replaces its
// default whole, but for `cash`, which is read key by key.
import { cachedPer } from "../values/collections.ts";
import { omitAbsent, type UnknownRecord } from "../values/records.ts";
import type { BySize, Catalog } from "./catalog.ts";

export interface Wastage {
  pct?: number;
  per_size?: BySize;
  fixed?: number;
}

export interface Pack {
  name: string;
  qty: number;
}

export interface StockItem {
  code: string;
  name: string;
  /** "g", "ml", "ea" or another; every quantity of the item is in it. */
  unit: string;
  category?: string;
  /** Cents, and may be fractional. */
  cost_per_unit?: number;
  yield_pct?: number;
  batch?: { uses: { ingredient: string; qty: number }[]; yield: number; location?: string };
  portions?: {
    /** The quantity of this item that gives the outputs. */
    from?: number;
    outputs: { ingredient: string; qty?: number; weight?: number; value?: number }[];
    location?: string;
  };
  allergens?: string[];
  not_stocked?: boolean;
  par?: number;
  reorder_at?: number;
  area?: string;
  /** The first is the default pack. */
  packs?: Pack[];
  weigh?: { container_g: number; full_g?: number; density?: number };
}

export interface StockLocation {
  id: string;
  name: string;
  from?: string;
}

/** An approval threshold; null sets no limit. */
export type Threshold = number | null;

export interface CashRules {
  default_float: number;
  blind_count: boolean;
  variance_approval: Threshold;
  payout_approval: Threshold;
}

export interface InventorySettings {
  count_approval?: { pct?: Threshold; value?: Threshold } | null;
  waste_approval?: Threshold;
  cash?: Partial<CashRules>;
  invoice_tolerance?: number;
  wastage_defaults?: Record<string, Wastage>;
  locations?: StockLocation[];
  sell_location?: string;
  online_location?: string;
  device_locations?: Record<string, string>;
  station_locations?: Record<string, string>;
  item_locations?: Record<string, string>;
  receive_location?: string;
  par?: Record<string, number>;
  loc_par?: Record<string, Record<string, number>>;
  essential?: { code: string; locked?: boolean }[];
  barcodes?: { barcode: string; code: string; pack?: string; qty?: number }[];
  supplier_items?: { code: string; supplier?: string; pack?: Pack; vat?: boolean }[];
  suppliers?: { id: string; name: string }[];
  areas?: { id: string; name: string }[];
  stores?: { id: string; name: string }[];
  expense_accounts?: { id: string; name: string; vat?: string }[];
  requests?: UnknownRecord[];
  count_requests?: UnknownRecord[];
  count_asks?: UnknownRecord[];
  open_pos?: UnknownRecord[];
  incoming?: UnknownRecord[];
}

const defaultCashRules: CashRules = {
  default_float: 50000,
  blind_count: false,
  variance_approval: 5000,
  payout_approval: 50000,
};

export const stockSettingDefaults = {
  count_approval: { pct: 15, value: 20000 },
  waste_approval: 50000,
  cash: defaultCashRules,
  invoice_tolerance: 100,
};

export type InventoryRules = InventorySettings &
  Required<Pick<InventorySettings, keyof typeof stockSettingDefaults>> & { cash: CashRules };

export const inventorySettings = cachedPer(
  ({ inventory = {} }: Catalog): InventoryRules => ({
    ...stockSettingDefaults,
    ...omitAbsent(inventory),
    cash: { ...defaultCashRules, ...omitAbsent(inventory.cash ?? {}) },
  }),
);
