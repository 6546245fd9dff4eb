/*
 * Follows orders from sending to collection on a test till, and checks which stations still have
 * work after each command. The cases cover held courses, tickets bumped or recalled along a route,
 * and marking items sold out. The order of calls matters: food has to be sent before a course can
 * be fired, a ticket bumped or an order marked ready.
 */
import { expect, it } from "vitest";
import { testCatalog } from "../testing/catalog.ts";
import { type TestTill, till } from "../testing/till.ts";

/**
 * Lists a station once for each unbumped ticket, sorted so that exact comparisons don't depend on
 * ticket order.
 */
const openStations = (t: TestTill) =>
  t.state.tickets.flatMap(({ bumped, station }) => (bumped ? [] : station)).sort();

it("holds whole courses after the first until they are fired", () => {
  const t = till();
  const order_id = t.open({}, "COLA");
  t.add(order_id, "BURGER", { course: 2 });
  // Of the three courses asked for only 2 is held: 1 is the first course, and 2.5 is not a whole
  // number.
  expect(t.run("sendOrder", { order_id, hold_courses: [1, 2, 2.5] })[0]?.data).toMatchObject({
    hold_courses: [2],
  });
  // Held items count as sent, so a second send finds nothing new; fireCourse is what releases
  // them.
  expect(() => t.run("sendOrder", { order_id })).toThrow("Nothing new to send");
  expect(openStations(t)).not.toContain("grill");
  t.run("fireCourse", { order_id, course: 2 });
  expect(openStations(t)).toContain("grill");
  expect(() => t.run("fireCourse", { order_id, course: 2 })).toThrow("No held items in course 2");
});

it("bumps a ticket's route, recalls, and marks the order ready and collected once", () => {
  const t = till();
  const order_id = t.open({}, "BURGER");
  t.add(order_id, "MARG", { line: { sku: "MARG", size: "M" } });
  expect(() => t.run("markOrderReady", { order_id })).toThrow("Order #1 has not gone to the kitchen");
  const send = t.run("sendOrder", { order_id })[0]?.id;
  // A ticket's id is the id of the send event plus the station. `complete` finishes the rest of
  // the route as well, so the oven closes along with "make".
  t.run("bumpTicket", { order_id, station: "make", ticket_id: `${send}:make`, complete: true });
  expect(openStations(t)).toContain("grill");
  expect(openStations(t)).not.toContain("oven");
  t.run("recallTicket", { order_id, station: "oven" });
  expect(openStations(t)).toContain("oven");

  t.run("markOrderReady", { order_id });
  expect(openStations(t)).toEqual([]);
  t.run("markOrderCollected", { order_id });
  // Repeating either step returns no events, so a second tap changes nothing.
  expect([...t.run("markOrderReady", { order_id }), ...t.run("markOrderCollected", { order_id })]).toEqual(
    [],
  );
});

it("leaves a later station its ticket while other food has yet to reach it, or is made there", () => {
  const routes: Record<string, string[]> = { MARG: ["make", "oven", "pack", "pass"], COLA: ["pack"] };
  const products = testCatalog().products.map((product) => ({
    ...product,
    stations: routes[product.sku] ?? ["grill", "pack"],
  }));
  const t = till({ products });
  const order_id = t.open({}, "BURGER");
  t.add(order_id, "MARG", { line: { sku: "MARG", size: "M" } });
  const send = t.run("sendOrder", { order_id })[0]?.id;
  const finish = (station: string) =>
    t.run("bumpTicket", { order_id, station, ticket_id: `${send}:${station}`, complete: true });
  finish("make");
  // Finishing MARG at "make" closes the oven, but "pack" stays open because the burger on the
  // grill has yet to get there.
  expect(openStations(t)).toEqual(["grill", "pack", "pass"]);
  finish("grill");
  expect(openStations(t)).toEqual([]);

  const mixed = t.open({}, "COLA");
  t.add(mixed, "MARG", { line: { sku: "MARG", size: "M" } });
  const [sent] = t.run("sendOrder", { order_id: mixed });
  t.run("bumpTicket", { order_id: mixed, station: "make", ticket_id: `${sent?.id}:make`, complete: true });
  // COLA is made at "pack" itself, so finishing MARG must not take that ticket away.
  expect(openStations(t)).toEqual(["pack", "pass"]);
});

it("marks only what the catalogue knows", () => {
  const t = till();
  // With only a code given, the command marks the item unavailable, with "stock" as the reason.
  expect(t.run("setAvailability", { code: "COLA" })[0]?.data).toEqual({
    code: "COLA",
    available: false,
    reason: "stock",
    by: "Ann",
  });
  // The prefix asks for an ingredient, and a product's code is not accepted behind it.
  expect(() => t.run("setAvailability", { code: "ing:COLA" })).toThrow(
    "Unknown product or ingredient ing:COLA",
  );
});

it.each(["closeOrder", "clearTable"] as const)("%s fires the courses that are still held", (command) => {
  const t = till();
  const order_id = t.open({ channel: "table", table: "4" }, "COLA");
  t.add(order_id, "BURGER", { course: 2 });
  t.run("sendOrder", { order_id, hold_courses: [2] });
  expect(() => t.run("fireCourse", { order_id, course: "abc" })).toThrow("Pick the course to fire");
  // The whole bill is paid first, while the burger is still held, so the command under test is
  // what releases it to the grill.
  t.run("addPayment", { order_id, method: "cash" });
  t.run(command, { order_id });
  expect(openStations(t)).toContain("grill");
});

it("sends more lines than one event holds", () => {
  const t = till();
  const lines = Array(501).fill({ sku: "COLA" });
  t.run("ingestAggregatorOrder", { source: "kiosk", ref: "K1", lines });
  // The order's id is made while ingesting, so it is read back from the state, where this is the
  // only order.
  const [order_id = ""] = Object.keys(t.state.orders);
  t.run("sendOrder", { order_id });
  expect(t.order(order_id).lines.filter(({ sent }) => sent)).toHaveLength(501);
});
