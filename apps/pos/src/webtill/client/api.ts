// Head office's HTTP API for web tills, on the page's own origin.
import {
  decodeJson,
  importSigningKey,
  isRecord,
  signText,
  translate,
  translateFormatted,
  type UnknownRecord,
} from "#core";
import type { WebTillRegistration } from "./registration.ts";

const base = "/webtill/api/";

interface ApiAnswer {
  body: UnknownRecord;
  status: number;
  /** How far this device's clock is ahead of head office's, to about a second. */
  clockAheadMs: number;
}

interface DemoStore {
  id: string;
  name: string;
}

export function statusError(status: number): Error {
  return new Error(translate("Error {status}", { status }));
}

/** An answer that is no JSON fails whatever its status: a Wi-Fi login page says 200 too. */
export async function webTillApi(path: string, fields: object): Promise<ApiAnswer> {
  const response = await fetch(base + path, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify(fields),
  });
  const clockAheadMs = Date.now() - Date.parse(response.headers.get("date") ?? "") || 0;
  const body = decodeJson(await response.text());
  if (response.ok && isRecord(body)) return { body, status: response.status, clockAheadMs };
  const error = isRecord(body) && body.error;
  throw error && typeof error === "string"
    ? new Error(translateFormatted(error))
    : statusError(response.status);
}

/** The values of `signed` end the signed text; `unsigned` only travels along. */
export async function signedPost(
  { store: { id: store }, device, privateKey }: WebTillRegistration,
  path: "refresh" | "lockout" | "access",
  signed: Record<string, string | number> = {},
  unsigned: object = {},
): Promise<ApiAnswer> {
  const ts = Date.now();
  const text = [`korvu-webtill-${path}`, store, device, ts, ...Object.values(signed)].join(":");
  const sig = await signText(await importSigningKey(privateKey), text);
  return webTillApi(path, { store, device, ts, sig, ...signed, ...unsigned });
}

function isDemoStore(value: unknown): value is DemoStore {
  return isRecord(value) && typeof value.id === "string" && typeof value.name === "string";
}

/** None when head office cannot be asked. */
export async function demoStores(): Promise<DemoStore[]> {
  const answer: unknown = await fetch(`${base}demo-stores`)
    .then((response) => response.ok && response.json())
    .catch(() => undefined);
  return isRecord(answer) && Array.isArray(answer.stores) ? answer.stores.filter(isDemoStore) : [];
}
