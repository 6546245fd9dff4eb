/*
 * Mounts the close-day sheet in a browser page against a test store, then checks both what the
 * page shows and which commands the store has recorded. The helper swaps the sheet for the closed
 * day's card as soon as the sheet calls onClose, so a test can follow one close from the checklist
 * to the printed flash. Refused commands and lost answers are staged on the store before the press
 * that meets them.
 */
import { createSignal, Show } from "solid-js";
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { testCatalog, testStaff } from "#core/testing";
import { press, type TestStore, testStore } from "#test-store";
import { currentOperator } from "../operator.ts";
import { CloseDaySheet } from "./close-day-sheet.tsx";
import { ClosedDayFlash } from "./closed-day-flash.tsx";

function openSheet(store: TestStore, onCashUp: () => unknown = vi.fn()): void {
  const [open, setOpen] = createSignal(true);
  store.render(() => (
    <Show when={open()} fallback={<ClosedDayFlash />}>
      <CloseDaySheet onCashUp={onCashUp} onClose={() => setOpen(false)} />
    </Show>
  ));
}

test("an open order blocks, an open drawer takes a manager, and a blind count stays blind", async () => {
  const inventory = { items: [], ...testCatalog().inventory, cash: { blind_count: true } };
  const store = testStore({ staff: testStaff, operator: "ann", catalog: { inventory } });
  const order_id = store.till.open({ channel: "counter" }, "BURGER");
  openSheet(store);
  await expect.element(page.getByRole("button", { name: "Close the open orders first" })).toBeDisabled();

  store.till.run("addPayment", { order_id, method: "cash" });
  store.till.run("closeOrder", { order_id });
  // Ann is no manager and the drawer is still open under a blind count, so the cash tender shows a
  // dash.
  await expect.element(page.getByText("Cash —")).toBeVisible();
  await expect.element(page.getByRole("dialog")).not.toHaveTextContent("expected");
  await press("Close day (manager)");
  await store.approve("9999");
  // Closing the day did not count the drawer, so the card goes on hiding the cash after the close.
  await expect.element(page.getByRole("region", { name: /^Day .* closed/ })).toHaveTextContent("Cash —");
  await press("Print again");
  // The slip would show the hidden cash, so printing again takes a second approval.
  await store.approve("9999");
  await expect.element(page.getByText("Flash printed")).toBeVisible();
  expect(store.commands("printFlash")).toMatchObject([{ flash: { orders: 1 } }]);
});

test("with nobody signed in, the cash-up begins with a PIN: the agent would refuse the count", async () => {
  const store = testStore({ staff: testStaff });
  const counters: unknown[] = [];
  openSheet(store, () => counters.push(currentOperator()?.name));
  await press("Cash up");
  // Walking through the string gives one key name per digit, so "9999" presses the 9 key four
  // times.
  for (const name of "9999") await page.getByRole("button", { name, exact: true }).click();
  // The callback reads the operator when it runs: "Max" proves that the sign-in was complete
  // before the cash-up began.
  await expect.poll(() => counters).toEqual(["Max"]);
});

test("another till's drawer is cashed up where it lies", async () => {
  const store = testStore({ shiftOpen: false });
  // The one open drawer lies at till-2, so the sheet names that till and offers no button of its
  // own.
  store.till.run("openShift", { float: 50_000, drawer: "till-2" });
  openSheet(store);
  await expect.element(page.getByText("Cash it up at till-2")).toBeVisible();
  expect(page.getByRole("button", { name: "Cash up" }).query()).toBeNull();
});

test("who has clocked themselves out signs in to close, and a lost answer is still one close", async () => {
  const store = testStore({ shiftOpen: false, staff: testStaff, operator: "ann" });
  store.till.run("clockIn", { staff_id: "ann" });
  store.refuse("closeDayCheck", "The agent is busy");
  openSheet(store);
  await expect.element(page.getByText("The agent is busy")).toBeVisible();
  store.handle("closeDayCheck");
  await press("Try again");
  // Clocking everybody out takes Ann off the till as well, which is why closing asks for a PIN
  // further down.
  await press("Clock them out now");
  await expect.element(page.getByText(/^Everything is done/)).toBeVisible();

  store.loseNextAnswer("closeDay");
  await press("Close day");
  for (const name of "9999") await page.getByRole("button", { name, exact: true }).click();
  await expect.element(page.getByText(/^Trading day .* closed/)).toBeVisible();
  await expect.element(page.getByText("No sales yet.")).toBeVisible();
  // An array must match in length too, so a closeDay sent again after the lost answer would fail
  // here.
  expect(store.commands("closeDay")).toMatchObject([{ staff: "Max" }]);
});
