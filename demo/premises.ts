import type { DemoFolder } from "./demo-folder.ts";
import type { SharedStore } from "./shared-store.ts";
import type { StoreSetting } from "./store/catalog.ts";

/** What every stand-in of one restaurant is given. */
export interface Premises {
  store: SharedStore;
  setting: StoreSetting;
  folder: DemoFolder;
  now(): number;
  /** Shows in the terminal what a screen cannot: a slip of paper, a platform's reaction. */
  say(text: string): void;
}
