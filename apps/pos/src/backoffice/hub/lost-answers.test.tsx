/*
 * Checks in the browser that a form whose answer is late or lost is booked once and as it was
 * shown last. A table describes for each stock form how to reach it, fill it and change it, and
 * one test runs through them all with the first answer held back. It then compares the store's
 * till with a control till that got only the last command. Two more tests cover entering the same
 * again in a new form, and cash, where a first entry stands and the change is refused.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import type { CommandName } from "#core";
import { suppliedCatalog, type TestTill, testCatalog, till } from "#core/testing";
import { key, press, testStore } from "#test-store";
import { BackOffice } from "./back-office.tsx";

/**
 * Sizes for the batch and portion forms. The tests depend on there being two items of each kind,
 * so that a change can switch from one to the other.
 */
const prepared = {
  DOUGH: { batch: { yield: 5000, uses: [{ ingredient: "MILK", qty: 1000 }] } },
  CHEESE: { batch: { yield: 1000, uses: [{ ingredient: "MILK", qty: 8000 }] } },
  HAM: { portions: { from: 1000, outputs: [{ ingredient: "PATTY", qty: 8 }] } },
  STEAK: { portions: { from: 1000, outputs: [{ ingredient: "COLA", qty: 4 }] } },
};
const supplied = suppliedCatalog.ingredients;
/**
 * A code that the supplied catalogue already has is left out of the test catalogue's part, so no
 * item is listed twice. STEAK is in neither and is added whole.
 */
const catalog = {
  ingredients: [
    ...supplied,
    ...testCatalog()
      .ingredients.filter(({ code }) => !supplied.some((item) => item.code === code))
      .map((item) => ({ ...item, ...Object.entries(prepared).find(([code]) => code === item.code)?.[1] })),
    { code: "STEAK", name: "Steak", unit: "g", ...prepared.STEAK },
  ],
  inventory: {
    ...suppliedCatalog.inventory,
    locations: [{ id: "bar", name: "Bar" }],
    stores: [
      { id: "s2", name: "Melville" },
      { id: "s3", name: "Rosebank" },
    ],
    expense_accounts: [
      { id: "repairs", name: "Repairs" },
      { id: "clean", name: "Cleaning" },
    ],
  },
};

const field = (label: string | RegExp) => page.getByLabelText(label);
/**
 * The selections run one after the other: all use the same field, and each line must be added
 * before the next is chosen.
 */
const add = (...names: string[]) =>
  names.reduce(
    (before, name) => before.then(() => field("Add an item").selectOptions(name)),
    Promise.resolve(),
  );
const sees = (text: string | RegExp) => expect.element(page.getByText(text).first()).toBeVisible();

/**
 * One row of the table. The fill step runs from the opened tile up to the first press of the
 * button, and change runs while that press is still unanswered.
 */
interface Form {
  tile: RegExp;
  command: CommandName;
  /**
   * A pattern is needed where the label carries a quantity: after the change, "Cut 500 g" has
   * become "Cut 250 g".
   */
  button: string | RegExp;
  fill: () => Promise<unknown>;
  /** After the first press. */
  change: () => Promise<unknown>;
}

const unconfirmed = /^This form is not confirmed yet/;

/**
 * The keys become the test names. Most changes make an item leave the form, which is the hard
 * case: what the first attempt booked for it has to be taken back.
 */
const forms: Record<string, Form> = {
  "a delivery without an order": {
    tile: /^Receive stock/,
    command: "receiveStock",
    button: "Receive",
    async fill() {
      await press(/^Delivery without an order/);
      await add("Cola");
      await field("Invoice number").fill("A-1");
    },
    // Cola is gone and Patty has come, so the second attempt must withdraw the cola. The place
    // changes too, so the stock has to end up at the bar alone.
    async change() {
      await press("More");
      await press("Remove the line");
      await add("Patty");
      await field("Line ex VAT (R)").fill("50");
      await field("Put it in").selectOptions("Bar");
    },
  },
  "an order": {
    tile: /^Receive stock/,
    command: "receiveStock",
    button: "Receive",
    fill: () => press(/^Bakery PO-1/),
    // Here no item leaves; only the quantity differs, and the second booking must replace the
    // first instead of adding to it.
    change: () => field("Case").fill("1"),
  },
  "a transfer in": {
    tile: /^Receive stock/,
    command: "transferStock",
    button: "Receive",
    fill: () => press(/^From Melville/),
    change: () => field("each").fill("5"),
  },
  wastage: {
    tile: /^Record wastage/,
    command: "recordWaste",
    button: "Record wastage",
    async fill() {
      await press("Margherita");
      await press("An ingredient");
      await add("Patty");
      await page.getByPlaceholder("ea").fill("10");
    },
    // A line set to 0 counts as gone although it is still on the form. Another size counts as
    // another item as well, since a dish is known by its sku and size together.
    async change() {
      await page.getByPlaceholder("ea").fill("0");
      await field("Size").selectOptions("M");
      await field("Where").selectOptions("Bar");
    },
  },
  "a transfer out": {
    tile: /^Send to a store/,
    command: "transferStock",
    button: "Send transfer",
    async fill() {
      await field("Send to").selectOptions("Melville");
      await add("Cola");
    },
    // The receiving store changes along with the item, so the corrected record differs in more
    // than its lines.
    async change() {
      await press("Remove");
      await add("Patty");
      await field("Send to").selectOptions("Rosebank");
    },
  },
  "a return": {
    tile: /^Return to supplier/,
    command: "returnStock",
    button: "Send back",
    async fill() {
      await field("Back to").selectOptions("Depot");
      await add("Cola", "Patty");
      await field("Case").fill("1");
    },
    // Emptying the case field leaves that line without a quantity, which is treated like a removed
    // line.
    async change() {
      await field("Case").fill("");
      await field("each").last().fill("3");
    },
  },
  "a move": {
    tile: /^Move stock/,
    command: "moveStock",
    button: "Move stock",
    fill: () => add("Cola", "Patty"),
    // Two lines stand there, so the first Remove is picked. "To" has to match exactly, as it would
    // otherwise also fit any label that contains it.
    async change() {
      await page.getByRole("button", { name: "Remove" }).first().click();
      await field("From").selectOptions("Main stock");
      await page.getByLabelText("To", { exact: true }).selectOptions("Bar");
    },
  },
  "a batch": {
    tile: /^Make a batch/,
    command: "makeBatch",
    button: /^Make \d/,
    fill: () => press("Dough"),
    // A batch has no lines, so nothing can be listed as withdrawn. Only the shared record id tells
    // the till that the cheese replaces the dough.
    change: () => press("Cheese"),
  },
  portions: {
    tile: /^Cut into portions/,
    command: "portionStock",
    button: /^Cut \d/,
    async fill() {
      await press("Ham");
      await field(/^How much/).fill("500");
    },
    // The item that is cut changes and so do its outputs: both the ham and the patties of the
    // first attempt must be undone.
    async change() {
      await press("Steak");
      await field(/^How much/).fill("250");
    },
  },
};

/** What lies where, and what it cost. */
const books = ({ state }: TestTill) =>
  state.stock?.rows.map(({ code, avg_cost, locs }) => [
    code,
    avg_cost,
    ["main", "bar"].map((place) => locs?.find(({ location }) => location === place)?.on_hand ?? 0),
  ]);

test.each(Object.entries(forms))(
  "%s, changed while its answer is awaited, is booked as it was shown last",
  async (_, form) => {
    const store = testStore({ catalog });
    store.render(() => <BackOffice onClose={() => {}} />);
    await press(form.tile);
    await form.fill();
    // The hold must come before the press, or the answer could arrive before the form is changed.
    const release = store.hold(form.command);
    await press(form.button);
    await form.change();
    // This answer belongs to the old content. It must not close the form, because the change has
    // not been sent yet.
    release();
    // Once it is answered, the form is still there.
    await press(form.button);
    await expect.element(page.getByText("Stock and cash")).toBeVisible();

    // The withdrawn items make sense only to a till that booked the first attempt, so the control
    // gets the last command without them.
    const { withdrawn: _taken, ...last } = store.commands(form.command).pop() ?? {};
    const control = till(catalog);
    control.run(form.command, last);
    expect(books(store.till)).toEqual(books(control));
  },
);

test("what is entered again while its answer is still awaited is booked once, and says so", async () => {
  const store = testStore({ catalog });
  store.render(() => <BackOffice onClose={() => {}} />);
  const release = store.hold("recordWaste");
  // The first round closes its form unanswered. The second leaves its form open, so that it is
  // there to receive the answer.
  for (const last of [false, true]) {
    await press(/^Record wastage/);
    await press("An ingredient");
    await add("Patty");
    await page.getByPlaceholder("ea").fill("3");
    await press("Record wastage");
    if (!last) await press("Close");
  }
  release();
  await sees(/^Counted once/);
  // On a slow machine, the first was sent again meanwhile.
  await expect.poll(() => store.commands("recordWaste").length).toBeGreaterThan(1);
  // Two records would have made this -6.
  expect(store.till.state.stock?.rows.find(({ code }) => code === "PATTY")?.on_hand).toBe(-3);
});

test("cash that was booked under a lost answer stands, and the change does not pass for done", async () => {
  const store = testStore({ shiftOpen: false, catalog });
  // A function, so that each call reads the shift as it stands then.
  const shift = () => store.till.state.cash?.open[0];
  store.render(() => <BackOffice onClose={() => {}} />);
  await press(/^Cash drawer/);
  await press("Open shift");
  await press(/^Safe drop/);
  await field("Amount (R)").fill("100");
  store.loseNextAnswer("cashMove", 2);
  await press("Save");
  await sees(unconfirmed);
  // The first drop was booked although its answer was lost. Unlike stock, it is not replaced by
  // the new amount: the note has to name the R100 that stands.
  await field("Amount (R)").fill("110");
  await press("Save");
  await sees(/^The first entry was already recorded and stands: R100.00/);

  await press(/^Pay out/);
  await press(/^Repairs/);
  await field("Amount (R)").fill("20");
  store.loseNextAnswer("cashMove", 2);
  await press("Save");
  await sees(unconfirmed);
  // This time the amount stays and only the account changes, which must be noticed as well.
  await press(/^Cleaning/);
  await press("Save");
  await sees(/stands: R20.00 · Repairs/);
  // The way to another pay-out is still offered, so the drawer has stayed open.
  await expect.element(key(/^Pay out/)).toBeVisible();
  // Amounts are in cents: one drop of R100 and one pay-out of R20. Booking the changes as well
  // would give 21000 and 4000.
  expect([shift()?.drops, shift()?.pay_out]).toEqual([10_000, 2000]);
});
