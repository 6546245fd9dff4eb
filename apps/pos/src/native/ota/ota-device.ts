// What the bundle updater is handed: the plug-in, its few kept values, and the log that is its only output.
import type { BundlesPlugin } from "../plugins.ts";
import { isBundleVersion } from "./ota-offer.ts";

/** The id of the bundle inside the app package. */
export const builtinId = "builtin";

/** The version of the web bundle that runs: the one inside the app package is as new as the app. */
export function runningVersion({ native, bundle }: Awaited<ReturnType<BundlesPlugin["running"]>>): string {
  return bundle.id !== builtinId && isBundleVersion(bundle.version) ? bundle.version : native;
}

type OtaKey =
  /** No check asks the server before this instant. */
  | "ota.next_check"
  /** By which the server tells devices apart. */
  | "ota.device"
  /** The id of the bundle last set for the next start. */
  | "ota.pending"
  /** The id of the bundle to which a switch was last begun. */
  | "ota.applying";

/** Never fails: what cannot be read is the empty text, and what cannot be written is lost. */
export interface OtaStore {
  get(key: OtaKey): string;
  set(key: OtaKey, value: string): void;
}

export interface OtaDevice {
  bundles: BundlesPlugin;
  store: OtaStore;
  log(line: string): void;
}
