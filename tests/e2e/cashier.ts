// What a cashier's hands do, for every run that drives the till.
import { setTimeout as sleep } from "node:timers/promises";
import type { Locator, Page } from "playwright-core";
import type { AgentOptions } from "../stand-ins/store-agent.ts";
import { type DeviceOptions, testManagerPin, type useApp } from "./harness.ts";

/** Keys rest for 300 ms after any press. */
export const keyRestMs = 330;

/** A text names the key exactly. */
export function key(within: Page | Locator, name: string | RegExp): Locator {
  return within
    .getByRole("button", { name, exact: true })
    .or(within.getByRole("radio", { name, exact: true }));
}

export async function press(within: Page | Locator, name: string | RegExp): Promise<void> {
  await key(within, name).click();
  await sleep(keyRestMs);
}

export function sees(page: Page, text: string | RegExp): Promise<void> {
  return page.getByText(text).first().waitFor();
}

/** An impatient finger: hits the place of that key again and again, whatever comes to lie there. */
export async function drum(page: Page, name: string | RegExp, forMs: number): Promise<void> {
  await key(page, name).click({ trial: true });
  await key(page, name).hover();
  for (const end = Date.now() + forMs; Date.now() < end; await sleep(60)) {
    await page.mouse.down();
    await page.mouse.up();
  }
  await sleep(keyRestMs);
}

export async function approveAsManager(page: Page, pin = testManagerPin): Promise<void> {
  const approval = page.getByRole("dialog", { name: "Manager approval" });
  for (const digit of pin) await key(approval, digit).click();
  await approval.waitFor({ state: "detached" });
  await sleep(keyRestMs);
}

/** A till on a store agent of its own, with the day and the drawer open. */
export async function openTill(
  app: ReturnType<typeof useApp>,
  options?: AgentOptions,
  device?: DeviceOptions,
) {
  const agent = await app.agent(options);
  await agent.run("openDay");
  await agent.run("openShift", { float: 50_000 });
  return { agent, page: await app.open(`/?agent=${agent.port}`, device) };
}
