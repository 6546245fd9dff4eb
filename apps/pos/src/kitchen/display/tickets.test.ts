// The rules of the display that need no screen: columns, their tickets, and what those say.
import { expect, test } from "vitest";
import { dayMs, hourMs, type KitchenTicket, type TicketTiming } from "#core";
import { testCatalog } from "#core/testing";
import { allDayCounts } from "./all-day-counts.ts";
import { screenPromptFilter } from "./screen-prompts.ts";
import { byUrgency, orderKitchenStations, splitStationTickets } from "./stations.ts";
import { sumEqualLines } from "./sum-equal-lines.ts";
import { dueText, fireHint, tapText, ticketState, waitTextsOf } from "./ticket-texts.ts";
import { toldApart } from "./told-apart.ts";

/**
 * The build doubles as the line's id, so lines of one build share their id.
 */
const line = (build: string, qty = 1, voided = false) => ({ line_id: build, build, qty, voided });
/**
 * Upper case shows in an expected text that a station's name was put there, not its code.
 */
const nameOf = (code: string) => code.toUpperCase();
const idsOf = (tickets: KitchenTicket[]) => tickets.map(({ ticket_id }) => ticket_id).join("");
/**
 * Made from local date parts, since the texts below give the time of the local clock. It is a
 * Monday, so one day later reads "Tue".
 */
const halfPastSeven = new Date(2024, 2, 4, 19, 30).getTime();

/**
 * By default a ticket stands at the oven, waits for nothing and has no next station. The given
 * fields are spread last, so even an explicit undefined replaces what stands before it.
 */
function ticket(rest: Partial<KitchenTicket> = {}): KitchenTicket {
  const order = { order_id: "A", number: 1, label: "#1", channel: "counter", service: "collection" } as const;
  return { ...order, ticket_id: "t", station: "oven", lines: [], created_at: 0, bumped: false, ...rest };
}

test("stations stand in the kitchen's order, unknown ones last", () => {
  const state = { tickets: [ticket({ station: "patio" }), ticket({ station: "pass" })] };
  const order = (...stations: string[]) => orderKitchenStations({ stations }, testCatalog(), state);
  // Known stations are put in the kitchen's order, whatever order they were asked in. The unknown
  // z and a keep the order they were asked in.
  expect(order("z", "pass", "a", "grill")).toEqual(["grill", "pass", "z", "a"]);
  // With no stations asked for, those that have tickets count too: the patio is listed, at the
  // end, and the pass, which also has a ticket, appears once.
  expect(order()).toEqual(["make", "oven", "grill", "pass", "patio"]);
  // None of these is on the menu any more.
  expect(order("z", "a")).toEqual(order());
});

test("a waiting ticket is listed when asked for or partly here; the earlier due comes first", () => {
  // The last two must appear in no list: one is bumped, the other stands at another station. Both
  // keep the default id, so a "t" in a result would give them away.
  const tickets = [
    ticket({ ticket_id: "a", created_at: 1 }),
    ticket({ ticket_id: "b", created_at: 2 }),
    ticket({ ticket_id: "c", waiting_for: ["make"], ready: 0 }),
    ticket({ ticket_id: "d", waiting_for: ["make"], ready: 1 }),
    ticket({ bumped: true }),
    ticket({ station: "make" }),
  ];
  // With false, a waiting ticket is upcoming only once something of it is here: d has one line
  // ready, c has none. With true, both are listed.
  const { live, upcoming } = splitStationTickets({ tickets }, "oven", false);
  expect([live, upcoming, splitStationTickets({ tickets }, "oven", true).upcoming].map(idsOf)).toEqual([
    "ab",
    "d",
    "cd",
  ]);
  // The due time is the negated creation time, -2 for b and -1 for a, so b can come first only if
  // the given function decides and not the creation time.
  expect(idsOf(byUrgency(live, ({ created_at }) => -created_at))).toBe("ba");
});

test("equal lines of a ticket are one with their sum", () => {
  // These lines of beer differ in quantity and in being voided, but not in their id, so the id
  // alone cannot decide what is summed.
  const lines = [line("Beer"), line("Soup"), line("Beer", 2), line("Beer", 1, true), line("Beer")];
  const noted = { ...line("Beer"), note: "No foam" };
  const rows = sumEqualLines([...lines, noted]).map(({ qty, build, note, voided }) => [
    qty,
    build,
    note,
    voided,
  ]);
  // The four beers are 1 + 2 + 1. The voided one and the one with a note each keep a row of their
  // own, and rows stand in the order in which their first line came.
  expect(rows).toEqual([
    [4, "Beer", undefined, false],
    [1, "Soup", undefined, false],
    [1, "Beer", undefined, true],
    [1, "Beer", "No foam", false],
  ]);
});

test("all-day counts leave out what must not be made", () => {
  // The two Reginas differ by an added topping and stand on separate tickets, yet count as one
  // item.
  const counts = allDayCounts(null, [
    ticket({ lines: [line("Chips"), line("L THIN | Regina | +OLV"), line("Chips", 5, true)] }),
    ticket({ lines: [line("L THIN | Regina", 2)] }),
    ticket({ lines: [line("Wings", 9)], ext_status: "cancelled" }),
  ]);
  // Regina is 1 + 2 = 3 and comes before the single Chips, though Chips was met first. The five
  // voided Chips and the nine Wings of the cancelled ticket are left out.
  expect(counts).toEqual([
    { item: "L THIN · Regina", count: 3 },
    { item: "Chips", count: 1 },
  ]);
});

// Brackets mark the runs that tell. "(6 pieces)" stays whole because a number is matched with the
// word after it, and "Red curry" because a word of up to three letters is matched with the next.
// "No rice" is marked for its dot, though the first difference is already at "tofu".
test.each([
  [
    ["Snails in butter (6 pieces)", "Snails in butter (12 pieces)", "Soup"],
    ["[Snails] in butter[ (6 pieces)]", "[Snails] in butter[ (12 pieces)]", "[Soup]"],
  ],
  [
    ["Green curry with tofu · No rice", "Green curry with prawns · Mild", "Red curry with tofu"],
    ["[Green] curry with[ tofu · No rice]", "[Green] curry with[ prawns · Mild]", "[Red curry] with tofu"],
  ],
])("of %j, what tells them apart is kept", (names, expected) => {
  // The list holds the name itself too, which finds no difference and so marks nothing more than
  // the first word.
  const marked = names.map((name) =>
    toldApart(name, names)
      .map(({ text, tells }) => (tells ? `[${text}]` : text))
      .join(""),
  );
  expect(marked).toEqual(expected);
});

// Both limits belong to the calmer state: exactly five minutes is still fresh, exactly ten still a
// warning. A negative age, of a ticket dated ahead of the clock, is fresh.
test.each([
  [-4000, "fresh"],
  [300_000, "fresh"],
  [300_001, "warn"],
  [600_000, "warn"],
  [600_001, "old"],
])("a ticket %d ms old", (ageMs, expected) => {
  expect(ticketState("now", ageMs)).toBe(expected);
  // The stage is looked at first, so a ticket for later never turns old.
  expect(ticketState("later", ageMs)).toBe("upcoming");
});

// The rows follow the order of the checks: cancelled wins over waiting, and waiting over the next
// station. A screen that completes tickets names no next station even where there is one.
test.each<[Partial<KitchenTicket>, "advance" | "complete", string]>([
  [{ next: ["a", "b"], promised_at: halfPastSeven }, "advance", "Tap to send to A and B · due 19:30"],
  [{ next: ["a"] }, "complete", "Tap when done"],
  [{ waiting_for: ["a"] }, "advance", "Not here yet"],
  [{ waiting_for: ["a"], ext_status: "cancelled" }, "advance", "Tap to clear"],
])("the foot of %j", (fields, bump, text) => {
  // Without a promised time the second text is undefined, which join writes as nothing, and trim
  // takes away the space left over. The clock stands an hour before the promise, on the same day,
  // so no weekday is written.
  const foot = [tapText(ticket(fields), bump, nameOf), dueText(ticket(fields), halfPastSeven - hourMs)];
  expect(foot.join(" ").trim()).toBe(text);
});

test("hints: what it waits for, and when to start it", () => {
  // The 2 in the expected text is the number of lines that are not voided, not that of the
  // stations waited for.
  const waiting = ticket({ waiting_for: ["a", "b"], ready: 1, lines: [line("x"), line("y")] });
  expect(waitTextsOf(waiting, nameOf)?.head).toBe("Waiting for A, B · 1 of 2 here");

  // Unchanged, these fields and this timing give "Fire now", so each case below shows what its own
  // change does. The promised time may be 1, as only its absence matters here.
  const hint = (fields: Partial<KitchenTicket>, timing: Partial<TicketTiming>) =>
    fireHint(
      ticket({ next: ["a"], promised_at: 1, ...fields }),
      { priority: 0, latest_start: 0, late: false, fire_now: true, ...timing },
      halfPastSeven - hourMs,
    )?.text;
  expect(hint({}, { fire_now: false, hold_until: halfPastSeven })).toBe("Hold until 19:30");
  // A later day less than six days ahead gets its weekday and no date.
  expect(hint({}, { fire_now: false, hold_until: halfPastSeven + dayMs })).toBe("Hold until Tue 19:30");
  expect(hint({}, { late: true })).toBe("Fire now · running late");
  const held = { fire_now: false, hold_until: halfPastSeven };
  // The last station has nobody to time its work for, so even a set hold gives no hint.
  expect(hint({ next: undefined }, held)).toBeUndefined();
  expect(hint({ ext_status: "cancelled" }, {})).toBeUndefined();
  // Each of these takes away one condition for firing, while the timing still says to fire.
  for (const fields of [{ promised_at: undefined }, { next: undefined }, { waiting_for: ["a"] }]) {
    expect(hint(fields, {})).toBeUndefined();
  }
});

test("a screen with stock locations shows their prompts, any other all that is to be made", () => {
  const inventory = { station_locations: { make: "line" }, device_locations: { "kds-1": "fridge" } };
  const prompts = [
    { kind: "move", location: "line" },
    { kind: "move", location: "fridge" },
    { kind: "make", location: "store" },
  ] as const;
  // The station brings "line" and the device brings "fridge", so the prompts of both places show,
  // whatever their kind.
  expect(prompts.map(screenPromptFilter(inventory, ["make"], "kds-1"))).toEqual([true, true, false]);
  // Neither this station nor this device has a location, so the kind decides: "make" is shown even
  // for the store, and moves are not.
  expect(prompts.map(screenPromptFilter(inventory, ["oven"], "kds-2"))).toEqual([false, false, true]);
});
