import { expect, test } from "vitest";
import { typedCents } from "./typed-numbers.ts";

test.each<[string, number | undefined]>([
  ["  ", undefined],
  ["0", 0],
  ["1,5", 150],
  [" 19.99 ", 1999],
  ["12.499", 1250],
  [",5", 50],
  ["7.", 700],
  ["-2", -200],
  ...["1,000.50", "1 000", "12a", ".", "1e3", "0x10", "9".repeat(20)].map((text): [string, number] => [
    text,
    NaN,
  ]),
])("%j typed as an amount is %s cents", (text, cents) => {
  expect(typedCents(text)).toBe(cents);
});
