// What the device room offers the app. Every page loads this file, and with it all that is not lazy.
import { androidDevice, desktopBridge, nativePlugin } from "#native/bridge.ts";
import { everyScreen, lazyModule, lazyView } from "#ui/lazy.tsx";

export { openPrinters } from "./set-up/openers.ts";

/** In place of a banner that only another kind of device can show. */
const Nothing = () => null;

export const PairScreen = lazyView(async () => (await import("./join/pair-screen.tsx")).PairScreen, []);
export const JoinStore = lazyView(async () => (await import("./join/join-store.tsx")).JoinStore, everyScreen);
export const DeviceMenu = lazyView(
  async () => (await import("./menu/device-menu.tsx")).DeviceMenu,
  ["till", "kds"],
);
export const UnlockedBanner = androidDevice()
  ? lazyView(async () => (await import("./android/unlocked-banner.tsx")).UnlockedBanner, ["till", "kds"])
  : Nothing;
export const PairingOverlay = lazyView(
  async () => (await import("./pairing/pairing-overlay.tsx")).PairingOverlay,
  everyScreen,
);
export const RemoteView = lazyView(
  async () => (await import("./remote/remote-view.tsx")).RemoteView,
  everyScreen,
);
export const RemoteRestart = lazyView(
  async () => (await import("./remote/remote-restart.tsx")).RemoteRestart,
  everyScreen,
);
export const UpdateBanner = nativePlugin("KorvuUpdate")
  ? lazyView(async () => (await import("./updates/update-banner.tsx")).UpdateBanner, everyScreen)
  : Nothing;
export const DesktopUpdateBanner = desktopBridge()
  ? lazyView(
      async () => (await import("./updates/desktop-update-banner.tsx")).DesktopUpdateBanner,
      everyScreen,
    )
  : Nothing;
export const loadOtaUpdates = lazyModule(() => import("./updates/start-ota-updates.ts"), []);
