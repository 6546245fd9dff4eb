/*
 * Drives the link as a screen would and compares the messages that come back, in order. `linked`
 * joins a test till to a link and collects in `heard` what the screen is told. Fake timers hold
 * back the delayed pushes, so a test decides when changes go out. One test follows patches and
 * their revisions, the other whole states and closing.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { Projector } from "../orders/projector.ts";
import type { AgentMessage } from "../protocol/messages.ts";
import { till } from "../testing/till.ts";
import { type InPageOptions, inPageLink } from "./in-page-link.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function linked(options: Partial<InPageOptions> = {}) {
  const t = till();
  const heard: AgentMessage[] = [];
  const server = inPageLink(t.agent, { status: () => ({ outbox: 0 }), ...options });
  // Set before `open`, or the first `hello` would go unheard.
  server.link.onmessage = (message) => heard.push(message);
  server.open();
  // `Object` returns the same object but typed loosely, so arguments like null get past the
  // compiler. The name doubles as `rid`.
  const send = (name: string, args: unknown = {}) =>
    server.link.send(Object({ t: "cmd", rid: name, name, args }));
  return { t, heard, server, send };
}

it("answers each command, then sends what changed in one patch", async () => {
  const { t, heard, send, server } = linked({ tables: [{ handlers: { plan: () => null } }] });
  send("plan");
  // No time has passed, so the `ack` came within the call itself. `splice(0)` empties the list for
  // the next comparison.
  expect(heard.splice(0)).toMatchObject([
    { t: "hello", rev: 0 },
    { t: "ack", result: null },
  ]);
  // Null arguments are taken as an empty record. Both orders fall within the 40 ms and so share
  // one patch.
  send("openOrder", null);
  send("openOrder");
  send("constructor");
  await vi.advanceTimersByTimeAsync(40);
  expect(heard.splice(0)).toMatchObject([
    { ok: true },
    { ok: true },
    { ok: false, error: "Unknown command constructor" },
    { t: "patch", base: 0, rev: 1, orders: t.state.orders },
    { t: "status" },
  ]);

  // A new projector needs a new publisher, which `hello` makes. The revision carries on at 1, and
  // the next patch builds on it.
  t.agent.projector = new Projector(t.agent.catalog);
  server.hello();
  t.run("openDay");
  await vi.advanceTimersByTimeAsync(40);
  expect(heard).toMatchObject([{ t: "hello", rev: 1 }, { t: "patch", base: 1 }, { t: "status" }]);
});

it("sends whole states that never change afterwards, and nothing once closed", async () => {
  const { t, heard, server } = linked({ wholeStates: true });
  t.open();
  await vi.advanceTimersByTimeAsync(40);
  // This change is still waiting for its push when the link closes, so it must never be heard.
  t.open();
  server.link.close();
  await vi.advanceTimersByTimeAsync(40);
  const states = heard.flatMap((message) =>
    message.t === "hello" || message.t === "state" ? [message.state] : [],
  );
  // The `hello` still shows 0 orders although one was opened later. A state shared with the till
  // would have grown.
  expect(states.map((state) => Object.keys(state?.orders ?? {}).length)).toEqual([0, 1]);
});
