/*
 * Drives the device menu in a browser from the chip onwards: who gets in, what the sheet then
 * offers, and which steps are stopped when an approval grows old or the lock shuts. Each test
 * starts through pressChip, which draws the menu over a test store and presses the chip. From
 * there the tests change the agent's status, refuse or handle commands and move the clock, then
 * check both the screen and the calls that went out. Window globals, the agent address and the
 * clock are shared between tests, so they are put back after each.
 */
import { afterEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import type { AgentStatus } from "#core";
import { testStaff } from "#core/testing";
import { setAgentUrl } from "#frame/agent/link-state.ts";
import { override } from "#frame/agent/mirrors.ts";
import { setOverrideLink } from "#frame/agent/override-link.ts";
import { compactTill } from "#frame/page/compact-till.ts";
import { key, press, type TestStoreOptions, testStore } from "#test-store";
import { now } from "#ui/clock.ts";
import { androidOperations } from "../../../../../demo/android-tablet.ts";
import { DeviceMenu } from "./device-menu.tsx";

const openPanel = vi.fn();
/**
 * Exact, because a name otherwise matches any dialog whose name contains it.
 */
const sheet = page.getByRole("dialog", { name: "This device", exact: true });
const codePad = page.getByRole("dialog", { name: "Head office code" });
const sees = (text: string) => expect.element(page.getByText(text)).toBeVisible();
/**
 * A function, so the 900,000 ms, which are 15 minutes, run from the test that uses it and not from
 * the loading of the module.
 */
const open = (): AgentStatus => ({ device_lock: { full_until: Date.now() + 900_000 } });
/**
 * One millisecond after 1970 began: the lock exists and its open time is long over.
 */
const shut: AgentStatus = { device_lock: { full_until: 1 } };
const deviceAccessCode = () => ({ code: "ABCD-2345", expires_at: Date.now() + 600_000 });

afterEach(async () => {
  setAgentUrl(undefined);
  setOverrideLink(null);
  localStorage.clear();
  vi.restoreAllMocks();
  window.__korvuDesktop = undefined;
  window.__korvuNative = undefined;
  // The page's clock keeps a time that a test has moved until its next tick.
  await vi.waitUntil(() => now() <= Date.now(), 20_000);
});

/**
 * Everything the menu reads from the window has to stand before it is drawn. A test's own options
 * replace the default agent as a whole.
 */
async function pressChip(options: TestStoreOptions) {
  window.__korvuShell = {
    settings: { mode: "agent", agents: [] },
    found: new Map(),
    openPanel,
    openFirstRun: vi.fn(),
  };
  // Merged one by one, so a test that adds a handler keeps the access code's.
  const handlers = { deviceAccessCode, ...options.handlers };
  const store = testStore({ agent: { role: "till" }, ...options, handlers });
  store.render(DeviceMenu);
  await press(store.till.agent.device);
  return store;
}

// `door` and `pin` are the steps expected on the way in, `full` says whether Device settings is
// offered, and `remote` makes the screen use another device's agent.
test.each<[string, TestStoreOptions, { door?: true; pin?: true; full: boolean; remote?: string }]>([
  ["no staff", {}, { full: true }],
  ["staff", { staff: testStaff }, { pin: true, full: true }],
  ["a lock that is shut again", { staff: testStaff, status: shut }, { door: true, pin: true, full: false }],
  ["head office's code", { staff: testStaff, status: open() }, { full: true }],
  ["another device's lock", { status: shut }, { full: true, remote: "10.0.0.2:7420" }],
])("the way into the menu with %s", async (_, options, { door, pin, full, remote }) => {
  // Without `remote` this passes undefined, which leaves the screen on its own agent.
  setAgentUrl(remote && `ws://${remote}/ui`);
  const store = await pressChip(options);
  if (door) await press("Manager's PIN");
  if (pin) {
    await sees("Manager approval");
    // The sheet must not be there behind the question, before the PIN is in.
    expect(sheet.query()).toBeNull();
    await store.approve("9999");
  }
  await expect.element(sheet).toBeVisible();
  expect(key("Device settings…").query() !== null).toBe(full);
  expect(key("Add a device").query() !== null).toBe(!remote);
});

test("the item buttons are switched at once, and the shell's panel takes the sheet's place", async () => {
  await pressChip({});
  await page.getByRole("checkbox").click();
  expect([compactTill(), localStorage.getItem("korvu.till.compact")]).toEqual([true, "1"]);
  await press("Device settings…");
  await expect.poll(() => openPanel).toHaveBeenCalledOnce();
  expect(sheet.query()).toBeNull();
});

test("practice does not unlock the menu", async () => {
  setOverrideLink({ send: vi.fn(), close: vi.fn() });
  // The practice agent reports a status without a lock. The menu must still go by the real agent,
  // which is locked.
  override()?.mirror.replaceStatus({});
  await pressChip({ status: shut });
  await sees("so its settings are locked");
});

test("head office's code opens everything without a PIN, and a Lock now that failed is shown", async () => {
  const store = await pressChip({
    staff: testStaff,
    status: { ...shut, browser_screens: { allowed: true } },
  });
  async function typeCode(): Promise<void> {
    for (const digit of "123456") await codePad.getByRole("button", { name: digit, exact: true }).click();
  }
  await press("Head office code");
  store.refuse("deviceUnlock", "TOO MANY wrong codes");
  await typeCode();
  await sees("TOO MANY wrong codes");
  // The refusal also takes the shown access code away, so a new one is asked for before the next
  // try.
  expect(page.getByText("ABCD-2345").query()).toBeNull();

  await press("New access code");
  store.handle("deviceUnlock", () => store.setStatus(open()));
  await typeCode();
  store.refuse("setBrowserScreens", "Head office is away");
  await press("Switch off…");
  await sees("Head office is away");
  // Staff exist, yet no PIN was asked: while the lock is fully open, the step runs under the fixed
  // name for the unlock code.
  expect(store.commands("setBrowserScreens")).toEqual([
    { allowed: false, approved_by: "head office (unlock code)" },
  ]);

  store.refuse("deviceLock", "The lock is stuck");
  await press("Lock now");
  await sees("The lock is stuck");
  // The sheet closes although the lock failed, so the message has to be seen without it.
  await expect.element(sheet).not.toBeInTheDocument();
});

test("a reset sheet that was left open resets nothing: not past the lock, not past the PIN, and not past a card", async () => {
  const call = vi.fn().mockRejectedValue("disk full");
  window.__korvuDesktop = { call };
  const store = await pressChip({ staff: testStaff });
  await store.approve("9999");
  await press("Reset this device…");
  // An hour on, the approval that opened the menu is far past its 160,000 ms, so the next press
  // must ask for the PIN again.
  vi.spyOn(Date, "now").mockReturnValue(Date.now() + 3_600_000);
  await press("Reset and restart");
  await store.approve("9999");
  const card = { reference: "c", kind: "sale", order_id: "o", amount: 100, state: "waiting" } as const;
  store.setStatus({ card: [card] });
  await press("Reset and restart");
  await sees("Finish the current sale first.");
  store.setStatus({ card: [] });
  // So far an old approval and then a waiting card have stood in the way, and the device was not
  // touched.
  expect(call).not.toHaveBeenCalled();
  await press("Reset and restart");
  await sees("This device couldn't reset: disk full");

  // With the lock shut, the same button leads to the code pad. The count below stays at the one
  // call that failed with "disk full".
  store.setStatus(shut);
  await press("Reset and restart");
  await expect.element(codePad).toBeVisible();
  expect(call).toHaveBeenCalledOnce();
});

test("a locked tablet is unlocked only once the agent has agreed, and not released after the lock has shut", async () => {
  const info = { homeApp: true, kiosk: { owner: true, locked: true } };
  // Each operation is made async and answers with a copy, so the page cannot hold or change `info`
  // itself.
  const operations = Object.entries(androidOperations(() => info)).map(([name, call]) => [
    name,
    async (argument: never) => structuredClone(call(argument)),
  ]);
  window.__korvuNative = { platform: "android", plugins: { KorvuDevice: Object.fromEntries(operations) } };
  const store = await pressChip({ staff: testStaff, status: open() });
  store.refuse("kioskApprove", "Not today");
  await press("Unlock for 15 minutes…");
  await store.approve("9999");
  await sees("Android didn't change it: Not today");
  // The refusal has to arrive before Android is told anything, or the tablet would be open without
  // the agent's consent.
  expect(info.kiosk.locked).toBe(true);

  store.handle("kioskApprove", ({ approved_by }) => ({ by: approved_by }));
  await press("Unlock for 15 minutes…");
  await store.approve("9999");
  await sees("Unlocked by Max.");

  await press("Release this tablet…");
  // The lock shuts between the question and the yes. The step looks at the lock when it runs, so
  // the yes leads to the code pad and the tablet keeps its owner.
  store.setStatus(shut);
  await press("Yes, release it…");
  await expect.element(codePad).toBeVisible();
  expect(info.kiosk.owner).toBe(true);
});
