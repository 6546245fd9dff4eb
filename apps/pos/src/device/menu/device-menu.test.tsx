import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import type { AgentStatus, DeviceRole } from "#core";
import { setRemoteTill } from "#frame/agent/link-state.ts";
import { agentMirror, introduceAgent, override } from "#frame/agent/mirrors.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import { ApprovalHost } from "#frame/commands/approval-host.tsx";
import { compactTill } from "#frame/page/compact-till.ts";
import { setPinCheck } from "#ui/pin-check.ts";
import { DeviceMenu } from "./device-menu.tsx";

const openPanel = vi.fn();
const staff = { count: 3 };
const sheet = page.getByRole("dialog", { name: "This device" });
const key = (name: string) => page.getByRole("button", { name, exact: true });

afterEach(() => {
  setRemoteTill(null);
  setOverrideLink(null);
  localStorage.clear();
});

function showChip(status: AgentStatus, role: DeviceRole = "till"): void {
  window.__korvuShell = { openPanel, openFirstRun: vi.fn() };
  setPinCheck(async (pin) => (pin === "1234" ? { name: "Naledi", role: "manager" } : null));
  introduceAgent({ device: "front", role });
  agentMirror.replaceStatus(status);
  render(() => [<DeviceMenu />, <ApprovalHost />]);
}

/** Keys rest for 300 ms after any press. */
async function press(name: string): Promise<void> {
  await new Promise((rested) => setTimeout(rested, 330));
  await key(name).click();
}

test.each<[string, AgentStatus, { asks?: string; full: boolean; remote?: string }]>([
  ["no staff", {}, { full: true }],
  ["staff", { staff }, { asks: "settings are for managers", full: true }],
  [
    "a lock that is shut again",
    { device_lock: { full_until: 1 } },
    { asks: "everyday settings", full: false },
  ],
  ["head office's code", { staff, device_lock: { full_until: Date.now() + 900_000 } }, { full: true }],
  ["another device's lock", { device_lock: {} }, { full: true, remote: "10.0.0.2:7420" }],
])("the way into the menu with %s", async (_, status, { asks, full, remote }) => {
  setRemoteTill(remote ?? null);
  showChip(status);
  await press("front");
  if (asks) {
    await expect.element(page.getByText(asks)).toBeVisible();
    expect(sheet.query()).toBeNull();
    for (const digit of "1234") await key(digit).click();
  }
  await expect.element(sheet).toBeVisible();
  expect(key("Device settings…").query() !== null).toBe(full);
});

test("the item buttons are switched at once, and the shell's panel takes the sheet's place", async () => {
  showChip({});
  await press("front");
  await page.getByRole("checkbox").click();
  expect([compactTill(), localStorage.getItem("korvu.till.compact")]).toEqual([true, "1"]);
  await press("Device settings…");
  expect(openPanel).toHaveBeenCalledOnce();
  expect(sheet.query()).toBeNull();
});

test("practice does not unlock the menu", async () => {
  setOverrideLink({ send: vi.fn(), close: vi.fn() });
  override()?.mirror.replaceStatus({});
  showChip({ device_lock: {} });
  await press("front");
  await expect.element(page.getByText("everyday settings")).toBeVisible();
});

test("a device with nothing to set shows its name and no key", async () => {
  showChip({ device_lock: {} }, "kds");
  await expect.element(page.getByText("front")).toBeVisible();
  expect(key("front").query()).toBeNull();
});
