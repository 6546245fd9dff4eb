// The pizza shop that the mock agent serves.
import type { Catalog, Deal, DealSlot, Product, StockItem } from "#core";
import { bySize, demoPizzas, demoToppings } from "./demo-pizzas.ts";

/**
 * The keys of `ingredients` are codes from the stock list below, and each amount is in that
 * entry's unit. Garlic bread thus uses 120 g of dough and 30 g of garlic butter. The object
 * becomes a list of uses, in the order written.
 */
function item(
  sku: string,
  name: string,
  category: string,
  price: number,
  stations: string[],
  ingredients: Record<string, number>,
): Product {
  const uses = Object.entries(ingredients).map(([ingredient, qty]) => ({ ingredient, qty }));
  return { sku, name, category, kind: "item", price, stations, recipe: { version: 1, uses } };
}

/**
 * A drink passes through no station, so its list is empty, and one sale uses exactly one unit of
 * its own stock. The barcode is kept as text, in a list of one.
 */
function drink(sku: string, name: string, price: number, ingredient: string, barcode: string): Product {
  return { ...item(sku, name, "drinks", price, [], { [ingredient]: 1 }), barcodes: [{ code: barcode }] };
}

/**
 * Prices are in cents: 4500 is R45.00. Deals refer to some of these by `sku`, so renaming one
 * means changing its deal too. The ice cream's `dayparts` holds the id of a daypart in the
 * catalogue, here the one from 16:00 to 23:59.
 */
const items: Product[] = [
  item("SD-GARLIC", "Garlic Bread", "sides", 4500, ["make", "oven", "dispatch"], { dough: 120, garlic: 30 }),
  item("SD-CHIPS", "Chips", "sides", 3500, ["fryer", "dispatch"], { chips: 200 }),
  item("SD-WINGS", "Wings x6", "sides", 7500, ["fryer", "dispatch"], { wings: 6 }),
  drink("DR-COKE330", "Coke 330ml", 2200, "cola330", "6009990000018"),
  drink("DR-COKE2L", "Coke 2L", 3900, "cola2l", "6009990000025"),
  drink("DR-WATER", "Water 500ml", 1800, "water", "6009990000032"),
  item("DS-BROWNIE", "Chocolate Brownie", "desserts", 3900, ["dispatch"], { brownie: 1 }),
  {
    ...item("DS-ICE", "Ice Cream", "desserts", 3200, ["dispatch"], { icecream: 150 }),
    dayparts: ["evening"],
  },
];

/**
 * The cost is for a single unit, so it may be a fraction: dough is 1.2 per gram, and 120 g of it
 * comes to 144.
 */
function stocked(code: string, name: string, unit: string, cost: number): StockItem {
  return { code, name, unit, cost_per_unit: cost };
}

/**
 * Recipes find their stock by these codes, both the items above and the pizzas in demo-pizzas.ts.
 * A topping's `ingredient` and a pizza's extras must therefore appear here as well. Amounts follow
 * the unit: six wings are six of "ea", while 150 of ice cream is millilitres.
 */
const ingredients = [
  stocked("dough", "Dough", "g", 1.2),
  stocked("sauce", "Tomato sauce", "ml", 4),
  stocked("mozzarella", "Mozzarella", "g", 12),
  stocked("ham", "Ham", "g", 18),
  stocked("bacon", "Bacon", "g", 20),
  stocked("pepperoni", "Pepperoni", "g", 25),
  stocked("mince", "Mince", "g", 14),
  stocked("chicken", "Chicken", "g", 12),
  stocked("mushroom", "Mushroom", "g", 6),
  stocked("onion", "Onion", "g", 2),
  stocked("peppers", "Peppers", "g", 5),
  stocked("pineapple", "Pineapple", "g", 5),
  stocked("olives", "Olives", "g", 15),
  stocked("chilli", "Chilli", "g", 8),
  stocked("feta", "Feta", "g", 15),
  stocked("cheddar", "Cheddar", "g", 13),
  stocked("parmesan", "Parmesan", "g", 30),
  stocked("bbq", "BBQ sauce", "ml", 6),
  stocked("tikka", "Tikka sauce", "ml", 7),
  stocked("garlic", "Garlic butter", "g", 8),
  stocked("chips", "Chips", "g", 3),
  stocked("wings", "Wings", "ea", 700),
  stocked("cola330", "Coke 330ml", "ea", 900),
  stocked("cola2l", "Coke 2L", "ea", 2100),
  stocked("water", "Water 500ml", "ea", 600),
  stocked("brownie", "Brownie", "ea", 1200),
  stocked("icecream", "Ice cream", "ml", 5),
];

/**
 * One object serves several slots in two deals, so a change here reaches them all. The category
 * and the size code must match those of the catalogue.
 */
const largePizza: DealSlot = { name: "Large pizza", choose_from: { category: "pizzas", sizes: ["L"] } };

/**
 * A deal has one price for all its slots: two large Margheritas cost 12900 each, 25800 together,
 * but 19900 in the first deal. That deal's name states its price in words, so the two must change
 * together. The lunch deal is the only one with a time window.
 */
const deals: Deal[] = [
  { id: "D-2L199", name: "2 Large for R199", price: 19900, slots: [largePizza, largePizza] },
  {
    id: "D-FAMILY",
    name: "Family Feast",
    price: 32900,
    slots: [largePizza, largePizza, { name: "2L drink", choose_from: { skus: ["DR-COKE2L"] } }],
  },
  {
    id: "D-LUNCH",
    name: "Lunch Solo",
    price: 8900,
    slots: [
      { name: "Small pizza", choose_from: { category: "pizzas", sizes: ["S"] } },
      { name: "330ml drink", choose_from: { skus: ["DR-COKE330"] } },
    ],
    when: { days: [1, 2, 3, 4, 5], from: "11:00", to: "15:00" },
  },
];

/**
 * The codes in here refer to one another: products name categories and stations, `kitchen` names
 * stations again, and prices by size use the size codes. Rename one and its users must follow. The
 * order of `bases` matters, since itemDetails takes the first as the usual base and leaves it
 * unsaid: "trad" gives no words, "thin" gives "Thin & crispy base". The tax rate is a fraction,
 * and orderVat finds the VAT inside the total rather than adding it on top.
 */
export const demoCatalog: Catalog = {
  version: 1,
  brand: "Korvu Demo Pizza",
  currency: "ZAR",
  vat_rate: 0.15,
  delivery_fee: 3500,
  half_half: { enabled: true, pricing: "max" },
  categories: [
    { id: "pizzas", name: "Pizzas", color: "cat-1" },
    { id: "sides", name: "Sides", color: "cat-2" },
    { id: "drinks", name: "Drinks", color: "cat-3" },
    { id: "desserts", name: "Desserts", color: "cat-4" },
  ],
  sizes: [
    { code: "S", name: "Small" },
    { code: "M", name: "Medium" },
    { code: "L", name: "Large" },
  ],
  bases: [
    { code: "trad", name: "Traditional" },
    { code: "thin", name: "Thin & crispy", surcharge: bySize([500, 800, 1000]) },
  ],
  toppings: demoToppings,
  products: [...demoPizzas, ...items],
  deals,
  ingredients,
  dayparts: [
    { id: "day", name: "Lunch", from: "09:00", to: "16:00" },
    { id: "evening", name: "Dinner", from: "16:00", to: "23:59" },
  ],
  stations: [
    { code: "make", name: "Make line" },
    { code: "oven", name: "Oven" },
    { code: "fryer", name: "Fryer" },
    { code: "dispatch", name: "Cut & dispatch" },
    { code: "bar", name: "Bar" },
  ],
  kitchen: {
    stations: [
      { code: "make", kind: "parallel", slots: 2, seconds: 75 },
      { code: "oven", kind: "conveyor", slots: 6, seconds: 390 },
      { code: "fryer", kind: "parallel", slots: 2, seconds: 210 },
      { code: "dispatch", kind: "parallel", slots: 1, seconds: 25 },
    ],
    default_promise_min: 15,
    pacing: { raise_at_min: 25, pause_at_min: 45, resume_below_min: 30, up_hold_s: 60, down_hold_s: 120 },
  },
};
