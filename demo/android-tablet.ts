// Android's side of the device plug-in: Home app, pinning and the locked tablet, as changes to what `info` reports.
import { minuteMs } from "#core";
import type { DeviceInfo } from "#native/plugins.ts";

const unlockedForMs = 15 * minuteMs;

/** Whoever holds the tablet picks the app in Android's chooser, and agrees to pinning. */
export function androidOperations(info: () => DeviceInfo) {
  const change = (changes: DeviceInfo) => Object.assign(info(), changes);

  function changeKiosk(kiosk: NonNullable<DeviceInfo["kiosk"]>) {
    if (!info().kiosk?.owner) throw new Error("This app does not own the device");
    return change({ kiosk }).kiosk;
  }

  return {
    info() {
      const until = info().kiosk?.until;
      if (until && until <= Date.now()) change({ kiosk: { owner: true, locked: true } });
      return info();
    },
    setHomeLauncher: ({ enabled }: { enabled: boolean }) => change({ homeApp: enabled, defaultHome: false }),
    chooseHome: () => change({ defaultHome: info().homeApp }),
    setPinned: ({ enabled }: { enabled: boolean }) => change({ pin: enabled, pinned: enabled }),
    kioskUnlock: ({ by }: { by: string }) =>
      changeKiosk({ owner: true, locked: false, until: Date.now() + unlockedForMs, by }),
    kioskLock: () => changeKiosk({ owner: true, locked: true }),
    kioskRelease: () => changeKiosk({ owner: false }),
    openSettings() {
      if (info().kiosk?.locked) throw new Error("Android's settings are locked");
    },
  };
}
