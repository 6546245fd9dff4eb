// What the device room offers the app. Every page loads this file, and with it all that is not lazy.
import { lazyModule, lazyView } from "#ui/lazy.tsx";

export type { AddDeviceProps } from "./join/add-device.tsx";
export { openPrinters } from "./printers/open-printers.ts";

export const AddDevice = lazyView(async () => (await import("./join/add-device.tsx")).AddDevice, []);
export const JoinStore = lazyView(async () => (await import("./join/join-store.tsx")).JoinStore);
export const DeviceMenu = lazyView(
  async () => (await import("./menu/device-menu.tsx")).DeviceMenu,
  ["till", "kds"],
);
export const UnlockedBanner = lazyView(
  async () => (await import("./menu/unlocked-banner.tsx")).UnlockedBanner,
  ["till", "kds"],
);
export const PairingOverlay = lazyView(
  async () => (await import("./pairing/pairing-overlay.tsx")).PairingOverlay,
);
export const RemoteView = lazyView(async () => (await import("./remote/remote-view.tsx")).RemoteView);
export const RemoteRestart = lazyView(
  async () => (await import("./remote/remote-restart.tsx")).RemoteRestart,
);
export const UpdateBanner = lazyView(async () => (await import("./updates/update-banner.tsx")).UpdateBanner);
export const DesktopUpdateBanner = lazyView(
  async () => (await import("./updates/desktop-update-banner.tsx")).DesktopUpdateBanner,
);
export const loadOtaUpdates = lazyModule(() => import("./updates/start-ota-updates.ts"), []);
