// A store in another language than English: what it fetches, and that a sale can be read and made.
import type { BrowserContext } from "playwright-core";
import { expect, test } from "vitest";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import arabic from "../../apps/pos/src/i18n/ar.ts";
import german from "../../apps/pos/src/i18n/de.ts";
import { staff } from "../../demo/store/staff.ts";
import { buttonRestMs, key, press, sees, signIn, typePin } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

/** The language codes of the catalogue files that the device has asked for. */
function watchCatalogues(device: BrowserContext): string[] {
  // The caller gets this very array and it goes on filling while pages load, so it is read at the
  // end of a test and not copied at the start.
  const codes: string[] = [];
  // The slice keeps just the captured code: a request for /de-Ab3_x9Qz.js adds "de", while a URL
  // that does not match makes exec give null and adds nothing.
  device.on("request", (request) =>
    codes.push(...(/\/([a-z]{2})-[\w-]{8}\.js$/.exec(request.url())?.slice(1) ?? [])),
  );
  return codes;
}

// The lists are compared whole, so English must ask for no catalogue, and German and Arabic for
// their own exactly twice. A third request, or one for another language, fails the case.
test.each([
  { language: "en", texts: {}, dir: "ltr", fetched: [] },
  { language: "de", texts: german, dir: "ltr", fetched: ["de", "de"] },
  { language: "ar", texts: arabic, dir: "rtl", fetched: ["ar", "ar"] },
])("a till in $language fetches only its own catalogues", async ({ language, texts, dir, fetched }) => {
  const said = (key: string) => new Map(Object.entries(texts)).get(key) ?? key;
  const agent = await app.agent({ catalog: { ...demoCatalog, hq: { regional: { language } } } });
  await agent.run("openDay");
  await agent.run("openShift", { float: 50_000 });
  const device = await app.device();
  // Listening starts before the page is opened, or the requests of its first load would be missed.
  const catalogues = watchCatalogues(device);
  const page = await app.open(`/?agent=${agent.port}`, device);
  await page.locator(`html[lang="${language}"][dir="${dir}"] .topbar`).waitFor();

  await press(page, "Sides");
  await press(page, /^Chips/);
  await press(page, new RegExp(`^${said("Pay")}`));
  await sees(page, said("Split bill"));
  expect(catalogues).toEqual(fetched);
});

test("in German on a phone, labels stay on their buttons, and a reason is recorded in English", async () => {
  const { store } = await app.restaurant({ language: "de" });
  const said = (key: string) => german[key] ?? key;
  const page = await app.open("/", { viewport: { width: 390, height: 844 } });
  const gate = page.getByRole("dialog", { name: said("Sign in to sell") });
  await typePin(gate, staff.manager);
  await gate.waitFor({ state: "detached" });
  await page.waitForTimeout(buttonRestMs);

  await press(page.locator(".topbar"), said("More"));
  // The buttons are pressed by their German labels while the log is searched for the English key,
  // so a reason recorded as it was shown would fail here.
  for (const name of ["No sale", "Checking the float", "Continue"]) await press(page, said(name));
  await expect.poll(() => JSON.stringify(store.log)).toContain("Checking the float");

  for (const name of ["Desserts", /^Chocolate Brownie/, /^Bestellung \(1/, /^Bezahlen/, said("Split bill")])
    await press(page, name);
  // A button whose content is wider than its box has the larger scrollWidth: 130 in a box of 120
  // is listed by its text, so a failure names the label that does not fit.
  const overflowing = await page
    .getByRole("dialog")
    .getByRole("button")
    .evaluateAll((all) => all.filter((it) => it.scrollWidth > it.clientWidth).map((it) => it.textContent));
  expect(overflowing).toEqual([]);
});

test("a new language waits for the card on the terminal, then reaches till and customer display", async () => {
  const { headOffice, terminal, store } = await app.restaurant();
  // With no answer set, the card payment stays open on the terminal until the test replies, which
  // leaves time to change the language meanwhile.
  terminal.answer = undefined;
  const till = await app.open("/");
  const display = await app.open("/customer-display", till.context());
  await signIn(till);
  for (const name of ["Desserts", /^Chocolate Brownie/, /^Pay.*39/, "Card", /^Card.*39/])
    await press(till, name);

  headOffice.edit((catalog) => ({ ...catalog, hq: { ...catalog.hq, regional: { language: "de" } } }));
  await sees(till, `Menu v${store.catalog.version}`);
  // The till already has the new catalogue here. The extra second gives a switch that comes too
  // early the time to show itself, and the English button proves that there was none.
  await till.waitForTimeout(1000);
  expect(await key(till, "Cancel on terminal").isVisible()).toBe(true);

  await terminal.reply("approved");
  for (const page of [till, display]) await page.locator("html[lang=de]").waitFor();
});
