/*
 * Feeds drafts of stock events to autoBackInStock and compares the marks that it lifts. The table
 * of cases shares one state, in which the book for cheese is negative and all potatoes lie in one
 * location. The helpers build the drafts, so that each case differs only in kind, amount,
 * direction or location.
 */
import { expect, test } from "vitest";
import { draftEvent, type EventDraft } from "../../events/envelope.ts";
import type { StockRow } from "../../stock/view/stock-view.ts";
import { testCatalog } from "../../testing/catalog.ts";
import { autoBackInStock } from "./back-in-stock.ts";

const by = "Ann";

function row(code: string, on_hand: number, rest?: Partial<StockRow>): StockRow {
  const flags = { low: false, essential: false, locked: false };
  return { code, name: code, unit: "g", on_hand, avg_cost: null, value: null, ...flags, ...rest };
}

/**
 * COLA carries a mark with the reason "other", so no delivery lifts it. The other marks have no
 * entry in avail_marks and count as marks for want of stock.
 */
const state = {
  unavailable: ["COLA", "HAWAII", "MARG", "STEAK", "ing:CHEESE", "ing:POTATO"],
  avail_marks: { COLA: { available: false, by, reason: "other", at: 0 } },
  stock: {
    rows: [
      row("DOUGH", 9000),
      row("CHEESE", -2000),
      row("POTATO", 100, { locs: [{ location: "store", on_hand: 100, below_par: false }] }),
    ],
    counts: [],
    essential_done_today: false,
    full_last_at: null,
    low: 0,
  },
};

const received = (code: string, qty: number) =>
  draftEvent("StockReceived", { receipt_id: "r", lines: [{ code, qty }], by });

const transferred = (direction: "in" | "out") =>
  draftEvent("StockTransferred", {
    transfer_id: "t",
    direction,
    other_store: "s",
    lines: [{ code: "POTATO", qty: 50 }],
    by,
  });

/**
 * Without a location the quantity replaces the whole level of the item; with one it replaces only
 * what that location held.
 */
function counted(qty: number, location?: string) {
  const lines = [{ code: "POTATO", qty, at: 0, location }];
  return draftEvent("StockCounted", { count_id: "c", kind: "full", lines, started_at: 0, by });
}

/**
 * Dough goes from 9000 to 0 while 500 of cheese comes in, so the cheese mark is lifted but MARG,
 * which needs both, stays off.
 */
const cheeseFromAllTheDough = draftEvent("BatchMade", {
  batch_id: "b",
  code: "CHEESE",
  batches: 1,
  yield: 500,
  actual: 500,
  location: "main",
  uses: [{ code: "DOUGH", qty: 9000, location: "main" }],
  by,
});

// A receipt of 100 cheese takes the book from -2000 to -1900, yet 100 counts as usable. For
// potatoes, a transfer of 50 makes 150, which is enough; a store count of 50 replaces the 100
// there and leaves 50, which is not.
test.each<[string, EventDraft, string[]]>([
  ["enough for a pizza, though the book stays negative", received("CHEESE", 100), ["MARG", "ing:CHEESE"]],
  ["enough for a burger only", received("CHEESE", 20), ["ing:CHEESE"]],
  ["too little for anything", received("CHEESE", 19), []],
  ["marked out for another reason", received("CAN", 240), []],
  ["a transfer in tops up what is there", transferred("in"), ["ing:POTATO"]],
  ["a transfer out", transferred("out"), []],
  ["a count of one location adds to the others", counted(50, "main"), ["ing:POTATO"]],
  ["a count replaces what its location held", counted(50, "store"), []],
  ["a batch that uses up something else", cheeseFromAllTheDough, ["ing:CHEESE"]],
])("%s", (_, draft, codes) => {
  expect(autoBackInStock(testCatalog(), state, [draft], by).map(({ data }) => data.code)).toEqual(codes);
});

test("a lifted mark names the first draft that could bring stock in", () => {
  const source = { type: "StockCounted", id: "c" };
  // The transfer out has no effect to report, so the count becomes the source although it is the
  // second draft.
  expect(autoBackInStock(testCatalog(), state, [transferred("out"), counted(150)], by)).toEqual([
    draftEvent("AvailabilitySet", {
      code: "ing:POTATO",
      available: true,
      by,
      reason: "stock_in",
      auto: true,
      source,
    }),
  ]);
});
