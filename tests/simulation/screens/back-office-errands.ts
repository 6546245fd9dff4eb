// What keeps the store going beside the selling: its stock, its cash and its people's hours.
import { cashUp } from "./closing.ts";
import { type Errand, type Hand, unfolding, withManager } from "./hand.ts";
import type { Press } from "./screen.ts";
import { someMoney } from "./selling.ts";

/**
 * Plays the back-office jobs of a simulated person as generators that yield one press, field entry
 * or PIN at a time for the caller to carry out. Between yields they look at the screen through
 * `hand`, so each step depends on what the last one brought up. Most jobs open their form with
 * `openBackOffice`, which skips the menu if the task is already on offer, and end in `record`,
 * which deals with a manager's approval. A job that finds nothing to do returns early and leaves
 * the screen as it is.
 */
async function* openBackOffice(hand: Hand, task: RegExp): AsyncGenerator<Press, void> {
  if (!(await hand.offers(task))) {
    yield* unfolding(hand, "Stock & cash");
    yield* withManager(hand);
  }
  yield task;
}

/** Pressed again while the form still stands there: it has not been confirmed. */
async function* record(hand: Hand, button: string | RegExp): AsyncGenerator<Press, void> {
  yield button;
  yield* withManager(hand);
  if (!(await hand.offers(button))) return;
  yield button;
  yield* withManager(hand);
}

/**
 * In tenths of a gram: a draw of 4321 becomes "432.1". The wide range matters, because the audit
 * takes two equal quantities of the same kind of movement for one recorded twice.
 */
const someGrams = ({ dice }: Hand) => String(dice.between(10, 9999) / 10);

/** All but recording it. */
export const enterWastage: Errand = async function* (hand) {
  yield* openBackOffice(hand, /^Record wastage/);
  yield "An ingredient";
  yield { field: "Add an item", text: "Feta" };
  yield { field: "g", text: someGrams(hand) };
  yield "Dropped";
};

/**
 * Needs the form as `enterWastage` leaves it; the two are apart so that something else can happen
 * in between.
 */
export const recordWastage: Errand = (hand) => record(hand, "Record wastage");

export const backOfficeErrands: Record<string, Errand> = {
  async *"take in a delivery"(hand) {
    yield* openBackOffice(hand, /^Receive stock/);
    const ordered = await hand.oneOf(/PO-\d/);
    if (!ordered) return;
    yield ordered;
    yield* record(hand, "Receive");
  },

  async *"write off what was dropped"(hand) {
    yield* enterWastage(hand);
    yield* recordWastage(hand);
  },

  async *"send stock to another store"(hand) {
    yield* openBackOffice(hand, /^Send to a store/);
    yield { field: "Send to", text: "Korvu Demo Pizza Melville" };
    yield { field: "Add an item", text: "Olives" };
    yield { field: "g", text: someGrams(hand) };
    yield* record(hand, "Send transfer");
  },

  async *"send goods back"(hand) {
    yield* openBackOffice(hand, /^Return to supplier/);
    yield { field: "Back to", text: "Highveld Dairy" };
    yield { field: "Add an item", text: "Cheddar" };
    yield { field: "g", text: someGrams(hand) };
    yield* record(hand, "Send back");
  },

  async *"fill up the kitchen"(hand) {
    yield* openBackOffice(hand, /^Move stock/);
    // What lies there stands beside the name.
    const options = hand.screen.page.locator("option").filter({ hasText: /^Ham/ });
    // Does not wait: with no such option the list is empty, and the errand ends without moving
    // anything.
    const [ham] = await options.allInnerTexts();
    if (!ham) return;
    yield { field: "Add an item", text: ham };
    yield { field: "Loose (g)", text: someGrams(hand) };
    yield* record(hand, "Move stock");
  },

  async *"make a batch of dough"(hand) {
    yield* openBackOffice(hand, /^Make a batch/);
    yield hand.dice.pick(["½", "1", "2"]);
    // The button's label carries the amount, as in "Make ½", and the pattern needs it so as not to
    // match "Make a batch".
    yield* record(hand, /^Make [½\d]/);
  },

  async *"cut up a chicken"(hand) {
    yield* openBackOffice(hand, /^Cut into portions/);
    yield { field: hand.screen.page.getByRole("textbox", { name: /^How much/ }), text: someGrams(hand) };
    yield* record(hand, /^Cut \d/);
  },

  async *"count the drinks"(hand) {
    // Head office asks for some, until somebody has counted them.
    const { inventory } = hand.screen.agent.store.catalog;
    // Covers both a catalog without requests and an empty list of them.
    if (!inventory?.count_asks?.length) return;
    yield* openBackOffice(hand, /^Count asked for/);
    const front = await hand.screen.front();
    // `all` takes the fields that are there at this moment, so each drink asked for gets a count
    // of its own.
    for (const field of await front.getByRole("textbox", { name: /^Loose/ }).all())
      yield { field, text: String(hand.dice.between(20, 99)) };
    yield "Review count";
    yield { field: "Reason for every difference not given yet", text: "Last count was wrong" };
    // Yielded directly and not through `record`, so it is neither approved by a manager here nor
    // pressed a second time.
    yield "Submit to head office";
  },

  async *"pay for something in cash"(hand) {
    yield* openBackOffice(hand, /^Cash drawer/);
    yield /^Pay out/;
    yield /^Cleaning/;
    yield { field: "Amount (R)", text: someMoney(hand) };
    yield* record(hand, "Save");
  },

  async *"put change into the drawer"(hand) {
    yield* openBackOffice(hand, /^Cash drawer/);
    yield /^Pay in/;
    yield { field: "Amount (R)", text: someMoney(hand) };
    yield { field: "Reason", text: "Change from the bank" };
    yield* record(hand, "Save");
  },

  "cash up between shifts": cashUp,

  async *"clock in, out or into a break"(hand) {
    // Matches "Clock" alone or with a number of people, as in "Clock · 3", but not "Clock in" or
    // "Clock out".
    yield* unfolding(hand, /^Clock( · \d+)?$/);
    yield { pin: hand.person.pin };
    // The buttons on offer depend on whether this person is at work or on a break, so the screen
    // decides which punch it is.
    const punch = await hand.oneOf(/^(Clock (in|out)|Start break|End break)/);
    if (!punch) return;
    yield punch;
    yield* withManager(hand, "Covering a shift");
  },

  async *"mark something sold out, or back on"(hand) {
    yield* unfolding(hand, "Stock");
    yield /^Ice Cream/;
    yield* withManager(hand);
  },
};
