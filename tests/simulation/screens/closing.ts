// The end of the evening, by the buttons alone: every order is settled, both drawers are counted, the day is closed.
import { staff } from "../../../demo/store/staff.ts";
import { cashInDrawer } from "./books.ts";
import { type Errand, type Hand, unfolding, withManager } from "./hand.ts";
import type { Press } from "./screen.ts";

const approval = { pin: staff.manager.pin };
/** What ends an order that nothing is due on. */
const lastSteps = /^(Close table|Close tab|Close order|Ready for pickup|Finish, nothing to pay)/;

export const takeOver: Errand = async function* () {
  yield /Sign out$/;
  yield approval;
};

/** Cards of which the terminal has not told what became. The guest's slip does. */
export const settleCards: Errand = async function* (hand) {
  yield "Orders";
  while (await hand.offers("Slip says approved")) {
    yield hand.dice.pick(["Slip says approved", "Slip says declined"]);
    yield approval;
  }
  yield "Close";
};

export const stepBack: Errand = async function* (hand) {
  while (await hand.offers("Close")) yield "Close";
};

/** `title`: how the list of orders named it. */
async function* settleShownOrder(hand: Hand, title: string): AsyncGenerator<Press, void> {
  // The till then goes back to the floor plan, so the bill's turn comes with the next look at the orders.
  if (await hand.offers(/^Add to/)) yield /^Add to/;
  else if (await hand.offers(/^Pay.*R/)) {
    yield /^Pay.*R/;
    yield "Cash";
    yield /^Take cash/;
    // It may have been a part that was taken before and is only now recorded: the rest has its turn then.
    yield* stepBack(hand);
  } else if (await hand.offers(lastSteps)) yield lastSteps;
  // It was begun, and nothing was put on it.
  else if (!/Table|Tab /.test(title)) yield "New";
  else {
    // Guests who ordered nothing.
    yield "Bar tabs";
    const tab = await hand.oneOf(/, Seated$/);
    if (!tab) yield "Tables";
    yield tab ?? /, Seated$/;
    yield "Void order";
    yield "Customer left";
    yield approval;
  }
}

export const settleEveryOrder: Errand = async function* (hand) {
  const open = hand.screen.page.getByRole("region", { name: "Open", exact: true }).getByRole("button");
  for (yield "Orders"; (await open.count()) > 0; yield "Orders") {
    const title = await open.first().innerText();
    yield open.first();
    yield* settleShownOrder(hand, title);
  }
  yield "Close";
};

export const cashUp: Errand = async function* (hand) {
  yield* unfolding(hand, "Stock & cash");
  yield* withManager(hand);
  yield /^Cash drawer/;
  yield /^Cash up/;
  const { agent } = hand.screen;
  const cents = cashInDrawer(agent, agent.device);
  yield { field: "R10", text: String(Math.floor(cents / 1000)) };
  yield { field: "10c", text: String(Math.floor((cents % 1000) / 10)) };
  // There is no smaller coin.
  if (cents % 10 > 0) yield "Not known";
  yield "Close the shift";
};

export const nextDay = /^(New day|Open trading day)$/;

/** Back to the other tasks: the till itself would ask for the next float. */
export const leaveDrawer: Errand = async function* () {
  yield "Close";
};

export const closeDay: Errand = async function* (hand) {
  yield* stepBack(hand);
  yield* unfolding(hand, "Close day");
  if (await hand.offers("Clock them out now")) yield "Clock them out now";
  yield "Close day";
  // Clocking everybody out has signed the manager out too.
  if (await hand.offers("1")) yield approval;
  // Adding up the day takes a while.
  await hand.screen.find(nextDay);
};
