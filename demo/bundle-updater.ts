// The mobile app's keeper of web bundles. It really downloads and tests the checksum, but unpacks nothing:
// whichever bundle is said to run, the pages show the app that is being served.
import { createHash } from "node:crypto";
import type { BundleInfo, BundlesPlugin } from "#native/plugins.ts";

export class FakeBundleUpdater {
  native = "1.4.0";
  readonly builtin: BundleInfo = { id: "builtin", version: "builtin", status: "success" };
  running = this.builtin;
  pending: BundleInfo | undefined;
  downloaded: BundleInfo[] = [];
  /** The device's way to the internet. */
  fetch = (url: string) => fetch(url);

  private lastGood = this.builtin;
  private downloads = 0;

  constructor(private readonly reload: () => void = () => {}) {}

  readonly plugin = {
    running: async () => ({ native: this.native, bundle: this.running }),
    pending: async () => this.pending,
    downloaded: async () => this.downloaded,
    remove: async ({ id }) => {
      if (id === this.running.id) throw new Error("That bundle is running");
      this.downloaded = this.downloaded.filter((bundle) => bundle.id !== id);
      if (this.pending?.id === id) this.pending = undefined;
    },
    download: async ({ url, version, checksum }) => {
      const bundle = { id: `bundle-${++this.downloads}`, version, status: "error" };
      this.downloaded.push(bundle);
      const file = Buffer.from(await (await this.fetch(url)).arrayBuffer());
      if (createHash("sha256").update(file).digest("hex") !== checksum) throw new Error("Wrong checksum");
      return Object.assign(bundle, { status: "downloaded" });
    },
    applyOnlyWhenKilled: async () => {},
    setPending: async ({ id }) => {
      this.pending = this.downloaded.find((bundle) => bundle.id === id);
      if (!this.pending) throw new Error(`There is no bundle ${id}`);
    },
    switchToPending: async () => {
      this.start();
      this.reload();
    },
    reportGood: async () => {
      this.lastGood = Object.assign(this.running, { status: "success" });
    },
  } satisfies BundlesPlugin;

  /** What a start of the app does: back from a bundle that was never reported good, or on to the pending one. */
  start(): void {
    if (this.running !== this.lastGood) this.running.status = "error";
    this.running = this.pending ?? this.lastGood;
    this.pending = undefined;
  }
}
