// What people in a restaurant are sent to do, as the presses that it takes. Another hand may have been there first,
// so an errand asks the page before each choice, and ends early when there is nothing to do.
import { staff } from "../../../demo/store/staff.ts";
import { type Errand, type Hand, unfolding } from "./hand.ts";
import type { Press } from "./screen.ts";

const menu: [category: string, ...items: RegExp[]][] = [
  ["Desserts", /^Chocolate Brownie/, /^Ice Cream/],
  ["Sides", /^Garlic Bread/, /^Chips/, /^Wings/],
  ["Drinks", /^Coke 330ml/, /^Water/],
];
const approval = { pin: staff.manager.pin };

async function* ringUp({ dice, screen }: Hand, most: number): AsyncGenerator<Press, void> {
  for (let count = dice.between(1, most); count > 0; count--) {
    const [category, ...items] = dice.pick(menu);
    yield category;
    yield screen.page.locator(".till-main").getByRole("button", { name: dice.pick(items) });
  }
}

/** From the pay sheet on, until nothing is due. */
async function* takeMoney(hand: Hand): AsyncGenerator<Press, void> {
  if (hand.dice.chance(0.5)) {
    yield "Card";
    if (hand.dice.chance(0.3)) yield /^10% R/;
    yield /^Card R/;
  } else {
    yield "Cash";
    const note = await hand.oneOf(/^R\d+.00 ?change/);
    if (note && hand.dice.chance(0.3)) yield note;
    yield /^Take cash/;
  }
}

/** Whoever left an order in front has to put it aside first. */
async function* newOrder(hand: Hand): AsyncGenerator<Press, void> {
  yield "Counter";
  if (await hand.offers("New")) yield "New";
}

async function* openBackOffice(hand: Hand): AsyncGenerator<Press, void> {
  yield* unfolding(hand, "Stock & cash");
  if (await hand.offers("1")) yield approval;
}

export const tillErrands: Record<string, Errand> = {
  async *"sell at the counter"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 3);
    yield /^Pay R/;
    yield* takeMoney(hand);
  },

  async *"serve a table"(hand) {
    yield "Tables";
    const free = await hand.oneOf(/, Free$/);
    if (!free) return;
    yield free;
    yield /^Seat \d/;
    yield* ringUp(hand, 4);
    yield /^Add to table/;
  },

  async *"bring a table its bill"(hand) {
    yield "Tables";
    const guests = await hand.oneOf(/, (In kitchen|Bill printed)$/);
    if (!guests) return;
    yield guests;
    yield "Pay or split bill";
    yield* takeMoney(hand);
  },

  async *"clear a table"(hand) {
    yield "Tables";
    const left = await hand.oneOf(/, Paid · clear table$/);
    if (!left) return;
    yield left;
    yield /^(Clear|Close) \d/;
  },

  async *"split a bill"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 3);
    yield /^Pay R/;
    yield "Split bill";
    yield "Split 2 ways";
    yield* takeMoney(hand);
    yield* takeMoney(hand);
  },

  async *"give money back"(hand) {
    yield "Orders";
    const sold = await hand.oneOf(/^Refund$/);
    if (!sold) return;
    yield sold;
    yield approval;
    yield hand.dice.pick([/^Full/, /^R20/]);
    yield "Wrong order";
    yield /^Refund R/;
  },

  async *"put two tables together"(hand) {
    yield "Tables";
    const guests = await hand.oneOf(/, (In kitchen|Bill printed)$/);
    if (!guests) return;
    yield guests;
    yield "Merge with a table";
    const other = await hand.oneOf(/^\d+ · R/);
    if (other) yield other;
  },

  async *"throw an order away"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 2);
    yield "Clear";
  },

  async *"take in a delivery"(hand) {
    yield* openBackOffice(hand);
    yield /^Receive stock/;
    const ordered = await hand.oneOf(/PO-\d/);
    if (!ordered) return;
    yield ordered;
    yield "Receive";
  },

  async *"write off what was dropped"(hand) {
    yield* openBackOffice(hand);
    yield /^Record wastage/;
    yield "Chocolate Brownie";
    yield "Dropped";
    yield "Record wastage";
  },
};

export const kitchenErrands: Record<string, Errand> = {
  async *cook(hand) {
    const ticket = await hand.oneOf(/Tap (to send|when done)/);
    if (ticket) yield ticket;
  },
};
