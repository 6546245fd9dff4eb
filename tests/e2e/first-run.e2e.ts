// A new device is set up, by each of the ways that "Set up this till" offers.
import type { BrowserContext, Page } from "playwright-core";
import { expect, test } from "vitest";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { useApp } from "./harness.ts";
import { announcementOf, click, cloud, nativeDevice, storedSettings } from "./native-device.ts";

/**
 * Starts the app as a new device and takes it through set-up until it is a till, the screen of
 * another till, a web till or a pickup board. In all tests but the last the device runs on a
 * FakeNativeApp, whose agent, info and failures a test sets beforehand and reads afterwards to see
 * what the page did to it. Where a code is looked up, cloudAnswers stands in for the cloud.
 * Reaching an agent shows in that agent's auths, which add up over a test, so later counts include
 * earlier connections.
 */
const app = useApp();
const setupOn = (page: Page) => page.getByRole("dialog", { name: "Set up this till" });
const store = { store: "store-1", name: "Main Street", brand: "Roma" };
/**
 * What the native agent must have been given after linking. The claim is in capitals with a dash,
 * however the code was typed: "abcd 2345" and "abcd2345" both end up as this.
 */
const linked = {
  cloud: { url: "wss://cloud.korvu.example", claim: "ABCD-2345" },
  createStore: { store: "store-1" },
};

/** One answer for each lookup; a number is a status. */
function cloudAnswers(device: BrowserContext, ...answers: (object | number)[]) {
  // Each lookup uses up one answer, in order, so a test has to list one for every lookup it
  // expects, retries included.
  return device.route(`${cloud}/setup/claim-lookup`, (route) => {
    const answer = answers.shift();
    return route.fulfill(typeof answer === "number" ? { status: answer } : { json: answer });
  });
}

test("a linking code makes the store's till, also after the cloud and the agent have each failed once", async () => {
  const agent = await app.agent();
  const native = new FakeNativeApp();
  native.agent.port = agent.port;
  const device = await nativeDevice(app, native);
  await cloudAnswers(device, 503, { ...store, replaces_identity: true }, store);
  const page = await app.open("/", device);
  const code = page.getByLabel("Set-up code");

  await click(page, "Enter a set-up code");
  await code.pressSequentially("abcd 234");
  // Seven characters are not yet a code. The eighth completes it, and the Enter typed after it
  // sends the first lookup, which gets the 503.
  expect(await page.getByRole("button", { name: "Continue" }).isDisabled()).toBe(true);
  await code.pressSequentially("5\n");
  await page.getByText("Can't reach Korvu.").waitFor();
  await click(page, "Continue");
  await page.getByText("This store already has a linked till.").waitFor();
  native.failing = { "KorvuAgent.start": "disk full" };
  await click(page, "Yes, link it");
  await page.getByText("This device couldn't save its set-up: disk full.").waitFor();
  // A failed start must not leave the device half set up, so the code is asked for and looked up
  // once more, which takes the third answer.
  expect(native.agent.till).toBe(false);

  native.failing = {};
  await click(page, "Enter a set-up code");
  await code.fill("abcd2345");
  await click(page, "Continue");
  await page.getByText("Roma · store store-1.").waitFor();
  // The wait for the load is begun before the click, because linking reloads the page and the
  // event could otherwise have passed already.
  await Promise.all([page.waitForEvent("load"), click(page, "Yes, link it")]);
  await expect.poll(() => agent.auths()).not.toEqual([]);
  expect(native.agentSettings).toEqual(linked);
  expect(await storedSettings(page)).toMatchObject({ mode: "till", store: "store-1" });
});

test("any other code, and a set-up link, lead to the web till for good", async () => {
  const device = await nativeDevice(app, new FakeNativeApp());
  await cloudAnswers(device, 404);
  const page = await app.open("/", device);
  await click(page, "Enter a set-up code");
  await page.getByLabel("Set-up code").fill("wxyz6789");
  await click(page, "Continue");
  await page.waitForURL(`${cloud}/till/?code=WXYZ-6789`);

  await page.goto("/?korvu-setup=1");
  await click(page, "Open a set-up link");
  await page.getByLabel("Set-up link").fill("http://hq.example/till/s/abc");
  await click(page, "Open the link");
  await page.getByText("That is not a Korvu set-up link.").waitFor();
  // The link is picked out of the words around it. The one before was refused, being http and not
  // https.
  await page.getByLabel("Set-up link").fill("Use https://hq.example/till/s/abc today");
  await click(page, "Open the link");
  await page.waitForURL("https://hq.example/till/s/abc");

  // The page leaves for the web till by itself, so only the start of this navigation is awaited;
  // waiting for its load could be cut short by the next one.
  await page.goto("/", { waitUntil: "commit" });
  await page.waitForURL("https://hq.example/till/");
});

test("the camera reads a code, and is let go of each time", async () => {
  const device = await nativeDevice(app, new FakeNativeApp());
  await cloudAnswers(device, store);
  await device.addInitScript(() => {
    if (!isSecureContext) return;
    const seen = ["a menu", "abcd2345"];
    const cameras: MediaStream[] = [];
    navigator.mediaDevices.getUserMedia = async () => {
      // Refuses a second camera while an earlier stream is still active, so the second scan works
      // only if the first one stopped its tracks.
      if (cameras.some((camera) => camera.active)) throw new Error("The camera is in use");
      const canvas = document.createElement("canvas");
      const camera = canvas.captureStream();
      canvas.getContext("2d")?.fillRect(0, 0, 9, 9);
      cameras.push(camera);
      return camera;
    };
    class BarcodeDetector {
      /**
       * Each look uses up one text: first one that is no code, then the code. The cloud has a
       * single answer ready, so the first text must not be looked up.
       */
      detect = async () => [{ rawValue: seen.shift() }];
    }
    Object.assign(window, { BarcodeDetector });
  });
  const page = await app.open("/", device);
  await click(page, "Enter a set-up code");
  await click(page, "Scan the QR code");
  await page.getByText("That QR code isn't a Korvu set-up code.").waitFor();
  await click(page, "Scan the QR code");
  await page.getByText("Main Street").waitFor();
});

test("a provisioned tablet links itself, and loses its code only to a cloud that refuses it", async () => {
  const native = new FakeNativeApp();
  const provision = { code: "abcd2345" };
  native.info = { provision };
  const device = await nativeDevice(app, native);
  await cloudAnswers(device, 429, {}, store);
  const page = await device.newPage();
  // The network has to fall quiet before the info is read, or the check could pass before the page
  // has dealt with the 429. That status means "try later", so the code is kept.
  await Promise.all([page.waitForResponse("**/claim-lookup"), page.goto("/", { waitUntil: "networkidle" })]);
  expect(native.info).toEqual({ provision });

  // The second answer names no store, which counts as a refusal: the code is dropped and the form
  // asks for another.
  await page.reload();
  await page.getByPlaceholder("The code in the QR was used or expired").waitFor();
  await expect.poll(() => native.info).toEqual({});

  native.info = { provision };
  await page.reload({ waitUntil: "commit" });
  await expect.poll(() => native.info).toEqual({});
  expect(native.agentSettings).toEqual(linked);
});

test("a till that turns up is offered, never taken unasked; a till becomes another's screen, its sales sent", async () => {
  // The name contains markup, and the button is found by it letter for letter, so it has to be
  // shown as plain text.
  const agent = await app.agent({ device: "<i>front</i>" });
  const native = new FakeNativeApp();
  const page = await app.open("/", await nativeDevice(app, native));
  await setupOn(page).waitFor();
  await native.announce(announcementOf(agent));
  await native.announce(announcementOf(await app.agent(), "server"));
  await click(page, "Connect to a till on this network");
  await click(page, "<i>front</i> · store store-1");
  await expect.poll(() => agent.auths()).toHaveLength(1);

  const own = await app.agent();
  native.agent = { till: true, running: true, port: own.port, status: { outbox: 3 } };
  await page.goto("/?korvu-setup=1");
  await expect.poll(() => own.auths()).toHaveLength(1);
  await click(page, "Connect to a till on this network");
  await click(page, "<i>front</i> · store store-1");
  await page.getByText("This till has 3 changes that head office does not have yet.").waitFor();
  // Declining leaves the agent as it was and the list open, so the same till can be chosen again
  // once the outbox is empty.
  await click(page, "Keep it a till");
  expect(native.agent).toMatchObject({ till: true, running: true });
  native.agent.status = { outbox: 0 };
  await click(page, "<i>front</i> · store store-1");
  await expect.poll(() => agent.auths()).toHaveLength(2);
  expect(native.agent).toMatchObject({ till: false, running: false });
});

test("the order-ready build asks only for its till, and needs no more than a keyboard", async () => {
  const agent = await app.agent();
  const device = await app.device();
  await device.route("**/korvu-app.js", (route) =>
    route.fulfill({ path: "android/app/src/ready/assets/public/korvu-app.js" }),
  );
  const page = await app.open("/", device);
  await page.getByRole("heading", { name: "Order ready screen" }).waitFor();
  await page.locator("input:focus").waitFor();
  // The path that is typed along does not matter: the screen still signs in as a board and ends on
  // the pickup page.
  await page.keyboard.type(`http://127.0.0.1:${agent.port}/kds\n`);
  await expect.poll(() => agent.auths()).toMatchObject([{ kind: "board" }]);
  expect(page.url()).toBe(`${app.built().origin}/board?pickup=1`);
});
