// How far head office's lock leaves this device's settings open. It goes by the real agent: the practice
// sandbox knows neither lock nor staff.
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { remoteTill } from "#frame/agent/link-state.ts";
import { msLeft } from "#ui/countdown.ts";

/** False on a screen that uses the agent of another device. */
export function isOwnAgent(): boolean {
  return remoteTill() === null;
}

/** The lock is the agent's device's, so it does not bind a screen that only uses that agent. */
export function lockActive(): boolean {
  return realAgent.status?.device_lock !== undefined && isOwnAgent();
}

/** Head office's code was accepted, and its time has not run out. */
export function fullyOpen(): boolean {
  return lockActive() && msLeft(realAgent.status?.device_lock?.full_until ?? 0) > 0;
}

/** What the settings that move or wipe the device need. */
export function fullAccess(): boolean {
  return !lockActive() || fullyOpen();
}

/** What a manager is asked before the everyday settings; nothing where they open without one. */
export function everydayQuestion(): string | undefined {
  if (fullyOpen()) return undefined;
  if (lockActive()) {
    return translate(
      "Printers, adding devices, fingerprints and the other everyday settings. A manager must approve.",
    );
  }
  return realAgent.status?.staff?.count ? translate("This device's settings are for managers.") : undefined;
}
