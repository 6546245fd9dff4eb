// Asks head office for the newest web bundle, and has it downloaded and set for the next start.
import { hourMs } from "#core";
import { type BundleInfo, optional } from "../plugins.ts";
import { builtinId, type OtaDevice, type OtaStore, runningVersion } from "./ota-device.ts";
import { checkOtaOffer, type OtaManifest } from "./ota-offer.ts";

const retryAfterMs = hourMs;
const restAfterAnswerMs = 4 * hourMs;

export interface OtaCheck extends OtaDevice {
  app: string;
  /** The server's origin. */
  api: string;
  keys: readonly string[];
  fetch(url: string): Promise<Response>;
  extraQuery(): { store?: string };
  now?(): number;
}

/** Gives the outcome in words. Fails when the network or the plug-in does. */
export async function checkForUpdate(check: OtaCheck): Promise<string> {
  const { app, api, keys, bundles, store } = check;
  const now = check.now?.() ?? Date.now();
  if (!api) return "no server";
  const restMs = Number(store.get("ota.next_check")) - now;
  // A longer rest than is ever set comes from a clock that once stood ahead.
  if (restMs > 0 && restMs <= restAfterAnswerMs) return "later";
  // Stored before the first `await`, so that two checks never overlap.
  store.set("ota.next_check", String(now + retryAfterMs));

  const d = deviceId(store);
  const running = await bundles.running();
  const { native } = running;
  const current = runningVersion(running);
  const query = new URLSearchParams({ native, v: current, d, ...check.extraQuery() });
  const response = await check.fetch(`${api}/ota/${encodeURIComponent(app)}/latest?${query}`);
  if (response.status !== 200 && response.status !== 204) return `server answered ${response.status}`;

  const verdict =
    response.status === 200 &&
    (await checkOtaOffer(await response.json(), { app, api, native, current, keys }));
  store.set("ota.next_check", String(now + restAfterAnswerMs));
  if (!verdict) return "up to date";
  if ("reject" in verdict) return refuse(check, verdict.reject);
  return prepareBundle(check, verdict.manifest, verdict.url, running.bundle);
}

function deviceId(store: OtaStore): string {
  const kept = store.get("ota.device");
  if (kept) return kept;
  const bytes = crypto.getRandomValues(new Uint8Array(12));
  const made = Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
  store.set("ota.device", made);
  return made;
}

function refuse({ log }: OtaDevice, reason: string): string {
  log(`refused: ${reason}`);
  return `refused: ${reason}`;
}

async function prepareBundle(
  device: OtaDevice,
  { version, sha256 }: OtaManifest,
  url: string,
  running: BundleInfo,
): Promise<string> {
  const { bundles, store, log } = device;
  const pending = await bundles.pending();
  if (pending?.version === version && pending.status !== "error") return "already waiting";

  const downloaded = (await bundles.downloaded()).filter(({ id }) => id !== builtinId);
  const copies = downloaded.filter((bundle) => bundle.version === version);
  // A download that failed is worth another try. A bundle that was started and failed would fail again.
  const tried = [store.get("ota.pending"), store.get("ota.applying")];
  if (copies.some(({ id, status }) => status === "error" && tried.includes(id))) {
    return refuse(device, `${version} failed on this device`);
  }

  const kept = copies.find(({ status }) => status !== "error");
  const unneeded = downloaded.map(({ id }) => id).filter((id) => id !== running.id && id !== kept?.id);
  const remove = (id: string) => optional(() => bundles.remove({ id }));
  // The pending bundle is removed last: should the download fail, the next start still has it.
  for (const id of unneeded) if (id !== pending?.id) await remove(id);

  const { id } = kept ?? (await bundles.download({ url, version, checksum: sha256 }));
  await bundles.applyOnlyWhenKilled();
  await bundles.setPending({ id });
  store.set("ota.pending", id);
  if (pending && pending.id !== id && unneeded.includes(pending.id)) await remove(pending.id);
  log(`${version} ready for the next start`);
  return `downloaded ${version}`;
}
