import { expect, test } from "vitest";
import { hashedId, hexDigest, seededHash } from "./digest.ts";

// Stored customer ids, order ids and voucher codes rest on these values. If this fails, mend the code.
test("the hash keeps the values that stored ids rest on", () => {
  expect(seededHash("korvu", 7)).toBe(3996427504183242);
  expect(hexDigest("")).toBe("11e686f324c2cb19ba6aab87c94913a170f813b1b7");
  expect(hexDigest("phone:27825550199")).toBe("14bc0e32ad35f61829a03cf6d74208eca386ebf242");
  expect(hashedId("agg", "ubereats", 123)).toBe("H0FA5173F3F9B250F38FF942DE");
});

test("the parts of a hashed id keep their bounds, and an absent one is empty", () => {
  expect(hashedId("ab", "c")).not.toBe(hashedId("a", "bc"));
  expect(hashedId("a", undefined, 1)).toBe(hashedId("a", "", "1"));
});
