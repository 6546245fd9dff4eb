// Keeps this page's one link to a store agent: finds the agent, opens the link, and makes a new one when
// it ends. There is never more than one attempt or one timer, so never a second link feeding the store.
//
// All that a page remembers of its agents:
//   here            the attempt that is under way or due, and how many in a row have brought no word
//   link-state      the link, its agent's address, and that agent's word when it turns the screen away
//   agent-choice    which agents were of no use, until one takes the screen
//   way-home        when somebody last touched the screen
//   screen-home     for which store and till the screen sells, kept on the device
//   screen-tokens   by which token each agent knows it, kept on the device
//   agent-command   who is asking, and which commands this link has yet to answer
import { type AgentLink, type AgentMessage, type HelloMessage, minuteMs, translate } from "#core";
import { hostAndPortOf } from "#native/agent-address.ts";
import { isAgentThere } from "#native/agent-health.ts";
import { pause } from "#native/pause.ts";
import { needs } from "../needs.ts";
import { isWebTill, mockMode, pageUrl } from "../page/page.ts";
import { defaultAgentUrl } from "../page/page-address.ts";
import { AgentChoice } from "./agent-choice.ts";
import { followClockOf } from "./agent-clock.ts";
import { failPendingCommands } from "./agent-command.ts";
import { handleAgentMessage } from "./agent-messages.ts";
import { type AgentFailure, lookEveryMs, noneFoundMs, reconnectDelay } from "./agent-rest.ts";
import { agentStore, realAgent } from "./agent-store.ts";
import {
  agentUrl,
  currentAgentLink,
  pairingState,
  setAgentUrl,
  setCurrentAgentLink,
  setLinkStatus,
  setPairingState,
} from "./link-state.ts";
import { hasLeftStore, isOfAnotherStore, ownTills, refuseScreenToken } from "./screen-home.ts";
import { sendAuth } from "./screen-identity.ts";
import { openSocketLink } from "./socket-link.ts";
import { mayGoHomeTo, waysHome } from "./way-home.ts";

const overSocket = !mockMode && !isWebTill;
const choice =
  overSocket && window.__korvuResolveAgent ? new AgentChoice(window.__korvuResolveAgent) : undefined;

/** Agents push their status every 3 s at least, and that may take a moment on its way. */
const longestSilenceMs = 3500;
/** An agent's first word is the whole state, which a busy one or a weak network may take long to bring. */
const longestFirstWordMs = 30_000;
/** For an agent that may have no news, and then for its answer. */
const patientMs = 7000;
/** One that pushes its status does so every few seconds. After this, its link is dead, though it answers on another. */
const longestWithoutStatusMs = 30_000;

let attempting = false;
let retryTimer: number | undefined;
let reconnectTries = 0;

if (choice) void keepLooking(choice);

/** To the agent at `to`, else to whichever the native shell names, or this page's own. */
export async function connectAgent(to?: string): Promise<void> {
  if (attempting || currentAgentLink()) return;
  clearTimeout(retryTimer);
  attempting = true;
  setLinkStatus("connecting");
  try {
    const url = to ?? (await chooseAgent());
    if (url) adopt(await makeLink(url), url);
    else retryAfter(noneFoundMs);
  } catch (error) {
    console.error("No link to the agent could be made", error);
    retryAfter(nextDelay());
  } finally {
    attempting = false;
  }
}

/** The user's way back after a till turned this screen away, and may have left the link open. */
export function askAgain(): void {
  currentAgentLink()?.close();
  choice?.startOver();
  setPairingState(null);
  void connectAgent();
}

/** Undefined when the resolver finds no agent. */
async function chooseAgent(): Promise<string | undefined> {
  return choice ? choice.next(agentUrl()).catch(() => undefined) : defaultAgentUrl(pageUrl);
}

async function makeLink(url: string): Promise<AgentLink> {
  setAgentUrl(url);
  if (mockMode) return (await import("../mock/mock-link.ts")).mockLink();
  return isWebTill ? needs().openWebTillLink() : openSocketLink(url);
}

/** An agent has taken this screen, or is of no use to it. */
type Standing = "taken" | AgentFailure;

/** What an agent's word says about that; nothing, where it is about something else. */
function standingBy(message: AgentMessage, url: string): Standing | undefined {
  // It refused another agent's token, and has yet to see the one that it gave itself.
  if (message.t === "pairing") return refuseScreenToken(url, message) ? "mute" : message.state;
  // A removed one knows the store's orders, but what is sold on it never reaches the other tills.
  if (message.t === "status") return hasLeftStore(message.status) ? "removed" : undefined;
  if (message.t !== "hello") return undefined;
  // Another store's agent is as good as none: this screen goes on showing its own store, and looking for it.
  if (isOfAnotherStore(message.status?.store)) return "mute";
  return hasLeftStore(message.status, message.paired) ? "removed" : "taken";
}

/** One that refuses is left at once. When the resolver names it again, no other is left, and the screen says so. */
function isPassedOver(standing: Standing | undefined, url: string): boolean {
  if (!standing || standing === "taken") return false;
  return standing === "mute" || (choice !== undefined && !choice.hasFailed(url));
}

function adopt(link: AgentLink, url: string): void {
  const isCurrent = () => currentAgentLink() === link;
  let standing: Standing = "mute";
  let silence: number | undefined;
  /**
   * When the latest status came. `Infinity` while the agent has pushed none since it took this screen, or made it wait: its
   * lack ends no link. Until the first word it lies ahead, as that brings the whole state.
   */
  let statusAt = performance.now() + 2 * minuteMs;
  setCurrentAgentLink(link);
  awaitWord();

  link.onopen = () => {
    if (!isCurrent()) return;
    awaitWord();
    // A hung agent's socket may still open, so only its first word shows that somebody is there.
    if (overSocket) sendAuth(link, url);
    else setLinkStatus("open");
  };
  link.onmessage = (message) => {
    if (!isCurrent()) return;
    const latest = standingBy(message, url);
    if (latest === "taken" && standing !== "taken") {
      choice?.startOver();
      if (overSocket) void followClockOf(url);
    }
    if (message.t === "status") statusAt = performance.now();
    else if (latest && latest !== standing) statusAt = Infinity;
    standing = latest ?? standing;
    if (isPassedOver(latest, url)) {
      link.close();
      return;
    }
    reconnectTries = 0;
    awaitWord();
    setLinkStatus("open");
    handleAgentMessage(message);
  };
  link.onclose = () => {
    if (!isCurrent()) return;
    clearTimeout(silence);
    silence = undefined;
    setCurrentAgentLink(undefined);
    choice?.failed(url, standing === "taken" ? "gone" : standing);
    failPendingCommands(translate("Lost connection to this till"));
    retryAfter(nextDelay());
  };

  /** Where there is no other agent to go to, or a person has yet to decide. When asked, it says that it is there. */
  function mayHaveNoNews(): boolean {
    return !choice || standing === "waiting";
  }

  /** A pulled cable closes no socket, and one may never open: silence is the only sign to look again. */
  function awaitWord(): void {
    // Each time that nobody has said a word, the next one is given longer.
    const firstWordMs = Math.min(longestSilenceMs * (1 + reconnectTries), longestFirstWordMs);
    const patienceMs = mayHaveNoNews() ? patientMs : standing === "mute" ? firstWordMs : longestSilenceMs;
    clearTimeout(silence);
    // Agents inside the page cannot go away, and speak too seldom.
    if (overSocket) silence = window.setTimeout(noteSilence, patienceMs);
  }

  async function noteSilence(): Promise<void> {
    const noted = silence;
    const isThere = mayHaveNoNews() && (await isAgentThere(hostAndPortOf(url), patientMs));
    if (noted !== silence) return;
    if (isThere && performance.now() - statusAt <= longestWithoutStatusMs) awaitWord();
    else link.close();
  }
}

/** While no agent takes this screen. */
function isTurnedAway(): boolean {
  return pairingState() !== null || hasLeftStore(realAgent.status, agentStore.paired ?? true);
}

/** One look at a time: each costs the other agent its whole state. */
async function keepLooking(choice: AgentChoice): Promise<void> {
  for (;;) {
    await pause(lookEveryMs);
    await lookAround(choice).catch((error) => console.error("No other agent could be asked", error));
  }
}

/** For an agent that takes this screen, while none does; else for its own till's. */
async function lookAround(choice: AgentChoice): Promise<void> {
  const ownAddresses = () => ownTills().map(({ address }) => address);
  const urls = isTurnedAway() ? [...(await choice.all()), ...ownAddresses()] : waysHome();
  for (const url of new Set(urls)) {
    if (url === agentUrl() || choice.isResting(url)) continue;
    // One that was mistyped cannot even be opened.
    const answer = await answerOf(url).catch((): AgentFailure => "mute");
    if (typeof answer === "string") choice.failed(url, answer);
    else if (isTurnedAway() || mayGoHomeTo(answer, url)) {
      // The wait at one till went on until now, so its code stayed the same.
      setPairingState(null);
      currentAgentLink()?.close();
      void connectAgent(url);
      return;
    } else choice.failed(url, "behind");
  }
}

/** What an agent says to this screen, on a link that ends with the answer. */
async function answerOf(url: string): Promise<HelloMessage | AgentFailure> {
  const link = openSocketLink(url);
  return new Promise((resolve) => {
    // As long as the link that would follow has for its first word.
    const timer = setTimeout(() => link.close(), 2 * longestSilenceMs);
    link.onopen = () => sendAuth(link, url);
    link.onmessage = (message) => {
      const standing = standingBy(message, url);
      if (!standing) return;
      if (standing !== "taken") resolve(standing);
      else if (message.t === "hello") resolve(message);
      link.close();
    };
    link.onclose = () => {
      clearTimeout(timer);
      resolve("mute");
    };
  });
}

function nextDelay(): number {
  return reconnectDelay({
    pairing: pairingState()?.state,
    hasResolver: choice !== undefined,
    tries: reconnectTries++,
    random: Math.random(),
  });
}

function retryAfter(delayMs: number): void {
  if (delayMs < Infinity) retryTimer = window.setTimeout(connectAgent, delayMs);
  setLinkStatus("closed");
}
