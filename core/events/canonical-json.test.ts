/*
 * Pins the canonical text by fixed cases, by comparison with JSON.stringify for strings, and by
 * reading random JSON back.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import { canonicalJson } from "./canonical-json.ts";

// Names sort as text, by code unit: "B" before "a", and "1000" before "200".
test.each<[unknown, string]>([
  [[{ b: 1, a: [2, 1], B: null }], '[{"B":null,"a":[2,1],"b":1}]'],
  [{ 200: 1, 1000: 2, 50: 3 }, '{"1000":2,"200":1,"50":3}'],
  [{ gone: undefined }, "{}"],
  [[undefined, NaN, -0, 1e21, 1e-7, true], "[null,null,0,1e+21,1e-7,true]"],
  [undefined, "null"],
])("%j is written %s", (value, text) => {
  expect(canonicalJson(value)).toBe(text);
});

test("every code unit is escaped as JSON escapes it, half an emoji included", () => {
  // Covers each single code unit, lone surrogates among them; the emoji adds a whole pair.
  const texts = [...Array.from({ length: 0x10000 }, (_, unit) => String.fromCharCode(unit)), "🍕"];
  expect(texts.filter((text) => canonicalJson(text) !== JSON.stringify(text))).toEqual([]);
});

test("the text reads back as the value", () => {
  fc.assert(
    fc.property(fc.json(), (json) => {
      expect(JSON.parse(canonicalJson(JSON.parse(json)))).toEqual(JSON.parse(json));
    }),
  );
});
