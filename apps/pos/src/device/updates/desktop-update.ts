// An update of the desktop app, which downloads by itself and installs overnight, or at once when asked.
// Head office is kept told of what waits and what failed.
import { createEffect, createSignal } from "solid-js";
import { failureText, minuteMs, omitAbsent, translate } from "#core";
import { isGuestScreen } from "#frame/agent/guest-screen.ts";
import { sendRestart } from "#frame/agent/head-office-messages.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { finishFirst } from "#frame/interruptions/in-use.ts";
import { callDesktop } from "#native/bridge.ts";
import { createTimer } from "#ui/timer.ts";
import { type DesktopUpdateStatus, desktopUpdateStatus } from "./desktop-update-status.ts";

const desktopUpdatePollMs = 5 * minuteMs;
const lookForFailureMs = 20_000;
const giveUpMs = 90_000;

export function createDesktopUpdate() {
  const [status, setStatus] = createSignal<DesktopUpdateStatus>();
  // Holds the version that was put off rather than a flag, so a later version brings the banner
  // back by itself.
  const [dismissed, setDismissed] = createSignal("");
  const [restarting, setRestarting] = createSignal(false);
  const [message, setMessage] = createSignal("");
  const earlyLook = createTimer();
  const lastLook = createTimer();

  const waiting = () => status()?.version;
  // Serves to tell one failed attempt from the next: followUp compares it with the value from
  // before the restart. Zero stands for no failure.
  const failedAt = () => status()?.failed?.at ?? 0;
  const shownVersion = () => waiting() ?? status()?.failed?.version;

  /** A failure is not reported once a newer version is waiting. */
  function failure(): DesktopUpdateStatus["failed"] {
    const failed = status()?.failed;
    // With 2.1.1 waiting and 2.1.0 failed, the shown version is 2.1.1 and the failure is left out.
    // With nothing waiting, the failed version is itself the shown one, so it is reported.
    return failed?.version === shownVersion() ? failed : undefined;
  }

  async function poll(): Promise<void> {
    const answer = await desktopUpdateStatus();
    // Without an answer the last known status stands, so one missed poll does not take the banner
    // away.
    if (answer) setStatus(answer);
  }

  void poll();
  createTimer().every(desktopUpdatePollMs, poll);
  // Runs again after each answered poll, as every answer is a new object to the signal even when
  // its content is the same, and again when the link reopens. Head office so gets a fresh report
  // each time.
  createEffect(() => {
    const known = status();
    if (!known || linkStatus() !== "open") return;
    sendRestart(omitAbsent({ op: "waiting", id: "", update: known.version, failed: known.failed }));
  });

  async function restartNow(): Promise<void> {
    const refusal = finishFirst();
    if (refusal) return void setMessage(refusal);
    setMessage("");
    setRestarting(true);
    // Taken before the call, since a regular poll may store the new failure while the restart is
    // still under way.
    const failedBefore = failedAt();
    try {
      await callDesktop("update_now");
      // Reached only when the desktop app accepted the request. A rejected call goes to the catch,
      // which gives the buttons back at once.
      followUp(failedBefore);
    } catch (refusal) {
      setRestarting(false);
      setMessage(translate("Can't restart now: {x}.", { x: failureText(refusal) }));
    }
  }

  /** The app should have closed before either timer ends. */
  function followUp(failedBefore: number): void {
    earlyLook.after(lookForFailureMs, async () => {
      await poll();
      // The same time means no new failure yet, so the banner keeps saying that it restarts and
      // the last look decides. A new one stops that last look and lets the headline give the
      // reason.
      if (failedAt() === failedBefore) return;
      lastLook.stop();
      setRestarting(false);
    });
    lastLook.after(giveUpMs, async () => {
      // Set before the poll, so that a slow answer does not keep the buttons away any longer.
      setRestarting(false);
      await poll();
      const silent = failedAt() === failedBefore;
      setMessage(silent ? translate("The update did not start. It installs on its own overnight.") : "");
    });
  }

  function dismiss(): void {
    // Covers a failed version as well: dismissing the failure of 2.1.0 also hides 2.1.0 while it
    // waits to be tried again.
    setDismissed(shownVersion() ?? "");
    setMessage("");
  }

  function headline(): string {
    if (restarting()) return translate("Restarting…");
    const failed = failure();
    if (failed) return translate("Update {version} couldn't install: {reason}.", failed);
    return translate("Update {ready} ready", { ready: waiting() });
  }

  function advice(): string {
    if (message()) return message();
    if (!failure()) return translate("It installs on its own overnight, or restart now between sales.");
    return waiting()
      ? translate("Try again between sales, or call support if it keeps happening.")
      : translate("Call support if it keeps happening.");
  }

  const isDismissed = () => shownVersion() === dismissed();
  return {
    shown: () => shownVersion() !== undefined && !isDismissed() && !isGuestScreen(),
    headline,
    advice,
    waiting,
    failure,
    restarting,
    restartNow,
    dismiss,
  };
}
