import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { addDays, type HqSettings, type MealDaypart, mealBookings, storeClock } from "#core";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { scanBarcode } from "../../../../../tests/component/scanner.ts";
import { orderAccount, resetOrderEntry, selectOrder, setOrderAccount } from "../entry/order-entry.ts";
import { PayDialog } from "../pay/pay-dialog.tsx";
import { MealBookingSheet } from "./meal-booking-sheet.tsx";
import { ResidentPicker } from "./resident-picker.tsx";
import { WalletTopUp } from "./wallet-top-up.tsx";

// Fourteen hours ahead of UTC, so that for most of the day the two dates differ.
const timezone = "Pacific/Kiritimati";
const today = storeClock(Date.now(), timezone).date;
const nel = { number: "14", name: "Mr Nel", tag_uid: "04DDEEFF", account_id: "w14", estate: "Oaks" };
const dube = { number: "12", name: "Mrs Dube", tag_uid: "04AABBCC", account_id: "w12", estate: "Oaks" };
const meals = [
  { date: addDays(today, -1), daypart: "dinner" },
  { date: today, daypart: "lunch" },
  { date: today, daypart: "dinner" },
  { date: addDays(today, -1), daypart: "breakfast", resident: "14" },
] as const;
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
  vi.useRealTimers();
  resetOrderEntry();
});

test("a tag read into the search field picks its resident", async () => {
  testStore({ catalog: { hq } }).render(() => <ResidentPicker onClose={() => {}} />);
  await expect.element(page.getByPlaceholder("Resident number or name")).toHaveFocus();
  await userEvent.keyboard("04aabbcc{Enter}");
  expect(orderAccount()).toEqual(dube);
});

test("closing the service charges earlier days and the ticked meals, and leaves tonight's to collect", async () => {
  const store = testStore({ catalog: { hq }, staff: testStaff, operator: "ann" });
  vi.setSystemTime(`${addDays(today, -5)}T00:00:00Z`);
  for (const meal of meals) store.till.run("bookMeal", { resident: "12", option: "A", ...meal });
  vi.useRealTimers();
  const statuses = () => store.till.state.meal_bookings?.map(({ status }) => status);
  store.render(() => <MealBookingSheet onClose={() => {}} />);

  await press("Close service (no-shows)");
  await expect.element(page.getByText("Breakfast: 1 · still open for booking")).toBeVisible();
  await page.getByText("Lunch: 1").click();
  await press("Charge 2 no-show(s)");
  await store.approve("9999");
  await expect.poll(statuses).toEqual(["no_show", "no_show", "booked", "booked"]);

  await page.getByPlaceholder("Resident number or name").fill("dube");
  await press("12 Mrs Dube");
  await press("Collect today");
  store.loseNextAnswer("collectMeal");
  await press("Collect");
  await expect.element(page.getByText("Guest Name: 12 Mrs Dube")).toBeVisible();
  await expect.element(page.getByText("Wallet R320.00 available")).toBeInTheDocument();
});

test("who tops up takes their wallet along, and pays for nobody else's food", async () => {
  const store = testStore({ catalog: { hq } });
  store.till.run("openShift", { float: 0 });
  selectOrder(store.till.order(store.till.open({}, "COLA")));
  setOrderAccount(dube);
  store.render(() => <WalletTopUp r={dube} onClose={() => {}} />);
  await page.getByPlaceholder("Amount to add (R)").fill("50");
  await press("Cash R50.00");
  await expect.poll(orderAccount).toBeNull();
});

test("a booked meal is served another way by one press, and cancelled by the next", async () => {
  const menus = [{ date: today, daypart: "lunch", option: "A", name: "Stew", price: 6000 } as const];
  const store = testStore({ catalog: { hq: { ...hq, meals: { menus } } } });
  const booked = () => mealBookings(store.till.state).map(({ service }) => service);
  store.render(() => <MealBookingSheet onClose={() => {}} />);
  scanBarcode("04aabbcc");
  await press(/Stew/);
  await expect.poll(booked).toEqual(["eat_in"]);
  await press("Delivery");
  await press(/Stew/);
  await expect.poll(booked).toEqual(["delivery"]);
  await press(/Stew/);
  await expect.poll(booked).toEqual([]);
});

test("at a split bill each tag brings up its owner, and no wallet pays a second share", async () => {
  const store = testStore({ catalog: { hq } });
  const order_id = store.till.open({ channel: "table", table: "4" }, "COLA", "COLA");
  setOrderAccount(dube);
  store.render(() => <PayDialog orderId={order_id} onClose={() => {}} onPaid={() => {}} />);
  await press("Split bill");
  await press("Split 2 ways");
  await press("Pay R20.00 from wallet");
  await expect.element(page.getByRole("radio", { name: "Cash" })).toBeChecked();
  scanBarcode("04ddeeff");
  await page.getByRole("radio", { name: "Wallet" }).click();
  await press("Pay R20.00 from wallet");
  await expect
    .poll(() => store.till.order(order_id).payments)
    .toMatchObject([{ account: "w12" }, { account: "w14" }]);
});

test("a meal is handed out once its cut-off has passed, and the next tag brings up its owner", async () => {
  // Where it is about noon now.
  const pastNoon = new Date().getUTCHours() - 12;
  const noon = `Etc/GMT${pastNoon < 0 ? "-" : "+"}${Math.abs(pastNoon)}`;
  const date = storeClock(Date.now(), noon).date;
  const cutoffs: { daypart: MealDaypart; days_before: number; time: string }[] = [
    { daypart: "lunch", days_before: 0, time: "09:00" },
    { daypart: "dinner", days_before: 0, time: "17:00" },
  ];
  const menus = cutoffs.map(({ daypart }) => ({
    date,
    daypart,
    option: "A" as const,
    name: "Stew",
    price: 6000,
  }));
  const store = testStore({ catalog: { hq: { ...hq, timezone: noon, meals: { menus, cutoffs } } } });
  vi.setSystemTime(Date.now() - 86_400_000);
  for (const resident of ["12", "14"]) {
    for (const { daypart } of cutoffs) {
      store.till.run("bookMeal", { resident, option: "A", date, daypart });
    }
  }
  vi.useRealTimers();
  store.render(() => <MealBookingSheet onClose={() => {}} />);
  scanBarcode("04aabbcc");
  await press("Collect today");
  await expect.element(page.getByText("still open for booking")).toBeVisible();
  await press("Collect");
  await expect.element(page.getByText("Guest Name: 12 Mrs Dube")).toBeVisible();
  scanBarcode("04ddeeff");
  await press("Collect");
  await expect.element(page.getByText("Guest Name: 14 Mr Nel")).toBeVisible();
});
