// What the store keeps in stock, and its rules for stock and cash. Each published key replaces its
// default whole, but for `cash`, which is read key by key.
import { cachedPer } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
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

export interface SupplierItem {
  code: string;
  /** The supplier's id. */
  supplier?: string;
  pack?: Pack;
  /** A fraction; 0 is zero-rated. */
  vat?: number;
}

export interface PurchaseOrderLine {
  code: string;
  /** In the item's unit, whatever the pack. */
  qty: number;
  pack?: string;
  /** Cents without VAT for the whole quantity; `cost` stands in when it is absent. */
  price?: number;
  cost?: number;
  vat?: number;
}

export interface PurchaseOrder {
  id: string;
  supplier: string;
  supplier_name: string;
  number?: string;
  lines: PurchaseOrderLine[];
}

/** Stock on its way from another store. */
export interface IncomingTransfer {
  id: string;
  from_store: string;
  from_name: string;
  lines: { code: string; qty: number }[];
}

/** Head office asks the store to move or to make stock. */
export type HqStockRequest = { id: string; note?: string } & (
  | { kind: "move"; from: string; to: string; lines: { code: string; qty: number }[] }
  | { kind: "make"; code: string; batches: number; location?: string }
);

interface PublishedCount {
  id: string;
  /** Anything but "essential" is a full count. */
  count_kind: string;
  location?: string;
  by: string;
}

/** Head office asks for these items to be counted. */
export interface CountAsk extends PublishedCount {
  ask: true;
  lines: { code: string }[];
}

/** A count sheet that head office has filled in, for the store to check and send. */
export interface CountRequest extends PublishedCount {
  ask?: undefined;
  lines: { code: string; qty: number }[];
  note?: string;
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
  supplier_items?: SupplierItem[];
  suppliers?: { id: string; name: string }[];
  areas?: { id: string; name: string }[];
  stores?: { id: string; name: string }[];
  expense_accounts?: { id: string; name: string; vat?: string }[];
  requests?: HqStockRequest[];
  count_requests?: CountRequest[];
  count_asks?: CountAsk[];
  open_pos?: PurchaseOrder[];
  incoming?: IncomingTransfer[];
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

type InventoryRules = InventorySettings &
  Required<Pick<InventorySettings, keyof typeof stockSettingDefaults>> & { cash: CashRules };

export const inventorySettings = cachedPer(
  ({ inventory = {} }: Catalog): InventoryRules => ({
    ...stockSettingDefaults,
    ...omitAbsent(inventory),
    cash: { ...defaultCashRules, ...omitAbsent(inventory.cash ?? {}) },
  }),
);
