// The Android app's updater of itself: from the platform's app store, or by a direct download.
import type { AppUpdateEvents, AppUpdateOffer, UpdatePlugin } from "#native/plugins.ts";

type Emit = <E extends keyof AppUpdateEvents>(event: E, detail: AppUpdateEvents[E]) => Promise<void>;

const total = 8_000_000;

export class FakeAppUpdater {
  /** What `check` finds. */
  offer: AppUpdateOffer = { available: false };
  /** The version that was last installed. */
  installed: string | undefined;

  constructor(
    private readonly emit: Emit,
    private readonly restart: () => void,
  ) {}

  readonly plugin = {
    check: async () => this.offer,
    // Reports 3,200,000 and then 8,000,000, awaiting each event before the next. With `immediate`
    // it installs at once, and so does a direct offer unless `stage` is set; otherwise the
    // download waits for `installStaged` or `completeUpdate`.
    update: async ({ immediate, stage }) => {
      if (!this.offer.available) throw new Error("There is no update");
      for (const share of [0.4, 1]) await this.emit("progress", { downloaded: total * share, total });
      // A copy, so that an offer which `check` has already handed out does not change.
      this.offer = { ...this.offer, downloaded: true };
      await this.emit("state", { state: "downloaded" });
      if (immediate || (this.offer.source === "direct" && !stage)) await this.install();
      return { staged: stage };
    },
    installStaged: () => this.install(),
    completeUpdate: () => this.install(),
  } satisfies Omit<UpdatePlugin, "addListener">;

  /**
   * Works once for each download: resetting the offer also drops `downloaded`, so a second call
   * throws. The version has to be read before that.
   */
  private async install(): Promise<void> {
    if (!this.offer.downloaded) throw new Error("No update has been downloaded");
    await this.emit("state", { state: "installing" });
    this.installed = this.offer.versionName;
    this.offer = { available: false };
    this.restart();
  }
}
