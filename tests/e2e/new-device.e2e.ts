// Devices come into the demo restaurant: a blank tablet as a second till, and a kitchen screen on the network.
import { setTimeout as sleep } from "node:timers/promises";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { openNewTablet } from "../../demo/new-tablet.ts";
import { staff } from "../../demo/store/staff.ts";
import { approveAsManager, key, press, sees, signIn } from "./cashier.ts";
import { openDeviceMenu } from "./device-menu.ts";
import { useApp } from "./harness.ts";
import { click, nativeDevice } from "./native-device.ts";

const app = useApp();
/**
 * The text is read once, as it stands at that moment, so call this when the wanted code is on the
 * screen.
 */
const shownCode = async (page: Page) => (await page.locator(".large-code").first().textContent()) ?? "";

test("a blank tablet joins by code, gets a printer, and prints the receipt of its first sale", async () => {
  const restaurant = await app.restaurant();
  const native = new FakeNativeApp();
  // The fake native app must point at the blank tablet's own agent before the page opens, not at
  // the agent of the restaurant's till.
  native.agent.port = (await openNewTablet(restaurant)).port;
  const tablet = await app.open("/", await nativeDevice(app, native));
  await click(tablet, "Connect to a till on this network");
  await click(tablet, "Join the store with a code from that till");
  // A wrong code comes first: it must be refused with a message and leave the form usable for the
  // right one.
  await tablet.getByLabel("Join code").fill("aaaa-bbbb");
  await press(tablet, "Join store");
  await sees(tablet, "That code is wrong");

  const till = await app.open("/");
  await signIn(till);
  await press(await openDeviceMenu(till), "Add a device");
  await press(till, "Make a join code");
  // The code is typed in lower case on purpose, as joining must not depend on how it is
  // capitalised.
  await tablet.getByLabel("Join code").fill((await shownCode(till)).toLowerCase());
  await press(tablet, "Join store");

  await signIn(tablet);
  await press(tablet, "Start shift");
  await press(tablet, /^No receipt printer/);
  await approveAsManager(tablet, staff.manager.pin);
  const printers = tablet.getByRole("dialog", { name: "Printers" });
  await press(printers, "Find printers");
  await press(printers.getByRole("listitem").first(), "Add");
  await press(printers, "Save");
  await printers.getByText("Ready").waitFor();
  await press(printers.locator("footer"), "Close");

  await press(tablet, "Desserts");
  await press(tablet, /^Chocolate Brownie/);
  await press(tablet, /^Pay.*39/);
  await press(tablet, /^Take cash/);
  // The list must hold exactly one print, so a receipt printed twice fails as well as one that is
  // missing.
  await expect.poll(() => restaurant.printer.printed).toEqual([expect.stringMatching(/Chocolate Brownie/)]);
  // The last closed order carries the device that sold it, which proves that the tablet sells as a
  // second till and not under the name of the first.
  expect(restaurant.store.log.findLast(({ type }) => type === "OrderClosed")?.device).toBe("till-2");
});

test("a screen sees nothing of the store until a manager allows it, and again once it is removed", async () => {
  const restaurant = await app.restaurant();
  await restaurant.happen("screen kds");
  const agents = [`127.0.0.1:${restaurant.agent.port}`];
  // The agent's address and the screen are stored beforehand, so this tablet skips the choices
  // that the blank one had to make.
  const tablet = await nativeDevice(app, new FakeNativeApp(), { agents, screen: "/kds" });
  const [till, screen] = [await app.open("/"), await app.open("/kds", tablet)];
  await signIn(till);
  await press(till, "Deny");
  await sees(screen, "The till turned this screen away.");
  await press(screen, "Ask again");

  // The code is remembered before the wait and the renaming. The till must later show the new name
  // with this same code, which it could not if the screen had linked anew.
  const code = await shownCode(screen);
  // Longer than the app puts up with a silent agent: a new link would be given a new code.
  await sleep(4000);
  await press(screen, "Rename");
  await screen.getByLabel("Screen name").fill("Pass");
  await press(screen, "Save");
  await sees(till, `Pass (127.0.0.1, code ${code}) wants to connect`);
  // While the screen waits, nothing from the menu or the orders may have reached it, and this dish
  // stands for both.
  expect(await screen.getByText("Margherita").count()).toBe(0);
  await press(till, "Allow");
  await approveAsManager(till, staff.manager.pin);
  await key(screen, "till-1").waitFor();
  // Once allowed, the screen must come back from a reload without asking the till again.
  await screen.reload();
  await key(screen, "till-1").waitFor();

  await press(await openDeviceMenu(till), "Remove…");
  await approveAsManager(till, staff.manager.pin);
  // Removal takes effect on the running screen: it falls back to waiting, and so asks the till
  // once more.
  await sees(screen, "Waiting for the till to allow this screen");

  // The device menu is still open on the till and has to be closed before the new request can be
  // answered.
  await till.keyboard.press("Escape");
  await press(till, "Allow");
  await approveAsManager(till, staff.manager.pin);
  await key(screen, "till-1").waitFor();
  await screen.reload();
  await key(screen, "till-1").waitFor();
});
