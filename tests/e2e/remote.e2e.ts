// Head office at a till from afar: what its viewer rebuilds, what it may do, and a restart.
import type { Frame, Page } from "playwright-core";
import { expect, test } from "vitest";
import { formatVoucherCode } from "#core";
import { viewerPath } from "../../demo/head-office/support-desk.ts";
import { vouchers } from "../../demo/store/customers.ts";
import { staff } from "../../demo/store/staff.ts";
import { buttonRestMs, key, middleOf, press, sees, signIn } from "./cashier.ts";
import { openDeviceMenu } from "./device-menu.ts";
import { useApp } from "./harness.ts";

/**
 * A till and the restaurant's support desk are driven together, and the tests look from both ends:
 * at the copy in the viewer's frame and at the messages the agent has received. A typed line such
 * as "view" or "control" starts a session, which somebody at the till must allow before anything
 * is shared. Messages pile up in the agent for the length of a test, so the helpers that read them
 * filter the whole list again at each call.
 */
const app = useApp();

/** Each element's name, classes, own text, value and place. */
function picture(of: Page | Frame): Promise<string[]> {
  return of.evaluate(() =>
    [...document.querySelectorAll("body *:not(script)")].map((element) => {
      // Places are rounded to whole pixels, so that fractions in the layout of the frame do not
      // count as differences.
      const { x, y, width, height } = element.getBoundingClientRect();
      // A child element has a null nodeValue and adds nothing here; its text stands in its own
      // line of the picture.
      const text = [...element.childNodes].map((child) => child.nodeValue ?? "").join("");
      // What was typed into a field lives in this property and not in the markup, so it has to be
      // read separately.
      const value = "value" in element ? element.value : "";
      const place = [x, y, width, height].map(Math.round);
      return [element.localName, element.getAttribute("class"), text, value, place].join(" ");
    }),
  );
}

async function openViewer() {
  const viewer = await app.open(viewerPath, { viewport: { width: 1400, height: 900 } });
  await sees(viewer, /view/i);
  // Playwright lists the main frame first, so the second one is the embedded copy.
  const [, copy] = viewer.frames();
  if (!copy) throw new Error("The viewer has no frame");
  return { viewer, copy };
}

test("after a sale, what the viewer has rebuilt equals the till, and it has seen no key of the PIN", async () => {
  const restaurant = await app.restaurant();
  const till = await app.open("/");
  const { viewer, copy } = await openViewer();
  await sees(till, "Sign in to sell");
  await till.waitForLoadState("networkidle");
  await restaurant.happen("view");
  await press(till, "Allow");
  await copy.getByText("Head office is viewing this till").waitFor();
  await press(till, "Make it small");

  const gate = till.getByRole("dialog", { name: "Sign in to sell" });
  // Holding the key down for so long gives a pressed state time to reach a frame, if it were sent
  // at all.
  for (const digit of staff.cashier.pin) await key(gate, digit).click({ delay: buttonRestMs });
  await gate.waitFor({ state: "detached" });
  const frames = () => restaurant.agent.received.filter((sent) => sent.t === "remote" && sent.op === "frame");
  // The first frame is skipped, and only those sent since are searched. The quotes in the pattern
  // match the attribute as a whole JSON string, and match() gives null when there is none.
  const aboutButtons = JSON.stringify(frames().slice(1)).match(/"data-pressed"/g) ?? [];
  // "Make it small" may have been caught pressed.
  expect(aboutButtons.length).toBeLessThanOrEqual(1);

  await viewer.waitForTimeout(buttonRestMs);
  await press(till, "Desserts");
  await press(till, /^Chocolate Brownie/);
  await press(till, /^Pay.*39/);
  await press(till, "Card");
  await press(till, /^Card.*39/);
  await expect.poll(() => restaurant.printer.printed).toHaveLength(1);
  // The copy trails the till, hence the poll. Lines are compared by position and each mismatch
  // yields two entries, the till's and the copy's, so six entries show the first three elements
  // that differ.
  await expect
    .poll(async () => {
      const [real, rebuilt] = await Promise.all([picture(till), picture(copy)]);
      return real.flatMap((line, at) => (line === rebuilt[at] ? [] : [line, rebuilt[at]])).slice(0, 6);
    })
    .toEqual([]);
  // Two blank pages would be equal as well; this proves that the sale's content was there to
  // compare.
  expect(await picture(copy)).toContainEqual(expect.stringContaining("Chocolate Brownie"));
  // A shorthand with `var()` that its own rule partly overrides has no text form, and reaches the viewer empty.
  const styles = (await copy.locator("style").textContent()) ?? "";
  // Finds rules with an emptied property, such as " padding: ;".
  expect(styles.split("\n").filter((rule) => / [a-z][a-z-]*: ;/.test(rule))).toEqual([]);
  // Sending the whole page again at every change would also keep the copy equal, so exactly one
  // full frame is allowed.
  expect(JSON.stringify(frames()).match(/"f":"full"/g)).toHaveLength(1);
});

test("head office rings up an item from its viewer, and restarts the till once that sale is over", async () => {
  const restaurant = await app.restaurant();
  const till = await app.open("/");
  const { viewer, copy } = await openViewer();
  await signIn(till);
  await restaurant.happen("control");
  await press(till, "Allow");
  for (const name of ["Desserts", /^Chocolate Brownie/]) {
    // The button is looked up in the copy, but the mouse clicks on the viewer's page, so the click
    // takes the whole way through the viewer to the till.
    const { x, y } = await middleOf(key(copy.locator("body"), name));
    await viewer.mouse.click(x, y);
    // The copy must show the desserts before the next name can be found in it.
    await viewer.waitForTimeout(2 * buttonRestMs);
  }
  await key(till, /^Pay.*39/).waitFor();
  await restaurant.happen("internet gone");
  await sees(till, "Head office: The store's internet is down.");
  await restaurant.happen("internet up");

  await restaurant.happen("restart");
  await sees(till, "not while a sale is open");
  await press(till, /^Pay.*39/);
  await press(till, "Card");
  await press(till, /^Card.*39/);
  await expect.poll(() => restaurant.printer.printed).toHaveLength(1);
  await key(till, /^Card.*39/).waitFor({ state: "detached" });
  // The wait starts before the restart is asked for, or a quick reload could be missed.
  const reloaded = till.waitForEvent("load");
  restaurant.support.restart(1000);
  await reloaded;
  // The first answer belongs to the request made during the sale, the other two to the one after
  // it.
  expect(restaurant.support.restartAnswers.map(({ op }) => op)).toEqual([
    "refused",
    "counting",
    "restarting",
  ]);
});

test("no frame holds head office's access code or a voucher's number", async () => {
  const restaurant = await app.restaurant();
  const till = await app.open("/");
  await signIn(till);
  await restaurant.happen("view");
  await press(till, "Allow");
  await press(till, "Make it small");
  const sent = () => JSON.stringify(restaurant.agent.received.filter(({ t }) => t === "remote"));

  async function expectMasked(secret: string | null): Promise<void> {
    // Every character but white space becomes a dot, so "AB 12" is expected as "•• ••". Waiting
    // for the masked text comes first: until that frame has arrived, the absence of the secret
    // would prove nothing.
    await expect.poll(sent).toContain(`"${secret?.replace(/\S/g, "•")}"`);
    expect(sent()).not.toContain(secret);
  }

  await openDeviceMenu(till);
  await press(till, "Head office code…");
  await expectMasked(await till.locator(".large-code").first().textContent());
  await till.keyboard.press("Escape");
  await till.keyboard.press("Escape");

  await press(till, "Desserts");
  await press(till, /^Chocolate Brownie/);
  await press(till, /^Pay.*39/);
  await press(till, "Voucher");
  await till.getByPlaceholder("Voucher number").fill(vouchers.gift.code);
  await press(till, "Check");
  await key(till, /with the voucher$/).waitFor();
  await expect.poll(sent).toContain("with the voucher");
  await expectMasked(formatVoucherCode(vouchers.gift.code));
  // The grouped form was checked above; this is the number as it was typed into the field, without
  // the grouping.
  expect(sent()).not.toContain(vouchers.gift.code);
});
