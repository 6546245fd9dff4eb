// The built app against agents that misbehave. The rule throughout: the screen ends with the agent's whole
// state, reports as done only what was answered, and sends nothing twice by itself.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { useApp } from "./harness.ts";
import { startPlainAgent } from "./plain-agent.ts";

const app = useApp({ probe: true });
const counterOrder = { channel: "counter" };

/**
 * The function runs inside the page and takes a single serialised argument, hence the object. A
 * command that fails gives its message as the result, such as "openOrder timed out", so tests
 * compare text instead of catching an error.
 */
const command = (page: Page, name: string, args: object = {}, timeoutMs?: number) =>
  page.evaluate((call) => window.probe.command(call.name, call.args, call.timeoutMs), {
    name,
    args,
    timeoutMs,
  });
const storeOf = (page: Page) => page.evaluate(() => window.probe.store());

/**
 * The expected tickets are built once, before the polling, so finish the agent's changes before
 * calling this. What the app keeps besides device and state, such as its status, is not compared.
 */
async function expectMirrorOf(agent: StandInAgent, page: Page) {
  const state = agent.store.state();
  // The app's mirror holds each ticket with an id equal to its ticket_id, so the expected tickets
  // are given the same.
  const tickets = state.tickets.map((ticket) => ({ ...ticket, id: ticket.ticket_id }));
  await expect
    .poll(() => storeOf(page))
    .toEqual(expect.objectContaining({ device: agent.device, state: { ...state, tickets } }));
}

/**
 * Waiting for the mirror means that the first link is complete on return, so a test that counts
 * links starts from one.
 */
async function tillOnAgent() {
  const agent = await app.agent();
  await agent.run("openDay");
  const page = await app.open(`/?agent=${agent.port}`);
  await expectMirrorOf(agent, page);
  return { agent, page };
}

test("patches keep the mirror equal to the agent's state, and a wrong one costs only a new link", async () => {
  const { agent, page } = await tillOnAgent();
  agent.delayMs = 50;
  const { order_id } = await agent.run("openOrder", { channel: "table", table: "4" });
  await command(page, "addLine", { order_id, line: { sku: "SD-CHIPS" } });
  expect(await command(page, "sendOrder", { order_id })).toMatchObject({ order_id });
  await agent.run("bumpTicket", { ...agent.store.state().tickets[0] });
  // A frame that cannot be parsed must not cost the link: the list of auths below still has its
  // single entry.
  agent.sendFrame("not JSON");
  await expectMirrorOf(agent, page);
  const name = expect.stringContaining("Till screen");
  expect(agent.auths()).toEqual([{ t: "auth", name, kind: "till", lists_by_id: true, reads_catalog: true }]);

  // The next event after the wrong patch must leave the mirror right again, and the second auth
  // shows that this took exactly one new link.
  agent.sendWrongPatch();
  await agent.run("openOrder", counterOrder);
  await expectMirrorOf(agent, page);
  expect(agent.auths()).toHaveLength(2);
});

test("a command whose answer is lost fails, and is not sent again when the agent is back", async () => {
  const { agent, page } = await tillOnAgent();
  agent.loseNextAnswer();
  expect(await command(page, "openOrder", counterOrder, 300)).toBe("openOrder timed out");

  agent.loseNextAnswer();
  const waiting = command(page, "openOrder", counterOrder);
  // The agent must have received the command before it goes away. Otherwise the command could be
  // refused as not connected, which is the separate case that follows.
  await expect.poll(() => agent.commands("openOrder")).toHaveLength(2);
  agent.goAway();
  expect(await waiting).toBe("Lost connection to this till");
  expect(await command(page, "openOrder", counterOrder)).toBe("Not connected to this till");
  // Losing the link must not empty the screen: the last known state stays.
  expect((await storeOf(page)).state).not.toBeNull();

  // This order is opened while the page has no link, so the mirror can only match later if the
  // whole state is fetched anew.
  await agent.run("openOrder", counterOrder);
  await agent.start();
  await expectMirrorOf(agent, page);
  // The two are the unanswered commands from the page. The one refused while offline never
  // arrived, and neither of the others was repeated.
  expect(agent.commands("openOrder")).toHaveLength(2);
});

test("with a resolver, a silent agent is left for another", async () => {
  const first = await app.agent();
  // Both agents serve one store, so the day opened through the second is a change that the screen
  // can learn of although the first says nothing more.
  const second = await app.agent({ store: first.store, device: "till-2" });
  const device = await app.device();
  await device.addInitScript(
    (urls) => {
      // The first call names no failed address and gets the first URL; once that one is reported
      // as failed, the search passes over it and gives the second.
      window.__korvuResolveAgent = async (failed) => urls.find((url) => url !== failed) ?? "";
    },
    [first.url, second.url],
  );
  const page = await app.open("/", device);
  await expectMirrorOf(first, page);

  first.silent = true;
  await second.run("openDay");
  await expectMirrorOf(second, page);
  expect(second.auths()).toMatchObject([{ failover: true }]);
});

test("agents that are all slow still take a screen, though none of them speaks in time at first", async () => {
  const agent = await app.agent();
  agent.delayMs = 4000;
  const device = await app.device();
  // The same address comes back whatever failed, so there is no quicker agent to move to and the
  // screen has to manage with this one.
  await device.addInitScript(`window.__korvuResolveAgent = async () => "${agent.url}"`);
  await expectMirrorOf(agent, await app.open("/", device));
});

test("a screen that waits to be allowed keeps its code, but not for ever at a till that lost power", async () => {
  const agent = await app.agent();
  agent.pairing = { state: "waiting", device: "till-1", code: "AB12" };
  const device = await app.device();
  // The page's clock is replaced before the app loads, so its timers follow the jumps made below
  // instead of real minutes.
  await device.clock.install();
  await device.addInitScript(`window.__korvuResolveAgent = async () => "${agent.url}"`);
  const page = await app.open("/kds", device);
  await page.getByText("AB12").waitFor();
  const asked = agent.auths().length;
  await page.clock.fastForward("09:00");
  // This pause is in real time, unlike the nine minutes before it, and lets a new link reach the
  // agent if the jump caused one.
  await page.waitForTimeout(800);
  expect(agent.auths()).toHaveLength(asked);

  agent.silent = true;
  // The agent is silent now, so each poll moves the page on by ten seconds until the app itself
  // gives the link up.
  await expect
    .poll(async () => {
      await page.clock.fastForward("00:10");
      return page.evaluate(() => window.probe.linkStatus());
    })
    .not.toBe("open");
});

test("an agent that answers, but has no news, keeps its screen, also when one of its answers is lost", async () => {
  const agent = await startPlainAgent();
  const device = await app.device();
  await device.clock.install();
  const page = await app.open(`/?agent=${agent.port}`, device);
  await page.waitForFunction(() => window.probe.linkStatus() === "open");
  agent.ignored.add("openOrder");
  const lost = command(page, "openOrder", counterOrder);
  // The clock may only move once the command has arrived, or its timeout could run out before it
  // was sent.
  await expect.poll(() => agent.countOf("cmd")).toBe(1);
  // Nine rounds make ninety seconds of page time. Each waits for an answer from /health, and
  // listens for it before the jump, which could otherwise bring the answer too early to be
  // noticed.
  for (let waits = 0; waits < 9; waits++) {
    const answer = page.waitForResponse(/\/health$/);
    await page.clock.fastForward("00:10");
    await answer;
  }
  expect(await lost).toBe("openOrder timed out");
  // A later command still succeeds and there was one auth in all, so neither the quiet nor the
  // lost answer cost the link.
  expect([await command(page, "openDay"), agent.countOf("auth")]).toEqual([undefined, 1]);

  // One that has pushed its status goes on doing so, or the link is dead, though another one is answered.
  for (let outbox = 1; outbox < 5; outbox++) {
    // The number differs in each round, so the poll cannot be satisfied by the status of the round
    // before.
    agent.pushStatus({ outbox });
    await expect.poll(() => storeOf(page)).toMatchObject({ status: { outbox } });
    await page.clock.fastForward("00:10");
  }
  expect(agent.countOf("auth")).toBe(1);
  // The agent now leaves the next auth unanswered. With no status pushed for 31 seconds, the
  // screen must still try a new link.
  agent.ignored.add("auth");
  await page.clock.fastForward("00:31");
  await expect.poll(() => agent.countOf("auth")).toBe(2);
  // So may be the next one.
  agent.ignored.clear();
  // The second auth was ignored, so that link was never welcomed. It gets longer than the first,
  // and a third auth must follow within two and a half minutes of page time and a second.
  await page.clock.fastForward("02:31");
  await expect.poll(() => agent.countOf("auth")).toBe(3);
  // This agent was started by the test and not through app, so the test stops it too.
  agent.stop();
});

test("a screen that was turned away asks again only when told to, and then keeps its token", async () => {
  const agent = await app.agent();
  agent.pairing = { state: "denied", device: "till-1" };
  const page = await app.open(`/kds?agent=${agent.port}`);
  await page.waitForFunction(() => window.probe.pairingState()?.state === "denied");
  // Even a dropped link must not make a denied screen ask by itself: after 800 ms there is still
  // the one auth.
  agent.dropLinks();
  await page.waitForTimeout(800);
  expect(agent.auths()).toHaveLength(1);

  agent.pairing = undefined;
  // Two requests at once must lead to one new link, which the four entries in the token list at
  // the end confirm.
  await page.evaluate(() => Promise.all([window.probe.askAgain(), window.probe.askAgain()]));
  await expectMirrorOf(agent, page);
  // The first message hands out a token that the next auth must carry; the second tells the screen
  // to forget it, so the auth after that has none.
  for (const message of [
    { t: "paired", token: "screen-token" },
    { t: "pairing", state: "waiting", device: "till-1", forget: true },
  ] as const) {
    const links = agent.auths().length;
    agent.send(message);
    agent.dropLinks();
    await expect.poll(() => agent.auths()).toHaveLength(links + 1);
  }
  expect(agent.auths().map(({ token }) => token)).toEqual([undefined, undefined, "screen-token", undefined]);
});

test("a screen that was turned away can ask again where the till has left the link open", async () => {
  const options = { welcomes: false };
  const agent = await startPlainAgent(options);
  const page = await app.open(`/kds?agent=${agent.port}`);
  const ask = page.getByRole("button", { name: "Ask again" });
  await ask.waitFor();
  // The agent was given this same object, so the change applies to it while it runs and the link
  // stays open.
  options.welcomes = true;
  await ask.click();
  await page.getByRole("region", { name: "Make line" }).waitFor();
  agent.stop();
});

test("the page takes its store's language, and a removed device says so above every screen", async () => {
  const agent = await app.agent({ catalog: { ...demoCatalog, hq: { regional: { language: "ar" } } } });
  const arabic = await app.open(`/?agent=${agent.port}`);
  await arabic.locator('html[lang="ar"][dir="rtl"]').waitFor({ state: "attached" });

  const { agent: english, page } = await tillOnAgent();
  const notice = page.getByRole("alertdialog", { name: "This till was removed from its store" });
  english.setStatus({ removed: true });
  await notice.getByText("Its sales so far are kept.").waitFor();
  english.setStatus({ wiped: { at: Date.now(), reason: "Reported stolen" } });
  await notice.getByText("Reported stolen. Its sales").waitFor();
  // The wait for the load is set up together with the click, so a quick reload is not missed.
  await Promise.all([
    page.waitForEvent("load"),
    notice.getByRole("button", { name: "Set up this till" }).click(),
  ]);
  // The agent still reports the device as removed, so the notice must come back after the reload.
  // It goes only when the status is cleared.
  await notice.waitFor();
  english.setStatus({ removed: undefined, wiped: undefined });
  await notice.waitFor({ state: "detached" });
});

test("an address that is no route leads to the device's screen, and one that did not load comes by itself", async () => {
  const agent = await app.agent({ role: "kds" });
  const device = await app.device();
  await device.route("**/kitchen-display-*.js", (request) => request.abort());
  const page = await app.open(`/no/such/page?agent=${agent.port}`, device);
  await page.getByText("Something went wrong on this screen.").waitFor();

  // Nothing is pressed after the file becomes available again: the screen has to retry on its own.
  await device.unrouteAll();
  await agent.run("openDay");
  await page.getByRole("region", { name: "Make line" }).waitFor();
  expect(app.takePageErrors()).not.toEqual([]);
});

test("a page whose app did not arrive says so, and starts by itself once it does", async () => {
  const device = await app.device();
  await device.route("**/start-app-*.js", (request) => request.abort());
  const page = await app.open("/?mock=1", device);
  await page.getByText("Something went wrong on this screen.").waitFor();
  await device.unrouteAll();
  await page.getByRole("button", { name: "Open trading day" }).waitFor();

  // Without the very first file, there is nobody to say anything.
  await device.route(/\/start-[\w-]{8}\.js$/, (request) => request.abort());
  // The block is lifted only after this load has ended, so the first attempt is certain to fail
  // and the page must recover without help.
  await page.reload();
  await device.unrouteAll();
  await page.getByRole("button", { name: "Open trading day" }).waitFor();
});

test("only a web view that ignores flex gaps is marked so, and its keys get a face", async () => {
  const current = await app.open("/?mock=1");
  await current.getByRole("button", { name: "Open trading day" }).waitFor();
  expect(await current.locator(".no-flexgap, .btn-face").count()).toBe(0);

  const old = await app.device();
  // Every element now reports a height of 0, so a page that measures whether a gap takes up room
  // finds none.
  await old.addInitScript(() => Object.defineProperty(Element.prototype, "scrollHeight", { get: () => 0 }));
  const page = await app.open("/?mock=1", old);
  await page.locator(".no-flexgap .btn-face", { hasText: "Open trading day" }).click();
  await page.getByRole("button", { name: "Start shift" }).waitFor();
});

test("a board preview takes its catalogue from the parent window", async () => {
  const parent = await app.open("/customer-display");
  const ready = await parent.evaluate(
    (catalog) =>
      new Promise((resolve) => {
        const frame = Object.assign(document.createElement("iframe"), { src: "/?preview=1" });
        // The listener is in place before the frame is added, so its ready message cannot be
        // missed. The reply carries the catalogue, and the promise keeps the first message for the
        // check below.
        window.addEventListener("message", ({ data }) => {
          frame.contentWindow?.postMessage({ type: "korvu-board-preview", catalog, store: "s1" });
          resolve(data);
        });
        document.body.append(frame);
      }),
    demoCatalog,
  );
  expect(ready).toEqual({ type: "korvu-board-preview-ready", screen: null });
  // Entry 0 is the parent page itself, so the preview is entry 1. Its device name comes from the
  // posted store, "s1" giving "s1-preview", and its state stays null although the link counts as
  // open.
  await expect
    .poll(() => parent.frames()[1]?.evaluate(() => [window.probe.linkStatus(), window.probe.store()]))
    .toMatchObject(["open", { device: "s1-preview", role: "board", state: null, status: { store: "s1" } }]);
});

test("the demo store is shared by a browser's tabs, outlives a reload, and can be reset", async () => {
  const device = await app.device();
  const till = await app.open("/?mock=1", device);
  const kitchen = await app.open("/kds?mock=1", device);
  // This returns an unfinished assertion that the caller completes with toEqual. Until there is a
  // state the poll yields null and goes on.
  const seenBy = (page: Page) =>
    expect.poll(async () => {
      const { role, state } = await storeOf(page);
      return state && [role, Object.keys(state.orders).length];
    });
  await seenBy(till).toEqual(["till", 0]);
  await seenBy(kitchen).toEqual(["kds", 0]);

  // Plain objects inherit a property of this name, so a careless lookup among the commands would
  // find something to call.
  expect(await command(till, "constructor")).toBe("Unknown command constructor");
  expect(await command(till, "printReceipt")).toEqual({ printer: "virtual" });
  await command(till, "openDay");
  expect(await command(till, "openOrder", counterOrder)).toMatchObject({
    order_id: expect.any(String),
    events: [{ type: "OrderOpened", seq: 2, store: "mock", sig: expect.stringMatching(/^dev1:/) }],
  });
  await seenBy(kitchen).toEqual(["kds", 1]);
  // The order was made in the other tab, so finding it after this reload shows that it does not
  // live in the page's memory alone.
  await kitchen.reload();
  await seenBy(kitchen).toEqual(["kds", 1]);

  await Promise.all([till.waitForEvent("load"), till.evaluate("korvu.resetMock()")]);
  await seenBy(till).toEqual(["till", 0]);
});
