// What people in a restaurant are sent to do, as the presses that it takes. Another hand may have been there first,
// so an errand asks the page before each choice, and ends early when there is nothing to do.
import type { Locator } from "playwright-core";
import { regulars } from "../../../demo/store/customers.ts";
import { backOfficeErrands } from "./back-office-errands.ts";
import { giveBack } from "./closing.ts";
import { type Errand, type Hand, unfolding, viewOrder, withManager } from "./hand.ts";
import type { Press } from "./screen.ts";
import {
  discountOrder,
  newOrder,
  onMenu,
  payCash,
  payFromWallet,
  ringUp,
  sell,
  someMoney,
  takeMoney,
} from "./selling.ts";

/**
 * "Seated" is left out here though onTab has it: a table named `7, Seated` or `7, Free` is passed
 * over, and `7, In kitchen` is taken.
 */
const atTable = /, (In kitchen|Bill printed)$/;
const onTab = /, (Seated|In kitchen|Bill printed)$/;

/** Presses one of those on a list. Tells whether there was any. */
async function* pickFrom(
  hand: Hand,
  list: string,
  name: RegExp,
  within?: Locator,
): AsyncGenerator<Press, boolean> {
  yield* unfolding(hand, list);
  // Looked for after the list has been unfolded, since its entries may not be on the page before
  // that.
  const found = await hand.oneOf(name, within);
  if (found) yield found;
  // The caller gets this answer through `yield*`. A plain call would give a generator, which
  // counts as true and presses nothing.
  return found !== undefined;
}

/**
 * Returns pickFrom's generator unstarted, so callers still need `yield*`. Without a state it takes
 * tables with an order under way; other errands ask for free or paid ones.
 */
const goToTable = (hand: Hand, state = atTable) => pickFrom(hand, "Tables", state);

/**
 * On true, the table's order is in view, and the caller can go on with its lines. On false, no
 * table was pressed, and the caller should stop.
 */
async function* openTable(hand: Hand): AsyncGenerator<Press, boolean> {
  if (!(yield* goToTable(hand))) return false;
  yield "Open order";
  yield* viewOrder(hand);
  return true;
}

/**
 * A locator looks at the page when it is used, not when it is made, so this follows the lines as
 * they change.
 */
const orderLines = ({ screen }: Hand) => screen.page.locator(".order-lines .rows").getByRole("button");

/** Its orders are none of the store's. */
export const practice = "practise a sale";

/**
 * The key names the errand, and the generator yields one press at a time, so whatever it asks the
 * page between two yields sees the effect of the presses before. A bare `return` ends it early.
 * The back-office errands are spread in last and would replace one of the same name.
 */
export const tillErrands: Record<string, Errand> = {
  async *"sell at the counter"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 3);
    yield* sell(hand);
  },

  async *"sell at a discount"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 3);
    yield* discountOrder(hand);
    // A discount may leave nothing due. The order then ends with this button, and there is no
    // payment to take.
    if (await hand.offers(/^Finish, nothing/)) yield /^Finish, nothing/;
    else yield* sell(hand);
  },

  async *"change a price"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 2);
    yield* viewOrder(hand);
    // Hands over the locator for the lines, without choosing one of the two here.
    yield { hold: orderLines(hand) };
    yield { field: "New price in rand", text: hand.dice.pick(["12,50", "31", "90"]) };
    yield "Goodwill";
    yield "Change price";
    yield* withManager(hand);
    yield* sell(hand);
  },

  async *"make two pizzas a deal"(hand) {
    yield* newOrder(hand);
    yield "Pizzas";
    for (const pizza of [/^Margherita/, /^Pepperoni/]) {
      yield onMenu(hand, pizza);
      yield /^Large/;
      yield /^Add · R/;
    }
    // The deal needs both pizzas, so this waits until the loop has put the second one on the
    // order.
    yield "Apply";
    yield* sell(hand);
  },

  async *"make a pizza a meal"(hand) {
    yield* newOrder(hand);
    yield "Pizzas";
    yield onMenu(hand, /^Margherita/);
    yield /^Large/;
    yield /^Add · R/;
    // The Margherita is on the order by now. The Pepperoni goes into the meal with "Choose", not
    // "Add", and "Add deal" comes last, once the drink is chosen too.
    yield "Make meal";
    yield /^Pepperoni/;
    yield /^Choose · R/;
    yield /^Coke 2L/;
    yield /^Add deal/;
    yield* sell(hand);
  },

  async *"sell a gift voucher"(hand) {
    yield* newOrder(hand);
    // The voucher is sold sometimes beside another item and sometimes alone.
    if (hand.dice.chance(0.5)) yield* ringUp(hand, 1);
    yield* unfolding(hand, "Gift voucher", ".order");
    yield hand.dice.pick(["R50.00", "R200.00"]);
    yield* sell(hand);
  },

  async *"sell to a resident"(hand) {
    yield* newOrder(hand);
    yield* unfolding(hand, "Resident");
    yield hand.dice.pick([/^101/, /^102/, /^117/]);
    // Money is added before anything is rung up, so it is there when the wallet pays at the end.
    if (hand.dice.chance(0.3)) {
      yield "Top up";
      yield { field: "Amount to add (R)", text: someMoney(hand) };
      yield /^Cash R/;
    }
    yield* ringUp(hand, 3);
    yield* payFromWallet(hand);
  },

  async *"take an order by phone"(hand) {
    const service = hand.dice.pick(["Delivery", "Collection"]);
    yield service;
    yield { field: "Phone", text: regulars.naledi.phone };
    // The address is pressed where the page shows it; otherwise the errand goes straight on to
    // "Save".
    const address = await hand.oneOf(/Tyrwhitt/);
    if (address) yield address;
    yield "Save";
    yield* ringUp(hand, 4);
    // Some pay as they order, others at the door.
    if (hand.dice.chance(0.5)) yield* sell(hand);
    else yield* unfolding(hand, "Send", ".order");
  },

  async *"take money for an open order"(hand) {
    // A guest may have paid at a till that is out of touch, and would say so.
    if (!hand.screen.clock.inTouch) return;
    // Keeps the pick within the open orders, so a button with " due" elsewhere in the list is not
    // taken.
    const open = hand.screen.page.getByRole("region", { name: "Open", exact: true });
    if (!(yield* pickFrom(hand, "Orders", / due/, open))) return;
    // An order that still offers "Add to" gets that press instead, and the errand ends without
    // taking money.
    if (await hand.offers(/^Add to/)) yield /^Add to/;
    else if (await hand.offers(/^Pay.* R/)) {
      yield /^Pay.* R/;
      yield* takeMoney(hand);
    }
  },

  async *"send a driver"(hand) {
    if (yield* pickFrom(hand, "Orders", /^Dispatch$/)) yield hand.dice.pick(["Bongani", "Yusuf"]);
  },

  async *"call an order, and hand it over"(hand) {
    if (!(yield* pickFrom(hand, "Orders", /^Ready$/))) return;
    // This search is not tied to the order just called, so another one that waits to be collected
    // may be handed over.
    const handedOver = await hand.oneOf(/^Collected$/);
    if (handedOver) yield handedOver;
  },

  async *"sell the usual"(hand) {
    yield "Collection";
    yield { field: "Phone", text: regulars.naledi.phone };
    yield "Save";
    yield "History";
    const before = await hand.oneOf(/^(Mon|Tue|Wed|Thu|Fri|Sat|Sun).* · R/);
    // Without an earlier order there is nothing to repeat. The customer is saved by then, but
    // nothing has been rung up.
    if (!before) return;
    yield before;
    yield /^Add /;
    yield* sell(hand);
  },

  async *"take money for an account"(hand) {
    yield* unfolding(hand, "Orders");
    yield "Customer accounts";
    yield hand.dice.pick([/^Baobab/, /^Oxford Road/]);
    yield { field: "Amount paid (R)", text: someMoney(hand) };
    yield /^Cash R/;
  },

  async *"book a resident's meal"(hand) {
    yield* unfolding(hand, "Meals");
    yield { field: "Resident number or name", text: hand.dice.pick(["101", "102", "117"]) };
    // Fits each of the three numbers above, so what was typed decides which resident is found.
    yield /^1\d\d /;
    yield "Next week";
    const meal = await hand.oneOf(/^[AB] R/);
    if (meal) yield meal;
  },

  async *"serve a table"(hand) {
    if (!(yield* goToTable(hand, /, Free$/))) return;
    yield /^Seat \d/;
    yield* ringUp(hand, 3);
    // A bare digit could name other buttons too, so the search stays within the seats.
    const seat = await hand.oneOf(/^\d$/, hand.screen.page.locator(".seats"));
    if (seat) yield seat;
    if (hand.dice.chance(0.5)) yield "Mains";
    yield* ringUp(hand, 2);
    yield /^Add to table/;
  },

  async *"bring a table more"(hand) {
    if (!(yield* openTable(hand))) return;
    yield* ringUp(hand, 2);
    yield /^Add to table/;
  },

  async *"fire a course"(hand) {
    if (!(yield* openTable(hand))) return;
    const held = await hand.oneOf(/^Fire /);
    if (held) yield held;
  },

  async *"take something off a table's bill"(hand) {
    if (!(yield* openTable(hand))) return;
    // `all()` does not wait for lines to appear, so openTable must have shown the order first. An
    // order without lines gives undefined, and the errand ends.
    const line = hand.dice.pickIfAny(await orderLines(hand).all());
    if (!line) return;
    yield line;
    yield* withManager(hand, "Kitchen mistake");
  },

  async *"give a table a discount"(hand) {
    if (!(yield* openTable(hand))) return;
    yield* discountOrder(hand);
  },

  async *"bring a table its bill"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "Pay or split bill";
    yield* takeMoney(hand);
  },

  async *"let each seat pay"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "Pay or split bill";
    yield "Split bill";
    const seat = /^Seat \d.*R/;
    // The page is asked again after each payment. With three seats to pay, the fourth look finds
    // none and ends the loop; a seat still offered would be pressed again.
    while (await hand.offers(seat)) {
      yield seat;
      yield* takeMoney(hand);
    }
  },

  async *"clear a table"(hand) {
    if (yield* goToTable(hand, /, Paid · clear table$/)) yield /^(Clear|Close) \d/;
  },

  async *"move a table"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "Move to another table";
    // The whole name must be digits: `23` fits, `23 · R80` does not. Merging looks for that second
    // form instead.
    const free = await hand.oneOf(/^\d+$/);
    if (free) yield free;
  },

  async *"put two tables together"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "Merge with a table";
    const other = await hand.oneOf(/^\d+ · R/);
    if (other) yield other;
  },

  async *"hand a table to a colleague"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "Transfer to a waiter";
    yield { field: "Another name", text: hand.dice.pick(["Nomsa", "Pieter"]) };
    yield "Transfer";
  },

  async *"squeeze in another guest"(hand) {
    if (!(yield* goToTable(hand))) return;
    yield "+";
  },

  async *"add or remove a service charge"(hand) {
    if (!(yield* openTable(hand))) return;
    yield* unfolding(hand, /^Service charge/, ".order");
    yield* withManager(hand);
  },

  async *"serve at the bar"(hand) {
    yield "Bar tabs";
    const tab = await hand.oneOf(onTab);
    // A new tab is opened when none is found, and now and then even when one is. The dice are not
    // thrown if there is no tab, so later throws depend on what the page showed.
    if (tab && hand.dice.chance(0.6)) {
      yield tab;
      yield "Open order";
    } else {
      yield { field: "Name on the tab", text: hand.dice.pick(["Sam", "Nomsa", "Kagiso"]) };
      yield "Open tab";
    }
    yield* ringUp(hand, 2);
    yield /^Add to tab/;
  },

  async *"close a bar tab"(hand) {
    if (!(yield* pickFrom(hand, "Bar tabs", onTab))) return;
    yield "Pay or split bill";
    yield* takeMoney(hand);
  },

  async *"split a bill"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 3);
    yield /^Pay R/;
    yield "Split bill";
    yield "Split 2 ways";
    // One call for each of the two shares; a split into more would need as many calls.
    yield* takeMoney(hand);
    yield* takeMoney(hand);
  },

  async *"give money back"(hand) {
    // giveBack begins at the manager's approval, so "Refund" has to be pressed before it, which
    // pickFrom does.
    if (yield* pickFrom(hand, "Orders", /^Refund$/)) yield* giveBack(hand, hand.dice.pick([/^Full/, /^R20/]));
  },

  async *"correct how an order was paid"(hand) {
    if (!(yield* pickFrom(hand, "Orders", /^Tender$/))) return;
    yield* withManager(hand);
    yield "Rang the wrong tender";
    yield /^Correct · approved/;
  },

  async *"throw an order away"(hand) {
    yield* newOrder(hand);
    yield* ringUp(hand, 2);
    yield "Clear";
  },

  async *"open the drawer without a sale"(hand) {
    yield* unfolding(hand, "No sale");
    yield* withManager(hand, "Making change");
    // The reason may still be on offer after the approval, and is pressed only then.
    if (await hand.offers("Making change")) yield "Making change";
  },

  async *"sign out"() {
    // Only the end of the button's text is matched, so anything may stand before it.
    yield /Sign out$/;
  },

  async *[practice](hand) {
    yield* unfolding(hand, "Training");
    yield "Start practising";
    yield* ringUp(hand, 2);
    yield /^Pay R/;
    yield* payCash(hand);
    // Has to come last, or the next errand at this screen would begin in training.
    yield "Leave training";
  },

  ...backOfficeErrands,
};

export const kitchenErrands: Record<string, Errand> = {
  async *cook(hand) {
    // The words may stand anywhere in the ticket's text. With no such ticket, the cook presses
    // nothing.
    const ticket = await hand.oneOf(/Tap (to|when)/);
    if (ticket) yield ticket;
  },

  async *"cook and take it back"(hand) {
    const ticket = await hand.oneOf(/Tap (to|when)/);
    if (!ticket) return;
    yield ticket;
    if (await hand.offers("Recall last")) yield "Recall last";
  },
};
