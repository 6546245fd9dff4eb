import type { DemoFolder } from "./demo-folder.ts";
import type { SharedStore } from "./shared-store.ts";
import type { StoreSetting } from "./store/catalog.ts";

/** What every stand-in of one restaurant is given. */
export interface Premises {
  store: SharedStore;
  setting: StoreSetting;
  folder: DemoFolder;
  now(): number;
  /** Does it once so much of the restaurant's time has passed. */
  after(ms: number, run: () => void): void;
  /** Shows in the terminal what a screen cannot: a slip of paper, a platform's reaction. */
  say(text: string): void;
}

/** Servers keep the process running. Once those have gone, nothing that is still to come may. */
export const afterRealTime: Premises["after"] = (ms, run) => void setTimeout(run, ms).unref();
