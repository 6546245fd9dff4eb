// What the device menu has Android do. Each action gives the note that tells how it went.
import { minuteMs, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import type { DevicePlugin } from "#native/plugins.ts";
import { hhmm } from "#ui/clock.ts";

/**
 * The text it resolves to becomes the note under the menu. A rejection is turned into a failure
 * note by runAndroidAction, so the actions here catch nothing themselves.
 */
export type AndroidAction = (device: DevicePlugin) => Promise<string>;

/**
 * Used for the message when Android's answer to an unlock names no end.
 */
const unlockedForMs = 15 * minuteMs;

/**
 * Switching on merely offers the app as Home; the choice is made in Android. The note therefore
 * depends on defaultHome in the answer, and says what to tap if another app is still chosen.
 */
export const makeHomeApp: AndroidAction = async (device) =>
  (await device.setHomeLauncher({ enabled: true })).defaultHome
    ? translate("Korvu is the Home app. The Home button, and starting the device, open Korvu.")
    : translate(
        'Android still uses another Home app. Tap "Choose Korvu as Home" and pick Korvu (and "Always" if Android asks).',
      );

/**
 * Here defaultHome means the opposite result: Android still lists the app after the switch-off, so
 * somebody has to pick another.
 */
export const stopHomeApp: AndroidAction = async (device) =>
  (await device.setHomeLauncher({ enabled: false })).defaultHome
    ? translate(
        'Android still lists Korvu as its Home app. Tap "Choose Home app" and pick the one the device had before.',
      )
    : translate("Korvu is no longer the Home app.");

/**
 * Serves both directions. With homeApp true the app is on offer and should have been picked; with
 * it false the app has been switched off and another should have been.
 */
export const chooseHomeApp: AndroidAction = async (device) => {
  const { homeApp, defaultHome } = await device.chooseHome();
  if (homeApp) {
    return defaultHome
      ? translate("Korvu is the Home app.")
      : translate("Android still uses another Home app. Korvu wasn't picked.");
  }
  return defaultHome
    ? translate("Android still lists Korvu as its Home app.")
    : translate("Korvu is no longer the Home app.");
};

/**
 * When the answer is not yet pinned, the note explains how to reply to Android's question.
 */
export const pinApp: AndroidAction = async (device) =>
  (await device.setPinned({ enabled: true })).pinned
    ? translate("Korvu is pinned.")
    : translate('Android asks "Pin this app?" (or "Pin Korvu Till?"): tap Pin, Got it or Start.');

/**
 * The answer is not looked at: a call that succeeds gives this note, and one that fails rejects
 * before it.
 */
export const unpinApp: AndroidAction = async (device) => {
  await device.setPinned({ enabled: false });
  return translate("Korvu is no longer pinned and won't ask to pin again.");
};

/** The agent records the approval first: after its refusal, Android is not asked. */
async function approvedBy(action: "unlock" | "release", approved_by: string): Promise<{ by: string }> {
  // The name passed on to Android is the one the agent answers with, not the argument.
  const { by } = await agentCommand("kioskApprove", { action, approved_by, device: agentStore.device });
  return { by };
}

/**
 * Makes the action for one approver. Nothing is asked of the agent or Android until the action is
 * run with a device.
 */
export function unlockKiosk(approver: string): AndroidAction {
  return async (device) => {
    const answer = await device.kioskUnlock(await approvedBy("unlock", approver));
    // If no end is given, it is reckoned from this device's clock: an unlock at 14:00 is announced
    // as lasting until 14:15.
    return translate(
      "Unlocked until {hhmm}. Android's settings work now (Wi-Fi, Bluetooth). The tablet locks again by itself.",
      { hhmm: hhmm(answer?.until ?? Date.now() + unlockedForMs) },
    );
  };
}

/**
 * Needs no approver, unlike unlocking and releasing.
 */
export const lockKiosk: AndroidAction = async (device) => {
  await device.kioskLock();
  return translate("Locked.");
};

/**
 * Like unlocking, it gets the agent's approval under its own action name before the tablet is
 * told.
 */
export function releaseKiosk(approver: string): AndroidAction {
  return async (device) => {
    await device.kioskRelease(await approvedBy("release", approver));
    return translate(
      "Released: this tablet is no longer locked to Korvu. It can be reset or used for other things. To lock it again, reset it and set it up with the QR code from HQ.",
    );
  };
}
