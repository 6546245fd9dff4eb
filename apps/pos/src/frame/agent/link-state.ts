// How this page stands with its agent. Screens read the signals; only the frame writes them.
import { createSignal, untrack } from "solid-js";
import type { AgentLink, PairingState } from "#core";
import { isWebTill, mockMode } from "../page/page.ts";
import { remoteTillOf } from "../page/page-address.ts";

export type LinkStatus = "connecting" | "open" | "closed";

export const [linkStatus, setLinkStatus] = createSignal<LinkStatus>("connecting");

/** The socket address chosen by the latest attempt. */
export const [agentUrl, setAgentUrl] = createSignal<string>();

/** The agent's host and port when it runs on another device. */
export function remoteTill(): string | null {
  const url = agentUrl();
  return url && !mockMode && !isWebTill ? remoteTillOf(url) : null;
}

export const [pairingState, setPairingState] = createSignal<PairingState | null>(null);

/** Counts the messages that have brought a state, a patch or a status. */
export const [updateCount, setUpdateCount] = createSignal(0);

let currentLink: AgentLink | undefined;

export function setCurrentAgentLink(link: AgentLink | undefined): void {
  currentLink = link;
}

export function currentAgentLink(): AgentLink | undefined {
  return currentLink;
}

/** The agent link while it can carry a message. */
export function openAgentLink(): AgentLink | undefined {
  return untrack(linkStatus) === "open" ? currentLink : undefined;
}
