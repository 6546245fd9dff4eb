/*
 * Draws the count view in a browser page over a test store, types and presses as staff would, and
 * checks what is shown as well as the commands and stock that result. Commands run directly on the
 * till play the part of another device or of earlier events, and a new catalog arrives through
 * introduceAgent. What is left unsaved lives in localStorage and outlasts a closed view, which
 * some tests use to open a count again.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { type Catalog, type InventorySettings, minuteMs } from "#core";
import { testCatalog, testStaff } from "#core/testing";
import { introduceAgent } from "#frame/agent/mirrors.ts";
import { press, type TestStore, type TestStoreOptions, testStore } from "#test-store";
import { setStoreClock } from "#ui/clock.ts";
import { runWithApproval } from "../forms/office-run.ts";
import type { CountScope } from "./count-list.ts";
import { CountView } from "./stock-count.tsx";

/**
 * Gives the catalog one item in bags of 12 and one that is weighed. Patty gets neither, so its
 * only field is labelled Quantity.
 */
const extras: Record<string, object> = {
  BUN: { packs: [{ name: "Bag", qty: 12 }], area: "dry" },
  MILK: { weigh: { container_g: 350, density: 0.92 }, area: "walkin" },
};
const ingredients = testCatalog().ingredients.map((item) => ({ ...item, ...extras[item.code] }));
const essential = [{ code: "BUN", locked: true }, { code: "PATTY" }, { code: "MILK" }];

/**
 * A test's inventory settings are laid over the essential list. A catalog among the options would
 * replace this one whole, as the options are spread last.
 */
function countingStore(inventory: InventorySettings = {}, options: TestStoreOptions = {}) {
  return testStore({ catalog: { ingredients, inventory: { essential, ...inventory } }, ...options });
}

function openCount(store: TestStore, scope: Omit<CountScope, "location"> = { kind: "essential" }) {
  const done = vi.fn();
  return { done, ...store.render(() => <CountView {...scope} run={runWithApproval()} done={done} />) };
}

/**
 * The text and labels match in part, so "Container 2" finds the field labelled "Container 2 (kg)".
 */
const row = (name: string) => page.getByRole("listitem").filter({ hasText: name });
const field = (name: string, label: string) => row(name).getByLabelText(label);
const button = (name: string | RegExp) => page.getByRole("button", { name });
/**
 * The same text may stand in several places, and a locator that finds more than one element fails,
 * hence the first.
 */
const sees = (text: string | RegExp) => expect.element(page.getByText(text).first()).toBeVisible();
const onHand = (store: TestStore, code: string) =>
  store.till.state.stock?.rows.find((each) => each.code === code)?.on_hand;

// Without this, what one test typed and never submitted would be restored into the next one's
// count.
beforeEach(() => localStorage.removeItem("korvu.count.unsaved"));

test("a count takes packs, loose and readings, marks a slip, and outlasts a cancelled PIN and a lost answer", async () => {
  const store = countingStore({}, { staff: testStaff, operator: "ann" });
  // This earlier count gives Bun an expected quantity, so that 27 against 200 needs a reason. Milk
  // has never been counted, and a first count has no difference to explain.
  store.till.run("submitCount", { kind: "full", lines: [{ code: "BUN", qty: 200, at: 1 }] });
  const { done } = openCount(store);
  await sees("Still to count: Bun");
  await field("Bun", "Bag").fill("2");
  await field("Bun", "Loose").fill("3x");
  await sees("Not a number: Bun");
  await expect.element(button("Save draft")).toBeDisabled();
  await field("Bun", "Loose").fill("3");
  await field("Milk", "Weight (kg)").fill("1 350");
  await expect.element(field("Milk", "Weight (kg)")).toHaveValue("1 350");
  // The comma is read as a decimal sign, so this is 1350 g. Less the 350 g container that leaves
  // 1000 g, and the 850 g one leaves 500 g: 1500 g at a density of 0.92 is about 1630 ml, shown as
  // 1.63 L.
  await field("Milk", "Weight (kg)").fill("1,35");
  await press("Add another container");
  await field("Milk", "Container 2").fill("0.85");
  await sees("1.63 L");

  await press("Review count");
  await press("Submit to head office");
  await sees("Give a reason for each difference: Bun");
  // The missing reason stops the submit before any command is run. The earlier count was run on
  // the till itself and does not show up here.
  expect(store.commands("submitCount")).toEqual([]);
  await page.getByLabelText("Reason for every difference").selectOptions("Not known");
  await press("Submit to head office");
  await sees("Manager approval needed");
  // Leaving the PIN must leave the count as it is, so that the next press asks for approval again.
  await userEvent.keyboard("{Escape}");
  await press("Submit to head office");
  await sees("Manager approval needed");
  store.loseNextAnswer("submitCount");
  await store.approve("9999");
  await expect.poll(() => done).toHaveBeenCalled();
  expect(onHand(store, "BUN")).toBe(27);

  // Two bags of 12 and 3 loose make 27. The readings go out in grams although they were typed in
  // kg.
  expect(store.commands("submitCount").at(-1)?.lines).toMatchObject([
    { code: "BUN", qty: 27, area: "dry", reason: "Not known" },
    { code: "MILK", qty: 1630, readings: [1350, 850], packs: 0, loose: 0 },
  ]);
  // The earlier count and this one. The session makes its count_id once, so a submit that is
  // repeated after the lost answer carries the same id and must not add a third.
  expect(store.till.state.stock?.counts).toHaveLength(2);
});

test("the review begins with what is out, however little it is", async () => {
  const store = countingStore();
  // Patty will be out by 0.5 of 10, which is 5%, and Milk by 46 of 900, a little over 5%. Bun has
  // no earlier count, so it cannot be out at all.
  const lines = [
    { code: "PATTY", qty: 10, at: 1 },
    { code: "MILK", qty: 900, at: 1 },
  ];
  store.till.run("submitCount", { kind: "full", lines });
  openCount(store);
  await field("Bun", "Loose").fill("1");
  await field("Patty", "Quantity").fill("9.5");
  await field("Milk", "Plus loose").fill("946");
  await press("Review count");
  await expect.element(page.getByRole("rowheader").first()).toHaveTextContent("Patty");
  // Half a patty needs a reason too, but only what is far out is shaded.
  expect(document.querySelector("tr.flagged")?.textContent).toMatch(/^Milk/);
  expect(document.querySelectorAll("tr.flagged")).toHaveLength(1);
});

test("a draft is shared: another till's lines join it, a deleted item stays out, and the submit closes it", async () => {
  const store = countingStore();
  // The early times on this draft's lines make them older than whatever is typed in the form,
  // which is stamped with the agent's clock.
  const draft = { draft_id: "cd_1", kind: "essential", staff: "Sipho" };
  store.till.run("saveCountDraft", {
    ...draft,
    lines: [
      { code: "BUN", packs: 1, at: 1 },
      { code: "HAM", loose: 5, at: 1 },
    ],
  });
  openCount(store);
  await sees(/Carrying on the draft Sipho saved .* \(1 save\)/);
  await field("Bun", "Bag").fill("4");
  // The later save brings Patty into the open count, but its 2 bags lose to the 4 typed here,
  // because the later time wins for each item.
  store.till.run("saveCountDraft", {
    ...draft,
    lines: [
      { code: "BUN", packs: 2, at: 2 },
      { code: "PATTY", loose: 9, at: 2 },
    ],
  });
  // Ham has a line in the first draft. Once the catalog lacks it, it must neither be listed nor go
  // into the next save.
  const catalog: Catalog = {
    ...store.till.agent.catalog,
    ingredients: ingredients.filter(({ code }) => code !== "HAM"),
  };
  introduceAgent({ device: store.till.agent.device, role: "till", catalog });

  await press("Save draft");
  await sees("Draft saved");
  // Two saves by the other till and one from here. Had the other till's Patty not joined, this
  // save would have wiped it from the draft.
  expect(store.till.state.stock?.drafts).toMatchObject([
    {
      saves: 3,
      lines: [
        { code: "BUN", packs: 4 },
        { code: "PATTY", loose: 9 },
      ],
    },
  ]);
  await press("Review count");
  await press("Submit to head office");
  await sees("Essential count sent to head office");
  expect(store.till.state.stock?.drafts).toBeUndefined();
});

test("a new pack size leaves what was counted as it was, in the form, on the device and in a draft", async () => {
  const store = countingStore();
  const { device, catalog } = store.till.agent;
  // Publishes the whole catalog again with another bag size, as a change made while somebody is
  // counting.
  const publishBagsOf = (qty: number) => {
    const resized = ingredients.map((item) =>
      item.packs ? { ...item, packs: [{ name: "Bag", qty }] } : item,
    );
    introduceAgent({ device, role: "till", catalog: { ...catalog, ingredients: resized } });
  };
  const first = openCount(store);
  await field("Bun", "Bag").fill("2");
  await press("Save draft");
  publishBagsOf(6);
  // The 2 bags were counted at 12 each, so they turn into 24 loose. Left as 2 bags they would now
  // mean 12.
  await expect.element(field("Bun", "Loose")).toHaveValue("24");
  await field("Bun", "Bag").fill("1");
  // One bag of the new size, 6, on top of the 24 loose.
  await expect.element(row("Bun")).toHaveTextContent("30");
  first.unmount();
  // Published while no count is open, so it is the copy on the device that has to keep its 30 when
  // the next count reads it.
  publishBagsOf(10);
  const second = openCount(store);
  await expect.element(field("Bun", "Loose")).toHaveValue("30");
  second.unmount();
  // With the device's copy gone only the draft is left. It was saved as 2 bags of 12, before the
  // extra bag, hence 24 and not 30.
  localStorage.removeItem("korvu.count.unsaved");
  openCount(store);
  await expect.element(field("Bun", "Loose")).toHaveValue("24");
});

test("two people who start the same count together end with one count and no draft left over", async () => {
  const store = countingStore();
  openCount(store);
  await field("Patty", "Quantity").fill("7");
  // This draft did not exist when the count was opened, so the session takes over its id, and its
  // Bun line joins the Patty typed here. The submit then carries that id and closes the draft.
  store.till.run("saveCountDraft", { draft_id: "cd_1", lines: [{ code: "BUN", packs: 1 }] });
  await press("Review count");
  await press("Submit to head office");
  await sees("Essential count sent to head office");
  expect([onHand(store, "BUN"), onHand(store, "PATTY")]).toEqual([12, 7]);
  expect(store.till.state.stock?.drafts).toBeUndefined();
});

test("what somebody else submits leaves this count, and a save goes into a new draft", async () => {
  const store = countingStore();
  // The submitted line keeps the drafted time. An entry is dropped when it is no later than the
  // item's last count, so equal times must count as submitted.
  const drafted = { code: "BUN", packs: 1, at: store.till.now };
  store.till.run("saveCountDraft", { draft_id: "cd_1", lines: [drafted] });
  openCount(store);
  await field("Patty", "Quantity").fill("7");
  await press("Review count");
  store.till.run("submitCount", { draft_id: "cd_1", lines: [{ ...drafted, qty: 12 }] });
  await sees("Somebody else has submitted this count");
  await expect.element(row("Bun")).toHaveTextContent("not counted yet");
  await press("Save draft");
  // Patty was not in the submitted count and so survives. The closed draft takes no more saves,
  // which is why the session has moved on to a new draft id by now.
  await expect
    .poll(() => store.till.state.stock?.drafts?.[0]?.lines)
    .toEqual([expect.objectContaining({ code: "PATTY", loose: 7 })]);
});

test("an item whose fields are blank again is not counted, and a typed 0 is", async () => {
  const store = countingStore();
  store.till.run("saveCountDraft", { draft_id: "cd_1", lines: [{ code: "PATTY", loose: 115, at: 1 }] });
  openCount(store);
  // Clearing the only filled field takes the item out of the count, and the session remembers when
  // that was.
  await field("Patty", "Quantity").fill("");
  await expect.element(row("Patty")).toHaveTextContent("not counted yet");
  await field("Bun", "Bag").fill("0");
  // A field asked for but left without a weight must not make Milk a counted item.
  await press("Add another container");
  // The other till's next save still holds the item.
  store.till.run("saveCountDraft", { draft_id: "cd_1", lines: [{ code: "PATTY", loose: 115, at: 1 }] });
  await press("Review count");
  await press("Submit to head office");
  // Exactly one line: the typed 0 is sent as a quantity, while Patty and Milk are absent and not
  // sent as 0.
  await expect
    .poll(() => store.commands("submitCount"))
    .toMatchObject([{ lines: [{ code: "BUN", qty: 0 }] }]);
});

test("of a long review only what is in sight is drawn", async () => {
  const many = Array.from({ length: 400 }, (_, n) => ({ code: `I${n}`, name: `Item ${n}`, unit: "kg" }));
  const store = testStore({ catalog: { ingredients: many } });
  const lines = many.map(({ code }) => ({ code, loose: 0.5, at: 1 }));
  store.till.run("saveCountDraft", { kind: "full", lines });
  openCount(store, { kind: "full" });
  await press("Review count");
  await expect.element(page.getByRole("row", { name: "Item 0 first count 0.5 kg" })).toBeVisible();
  // Fewer cells than there are items, so most rows cannot have been drawn in full.
  expect(document.querySelectorAll("td").length).toBeLessThan(300);
  document.querySelector("tbody > :last-child")?.scrollIntoView();
  await expect.element(page.getByRole("row", { name: "Item 399 first count 0.5 kg" })).toBeVisible();
});

// Bun stands at 12 when its one bag is counted, and the session notes that figure. The delivery
// lifts the books to 36, but the count is still held against 12, so no reason is asked for. The 24
// that came later are added to the counted 12.
test("a delivery between the count and its review is no difference", async () => {
  const store = countingStore();
  store.till.run("submitCount", { kind: "full", lines: [{ code: "BUN", qty: 12 }] });
  const { done } = openCount(store);
  await field("Bun", "Bag").fill("1");
  store.till.run("receiveStock", { lines: [{ code: "BUN", qty: 24 }] });
  await press("Review count");
  await press("Submit to head office");
  await expect.poll(() => done).toHaveBeenCalled();
  expect(onHand(store, "BUN")).toBe(36);
});

test("on a device whose clock is slow, a count is stamped by the agent's", async () => {
  const store = countingStore();
  const ahead = 5 * minuteMs;
  setStoreClock(ahead);
  openCount(store);
  await field("Bun", "Bag").fill("1");
  await press("Save draft");
  // closeTo allows half of ten to the power of minus this number. With minus the logarithm of a
  // minute that is half of 60,000 ms, far less than the five minutes the clocks are apart.
  const halfAMinute = -Math.log10(minuteMs);
  await expect
    .poll(() => store.commands("saveCountDraft"))
    .toMatchObject([{ lines: [{ at: expect.closeTo(Date.now() + ahead, halfAMinute) }] }]);
  // The clock is set for the module and not for one store, so it has to go back for the tests that
  // follow.
  setStoreClock(0);
});

test("what was counted with every item shown stays listed, and is there again after a close", async () => {
  const locations = [{ id: "bar", name: "Bar" }];
  // Milk alone belongs to the bar. Bun points to a location that is not in the list, so it must
  // not turn up there.
  const store = countingStore({ locations, item_locations: { MILK: "bar", BUN: "deleted" } });
  const first = openCount(store, { kind: "full" });
  await press(/^Bar 1 items · not counted yet/);
  await page.getByRole("switch").click();
  await field("Patty", "Quantity").fill("0.5");
  // With the switch off again Patty is no longer a usual item of the bar. It stays listed because
  // it has an entry, while Bun, which has none, goes.
  await page.getByRole("switch").click();
  await expect.element(field("Patty", "Quantity")).toHaveValue("0.5");
  await expect.element(row("Bun")).not.toBeInTheDocument();
  first.unmount();

  openCount(store, { kind: "full" });
  await press(/^Bar/);
  await expect.element(field("Patty", "Quantity")).toHaveValue("0.5");
  // Nothing has been typed since this opening and there is no draft to fall back on, so the
  // restored Patty goes and nothing takes its place.
  await press("Start again");
  await expect.element(row("Patty")).not.toBeInTheDocument();
});

test("scans count packs and units into an ask, and not the item whose field has the focus", async () => {
  const store = countingStore({
    barcodes: [
      { barcode: "6001", code: "BUN", pack: "Bag" },
      { barcode: "6002", code: "BUN" },
    ],
  });
  const lines = [{ code: "PATTY" }];
  // An ask names the items but fills in no figures, so the count starts empty. Its id must come
  // back as the request_id of the submit.
  openCount(store, {
    kind: "essential",
    preset: { id: "ask-1", ask: true, count_kind: "essential", by: "Karen", lines },
  });
  await field("Patty", "Quantity").click();
  const input = field("Patty", "Quantity").element() as HTMLInputElement;
  // Made beforehand: their own times count, however long the page takes over each.
  const keys = ["6001", "6002", "6001"].flatMap((code) => [...code, "Enter"]);
  // Key events made by a script type nothing by themselves, so the loop does what the browser
  // would: it adds the character unless a listener has cancelled the key.
  for (const typed of keys.map(
    (key) => new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true }),
  )) {
    if (!input.dispatchEvent(typed)) continue;
    input.value += typed.key;
    input.dispatchEvent(new InputEvent("input", { bubbles: true }));
  }
  // The focus was in Patty's field all along, so none of the scanned digits may be left there as a
  // quantity.
  await expect.element(row("Patty")).toHaveTextContent("not counted yet");
  await press("Review count");
  await press("Submit to head office");
  // Two scans of the bag and one of the single unit: 12 + 1 + 12 = 25.
  await expect
    .poll(() => store.commands("submitCount"))
    .toMatchObject([{ request_id: "ask-1", lines: [{ code: "BUN", qty: 25 }] }]);
});
