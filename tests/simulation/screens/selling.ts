// What every sale is made of: items from the menu, and the ways in which guests pay.
import type { Locator } from "playwright-core";
import { vouchers } from "../../../demo/store/customers.ts";
import { type Errand, type Hand, unfolding, withManager } from "./hand.ts";
import type { Press } from "./screen.ts";

const menu: [category: string, ...items: RegExp[]][] = [
  ["Desserts", /^Chocolate Brownie/, /^Ice Cream/],
  ["Sides", /^Garlic Bread/, /^Chips/, /^Wings/],
  ["Drinks", /^Coke 330ml/, /^Water/],
];

/** In rand. No two are likely to be alike, so that one which is in the books twice was recorded twice. */
export const someMoney = ({ dice }: Hand) => (dice.between(1, 999) / 10).toFixed(2);

export function onMenu({ screen }: Hand, name: RegExp): Locator {
  return screen.page.locator(".till-main").getByRole("button", { name });
}

export async function* ringUp(hand: Hand, most: number): AsyncGenerator<Press, void> {
  for (let count = hand.dice.between(1, most); count > 0; count--) {
    const [category, ...items] = hand.dice.pick(menu);
    yield category;
    yield onMenu(hand, hand.dice.pick(items));
  }
}

/** Whoever left an order in front has to put it aside first. */
export async function* newOrder(hand: Hand): AsyncGenerator<Press, void> {
  yield "Counter";
  if (await hand.offers("New")) yield "New";
}

export async function* payCash(hand: Hand): AsyncGenerator<Press, void> {
  yield "Cash";
  const note = await hand.oneOf(/^R\d+.00 ?change/);
  if (note && hand.dice.chance(0.3)) yield note;
  yield /^Take cash/;
}

async function* payByCard(hand: Hand): AsyncGenerator<Press, void> {
  yield "Card";
  if (hand.dice.chance(0.3)) yield /^10% R/;
  yield /^Card R/;
}

async function* payByCode({ dice }: Hand): AsyncGenerator<Press, void> {
  yield "QR code";
  yield { field: "Payment reference", text: `SS-${dice.between(1000, 9999)}` };
  yield /^Record SnapScan R/;
}

async function* chargeAccount(hand: Hand): AsyncGenerator<Press, void> {
  yield "Account";
  yield hand.dice.pick([/^Baobab/, /^Oxford Road/]);
  yield /^Charge R/;
  yield* withManager(hand);
}

/** As far as it goes; the rest in cash. */
async function* spendVoucher(hand: Hand): AsyncGenerator<Press, void> {
  const sold = Object.values(hand.screen.agent.store.state().orders).flatMap((order) => order.vouchers ?? []);
  yield "Voucher";
  const { code } = hand.dice.pick([vouchers.gift, vouchers.promotion, vouchers.reward, ...sold]);
  yield { field: "Voucher number", text: code };
  yield "Check";
  const use = await hand.oneOf(/^(Pay R.* with the voucher|Apply the discount)$/);
  if (use) yield use;
  if (await hand.offers("Cash")) yield* payCash(hand);
}

const waysToPay: Errand[] = [
  payCash,
  payCash,
  payByCard,
  payByCard,
  payByCard,
  payByCode,
  chargeAccount,
  spendVoucher,
];

/** From the pay sheet on. */
export async function* takeMoney(hand: Hand): AsyncGenerator<Press, void> {
  if (await hand.offers("Cash")) yield* hand.dice.pick(waysToPay)(hand);
}

export async function* sell(hand: Hand): AsyncGenerator<Press, void> {
  yield /^Pay R/;
  yield* takeMoney(hand);
}

/** Attached to the next order, a resident pays from their wallet, and the rest in cash. */
export async function* payFromWallet(hand: Hand): AsyncGenerator<Press, void> {
  yield /^Pay R/;
  yield /^Pay R.* from wallet$/;
  if (await hand.offers("Cash")) yield* payCash(hand);
}

export async function* discountOrder(hand: Hand): AsyncGenerator<Press, void> {
  yield* unfolding(hand, "Discount", ".order");
  yield hand.dice.pick(["10%", "50%", "100%", "R20.00"]);
  yield hand.dice.pick(["Promotion", "Goodwill"]);
  yield /^Apply .* off the order$/;
  yield* withManager(hand);
}
