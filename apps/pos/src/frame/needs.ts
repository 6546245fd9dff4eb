// The few things that a lower layer needs from a room above it. app/ hands them down before anything runs.
import type { Component } from "solid-js";
import type { AgentLink } from "#core";

interface Needs {
  /** For the agent link: waits until this browser is registered, then gives the web till's own agent. */
  openWebTillLink: () => Promise<AgentLink>;
  /** For the status strip. */
  DeviceMenu: Component;
  UnlockedBanner: Component;
  openPrinters: () => void;
  /** For the kitchen display, in the web till. */
  WebTillMore: Component;
}

let handedDown: Needs | undefined;

export function handDown(all: Needs): void {
  handedDown = all;
}

/** Call it where it is used, not at the top of a file: modules load before the app starts. */
export function needs(): Needs {
  if (!handedDown) throw new Error("The app has not started");
  return handedDown;
}
