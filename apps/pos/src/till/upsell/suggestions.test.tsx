/*
 * Runs the suggestions against a test store, from the order being rung up to the commands that
 * reach the agent. Each test builds its store with `suggesting`, makes an order current and reads
 * the suggested keys, polling where an answer or an update may come later. Leaving an order, by a
 * reset or by ringing up the next, is what sends its report, so the tests look for `noteUpsell`
 * after a reset. The current order is module state shared by the tests, and is reset after each of
 * them.
 */
import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import type { UpsellSettings, UpsellSuggestion } from "#core";
import { testStore } from "#test-store";
import { resetOrderEntry, setCurrentOrderId } from "../entry/order-entry.ts";
import { acceptUpsell, declineUpsell, upsellSuggestions } from "./suggestions.ts";

/**
 * Confidence falls from 0.5 for CHIPS to 0.4 for COLA and 0.3 for MARG at equal lift, which gives
 * the tests a fixed order to expect.
 */
const rules = ["CHIPS", "COLA", "MARG"].map((b, place) => ({
  a: "BURGER",
  b,
  confidence: 0.5 - place / 10,
  lift: 2,
}));

function suggesting(settings: UpsellSettings) {
  // Two places for three rules keep one suggestion waiting. `settings` is spread after this, so a
  // test with its own `cfg` replaces it whole.
  const cfg = { enabled: true, max_shown: 2, sources: { assoc: true, history: true } };
  const store = testStore({ catalog: { hq: { upsell: { cfg, ...settings } } } });
  let list: () => readonly UpsellSuggestion[] = () => [];
  // `upsellSuggestions` creates a memo and an effect, which need a reactive owner, so it is called
  // inside a render that draws nothing.
  store.render(() => {
    list = upsellSuggestions(() => undefined);
    return null;
  });
  function shown(key: string): UpsellSuggestion {
    const found = list().find((suggestion) => suggestion.key === key);
    if (!found) throw new Error(`${key} is not suggested`);
    return found;
  }
  const ringUp = (opening = {}) => setCurrentOrderId(store.till.open(opening, "BURGER"));
  return { store, shown, ringUp, keys: () => list().map(({ key }) => key) };
}

afterEach(resetOrderEntry);

test("what was declined or taken is not suggested again, and is reported when the order is left", async () => {
  const { store, shown, ringUp, keys } = suggesting({ rules });
  ringUp();
  await expect.poll(keys).toEqual(["sku:CHIPS", "sku:COLA"]);
  declineUpsell(shown("sku:CHIPS"));
  // Declining CHIPS frees a place: COLA moves up and MARG, which had waited, is now shown too.
  // That is why the report below lists all three as shown.
  expect(keys()).toEqual(["sku:COLA", "sku:MARG"]);
  await acceptUpsell(shown("sku:COLA"));
  expect(keys()).not.toContain("sku:COLA");
  expect(store.commands("addLine")).toMatchObject([{ upsell: { k: "sku:COLA", s: "assoc" } }]);

  resetOrderEntry();
  // COLA is missing from `declined` because accepting marks it done without counting it as
  // refused.
  expect(store.commands("noteUpsell")).toMatchObject([
    { shown: [{ k: "sku:CHIPS" }, { k: "sku:COLA" }, { k: "sku:MARG" }], declined: ["sku:CHIPS"] },
  ]);
});

test("what could be suggested while somebody taps waits, and is reported as shown only once it was", () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  onTestFinished(() => void vi.useRealTimers());
  const { store, ringUp, keys } = suggesting({ rules });
  window.dispatchEvent(new Event("pointerdown"));
  ringUp();
  expect(keys()).toEqual([]);
  resetOrderEntry();
  // The report goes out although nothing was seen, since an order's first one also records its
  // arm.
  expect(store.commands("noteUpsell")).toMatchObject([{ shown: [] }]);
  const order_id = ringUp();
  vi.advanceTimersByTime(2000);
  expect(keys()).toEqual(["sku:CHIPS", "sku:COLA"]);

  // Somebody comes back to it, and taps the next dish at once.
  resetOrderEntry();
  window.dispatchEvent(new Event("pointerdown"));
  setCurrentOrderId(order_id);
  // The added dish makes the suggestions be worked out again under the working hand. CHIPS and
  // COLA were shown before but still count as current; were they taken for gone, only MARG would
  // be left.
  store.till.add(order_id, "BURGER");
  vi.advanceTimersByTime(2000);
  expect(keys()).toEqual(["sku:CHIPS", "sku:COLA"]);
});

test("no meal takes the place of a line that would lose its discount or a second item, nor that of a suggestion", async () => {
  const cfg: UpsellSettings["cfg"] = {
    enabled: true,
    max_shown: 1,
    sources: { prompt: true, assoc: true },
    prompts: [{ id: "meal", kind: "meal", on: { skus: ["BURGER"] }, offer: { deal: "MEAL" } }],
  };
  const { store, ringUp, keys } = suggesting({ cfg, rules });
  ringUp();
  await expect.poll(keys).toEqual(["deal:MEAL"]);

  const discounted = store.till.open({}, "BURGER");
  const line_id = store.till.order(discounted).lines[0]?.line_id;
  const discount = { scope: "line", kind: "percent", value: 100, reason: "staff", approved_by: "Bea" };
  store.till.run("applyDiscount", { ...discount, order_id: discounted, line_id });
  const double = store.till.open({});
  store.till.run("addLine", { order_id: double, line: { sku: "BURGER", qty: 2 } });
  // The meal is dropped before the list is cut to one, so CHIPS gets the only place instead of
  // leaving it empty.
  for (const orderId of [discounted, double]) {
    setCurrentOrderId(orderId);
    await expect.poll(keys).toEqual(["sku:CHIPS"]);
  }
});

test("nobody waits for head office's ranking, which is asked once and serves the next order", async () => {
  const { store, ringUp, keys } = suggesting({ rules, ai: true });
  store.handle("upsellRank", () => ({ order: ["sku:MARG", "sku:COLA"] }));
  ringUp();
  await expect.poll(keys).toEqual(["sku:CHIPS", "sku:COLA"]);
  // Every try rings up a new order, because one that has already shown its own ordering keeps it
  // when the answer arrives.
  await vi.waitFor(() => {
    ringUp();
    expect(keys()).toEqual(["sku:MARG", "sku:COLA"]);
  });
  expect(store.commands("upsellRank")).toHaveLength(1);
});

test("usual items are suggested only to a customer who has consented", async () => {
  const { store, ringUp, keys } = suggesting({});
  const [refusing, agreeing] = ["0821110001", "0821110002"];
  store.handle("customerHistory", ({ phone }) => ({
    customer: { consent: { sms: phone === agreeing } },
    favourites: [{ count: 5, line: { item: { sku: "COLA", kind: "item" } } }],
  }));
  const refusersOrder = ringUp({ customer: { phone: refusing } });
  await expect.poll(() => store.commands("customerHistory")).toHaveLength(1);
  ringUp({ customer: { phone: agreeing } });
  await expect.poll(keys).toEqual(["sku:COLA"]);
  // Checked last: right after the question, an empty list could also mean that the answer was
  // still out.
  setCurrentOrderId(refusersOrder);
  expect(keys()).toEqual([]);
});
