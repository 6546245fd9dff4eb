/*
 * Checks the arithmetic of a weighing, its warnings and its wording, the first two against one
 * bottle of 250 g empty and 1000 g full.
 */
import { expect, test } from "vitest";
import { describeWeighing, weighedQuantity, weighingWarning } from "./weighing.ts";

const bottle = { container_g: 250, full_g: 1000, density: 0.9 };

test("the container comes off each reading, and only liquids go by their density", () => {
  // (700 − 250) / 0.9 is 500, the reading of 100 adds 0, and 2 × 750 + 10.4 brings it to 2010.4,
  // rounded to 2010.
  expect(weighedQuantity("ml", bottle, [700, 100], 2, 750, 10.4)).toBe(2010);
  expect(weighedQuantity("g", bottle, [700])).toBe(450);
});

test.each([
  [0, null],
  [100, "Lighter than the empty container (0.25 kg): check the container weight"],
  [1050, null],
  [1060, "Heavier than a full one (1.0 kg): check the scale"],
])("a reading of %d g", (reading, warning) => {
  expect(weighingWarning(bottle, reading)).toBe(warning);
});

test("a weighing is told by the parts that it has", () => {
  expect(describeWeighing("g", { readings: [1500, 1234], sealed: 2, loose: 300 }, 5050)).toBe(
    "1.5 kg + 1.234 kg on the scale + 2 sealed + 300 g loose → 5,050 g",
  );
  expect(describeWeighing("ml", { readings: [], sealed: 0, loose: 1200.4 }, 1200.4)).toBe(
    "1,200 ml loose → 1,200 ml",
  );
});
