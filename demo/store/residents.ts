// The retirement village next door: its residents pay from a wallet and book their meals ahead.
import { addDays, type HouseAccount, type HqSettings, type MealMenu, weekdayOf } from "#core";

const estate = "Jacaranda Village";
/**
 * Counts today, so the last menu is for 13 days from now. `tradeMorning` books a meal two days
 * ahead, which needs at least three.
 */
const daysOfMenus = 14;

/** `wallet` is what they have left; below 0 they owe. */
const people = [
  { number: "101", name: "Margaret Botha", tag_uid: "04A1B2C3", wallet: 84_000 },
  { number: "102", name: "Solomon Khumalo", tag_uid: "04D4E5F6", wallet: 32_500 },
  { number: "117", name: "Fatima Essop", tag_uid: "04778899", wallet: 4000 },
  { number: "204", name: "Desmond O'Reilly", wallet: -12_500 },
];

/**
 * An account counts what is owed, a wallet what is left, so the sign turns: 84 000 in the wallet
 * is a balance of -84 000, and Desmond's -12 500 is a debt of 12 500, within the limit of 20 000.
 */
export const residentWallets: HouseAccount[] = people.map(({ number, name, wallet }) => ({
  id: `res-${number}`,
  name,
  balance: -wallet,
  limit: 20_000,
}));

/** Lunch A, lunch B, dinner A and dinner B, from Sunday on. */
const dishes = [
  ["Roast chicken and potatoes", "Butternut bake", "Minestrone and a roll", "Toasted cheese and tomato"],
  ["Beef lasagne", "Spinach cannelloni", "Chicken soup", "Margherita and salad"],
  ["Bobotie and yellow rice", "Lentil curry", "Fish cakes", "Mushroom omelette"],
  ["Chicken pie", "Vegetable risotto", "Spaghetti bolognese", "Greek salad"],
  ["Cottage pie", "Stuffed peppers", "Regina and salad", "Pea soup"],
  ["Hake and chips", "Macaroni cheese", "Chicken wrap", "Roast vegetable pizza"],
  ["Lamb stew", "Gnocchi in tomato sauce", "Boerewors and pap", "Quiche and salad"],
] as const;

function menusOf(date: string): MealMenu[] {
  // The weekday is the index into `dishes`, with 0 for Sunday. The fallback covers an index
  // outside the table and lets the four names be unpacked without a check.
  const [lunchA, lunchB, dinnerA, dinnerB] = dishes[weekdayOf(date)] ?? dishes[0];
  return [
    { date, daypart: "lunch", option: "A", name: lunchA, price: 6500 },
    { date, daypart: "lunch", option: "B", name: lunchB, price: 5500 },
    { date, daypart: "dinner", option: "A", name: dinnerA, price: 5500 },
    { date, daypart: "dinner", option: "B", name: dinnerB, price: 4500 },
  ];
}

export function residentSettings(today: string): HqSettings {
  // The wallet is left out of each resident, so the money stands in one place, the account.
  // `account_id` is built just as in `residentWallets`, and the two must stay alike for a meal to
  // find its account.
  return {
    residents: {
      list: people.map(({ wallet: _, ...person }) => ({
        ...person,
        estate,
        account_id: `res-${person.number}`,
      })),
    },
    meals: {
      dayparts: ["lunch", "dinner"],
      menus: Array.from({ length: daysOfMenus }, (_, offset) => menusOf(addDays(today, offset))).flat(),
      cutoffs: [
        { daypart: "lunch", days_before: 1, time: "18:00" },
        { daypart: "dinner", days_before: 0, time: "14:00" },
      ],
    },
  };
}
