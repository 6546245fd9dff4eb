/*
 * Checks signing and verifying on three forms of the global crypto object: one complete, one whose
 * importKey rejects, one without subtle. The last two make the probe for Ed25519 fail, so the
 * script library does the work. Keys and signatures made on each must also hold on the complete
 * one. A last test counts imports to pin down the cache of public keys.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { testEvent } from "../testing/events.ts";
import { canonicalJson } from "./canonical-json.ts";

const { subtle } = crypto;
/**
 * Bound, because the platform's function refuses to run as a method of a plain object such as the
 * hosts below.
 */
const getRandomValues = crypto.getRandomValues.bind(crypto);
const hosts = {
  "a current web view": { getRandomValues, subtle },
  "a web view without Ed25519": {
    getRandomValues,
    subtle: { importKey: () => Promise.reject(new Error("Unrecognized name")) },
  },
  "a page without web cryptography": { getRandomValues },
};

/**
 * The signature modules remember the probe's answer and the imported keys. The reset and the stub
 * must therefore come before the import, or a host would inherit the answer of the one before.
 */
function startOn(host: object) {
  vi.resetModules();
  vi.stubGlobal("crypto", host);
  return import("./signatures.ts");
}

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

describe.each(Object.entries(hosts))("on %s", (_name, host) => {
  test("a signature holds for its key and its text only, and bad input is just false", async () => {
    const { newSigningKeys, importSigningKey, signText, verifySignature } = await startOn(host);
    const [{ publicKey, privateKey }, other] = await Promise.all([newSigningKeys(), newSigningKeys()]);
    const signature = await signText(await importSigningKey(privateKey), "café");
    expect(await verifySignature(publicKey, signature, "café")).toBe(true);
    const forged: [string, string, string][] = [
      [publicKey, signature, "cafe"],
      [other.publicKey, signature, "café"],
      [publicKey, `ed1:${signature}`, "café"],
      [publicKey, signature.slice(2), "café"],
      [publicKey.slice(1), signature, "café"],
      [`+${publicKey.slice(1)}`, signature, "café"],
    ];
    for (const attempt of forged) expect(await verifySignature(...attempt)).toBe(false);
    await expect(importSigningKey({ kty: "OKP", crv: "Ed25519" })).rejects.toThrow();
  });

  test("its key and its events are good on a current web view, which signs all but `sig`", async () => {
    const event = testEvent(1, "OrderClosed", { order_id: "o" }, { sig: "stale" });
    const before = await startOn(host);
    const { publicKey, privateKey } = await before.newSigningKeys();
    const sig = await before.signRecord(event, await before.importSigningKey(privateKey));

    const after = await startOn(hosts["a current web view"]);
    const { sig: _stale, ...signed } = event;
    // A signature has 64 bytes, 512 bits, which take 86 base64url characters without padding.
    expect(sig).toMatch(/^ed1:[\w-]{86}$/);
    expect(await after.verifySignature(publicKey, sig.slice(4), canonicalJson(signed))).toBe(true);
    // Ed25519 signs without randomness, so both sources must give the same text for the same key
    // and fields.
    expect(await after.signRecord(signed, await after.importSigningKey(privateKey))).toBe(sig);
  });
});

test("a key is imported once, until a thousand later ones have pushed it out", async () => {
  const { newSigningKeys, verifySignature } = await startOn(hosts["a current web view"]);
  const { publicKey } = await newSigningKeys();
  // Watched only now: the probe, which also calls importKey, ran while the keys were made.
  const importKey = vi.spyOn(subtle, "importKey");
  const check = (key: string) => verifySignature(key, "", "");

  await Promise.all([check(publicKey), check(publicKey)]);
  // These 999 keys and the first fill the cache to exactly 1000. They fail before they reach
  // importKey, so the count stays at one.
  for (let n = 1; n < 1000; n++) await check(`not base64url ${n}`);
  await check(publicKey);
  expect(importKey).toHaveBeenCalledTimes(1);

  // Entry 1001 pushes out the oldest. The use just before did not renew the first key's place, so
  // it must be imported again.
  await check("one more");
  await check(publicKey);
  expect(importKey).toHaveBeenCalledTimes(2);
});
