// Who supplies the store, what is on its way, and head office's forecast of what the day will need.
import { addDays, type InventorySettings, type InvoiceScanResult, type StockPlan } from "#core";

/**
 * The suppliers are constants because their ids link the items, the open orders and the scanned
 * invoice. A changed id then follows everywhere it is used.
 */
const dairy = { id: "sup-dairy", name: "Highveld Dairy" };
const butcher = { id: "sup-butcher", name: "Braamfontein Meats" };
const wholesaler = { id: "sup-wholesale", name: "Reef Catering Wholesale" };
const bottler = { id: "sup-bottler", name: "Jozi Beverages" };

/**
 * Quantities are in the stock item's own unit, not in packs: 20 000 of mozzarella is two cartons
 * of 10 000. An order line's price is for the whole line, so 240 000 comes to 12 a unit, the
 * contract price that `waitingScan` compares with. VAT is a fraction, and 0 for flour and onions.
 */
export const receivingSettings: InventorySettings = {
  suppliers: [dairy, butcher, wholesaler, bottler],
  supplier_items: [
    { code: "mozzarella", supplier: dairy.id, pack: { name: "Carton", qty: 10_000 }, vat: 0.15 },
    { code: "feta", supplier: dairy.id, vat: 0.15 },
    { code: "cheddar", supplier: dairy.id, vat: 0.15 },
    { code: "ham", supplier: butcher.id, vat: 0.15 },
    { code: "bacon", supplier: butcher.id, vat: 0.15 },
    { code: "pepperoni", supplier: butcher.id, vat: 0.15 },
    { code: "wholeChicken", supplier: butcher.id, vat: 0.15 },
    { code: "flour", supplier: wholesaler.id, vat: 0 },
    { code: "tomatoes", supplier: wholesaler.id, pack: { name: "Tray", qty: 15_000 }, vat: 0.15 },
    { code: "onion", supplier: wholesaler.id, vat: 0 },
    { code: "cola330", supplier: bottler.id, vat: 0.15 },
    { code: "cola2l", supplier: bottler.id, vat: 0.15 },
    { code: "water", supplier: bottler.id, vat: 0.15 },
  ],
  open_pos: [
    {
      id: "po-1041",
      number: "PO-1041",
      supplier: dairy.id,
      supplier_name: dairy.name,
      lines: [
        { code: "mozzarella", qty: 20_000, pack: "Carton", price: 240_000, vat: 0.15 },
        { code: "feta", qty: 2000, pack: "Tub", price: 30_000, vat: 0.15 },
      ],
    },
    {
      id: "po-1042",
      number: "PO-1042",
      supplier: wholesaler.id,
      supplier_name: wholesaler.name,
      lines: [
        { code: "flour", qty: 50_000, pack: "Bag", price: 70_000, vat: 0 },
        { code: "tomatoes", qty: 30_000, pack: "Tray", price: 84_000, vat: 0.15 },
        { code: "onion", qty: 7000, pack: "Pocket", price: 14_000, vat: 0 },
      ],
    },
  ],
  incoming: [
    {
      id: "transfer-77",
      from_store: "store-2",
      from_name: "Korvu Demo Pizza Melville",
      lines: [
        { code: "pepperoni", qty: 2000 },
        { code: "water", qty: 24 },
      ],
    },
  ],
};

/** The dairy's invoice for its open order: the mozzarella has gone up, and one line matches no stock item. */
export function waitingScan(today: string): InvoiceScanResult {
  // The figures have to agree with each other. The lines come to 264 000 + 30 000 + 32 500 = 326
  // 500, VAT at 0.15 is 48 975, and together they make 375 475. Mozzarella works out at 264 000 /
  // 20 000 = 13.2 a unit against 12 before, a rise of 10 %, while feta stays at 15. The last line
  // has no `code` and so no entry in `refs`. The order id must remain that of the dairy's open
  // order above.
  return {
    id: "scan-hd-20931",
    supplier: dairy.id,
    supplier_name: dairy.name,
    po_id: "po-1041",
    invoice: "HD-20931",
    invoice_date: today,
    readable: true,
    files: [],
    totals: { ex: 326_500, vat: 48_975, inc: 375_475 },
    lines: [
      {
        src: 0,
        code: "mozzarella",
        description: "MOZZ GRATED 5X2KG",
        qty: 20_000,
        pack: { name: "Carton", qty: 10_000 },
        invoiced_qty: 2,
        unit_price: 132_000,
        price: 264_000,
        vat: 0.15,
      },
      {
        src: 1,
        code: "feta",
        description: "FETA PLAIN 1KG",
        qty: 2000,
        pack: { name: "Tub", qty: 1000 },
        invoiced_qty: 2,
        unit_price: 15_000,
        price: 30_000,
        vat: 0.15,
        confidence: { qty: 0.5 },
      },
      {
        src: 2,
        description: "CHED MATURE 2.5KG",
        qty: 2500,
        invoiced_qty: 1,
        unit_price: 32_500,
        price: 32_500,
        vat: 0.15,
      },
    ],
    refs: {
      mozzarella: {
        prev_unit: 12,
        prev_invoice: "HD-20788",
        contract_unit: 12,
        others_unit: 12.2,
        others_n: 2,
      },
      feta: { prev_unit: 15, prev_invoice: "HD-20788" },
    },
  };
}

/** The forecast, set against what the store holds now. */
export function stockPlan(today: string, onHand: (code: string) => number): StockPlan {
  // Works out how many batches of something made in the store are still to be prepared. `usage`,
  // `batchYield` and the stock held must all be in `unit`.
  const prep = (code: string, name: string, unit: string, usage: number, batchYield: number) => {
    // Rounds up, since part of a batch would fall short: 30 000 g of dough needed with 10 000 held
    // leaves 20 000, and at 12 000 a batch that makes 2. More stock than needed would give a
    // negative number, hence the floor of 0. `batchYield` must be above 0.
    const batches = Math.max(0, Math.ceil((usage - onHand(code)) / batchYield));
    // All batches go to dinner, whose name has to match an id in `parts` below. With nothing to
    // make, the list is empty rather than holding a zero.
    const by = batches > 0 ? [{ part: "dinner", batches }] : [];
    return { code, name, unit, usage, on_hand: onHand(code), batches, by };
  };
  // The day's quantity is the sum of its parts, so they cannot disagree: 11 and 19 Margheritas
  // make 30.
  const item = (name: string, lunch: number, dinner: number) => ({
    name,
    parts: { lunch, dinner },
    qty: lunch + dinner,
  });
  // Only the `prep` lines respond to `onHand`. Sales, items and the butcher's order are fixed
  // figures, with dates that move along with today. Ham has `null` where pepperoni has a date for
  // running out.
  return {
    day: today,
    sales: 1_860_000,
    parts: [
      { id: "lunch", label: "Lunch (09:00–16:00)" },
      { id: "dinner", label: "Dinner (16:00–23:00)" },
    ],
    prep: [prep("dough", "Dough", "g", 30_000, 12_000), prep("sauce", "Tomato sauce", "ml", 9500, 4000)],
    items: [
      item("Margherita", 11, 19),
      item("Pepperoni", 8, 17),
      item("Chips", 9, 12),
      item("Regina", 6, 13),
    ],
    orders: [
      {
        name: butcher.name,
        arrive: addDays(today, 2),
        total: 154_000,
        lines: [
          { name: "Pepperoni", runs_out: addDays(today, 1), packs: 4, pack: "Packet", qty: 4000, unit: "g" },
          { name: "Ham", runs_out: null, packs: 3, pack: "Packet", qty: 3000, unit: "g" },
        ],
      },
    ],
  };
}
