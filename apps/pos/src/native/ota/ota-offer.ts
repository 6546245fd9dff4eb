// Whether head office's offer of a web bundle may be taken. The signature is tested on the manifest's text
// before that text is parsed, so nothing in it is trusted until it is proven to be head office's.
import { decodeJson, isOneOf, isRecord, type UnknownRecord, verifySignature } from "#core";

/** Keeps a signature made for something else from passing as a bundle's. */
export const otaMessagePrefix = "korvu-ota-v1\n";

const knownApps = ["owner", "driver", "till"] as const;

export interface OtaManifest {
  app: (typeof knownApps)[number];
  version: string;
  /** The lowest version of the native app that may run it. */
  min_native: string;
  sha256: string;
  size: number;
  /** The origin of the server that it was built for. */
  api: string;
  published: string;
}

export interface OtaOffer {
  /** JSON text, exactly as signed. */
  manifest: string;
  signature: string;
  /** Absolute, or relative to the server. */
  url: string;
}

interface OtaRecipient {
  app: string;
  api: string;
  native: string;
  /** The version that is running. */
  current: string;
  keys: readonly string[];
}

type OtaVerdict = { manifest: OtaManifest; url: string } | { reject: string };

function matches(value: unknown, form: RegExp): value is string {
  return typeof value === "string" && form.test(value);
}

export function isBundleVersion(value: unknown): value is string {
  return matches(value, /^\d{1,6}(\.\d{1,6}){2,3}$/);
}

/** A missing part counts as -1, so 1.2.3 is older than 1.2.3.0. A part that is no number decides nothing. */
export function compareVersions(a: string, b: string): -1 | 0 | 1 {
  const left = a.split(".").map(Number);
  const right = b.split(".").map(Number);
  for (let place = 0; place < Math.max(left.length, right.length); place++) {
    const difference = (left[place] ?? -1) - (right[place] ?? -1);
    if (difference < 0) return -1;
    if (difference > 0) return 1;
  }
  return 0;
}

/** The manifest, or a text that says what is wrong with it. */
export function parseOtaManifest(text: string): OtaManifest | string {
  const parsed = decodeJson(text);
  if (parsed === undefined) return "manifest is not JSON";
  if (typeof parsed !== "object" || parsed === null) return "manifest is not an object";
  const fields: UnknownRecord = isRecord(parsed) ? parsed : {};
  const { app, version, min_native, sha256, size, api, published } = fields;
  if (!isOneOf(knownApps, app)) return "unknown app";
  if (!isBundleVersion(version)) return "bad version";
  if (!isBundleVersion(min_native)) return "bad min_native";
  if (!matches(sha256, /^[0-9a-f]{64}$/)) return "bad sha256";
  if (typeof size !== "number" || !Number.isInteger(size) || size < 1) return "bad size";
  if (!matches(api, /^https?:\/\/[^/]+$/)) return "bad api";
  if (typeof published !== "string") return "bad published";
  return { ...fields, app, version, min_native, sha256, size, api, published };
}

async function verifyOtaSignature(
  manifest: string,
  signature: string,
  keys: readonly string[],
): Promise<boolean> {
  for (const key of keys) if (await verifySignature(key, signature, otaMessagePrefix + manifest)) return true;
  return false;
}

function isOtaOffer(offer: unknown): offer is OtaOffer {
  return isRecord(offer) && [offer.manifest, offer.signature, offer.url].every((f) => typeof f === "string");
}

export async function checkOtaOffer(offer: unknown, recipient: OtaRecipient): Promise<OtaVerdict> {
  const { app, api, native, current, keys } = recipient;
  if (!isOtaOffer(offer)) return { reject: "malformed offer" };
  if (keys.length === 0) return { reject: "no OTA key in this build" };
  if (!(await verifyOtaSignature(offer.manifest, offer.signature, keys))) return { reject: "bad signature" };

  const manifest = parseOtaManifest(offer.manifest);
  if (typeof manifest === "string") return { reject: manifest };
  if (manifest.app !== app) return { reject: `bundle is for ${manifest.app}` };
  if (manifest.api !== api) return { reject: `bundle is for ${manifest.api}` };
  if (compareVersions(manifest.min_native, native) > 0)
    return { reject: `needs native ${manifest.min_native}` };
  if (compareVersions(manifest.version, current) <= 0) return { reject: `not newer than ${current}` };

  let url: URL;
  try {
    url = new URL(offer.url, api);
  } catch {
    return { reject: "bad url" };
  }
  if (url.origin !== new URL(api).origin) return { reject: "bundle is not on this server" };
  return { manifest, url: url.href };
}
