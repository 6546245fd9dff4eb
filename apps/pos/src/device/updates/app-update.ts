// An update of the Android app, from the offer to the restart. A person installs it between sales; at night a direct
// download also installs itself, and at a guests' screen, where nobody is asked, every update does.
import { createSignal, onCleanup } from "solid-js";
import { hourMs, minuteMs, translate } from "#core";
import { isGuestScreen } from "#frame/agent/guest-screen.ts";
import { finishFirst, inUse } from "#frame/interruptions/in-use.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { defaultCloud } from "#native/build-settings.ts";
import { type AppUpdateOffer, nativeFailureText, optional, type UpdatePlugin } from "#native/plugins.ts";
import { settingsFrom, settingsKey } from "#native/shell-settings.ts";
import { createTimer } from "#ui/timer.ts";
import { inNightWindow } from "./night-window.ts";

const firstCheckMs = 20_000;
/** Also how long "Later" lasts. */
const updateCheckMs = 6 * hourMs;
const nightTryMs = 5 * minuteMs;
const stagedRetryMs = 5000;

function cloudBaseUrl(): string {
  if (location.protocol === "https:") return location.origin;
  const { cloud } = settingsFrom(keptStorage.readJson(settingsKey), false);
  return (cloud || defaultCloud).replace(/\/+$/, "");
}

export function createAppUpdate(plugin: UpdatePlugin) {
  const [offer, setOffer] = createSignal<AppUpdateOffer>();
  /** In whole per cent, while a download runs. */
  const [progress, setProgress] = createSignal<number>();
  const [downloaded, setDownloaded] = createSignal(false);
  const [message, setMessage] = createSignal("");
  const [hiddenUntil, setHiddenUntil] = createSignal(0);
  const [clock, setClock] = createSignal(Date.now());
  let staged: { unattended: boolean } | undefined;

  async function check(): Promise<void> {
    const answer = await optional(() => plugin.check({ cloud: cloudBaseUrl() }));
    if (!answer) return;
    setOffer(answer.available ? answer : undefined);
    if (answer.downloaded) setDownloaded(true);
  }

  function refused(): boolean {
    const refusal = finishFirst();
    if (refusal) setMessage(refusal);
    return refusal !== undefined;
  }

  function failed(failure: unknown, unattended: boolean): void {
    // Not every failure comes with a "failed" event, and a banner that shows progress has no buttons.
    setProgress(undefined);
    if (!unattended) setMessage(nativeFailureText(failure));
  }

  async function update(unattended: boolean): Promise<void> {
    const { source, critical = false } = offer() ?? {};
    if (!offer() || refused()) return;
    setMessage("");
    try {
      const answer = await plugin.update({
        cloud: cloudBaseUrl(),
        immediate: critical && source === "play",
        unattended,
        stage: source === "direct" && plugin.installStaged !== undefined,
      });
      if (answer?.staged) staged = { unattended };
    } catch (failure) {
      failed(failure, unattended);
    }
    await installIfReady();
  }

  async function installIfReady(): Promise<void> {
    if (!staged) return;
    const { unattended } = staged;
    if (unattended && !inNightWindow()) {
      // The download outlasted the night window. Left at 100%, the banner would have no buttons all day.
      setProgress(undefined);
    } else if (inUse()) {
      if (unattended) return;
      const forSale = translate("Update downloaded. It installs when this sale is finished.");
      setMessage(inUse() === "sale" ? forSale : (finishFirst() ?? ""));
    } else {
      staged = undefined;
      await plugin.installStaged?.({ unattended }).catch((failure) => failed(failure, unattended));
    }
  }

  async function restart(): Promise<void> {
    if (!refused()) await plugin.completeUpdate().catch((failure) => failed(failure, false));
  }

  function later(): void {
    setHiddenUntil(Date.now() + updateCheckMs);
    setClock(Date.now());
  }

  function tryAtNight(): void {
    setClock(Date.now());
    if (!inNightWindow()) return;
    const isFree = !inUse() && progress() === undefined && !staged;
    if (isFree && (offer()?.source === "direct" || (isGuestScreen() && !downloaded()))) void update(true);
    if (downloaded() && isGuestScreen()) void restart();
  }

  const listeners = [
    optional(() =>
      plugin.addListener("progress", ({ downloaded: bytes = 0, total }) => {
        setProgress(total ? Math.round((bytes * 100) / total) : undefined);
      }),
    ),
    optional(() =>
      plugin.addListener("state", ({ state, message: why }) => {
        if (state === "downloaded" && offer()?.source === "play") setDownloaded(true);
        if (state === "installing") setProgress(100);
        if (state !== "failed") return;
        setProgress(undefined);
        setMessage(why || translate("The update failed."));
      }),
    ),
  ];
  onCleanup(() => {
    for (const listener of listeners) void optional(async () => (await listener)?.remove());
  });

  createTimer().after(firstCheckMs, check);
  createTimer().every(updateCheckMs, check);
  createTimer().every(nightTryMs, tryAtNight);
  createTimer().every(stagedRetryMs, installIfReady);

  function headline(): string {
    if (downloaded()) return translate("Update downloaded");
    const versionName = offer()?.versionName;
    return translate("Update available{x}{x2}", {
      x: versionName ? ` (${versionName})` : "",
      x2: progress() === undefined ? "" : ` · ${progress()}%`,
    });
  }

  const downloading = () => progress() !== undefined;
  const isDue = () => clock() >= hiddenUntil() || downloaded() || downloading();
  return {
    shown: () => offer() !== undefined && isDue() && !isGuestScreen(),
    headline,
    message,
    downloaded,
    downloading,
    updateNow: () => update(false),
    restart,
    later,
  };
}
