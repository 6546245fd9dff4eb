// Setting a device up and looking after it: the device menu, head office from afar, and the native shell.
import { test } from "vitest";
import { type AgentStatus, minuteMs } from "#core";
import type { MenuView } from "../../../apps/pos/src/device/menu/menu-state.ts";
import { FakeDesktopApp } from "../../../demo/desktop-app.ts";
import { viewerPath } from "../../../demo/head-office/support-desk.ts";
import { FakeNativeApp } from "../../../demo/native-app.ts";
import { signIn } from "../cashier.ts";
import { useApp } from "../harness.ts";
import { cloud, nativeDevice } from "../native-device.ts";
import { approve, dialog, fill, happen, type Route, type Step, screen, tour, visit } from "./tour.ts";

const app = useApp({ production: true });
const deviceName = /^till-1/;

function status(fields: AgentStatus): Step {
  return ({ restaurant }) => restaurant.agent.setStatus(fields);
}

const linkedToHeadOffice =
  (linked: boolean): Step =>
  ({ restaurant }) => {
    restaurant.deviceAccess.change({ linked });
    restaurant.agent.pushStatus();
  };
const consent: Step = ({ page }) => page.getByRole("checkbox", { name: /agrees/ }).check();
const locked = [linkedToHeadOffice(true), deviceName];
/** In a store that is not linked, a manager's PIN opens all of the menu. */
const menu = [linkedToHeadOffice(false), deviceName, approve];

const menuViews: Record<MenuView, Route> = {
  door: [screen("Restart now"), ...locked, dialog("Open this device's settings")],
  code: [...locked, "Head office code", dialog("Head office code", "In HQ they open")],
  menu: [...menu, dialog("This device")],
  add: [
    ...menu,
    "Add a device",
    dialog("Add a device"),
    "Make a join code",
    dialog("Add a device", "On the new device"),
  ],
  link: [
    ...menu,
    "Link this store to head office",
    dialog("Link this store to head office", "Give this code"),
  ],
  confirm: [...menu, "Reset this device…", dialog("Reset this device?")],
};

const fromTheMenu: Record<string, Route> = {
  printers: [
    ...menu,
    "Printers…",
    "Find printers",
    dialog("Printers", "Added"),
    "Add a network printer",
    dialog("Printers", "Not saved"),
    "Close",
    dialog("Leave without saving?"),
    "Leave without saving",
  ],
  terminal: [...menu, "Card terminal…", dialog(/^Card terminal/, "Test connection")],
  fingerprints: [
    ...menu,
    "Staff fingerprints…",
    dialog(/fingerprints/, "Enrol"),
    "Enrol",
    dialog(/^Enrol/),
    consent,
    "Start",
    "Delete fingerprint",
    dialog(/^Delete/),
  ],
  faces: [
    ...menu,
    "Staff faces…",
    dialog(/faces/, "Enrol"),
    "Enrol",
    consent,
    "Start",
    dialog(/faces/, /^Capture 1/),
    "Cancel",
  ],
};

const fromAfar: Record<string, Route> = {
  "a screen asks": [
    status({ screen_requests: [{ id: "s1", name: "Pass", ip: "10.0.0.9", code: "4821" }] }),
    screen("wants to connect"),
    status({ screen_requests: [] }),
  ],
  "first menu": [
    status({ menu_pending: true }),
    screen("Getting your menu"),
    status({ menu_pending: false }),
  ],
  view: [
    happen("view"),
    dialog(/^Head office wants/),
    "Allow",
    screen("Head office is viewing"),
    "Make it small",
    screen(/^HQ$/),
    visit(viewerPath),
    screen("The till's screen has gone"),
    visit("/"),
  ],
  restart: [
    ({ restaurant }) => restaurant.support.restart(10 * minuteMs),
    screen("Head office is restarting"),
    visit("/"),
  ],
  removed: [
    status({ wiped: { at: 0, reason: "Sold" } }),
    dialog("This till was removed from its store"),
    status({ wiped: undefined }),
  ],
};

test("the device menu of a desktop till, and head office from afar", async () => {
  const restaurant = await app.restaurant();
  const desktop = new FakeDesktopApp();
  desktop.update = { version: "2.1.0" };
  const device = await app.device();
  await desktop.installOn(device);
  const page = await app.open("/", device);
  await signIn(page);
  await tour({ page, restaurant }, { ...menuViews, ...fromTheMenu, ...fromAfar });
});

const setUp = (showing: string | RegExp) => dialog("Set up this till", showing);
const shell: Record<string, Route> = {
  "set-up by code": [
    visit("/?korvu-setup=1"),
    setUp("Enter a set-up code"),
    /^Enter a set-up code/,
    fill("Set-up code", "abcd2345"),
    setUp("Continue"),
    "Continue",
    setUp("Yes, link it"),
  ],
  "set-up by link": [
    visit("/?korvu-setup=1"),
    /^Open a set-up link/,
    fill("Set-up link", "no link"),
    "Open the link",
    setUp("That is not a Korvu"),
  ],
  "set-up on the network": [
    visit("/?korvu-setup=1"),
    /^Connect to a till/,
    setUp("Join the store with a code"),
  ],
  settings: [
    visit("/?korvu-settings=1"),
    dialog("Device settings"),
    ({ page }) => page.getByLabel("Connection").selectOption("till"),
    dialog("Device settings", "Network printers"),
  ],
};

test("the native shell", async () => {
  const restaurant = await app.restaurant();
  const device = await nativeDevice(app, new FakeNativeApp());
  await device.route(`${cloud}/setup/claim-lookup`, (route) =>
    route.fulfill({ json: { store: "store-1", name: "Main Street", brand: "Roma" } }),
  );
  await tour({ page: await app.open("/", device), restaurant }, shell);
});

test("a locked Android tablet", async () => {
  const restaurant = await app.restaurant();
  const native = new FakeNativeApp();
  native.info = { homeApp: true, pin: false, kiosk: { owner: true, locked: true } };
  native.push = { configured: true, display: "prompt" };
  native.agent = {
    till: true,
    running: true,
    port: restaurant.agent.port,
    status: { paired: true, device_lock: {} },
  };
  const page = await app.open("/", await nativeDevice(app, native, { mode: "till" }));
  await signIn(page);
  await tour(
    { page, restaurant },
    {
      "push notices, and unlocking": [
        screen("Let Korvu Till tell you"),
        "Not now",
        deviceName,
        "Manager's PIN",
        approve,
        dialog("This device", "Locked tablet"),
        "Unlock for 15 minutes…",
        dialog("This device", "Unlocked by"),
        "Close",
        screen("Tablet unlocked until"),
      ],
      "locked settings": [visit("/?korvu-settings=1"), dialog("Device settings are locked")],
    },
  );
});
