// This screen's home: the store that it belongs to, the till that it is or sells for, what kind of screen it is,
// and the agents that have allowed it. The link may fail over to any agent of the store, so whatever means this
// screen's own (its drawer, its printer, its purpose) asks here, never who answers just now.
//
// On a device with the native shell it is kept beyond the page: one that restarts during an outage meets another
// agent first. The shell forgets it when somebody sets the device up anew. An ordinary browser knows one agent.
import { createSignal, untrack } from "solid-js";
import { type AgentStatus, type DeviceRole, dayMs, isRecord } from "#core";
import { socketAddressOf } from "#native/agent-address.ts";
import { korvuShell } from "#native/bridge.ts";
import { homeKey, isHomeFor } from "#native/shell-settings.ts";
import { pageUrl } from "../page/page.ts";
import { keptStorage } from "../page/web-storage.ts";
import { agentUrl } from "./link-state.ts";

export { confirmScreenToken, keepScreenToken, refuseScreenToken, screenTokenFor } from "./screen-tokens.ts";

interface HomeTill {
  /** The device whose agent is the usual one. */
  till: string;
  /** Where its agent last answered. */
  address?: string;
}

interface Home extends HomeTill {
  /** "" until an agent has named it. */
  store: string;
  role: DeviceRole;
  /** Whose place this till has taken, until that one is back. */
  former?: HomeTill;
  /** The store's days on which others answered in its place: a device may lose its own date with its power. */
  awayOn?: string[];
}

/** How long a till may be away before the screen takes the one that answers for its own. */
const longestAbsenceMs = 7 * dayMs;
/** After a holiday, the till may merely be the last to be switched on. */
const fewestDaysAway = 3;

const isKept = window.__korvuResolveAgent !== undefined;

function areTexts(...values: unknown[]): boolean {
  return values.every((value) => typeof value === "string");
}

function isHome(value: unknown): value is Home {
  if (!isRecord(value)) return false;
  const { store, till, role, address = "", awayOn = [], former = { till } } = value;
  return (
    Array.isArray(awayOn) &&
    isRecord(former) &&
    areTexts(store, till, role, address, former.till, former.address ?? "", ...awayOn)
  );
}

function keptHome(): Home | undefined {
  const kept = isKept ? keptStorage.readJson(homeKey) : undefined;
  return isHome(kept) ? kept : undefined;
}

const [home, setHome] = createSignal(keptHome());
/** The device whose agent answers; "" before the first. */
const [answering, setAnswering] = createSignal("");

export { answering };

/** What this screen is for; null until it has met its first agent. */
export const homeRole = (): DeviceRole | null => home()?.role ?? null;

/** The device name of this screen's own till; "" until it has met its first agent. */
export const homeTill = (): string => home()?.till ?? "";

/** The tills to go back to, the best first: the usual one, however long it has been away, then what took its place. */
export function ownTills(): Required<HomeTill>[] {
  const kept = home();
  return [kept?.former, kept].flatMap((own) => (kept && own ? whereItIs(own, kept.store) : []));
}

/** A router may have given it another address since it last answered. */
function whereItIs({ till, address }: HomeTill, store: string): Required<HomeTill>[] {
  const shell = korvuShell();
  const announced = [...(shell?.found ?? [])].filter(
    ([, agent]) => agent.device === till && agent.store === store,
  );
  const [newest] = announced.pop() ?? [];
  if (newest) return [{ till, address: socketAddressOf(newest) }];
  // Where tills do not announce themselves, theirs were typed in, and one may have been given another's.
  const typed = shell?.settings.agents.map((one) => one.trim()).filter((one) => !shell.found.has(one)) ?? [];
  const places = new Set([...(address ? [address] : []), ...typed.map(socketAddressOf)]);
  return [...places].map((place) => ({ till, address: place }));
}

/**
 * Under another name at the address of this screen's till, it was renamed, or a new device stands there, with a drawer
 * of its own. One that was heard of elsewhere has only been given that address, and the screen's own has another.
 */
export function isInPlaceOfHome({ device, role }: MetAgent, address: string | undefined): boolean {
  const own = untrack(home);
  const isElsewhere = [...(korvuShell()?.found ?? [])].some(
    ([hostAndPort, agent]) => agent.device === device && socketAddressOf(hostAndPort) !== address,
  );
  const areTills = role === "till" && own?.role === "till";
  return areTills && address !== undefined && address === own.address && !isElsewhere;
}

/** Whether the agent that answers is this screen's own till's, and not one that stands in for it. */
export const isAtHome = (): boolean => answering() === homeTill();

/** This device runs the only agent that it ever uses. */
const isItsOwnTill = () => korvuShell()?.settings.mode === "till";

const usesAnyTill = () => isKept && !isItsOwnTill();

/** An agent of another store on the same network must not be sold on. */
export function isOfAnotherStore(store: string | undefined): boolean {
  const own = untrack(home)?.store;
  return Boolean(usesAnyTill() && own && store && store !== own);
}

/** That till was taken out of the store. It is the end for its own screen only: any other has the rest of the tills. */
export function hasLeftStore(status: AgentStatus | null | undefined, paired = status?.paired): boolean {
  return usesAnyTill() && Boolean(status?.removed || status?.wiped || paired === false);
}

export interface MetAgent {
  device: string;
  role: DeviceRole;
  store?: string;
  /** False while its device has yet to join a store. */
  paired?: boolean;
  state?: { business_day: string | null } | null;
}

function homeAfter(before: Home | undefined, agent: MetAgent): Home | undefined {
  const { device, role, store = before?.store ?? "" } = agent;
  const own = { store, till: device, role, address: untrack(agentUrl) };
  if (agent.paired === false) return usesAnyTill() ? before : undefined;
  if (!before || isItsOwnTill()) return own;
  if (!isHomeFor(pageUrl.pathname, before.role) && isHomeFor(pageUrl.pathname, role)) return own;
  const { till, address, former = { till, address } } = before;
  if (former.till === device) return own;
  if (till === device || isInPlaceOfHome(agent, own.address)) return { ...own, former };
  const today = agent.state?.business_day;
  // A kitchen's agent that happens to be the last one left makes no till a kitchen display.
  if (!today || role !== before.role) return before;
  const awayOn = [...new Set([...(before.awayOn ?? []), today])];
  const absenceMs = Date.parse(today) - Date.parse(awayOn[0] ?? today);
  const isReplaced = awayOn.length >= fewestDaysAway && absenceMs > longestAbsenceMs;
  return isReplaced ? { ...own, former } : { ...before, awayOn };
}

/** The agent that answers from now on. */
export function meetAgent(agent: MetAgent): void {
  const met = homeAfter(untrack(home), agent);
  setAnswering(agent.device);
  setHome(met);
  if (isKept) keptStorage.write(homeKey, met ? JSON.stringify(met) : null);
}
