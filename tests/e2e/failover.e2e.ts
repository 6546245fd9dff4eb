// A sale is rung up on a tablet that found two agents, and the one it is bound to dies in the middle.
// The screen goes on at the other with the whole state, claims nothing that was not done, and repeats nothing.
import type { Page } from "playwright-core";
import { expect, test, vi } from "vitest";
import { FakeNativeApp } from "../../demo/native-app.ts";
import { CardTerminal } from "../../demo/peers/card-terminal.ts";
import type { StandInAgent } from "../../demo/store-agent.ts";
import { key, press } from "./cashier.ts";
import { useApp } from "./harness.ts";
import { announcementOf, nativeDevice } from "./native-device.ts";

const app = useApp({ probe: true });

function expectBoundTo(agent: StandInAgent, page: Page) {
  return vi.waitFor(async () => {
    const mirror = await page.evaluate(() => window.probe.store());
    expect(mirror).toMatchObject({ device: agent.device, state: agent.store.state() });
  }, 20_000);
}

async function chipsRungUp() {
  const server = await app.agent({ device: "server-1" });
  const spare = await app.agent({ device: "till-2", store: server.store });
  await server.run("openDay");
  for (const agent of [server, spare]) await agent.run("openShift", { float: 0 });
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
  server.handle("addLine", async () => {
    server.goAway();
    await spare.run("openOrder", { channel: "counter" });
    return {};
  });
  await press(page, /^Wings/);
  await page.getByText("Lost connection to this till").waitFor();
  await expectBoundTo(spare, page);
  expect(spare.commands("addLine")).toEqual([]);

  await server.start();
  await press(page, /^Wings/);
  await press(page, /^Pay.*110/);
  await press(page, /^Take cash/);
  await page.getByRole("dialog", { name: "Pay order" }).waitFor({ state: "detached" });
  await expectBoundTo(spare, page);
  expect(logged("LineAdded")).toMatchObject([{ device: "server-1" }, { device: "till-2" }]);
  expect(logged("PaymentAdded")).toMatchObject([{ device: "till-2", data: { amount: 11_000 } }]);
  expect(server.auths()).toHaveLength(1);
});

test("a payment that was booked as the cable was pulled shows on the other agent, and counts once", async () => {
  const { server, spare, page, logged } = await chipsRungUp();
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

test("a card that was on the dead agent's terminal is warned of, until its payment shows", async () => {
  const { server, spare, page } = await chipsRungUp();
  const terminal = new CardTerminal(server);
  for (const name of [/^Pay.*35/, "Card", /^Card.*35/]) await press(page, name);
  await key(page, "Cancel on terminal").waitFor();
  server.goAway();
  await expectBoundTo(spare, page);
  const warning = page.getByText("Check whether it asks for the card");
  await warning.waitFor();

  await terminal.reply("approved");
  await page.getByText("paid and sent to the kitchen").waitFor();
  expect(await warning.count()).toBe(0);
});
