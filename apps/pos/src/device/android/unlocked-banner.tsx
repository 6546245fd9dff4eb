// Says on the status strip that a locked tablet is unlocked for a while.
import { Show } from "solid-js";
import { minuteMs, translate } from "#core";
import { Button } from "#ui/button.tsx";
import { fromDeviceClock, hhmm } from "#ui/clock.ts";
import { msLeft } from "#ui/countdown.ts";
import { toast } from "#ui/toasts.tsx";
import { lockKiosk } from "./android-actions.ts";
import { AndroidButton } from "./android-button.tsx";
import {
  openAndroidSettings,
  runAndroidAction,
  unlockedUntil,
  watchAndroidDevice,
} from "./android-device.ts";
import styles from "./unlocked-banner.module.css";

/**
 * In milliseconds.
 */
const lookEveryMs = 5000;

/**
 * The banner has no error line of its own, so all three of its buttons report a failure as a
 * toast.
 */
const showFailure = (text: string) => toast(text, "err");

/**
 * The minutes are rounded up: 61 seconds left reads as 2, and 59 as 1. `until` is in the device's
 * clock, so it goes through `fromDeviceClock` before the time left is measured, while `hhmm` gets
 * it unchanged.
 */
export function UnlockedBanner() {
  // Stands outside the `Show`, so the watch starts when the banner is mounted, even while the
  // tablet is locked and nothing is drawn.
  watchAndroidDevice(lookEveryMs);
  return (
    <Show when={unlockedUntil()}>
      {(until) => (
        <div class={`banner ${styles.banner}`} role="status">
          <p>
            {translate("Tablet unlocked until")} <b>{hhmm(until())}</b>{" "}
            {translate("({left} min left). It locks again by itself.", {
              left: Math.ceil(msLeft(fromDeviceClock(until())) / minuteMs),
            })}
          </p>
          <div class="cluster">
            <Button size="small" onPress={() => openAndroidSettings("wifi", showFailure)}>
              {translate("Wi-Fi settings")}
            </Button>
            <Button size="small" onPress={() => openAndroidSettings(undefined, showFailure)}>
              {translate("Android settings")}
            </Button>
            <AndroidButton size="small" onPress={() => runAndroidAction(lockKiosk, showFailure)}>
              {translate("Lock now")}
            </AndroidButton>
          </div>
        </div>
      )}
    </Show>
  );
}
