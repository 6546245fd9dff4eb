/*
 * Signs offers with a key made for the run and compares the whole verdict of `checkOtaOffer`.
 * Changed fields go through `text` before `offer` signs them, so a refusal over their content
 * comes after the signature has passed. Faults of form are given straight to `parseOtaManifest`,
 * which needs no signature.
 */
import { expect, test } from "vitest";
import { newOfficeKey } from "../../../../../demo/head-office/devices.ts";
import { signOffer } from "../../../../../demo/head-office/releases.ts";
import { checkOtaOffer, compareVersions, parseOtaManifest } from "./ota-offer.ts";

const key = newOfficeKey();
const api = "https://cloud.test";
/**
 * "no key" stands first: a key that cannot be used must count as no match, not end the search.
 */
const recipient = { app: "till", api, native: "1.4.0", current: "1.4.2", keys: ["no key", String(key.x)] };
const manifest = {
  app: "till",
  version: "1.4.2.0",
  min_native: "001.4.0",
  sha256: "a".repeat(64),
  size: 10,
  api,
  published: "",
  notes: "kept",
};
const text = (changes: object = {}) => JSON.stringify({ ...manifest, ...changes });
const offer = (changes?: object, url = "/b.zip") => signOffer(text(changes), url, key);

test("an offer that any of the keys has signed is taken, with its address resolved", async () => {
  expect(await checkOtaOffer(offer(), recipient)).toEqual({ manifest, url: `${api}/b.zip` });
  expect(await checkOtaOffer(offer(), { ...recipient, keys: [] })).toEqual({
    reject: "no OTA key in this build",
  });
});

// The text that is not JSON is signed with a foreign key, and "bad signature" shows that parsing
// comes later. 1.10.0 exceeds 1.4.0 by number, though not as text. "//other.test" changes the host
// and "http:" only the scheme; both change the origin.
test.each([
  ["malformed offer", null],
  ["malformed offer", { ...offer(), manifest }],
  ["bad signature", { ...offer(), manifest: text({ sha256: "b".repeat(64) }) }],
  ["bad signature", { ...offer(), signature: `${offer().signature}A` }],
  ["bad signature", { ...offer(), signature: offer().signature.slice(1) }],
  ["bad signature", signOffer("{ not even JSON", "/b.zip", newOfficeKey())],
  ["bad size", offer({ size: 0 })],
  ["bundle is for driver", offer({ app: "driver" })],
  ["bundle is for https://other.test", offer({ api: "https://other.test" })],
  ["needs native 1.10.0", offer({ min_native: "1.10.0" })],
  ["not newer than 1.4.2", offer({ version: "1.4.2" })],
  ["not newer than 1.4.2", offer({ version: "1.3.99" })],
  ["bad url", offer({}, "https://")],
  ["bundle is not on this server", offer({}, "//other.test/b.zip")],
  ["bundle is not on this server", offer({}, "http://cloud.test/b.zip")],
])("refused: %s", async (reject, refused) => {
  expect(await checkOtaOffer(refused, recipient)).toEqual({ reject });
});

test.each([
  ["manifest is not JSON", "{"],
  ["manifest is not an object", "null"],
  ["unknown app", "[]"],
  ["bad version", text({ version: "1.4" })],
  ["bad min_native", text({ min_native: "1.4.2.1.0" })],
  ["bad sha256", text({ sha256: "A".repeat(64) })],
  ["bad size", text({ size: "10" })],
  ["bad api", text({ api: `${api}/` })],
  ["bad published", text({ published: 1 })],
])("%s", (error, faulty) => {
  expect(parseOtaManifest(faulty)).toBe(error);
});

test("a part of a version that is no number decides nothing", () => {
  // "x" becomes NaN, whose difference is neither below nor above 0, so the next part decides: 3
  // against 3, then 2 against 3.
  expect(compareVersions("1.x.3", "1.9.3")).toBe(0);
  expect(compareVersions("1.x.2", "1.0.3")).toBe(-1);
});
