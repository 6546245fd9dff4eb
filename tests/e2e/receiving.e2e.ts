// The back door of the demo restaurant: a scanned invoice, a transfer, a return and labels for the shelf.
import type { Locator } from "playwright-core";
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { key, press, pressUnfolding, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { pickDemoStore, signInToWebTill } from "./web-till-hands.ts";

/**
 * Two tests take goods through the till's own pages, then read the stock rows straight from the
 * store. Quantities are compared as differences from a snapshot taken before the first press, so
 * the demo's opening stock may change without touching the expected numbers. The second test walks
 * the same sheets with the internet cut, and reconnects before it compares.
 */
const app = useApp();

/** Over what the field held. */
async function type(field: Locator, text: string): Promise<void> {
  // The click only puts the caret there. That the typed keys replace the old value depends on the
  // page selecting it on focus.
  await field.click();
  await field.page().keyboard.type(text);
}

test("goods come in and go back, and the stock shows what a pencil gets", async () => {
  const restaurant = await app.restaurant();
  // A missing row reads as 0, so a wrong code shows up as a difference of 0 and not as a crash.
  const onHand = (item: string) =>
    restaurant.store.state().stock?.rows.find(({ code }) => code === item)?.on_hand ?? 0;
  // Their order is the order of the three differences expected further down.
  const items = ["mozzarella", "cheddar", "water"];
  const before = items.map(onHand);
  const page = await app.open("/");
  await signIn(page, staff.manager);
  await pressUnfolding(page.locator(".topbar"), "Stock & cash");

  await press(page, /^Receive stock/);
  await press(page, /Invoice HD-20931/);
  await key(page, "Page 1, tap to enlarge").waitFor();
  await sees(page, /^Mozzarella up 10% since the last invoice/);
  await page.getByLabel(/^CHED MATURE/).selectOption("cheddar");
  await sees(page, "Invoiced 2500 g: check how much came");
  // The line was invoiced at 2500 g and one carton satisfies it, which is also the 2500 expected
  // for cheddar below.
  await type(page.getByLabel("Carton"), "1");
  await sees(page, "Matches the invoice.");
  await press(page, "Receive");
  await sees(page, "Delivery received. R1518.00 credit to claim from the supplier.");

  await press(page, /^Receive stock/);
  await press(page, /^From Korvu Demo Pizza Melville/);
  await type(page.getByRole("row", { name: /water/i }).getByRole("textbox"), "20");
  await press(page, "Receive");

  await press(page, /^Return to supplier/);
  await page.getByLabel("Back to").selectOption({ label: "Highveld Dairy" });
  await page.getByLabel("Barcode").fill("6009990001022");
  // The key goes to the barcode field, which fill() has left focused.
  await page.keyboard.press("Enter");
  await press(page, "Send back");
  await sees(page, /^Return recorded/);
  // The numbers are net, as the return has already been booked: what came in by invoice and
  // transfer, less what went back. The 20 is the water typed in for the transfer.
  expect(items.map((code, at) => onHand(code) - (before[at] ?? 0))).toEqual([8000, 2500, 20]);

  await press(page, /^Shelf labels/);
  await press(page, "Pizza flour");
  await press(page, "Print 1 label");
  // The list must hold this label alone, so a print caused by the earlier steps would fail here
  // too.
  await expect.poll(() => restaurant.printer.printed).toEqual([expect.stringContaining("||| flour |||")]);

  // Only the rest of the dairy's order and the wholesaler's are still expected.
  await press(page, /^Receive stock.*2 expected/);
  await sees(page, "PO-1041 · 1 items");
  expect(await page.getByText("Scanned invoices to receive").count()).toBe(0);
});

test.each(["till", "web till"])("on a %s without the internet, every carton comes in once", async (kind) => {
  const restaurant = await app.restaurant();
  const onHand = () =>
    ["mozzarella", "flour", "water"].map(
      (item) => restaurant.store.state().stock?.rows.find(({ code }) => code === item)?.on_hand ?? 0,
    );
  const before = onHand();
  const page = await app.open(kind === "till" ? "/" : "/till");
  if (kind === "till") await signIn(page, staff.manager);
  else {
    await pickDemoStore(page);
    await signInToWebTill(page, staff.manager);
    await press(page, "Start shift");
  }
  await pressUnfolding(page.locator(".topbar"), "Stock & cash");
  // This button is found before the connection goes, so the till already knows its three expected
  // deliveries.
  await press(page, /^Receive stock.*3 expected/);
  restaurant.headOffice.internet = "gone";

  await press(page, /PO-1041/);
  // No quantity is typed, so what the form proposes is received. The last check expects 20 000 of
  // mozzarella from it.
  await press(page, "Receive");
  await press(page, /^Receive stock.*2 expected/);
  await press(page, /^From Korvu Demo Pizza Melville/);
  await type(page.getByRole("row", { name: /water/i }).getByRole("textbox"), "20");
  await press(page, "Receive");
  await press(page, /^Receive stock.*1 expected/);
  await press(page, /PO-1042/);
  await type(page.getByLabel("Bag"), "1");
  await press(page, "Receive");
  // The bags that did not come are still on order.
  await press(page, /^Receive stock.*1 expected/);
  await press(page, "Reef Catering Wholesale PO-1042 · 1 items");
  await press(page, "Receive");
  // With nothing expected any more, the button's name falls back to this text. The count went 3,
  // 2, 1 and stayed at 1 after the partial delivery, without a connection.
  await key(page, "Receive stock Delivery or transfer").waitFor();

  restaurant.headOffice.internet = "up";
  // Stock is compared only after the catalogue lists no open order. A transfer booked twice, for
  // example, would show 40 for water where 20 is expected.
  await expect.poll(() => restaurant.store.catalog.inventory?.open_pos).toEqual([]);
  await expect
    .poll(() => onHand().map((qty, item) => qty - (before[item] ?? 0)))
    .toEqual([20_000, 50_000, 20]);
});
