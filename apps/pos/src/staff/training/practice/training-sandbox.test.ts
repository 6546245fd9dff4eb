/*
 * Runs the sandbox on a test catalogue that requires clocking in, passed through `practiceCatalog`
 * first as a real start does. One test seeds it and reads the orders straight from its state. The
 * other sends commands over the link and checks both the reply and whether the real agent was
 * asked.
 */
import { expect, test, vi } from "vitest";
import type { AgentMessage } from "#core";
import { testCatalog } from "#core/testing";
import { practiceCatalog } from "./practice-seed.ts";
import { TrainingSandbox } from "./training-sandbox.ts";

function sandboxOf(forward = vi.fn()) {
  const catalog = practiceCatalog(testCatalog({ hq: { labour: { require_clock_in: true } } }));
  return new TrainingSandbox({ catalog, device: "till-1", store: "s", staff: () => "", forward });
}

test("the orders start has a paid order and an open one, though nobody is clocked in", () => {
  const sandbox = sandboxOf();
  const sample = sandbox.seed("orders");
  const orders = Object.values(sandbox.state().orders);
  expect(orders.map(({ id, status, lines }) => [id === sample, status, lines.length])).toEqual([
    [false, "closed", 1],
    [true, "open", 1],
  ]);
});

test.each([
  ["printReceipt", { ok: true, result: { printer: "none", training: true } }],
  ["openDrawer", { ok: true, result: { events: [{ sig: "training" }] } }],
  [
    "redeemVoucher",
    { error: "Not in training mode: this would reach real money or people outside this till." },
  ],
  ["faceIdentify", { error: 'Not in training mode: "faceIdentify"' }],
  ["constructor", { error: 'Not in training mode: "constructor"' }],
  ["checkPin", { ok: true, result: "real" }],
])("%s is answered at once, and only a PIN leaves the page", (name, ack) => {
  // Returns a plain value instead of a promise, and the reply is expected as soon as `send`
  // returns.
  const forward = vi.fn().mockReturnValue("real");
  const sandbox = sandboxOf(forward);
  sandbox.seed("cash");
  const heard: AgentMessage[] = [];
  sandbox.link.onmessage = (message) => heard.push(message);
  sandbox.link.send({
    t: "cmd",
    rid: "1",
    name,
    args: { reason: "no_sale", why: "Change", approved_by: "Max" },
  });
  // Only the listed fields are compared, so a reply may carry more. The "constructor" case shows
  // that a name inherited by each plain object is not taken for a handler.
  expect(heard).toMatchObject([ack]);
  expect(forward).toHaveBeenCalledTimes(name === "checkPin" ? 1 : 0);
});
