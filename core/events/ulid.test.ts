/*
 * Feeds the id maker chosen times and random fractions, so that whole ids can be foretold. The
 * maker remembers its last time and digits between calls, so each test uses times of its own.
 */
import { expect, test } from "vitest";
import { hashedId } from "./digest.ts";
import { ulid, ulidTime } from "./ulid.ts";

test("an id carries its time, and a hashed id none", () => {
  expect(ulid(0, () => 0)).toBe("0".repeat(26));
  expect(ulid(1469918176385, () => 0.5)).toBe(`01ARYZ6S41${"G".repeat(16)}`);
  expect(ulidTime(ulid(1710109800123))).toBe(1710109800123);
  expect(ulidTime(hashedId("agg", "web", 1))).toBeUndefined();
});

test("within one millisecond the random part counts upwards, with carry", () => {
  // Sixteen digits serve only the first id; the next two count up from it.
  const digits = [...Array(14).fill(0), 31, 30];
  const ids = [1, 2, 3].map(() => ulid(1000, () => digits.shift() / 32).slice(-3));
  expect(ids).toEqual(["0ZY", "0ZZ", "100"]);
});

test("a bad time and a used-up millisecond are refused", () => {
  for (const time of [-1, NaN, Infinity]) expect(() => ulid(time)).toThrow("ulid: bad time");
  ulid(2000, () => 1);
  expect(() => ulid(2000)).toThrow("ulid: random overflow");
  // A refused call leaves the remembered digits alone, so the next is refused too.
  expect(() => ulid(2000)).toThrow("ulid: random overflow");
});
