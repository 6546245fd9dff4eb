import { afterEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { addDays, type HqSettings, storeClock } from "#core";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { orderAccount, resetOrderEntry } from "../entry/order-entry.ts";
import { MealBookingSheet } from "./meal-booking-sheet.tsx";
import { ResidentPicker } from "./resident-picker.tsx";

// Fourteen hours ahead of UTC, so that for most of the day the two dates differ.
const timezone = "Pacific/Kiritimati";
const today = storeClock(Date.now(), timezone).date;
const dube = { number: "12", name: "Mrs Dube", tag_uid: "04AABBCC", account_id: "w12", estate: "Oaks" };
const meals = [
  { date: addDays(today, -1), daypart: "dinner" },
  { date: today, daypart: "lunch" },
  { date: today, daypart: "dinner" },
  { date: addDays(today, -1), daypart: "breakfast", resident: "14" },
] as const;
const hq: HqSettings = {
  timezone,
  residents: { list: [dube, { number: "14", name: "Mr Nel", account_id: "w14", estate: "Oaks" }] },
  accounts: { list: [{ id: "w12", name: "Mrs Dube", balance: -50_000 }] },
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
