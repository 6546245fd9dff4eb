/*
 * Tests the choice of minutes and the arrival watch by calling them directly, and the offer sheet
 * through AggOffers on a rendered page. For the sheet, a test store plays the agent: the test sets
 * the status that lists the offers, and has commands refused, handled or left without an answer.
 * The arrival test seeds local storage first, because the watch reads its mark from there.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { type AggregatorOffer, minuteMs } from "#core";
import { key, press, testStore } from "#test-store";
import { AggOffers } from "./agg-offers.tsx";
import { createArrivalWatch } from "./arrivals.ts";
import { defaultPrepMinutes } from "./offer-rules.ts";

test("the time to prepare starts at the first choice that reaches the pickup", () => {
  // With the clock at 0 a pickup is just its distance in time; the && lets undefined through as no
  // pickup.
  const pickups = [undefined, -5, 12.2, 30, 90].map((minutes) => minutes && minutes * minuteMs);
  expect(pickups.map((pickup_at) => defaultPrepMinutes({ pickup_at }, 0))).toEqual([20, 10, 15, 30, 60]);
});

test("offers are answered oldest first, each on a fresh sheet that a refusal leaves as it was", async () => {
  const store = testStore({ handlers: { rejectAggOffer: () => ({ ok: true }) } });
  const offer = (display: string): AggregatorOffer => ({
    key: display,
    display,
    source: "mrd",
    via: "direct",
    service: "delivery",
    summary: { lines: [], total: 0 },
    auto_accept: false,
    expires_at: Date.now() + 50_000,
  });
  store.setStatus({ offers: [offer("A1"), offer("B2")] });
  store.render(() => <AggOffers />);
  await expect.element(page.getByText("2 waiting")).toBeVisible();
  await expect.element(page.getByText(/^Rejected automatically in/)).toHaveClass("error");

  // The refusal must leave the sheet usable and its 45 minutes chosen, or the next presses would
  // find nothing.
  store.refuse("acceptAggOffer", "Not connected to the cloud");
  await press("45 min");
  await press("Accept · ready in 45 min");
  await press("Reject…");
  await press("Other…");
  await page.getByPlaceholder("Say why").fill("no ");
  await expect.element(key("Reject order")).toBeDisabled();
  // Text typed for "Other…" is still in the sheet when the reason changes, and must not go along.
  await press("Too busy");
  await press("Reject order");
  store.setStatus({ offers: [offer("B2")] });
  await expect.element(page.getByText("Mr D order A1 rejected")).toBeInTheDocument();
  // The second offer starts at 20 minutes, so the 45 chosen for the first has not carried over.
  await expect.element(key("Accept · ready in 20 min")).toBeEnabled();
  expect(store.commands("rejectAggOffer")).toMatchObject([{ key: "A1", reason: "busy" }]);
  expect(store.commands("rejectAggOffer")[0]?.text).toBeUndefined();

  // Offline it cannot be answered, and must not stand in the way of selling.
  store.setStatus({ cloud: "down" });
  await expect.element(page.getByRole("alertdialog")).not.toBeInTheDocument();
  store.setStatus({ cloud: "up" });
  await expect.element(key("Accept · ready in 20 min")).toBeVisible();

  // The order comes in and the offer goes, but the answer is then lost. The message of success can
  // come only from the order with reference B2, whose count rises from 0 to 1.
  store.handle("acceptAggOffer", async () => {
    const order = { source: "mrd", via: "direct", ref: "2", display_id: "B2", lines: [{ sku: "COLA" }] };
    store.till.run("ingestAggregatorOrder", order);
    store.setStatus({ offers: [] });
    return { ok: true };
  });
  store.loseNextAnswer("acceptAggOffer");
  await press("Accept · ready in 20 min");
  await expect.element(page.getByText("Mr D order B2 accepted: ready in 20 min")).toBeInTheDocument();
});

test("an arrival is announced once it is sent, and not again after a reload", () => {
  const { till } = testStore();
  const plain = till.order(till.open());
  const order = (id: string, sent_at?: number, auto = true) => ({
    ...plain,
    id,
    kitchen: sent_at === undefined ? undefined : { sent_at },
    opened: { ...plain.opened, external: { source: "ubereats", ref: id, auto: auto || undefined } },
  });
  // This mark lacks its time and its ids are no list, so it is discarded and a new one starts at
  // the clock's 100.
  localStorage.setItem("korvu.agg-arrivals.v1", '{"day":"2031-05-04","ids":7}');
  let watch = createArrivalWatch();
  const announced = (...orders: (typeof plain)[]) => watch("2031-05-04", orders, 100).map(({ id }) => id);

  // None qualifies: one was sent before 100, one has not been sent, and one was not accepted
  // automatically.
  expect(announced(order("earlier", 99), order("a"), order("offered", 150, false))).toEqual([]);
  expect(announced(order("a", 110), order("b", 120))).toEqual(["b", "a"]);
  // A new watch stands for the reload and reads the stored mark, now at 120. The order "c" was
  // sent at that same time and still counts, while the kept ids hold back "b".
  watch = createArrivalWatch();
  expect(announced(order("a", 110), order("b", 120), order("c", 120))).toEqual(["c"]);
});
