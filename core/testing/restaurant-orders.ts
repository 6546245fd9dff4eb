// The life of one order in the generated restaurant. It pauses at each `yield`, so that orders overlap.
import type { StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import { dayMs } from "../formats/days.ts";
import { buildItem } from "../menu/build-item.ts";
import type { LineInput } from "../menu/line-item.ts";
import { lineValue } from "../orders/order-lines.ts";
import { sumBy } from "../values/numbers.ts";
import { testCatalog } from "./catalog.ts";
import { testOpening } from "./events.ts";
import { type Scene, tills } from "./restaurant-scene.ts";

const favourites: LineInput[] = [
  { sku: "MARG", size: "M" },
  { sku: "HAWAII", size: "L", base: "thin" },
  { sku: "BURGER", mods: [{ group: "extras", option: "ham" }] },
  { sku: "CHIPS", size: "L" },
  { sku: "COLA" },
  { sku: "COFFEE" },
  { sku: "MEAL", deal: { id: "MEAL", slots: [{ sku: "BURGER" }, { sku: "COLA" }] } },
];
const catalog = testCatalog();
/**
 * Built once as the module loads, so lines of different orders hold the very same item objects.
 */
const menu = favourites.map((input) => buildItem(catalog, input));

interface Visit extends Scene {
  order_id: string;
  till: string;
  /** Whether something happens that is rare on a calm day. */
  sometimes(): boolean;
  /** Whether something goes wrong that never does on a calm day. */
  slips(): boolean;
}

type Line = Payload<"LineAdded">;

/**
 * Nothing is recorded until the caller first advances the generator. The chosen story then draws
 * from the same `dice` as the other orders of the scene, so the order in which the caller advances
 * them decides who gets which throw.
 */
export function* orderStory(scene: Scene, number: number): Generator<void> {
  const { dice, troubled } = scene;
  // The spread copies `now` and `day` as they stand when the story begins, while `tables` and
  // `dice` stay shared with the scene. It takes own properties only, so `newId` and `record` must
  // not be methods of a class, and they must work without `this`, since the stories destructure
  // them.
  const visit: Visit = {
    ...scene,
    order_id: scene.newId(),
    till: dice.pick(tills),
    // `chance` throws a number below 1000: 0.25 holds for 0 to 249, 0.03 for 0 to 29.
    sometimes: () => dice.chance(troubled ? 0.25 : 0.03),
    // On a calm day the `&&` stops before the dice, so asking costs no throw there.
    slips: () => troubled && dice.chance(0.15),
  };
  // Repeats are weights. A calm day has three counter sales in five and one table meal; a troubled
  // day has two of each.
  const story = dice.pick([
    counterSale,
    counterSale,
    tableMeal,
    troubled ? tableMeal : counterSale,
    platformOrder,
  ]);
  yield* story(visit, number);
}

function* counterSale(visit: Visit, number: number): Generator<void> {
  const { record, order_id, till } = visit;
  record(till, "OrderOpened", testOpening(order_id, { number }));
  const lines = yield* ringUp(visit);
  // The void comes before payment and kitchen, so it is the last event of such an order.
  if (visit.sometimes()) {
    record(till, "OrderVoided", { order_id, reason: "Walked out", approved_by: "ann" });
    return;
  }
  yield* pay(visit, sumBy(lines, lineValue));
  yield* cook(visit, send(visit, lines), lines);
  record(till, "OrderClosed", { order_id });
}

function* tableMeal(visit: Visit, number: number): Generator<void> {
  const { record, dice, order_id, till, tables } = visit;
  // A slip seats the party at table 1, whoever sits there; otherwise the order's number keeps
  // tables apart.
  const table = String(visit.slips() ? 1 : number);
  const seating = {
    channel: "table",
    payment_flow: "pay_last",
    service: "eat_in",
    table,
    guests: 2,
  } as const;
  record(till, "OrderOpened", testOpening(order_id, { number, ...seating }));
  // From here until the `delete` at the end, the stories of other orders can pick this one for a
  // merge.
  tables.set(order_id, table);
  const starters = yield* ringUp(visit, { course: 1, seat: 1 });
  const mains = yield* ringUp(visit, { course: 2, seat: 2 });
  // All lines are sent at once with course 2 held, so only the starters are cooked on this
  // release. The mains wait for `CourseFired`, whose own id gives them separate tickets.
  yield* cook(visit, send(visit, [...starters, ...mains], [2]), starters);
  if (visit.sometimes())
    record(dice.pick(tills), "TableMoved", { order_id, from: table, to: "Patio", by: "ben" });
  yield* cook(visit, record(till, "CourseFired", { order_id, course: 2 }), mains);
  // Either of two throws will do, which makes about 28 in 100 on a troubled day: 1 - 0.85 × 0.85.
  if (visit.slips() || visit.slips()) {
    // The refund repeats this payment's id and amount, so the 5000 goes back in full. The real
    // bill is still paid below, under a new id.
    const money = { order_id, payment_id: visit.newId(), method: "cash", amount: 5000 } as const;
    record(till, "PaymentAdded", money);
    record(till, "PaymentRefunded", {
      ...money,
      refund_id: visit.newId(),
      reason: "Wrong table",
      approved_by: "ann",
    });
    yield;
  }
  if (visit.slips()) {
    const atTable = { method: "card", amount: 700, at_table: true } as const;
    // The id depends on the day alone, so two orders of one day that both come here record the
    // same `payment_id`.
    record(dice.pick(tills), "PaymentAdded", { order_id, payment_id: `tablepay:${visit.day}`, ...atTable });
  }
  while (visit.slips() || visit.slips()) {
    // This order is itself in `tables` by now, so there is something to pick from, and it may even
    // pick itself.
    const from_order_id = dice.pick([...tables.keys()]);
    record(dice.pick(tills), "TablesMerged", { order_id, from_order_id, seat_offset: 2, by: "ben" });
    yield;
  }
  yield* pay(visit, sumBy([...starters, ...mains], lineValue));
  // An order left open also stays in `tables`, where later merges can still find it.
  if (visit.slips()) return;
  record(till, "OrderClosed", { order_id });
  if (visit.slips()) record(dice.pick(tills), "OrderClosed", { order_id });
  tables.delete(order_id);
}

function* platformOrder(visit: Visit, number: number): Generator<void> {
  const { record, dice, order_id, till } = visit;
  const external = { source: "ubereats", ref: `U-${number}` };
  // On a calm day this is `false`, and spreading `false` adds no field. Otherwise the promised
  // time lies less than two days after the start of the story.
  const promised = visit.slips() && { promised_at: visit.now + dice.below(2 * dayMs) };
  const flow = { channel: "ubereats", payment_flow: "prepaid", external } as const;
  const opening = testOpening(order_id, { number, ...flow, ...promised });
  record(till, "OrderOpened", opening);
  // The same opening once more, with the same `order_id`, from a till that may or may not be the
  // first one.
  if (visit.slips()) record(dice.pick(tills), "OrderOpened", opening);
  const lines = yield* ringUp(visit);
  record(till, "AggregatorStatusSet", { order_id, source: "ubereats", status: "accepted" });
  yield* cook(visit, send(visit, lines), lines);
  if (visit.sometimes())
    record(till, "AggregatorStatusSet", { order_id, source: "ubereats", status: "cancelled" });
  else record(till, "OrderClosed", { order_id });
}

/** Returns the lines that were not voided again. */
function* ringUp(visit: Visit, place: Pick<Line, "course" | "seat"> = {}): Generator<void, Line[]> {
  const { record, dice, order_id, till } = visit;
  const lines: Line[] = [];
  // One to three lines: `below(3)` gives 0, 1 or 2.
  for (let left = 1 + dice.below(3); left > 0; left--) {
    const line = {
      order_id,
      line_id: visit.newId(),
      qty: 1 + dice.below(2),
      item: dice.pick(menu),
      ...place,
    };
    record(visit.slips() ? dice.pick(tills) : till, "LineAdded", line);
    yield;
    // The first line is never voided, so the caller gets at least one line to send. The `yield`
    // before this lets events of other orders fall between a line and its void.
    if (lines.length > 0 && visit.sometimes()) {
      record(till, "LineVoided", { order_id, line_id: line.line_id, reason: "Changed mind" });
    } else lines.push(line);
  }
  return lines;
}

function send(
  { record, order_id, till }: Visit,
  lines: readonly Line[],
  hold_courses?: number[],
): StoreEvent {
  const line_ids = lines.map(({ line_id }) => line_id);
  // Without held courses the key is left out altogether, rather than set to `undefined`.
  return record(till, "OrderSent", { order_id, line_ids, ...(hold_courses && { hold_courses }) });
}

function* cook(visit: Visit, release: StoreEvent, lines: readonly Line[]): Generator<void> {
  const { record, order_id } = visit;
  // A meal deal is routed by the items in its slots, any other item by its own stations.
  const routes = lines.flatMap(({ item }) => item.slots ?? [item]).flatMap(({ stations }) => stations);
  // The set visits each station once, in the order first met. "pass" comes last unless a line
  // already names it.
  for (const station of new Set([...routes, "pass"])) {
    yield;
    // Nobody taps it away.
    if (visit.slips()) continue;
    // The release is part of the ticket's id, so the starters and mains of one order have
    // different tickets at the same station.
    const bump = { order_id, station, by: "cal", ticket_id: `${release.id}:${station}` };
    record("kitchen", "TicketBumped", bump);
    if (visit.slips()) record("kitchen", "TicketRecalled", bump);
  }
}

function* pay(visit: Visit, bill: number): Generator<void> {
  const { record, dice, order_id, till, newId } = visit;
  // The discount comes off the payment too: a bill of 1800 is paid with 1300.
  const off = visit.sometimes() ? 500 : 0;
  if (off) {
    const discount = { discount_id: newId(), scope: "order", kind: "amount", reason: "promo" } as const;
    record(till, "DiscountApplied", { order_id, ...discount, value: off, by: "ben" });
  }
  // Card stands twice, so it is drawn two times in three.
  const method = dice.pick(["cash", "card", "card"] as const);
  const payment = { order_id, payment_id: newId(), method, amount: bill - off };
  record(till, "PaymentAdded", payment);
  // The repeat carries the same `payment_id`, as when two tills report one payment.
  if (visit.slips()) record(dice.pick(tills), "PaymentAdded", payment);
  yield;
  const { payment_id, amount } = payment;
  const signed = { order_id, payment_id, reason: "Mistake", by: "ben", approved_by: "ann" };
  // Throws again after each tip, so one payment may get several `TipEntered` events, of 1 to 2000
  // each.
  while (visit.sometimes())
    record(till, "TipEntered", { order_id, payment_id, tip: 1 + dice.below(2000), by: "ben" });
  while (visit.sometimes()) {
    const to = dice.pick(["cash", "card", "qr"] as const);
    record(till, "TenderCorrected", { ...signed, correction_id: newId(), from: method, to, amount });
  }
  if (visit.sometimes()) {
    const refund = { ...signed, refund_id: newId(), method, amount: 1000 };
    record(till, "PaymentRefunded", refund);
    // Both records share one `refund_id`, so they tell of a single refund.
    if (visit.slips()) record(dice.pick(tills), "PaymentRefunded", refund);
  }
}
