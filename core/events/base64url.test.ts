/*
 * Checks the encoder against Node's own for random bytes of up to 70, and that the decoder refuses
 * malformed text.
 */
import fc from "fast-check";
import { expect, test } from "vitest";
import { base64urlDecode, base64urlEncode } from "./base64url.ts";

test("bytes are written as Node writes them, and read back", () => {
  fc.assert(
    fc.property(fc.uint8Array({ maxLength: 70, size: "max" }), (bytes) => {
      expect(base64urlEncode(bytes)).toBe(Buffer.from(bytes).toString("base64url"));
      expect(base64urlDecode(base64urlEncode(bytes))).toEqual(bytes);
    }),
  );
});

// The first has an impossible length; the others hold a character outside the alphabet.
test.each(["AAAAA", "AA==", "AA+A", "AA/A", "AA A"])("%s is not base64url", (text) => {
  expect(() => base64urlDecode(text)).toThrow();
});
