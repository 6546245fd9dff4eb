// The stored form of the customer copy. Its key needs both this device's key and the secret that came
// with the copy, which is not kept: what lies in a stolen browser cannot be read.
import { base64urlEncode } from "../events/base64url.ts";

/** Tells this use of the device key from others. Changing it makes stored copies unreadable. */
const keyLabel = "korvu-customer-copy-v1";

/** The standard alphabet with padding, unlike the log's keys and signatures. */
function base64(bytes: Uint8Array): string {
  const text = base64urlEncode(bytes).replace(/-/g, "+").replace(/_/g, "/");
  return text.padEnd(Math.ceil(text.length / 4) * 4, "=");
}

export async function sealCopy(plain: string, deviceKey: string, secret: string): Promise<string> {
  const { subtle } = crypto;
  const utf8 = new TextEncoder();
  const hmac = await subtle.importKey(
    "raw",
    utf8.encode(deviceKey),
    { name: "HMAC", hash: "SHA-256" },
    false,
    ["sign"],
  );
  const keyBytes = await subtle.sign("HMAC", hmac, utf8.encode(`${keyLabel}|${secret}`));
  const key = await subtle.importKey("raw", keyBytes, "AES-GCM", false, ["encrypt"]);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const ciphertext = await subtle.encrypt({ name: "AES-GCM", iv }, key, utf8.encode(plain));
  return JSON.stringify({ v: 1, iv: base64(iv), ct: base64(new Uint8Array(ciphertext)) });
}
