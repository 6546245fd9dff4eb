/*
 * Guards the memory of arrivals against dropping a ticket that is still open. Tickets reach the
 * store as agent messages, and the sent times follow them inside a root that the test disposes of.
 */
import { createRoot } from "solid-js";
import { expect, onTestFinished, test } from "vitest";
import { hourMs, type KitchenTicket } from "#core";
import { till } from "#core/testing";
import { handleAgentMessage } from "#frame/agent/agent-messages.ts";
import { createSentTimes } from "./sent-times.ts";

test("what is ordered ahead came in time, however many newer tickets have come since", () => {
  const store = till();
  const order_id = store.open({ promised_at: Date.now() + hourMs }, "BURGER");
  store.run("sendOrder", { order_id });
  const [ahead] = store.state.tickets;
  if (!ahead) throw new Error("No ticket");
  const show = (tickets: KitchenTicket[]) =>
    handleAgentMessage({ t: "state", state: { ...store.state, tickets } });
  const newer = Array.from({ length: 600 }, (_, i) => ({
    ...ahead,
    ticket_id: `${i}:grill`,
    created_at: Date.now(),
  }));

  show([ahead]);
  const { wasHeldUp } = createRoot((dispose) => {
    onTestFinished(dispose);
    return createSentTimes();
  });
  // Both counts are above the 500 bumped tickets that are remembered. Were `ahead` forgotten at
  // 599, the next message would treat it as newly arrived.
  for (const count of [599, 600]) show([ahead, ...newer.slice(0, count)]);
  expect([ahead, ...newer].filter(wasHeldUp)).toEqual([]);
});
