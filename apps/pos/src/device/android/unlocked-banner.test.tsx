/*
 * Renders the banner against a stubbed Android plugin whose lock call never settles, then checks
 * that the button is disabled while it waits and comes back, with an error shown, after the
 * timeout.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { key, testStore } from "#test-store";
import { UnlockedBanner } from "./unlocked-banner.tsx";

test("when Android never answers Lock now, the staff are told and can try again", async () => {
  // 59 seconds are rounded up to the 1 minute expected below.
  const kiosk = { owner: true, locked: false, until: Date.now() + 59_000 };
  const KorvuDevice = { info: async () => ({ kiosk }), kioskLock: () => new Promise(() => {}) };
  vi.stubGlobal("__korvuNative", { platform: "android", plugins: { KorvuDevice } });
  // `Date` stays real, so `until` remains ahead while the timers jump.
  vi.useFakeTimers({ toFake: ["setTimeout"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.unstubAllGlobals().useRealTimers());
  testStore().render(UnlockedBanner);
  await expect.element(page.getByText("(1 min left)")).toBeVisible();

  await key("Lock now").click();
  await expect.element(key("Lock now")).toBeDisabled();
  await vi.advanceTimersByTimeAsync(60_000);
  await expect.element(page.getByText("Android didn't change it: Android timed out")).toBeVisible();
  await expect.element(key("Lock now")).toBeEnabled();
});
