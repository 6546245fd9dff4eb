/*
 * Checks that holdout arms are stable and sized as asked, and that tags and notes of unknown shape
 * come out cleaned, or not at all.
 */
import { expect, test } from "vitest";
import { cleanUpsellNote, cleanUpsellTag, upsellArm } from "./upsell-tags.ts";

test.each([
  [undefined, 0],
  [10, 10],
  [80, 50],
])("a holdout of %s holds out about %i sessions in a hundred", (pct, expected) => {
  const sessions = Array.from({ length: 10000 }, (_, n) => `order-${n}`);
  const held = sessions.filter((session) => upsellArm(session, pct) === "h");
  expect(held.length / 10000).toBeCloseTo(expected / 100, 1);
});

test("a session hashes to the same holdout bucket as on other devices", () => {
  // Adjacent thresholds of 1357 and 1358 in 10000 pin the bucket to exactly 1357. The ½ is one
  // UTF-16 unit but two bytes in UTF-8, so hashing bytes instead would move sessions between arms.
  expect([upsellArm("order-½7", 13.57), upsellArm("order-½7", 13.58)]).toEqual(["t", "h"]);
});

test("tags and notes from outside keep only what the log may hold", () => {
  const tag = { k: " deal:MEAL ", s: "prompt", r: "", was: 649.6, was_sku: "BURGER", extra: 1 };
  expect(cleanUpsellTag(tag)).toStrictEqual({ k: "deal:MEAL", s: "prompt", was: 650, was_sku: "BURGER" });

  const shown = [tag, { k: "sku:", s: "assoc" }, { k: "sku:A", s: "guess" }, null];
  expect(
    cleanUpsellNote({ session: "order-123", shown, declined: ["sku:A", " sku:A", "A", 7] }),
  ).toStrictEqual({
    session: "order-123",
    shown: [{ k: "deal:MEAL", s: "prompt" }],
    declined: ["sku:A"],
  });
  expect(cleanUpsellNote({ session: "abc", shown })).toBeUndefined();
});
