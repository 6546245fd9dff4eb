// Keeps this page's one link to a store agent: finds the agent, opens the link, and makes a new one when
// it ends. There is never more than one attempt or one timer, so never a second link feeding the store.
import { batch } from "solid-js";
import { type AgentLink, minuteMs, translate } from "#core";
import { needs } from "../needs.ts";
import { isWebTill, mockMode, pageUrl } from "../page/page.ts";
import { defaultAgentUrl, remoteTillOf } from "../page/page-address.ts";
import { failPendingCommands } from "./agent-command.ts";
import { handleAgentMessage } from "./agent-messages.ts";
import {
  currentAgentLink,
  openAgentLink,
  pairingState,
  setAgentUrl,
  setCurrentAgentLink,
  setLinkStatus,
  setPairingState,
  setRemoteTill,
} from "./link-state.ts";
import { reconnectDelay } from "./reconnect-delay.ts";
import { sendAuth } from "./screen-identity.ts";
import { openSocketLink } from "./socket-link.ts";

const resolverRetryMs = 1000;
const longestSilenceMs = 3000;
/** An agent has nothing to tell a screen that waits to be allowed, until it turns it away after ten minutes. */
const longestWaitMs = 11 * minuteMs;
const watchdogTickMs = 500;

const resolver = mockMode ? undefined : window.__korvuResolveAgent;
const overSocket = !mockMode && !isWebTill;

let attempting = false;
let retryTimer: number | undefined;
let reconnectTries = 0;
let lastUrl: string | undefined;
let webTillLink: AgentLink | undefined;

export async function connectAgent(): Promise<void> {
  if (attempting || currentAgentLink()) return;
  clearTimeout(retryTimer);
  attempting = true;
  setLinkStatus("connecting");
  try {
    const url = await chooseAgent();
    if (url) adopt(await makeLink(url));
    else retryAfter(resolverRetryMs);
  } catch (error) {
    console.error("No link to the agent could be made", error);
    retryAfter(nextDelay());
  } finally {
    attempting = false;
  }
}

/** The user's way back after a till turned this screen away. */
export function askAgain(): void {
  setPairingState(null);
  void connectAgent();
}

/** Undefined when the resolver finds no agent. */
async function chooseAgent(): Promise<string | undefined> {
  const url = resolver ? await resolver(lastUrl).catch(() => undefined) : defaultAgentUrl(pageUrl);
  if (!url) return undefined;
  lastUrl = url;
  batch(() => {
    setAgentUrl(url);
    setRemoteTill(overSocket ? remoteTillOf(url) : null);
  });
  return url;
}

async function makeLink(url: string): Promise<AgentLink> {
  if (mockMode) return (await import("../mock/mock-link.ts")).mockLink();
  return isWebTill ? loadWebTillLink() : openSocketLink(url);
}

async function loadWebTillLink(): Promise<AgentLink> {
  webTillLink ??= await needs().openWebTillLink();
  return webTillLink;
}

function adopt(link: AgentLink): void {
  const isCurrent = () => currentAgentLink() === link;
  // Agents inside the page cannot go away, and speak too seldom for the watchdog.
  const watchdog = resolver && overSocket ? watchForSilence(link) : undefined;
  setCurrentAgentLink(link);
  link.onopen = () => {
    if (!isCurrent()) return;
    reconnectTries = 0;
    watchdog?.heard();
    if (overSocket) sendAuth(link);
    setLinkStatus("open");
  };
  link.onmessage = (message) => {
    if (!isCurrent()) return;
    watchdog?.heard();
    handleAgentMessage(message);
  };
  link.onclose = () => {
    if (!isCurrent()) return;
    watchdog?.stop();
    setCurrentAgentLink(undefined);
    failPendingCommands(translate("Lost connection to this till"));
    retryAfter(nextDelay());
  };
}

/** A pulled cable closes no socket: silence is the only sign that the resolver should look elsewhere. */
function watchForSilence(link: AgentLink) {
  let heardAt = 0;
  const timer = setInterval(() => {
    const limitMs = pairingState()?.state === "waiting" ? longestWaitMs : longestSilenceMs;
    if (openAgentLink() === link && performance.now() - heardAt > limitMs) link.close();
  }, watchdogTickMs);
  return {
    heard() {
      heardAt = performance.now();
    },
    stop: () => clearInterval(timer),
  };
}

function nextDelay(): number | null {
  return reconnectDelay({
    pairing: pairingState()?.state,
    hasResolver: resolver !== undefined,
    tries: reconnectTries++,
    random: Math.random(),
  });
}

function retryAfter(delayMs: number | null): void {
  if (delayMs !== null) retryTimer = window.setTimeout(connectAgent, delayMs);
  setLinkStatus("closed");
}
