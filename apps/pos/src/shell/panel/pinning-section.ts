// Whether Android holds the device on Korvu. Read only: the panel opens without a PIN, and switching these
// off needs a manager's.
import { type DeviceInfo, type DevicePlugin, optional } from "#native/plugins.ts";
import { checkbox, checkRow, element, fill, note } from "../elements.ts";

/**
 * Returns the empty section at once and fills it when the plugin has answered. It stays empty
 * without a plugin, or when the answer has no `homeApp`.
 */
export function pinningSection(device: DevicePlugin | undefined): HTMLElement {
  const section = element("div", "well");
  void optional(async () => {
    const info = await device?.info();
    if (info?.homeApp === undefined) return;
    // On an owned device the note takes the place of both switches.
    fill(section, ...(info.kiosk?.owner ? [note(lockedTabletText(info.kiosk))] : switches(info)));
  });
  return section;
}

function lockedTabletText({ until, locked }: { until?: number; locked?: boolean }): string {
  const clock = new Intl.DateTimeFormat("en-ZA", { hour: "2-digit", minute: "2-digit", hourCycle: "h23" });
  // Unlocked needs an end time and `locked` not set: with both `until` and `locked` present, the
  // text still says locked.
  const state = until && !locked ? `unlocked until ${clock.format(until)}.` : "locked to Korvu.";
  return `Locked tablet: ${state} A manager unlocks it for 15 minutes in This device on the till (tap the device name at the bottom right).`;
}

function switches({ homeApp, defaultHome, pin, pinned }: DeviceInfo): HTMLElement[] {
  // `homeApp` set without `defaultHome` means that the choice in Android is still to be made.
  const homeState = !homeApp ? "off" : defaultHome ? "on" : "on, not picked in Android yet";
  // What holds now goes before the setting: a pinned screen reads "pinned" even when `pin` is off.
  const pinState = pinned ? "pinned" : pin ? "on, not pinned now" : "off";
  return [
    checkRow(`Use Korvu as the Home app (${homeState})`, checkbox({ checked: homeApp, disabled: true })),
    checkRow(`Pin Korvu on screen (${pinState})`, checkbox({ checked: pin, disabled: true })),
    note(
      "Change these on the till screen: tap the device name at the bottom right. Switching them off needs a manager's PIN.",
    ),
  ];
}
