// Setting a browser up as a web till of the demo restaurant, and signing in there.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { staff } from "../../demo/store/staff.ts";
import { buttonRestMs, press, typePin } from "./cashier.ts";

/** On a page that shows the set-up screen. Opening "/till/?store=store-1" does the same by itself. */
export function pickDemoStore(page: Page): Promise<void> {
  return press(page, /Demo store$/);
}

export async function signInToWebTill(page: Page, person: { pin: string } = staff.cashier): Promise<void> {
  const screen = page.getByRole("main").filter({ hasText: "Who's on the till?" });
  await typePin(screen, person);
  await screen.waitFor({ state: "detached" });
  await sleep(buttonRestMs);
}
