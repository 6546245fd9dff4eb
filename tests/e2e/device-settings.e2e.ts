// The shell's settings panel, its lock, and the question about push notices.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { press } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { announcementOf, click, cloud, nativeDevice, storedSettings } from "./native-device.ts";

/**
 * Runs the shell's settings panel on a simulated native app and checks what a save leaves behind:
 * calls to the native side, stored settings, and the address or agent the page starts with next.
 * `till` prepares a device that runs an agent of its own; other tests build theirs to suit. The
 * fake's fields stand for the device's state, so a test sets them before the page loads or reads
 * them again. `saveAndRestart` fits only a save that is accepted, since it waits for a reload.
 */
const app = useApp();
const panelOn = (page: Page) => page.getByRole("dialog", { name: "Device settings", exact: true });
/**
 * The wait for the load is set up before the click, or a quick restart could be over before anyone
 * listened.
 */
const saveAndRestart = (page: Page) =>
  Promise.all([page.waitForEvent("load"), click(page, "Save & restart")]);

async function till() {
  const native = new FakeNativeApp();
  native.agent = { till: true, running: true, port: (await app.agent()).port };
  return { native, device: await nativeDevice(app, native, { mode: "till" }) };
}

test("holding the badge opens the settings, and saving them restarts the device in its new role", async () => {
  const agent = await app.agent();
  const native = new FakeNativeApp();
  native.info = { homeApp: true, defaultHome: false };
  const page = await app.open("/", await nativeDevice(app, native, { store: "store-1" }));
  await page.locator(".shell-badge", { hasText: "No agent found" }).hover();
  // The button is held down until the panel shows and let go only then, so it is the holding that
  // opens it and not a finished click.
  await page.mouse.down();
  await panelOn(page).getByText("Use Korvu as the Home app (on, not picked in Android yet)").waitFor();
  await page.mouse.up();

  // The blanks and the trailing comma are there on purpose: the address must still be found, as
  // the agent's `kds` sign-in shows.
  await page.getByLabel("Agents").fill(` 127.0.0.1:${agent.port}, `);
  await page.getByRole("combobox", { name: "Screen", exact: true }).selectOption("Kitchen screen");
  await page.getByLabel("Options").fill("?stations=make");
  await page.getByLabel("Start on boot").check();
  await saveAndRestart(page);
  await expect.poll(() => agent.auths()).toMatchObject([{ kind: "kds" }]);
  expect(page.url()).toBe(`${app.built().origin}/kds?stations=make`);
  // Only `autostart` was ticked here. The other two must be sent along as they stood, because the
  // call carries the whole set.
  expect(native.callsOf("KorvuDevice.configure").at(-1)).toEqual({
    kiosk: true,
    keepAwake: true,
    autostart: true,
  });

  await press(page, agent.device);
  await press(page, "Device settings…");
  await page.getByLabel("Connection").selectOption("cloud");
  await click(page, "Save & restart");
  // The cloud address is put together from both sources: the store the device already had and the
  // options typed in the panel.
  await page.waitForURL(`${cloud}/till/kds?store=store-1&stations=make`);

  // As the web till opens the settings; "Cancel" must lead back to it.
  await page.goto(`${app.built().origin}/?korvu-settings=1`);
  await panelOn(page).getByRole("button", { name: "Cancel" }).click();
  await page.waitForURL(`${cloud}/till/kds?store=store-1&stations=make`);
});

test("a tablet that moves to another branch goes by the store that was typed, and not by its old till's address", async () => {
  const [old, next] = [await app.agent(), await app.agent({ device: "till-9" })];
  next.setStatus({ store: "store-9" });
  const native = new FakeNativeApp();
  await native.announce({ ...announcementOf(next), store: "store-9" });
  const page = await app.open("/", await nativeDevice(app, native, { agents: [`127.0.0.1:${old.port}`] }));
  // The device must first be on the old till, otherwise its absence there at the end would prove
  // nothing.
  await expect.poll(() => old.screens()).toHaveLength(1);

  await page.goto("/?korvu-settings=1");
  await page.getByRole("textbox", { name: "Store id", exact: true }).fill("store-9");
  await saveAndRestart(page);
  await expect.poll(() => next.screens()).toHaveLength(1);
  expect(old.screens()).toEqual([]);
});

test("a till's save sends the agent what was typed, and stays for what was refused", async () => {
  const { native, device } = await till();
  const usb = { id: "Counter", kind: "usb", receipt: true };
  native.agentSettings = { cloud: null, printers: [usb] };
  const page = await app.open("/?korvu-settings=1", device);
  await page.getByLabel("Device name").fill(" Front-1 ");
  await saveAndRestart(page);
  // The name arrives trimmed and in lower case. Printers are not part of the call, as their field
  // was left alone.
  expect(native.callsOf("KorvuAgent.setSettings")).toEqual([
    { mode: "till", device: "front-1", cloud: null, createStore: null },
  ]);

  await page.goto("/?korvu-settings=1");
  await page.getByLabel("Network printers").fill("10.0.0.5:0 make");
  // A plain click, because a refused save brings no reload to wait for.
  await click(page, "Save & restart");
  await page.getByText("Printer 1: bad port").waitFor();
  native.failing = { "KorvuAgent.setSettings": "settings are read-only" };
  await page.getByLabel("Connection").selectOption("agent");
  await click(page, "Save & restart");
  await page.getByText("settings are read-only").waitFor();

  native.failing = {};
  await page.getByLabel("Connection").selectOption("till");
  await page.getByLabel("Network printers").fill("10.0.0.5 make");
  await saveAndRestart(page);
  // The USB printer, which the text field does not list, must survive the save. The typed line
  // becomes an entry with its id made from the address, and the refused one leaves nothing behind.
  expect(native.agentSettings.printers).toMatchObject([usb, { id: "net-10.0.0.5", stations: ["make"] }]);
  expect(await storedSettings(page)).toMatchObject({ mode: "till" });
});

test("a till that head office has locked shows a note, until it is wiped", async () => {
  const { native, device } = await till();
  // Even an empty lock object counts as locked. Further down `wiped` is set beside it, and the
  // panel opens although the lock is still there.
  native.agent.status = { device_lock: {} };
  const page = await app.open("/?korvu-settings=1", device);
  await page
    .getByRole("dialog", { name: "Device settings are locked" })
    .getByText("OK", { exact: true })
    .click();
  expect(await page.locator("dialog").count()).toBe(0);

  native.agent.status.wiped = { at: Date.now(), reason: "Sold" };
  await page.reload();
  await panelOn(page).press("Escape");
  expect(await page.locator("dialog, html.korvu-settings").count()).toBe(0);
});

test("over the open settings, the staff answer head office and end its viewing", async () => {
  const agent = await app.agent();
  const native = new FakeNativeApp();
  native.agent = { till: true, running: true, port: agent.port };
  const page = await app.open("/?korvu-settings=1", await nativeDevice(app, native, { mode: "till" }));
  await panelOn(page).waitFor();
  await page.waitForLoadState("networkidle");
  const viewing = { t: "remote", sid: "a", mode: "control" } as const;
  agent.send({ ...viewing, op: "ask" });
  await press(page, "Allow");
  agent.send({ ...viewing, op: "start" });
  await press(page, "End");
  const said = () => agent.received.flatMap((sent) => (sent.t === "remote" ? sent.op : []));
  // Picture frames are left out, since their number depends on timing; the two answers must come
  // once each and in this order.
  await expect.poll(() => said().filter((op) => op !== "frame")).toEqual(["allow", "end"]);
  await panelOn(page).getByRole("button", { name: "Cancel" }).click();
  await page.getByText("You ended head office’s view of this till.").waitFor();
});

test("a till asks about push notices once it is in a store, and only once", async () => {
  const { native, device } = await till();
  native.push = { configured: true, display: "prompt" };
  // The clock has to be replaced before the page opens, so that the page's timers run on the one
  // that is moved forward below.
  await device.clock.install();
  const page = await app.open("/", device);
  const question = page.getByText("Let Korvu Till tell you about new online orders");
  const asksWithinAMinute = async () => {
    // These pauses are real time, unlike the jump between them: they let answers from the native
    // side arrive before and after the minute passes.
    await page.waitForTimeout(300);
    await page.clock.fastForward(60_000);
    await page.waitForTimeout(300);
    return question.isVisible();
  };
  expect(await asksWithinAMinute()).toBe(false);

  native.agent.status = { paired: true };
  await expect.poll(asksWithinAMinute).toBe(true);
  await click(page, "Allow");
  // The first registration came without asking the system; only "Allow" leads to the one that
  // asks.
  await expect
    .poll(() => native.callsOf("KorvuPush.register"))
    .toMatchObject([{ ask: false }, { ask: true }]);
  await page.reload();
  expect(await asksWithinAMinute()).toBe(false);
});
