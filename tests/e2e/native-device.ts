// A browser profile that stands for a tablet with the mobile app on it.
import type { Page } from "playwright-core";
import { type ShellSettings, settingsKey } from "#native/shell-settings.ts";
import type { FakeNativeApp } from "../../demo/native-app.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import type { useApp } from "./harness.ts";

export const cloud = "https://cloud.korvu.example";

/** Its pages find an empty page wherever they go on the internet. */
export async function nativeDevice(
  app: ReturnType<typeof useApp>,
  native: FakeNativeApp,
  settings?: Partial<ShellSettings>,
) {
  const device = await app.device();
  await native.installOn(device);
  await device.route(/^https:/, (route) => route.fulfill({ contentType: "text/html", body: "" }));
  if (settings) {
    await device.addInitScript(
      ({ key, stored }) => {
        if (location.protocol === "http:") localStorage[key] ??= stored;
      },
      { key: settingsKey, stored: JSON.stringify(settings) },
    );
  }
  return device;
}

/** Also while the page is away on the cloud. */
export async function storedSettings(page: Page): Promise<Partial<ShellSettings>> {
  const { origins } = await page.context().storageState();
  const stored = origins[0]?.localStorage.find(({ name }) => name === settingsKey);
  return JSON.parse(stored?.value ?? "{}");
}

export function announcementOf({ port, device }: StandInAgent, role = "till") {
  return { host: "127.0.0.1", port, device, store: "store-1", role };
}

/** For the shell's plain buttons, which a choice's title is enough to name. */
export function click(page: Page, name: string): Promise<void> {
  return page.getByRole("button", { name }).click();
}
