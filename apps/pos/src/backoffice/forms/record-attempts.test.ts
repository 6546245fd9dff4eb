/*
 * Checks with random forms that stock comes out right when answers to earlier attempts were lost.
 * Each case drives two fresh test tills: one gets up to three lost attempts, booked or never
 * arrived, and then the last form, while the other gets the last form alone. Both must end with
 * the same quantities and average costs. The attempts object is made anew for each case, because
 * the record id and the list of lost attempts live in it.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import type { ArgsOf } from "#core";
import { type TestTill, till } from "#core/testing";
import { createRecordAttempts } from "./record-attempts.ts";

type FormCommand = "receiveStock" | "returnStock" | "recordWaste" | "transferStock" | "moveStock";

const places = ["main", "bar"];
const inventory = { locations: [{ id: "bar", name: "Bar" }] };

/**
 * Zero is in the range on purpose of the rule under test: a line at 0 counts as gone from the
 * form, so what an earlier attempt booked for it must be taken back.
 */
const qty = fc.nat({ max: 3 });
const item = { code: fc.constantFrom("BUN", "CAN", "HAM"), qty };
const location = fc.constantFrom(...places);
/**
 * Up to four lines are drawn from three codes, so one code can stand twice in the same form.
 */
const listOf = <T>(line: fc.Arbitrary<T>) => fc.array(line, { minLength: 1, maxLength: 4 });
const product = {
  sku: fc.constantFrom("MARG", "HAWAII"),
  size: fc.constantFrom("M", "L"),
  qty,
  reason: fc.constant("dropped" as const),
};

/** All that may change in a form between two presses. */
const forms: { [Name in FormCommand]: fc.Arbitrary<ArgsOf<Name>> } = {
  receiveStock: fc.record({
    location,
    invoice: fc.constantFrom("I-1", "I-2"),
    lines: listOf(fc.record({ ...item, price: fc.constantFrom(500, 900), rejected: qty })),
  }),
  returnStock: fc.record({
    location,
    supplier: fc.constantFrom("s1", "s2"),
    lines: listOf(fc.record(item)),
  }),
  recordWaste: fc.record({
    location,
    lines: listOf(
      fc.oneof(fc.record({ ...item, reason: fc.constant("burnt" as const) }), fc.record(product)),
    ),
  }),
  transferStock: fc.record({
    location,
    direction: fc.constant("out" as const),
    other_store: fc.constantFrom("s2", "s3"),
    lines: listOf(fc.record(item)),
  }),
  moveStock: fc
    .shuffledSubarray(places, { minLength: 2 })
    .chain(([from = "", to = ""]) =>
      fc.record({ from: fc.constant(from), to: fc.constant(to), lines: listOf(fc.record(item)) }),
    ),
};

/** What lies where, and what it cost. */
function books({ state }: TestTill) {
  // An item without locs reads as [0, 0], so a till that has rows by place and one that has none
  // compare as equal when nothing lies there.
  return state.stock?.rows.map(({ code, avg_cost, locs }) => ({
    code,
    avg_cost,
    on_hand: locs?.map((row) => row.on_hand) ?? places.map(() => 0),
  }));
}

/**
 * A throw and an empty result both count as a refusal, which is an ordinary outcome for random
 * forms.
 */
function accepts(shop: TestTill, name: FormCommand, args: object): boolean {
  try {
    return shop.run(name, { ...args }).length > 0;
  } catch {
    return false;
  }
}

function holdsWhatWasSentLast<Name extends FormCommand>(name: Name, contents: fc.Arbitrary<ArgsOf<Name>>) {
  const lostAttempts = fc.array(fc.record({ args: contents, arrived: fc.boolean() }), { maxLength: 3 });
  fc.assert(
    fc.property(lostAttempts, contents, (lost, last) => {
      const [shop, control] = [till({ inventory }), till({ inventory })];
      const attempts = createRecordAttempts();
      for (const { args, arrived } of lost) {
        const sent = attempts.withRecord(name, args);
        // An attempt that never arrived is not run on the till but still counts as lost. One that
        // arrived and was refused is not passed to lose, as it booked nothing that could need
        // taking back.
        if (!arrived || accepts(shop, name, sent)) attempts.lose(name, sent);
      }
      // Nothing was settled in between, so this goes under the same record id as the lost
      // attempts, along with the items to withdraw. The control till gets the bare form.
      accepts(shop, name, attempts.withRecord(name, last));
      accepts(control, name, last);
      expect(books(shop)).toEqual(books(control));
    }),
  );
}

test("whatever was booked under lost answers, the books hold what the form showed last", () => {
  holdsWhatWasSentLast("receiveStock", forms.receiveStock);
  holdsWhatWasSentLast("returnStock", forms.returnStock);
  holdsWhatWasSentLast("recordWaste", forms.recordWaste);
  holdsWhatWasSentLast("transferStock", forms.transferStock);
  holdsWhatWasSentLast("moveStock", forms.moveStock);
});
