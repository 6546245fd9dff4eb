// Whoever counts a shelf, and however often, what is missing from it is found once.
import fc from "fast-check";
import { expect, test } from "vitest";
import { testCatalog } from "../../testing/catalog.ts";
import { till } from "../../testing/till.ts";

const containerGrams = 350;
const ingredients = testCatalog().ingredients.map((item) =>
  item.code === "MILK" ? { ...item, weigh: { container_g: containerGrams } } : item,
);

const step = fc.oneof(
  fc.constantFrom("sell", "deliver", "steal", "look"),
  // The same form again is one whose answer was lost.
  fc.record({ form: fc.constantFrom("a", "b", "c", "d"), scale: fc.boolean() }),
);

test("the differences of two people who count one shelf add up to what is missing", () => {
  fc.assert(
    fc.property(fc.array(step, { maxLength: 25 }), (steps) => {
      const shop = till({ ingredients });
      let shelf = 10_000;
      let stolen = 0;
      // What a look at the shelf found stands on both screens, in the draft that they share.
      const look = () => ({ code: "MILK", qty: shelf, at: shop.now++, reason: "Not known" });
      let seen = look();
      const submit = (count_id: string, scale = false) => {
        const readings = scale ? [seen.qty + containerGrams] : undefined;
        shop.run("submitCount", { count_id, approved_by: "Max", lines: [{ ...seen, readings }] });
      };
      submit("opening");
      for (const each of steps) {
        if (typeof each === "object") submit(each.form, each.scale);
        else if (each === "look") seen = look();
        else if (each === "sell") {
          shop.open({}, "COFFEE");
          shelf -= 100;
        } else if (each === "deliver") {
          shop.run("receiveStock", { lines: [{ code: "MILK", qty: 1000 }] });
          shelf += 1000;
        } else {
          shelf -= 7;
          stolen += 7;
          shop.now += 1000;
        }
      }
      seen = look();
      submit("last");

      const { stock } = shop.agent.projector;
      const found = stock.allCounts().flatMap(({ lines }) => lines.map(({ variance }) => variance ?? 0));
      expect(found.reduce((sum, variance) => sum + variance)).toBeCloseTo(-stolen);
      expect(stock.onHand("MILK")).toBe(shelf);
    }),
    { numRuns: 200 },
  );
});
