/*
 * Checks that `namingFew` shortens a list at the end of a refusal, also when names contain commas.
 */
import { expect, test } from "vitest";
import { namingFew } from "./few-names.ts";

const items = ["Beef, minced", "Beef, fillet, aged", "Eggs", "Milk", "Salt"];

test.each([
  [`These must be counted: ${items.join(", ")}`, "Beef, minced, Beef, fillet, aged, Eggs, Milk and 1 more"],
  [`These must be counted: ${items.slice(1).join(", ")}`, "Beef, fillet, aged, Eggs, Milk, Salt"],
  ["6 order(s) still open: #1, #2, #3, #4, #5, #6", "#1, #2, #3, #4 and 2 more"],
  ["5 drawers not cashed up (1, 2, 3, 4, 5). Cash up", "5 drawers not cashed up (1, 2, 3, 4, 5). Cash up"],
])("%s", (refusal, end) => {
  const shown = namingFew(refusal, items).replace(/\u00a0/g, " ");
  // The first 12 characters of `end` locate the list; the text before it must survive unchanged.
  expect(shown).toBe(refusal.slice(0, refusal.indexOf(end.slice(0, 12))) + end);
});
