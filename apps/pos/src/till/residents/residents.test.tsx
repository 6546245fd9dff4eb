/*
 * Drives the residents' sheets and the pay dialog in a browser page against a test store, with
 * tags typed or scanned as the till would get them. Two residents with equal wallets serve as
 * fixtures, so a charge or a meal that goes to the wrong one shows. The tests share the module's
 * order account, so it is reset after each of them. Several read the data-rest attribute, which
 * marks a button that has just changed its meaning, and wait for it to go before they press again.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { addDays, type HqSettings, mealBookings, storeClock } from "#core";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { restAfterPress } from "../../../../../tests/component/press-rest.ts";
import { scanBarcode } from "../../../../../tests/component/scanner.ts";
import { orderAccount, resetOrderEntry, selectOrder, setOrderAccount } from "../entry/order-entry.ts";
import { PayDialog } from "../pay/pay-dialog.tsx";
import { createSheets } from "../sheets/till-sheet.ts";
import { MealBookingSheet } from "./meal-booking-sheet.tsx";
import { ResidentCard } from "./resident-card.tsx";
import { ResidentPicker } from "./resident-picker.tsx";
import { WalletTopUp } from "./wallet-top-up.tsx";

// Fourteen hours ahead of UTC, so that for most of the day the two dates differ.
const timezone = "Pacific/Kiritimati";
/**
 * The date at the store, not in UTC: at 12:00 UTC it is already 02:00 on the next day there. Menus
 * and bookings are dated from it, so code that took the UTC date would miss them for most of the
 * day.
 */
const today = storeClock(Date.now(), timezone).date;
const nel = { number: "14", name: "Mr Nel", tag_uid: "04DDEEFF", account_id: "w14", estate: "Oaks" };
const dube = { number: "12", name: "Mrs Dube", tag_uid: "04AABBCC", account_id: "w12", estate: "Oaks" };
/**
 * The order counts, as the statuses are later compared by position. The last meal names its own
 * resident, which replaces the one given before the spread when it is booked.
 */
const meals = [
  { date: addDays(today, -1), daypart: "dinner" },
  { date: today, daypart: "lunch" },
  { date: today, daypart: "dinner" },
  { date: addDays(today, -1), daypart: "breakfast", resident: "14" },
] as const;
/**
 * A balance below zero is money in the wallet, in cents: -50000 is R500.00, and a meal at 6000
 * costs R60.00.
 */
const hq: HqSettings = {
  timezone,
  residents: { list: [dube, nel] },
  accounts: {
    list: [
      { id: "w12", name: "Mrs Dube", balance: -50_000 },
      { id: "w14", name: "Mr Nel", balance: -50_000 },
    ],
  },
  meals: {
    menus: meals.map((meal) => ({ ...meal, option: "A", name: "Stew", price: 6000 })),
    // Breakfast has no cut-off, so it can never be closed off.
    cutoffs: (["lunch", "dinner"] as const).map((daypart) => ({ daypart, days_before: 1, time: "16:00" })),
  },
};

afterEach(() => {
  // A test that fails halfway would otherwise leave its mocked date, or its resident on the sale,
  // to the next one.
  vi.useRealTimers();
  resetOrderEntry();
});

// The keys come in lower case and the tag is kept in upper case, so the lookup must not depend on
// case. The field needs the focus first, or the keys would not be typed into it.
test("a tag read into the search field picks its resident", async () => {
  testStore({ catalog: { hq } }).render(() => <ResidentPicker onClose={() => {}} />);
  await expect.element(page.getByPlaceholder("Resident number or name")).toHaveFocus();
  await userEvent.keyboard("04aabbcc{Enter}");
  expect(orderAccount()).toEqual(dube);
});

// The card is drawn before anybody is on the sale, so that Remove appears in a place that was
// already on the page. The mark is read at once, as a second tap could follow just as fast.
test("a wallet's card comes up where another button was, and is not taken off by the same tap", () => {
  testStore({ catalog: { hq } }).render(() => <ResidentCard sheets={createSheets()} />);
  setOrderAccount(dube);
  expect(page.getByRole("button", { name: "Remove" }).element().getAttribute("data-rest")).toBe("moved");
});

test("closing the service charges earlier days and the ticked meals, and leaves tonight's to collect", async () => {
  const store = testStore({ catalog: { hq }, staff: testStaff, operator: "ann" });
  // Without fake timers this moves only the date. Five days back, yesterday's and today's meals
  // are all still ahead of their cut-offs and can be booked.
  vi.setSystemTime(`${addDays(today, -5)}T00:00:00Z`);
  for (const meal of meals) store.till.run("bookMeal", { resident: "12", option: "A", ...meal });
  vi.useRealTimers();
  const statuses = () => store.till.state.meal_bookings?.map(({ status }) => status);
  store.render(() => <MealBookingSheet onClose={() => {}} />);

  await press("Close service (no-shows)");
  // Breakfast has no cut-off, so it stays booked although its day is past. The two charges are
  // yesterday's dinner and today's lunch, which gives the first two statuses below.
  await expect.element(page.getByText("Breakfast: 1 · still open for booking")).toBeVisible();
  await page.getByText("Lunch: 1").click();
  await press("Charge 2 no-show(s)");
  await expect.poll(statuses).toEqual(["no_show", "no_show", "booked", "booked"]);

  await page.getByPlaceholder("Resident number or name").fill("dube");
  await press("12 Mrs Dube");
  await press("Collect today");
  // The collection is carried out but its answer goes missing, and the receipt must still come up.
  store.loseNextAnswer("collectMeal");
  await press("Collect");
  await expect.element(page.getByText("Guest Name: 12 Mrs Dube")).toBeVisible();
  // R500.00 less two no-shows and one collected dinner, at R60.00 each, leaves R320.00. Had the
  // lost answer led to a second charge, it would be R260.00.
  await expect.element(page.getByText("Wallet R320.00 available")).toBeInTheDocument();
});

// Each row has the end of the title, what is rung up, and who is on the sale after the top-up.
test.each([
  ["stays while their own sale is rung up", ["COLA"], dube],
  ["takes their wallet along when they ordered nothing", [], null],
] as const)("who tops up %s", async (_, food, payer) => {
  const store = testStore({ catalog: { hq } });
  // With no food no order is selected at all, so there is nothing that would keep the resident on
  // the sale.
  if (food.length > 0) selectOrder(store.till.order(store.till.open({}, ...food)));
  setOrderAccount(dube);
  const onClose = vi.fn();
  store.render(() => <WalletTopUp r={dube} onClose={onClose} />);
  await page.getByPlaceholder("Amount to add (R)").fill("50");
  await press("Cash R50.00");
  // The resident is taken off before the sheet closes, so the account can be read as soon as the
  // close is seen.
  await expect.poll(() => onClose.mock.calls.length).toBe(1);
  expect(orderAccount()).toEqual(payer);
});

test("a booked meal is cancelled by the next press, whatever way of serving is chosen by then", async () => {
  const menus = [{ date: today, daypart: "lunch", option: "A", name: "Stew", price: 6000 } as const];
  // These meals replace the shared ones whole, cut-offs included, so today's lunch can be booked
  // at any hour.
  const store = testStore({ catalog: { hq: { ...hq, meals: { menus } } } });
  const booked = () => mealBookings(store.till.state).map(({ service }) => service);
  store.render(() => <MealBookingSheet onClose={() => {}} />);
  scanBarcode("04aabbcc");
  await press(/Stew/);
  await expect.poll(booked).toEqual(["eat_in"]);
  await press("Delivery");
  // Delivery is chosen by now, but the booking was made to eat in. The press must find it all the
  // same and cancel it, not add a second one; only the press after that books a delivery.
  await press(/Stew/);
  await expect.poll(booked).toEqual([]);
  await press(/Stew/);
  await expect.poll(booked).toEqual(["delivery"]);
});

test("at a split bill each pays their share, also who taps their tag while the one before is being answered", async () => {
  const store = testStore({ catalog: { hq } });
  const order_id = store.till.open({ channel: "table", table: "4" }, "COLA", "COLA");
  selectOrder(store.till.order(order_id));
  setOrderAccount(dube);
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await press("Split bill");
  await press("Split 2 ways");
  // Holding the answer keeps the first payment under way while the next tag is read. Mrs Dube must
  // stay on the sale until it arrives, and only then does Mr Nel take her place.
  const answer = store.hold("chargeAccount");
  await press("Pay R20.00 from wallet");
  scanBarcode("04ddeeff");
  expect(orderAccount()).toEqual(dube);
  answer();
  await expect.element(page.getByText("14 Mr Nel", { exact: true })).toBeVisible();
  await press("Pay R20.00 from wallet");
  await expect
    .poll(() => store.till.order(order_id).payments)
    .toMatchObject([{ account: "w12" }, { account: "w14" }]);
});

// Each row has the end of the title, the expected mark, and whether the receipt is closed before
// the next tag.
test.each([
  ["takes a receipt away", "moved", false],
  ["comes as a receipt is closed, while its guest has a second meal", "unlooked", true],
])("under a finger on its way, a tag that %s hands out no meal", async (_, why, closes) => {
  const dayparts = ["lunch", "dinner"] as const;
  const menus = dayparts.map(
    (daypart) => ({ date: today, daypart, option: "A", name: "Stew", price: 6000 }) as const,
  );
  const store = testStore({ catalog: { hq: { ...hq, meals: { menus } } } });
  for (const resident of ["12", "14"]) {
    // Two meals each, so that a Collect button is left for either resident after the first meal is
    // handed out.
    for (const daypart of dayparts)
      store.till.run("bookMeal", { resident, option: "A", date: today, daypart });
  }
  store.render(() => <MealBookingSheet onClose={() => {}} />);
  scanBarcode("04aabbcc");
  await press("Collect today");
  const collect = page.getByRole("button", { name: "Collect", exact: true }).first();
  restAfterPress();
  await collect.click();
  const receipt = page.getByRole("dialog", { name: "Meal collection receipt" });
  await expect.element(receipt).toBeVisible();
  restAfterPress();
  if (closes) await receipt.getByRole("button", { name: "Close" }).click();
  scanBarcode("04ddeeff");
  // Read straight after the scan, without waiting, since the finger is already on its way.
  expect(collect.element().getAttribute("data-rest")).toBe(why);
});

test("a tag from the queue neither pays for whoever is being served nor gets their meal", async () => {
  const menus = [{ date: today, daypart: "lunch", option: "A", name: "Stew", price: 6000 } as const];
  const cutoffs = [{ daypart: "lunch", days_before: 0, time: "23:59" } as const];
  const store = testStore({ catalog: { hq: { ...hq, meals: { menus, cutoffs } } } });
  for (const resident of ["12", "14"]) {
    store.till.run("bookMeal", { resident, option: "A", date: today, daypart: "lunch" });
  }
  const collected = () =>
    mealBookings(store.till.state, { status: "collected" }).map((meal) => meal.resident);
  const collect = page.getByRole("button", { name: "Collect", exact: true });
  const sheet = store.render(() => <MealBookingSheet onClose={() => {}} />);
  scanBarcode("04aabbcc");
  await press("Collect today");
  scanBarcode("04ddeeff");
  // Forced, the click does not wait for the button to be ready, just as a finger would not. It was
  // meant for Mrs Dube's meal but lands on Mr Nel's, so nothing may be collected.
  await collect.click({ force: true });
  expect(collected()).toEqual([]);
  await expect.element(collect).not.toHaveAttribute("data-rest");
  await press("Collect");
  await expect.element(page.getByText("Guest Name: 14 Mr Nel")).toBeVisible();
  // Nobody else waits by now, and her meal can go out before its cut-off.
  scanBarcode("04aabbcc");
  await expect.element(collect).not.toHaveAttribute("data-rest");
  restAfterPress();
  const answer = store.hold("collectMeal");
  await collect.click({ force: true });
  scanBarcode("04ddeeff");
  answer();
  // The list follows the order of booking, not of collecting: Mr Nel's meal went out first, yet 12
  // comes before 14.
  await expect.poll(collected).toEqual(["12", "14"]);
  scanBarcode("04000000");
  await expect.element(page.getByText("No resident matches.")).toBeVisible();
  // Her receipt would lie over the meals of whoever is in front by then.
  await expect.element(page.getByText("Guest Name: 12 Mrs Dube")).not.toBeInTheDocument();
  // The sheet listens for tags too, and must be gone before the pay dialog takes the next one.
  sheet.unmount();

  const order_id = store.till.open({}, "COLA");
  selectOrder(store.till.order(order_id));
  setOrderAccount(dube);
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  const pay = page.getByRole("button", { name: "Pay R20.00 from wallet" });
  await expect.element(pay).toBeEnabled();
  scanBarcode("04ddeeff");
  await pay.click({ force: true });
  // The press was aimed at Mrs Dube's wallet. Nothing may be charged to either, until the mark is
  // gone and a new press pays from Mr Nel's.
  expect(store.sent()).not.toContain("chargeAccount");
  await expect.element(pay).not.toHaveAttribute("data-rest");
  await press("Pay R20.00 from wallet");
  await expect.poll(() => store.till.order(order_id).payments).toMatchObject([{ account: "w14" }]);
});
