// How far head office's lock leaves this device's settings open.
import { realAgent } from "#frame/agent/agent-store.ts";
import { remoteTill } from "#frame/agent/link-state.ts";
import { now } from "#ui/clock.ts";

/** The lock is the agent's device's, so it does not bind a screen that only uses that agent. */
export function lockActive(): boolean {
  return realAgent.status?.device_lock !== undefined && remoteTill() === null;
}

/** Head office's code was accepted, and its time has not run out. */
export function fullyOpen(): boolean {
  return lockActive() && (realAgent.status?.device_lock?.full_until ?? 0) > now();
}

/** What the settings that move or wipe the device need. */
export function fullAccess(): boolean {
  return !lockActive() || fullyOpen();
}
