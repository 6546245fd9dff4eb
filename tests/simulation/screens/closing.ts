// The end of the evening, by the buttons alone: every order is settled, both drawers are counted, the day is closed.
import { deepStrictEqual } from "node:assert/strict";
import { payableAmount } from "#core";
import { staff } from "../../../demo/store/staff.ts";
import { key } from "../../e2e/cashier.ts";
import { type Errand, type Hand, unfolding, withManager } from "./hand.ts";
import { cashInDrawer } from "./records.ts";
import { digitsOf, type Press } from "./screen.ts";

const approval = { pin: staff.manager.pin };
/** What ends an order that nothing is due on. */
const lastSteps = /^(Close table|Close tab|Close order|Ready for pickup|Finish, nothing to pay)/;

export const takeOver: Errand = async function* () {
  yield /Sign out$/;
  yield approval;
};

/** Cards of which the terminal has not told what became. The guest's slip does. */
export const settleCards: Errand = async function* (hand) {
  yield* unfolding(hand, "Orders");
  while (await hand.offers("Slip says approved")) {
    yield hand.dice.pick(["Slip says approved", "Slip says declined"]);
    yield approval;
  }
  yield "Close";
};

export const stepBack: Errand = async function* (hand) {
  while (await hand.offers("Close")) yield "Close";
};

/** What the order's panel asks for is what is due. */
async function checkDue({ screen }: Hand): Promise<void> {
  const panel = screen.page.locator(".order");
  const title = await panel.locator(".order-head h2").innerText();
  const asked = await key(panel, /^Pay.*R/).innerText();
  const order = screen.orderIn(title);
  deepStrictEqual(digitsOf(asked), order && payableAmount(order), `${title}: ${asked}`);
}

export async function* giveBack(hand: Hand, howMuch: RegExp): AsyncGenerator<Press, void> {
  yield* withManager(hand);
  yield howMuch;
  yield "Wrong order";
  yield /^Refund R/;
}

/** `title`: how the list of orders named it. */
async function* settleShownOrder(hand: Hand, title: string): AsyncGenerator<Press, void> {
  const [, place, name] = /(Table|Tab)\s(\S+)/.exec(title) ?? [];
  // The till then goes back to the floor plan, so the bill's turn comes with the next look at the orders.
  if (await hand.offers(/^Add to/)) yield /^Add to/;
  else if (await hand.offers(/^Pay.*R/)) {
    await checkDue(hand);
    yield /^Pay.*R/;
    yield "Cash";
    yield /^Take cash/;
    // It may have been a part that was taken before and is only now recorded: the rest has its turn then.
    yield* stepBack(hand);
  } else if (await hand.offers(lastSteps)) yield lastSteps;
  // What it was paid for has been taken off.
  else if (await hand.offers("Refund")) {
    yield "Refund";
    yield* giveBack(hand, /^Full/);
  }
  // It was begun, and nothing was put on it.
  else if (!place) yield "New";
  else {
    // Guests who ordered nothing.
    yield place === "Tab" ? "Bar tabs" : "Tables";
    yield `${name}, Seated`;
    yield "Void order";
    yield "Customer left";
    yield approval;
  }
}

export const settleEveryOrder: Errand = async function* (hand) {
  const open = hand.screen.page.getByRole("region", { name: "Open", exact: true }).getByRole("button");
  for (;;) {
    yield* unfolding(hand, "Orders");
    if ((await open.count()) === 0) break;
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
  // At a waiter's phone, nobody may have taken cash.
  if (await hand.offers("Open shift")) return;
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
