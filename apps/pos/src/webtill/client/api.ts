// Head office's HTTP API for web tills, on the page's own origin.
import {
  decodeJson,
  importSigningKey,
  isRecord,
  minuteMs,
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
}

/** How far this device's clock is ahead of head office's, to about a second, as its last answer told. */
let aheadMs = 0;

export const clockAheadMs = (): number => aheadMs;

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
  const officeTime = Date.parse(response.headers.get("date") ?? "");
  const lead = Date.now() - officeTime;
  const body = decodeJson(await response.text());
  if (isRecord(body) && Number.isFinite(lead)) aheadMs = lead;
  if (response.ok && isRecord(body)) return { body, status: response.status };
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
  const key = await importSigningKey(privateKey);
  async function post(): Promise<ApiAnswer> {
    const ts = Date.now() - aheadMs;
    const text = [`korvu-webtill-${path}`, store, device, ts, ...Object.values(signed)].join(":");
    return webTillApi(path, { store, device, ts, sig: await signText(key, text), ...signed, ...unsigned });
  }

  const assumedMs = aheadMs;
  try {
    return await post();
  } catch (failure) {
    // Head office refuses a call whose time is far off, and its refusal has told how far.
    if (Math.abs(aheadMs - assumedMs) < minuteMs) throw failure;
    return post();
  }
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
