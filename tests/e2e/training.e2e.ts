// A new hire's way to selling, and the wall between practice and the real store.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { newHire } from "../../demo/store/training.ts";
import {
  approveAsManager,
  buttonRestMs,
  key,
  middleOf,
  press,
  pressUnfolding,
  sees,
  signIn,
  typePin,
} from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * The first test takes a new hire through reading, practice, quiz and sign-off to a real sale; the
 * second runs a whole practice day on a till that holds a real order. Both measure the real store
 * before practice and compare it afterwards, since practice may look like selling but must not
 * reach the store's log, orders or printer. The coached steps are tapped by position, so they also
 * prove that the spotlight sits on something that can be pressed.
 */
const app = useApp();
const { manager } = staff;

/** But for when the till was last touched, which practice does as well. */
const storageOf = (page: Page) =>
  page.evaluate(() => [{ ...localStorage }, { ...sessionStorage, "korvu.lastTouch": "" }]);

/** Taps the middle of the spotlight, once the bubble is clear of it. */
async function followCoach(till: Page, step: number): Promise<void> {
  const bubble = till.getByRole("status").filter({ hasText: `Step ${step} of` });
  const ring = till.locator('.train-ui > [class*="ring"]');
  await bubble.waitFor();
  // A step with a Next key could be passed without touching the till. Its absence shows that this
  // one waits for the real tap.
  await key(bubble, "Next").waitFor({ state: "detached" });
  // Clear means that the bubble starts at or below the ring's lower edge, or ends at or above its
  // top. For a ring from 100 to 150, a bubble starting at 160 is clear and one from 80 to 120 is
  // not. A box that is not there yet gives null, so the poll goes on.
  const isClear = async () => {
    const [a, b] = [await bubble.boundingBox(), await ring.boundingBox()];
    return a && b && (a.y >= b.y + b.height || a.y + a.height <= b.y);
  };
  await expect.poll(isClear).toBe(true);
  await till.waitForTimeout(buttonRestMs);
  // The pay button rests at first, and so does an offer that has just come.
  await till.locator("button[aria-disabled='true'][data-rest]").first().waitFor({ state: "detached" });
  // A tap by coordinates lands on whatever is on top at that point, which is why the bubble had to
  // be out of the way.
  const { x, y } = await middleOf(ring);
  await till.touchscreen.tap(x, y);
}

test.each([
  { width: 1280, height: 800, dir: "ltr" },
  { width: 390, height: 844, dir: "rtl" },
])(
  "a new hire reads, practises, passes a quiz, is signed off and sells at $width×$height $dir",
  async ({ dir, ...viewport }) => {
    const { store, headOffice } = await app.restaurant();
    const till = await app.open("/", { viewport, touch: true });
    // Looks the record up again on each call, and gives undefined as long as any level of it is
    // lacking.
    const record = () => store.catalog.hq?.training?.done?.[newHire.id]?.["first-shift"];
    const ordersBefore = Object.keys(store.state().orders).length;

    await press(till, "Training");
    await typePin(till.getByRole("dialog", { name: "Training" }), newHire);
    await sees(till, "Your training");
    // The direction is set by hand on the open page, and holds because this test never reloads it.
    await till.evaluate((direction) => document.documentElement.setAttribute("dir", direction), dir);
    expect(await key(till, /After the sale.*Locked/).isDisabled()).toBe(true);
    await till.waitForTimeout(buttonRestMs);
    await press(till, /Your first shift/);
    await press(till, "Start");
    await till.getByRole("link", { name: "the Reserve Bank's guide" }).waitFor();
    await press(till, "I've read it");
    await press(till, "Close");

    await signIn(till, newHire);
    await sees(till, "Finish your training first");
    // From here to the first real sale there is no internet, so practice, quiz and sign-off must
    // all work without head office.
    headOffice.internet = "gone";
    for (const name of ["Start training", /1 of 4 lessons/, "Continue", "Start on the till", "Next"]) {
      await press(till, name);
    }
    // Step 1 was passed with Next in the loop above; these six need a tap on the till.
    for (const step of [2, 3, 4, 5, 6, 7]) await followCoach(till, step);
    await sees(till, /^Paid/);
    await press(till, "Next lesson");

    await press(till, "After every sale");
    await press(till, "Check");
    await press(till, "Next question");
    // This question has two right answers, and both boxes must be ticked before Check.
    for (const name of ["A refund", "No sale"]) await till.getByRole("checkbox", { name }).click();
    await till.waitForTimeout(buttonRestMs);
    for (const name of ["Check", "See my score", "Next lesson"]) await press(till, name);

    // Unlike a click, check leaves a box that is already ticked as it is.
    for (const box of await till.getByRole("checkbox").all()) await box.check();
    await press(till, "Manager signs off");
    await approveAsManager(till, manager.pin);
    await press(till, "Close");
    // The practice sale was paid, yet the real store must have no more orders than before.
    expect(Object.keys(store.state().orders)).toHaveLength(ordersBefore);

    await press(till, "Desserts");
    await press(till.locator(".till-main"), /^Chocolate Brownie/);
    await expect.poll(() => Object.keys(store.state().orders)).toHaveLength(ordersBefore + 1);
    // Selling is allowed on the sign-off alone. The record reaches the catalog only when the
    // internet is back, and after that the till drops its own copy from storage.
    expect(record()?.passed_at).toBeUndefined();
    headOffice.internet = "up";
    await expect.poll(() => record()?.passed_at).toBeDefined();
    await expect.poll(async () => JSON.stringify(await storageOf(till))).not.toContain("korvu.training");
  },
);

test("a practice day leaves nothing behind, opens no lock, and gives the real order back", async () => {
  const { agent, store, printer } = await app.restaurant();
  const till = await app.open("/");
  const dialog = (name: string | RegExp) => till.getByRole("dialog", { name });
  const [topBar, order] = [till.locator(".topbar"), till.locator(".order")];
  await signIn(till, manager);
  await press(till, "Sides");
  await press(till.locator(".till-main"), /^Wings/);
  await key(till, /^Pay.*75/).waitFor();
  await pressUnfolding(topBar, "Training");
  // Taken with a real order of R75 open and the training sheet up, just before practice starts, so
  // that any later difference comes from practice.
  const before = { heard: agent.received.length, log: store.log.length, storage: await storageOf(till) };

  await press(till, "Start practising");
  expect(await order.innerText()).not.toContain("Wings");
  await press(till, "Desserts");
  await press(till.locator(".till-main"), /^Chocolate Brownie/);
  await press(till, /^Pay.*39/);
  await press(till, /^Take cash/);

  await pressUnfolding(topBar, "Orders");
  // One refund key means that only the practice sale is listed, and none of the real orders.
  expect(await key(dialog("Orders"), "Refund").count()).toBe(1);
  await press(dialog("Orders"), "Refund");
  // A cashier's PIN must be refused in practice too, or practice would teach that anybody can
  // approve.
  await typePin(dialog("Manager approval"), staff.cashier);
  await dialog("Manager approval").getByRole("alert").waitFor();
  await approveAsManager(till, manager.pin);
  await dialog(/^Refund/)
    .locator(".reasons .btn")
    .first()
    .click();
  await till.waitForTimeout(buttonRestMs);
  await press(till, /^Refund R39/);
  await sees(till, /Refunded/);

  await press(till.locator(".status-strip"), /^till-\d/);
  // The till's own settings stay behind the manager's PIN even though the approvals around them
  // are practice.
  await key(till, "Manager's PIN").waitFor();
  await till.keyboard.press("Escape");

  await pressUnfolding(topBar, "Stock & cash");
  await press(till, /^Cash drawer/);
  await press(till, /^Cash up/);
  // Five notes of R100 are R500. The practice shift has to be cashed up before the practice day
  // can be closed.
  await till.getByRole("textbox", { name: "R100", exact: true }).fill("5");
  await press(till, "Close the shift");
  await sees(till, "Drawer cashed up");
  await till.keyboard.press("Escape");
  await press(dialog(/^Stock/), "Close");
  await press(till, "This till takes no cash");
  await pressUnfolding(topBar, "Close day");
  await press(dialog(/^Close trading day/), "Close day");
  await sees(till, /^Trading day .* closed/);
  await press(till, "Leave training");

  // This time in the middle of a payment, and in a hurry: the next guest is a real one.
  await press(till, "Start practising");
  await press(till, "Desserts");
  await press(till.locator(".till-main"), /^Chocolate Brownie/);
  await press(till, /^Pay.*39/);
  // Leaves the payment half done with the split open, to see that nothing of it lingers when
  // training is left.
  await key(till, "Split bill").click();
  await press(till, "Leave training");
  await press(till, "Close");

  // The wings rung up before the first practice are back at R75, with no sheet in front of them.
  await key(order, /^Pay.*75/).waitFor();
  expect(await till.getByRole("dialog").count()).toBe(0);
  // Takes the messages that came after the snapshot and keeps the names of commands; messages of
  // other kinds become empty lists and vanish.
  const heard = agent.received
    .slice(before.heard)
    .flatMap((message) => (message.t === "cmd" ? message.name : []));
  // The last is the real order asking for its suggestions again.
  const questions = ["checkPin", "staffList", "roster", "plan", "upsellRank"];
  // Questions change nothing at the agent and may be asked during practice. Any other command
  // would mean that practice had acted on the real store.
  expect(heard.filter((name) => !questions.includes(name))).toEqual([]);
  // A sale, a refund, a cash-up and a closed day were practised, and still the log has not grown
  // and nothing was printed.
  expect([store.log.length, printer.printed]).toEqual([before.log, []]);
  expect(await storageOf(till)).toEqual(before.storage);
});
