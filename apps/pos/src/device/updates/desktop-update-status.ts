// What the desktop app says of its own update.
import { isRecord, omitAbsent } from "#core";
import { callDesktop, desktopBridge } from "#native/bridge.ts";
import { optional } from "#native/plugins.ts";

export interface DesktopUpdateStatus {
  /** A downloaded update that waits to be installed. */
  version?: string;
  /** The last update that could not be installed. */
  failed?: { version: string; reason: string; at: number };
}

/** The desktop app gives a time in seconds or in milliseconds. */
function toMillis(time: number): number {
  return time > 0 && time < 1e12 ? time * 1000 : time;
}

function failureOf(reported: unknown): DesktopUpdateStatus["failed"] {
  const { version, reason, at } = isRecord(reported) ? reported : {};
  if (typeof version !== "string" || typeof reason !== "string") return undefined;
  return { version, reason, at: toMillis(Number(at) || 0) };
}

/** Undefined outside the desktop app, and when it does not answer. */
export async function desktopUpdateStatus(): Promise<DesktopUpdateStatus | undefined> {
  if (!desktopBridge()) return undefined;
  return optional(async () => {
    const answer = await callDesktop("update_status");
    const { version, failed } = isRecord(answer) ? answer : {};
    return omitAbsent({
      version: typeof version === "string" && version ? version : undefined,
      failed: failureOf(failed),
    });
  });
}

export async function desktopUpdateVersion(): Promise<string | undefined> {
  return (await desktopUpdateStatus())?.version;
}
