// The way into the device menu of the demo restaurant's tills, which head office has locked.
import type { Locator, Page } from "playwright-core";
import { staff } from "../../demo/store/staff.ts";
import { approveAsManager, press } from "./cashier.ts";

export async function openDeviceMenu(page: Page): Promise<Locator> {
  await press(page.locator(".status-strip"), /^till-\d/);
  await press(page, "Manager's PIN");
  await approveAsManager(page, staff.manager.pin);
  return page.getByRole("dialog", { name: "This device", exact: true });
}
