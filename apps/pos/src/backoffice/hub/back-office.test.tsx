/*
 * Drives the back-office hub in a browser against a test till, then checks the page together with
 * the commands sent and the stock that results. Every test opens its own store through openOffice,
 * which merges shared ingredients, inventory settings and further catalogue options. Several tests
 * hold or lose an answer, or run a command straight on the till, so that the state changes behind
 * an open form. The expected figures follow from the pack, batch and portion sizes set at the top.
 */
import { createSignal, Show } from "solid-js";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import type { InventorySettings, StockItem, StockPlan } from "#core";
import { testCatalog, testStaff } from "#core/testing";
import type { ApprovalStamp } from "#frame/commands/ask-manager.ts";
import { press, type TestStore, type TestStoreOptions, testStore } from "#test-store";
import { closeAllSheets } from "#ui/layers.ts";
import { BackOffice } from "./back-office.tsx";

/**
 * The tests count on these sizes: half a batch of CHEESE is 500, two batches of DOUGH are 10000,
 * and 1000 g of HAM should give 8 patties of 100 g, which is 800 g or 80%.
 */
const extras: Record<string, Partial<StockItem>> = {
  BUN: { packs: [{ name: "Bag", qty: 12 }] },
  DOUGH: { batch: { yield: 5000, uses: [{ ingredient: "MILK", qty: 1000 }] } },
  CHEESE: { batch: { yield: 1000, uses: [{ ingredient: "MILK", qty: 8000 }] } },
  HAM: { portions: { from: 1000, outputs: [{ ingredient: "PATTY", qty: 8, weight: 100 }] } },
};
const ingredients = testCatalog().ingredients.map((item) => ({ ...item, ...extras[item.code] }));
const locations = [{ id: "line", name: "Line" }];

function openOffice(
  inventory: InventorySettings = {},
  options: TestStoreOptions = {},
  manager?: ApprovalStamp,
) {
  // The options' catalogue is spread last, so a test can replace the shared ingredients, as the
  // one without stock does with an empty list.
  const store = testStore({ ...options, catalog: { ingredients, inventory, ...options.catalog } });
  const [open, setOpen] = createSignal(true);
  store.render(() => (
    <Show when={open()}>
      <BackOffice manager={manager} onClose={() => setOpen(false)} />
    </Show>
  ));
  return store;
}

const button = (name: string | RegExp) => page.getByRole("button", { name, exact: true });
const sees = (text: string | RegExp) => expect.element(page.getByText(text).first()).toBeVisible();
/**
 * Undefined as long as the till has no row for the code, so a poll on it simply waits for the
 * booking.
 */
const onHand = (store: TestStore, code: string) =>
  store.till.state.stock?.rows.find((row) => row.code === code)?.on_hand;

test("a role's no hides a tile and its approve asks a manager, also when the opening approval is no longer honoured", async () => {
  const till_roles = [
    { id: "cashier", name: "Cashier", perms: { count: "no", menu_86: "approve" } },
    { id: "manager", name: "Manager", perms: { menu_86: "yes" } },
  ] as const;
  const options = { staff: testStaff, operator: "ann", catalog: { hq: { till_roles: [...till_roles] } } };
  // The stamp is fresh, so a refusal of it cannot come from its age.
  const store = openOffice({}, options, { name: "Sam", at: Date.now() });
  await expect.element(button(/^Send to a store/)).toBeVisible();
  await expect.element(button(/count|^Move stock|^Today's prep/)).not.toBeInTheDocument();

  await press(/^What's out/);
  await press("Other reason: stays off");
  await press("Patty in stock");
  await sees("Marking items sold out or back on needs a manager.");
  await store.approve("9999");
  await expect.element(button(/Burger No patty$/)).toBeVisible();
  await press("Patty OUT · stays off");
  await expect.poll(() => store.till.state.unavailable).toEqual([]);
  // Marking the patty out went first under the opening stamp and, once the sheet had asked, again
  // under the manager who approved it there. Putting it back used that new approval without
  // another question, hence three commands for two changes.
  expect(store.commands("setAvailability").map(({ approved_by }) => approved_by)).toEqual([
    "Sam",
    "Max",
    "Max",
  ]);

  // Closing all layers must leave no dialog on the page, whatever the steps above left open.
  closeAllSheets();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});

test("a store without stock is offered its drawer and what's out, and nothing is due", async () => {
  // Without ingredients, a recipe or toppings would refer to items that are not in the catalogue,
  // so both are taken off the products.
  const products = testCatalog().products.map(({ recipe: _, toppings: __, ...product }) => product);
  const store = openOffice({}, { shiftOpen: false, catalog: { ingredients: [], products } });
  await expect.element(button(/^What's out/)).toBeVisible();
  expect(document.querySelectorAll(".task")).toHaveLength(2);
  expect(document.querySelector(".task-due")?.textContent).toMatch(/^Cash drawer/);

  await press(/^What's out/);
  await press("Cola available");
  await expect.element(button("Cola OUT · stays off")).toBeVisible();
  // A product is held here by its plain code, while an ingredient is addressed with "ing:" before
  // it, as for the dough further down.
  expect(store.till.state.unavailable).toEqual(["COLA"]);
});

test("wastage whose answer was lost is booked once, and a late answer does not close the next form", async () => {
  const store = openOffice({ stores: [{ id: "s2", name: "Melville" }] });
  await press(/^Record wastage/);
  await press("Margherita");
  await page.getByLabelText("Size").selectOptions("M");
  store.loseNextAnswer("recordWaste", 2);
  await press("Record wastage");
  await sees(/^This form is not confirmed yet/);
  // Whoever closes the form and enters the same again means the same pizza.
  await press("Close");
  await press(/^Record wastage/);
  await press("Margherita");
  await page.getByLabelText("Size").selectOptions("M");
  // The second answer is held back so that the form can be closed and another opened before it
  // comes.
  const release = store.hold("recordWaste");
  await press("Record wastage");
  await press("Close");
  await press(/^Send to a store/);
  release();
  await sees("Wastage recorded");
  // One pizza takes 200 g of dough. Had the second form been booked as a record of its own, this
  // would be -400.
  expect(onHand(store, "DOUGH")).toBe(-200);

  // These fields belong to the transfer form, so finding them after the late answer proves that it
  // is still open.
  await page.getByLabelText("Send to").selectOptions("Melville");
  await page.getByLabelText("Add an item").selectOptions("Bun");
  await press("Send transfer");
  // The added line starts at one pack, and a Bag holds 12.
  await expect.poll(() => onHand(store, "BUN")).toBe(-12);
});

test("a dish whose sauce is chosen at the till is wasted too, and a line that is still at 0 holds nothing up", async () => {
  // Every product gets a modifier group, which is what brings up the note that no stock is taken
  // off.
  const products = testCatalog().products.map((dish) => ({ ...dish, modifier_groups: ["sauce"] }));
  const store = openOffice({}, { catalog: { products } });
  await press(/^Record wastage/);
  await press("Burger");
  await sees(/^No stock is taken off for it/);
  await press("An ingredient");
  await page.getByLabelText("Add an item").selectOptions("Patty");
  await press("Record wastage");
  await sees("Wastage recorded");
  // The array must match in length, so this also shows that the line at 0 was sent along and
  // neither blocked the button nor was dropped by the form.
  expect(store.commands("recordWaste")).toMatchObject([{ lines: [{ sku: "BURGER" }, { qty: 0 }] }]);
});

test("a delivery that was left is found again as it was until it is booked, and another starts blank", async () => {
  const lines = [{ code: "BUN", qty: 24 }];
  const store = openOffice({ open_pos: [{ id: "po-1", supplier: "s1", supplier_name: "Bakery", lines }] });
  const invoice = page.getByLabelText("Invoice number");
  // Receiving opens on a choice of sources, so a delivery takes two presses to reach from the home
  // view.
  const open = async (source: RegExp) => {
    await press(/^Receive stock/);
    await press(source);
  };
  await open(/^Delivery without an order/);
  await page.getByLabelText("Add an item").selectOptions("Patty");
  await invoice.fill("A-1");
  await press("Back");
  await press(/^Bakery/);
  // Drafts are kept for each source: the number typed for the delivery without an order must not
  // show up in the Bakery's.
  await expect.element(invoice).toHaveValue("");
  await press("Close");
  await open(/^Delivery without an order/);
  await expect.element(invoice).toHaveValue("A-1");
  await press("Receive");
  await expect.poll(() => onHand(store, "PATTY")).toBe(1);
  await open(/^Delivery without an order/);
  // Booking ends the draft. Were it kept, the same delivery could easily be received twice.
  await expect.element(invoice).toHaveValue("");
});

test("head office's requests open their forms filled in, and say when something was done for them", async () => {
  const store = openOffice({
    locations,
    requests: [
      { id: "r1", kind: "move", from: "main", to: "line", lines: [{ code: "BUN", qty: 24.5 }], note: "Soon" },
      { id: "r2", kind: "make", code: "DOUGH", batches: 2, location: "line" },
    ],
  });
  await press("Move to Line Bun 24.5 ea from Main stock · Soon");
  await press("Move stock");
  await sees("Moved to Line");
  // The 24.5 asked for is split into whole packs and a rest: 2 bags of 12 make 24, and 0.5 is left
  // loose.
  expect(store.commands("moveStock")).toMatchObject([
    { request_id: "r1", lines: [{ packs: 2, pack: "Bag", qty: 0.5 }] },
  ]);
  // Head office takes it back: what came may have been a part.
  await press(/^Move to Line/);
  await sees(/^Somebody may have recorded this already/);
  await press("Close");

  await press("Make Dough 2 batches");
  await press("Cheese");
  await press("½");
  await press("Make ½ batches");
  // Half of a batch that yields 1000. The form was opened by the dough request, but choosing
  // Cheese must cut its tie to that request.
  await expect.poll(() => onHand(store, "CHEESE")).toBe(500);
  // A batch of something else has not answered it.
  await press("Make Dough 2 batches");
  // Run past the open form, as if the request had been answered elsewhere. The form must notice it
  // while it is on the screen.
  store.till.run("makeBatch", { code: "DOUGH", batches: 2, location: "line", request_id: "r2" });
  await sees(/^Somebody may have recorded this already/);
  // The dough is marked as out so that the batch has something to put back on sale.
  store.till.run("setAvailability", { code: "ing:DOUGH", available: false });
  // Two batches should yield 10000, so 9000 is 1000 g short.
  await page.getByLabelText("Actually made").fill("9000");
  await sees("1000 g short of the recipe");
  await press("Make 2 batches");
  await sees("Back on sale, stock came in: Dough");
  // The cheese batch carries neither the request's id nor its place. The batch that was run
  // straight on the till is not in this list, which holds what the hub sent.
  expect(store.commands("makeBatch").map(({ request_id, location }) => [request_id, location])).toEqual([
    [undefined, "main"],
    ["r2", "line"],
  ]);
});

test("a portion left empty came out as expected, and a 0 is nothing got", async () => {
  const store = openOffice();
  await press(/^Cut into portions/);
  await page.getByLabelText("How much Ham you cut (g)").fill("500");
  // Half the ham should give 4 patties of 100 g, which is 400 g out of 500 g. The empty field
  // stands for that expectation.
  await sees("Yield 80% (expected 80%).");
  await page.getByLabelText("Patty actually got").fill("0");
  await sees("500 g more loss than expected");
  await press("Cut 500 g");
  // The 0 has to be sent as a 0. Left out, it would read like an empty field, which means that the
  // expected number came out.
  await expect
    .poll(() => store.commands("portionStock"))
    .toMatchObject([{ qty: 500, outputs: { PATTY: 0 } }]);
  // Checked on its own, because toMatchObject lets additional keys pass.
  expect(store.commands("portionStock")[0]?.location).toBeUndefined();
});

test("a dismissed prompt comes back when its shortfall changes", async () => {
  const store = openOffice({ locations, loc_par: { line: { DOUGH: 4321 } } });
  await press(/^Dismiss: Make Dough/);
  await expect.element(page.getByText("Below par")).not.toBeInTheDocument();
  // One gram less at the line changes the shortfall, so the dismissal no longer fits it. The par
  // of 4321 is below the 5000 of a batch, so one batch is still what the form offers.
  store.till.run("recordWaste", { location: "line", lines: [{ code: "DOUGH", qty: 1, reason: "burnt" }] });
  await press("Make a batch");
  await expect.element(button("Make 1 batch")).toBeEnabled();
});

test("the plan offers the batches of the day's first part, and is asked for again once they are made", async () => {
  // The two parts add up to the 3 batches of the plan's line. "late" has no entry among the plan's
  // parts, and the row shows it by its id.
  const by = [
    { part: "lunch", batches: 1 },
    { part: "late", batches: 2 },
  ];
  const plan: StockPlan = {
    day: "2026-10-09",
    sales: 0,
    parts: [{ id: "lunch", label: "Lunch (11–15)" }],
    prep: [{ code: "DOUGH", name: "Dough", usage: 1500, on_hand: 999, unit: "g", batches: 3, by }],
    items: [],
    orders: [],
  };
  const store = openOffice({}, { handlers: { plan: () => plan } });
  await press("Today's prep and orders 1 to make");
  await sees(/^For Friday,? 0?9 Oct: about R0.00 in sales/);
  // The cells' texts run together without spaces. 1500 g is shown as 1.5 kg, while 999 g is still
  // below the 1000 from which quantities are scaled.
  await expect
    .element(page.getByRole("row").last())
    .toHaveTextContent("1 batch before lunch, 2 batches before late1.5 kg999 g3 batches");
  await press("Make");
  // The new answer must be in place before the batch is made, because making it is what asks for
  // the plan again.
  store.handle("plan", () => ({ ...plan, prep: [] }));
  // The button offers the 1 batch for lunch and not the day's 3.
  await press("Make 1 batch");
  await sees("Nothing to make or order");
});
