// What the hosting apps put on the window: the mobile app its plug-ins, the desktop app its commands.
// In a browser there is neither. The native shell shares this file, so it imports only types.
import type { DevicePlugin, NativePlugins } from "./plugins.ts";
import type { ShellSettings } from "./shell-settings.ts";

export interface NativeBridge {
  platform: "android" | "ios";
  plugins: Partial<NativePlugins>;
}

export type DesktopCommand =
  "customer_display" | "reset_device" | "fingerprint_allow" | "update_status" | "update_now" | "restart_app";

export interface DesktopBridge {
  call(command: DesktopCommand, args?: Record<string, unknown>): Promise<unknown>;
}

declare global {
  interface Window {
    __korvuNative?: NativeBridge;
    __korvuDesktop?: DesktopBridge;
    /** Which app this build is. */
    __korvuApp?: "till" | "ready";
    /** What the native shell offers the app. */
    __korvuShell?: {
      settings: Pick<ShellSettings, "mode" | "agents">;
      /** The agents that announce themselves on the network, by "host:port". */
      found: ReadonlyMap<string, { device: string; store: string }>;
      openPanel(): void;
      openFirstRun(asked?: boolean): void;
      /** Set by the app: what must be finished on its screen before a restart. */
      finishFirst?: () => string | undefined;
    };
    /**
     * The native shell's choice of agent, as a socket address. It ranks the one that just failed last, and with
     * `failedUrls` all of those, in that order.
     */
    __korvuResolveAgent?: (failedUrl?: string, failedUrls?: readonly string[]) => Promise<string>;
  }
}

/** Null outside the mobile app. */
export function nativePlatform(): NativeBridge["platform"] | null {
  return window.__korvuNative?.platform ?? null;
}

/** Null outside the mobile app, and where the app lacks that plug-in. */
export function nativePlugin<N extends keyof NativePlugins>(name: N): NativePlugins[N] | null {
  return window.__korvuNative?.plugins[name] ?? null;
}

export function androidDevice(): DevicePlugin | null {
  return nativePlatform() === "android" ? nativePlugin("KorvuDevice") : null;
}

/** Null outside the desktop app. */
export function desktopBridge(): NonNullable<Window["__korvuDesktop"]> | null {
  return window.__korvuDesktop ?? null;
}

export function korvuShell(): NonNullable<Window["__korvuShell"]> | null {
  return window.__korvuShell ?? null;
}

export async function callDesktop(command: DesktopCommand, args?: Record<string, unknown>): Promise<unknown> {
  const bridge = desktopBridge();
  if (!bridge) throw new Error(`${command} needs the desktop app`);
  return bridge.call(command, args);
}
