// The demo store's pizzas and their toppings. Amounts by size stand as small, medium, large.
import type { BySize, Product, RecipeUse, Topping } from "#core";

/**
 * The position alone tells which size an amount belongs to, so the order must hold in every list
 * below.
 */
type Sizes = [small: number, medium: number, large: number];

/**
 * The keys are the size codes of the demo catalogue: [500, 800, 1000] becomes S 500, M 800, L
 * 1000. Another size needs a place in the tuple, a key here and a row in the catalogue.
 */
export const bySize = ([S, M, L]: Sizes): BySize => ({ S, M, L });

const meatPrice: Sizes = [1800, 2200, 2800];
const vegetablePrice: Sizes = [1000, 1200, 1500];

/**
 * The stock used is normally named like the topping. Only the extra cheese differs: its code is
 * "cheese", but it draws on "mozzarella".
 */
function topping(code: string, name: string, price: Sizes, ingredient = code): Topping {
  return { code, name, ingredient, price: bySize(price) };
}

/**
 * This must stand above `demoPizzas`, whose rows look their toppings up here while the module
 * loads.
 */
export const demoToppings = [
  topping("cheese", "Extra cheese", [1500, 2000, 2500], "mozzarella"),
  topping("ham", "Ham", meatPrice),
  topping("bacon", "Bacon", meatPrice),
  topping("pepperoni", "Pepperoni", meatPrice),
  topping("mince", "Mince", meatPrice),
  topping("chicken", "Chicken", meatPrice),
  topping("mushroom", "Mushroom", vegetablePrice),
  topping("onion", "Onion", vegetablePrice),
  topping("peppers", "Peppers", vegetablePrice),
  topping("pineapple", "Pineapple", vegetablePrice),
  topping("olives", "Olives", vegetablePrice),
  topping("chilli", "Chilli", vegetablePrice),
  topping("feta", "Feta", [1500, 1800, 2200]),
];

/**
 * `per_size` holds the amount for each size; in the calls below, `qty` equals the amount for a
 * large one.
 */
function use(ingredient: string, qty: number, perSize: Sizes): RecipeUse {
  return { ingredient, qty, per_size: bySize(perSize) };
}

/**
 * Toppings are codes that give the pizza its description and part of its recipe; a code without a
 * topping stands for itself in both. Extras are stock codes that enter the recipe only, so the
 * description does not mention them. An empty list of toppings joins to an empty text, which is
 * why the description falls back with `||`.
 */
function pizza(sku: string, name: string, price: Sizes, toppings: string[], extras: string[] = []): Product {
  const toppingOf = (code: string) => demoToppings.find((known) => known.code === code);
  return {
    sku,
    name,
    category: "pizzas",
    kind: "pizza",
    price: bySize(price),
    toppings,
    desc: toppings.map((code) => toppingOf(code)?.name ?? code).join(", ") || "Tomato, mozzarella",
    stations: ["make", "oven", "dispatch"],
    recipe: {
      version: 1,
      uses: [
        use("dough", 300, [150, 220, 300]),
        use("sauce", 90, [60, 80, 90]),
        use("mozzarella", 180, [100, 140, 180]),
        ...toppings.map((code) => use(toppingOf(code)?.ingredient ?? code, 60, [40, 50, 60])),
        ...extras.map((ingredient) => use(ingredient, 30, [20, 25, 30])),
      ],
    },
  };
}

/**
 * A medium BBQ Chicken uses 220 dough, 80 sauce, 140 mozzarella, 50 each of chicken and onion, and
 * 25 of the extra sauce. Its description reads "Chicken, Onion".
 */
export const demoPizzas = [
  pizza("PZ-MARG", "Margherita", [6900, 9900, 12900], []),
  pizza("PZ-REG", "Regina", [7900, 10900, 13900], ["ham", "mushroom"]),
  pizza("PZ-HAW", "Hawaiian", [7900, 10900, 13900], ["ham", "pineapple"]),
  pizza("PZ-PEP", "Pepperoni", [8500, 11900, 14900], ["pepperoni"]),
  pizza("PZ-BBQ", "BBQ Chicken", [8900, 12500, 15500], ["chicken", "onion"], ["bbq"]),
  pizza("PZ-VEG", "Veggie Supreme", [8200, 11500, 14500], ["peppers", "mushroom", "olives", "onion"]),
  pizza("PZ-MEX", "Mexicana", [8900, 12500, 15500], ["mince", "chilli", "peppers", "onion"]),
  pizza("PZ-4CH", "Four Cheese", [9200, 12900, 15900], ["feta"], ["cheddar", "parmesan"]),
  pizza("PZ-MEAT", "Meat Feast", [9900, 13900, 16900], ["ham", "bacon", "pepperoni", "mince"]),
  pizza("PZ-CHM", "Chicken & Mushroom", [8900, 12200, 15200], ["chicken", "mushroom"]),
  pizza("PZ-BAF", "Bacon & Feta", [8500, 11900, 14900], ["bacon", "feta"]),
  pizza("PZ-TIK", "Tikka Chicken", [9200, 12900, 15900], ["chicken", "peppers", "chilli"], ["tikka"]),
];
