// Ed25519 in script, for a platform without its own. Keys have the platform's forms, so a till keeps
// its key when its web view is updated.
import { ed25519 } from "@noble/curves/ed25519.js";
import { base64urlDecode, base64urlEncode } from "./base64url.ts";
import type { Ed25519 } from "./ed25519.ts";

export const libraryEd25519: Ed25519 = {
  async generate() {
    const { secretKey, publicKey } = ed25519.keygen();
    const [d, x] = [secretKey, publicKey].map(base64urlEncode);
    return { publicKey, privateKey: { kty: "OKP", crv: "Ed25519", d, x, ext: true, key_ops: ["sign"] } };
  },
  async importPrivate({ kty, crv, d = "", x }) {
    const secretKey = base64urlDecode(d);
    if (kty !== "OKP" || crv !== "Ed25519" || base64urlEncode(ed25519.getPublicKey(secretKey)) !== x) {
      throw new Error("Not an Ed25519 private key");
    }
    return { sign: async (message) => ed25519.sign(message, secretKey) };
  },
  async importPublic(bytes) {
    // The library's default takes some encodings that RFC 8032 refuses.
    return {
      verify: async (signature, message) => ed25519.verify(signature, message, bytes, { zip215: false }),
    };
  },
};
