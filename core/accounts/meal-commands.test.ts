/*
 * Follows a resident's meal from booking to closing on test tills, with one resident, one lunch
 * menu and one cut-off shared by the tests. Most start from booked, which places booking b, and
 * then move the clock, change the catalog or bring in a second till's events. The expected events
 * show both what happens to the booking and what is charged to the account behind it.
 */
import { describe, expect, it } from "vitest";
import type { HqSettings, MealSettings } from "../catalog/hq-settings.ts";
import { draftEvent } from "../events/envelope.ts";
import { testCatalog } from "../testing/catalog.ts";
import { till } from "../testing/till.ts";
import { bookingFor, mealBookings, mealSlip } from "./meal-bookings.ts";
import { cutoffInstant } from "./meal-settings.ts";
import { findResident, residentWallet } from "./residents.ts";

const date = "2024-03-05";
/**
 * Months count from 0 here, so this is 4 March at 14:00 UTC, which is 16:00 in Johannesburg on the
 * day before the meal.
 */
const cutoff = Date.UTC(2024, 2, 4, 14);
/**
 * Option B is free, which tests closing without a charge. Dinner has no menu at all.
 */
const meals: MealSettings = {
  menus: [
    { date, daypart: "lunch", option: "A", name: "Stew", price: 4500 },
    { date, daypart: "lunch", option: "B", name: "Salad", price: 0 },
  ],
  cutoffs: [{ daypart: "lunch", days_before: 1, time: "16:00" }],
};
/**
 * The negative balance is 10000 cents that Rose has paid in ahead.
 */
const hq: HqSettings = {
  meals,
  residents: { list: [{ number: "A12", tag_uid: "04AF", name: "Rose", account_id: "rose", estate: "Oaks" }] },
  accounts: { list: [{ id: "rose", name: "Rose", balance: -10000 }], vv: {} },
};
/**
 * The number is in lower case on purpose, while the resident list has A12.
 */
const lunch = { resident: "a12", date, daypart: "lunch", option: "A" };

/**
 * Relies on the test till's clock starting before the cut-off, or the booking would be refused.
 */
function booked(device = "till-1", booking: Record<string, string> = {}) {
  const t = till({ hq }, { device });
  t.run("bookMeal", { ...lunch, booking_id: "b", ...booking });
  return t;
}

it("finds a resident by tag or number, in any case", () => {
  const found = ["04af ", "a12", " ", "B1"].map((text) => findResident(testCatalog({ hq }), text)?.name);
  expect(found).toEqual(["Rose", "Rose", undefined, undefined]);
});

// Part days are dropped, so 1.4 counts as 1. A negative count is taken as 0, which puts the
// cut-off on the day of the meal, 24 hours later than the first case.
it.each([
  [1.4, cutoff],
  [-2, cutoff + 86_400_000],
])("reads a cut-off %d days before on the store's clock", (days_before, instant) => {
  const settings: MealSettings = { cutoffs: [{ daypart: "lunch", days_before, time: "16:00" }] };
  expect(cutoffInstant(settings, date, "lunch", "Africa/Johannesburg")).toBe(instant);
});

describe("bookMeal", () => {
  it("keeps one booking a meal, however the number is typed", () => {
    const t = booked();
    // No booking_id is sent, so the repeat is recognised by its meal, option and service.
    expect(t.run("bookMeal", { ...lunch, resident: "A12" })).toEqual([]);
    expect(t.run("bookMeal", { ...lunch, option: "B" })).toMatchObject([
      { type: "MealBookingCancelled", data: { booking_id: "b", reason: "changed" } },
      { type: "MealBooked", data: { resident: "a12", estate: "Oaks", service: "eat_in" } },
    ]);
    // Booking b is cancelled by now. A late retry of it must not bring option A back over the
    // newer choice.
    expect(t.run("bookMeal", { ...lunch, booking_id: "b" })).toEqual([]);
    expect(mealBookings(t.state, { resident: "A12" })).toMatchObject([{ option: "B" }]);
  });

  // Dinner is a valid part of the day, so that row gets past the field checks and fails on the
  // missing menu.
  it.each([
    [{ resident: "Z9" }, "Unknown resident"],
    [{ date: "tomorrow" }, "Pick the service day"],
    [{ daypart: "tea" }, "Pick breakfast, lunch or dinner"],
    [{ option: "C" }, "Pick Option A or B"],
    [{ service: "collection" }, "Pick eat-in, delivery or collect"],
    [{ daypart: "dinner" }, "No menu for that meal on that day"],
  ])("refuses %j", (args, refusal) => {
    expect(() => till({ hq }).run("bookMeal", { ...lunch, ...args })).toThrow(refusal);
  });
});

describe("closing a booking", () => {
  const booking_id = "b";

  it("turns at the cut-off from cancelling to charging a no-show", () => {
    const t = booked();
    // One millisecond before the cut-off the booking is still open. At the cut-off itself it is
    // closed.
    t.now = cutoff - 1;
    expect(() => t.run("noShowMeal", { booking_id })).toThrow("still open for booking");
    t.now = cutoff;
    expect(() => t.run("bookMeal", lunch)).toThrow("Bookings for that meal have closed (past the cut-off)");
    expect(() => t.run("cancelMealBooking", { booking_id })).toThrow(
      "past its cut-off and can no longer be cancelled",
    );
    // Nobody is named, so the charge is recorded as by "system". The name on it has the number
    // from the resident list, not the "a12" that was typed.
    expect(t.run("noShowMeal", { booking_id })).toMatchObject([
      { data: { name: "A12 Rose", amount: 4500, source: "meal", by: "system" } },
      { type: "MealNoShow", data: { amount: 4500 } },
    ]);
    expect(t.run("noShowMeal", { booking_id })).toEqual([]);
    expect(() => t.run("collectMeal", { booking_id })).toThrow(
      "That booking was cancelled or already closed off",
    );
  });

  it("charges once when two tills book and collect it apart, and lets nobody change it after", () => {
    // The booking ids and the spelling of the number differ between the tills, yet both charges
    // get the same posting id.
    const [t, other] = [booked(), booked("till-2", { booking_id: "c", resident: "A12" })];
    t.run("collectMeal", { booking_id });
    for (const event of other.run("collectMeal", { booking_id: "c" })) t.agent.projector.apply(event);
    // One charge leaves 10000 - 4500 = 5500. Two would have left 1000.
    expect(residentWallet(t.agent.catalog, t.state, "rose")).toEqual({
      prepaid: 5500,
      available: 5500,
      owing: 0,
    });
    expect(t.run("collectMeal", { booking_id })).toEqual([]);
    expect(() => t.run("bookMeal", { ...lunch, option: "B" })).toThrow(
      "That meal has already been collected or closed off",
    );

    const booking = bookingFor(t.state, "A12", date, "lunch");
    // The heading falls back to "Estate" because the settings name no store or brand; the
    // resident's own estate, Oaks, is not used. The guest line keeps the number as it was typed
    // for the booking.
    expect(booking && mealSlip(t.agent.catalog, booking, "Rose", 7)).toEqual({
      estate: "Estate",
      at: 7,
      guest: "a12 Rose",
      lines: [
        { qty: 1, text: "Lunch Option A" },
        { qty: 1, text: "Eat In" },
      ],
      amount: 4500,
    });
  });

  it("charges what an earlier day's meal was booked at, and nothing for one without a known price", () => {
    const t = booked();
    // With the menus gone, the 4500 can only come from the price kept in the booking.
    t.agent.catalog = testCatalog({ hq: { ...hq, meals: { ...meals, menus: [] } } });
    expect(t.run("collectMeal", { booking_id })[0]).toMatchObject({
      type: "AccountPosted",
      data: { amount: 4500 },
    });

    // Recorded directly as an event, since bookMeal would have stored a price. Without one the
    // price is 0 and only the closing event follows.
    const old = { booking_id: "old", resident: "A12", date, daypart: "dinner", option: "A" } as const;
    t.record([draftEvent("MealBooked", { ...old, estate: "Oaks", service: "eat_in", by: "Ann" })]);
    expect(t.run("collectMeal", { booking_id: "old" })).toMatchObject([{ type: "MealCollected" }]);
  });

  it("posts nothing for a free meal", () => {
    const t = till({ hq });
    t.run("bookMeal", { ...lunch, option: "B", booking_id });
    // The closing event has no posting_id or amount either, as there is no charge to point to.
    expect(t.run("collectMeal", { booking_id }).map((event) => event.data)).toEqual([
      { booking_id, by: "Ann" },
    ]);
  });
});
