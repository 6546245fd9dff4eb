/*
 * Checks that setting a key again changes its value but leaves it next in line to be dropped.
 */
import { expect, test } from "vitest";
import { BoundedMap } from "./bounded-map.ts";

test("a full map drops the key that was added first", () => {
  const map = new BoundedMap<string, number>(2).set("a", 1).set("b", 2).set("a", 3);
  expect(Object.fromEntries(map)).toEqual({ a: 3, b: 2 });
  expect(Object.fromEntries(map.set("c", 4))).toEqual({ b: 2, c: 4 });
});
