// A sale is rung up on a tablet that found two agents, and the one it is bound to dies in the middle.
// The screen goes on at the other with the whole state, claims nothing that was not done, and repeats nothing.
import type { Page } from "playwright-core";
import { expect, test, vi } from "vitest";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { CardTerminal } from "../../demo/peers/card-terminal.ts";
import { SharedStore } from "../../demo/shared-store.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { key, press } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { announcementOf, nativeDevice } from "./native-device.ts";

/**
 * Rings up chips on a page bound to the agent server-1, then stops or silences that agent and
 * checks how the sale goes on at till-2. Each test starts with chipsRungUp, which gives both
 * agents one store unless cutOff is set. The outcome is read from the page's texts, from its
 * mirror through the probe, and from the stores and commands of the agents. With separate stores,
 * the moment at which a test appends the first log to the second decides what till-2 knows without
 * the page's help.
 */
const app = useApp({ probe: true });

/**
 * Both sides are read afresh at each attempt, so this passes once the page's mirror has caught up
 * with the store as it then is. With a shared store the state is the same for both agents, and the
 * device alone tells them apart.
 */
function expectBoundTo(agent: StandInAgent, page: Page) {
  return vi.waitFor(async () => {
    const mirror = await page.evaluate(() => window.probe.store());
    expect(mirror).toMatchObject({ device: agent.device, state: agent.store.state() });
  }, 20_000);
}

/** Agents that are cut off from each other have a store each, and hear only what a test appends. */
async function chipsRungUp({ cutOff = false } = {}) {
  const server = await app.agent({ device: "server-1" });
  await server.run("openDay");
  await server.run("openShift", { float: 0 });
  // The copy starts from the log so far, which holds the opened day and shift but not the order,
  // as that is rung up further down. Till-2 can sell at once, yet has not heard of order #1.
  const store = cutOff ? new SharedStore(server.store.catalog, server.store.log) : server.store;
  const spare = await app.agent({ device: "till-2", store });
  const native = new FakeNativeApp();
  await native.announce(announcementOf(spare));
  await native.announce(announcementOf(server, "server"));
  const page = await app.open("/", await nativeDevice(app, native));
  await expectBoundTo(server, page);

  await press(page, "Sides");
  await press(page, /^Chips/);
  await key(page, /^Pay.*35/).waitFor();
  const logged = (type: string) => server.store.log.filter((event) => event.type === type);
  return { server, spare, page, logged };
}

test("a line that died with its agent is reported as lost, and the sale is finished on the other", async () => {
  const { server, spare, page, logged } = await chipsRungUp();
  // The line is swallowed, as the agent goes away without running the command. Till-2 then opens
  // an order of its own, so a screen that went on with the newest order would show 75 after the
  // wings below, and not 35 + 75 = 110.
  server.handle("addLine", async () => {
    server.goAway();
    await spare.run("openOrder", { channel: "counter" });
    return {};
  });
  await press(page, /^Wings/);
  await page.getByText("Lost connection to this till").waitFor();
  await expectBoundTo(spare, page);
  expect(spare.commands("addLine")).toEqual([]);

  // The first agent is back before the sale goes on. Its single auth at the end shows that the
  // page did not return to it.
  await server.start();
  await press(page, /^Wings/);
  await press(page, /^Pay.*110/);
  await press(page, /^Take cash/);
  await page.getByRole("dialog", { name: "Pay order" }).waitFor({ state: "detached" });
  await expectBoundTo(spare, page);
  // The lists must match in length too: chips from server-1, wings from till-2, so the lost line
  // was not added later on.
  expect(logged("LineAdded")).toMatchObject([{ device: "server-1" }, { device: "till-2" }]);
  expect(logged("PaymentAdded")).toMatchObject([{ device: "till-2", data: { amount: 11_000 } }]);
  expect(server.auths()).toHaveLength(1);
});

test("a payment that was booked as the cable was pulled shows on the other agent, and counts once", async () => {
  const { server, spare, page, logged } = await chipsRungUp();
  // Silence comes first and the command second, so the payment is in the shared log while the page
  // has to learn of it from till-2.
  server.handle("addPayment", (args) => {
    server.silent = true;
    return server.run("addPayment", args);
  });
  await press(page, /^Pay.*35/);
  await press(page, /^Take cash/);
  await page.getByRole("dialog", { name: "Pay order" }).waitFor({ state: "detached" });
  await expectBoundTo(spare, page);
  expect(spare.commands("addPayment")).toEqual([]);
  expect(logged("PaymentAdded")).toMatchObject([{ device: "server-1", data: { amount: 3500 } }]);
});

test("money that only the dead agent had heard of is on the next one too, counts once, and its food is made", async () => {
  const { server, spare, page } = await chipsRungUp({ cutOff: true });
  spare.store.append(server.store.log);
  await press(page, /^Pay.*35/);
  await press(page, /^Take cash/);
  await page.getByText("paid and sent to the kitchen").waitFor();
  const booksOf = ({ store }: StandInAgent) => {
    const { orders, tickets } = store.state();
    return [
      Object.values(orders).map(({ status, paid, payments }) => [status, paid, payments.length]),
      tickets.map(({ lines }) => lines.length),
    ];
  };
  const books = booksOf(server);
  server.goAway();
  // No log has been appended since the payment, so what till-2 now has must come from the screen.
  // The append that follows brings the payment a second way and must change nothing.
  await expect.poll(() => booksOf(spare)).toEqual(books);
  spare.store.append(server.store.log);
  expect(booksOf(spare)).toEqual(books);
});

test("orders that the next agent does not know are named: what was paid, and what is being rung up", async () => {
  const { server, spare, page } = await chipsRungUp({ cutOff: true });
  await press(page, /^Pay.*35/);
  await press(page, /^Take cash/);
  await page.getByRole("heading", { name: "New order" }).waitFor();
  await press(page, /^Wings/);
  await key(page, /^Pay.*75/).waitFor();
  server.goAway();
  const paid = page.getByText("Paid, but not known to this till at the moment: #1.");
  await paid.waitFor();
  await page.getByText("does not know order #2").waitFor();
  expect(await page.getByRole("heading", { name: "New order" }).count()).toBe(0);
  // Until now till-2 knew neither order. With the log, #2 comes back with its 75 and the notice
  // about #1 goes.
  spare.store.append(server.store.log);
  await key(page, /^Pay.*75/).waitFor();
  await paid.waitFor({ state: "detached" });
});

test("a drawer that is being counted stays the screen's own when its agent dies, and no other is opened", async () => {
  const { server, spare, page } = await chipsRungUp();
  for (const name of ["Stock & cash", /^Cash drawer/, /^Pay in/]) await press(page, name);
  await page.getByLabel("Amount (R)").fill("20");
  await page.getByPlaceholder("e.g. float top-up").fill("Change");
  server.goAway();
  await page.getByText("instead of server-1").waitFor();
  await press(page, "Save");
  await page.getByText("Pay-in recorded").waitFor();
  // One drawer in the list, still under the first agent's name though till-2 booked the pay-in,
  // and 20 typed as 2000 in the store.
  expect(spare.store.state().cash?.open).toMatchObject([{ drawer: "server-1", pay_in: 2000 }]);
  await press(page, "Close");
  await key(page, "Sides").waitFor();
  expect(await page.getByText("Opening float").count()).toBe(0);
});

test("a card that was on the dead agent's terminal is warned of, and once approved its food is made", async () => {
  const { server, spare, page } = await chipsRungUp();
  const terminal = new CardTerminal(server);
  for (const name of [/^Pay.*35/, "Card", /^Card.*35/]) await press(page, name);
  await key(page, "Cancel on terminal").waitFor();
  server.goAway();
  await expectBoundTo(spare, page);
  await page.getByText("Check whether it asks for the card").waitFor();

  // The approval comes when the first agent is gone and the cashier has already left the card
  // step, so finishing the sale cannot depend on either.
  await press(page, "Cancel");
  await terminal.reply("approved");
  await page.getByText("paid and sent to the kitchen").waitFor();
  expect(spare.store.state().tickets).not.toEqual([]);
});

test.each(["after its agent died and its app was killed", "as its agent's last word"])(
  "a card approved %s is recorded from its slip, and counts once if its agent had booked it too",
  async (when) => {
    const { server, spare, page: first } = await chipsRungUp({ cutOff: true });
    spare.store.append(server.store.log);
    const [terminal] = [server, spare].map((agent) => new CardTerminal(agent));
    for (const name of [/^Pay.*35/, "Card", /^Card.*35/]) await press(first, name);
    await key(first, "Cancel on terminal").waitFor();
    let page = first;
    if (when === "as its agent's last word") {
      // The terminal's status still leaves, the order's state does not.
      await terminal?.reply("approved");
      server.silent = true;
      // The warning has to show while the agent is merely silent, so it is awaited before the
      // agent goes away altogether.
      await page.getByText("Check whether it asks for the card").waitFor();
      server.goAway();
    } else {
      server.goAway();
      await first.close();
      // A new page in the same browser profile keeps what the first one stored. The order is not
      // on the screen any more and has to be found again under Orders.
      page = await app.open("/", first.context());
      for (const name of ["Orders", /^#1/, /^Pay.*35/, "Card"]) await press(page, name);
      await page.getByText("Check whether it asks for the card").waitFor();
      await terminal?.reply("approved");
    }
    await page.getByPlaceholder("Slip reference").fill("T-77");
    await press(page, /^Record card.*35/);
    await page.getByText("paid and sent to the kitchen").waitFor();
    // Brings till-2 whatever the first agent booked, after the slip was recorded. The order must
    // still have one payment, and 3500 paid rather than 7000.
    spare.store.append(server.store.log);
    const [order] = Object.values(spare.store.state().orders);
    expect(order).toMatchObject({ status: "closed", paid: 3500, payments: [{ method: "card" }] });
  },
);
