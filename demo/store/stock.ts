// What is on the shelves. Deliveries go to the store room; the kitchen cooks from its line and fills that from there.
import type { InventorySettings, StockItem } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";

/** `store` and `line` are what this morning's count found in each place. */
type Row = [
  code: string,
  area: string,
  pack: string,
  packQty: number,
  par: number,
  store: number,
  line?: number,
];

// biome-ignore format: one item a line
const shelves: Row[] = [
  ["dough", "fridge", "Tray", 3000, 24_000, 6000, 18_000],
  ["sauce", "fridge", "Tub", 2000, 8000, 0, 4500],
  ["mozzarella", "fridge", "Bag", 2000, 20_000, 14_000, 5000],
  ["ham", "fridge", "Packet", 1000, 4000, 3000, 1500],
  ["bacon", "fridge", "Packet", 1000, 4000, 3000, 1200],
  ["pepperoni", "fridge", "Packet", 1000, 4000, 1000, 900],
  ["mince", "fridge", "Packet", 1000, 3000, 2000, 1000],
  ["chicken", "fridge", "Tub", 1000, 5000, 3000, 2000],
  ["mushroom", "fridge", "Punnet", 250, 3000, 2500, 1000],
  ["onion", "dry", "Pocket", 7000, 7000, 7000, 1500],
  ["peppers", "fridge", "Box", 5000, 4000, 3500, 1000],
  ["pineapple", "dry", "Tin", 825, 3300, 4950, 825],
  ["olives", "dry", "Bucket", 2000, 2000, 2000, 600],
  ["chilli", "fridge", "Punnet", 250, 750, 500, 400],
  ["feta", "fridge", "Tub", 1000, 3000, 3000, 800],
  ["cheddar", "fridge", "Block", 2500, 2500, 2500, 700],
  ["parmesan", "fridge", "Wedge", 500, 1000, 1000, 400],
  ["bbq", "dry", "Bottle", 2000, 4000, 4000, 1200],
  ["tikka", "dry", "Bottle", 2000, 2000, 2000, 900],
  ["garlic", "fridge", "Tub", 1000, 2000, 2000, 800],
  ["chips", "freezer", "Bag", 2500, 20_000, 20_000, 5000],
  ["wings", "freezer", "Box", 60, 180, 180, 72],
  ["cola330", "drinks", "Case", 24, 96, 120],
  ["cola2l", "drinks", "Case", 6, 24, 30],
  ["water", "drinks", "Case", 24, 48, 41],
  ["brownie", "fridge", "Tray", 12, 24, 28],
  ["icecream", "freezer", "Tub", 5000, 10_000, 12_500],
  ["flour", "dry", "Bag", 12_500, 50_000, 62_500],
  ["yeast", "dry", "Packet", 500, 1000, 1500],
  ["oil", "dry", "Can", 5000, 5000, 8000],
  ["tomatoes", "dry", "Tin", 2500, 30_000, 22_500],
  ["wholeChicken", "fridge", "Crate", 12_000, 12_000, 9000],
];

/** What goes into batches and portions, and is sold in nothing by itself. */
const rawGoods: StockItem[] = [
  { code: "flour", name: "Pizza flour", unit: "g", cost_per_unit: 1.4 },
  { code: "yeast", name: "Dried yeast", unit: "g", cost_per_unit: 9 },
  { code: "oil", name: "Olive oil", unit: "ml", cost_per_unit: 13 },
  { code: "tomatoes", name: "Peeled tomatoes", unit: "g", cost_per_unit: 2.8 },
  { code: "wholeChicken", name: "Whole chicken", unit: "g", cost_per_unit: 5.5 },
];

const handling: Record<string, Partial<StockItem>> = {
  dough: {
    batch: {
      yield: 12_000,
      location: "line",
      uses: [
        { ingredient: "flour", qty: 7500 },
        { ingredient: "yeast", qty: 60 },
        { ingredient: "oil", qty: 250 },
      ],
    },
  },
  sauce: {
    weigh: { container_g: 120, density: 1.05 },
    batch: {
      yield: 4000,
      location: "line",
      uses: [
        { ingredient: "tomatoes", qty: 5000 },
        { ingredient: "oil", qty: 150 },
      ],
    },
  },
  wholeChicken: {
    portions: {
      from: 6000,
      outputs: [
        { ingredient: "chicken", qty: 3200 },
        { ingredient: "wings", qty: 8, weight: 90 },
      ],
    },
  },
  mozzarella: { weigh: { container_g: 350 }, allergens: ["milk"] },
  oil: { weigh: { container_g: 380, full_g: 4980, density: 0.92 } },
  olives: { weigh: { container_g: 150 } },
};

export const stockItems: StockItem[] = [...demoCatalog.ingredients, ...rawGoods].map((item) => {
  const row = shelves.find(([code]) => code === item.code);
  if (!row) return item;
  const [, area, name, qty, par] = row;
  return { ...item, area, par, packs: [{ name, qty }], ...handling[item.code] };
});

export const firstCount = shelves.flatMap(([code, , , , , store, line]) => [
  { code, qty: store, location: "main" },
  ...(line === undefined ? [] : [{ code, qty: line, location: "line" }]),
]);

export const stockSettings: InventorySettings = {
  locations: [
    { id: "main", name: "Store room" },
    { id: "line", name: "Kitchen line", from: "main" },
  ],
  station_locations: { make: "line", fryer: "line" },
  item_locations: { dough: "line", sauce: "line" },
  loc_par: { line: { dough: 12_000, sauce: 4000, mozzarella: 4000, chips: 2500 } },
  essential: [
    { code: "mozzarella", locked: true },
    { code: "dough", locked: true },
    { code: "wings" },
    { code: "cola330" },
  ],
  areas: [
    { id: "fridge", name: "Cold room" },
    { id: "freezer", name: "Freezer" },
    { id: "dry", name: "Dry store" },
    { id: "drinks", name: "Drinks fridge" },
  ],
  barcodes: [
    { barcode: "6009990000018", code: "cola330", qty: 1 },
    { barcode: "6009990001015", code: "cola330", pack: "Case" },
    { barcode: "6009990001022", code: "mozzarella", pack: "Bag" },
    { barcode: "6009990001039", code: "flour", pack: "Bag" },
  ],
  stores: [
    { id: "store-2", name: "Korvu Demo Pizza Melville" },
    { id: "store-3", name: "Korvu Demo Pizza Fourways" },
  ],
  expense_accounts: [
    { id: "cleaning", name: "Cleaning", vat: "standard" },
    { id: "produce", name: "Fresh produce", vat: "zero" },
    { id: "repairs", name: "Repairs", vat: "standard" },
    { id: "transport", name: "Staff transport", vat: "exempt" },
  ],
};

/** What head office asks of the store today. */
export function stockRequests(today: string): InventorySettings {
  return {
    requests: [
      {
        id: `move-${today}`,
        kind: "move",
        from: "main",
        to: "line",
        lines: [{ code: "pepperoni", qty: 1000 }],
        note: "Before the evening rush",
      },
      { id: `make-${today}`, kind: "make", code: "dough", batches: 1, location: "line" },
    ],
    count_asks: [
      {
        id: `ask-${today}`,
        ask: true,
        count_kind: "essential",
        location: "main",
        by: "Karen at head office",
        lines: [{ code: "cola330" }, { code: "cola2l" }, { code: "water" }],
      },
    ],
    count_requests: [
      {
        id: `sheet-${today}`,
        count_kind: "full",
        location: "main",
        by: "Karen at head office",
        note: "From the area manager's visit",
        lines: [
          { code: "flour", qty: 62_500 },
          { code: "tomatoes", qty: 20_000 },
        ],
      },
    ],
  };
}
