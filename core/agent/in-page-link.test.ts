import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { compareTickets, type KitchenTicket } from "../orders/kitchen-ticket.ts";
import { Projector } from "../orders/projector.ts";
import type { AgentMessage } from "../protocol/messages.ts";
import { applyPatch } from "../protocol/state-patch.ts";
import { till } from "../testing/till.ts";
import { type InPageOptions, inPageLink } from "./in-page-link.ts";
import { StatePublisher } from "./state-publisher.ts";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function linked(options: Partial<InPageOptions> = {}) {
  const t = till();
  const heard: AgentMessage[] = [];
  const server = inPageLink(t.agent, { status: () => ({ outbox: 0 }), ...options });
  server.link.onmessage = (message) => heard.push(message);
  server.open();
  const send = (name: string, args: unknown = {}) =>
    server.link.send(Object({ t: "cmd", rid: name, name, args }));
  return { t, heard, server, send };
}

it("answers each command, then sends what changed in one patch", async () => {
  const { t, heard, send, server } = linked({ tables: [{ handlers: { plan: () => null } }] });
  send("plan");
  expect(heard.splice(0)).toMatchObject([
    { t: "hello", rev: 0 },
    { t: "ack", result: null },
  ]);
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
  t.open();
  server.link.close();
  await vi.advanceTimersByTimeAsync(40);
  const states = heard.flatMap((message) =>
    message.t === "hello" || message.t === "state" ? [message.state] : [],
  );
  expect(states.map((state) => Object.keys(state?.orders ?? {}).length)).toEqual([0, 1]);
});

it("patches add up to the state, through sends, bumps, merges and prints", () => {
  const t = till();
  const publisher = new StatePublisher(t.agent.projector);
  const { orders: _, tickets: __, ...fields } = publisher.state();
  const held = {
    revision: 0,
    orders: new Map(),
    tickets: new Map<string, KitchenTicket>(),
    fields: new Map<string, unknown>(Object.entries(fields)),
  };
  function step<T>(work: () => T): T {
    const result = work();
    const patch = publisher.takePatch();
    expect(patch && applyPatch(held, patch)).toBe(true);
    expect(Object.keys(patch?.orders ?? {}).length).toBeLessThan(3);
    const tickets = [...held.tickets.values()].sort(compareTickets);
    expect({ ...Object.fromEntries(held.fields), orders: Object.fromEntries(held.orders), tickets }).toEqual(
      t.state,
    );
    return result;
  }

  const [order_id = "", from_order_id] = ["1", "2", "3"].map((table) => {
    const id = step(() => t.open({ channel: "table", table }, "BURGER"));
    step(() => t.run("sendOrder", { order_id: id }));
    return id;
  });
  const { ticket_id = "", station = "" } = t.state.tickets[0] ?? {};
  step(() =>
    t.record([
      { type: "TicketPrinted", v: 1, data: { order_id, ticket_id, printer: "grill", by_takeover: false } },
    ]),
  );
  step(() => t.run("bumpTicket", { order_id, ticket_id, station }));
  step(() => t.run("mergeTables", { order_id, from_order_id }));
  expect(publisher.takePatch()).toBeUndefined();
});
