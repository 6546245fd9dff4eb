// What stock items and the store's stock settings must have. A spoiled limit falls back to its default.
import { isRecord } from "../../values/records.ts";
import type {
  CashRules,
  CountAsk,
  CountRequest,
  HqStockRequest,
  IncomingTransfer,
  InventorySettings,
  Pack,
  PurchaseOrder,
  PurchaseOrderLine,
  StockItem,
  SupplierItem,
} from "../inventory.ts";
import { wastage } from "./menu-sieves.ts";
import {
  binding,
  byKey,
  key,
  list,
  listOrEmpty,
  named,
  nameOrKey,
  needed,
  number,
  numberOrNull,
  numbersByKey,
  orElse,
  record,
  type Sieve,
  text,
  textOrBlank,
  texts,
} from "./sieves.ts";

/**
 * Both fields are needed, because a pack without its quantity cannot be converted to the item's
 * unit.
 */
const pack = record<Pack>({ name: needed(text), qty: needed(number) });
const codeOnly = record<{ code: string }>({ code: key });
/**
 * The list itself is needed, but its lines fall out one by one: with one good line and one without
 * `qty`, the entry survives with the good line. Without a list the whole entry goes.
 */
const lines = needed(list(record<{ code: string; qty: number }>({ code: key, qty: needed(number) })));

/**
 * Only the code is indispensable. An unreadable part such as a batch without its yield is dropped
 * alone, and the item stays in stock without it.
 */
export const stockItem = record<StockItem>({
  code: key,
  name: nameOrKey,
  unit: orElse(text, () => "ea"),
  category: text,
  cost_per_unit: number,
  yield_pct: number,
  batch: record<StockItem["batch"]>({
    uses: listOrEmpty(record<{ ingredient: string; qty: number }>({ ingredient: key, qty: needed(number) })),
    yield: needed(number),
  }),
  portions: record<StockItem["portions"]>({
    from: number,
    outputs: listOrEmpty(record({ ingredient: key, qty: number, weight: number, value: number })),
  }),
  allergens: texts,
  par: number,
  reorder_at: number,
  area: text,
  packs: list(pack),
  weigh: record<StockItem["weigh"]>({ container_g: needed(number), full_g: number, density: number }),
});

/**
 * Picks the member of the request union with that `kind`, so each record below is typed against
 * its own fields.
 */
type RequestOf<Kind> = Extract<HqStockRequest, { kind: Kind }>;
const moveRequest = record<RequestOf<"move">>({ id: key, kind: key, from: key, to: key, lines, note: text });
const makeRequest = record<RequestOf<"make">>({
  id: key,
  kind: key,
  code: key,
  batches: needed(number),
  note: text,
});
/**
 * The two kinds need different fields, so `kind` picks the sieve before any field is checked.
 * `isRecord` comes first because reading `kind` of null would throw; what is no record goes on to
 * `moveRequest`, which turns it away.
 */
const stockRequest: Sieve = (value) =>
  (isRecord(value) && value.kind === "make" ? makeRequest : moveRequest)(value);

/**
 * Sieves shared by count requests and count asks, to be spread into a record and not used alone. A
 * count whose kind is missing becomes a full one.
 */
const publishedCount = { id: key, count_kind: orElse(text, () => "full"), location: text, by: textOrBlank };

/**
 * A line may lack `price`, since `cost` stands in for it, but not its code or quantity.
 */
const purchaseOrder = record<PurchaseOrder>({
  id: key,
  supplier: textOrBlank,
  supplier_name: textOrBlank,
  lines: needed(
    list(
      record<PurchaseOrderLine>({
        code: key,
        qty: needed(number),
        pack: text,
        price: number,
        cost: number,
        vat: number,
      }),
    ),
  ),
});

/**
 * One unreadable threshold spoils the pair, because a published `count_approval` replaces its
 * default whole. If { pct: 5, value: "x" } were cut down to { pct: 5 }, the value limit would be
 * gone; dropped altogether, it gives way to the default of 15 and 20000.
 */
const countApproval = record<InventorySettings["count_approval"]>({
  pct: binding(numberOrNull),
  value: binding(numberOrNull),
});

/**
 * Absent and null differ throughout: `inventorySettings` fills an absent key from the defaults but
 * keeps null as no limit. So a `waste_approval` of "none" is dropped and 50000 applies, while null
 * lets any waste through without approval.
 */
export const inventory = record<InventorySettings>({
  // Null is let through by hand, since a record sieve would reduce it to undefined and so bring
  // back the default limits that head office has switched off.
  count_approval: (value) => (value === null ? null : countApproval(value)),
  waste_approval: numberOrNull,
  cash: record<Partial<CashRules>>({
    default_float: number,
    variance_approval: numberOrNull,
    payout_approval: numberOrNull,
  }),
  invoice_tolerance: number,
  wastage_defaults: byKey(wastage),
  locations: named,
  device_locations: byKey(text),
  station_locations: byKey(text),
  item_locations: byKey(text),
  par: numbersByKey,
  loc_par: byKey(numbersByKey),
  essential: list(codeOnly),
  barcodes: list(record({ barcode: key, code: key, pack: text, qty: number })),
  supplier_items: list(record<SupplierItem>({ code: key, pack, vat: number })),
  suppliers: named,
  areas: named,
  stores: named,
  expense_accounts: named,
  requests: list(stockRequest),
  count_requests: list(record<CountRequest>({ ...publishedCount, lines, note: text })),
  count_asks: list(record<Omit<CountAsk, "ask">>({ ...publishedCount, lines: needed(list(codeOnly)) })),
  open_pos: list(purchaseOrder),
  incoming: list(record<IncomingTransfer>({ id: key, from_store: key, from_name: textOrBlank, lines })),
});
