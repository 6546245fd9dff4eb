import { expect, test } from "vitest";
import { readBuild } from "./read-build.ts";

test.each([
  [
    "L THIN | ½ Margherita ½ Hawaiian | +OLV | -ONI | 2x +Extra cheese",
    1,
    "L THIN · ½ Margherita ½ Hawaiian",
    ["added + OLV", "removed − ONI", "added + 2× Extra cheese"],
  ],
  ["Burger |  | no Onion -rings | Rare", 3, "3× Burger · Rare", ["removed no Onion -rings"]],
  ["Regina | +OLV −ONI | 2X-Ham", 1, "Regina", ["added + OLV", "removed − ONI", "removed − 2× Ham"]],
  ["No Bake Cheesecake | +Chips - large", 1, "No Bake Cheesecake", ["added + Chips - large"]],
  [
    "Meal | No pickles | +No Bake Cheesecake",
    1,
    "Meal",
    ["removed No pickles", "added + No Bake Cheesecake"],
  ],
  ["Crêpe | 2x Sans sucre", 1, "Crêpe", ["removed 2x Sans sucre"]],
  ["समोसा | प्याज़ नहीं | +नमकीन", 1, "समोसा", ["removed प्याज़ नहीं", "added + नमकीन"]],
])("%s", (build, qty, main, chips) => {
  const item = readBuild(build, qty);
  expect([item.main, item.chips.map(({ kind, text }) => `${kind} ${text}`)]).toEqual([main, chips]);
});

test("a pizza's name is no change, whatever it says", () => {
  const build = "L THIN | Senza Mozzarella | Senza olive";
  const item = { main: "L THIN · Senza Mozzarella", chips: [{ kind: "removed", text: "Senza olive" }] };
  expect(readBuild(build, 1, "pizza")).toEqual(item);
});
