// Ed25519 from whichever source this device has: the platform's own, or else a library that only old
// web views and pages without web cryptography (plain http) ever fetch.
import { base64urlDecode } from "./base64url.ts";

type Bytes = Uint8Array<ArrayBuffer>;

/** A JSON Web Key (RFC 8037). A secret: never log it or put it into an error. */
export interface PrivateKeyRecord {
  kty?: string;
  crv?: string;
  d?: string;
  x?: string;
  ext?: boolean;
  key_ops?: string[];
}

/** Can sign and do nothing else: the secret cannot be read back from it. */
export interface SigningKey {
  sign(message: Bytes): Promise<Uint8Array>;
}

export interface VerifyingKey {
  verify(signature: Bytes, message: Bytes): Promise<boolean>;
}

export interface Ed25519 {
  generate(): Promise<{ publicKey: Uint8Array; privateKey: PrivateKeyRecord }>;
  importPrivate(record: PrivateKeyRecord): Promise<SigningKey>;
  importPublic(bytes: Bytes): Promise<VerifyingKey>;
}

const algorithm = "Ed25519";

// The curve's base point: a public key that every implementation takes.
const probeKey = "WGZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmZmY";

const platformEd25519: Ed25519 = {
  async generate() {
    const pair = await crypto.subtle.generateKey(algorithm, true, ["sign", "verify"]);
    return {
      publicKey: new Uint8Array(await crypto.subtle.exportKey("raw", pair.publicKey)),
      privateKey: await crypto.subtle.exportKey("jwk", pair.privateKey),
    };
  },
  async importPrivate(record) {
    const key = await crypto.subtle.importKey("jwk", record, algorithm, false, ["sign"]);
    return { sign: async (message) => new Uint8Array(await crypto.subtle.sign(algorithm, key, message)) };
  },
  async importPublic(bytes) {
    const key = await crypto.subtle.importKey("raw", bytes, algorithm, false, ["verify"]);
    return { verify: (signature, message) => crypto.subtle.verify(algorithm, key, signature, message) };
  },
};

let platformHasIt: Promise<boolean> | undefined;

export async function loadEd25519(): Promise<Ed25519> {
  platformHasIt ??= platformEd25519.importPublic(base64urlDecode(probeKey)).then(
    () => true,
    () => false,
  );
  return (await platformHasIt) ? platformEd25519 : (await import("./ed25519-library.ts")).libraryEd25519;
}
