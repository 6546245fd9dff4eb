/*
 * Feeds typed keys with made-up times to a fresh burst per case, and compares the codes its Enters
 * give.
 */
import { expect, test } from "vitest";
import { createKeyBurst } from "./key-burst.ts";

/** Keys to press 10 ms apart, and further pauses in milliseconds. */
type Typing = (string | number)[];

// A number adds to the 10 ms of the next key: 70 makes a gap of 80, which still counts as fast,
// and 71 makes 81, which drops the "x".
test.each<[string, Typing, string[]]>([
  ["a scanner", [..."6009990000018", "Enter"], ["6009990000018"]],
  ["a person", ["1", 200, "2", 200, "3", 200, "Enter"], []],
  ["too short", [..."12", "Enter"], []],
  ["a late Enter", [..."123", 500, "Enter"], ["123"]],
  ["capitals", ["Shift", "A", "Shift", "B", "1", "Enter"], ["AB1"]],
  ["a stray key before", ["x", 71, ..."123", "Enter"], ["123"]],
  ["the slowest scanner", ["1", 70, "2", 70, "3", "Enter"], ["123"]],
  ["two in a row", [..."111", "Enter", ..."222", "Enter", "Enter"], ["111", "222"]],
])("%s", (_, typing, codes) => {
  const burst = createKeyBurst();
  let at = 0;
  const scanned = typing.flatMap((step) => {
    at += typeof step === "number" ? step : 10;
    // A pause, or a key that ends no scan, becomes an empty array, which `flatMap` drops.
    return (typeof step === "string" && burst.press(step, at)) || [];
  });
  expect(scanned).toEqual(codes);
});
