// Keeps this page's one link to a store agent: finds the agent, opens the link, and makes a new one when
// it ends. There is never more than one attempt or one timer, so never a second link feeding the store.
import { batch } from "solid-js";
import { type AgentLink, type AgentMessage, type HelloMessage, minuteMs, translate } from "#core";
import { hostAndPortOf } from "#native/agent-address.ts";
import { isAgentThere } from "#native/agent-health.ts";
import { pause } from "#native/pause.ts";
import { needs } from "../needs.ts";
import { isWebTill, mockMode, pageUrl } from "../page/page.ts";
import { defaultAgentUrl, remoteTillOf } from "../page/page-address.ts";
import { AgentChoice, type AgentFailure } from "./agent-choice.ts";
import { followClockOf } from "./agent-clock.ts";
import { failPendingCommands, latestTimeOut } from "./agent-command.ts";
import { handleAgentMessage } from "./agent-messages.ts";
import { agentStore, realAgent } from "./agent-store.ts";
import {
  agentUrl,
  currentAgentLink,
  pairingState,
  setAgentUrl,
  setCurrentAgentLink,
  setLinkStatus,
  setPairingState,
  setRemoteTill,
} from "./link-state.ts";
import { reconnectDelay } from "./reconnect-delay.ts";
import {
  hasLeftStore,
  homeTill,
  isInPlaceOfHome,
  isOfAnotherStore,
  ownTills,
  refuseScreenToken,
} from "./screen-home.ts";
import { sendAuth } from "./screen-identity.ts";
import { openSocketLink } from "./socket-link.ts";
import { isUpToDate, waysHome } from "./way-home.ts";

const resolver = mockMode ? undefined : window.__korvuResolveAgent;
const overSocket = !mockMode && !isWebTill;
const choice = resolver && overSocket ? new AgentChoice(resolver) : undefined;

const resolverRetryMs = 1000;
/** Agents push their status every 3 s at least. */
const usualSilenceMs = 3000;
/** Where there is no other agent to go to, patience costs less. */
const patientMs = 10_000;
const longestSilenceMs = choice ? usualSilenceMs : patientMs;
/** Its first word is the whole state, which a busy agent or a weak network may take long to bring. */
const longestFirstWordMs = 30_000;
/** Another agent is worth moving to if it speaks as soon as the new link then expects it to. */
const elsewhereMs = 2 * usualSilenceMs;
const watchdogTickMs = 500;
const lookAroundMs = 5000;
const replacedRestMs = 5 * minuteMs;
/** How often in a row an agent may leave unanswered whether it is there. */
const mostMissed = 2;

let attempting = false;
let retryTimer: number | undefined;
let reconnectTries = 0;
let lastUrl: string | undefined;
let webTillLink: AgentLink | undefined;
/** By name and address, when another device last answered in that till's place, which may be gone for good. */
const replacedAt = new Map<string, number>();

if (choice) keepLooking(choice);

export async function connectAgent(): Promise<void> {
  if (attempting || currentAgentLink()) return;
  clearTimeout(retryTimer);
  attempting = true;
  setLinkStatus("connecting");
  try {
    const url = await chooseAgent();
    if (url) adopt(await makeLink(url), url);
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
  choice?.startOver();
  setPairingState(null);
  void connectAgent();
}

/** Undefined when the resolver finds no agent. */
async function chooseAgent(): Promise<string | undefined> {
  const url = choice ? await choice.next(lastUrl).catch(() => undefined) : defaultAgentUrl(pageUrl);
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

function hasAnswered(): void {
  reconnectTries = 0;
  setLinkStatus("open");
}

type Refusal = Extract<AgentMessage, { t: "pairing" }>;
/** Why an agent is of no use to this screen, or that it has taken it. */
type Verdict = AgentFailure | "taken";

/** What an agent's word says about that; nothing, where it is about something else. */
function verdictOf(message: AgentMessage): Verdict | undefined {
  if (message.t === "pairing") return message.state;
  if (message.t !== "hello" && message.t !== "status") return undefined;
  const isHello = message.t === "hello";
  // Another store's agent is as good as none: this screen goes on showing its own store, and looking for it.
  if (isHello && isOfAnotherStore(message.status?.store)) return "mute";
  // A removed one knows the store's orders, but what is sold on it never reaches the other tills.
  return hasLeftStore(message.status, isHello ? message.paired : undefined) ? "removed" : "taken";
}

function adopt(link: AgentLink, url: string): void {
  const isCurrent = () => currentAgentLink() === link;
  // Agents inside the page cannot go away, and speak too seldom for the watchdog.
  const watchdog = overSocket ? watchForSilence(link, url) : undefined;
  let verdict: Verdict = "mute";
  let looking = false;
  setCurrentAgentLink(link);
  link.onopen = () => {
    if (!isCurrent()) return;
    watchdog?.opened();
    // A hung agent's socket may still open, so only its first word shows that somebody is there.
    if (overSocket) sendAuth(link, url);
    else hasAnswered();
  };
  link.onmessage = (message) => {
    if (!isCurrent()) return;
    watchdog?.heard(message);
    const latest = verdictOf(message);
    if (latest === "mute") {
      link.close();
      return;
    }
    hasAnswered();
    if (latest === "taken" && verdict !== "taken") {
      if (overSocket) void followClockOf(url);
      choice?.startOver();
    }
    verdict = latest ?? verdict;
    if (message.t === "pairing") void turnedAway(message);
    else if (latest === "removed" && choice && !choice.hasFailed(url)) {
      // Only when no other agent is left does this screen come back to it, and say so.
      choice.failed(url, latest);
      link.close();
    } else handleAgentMessage(message);
  };
  link.onclose = () => {
    if (!isCurrent()) return;
    watchdog?.stop();
    setCurrentAgentLink(undefined);
    failPendingCommands(translate("Lost connection to this till"));
    if (verdict === "taken") choice?.failed(url, "gone");
    if (verdict === "mute") choice?.failed(url, "mute");
    if (looking) setLinkStatus("closed");
    else retryAfter(nextDelay());
  };

  /** This screen is made to wait, or told that it was turned away, only when no other agent is left. */
  async function turnedAway(refusal: Refusal): Promise<void> {
    if (overSocket && refuseScreenToken(url, refusal)) {
      link.close();
      return;
    }
    if (!choice) {
      handleAgentMessage(refusal);
      return;
    }
    choice.failed(url, refusal.state);
    looking = true;
    const next = await choice.next(url).catch(() => url);
    looking = false;
    const isClosed = currentAgentLink() === undefined && !attempting;
    if (verdict === "taken" || !(isCurrent() || isClosed)) return;
    if (next === url) handleAgentMessage(refusal);
    else setPairingState(null);
    if (isClosed) retryAfter(nextDelay());
    else if (next !== url) link.close();
  }
}

/** While no agent takes this screen. */
function isTurnedAway(): boolean {
  return pairingState() !== null || hasLeftStore(realAgent.status, agentStore.paired ?? true);
}

/** One look at a time: each costs the other agent its whole state. */
function keepLooking(choice: AgentChoice): void {
  setTimeout(async () => {
    try {
      await (isTurnedAway() ? lookAround(choice) : goHome(choice));
    } finally {
      keepLooking(choice);
    }
  }, lookAroundMs);
}

/** The wait at one till goes on while the others are asked, so its code stays the same. */
async function lookAround(choice: AgentChoice): Promise<void> {
  const url = await choice.recovered(lastUrl ?? "", ownTills()[0]?.address);
  if (!url) return;
  const answer = await answerOf(url, elsewhereMs).catch(() => "mute" as const);
  if (typeof answer === "string") choice.failed(url, answer);
  else if (isTurnedAway()) {
    choice.want(url);
    setPairingState(null);
    const link = currentAgentLink();
    if (link) link.close();
    else void connectAgent();
  }
}

async function goHome(choice: AgentChoice): Promise<void> {
  for (const { till, address: url } of waysHome()) {
    const place = `${till} ${url}`;
    const isReplaced = performance.now() - (replacedAt.get(place) ?? -Infinity) < replacedRestMs;
    if (!url || url === agentUrl() || isReplaced || !choice.mayTake(url)) continue;
    const answer = await answerOf(url, longestSilenceMs).catch(() => "mute" as const);
    // A till that would have to ask a manager again is not asked twice.
    if (typeof answer === "string") {
      if (answer !== "mute") choice.failed(url, answer);
    } else if (answer.device !== till && !(till === homeTill() && isInPlaceOfHome(answer, url))) {
      replacedAt.set(place, performance.now());
    } else if (isUpToDate(answer.state) && waysHome().some(({ address }) => address === url)) {
      choice.want(url);
      currentAgentLink()?.close();
      return;
    }
  }
}

/** What an agent says to this screen, on a link that ends with the answer. */
async function answerOf(url: string, withinMs: number): Promise<HelloMessage | AgentFailure> {
  const link = openSocketLink(url);
  return new Promise((resolve) => {
    const timer = setTimeout(() => link.close(), withinMs);
    link.onopen = () => sendAuth(link, url);
    link.onmessage = (message) => {
      const verdict = verdictOf(message);
      if (!verdict) return;
      // Who has yet to see its own token has not refused this screen for good.
      const isOver = message.t !== "pairing" || !refuseScreenToken(url, message);
      if (verdict !== "taken") resolve(isOver ? verdict : "mute");
      else if (message.t === "hello") resolve(message);
      link.close();
    };
    link.onclose = () => {
      clearTimeout(timer);
      resolve("mute");
    };
  });
}

/** A pulled cable closes no socket, and one may never open: silence is the only sign to look again. */
function watchForSilence(link: AgentLink, url: string) {
  let heardAt = performance.now();
  /** Each time that nobody has said a word, the next one is given longer. */
  const untilFirstWord = (mostMs: number) => Math.min(mostMs, longestSilenceMs * (1 + reconnectTries));
  let limitMs = untilFirstWord(patientMs);
  let silence: { from: number; to: number } | undefined;

  /** An answer was lost in it, and so may be the news: only the next link's `hello` brings the whole state. */
  function hasMissedNews(): boolean {
    const lost = latestTimeOut();
    return !!silence && !!lost && lost.sentAt < silence.to && lost.at > silence.from;
  }

  const isWaiting = () => limitMs === Infinity && currentAgentLink() === link;

  /** An agent has nothing to tell a screen that waits to be allowed, but answers when asked whether it is there. */
  async function watchWait(): Promise<void> {
    for (let missed = 0; missed < mostMissed; ) {
      await pause(lookAroundMs);
      if (!isWaiting()) return;
      missed = (await isAgentThere(hostAndPortOf(url), patientMs)) ? 0 : missed + 1;
    }
    if (isWaiting()) link.close();
  }

  const timer = setInterval(() => {
    const isGone = performance.now() - heardAt > limitMs;
    if (currentAgentLink() === link && (isGone || hasMissedNews())) link.close();
  }, watchdogTickMs);
  return {
    opened() {
      heardAt = performance.now();
      limitMs = untilFirstWord(longestFirstWordMs);
    },
    heard(message: AgentMessage) {
      const now = performance.now();
      const isWait = message.t === "pairing" && message.state === "waiting";
      if (isWait && !isWaiting()) void watchWait();
      limitMs = isWait ? Infinity : longestSilenceMs;
      if (now - heardAt > usualSilenceMs) silence = { from: heardAt, to: now };
      heardAt = now;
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
