// The one small menu that all tests share. It has no `hq`, no `inventory` and no price lists:
// a test passes what it is about as an override.
import type { Catalog, ModifierGroup, Product } from "../catalog/catalog.ts";
import type { StockItem } from "../catalog/inventory.ts";

/**
 * Quantities go by size code, in the unit of the stock item. A medium Margherita takes 200 g of
 * dough at 2 and 100 g of cheese at 10, which is 400 + 1000 = 1400 of ingredients.
 */
const dough = { ingredient: "DOUGH", per_size: { M: 200, L: 300 }, fixed: true };
/**
 * Both pizzas refer to this same object, so a test that changed it in place would change both
 * recipes.
 */
const cheese = { ingredient: "CHEESE", per_size: { M: 100, L: 150 } };

/**
 * The products differ in shape on purpose of coverage: prices by size or single, recipes by size
 * or by piece, and STEAK, COFFEE and MISC without any recipe, so selling those draws nothing
 * through a recipe. COLA and COFFEE name no station. A burger without extras costs 300 + 1500 +
 * 200 + 30 + 150 = 2180 in ingredients.
 */
const products: Product[] = [
  {
    sku: "MARG",
    name: "Margherita",
    category: "pizza",
    kind: "pizza",
    price: { M: 7000, L: 9000 },
    toppings: ["CHS"],
    stations: ["make", "oven"],
    recipe: { version: 1, uses: [dough, cheese] },
  },
  {
    sku: "HAWAII",
    name: "Hawaiian",
    category: "pizza",
    kind: "pizza",
    price: { M: 8500, L: 11000 },
    toppings: ["CHS", "HAM"],
    stations: ["make", "oven"],
    recipe: { version: 2, uses: [dough, cheese, { ingredient: "HAM", per_size: { M: 40, L: 60 } }] },
  },
  {
    sku: "BURGER",
    name: "Burger",
    category: "mains",
    kind: "item",
    price: 6500,
    stations: ["grill"],
    modifier_groups: ["extras"],
    recipe: {
      version: 1,
      uses: [
        { ingredient: "BUN", qty: 1, fixed: true },
        { ingredient: "PATTY", qty: 1, fixed: true },
        { ingredient: "CHEESE", qty: 20 },
        { ingredient: "ONION", qty: 15 },
        { ingredient: "BOX", qty: 1 },
      ],
    },
  },
  {
    sku: "STEAK",
    name: "Steak",
    category: "mains",
    kind: "item",
    price: 15000,
    stations: ["grill"],
    modifier_groups: ["sauce"],
  },
  {
    sku: "CHIPS",
    name: "Chips",
    category: "sides",
    kind: "item",
    price: { M: 2500, L: 3500 },
    stations: ["grill"],
    recipe: { version: 1, uses: [{ ingredient: "POTATO", per_size: { M: 150, L: 250 } }] },
  },
  {
    sku: "COLA",
    name: "Cola",
    category: "drinks",
    kind: "item",
    price: 2000,
    barcodes: [{ code: "6001234567899" }],
    recipe: { version: 1, uses: [{ ingredient: "CAN", qty: 1 }] },
  },
  { sku: "COFFEE", name: "Coffee", category: "drinks", kind: "item", price: 3000, modifier_groups: ["milk"] },
  {
    sku: "MISC",
    name: "Special",
    category: "mains",
    kind: "item",
    price: 0,
    open_price: { min: 100, max: 50000 },
  },
];

/**
 * Options change what is used as well as the price. "No cheese" takes away 20 g, exactly what the
 * burger recipe uses, so the two numbers must change together. STEAK needs exactly one sauce, as
 * `min` and `max` are both 1. The milk of a coffee comes from the "Dairy" option alone, since
 * COFFEE has no recipe.
 */
const optionGroups: ModifierGroup[] = [
  {
    id: "extras",
    name: "Extras",
    min: 0,
    max: 4,
    repeat: true,
    options: [
      { id: "ham", name: "Ham", price: 1000, ingredients: [{ ingredient: "HAM", qty: 30 }] },
      { id: "egg", name: "Egg", price: 500 },
      { id: "plain", name: "No cheese", ingredients: [{ ingredient: "CHEESE", qty: -20 }] },
    ],
  },
  {
    id: "sauce",
    name: "Sauce",
    min: 1,
    max: 1,
    options: [
      { id: "pepper", name: "Pepper" },
      { id: "mushroom", name: "Mushroom", price: 800 },
      { id: "truffle", name: "Truffle", price: 3000, hidden: true },
    ],
  },
  {
    id: "milk",
    name: "Milk",
    min: 0,
    max: 1,
    options: [
      { id: "dairy", name: "Dairy", default: true, ingredients: [{ ingredient: "MILK", qty: 100 }] },
      { id: "oat", name: "Oat", price: 600 },
    ],
  },
];

/**
 * Costs are per `unit`, so a medium portion of chips is 150 g × 1.5 = 225. The generated
 * restaurant draws its dice once or more per code in this list, so adding or moving an item
 * changes every log it generates.
 */
const stockItems: StockItem[] = [
  { code: "DOUGH", name: "Dough", unit: "g", cost_per_unit: 2, allergens: ["gluten"] },
  { code: "CHEESE", name: "Cheese", unit: "g", cost_per_unit: 10, allergens: ["milk"] },
  { code: "HAM", name: "Ham", unit: "g", cost_per_unit: 12 },
  { code: "BUN", name: "Bun", unit: "ea", cost_per_unit: 300, allergens: ["gluten"] },
  { code: "PATTY", name: "Patty", unit: "ea", cost_per_unit: 1500 },
  { code: "ONION", name: "Onion", unit: "g", cost_per_unit: 2 },
  { code: "POTATO", name: "Potato", unit: "g", cost_per_unit: 1.5 },
  { code: "MILK", name: "Milk", unit: "ml", cost_per_unit: 2, allergens: ["milk"] },
  { code: "CAN", name: "Cola can", unit: "ea", cost_per_unit: 800, packs: [{ name: "Case", qty: 24 }] },
  { code: "BOX", name: "Box", unit: "ea", cost_per_unit: 150, category: "Packaging" },
];

/**
 * Overrides replace whole top-level fields and are not merged: passing one ingredient leaves just
 * that one, while the recipes still name the others. The outer object is new on every call, but
 * `products`, `modifier_groups` and `ingredients` are the shared arrays above, so a test must not
 * change them in place.
 */
export function testCatalog(overrides: Partial<Catalog> = {}): Catalog {
  // The deals are priced below their parts, so that a discount shows. Two large Margheritas are
  // 18000 apart and 16000 together, and a burger with a cola is 8500 apart and 7900 together. No
  // product is made at the "pass" station; it is there as the expediter.
  return {
    version: 1,
    brand: "Test Kitchen",
    currency: "ZAR",
    vat_rate: 0.15,
    categories: [
      { id: "pizza", name: "Pizzas" },
      { id: "mains", name: "Mains" },
      { id: "sides", name: "Sides" },
      { id: "drinks", name: "Drinks" },
    ],
    sizes: [
      { code: "M", name: "Medium" },
      { code: "L", name: "Large" },
    ],
    bases: [
      { code: "classic", name: "Classic" },
      { code: "thin", name: "Thin", surcharge: { M: 500, L: 800 } },
    ],
    toppings: [
      { code: "CHS", name: "Cheese", ingredient: "CHEESE", price: { M: 1000, L: 1500 } },
      { code: "HAM", name: "Ham", ingredient: "HAM", price: { M: 1200, L: 1800 }, portion: { M: 40, L: 60 } },
    ],
    half_half: { enabled: true, pricing: "max" },
    products,
    modifier_groups: optionGroups,
    deals: [
      {
        id: "TWO-LARGE",
        name: "Two large pizzas",
        price: 16000,
        slots: [
          { name: "First pizza", choose_from: { category: "pizza", sizes: ["L"] } },
          { name: "Second pizza", choose_from: { category: "pizza", sizes: ["L"] } },
        ],
      },
      {
        id: "MEAL",
        name: "Burger meal",
        price: 7900,
        slots: [
          { name: "Burger", choose_from: { skus: ["BURGER"] } },
          { name: "Drink", choose_from: { category: "drinks" } },
        ],
      },
    ],
    stations: [
      { code: "make", name: "Make line" },
      { code: "oven", name: "Oven" },
      { code: "grill", name: "Grill" },
      { code: "pass", name: "Pass", expediter: true },
    ],
    ingredients: stockItems,
    ...overrides,
  };
}
