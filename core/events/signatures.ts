// Who recorded an event, and that nobody changed it on the way. Public keys and signatures travel as
// base64url text; what is signed is the UTF-8 of a text.
import { entryOf } from "../values/collections.ts";
import { base64urlDecode, base64urlEncode } from "./base64url.ts";
import { canonicalJson } from "./canonical-json.ts";
import {
  type Ed25519,
  loadEd25519,
  type PrivateKeyRecord,
  type SigningKey,
  type VerifyingKey,
} from "./ed25519.ts";

interface SigningKeys {
  publicKey: string;
  privateKey: PrivateKeyRecord;
}

const maxCachedKeys = 1000;

// Holds imports, not keys, so that overlapping checks share one. First in, first out.
const verifyingKeys = new Map<string, Promise<VerifyingKey>>();

export async function newSigningKeys(): Promise<SigningKeys> {
  const { publicKey, privateKey } = await (await loadEd25519()).generate();
  return { publicKey: base64urlEncode(publicKey), privateKey };
}

export async function importSigningKey(privateKey: PrivateKeyRecord): Promise<SigningKey> {
  return (await loadEd25519()).importPrivate(privateKey);
}

export async function signText(key: SigningKey, text: string): Promise<string> {
  return base64urlEncode(await key.sign(new TextEncoder().encode(text)));
}

/** The `sig` of an envelope: it covers every field but itself. */
export async function signRecord(record: object, key: SigningKey): Promise<string> {
  return `ed1:${await signText(key, canonicalJson({ ...record, sig: undefined }))}`;
}

/** Never fails: whatever is wrong with the key or the signature, the answer is false. */
export async function verifySignature(publicKey: string, signature: string, text: string): Promise<boolean> {
  try {
    const key = await verifyingKey(await loadEd25519(), publicKey);
    return await key.verify(base64urlDecode(signature), new TextEncoder().encode(text));
  } catch {
    return false;
  }
}

export function keyIdOf(publicKey: string): string {
  return publicKey.slice(0, 8);
}

function verifyingKey(ed25519: Ed25519, publicKey: string): Promise<VerifyingKey> {
  const key = entryOf(verifyingKeys, publicKey, async () => ed25519.importPublic(base64urlDecode(publicKey)));
  const [oldest] = verifyingKeys.keys();
  if (oldest !== undefined && verifyingKeys.size > maxCachedKeys) verifyingKeys.delete(oldest);
  return key;
}
