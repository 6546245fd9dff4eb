// What a cashier's hands do, for every run that drives the till.
import { setTimeout as sleep } from "node:timers/promises";
import type { BrowserContext, Locator, Page } from "playwright-core";
import { staff } from "../../demo/store/staff.ts";
import type { AgentOptions } from "../../demo/store-agent.ts";
import { type DeviceOptions, testManagerPin, type useApp } from "./harness.ts";

/** Buttons rest for 300 ms after any press. */
export const buttonRestMs = 330;
/** In a list, a row that has just taken another's place rests for 500 ms. */
export const rowRestMs = 530;
const drumGapMs = 60;

/** A text names the button exactly. */
export function key(within: Page | Locator, name: string | RegExp): Locator {
  return within
    .getByRole("button", { name, exact: true })
    .or(within.getByRole("radio", { name, exact: true }));
}

export async function press(within: Page | Locator, name: string | RegExp): Promise<void> {
  await key(within, name).click();
  await sleep(buttonRestMs);
}

/** A scanner's keys are only known by how fast they come, so they are stamped before the page handles the first. */
export function scan(page: Page, code: string): Promise<void> {
  return page.evaluate(
    (keys) => {
      const presses = keys.map(
        (key) => new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true }),
      );
      for (const press of presses) (document.activeElement ?? document.body).dispatchEvent(press);
    },
    [...code, "Enter"],
  );
}

export function sees(page: Page, text: string | RegExp): Promise<void> {
  return page.getByText(text).first().waitFor();
}

/**
 * An impatient finger: hits the place of that button again and again, whatever comes to lie there.
 * It does not wait for a busy page: the taps are not awaited one by one, and carry their own time.
 */
export async function drum(page: Page, name: string | RegExp, forMs: number): Promise<void> {
  await key(page, name).click({ trial: true });
  const tapAt = await finger(page, key(page, name));
  const start = Date.now();
  const taps = Array.from({ length: forMs / drumGapMs }, async (_, count) => {
    await sleep(count * drumGapMs);
    await tapAt(start + count * drumGapMs);
  });
  await Promise.all(taps);
  await sleep(buttonRestMs);
}

/** Over the place where the target lies now. It comes down at the given time, however late the page hears of that. */
export async function finger(page: Page, target: Locator): Promise<(time: number) => Promise<unknown>> {
  const mouse = await page.context().newCDPSession(page);
  const tap = { ...(await middleOf(target)), button: "left", clickCount: 1 } as const;
  return (time) => {
    const timestamp = time / 1000;
    return Promise.all([
      mouse.send("Input.dispatchMouseEvent", { type: "mousePressed", ...tap, timestamp }),
      mouse.send("Input.dispatchMouseEvent", { type: "mouseReleased", ...tap, timestamp }),
    ]);
  };
}

export async function middleOf(target: Locator): Promise<{ x: number; y: number }> {
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} went away under the finger`);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

export async function approveAsManager(page: Page, pin = testManagerPin): Promise<void> {
  const approval = page.getByRole("dialog", { name: "Manager approval" });
  await typePin(approval, { pin });
  await approval.waitFor({ state: "detached" });
  await sleep(buttonRestMs);
}

export async function typePin(within: Locator, { pin }: { pin: string }): Promise<void> {
  for (const digit of pin) await key(within, digit).click();
}

/** At the gate of the demo restaurant's till. It lasts as long as the page's tab. */
export async function signIn(page: Page, person: { pin: string } = staff.cashier): Promise<void> {
  const gate = page.getByRole("dialog", { name: "Sign in to sell" });
  await typePin(gate, person);
  await gate.waitFor({ state: "detached" });
  await sleep(buttonRestMs);
}

/** A till on a store agent of its own, with the day and the drawer open. */
export async function openTill(
  app: ReturnType<typeof useApp>,
  options?: AgentOptions,
  device?: BrowserContext | DeviceOptions,
) {
  const agent = await app.agent(options);
  await agent.run("openDay");
  await agent.run("openShift", { float: 50_000 });
  return { agent, page: await app.open(`/?agent=${agent.port}`, device) };
}

/** For a button of the top bar or the order panel that may be folded away behind "More". */
export async function pressUnfolding(within: Locator, name: string | RegExp): Promise<void> {
  await key(within, name).or(key(within, /^More/)).first().waitFor();
  if (!(await key(within, name).isVisible())) await press(within, /^More/);
  await press(within, name);
}
