// Agents that hang, refuse, or come back, as a till in the native app and a kitchen display in an ordinary
// browser live through it. Each ends at an agent that takes it, without anybody's doing, for as long as there is one.
import { createServer } from "node:http";
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { localHHMM, minuteMs } from "#core";
import { listen, stop } from "../../demo/local-server.ts";
import { FakeNativeApp } from "../../demo/native-app.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { key, press } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { announcementOf, nativeDevice } from "./native-device.ts";

/**
 * The probe option provides window.probe, through which the tests read which agent a page is
 * linked to.
 */
const app = useApp({ probe: true });

/**
 * Passes once the page names this agent's device and its link is open. Both are needed, as a page
 * may know a device before it is connected. The long timeout leaves room for failing over.
 */
const expectBoundTo = (agent: StandInAgent, page: Page) =>
  expect
    .poll(() => page.evaluate(() => [window.probe.store().device, window.probe.linkStatus()]), {
      timeout: 30_000,
    })
    .toEqual([agent.device, "open"]);

/** Three agents of one store, best first: a server, a till, and the kitchen's. */
async function threeAgents() {
  const server = await app.agent({ device: "server-1" });
  // Sharing the server's store makes the three agents one shop, so the day opened on the server
  // counts for the others and orders survive a change of agent.
  const till = await app.agent({ device: "till-2", store: server.store });
  const kitchen = await app.agent({ device: "kds-1", role: "kds", store: server.store });
  await server.run("openDay");
  const native = new FakeNativeApp();
  await native.announce(announcementOf(server, "server"));
  await native.announce(announcementOf(till));
  await native.announce(announcementOf(kitchen, "kds"));
  const page = await app.open("/", await nativeDevice(app, native, { store: "store-1" }));
  // Tests that use this helper start from a tablet already linked to the server, the best of the
  // three.
  await expectBoundTo(server, page);
  return { native, server, till, kitchen, page };
}

test("a kitchen display in a browser notices that its agent hangs, and shows what was ordered meanwhile", async () => {
  const agent = await app.agent();
  await agent.run("openDay");
  const page = await app.open(`/kds?agent=${agent.port}`);
  await page.getByText("All saved").waitFor();

  // The agent stops answering but still carries out commands given to it directly, so orders pile
  // up that the display cannot know about.
  agent.silent = true;
  const { order_id } = await agent.run("openOrder", { channel: "counter" });
  await agent.run("addLine", { order_id, line: { sku: "SD-CHIPS" } });
  await agent.run("sendOrder", { order_id });
  await page.locator(".banner-lost").waitFor();
  // The display may not go on claiming that everything is saved while it hears nothing.
  expect(await page.getByText("All saved").count()).toBe(0);

  agent.silent = false;
  // The order made during the silence has to appear without a reload, so the display catches up on
  // its own.
  await page.getByText("Chips").first().waitFor();
  await page.getByText("All saved").waitFor();
});

test("agents that refuse a till cost it nothing while another takes it, and it stays a till through a restart", async () => {
  const { native, server, till, kitchen, page } = await threeAgents();
  // Set before the server leaves, so the tablet meets the refusal while looking for its next agent
  // and has to go on to the kitchen.
  till.pairing = { state: "denied", device: "till-2" };
  server.goAway();
  await expectBoundTo(kitchen, page);
  expect(await page.getByText("This screen is not connected").count()).toBe(0);

  await page.reload();
  await expectBoundTo(kitchen, page);
  // The kitchen's agent has the kds role, yet after the reload the tablet must still show the
  // selling screen.
  await press(page, "Sides");
  await key(page, /^Chips/).waitFor();

  // Nobody touches it, and what it sells is to count for its own till's drawer again, wherever the router puts that.
  server.port = undefined;
  // The server returns on a new port, so it is announced again after it has started, when the port
  // is known.
  await native.announce(announcementOf(await server.start(), "server"));
  await expectBoundTo(server, page);
});

test("a tablet that has met only the kitchen's device is a till as soon as one answers, and stays one", async () => {
  const kitchen = await app.agent({ device: "kds-1", role: "kds" });
  await kitchen.run("openDay");
  const native = new FakeNativeApp();
  await native.announce(announcementOf(kitchen, "kds"));
  const page = await app.open("/", await nativeDevice(app, native, { store: "store-1" }));
  // With nothing but a kitchen device known, the tablet takes the kitchen's view at first.
  await page.getByRole("region", { name: "Make line" }).waitFor();

  const till = await app.agent({ device: "till-1", store: kitchen.store });
  await native.announce(announcementOf(till));
  // The reload is where it picks up the newly announced till and becomes one itself.
  await page.reload();
  await expectBoundTo(till, page);
  till.goAway();
  await expectBoundTo(kitchen, page);
  // Bound to the kitchen once more, it must keep selling: having been a till outweighs the role of
  // the agent that answers.
  await key(page, "Sides").waitFor();
});

test("a kitchen screen keeps its stations while a till stands in for its device, and then comes back to it", async () => {
  // Only the kitchen's agent is given these settings, so the heading Pass can have come from
  // nowhere else.
  const read = () => ({ name: "Pass", stations: ["dispatch"] });
  const kitchen = await app.agent({ device: "kds-1", role: "kds", screenSettings: { read, write() {} } });
  const native = new FakeNativeApp();
  await native.announce(announcementOf(kitchen, "kds"));
  const device = await nativeDevice(app, native, { store: "store-1", screen: "/kds" });
  const page = await app.open("/kds", device);
  await page.getByRole("heading", { name: "Pass" }).waitFor();

  const till = await app.agent({ device: "till-1", store: kitchen.store });
  await native.announce(announcementOf(till));
  kitchen.goAway();
  await expectBoundTo(till, page);
  await page.getByRole("heading", { name: "Pass" }).waitFor();
  await press(page, "Settings");
  await page.getByText("Not connected to this till").waitFor();
  // The kitchen returns with its port unchanged, so nothing is announced again.
  await kitchen.start();
  await page.reload();
  await expectBoundTo(kitchen, page);
});

test("a menu board goes on under its own name while a till stands in for its device", async () => {
  const board = await app.agent({ device: "board-1", role: "board" });
  const native = new FakeNativeApp();
  await native.announce(announcementOf(board, "board"));
  const device = await nativeDevice(app, native, { store: "store-1", screen: "/board" });
  const page = await app.open("/board", device);
  // The text carries the board's own device name, which must not turn into till-1 when the till
  // stands in.
  const ownName = page.getByText("Screen board-1: place it in HQ");
  await ownName.waitFor();

  const till = await app.agent({ device: "till-1", store: board.store });
  await native.announce(announcementOf(till));
  board.goAway();
  await expectBoundTo(till, page);
  expect(await ownName.count()).toBe(1);
});

test("a till whose Wi-Fi was cut goes on at its own agent, where its cashier is signed in", async () => {
  const { server, till, kitchen, page } = await threeAgents();
  const agents = [server, till, kitchen];
  // All three agents fall silent at once, which looks to the tablet like a lost network and not
  // like one failed agent.
  for (const agent of agents) agent.silent = true;
  await page.getByText("No agent found").waitFor();
  for (const agent of agents) agent.silent = false;
  await expectBoundTo(server, page);
  // Neither of the others was ever asked to take the tablet. Trying them would have moved the till
  // away from where its cashier is signed in.
  expect([till, kitchen].flatMap((agent) => agent.auths())).toEqual([]);
});

test("a till waits for a manager only when no agent is left, and goes back to its own, however slow", async () => {
  const { server, till, kitchen, page } = await threeAgents();
  // One agent would take the tablet after approval and the other not at all, so with the server
  // gone the best it can do is show the code.
  till.pairing = { state: "waiting", device: "till-2", code: "AB12" };
  kitchen.pairing = { state: "locked", device: "kds-1", error: "Locked by head office" };
  server.goAway();
  await page.getByText("AB12").waitFor();
  // Taken once the code is on screen, this count is the baseline for the last check.
  const asked = till.auths().length;

  // Each answer now takes a second and a half. A tablet that gave up too early would turn back to
  // the till and raise its count.
  server.delayMs = 1500;
  await server.start();
  await expectBoundTo(server, page);
  await page.getByText("AB12").waitFor({ state: "detached" });
  expect(till.auths()).toHaveLength(asked);
});

test("a till that head office removes loses its tablet to another, and says so itself only when it is the last", async () => {
  const { server, till, kitchen, page } = await threeAgents();
  const notice = page.getByRole("alertdialog", { name: "This till was removed from its store" });
  kitchen.goAway();
  // The server still answers but reports the till as removed, so the tablet has to leave an agent
  // that is working.
  server.setStatus({ removed: true });
  await expectBoundTo(till, page);
  // After a reload the tablet must still choose the till and not return to the server that removed
  // it.
  await page.reload();
  await expectBoundTo(till, page);
  expect(await notice.count()).toBe(0);

  // Now only the server that removed the till is left, so there is nothing to move to and the
  // notice is due.
  till.goAway();
  await notice.waitFor();
  await kitchen.start();
  await expectBoundTo(kitchen, page);
  // The notice gives way as soon as another agent takes the tablet.
  await notice.waitFor({ state: "detached" });
});

test("a tablet stays with its till when that is replaced by another device, and goes back to it like to the first", async () => {
  const { server, till, kitchen, page } = await threeAgents();
  kitchen.goAway();
  server.goAway();
  await expectBoundTo(till, page);
  // The new device sits on the server's old port with the same store and is not announced, so the
  // tablet can find it only at the address it knows.
  const replacement = await app.agent({ device: "till-9", port: server.port, store: server.store });
  await expectBoundTo(replacement, page);

  // A second round shows that the tablet now treats the replacement as its own till and prefers it
  // to the one standing in.
  replacement.goAway();
  await expectBoundTo(till, page);
  await replacement.start();
  await expectBoundTo(replacement, page);
});

test("a tablet finds its own till at another of its typed addresses, past one that was mistyped", async () => {
  const own = await app.agent({ device: "till-1" });
  const [other, elsewhere] = [await app.agent({ device: "till-2", store: own.store }), await app.agent()];
  // The addresses are noted while the agents are up; the ports matter later, when agents leave and
  // return.
  const typed = [own, elsewhere, other].map(({ port }) => `127.0.0.1:${port}`);
  for (const agent of [other, elsewhere]) agent.goAway();
  // The first address has the letter O in its port and cannot be used. It stands first so that a
  // failure to read it would block the good ones.
  const settings = { store: "store-1", agents: ["127.0.0.1:71O1", ...typed] };
  const page = await app.open("/", await nativeDevice(app, new FakeNativeApp(), settings));
  await expectBoundTo(own, page);
  await other.start();
  own.goAway();
  await expectBoundTo(other, page);
  // Own till moves to the address that elsewhere has left, which is also on the typed list. The
  // tablet must know it by what it is, not by where it was.
  own.port = elsewhere.port;
  await own.start();
  await expectBoundTo(own, page);
});

test("an agent that answers probes but opens no link is passed over, and so is another store's", async () => {
  // Ordinary requests get an answer, while a request to upgrade is taken and then left hanging, so
  // a link neither opens nor fails outright.
  const halfDead = createServer((_, response) => response.end("{}")).on("upgrade", () => {});
  const port = await listen(halfDead);
  const neighbour = await app.agent({ device: "till-9" });
  // The neighbour reports another store than the tablet's, which is the reason to pass it over
  // although it would answer.
  neighbour.setStatus({ store: "store-9" });
  const [server, till] = [await app.agent({ device: "server-1" }), await app.agent({ device: "till-2" })];
  const native = new FakeNativeApp();
  for (const [agent, role] of [
    [announcementOf(server), "server"],
    [{ ...announcementOf(neighbour), store: "" }, "server"],
    [{ ...announcementOf(server), port }, "server"],
    [announcementOf(till), "till"],
  ] as const) {
    await native.announce({ ...agent, role });
  }
  // Absent while the tablet starts, the neighbour comes back just before the server leaves, so it
  // is there to be wrongly chosen.
  neighbour.goAway();
  const page = await app.open("/", await nativeDevice(app, native, { store: "store-1" }));
  await expectBoundTo(server, page);

  await neighbour.start();
  server.goAway();
  // Both the half-dead address and the neighbour are announced with the server role, and the
  // tablet still has to end at the till.
  await expectBoundTo(till, page);
  stop(halfDead);
});

test("a tablet whose clock is an hour fast goes by its agent's, also when it fails over", async () => {
  const first = await app.agent({ device: "server-1" });
  const second = await app.agent({
    device: "till-2",
    store: first.store,
    // The second agent is 20 minutes slow, so the right time on screen tells which agent's clock
    // is in use.
    now: () => Date.now() - 20 * minuteMs,
  });
  await first.run("openDay");
  const native = new FakeNativeApp();
  await native.announce(announcementOf(first, "server"));
  await native.announce(announcementOf(second));
  const device = await nativeDevice(app, native, { store: "store-1", screen: "/kds" });
  // Installed before the page opens, so the page never sees the true time. If it is 12:00, the
  // tablet thinks 13:00, the first agent says 12:00 and the second 11:40.
  await device.clock.install({ time: Date.now() + 60 * minuteMs });
  const page = await app.open("/kds", device);
  // Screen and agent are read together on each try, so a minute that turns in between only costs
  // another try.
  const showsTimeOf = (agent: StandInAgent) =>
    expect
      .poll(async () => (await page.locator(".kds-clock").textContent()) === localHHMM(agent.model.now()))
      .toBe(true);
  await showsTimeOf(first);
  first.goAway();
  await expectBoundTo(second, page);
  // A correction worked out for the first agent would show 20 minutes too much here, so it must be
  // worked out anew.
  await showsTimeOf(second);
});

test("tills that a power cut gave each other's addresses take their tablet before they have said so", async () => {
  const agents = [await app.agent({ device: "till-1" }), await app.agent({ device: "till-2" })] as const;
  const native = new FakeNativeApp();
  for (const agent of agents) {
    // Lets in a screen whose token is this device's own name. Others are told to wait, and forget
    // is set when they did bring a token, just not the right one.
    agent.plug({
      holdsBack: ({ auth: { token } }) =>
        token === agent.device
          ? undefined
          : { state: "waiting", device: agent.device, code: "AB12", forget: token !== undefined },
    });
    await native.announce(announcementOf(agent, agent.device === "till-1" ? "server" : "till"));
  }
  const device = await nativeDevice(app, native, { store: "store-1" });
  // The tokens are kept by address: each agent's url leads to the name that agent accepts.
  const tokens = Object.fromEntries(agents.map(({ url, device: name }) => [url, name]));
  // This script runs at each page load. Filling the entry only when it is absent keeps what the
  // page has since stored, and the protocol check avoids pages that have no storage.
  await device.addInitScript((kept) => {
    if (location.protocol === "http:") localStorage["korvu.screenTokens"] ??= kept;
  }, JSON.stringify(tokens));
  const page = await app.open("/", device);
  const [first, second] = agents;
  await expectBoundTo(first, page);

  for (const agent of agents) agent.goAway();
  // After the swap the token kept for an address belongs to the other agent. The first agent, at
  // the second's port, would be offered till-2 and turn it down.
  [first.port, second.port] = [second.port, first.port];
  // The old connection has to be gone first, or it could be taken for the new one in the last
  // check.
  await expect.poll(() => first.screens()).toEqual([]);
  await first.start();
  // Only the first agent is started and nothing is announced, so the tablet must work out by
  // itself that the token from the old address fits here.
  await expect.poll(() => first.screens().length, { timeout: 30_000 }).toBe(1);
});
