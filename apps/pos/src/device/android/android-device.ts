// What this page knows of its Android tablet, and the one action that may be under way on it.
import { createSignal } from "solid-js";
import { failureText, translate } from "#core";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { androidDevice } from "#native/bridge.ts";
import { type DeviceInfo, optional } from "#native/plugins.ts";
import { createTimer } from "#ui/timer.ts";
import type { AndroidAction } from "./android-actions.ts";

/** Long enough for somebody to answer one of Android's own questions. */
const answerTimeoutMs = 60_000;

const [androidDeviceInfo, setInfo] = createSignal<DeviceInfo>();
const [androidNote, setNote] = createSignal("");
const [androidBusy, setBusy] = createSignal(false);

export { androidBusy, androidDeviceInfo, androidNote };

/** For a caller beside which the note does not show. */
type FailureListener = (text: string) => void;

async function refreshAndroidDevice(): Promise<void> {
  const info = await optional(() => androidDevice()?.info());
  if (info) setInfo((before) => keepUnchanged(before, info));
}

/** Android tells of no change, so it is asked for as long as the calling component lives. */
export function watchAndroidDevice(everyMs: number): void {
  if (!androidDevice()) return;
  void refreshAndroidDevice();
  createTimer().every(everyMs, refreshAndroidDevice);
}

/** When a locked tablet that is unlocked now will lock again. */
export function unlockedUntil(): number | undefined {
  const kiosk = androidDeviceInfo()?.kiosk;
  return kiosk?.owner && !kiosk.locked ? kiosk.until : undefined;
}

function answeredInTime<T>(call: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const timedOut = () => reject(new Error(translate("{name} timed out", { name: translate("Android") })));
    const timer = setTimeout(timedOut, answerTimeoutMs);
    void call.then(resolve, reject).then(() => clearTimeout(timer));
  });
}

export async function runAndroidAction(action: AndroidAction, onFailure?: FailureListener): Promise<void> {
  const device = androidDevice();
  if (!device || androidBusy()) return;
  setBusy(true);
  setNote("");
  try {
    setNote(await answeredInTime(action(device)));
  } catch (failure) {
    setNote(translate("Android didn't change it: {x}", { x: failureText(failure) }));
    onFailure?.(androidNote());
  }
  setBusy(false);
  void refreshAndroidDevice();
}

export function openAndroidSettings(panel?: "wifi", onFailure?: FailureListener): void {
  androidDevice()
    ?.openSettings?.(panel ? { panel } : {})
    .catch((failure) => {
      setNote(failureText(failure));
      onFailure?.(androidNote());
    });
}
