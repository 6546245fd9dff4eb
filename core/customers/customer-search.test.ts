/*
 * Checks how typed text finds customer cards, how local and cloud results join, and how a search
 * follows typing. A plain scan of the cards answers the fixed examples and then serves as the
 * yardstick for the index. Fake timers drive the batched filing and the debounce.
 */
import fc from "fast-check";
import { expect, it, vi } from "vitest";
import { defaultRegion, setRegionSource } from "../formats/region.ts";
import { CardIndex } from "./card-index.ts";
import {
  type CustomerCard,
  localCardSearch,
  mergeSearchResults,
  parseCustomerQuery,
} from "./customer-search.ts";
import { debouncedSearch } from "./debounced-search.ts";
import { filingBatch } from "./recency-index.ts";

const cards: CustomerCard[] = [
  { id: "john", name: "John Smith", phone: "+27825550199" },
  { id: "anna", name: "Anna Jo Smit", phone: "+27710825000", last_visit: 9 },
  { id: "zoe", name: "Zoe", phone: "+447700900123" },
  { id: "ahmad", name: "أَحْمَد علي", phone: "+971501234567" },
  { id: "priya", name: "प्रिया शर्मा", phone: "+919876543210" },
];
const found = (text: string) => localCardSearch(cards, text).map((card) => card.id);

// The order of ids is the ranking: "0825" begins John's 0825550199 but sits inside Anna's
// 0710825000. Neither form begins with "825", so Anna's last_visit of 9 puts her first. "08" and
// "J" are below the minimum of three digits or two letters.
it.each([
  ["08", []],
  ["J", []],
  ["0825", ["john", "anna"]],
  ["٠٨٢٥٥", ["john"]],
  ["+27 82 555 0199", ["john"]],
  ["825", ["anna", "john"]],
  ["jo sm", ["john", "anna"]],
  ["smith john 12", ["john"]],
  ["Zoë", ["zoe"]],
  ["احمد", ["ahmad"]],
  ["शर्", ["priya"]],
])("finds by %j", (text, ids) => expect(found(text)).toEqual(ids));

it("finds a number as it is said in the store's country", () => {
  setRegionSource(() => ({ ...defaultRegion, country: "GB" }));
  expect(found("07700 900")).toEqual(["zoe"]);
});

it("gives from the index what reading every card gives, also after changes and half filed", () => {
  vi.useFakeTimers();
  // They fill the first batch but for three places.
  const newest = Array.from({ length: filingBatch - 3 }, (_, n) => ({
    id: `${n}`,
    phone: "",
    last_visit: 9,
  }));
  const text = (characters: string, maxLength: number) =>
    fc.string({ unit: fc.constantFrom(...characters), maxLength });
  // So few characters and visit times make repeated ids, ties and real matches frequent.
  const card = fc.record({
    id: text("xyz", 2),
    name: text("aab ", 12),
    phone: text("027", 9).map((digits) => `+27${digits.padEnd(9, "0")}`),
    last_visit: fc.nat(3),
  });
  fc.assert(
    fc.property(
      fc.array(card),
      fc.array(card),
      fc.oneof(text("aab ", 8), text("027", 8)),
      (held, changes, typed) => {
        const index = new CardIndex([...newest, ...held]);
        for (const change of changes) index.put(change);
        const all = [...new Map([...held, ...changes].map((each) => [each.id, each])).values()];
        const query = parseCustomerQuery(typed);
        const search = () => (query ? index.search(query, 3) : []);
        // Compared while cards may still wait to be filed, and again once the timers have run.
        expect(search()).toEqual(localCardSearch(all, typed, 3));
        vi.runAllTimers();
        expect(search()).toEqual(localCardSearch(all, typed, 3));
      },
    ),
    { numRuns: 500 },
  );
});

it("fills up with the cloud's cards, and enriches local ones also when the list is full", () => {
  const card = (id: string, rest: Partial<CustomerCard> = {}) => ({ id, phone: id, ...rest });
  const cloud = [card("b"), card("c"), card("a", { phone: "***", name: "Al", visits: 4, last_visit: 1 })];
  // Card a keeps its own phone, not the masked one, and the later visit, 5 over 1; c is cut by the
  // limit.
  expect(mergeSearchResults([card("a", { last_visit: 5 })], cloud, 2)).toStrictEqual([
    card("a", { name: "Al", visits: 4, last_visit: 5 }),
    card("b"),
  ]);
});

it("delivers only the answer to the latest text typed", async () => {
  vi.useFakeTimers();
  const signals = new Map<string, AbortSignal>();
  const deliver = vi.fn();
  const search = debouncedSearch(async (text, signal) => {
    signals.set(text, signal);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    if (text === "fails") throw new Error("offline");
    return text.length;
  }, deliver);
  // With the delay of 300 ms, "m" is replaced 1 ms before its search starts, "ma" is aborted 100
  // ms into its own, and "main" answers after 1300 ms.
  for (const [text, pause] of [
    ["m", 299],
    ["ma", 400],
    ["main", 2000],
    ["fails", 2000],
    ["late", 400],
  ] as const) {
    search.push(text);
    await vi.advanceTimersByTimeAsync(pause);
  }
  // "late" is already being searched, and the stub resolves despite the abort, so its answer must
  // be dropped.
  search.cancel();
  // What an earlier test has left running may tick here for ever.
  await vi.advanceTimersByTimeAsync(2000);
  expect([signals.has("m"), signals.get("ma")?.aborted, deliver.mock.calls]).toEqual([
    false,
    true,
    [["main", 4]],
  ]);
});
