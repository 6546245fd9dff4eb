// Reads the stored log at start, from its latest cut on, and cuts it again when it has grown. A cut is one record,
// written in one transaction: a page that is killed meanwhile starts from the cut before. No event is ever deleted.
import {
  CustomerOrders,
  type CutPlace,
  cutLog,
  dayMs,
  type EventEnvelope,
  isFiniteNumber,
  isRecord,
  type LogCut,
  liesBehind,
  nextCutPlace,
  ownEntry,
  type Projector,
  type ProjectorBase,
  reachesBehind,
} from "#core";
import type { Surroundings } from "./surroundings.ts";
import type { AgentDatabase, AgentRegistration } from "./web-till.ts";

/** Under another number all logs are cut anew: for the day when a cut holds something else. */
const placesKey = "log_cuts_1";
/** The events held when the late ones were last noted. An older app that ran since has noted none. */
const heldKey = "log_cuts_vv";
const cutKey = ({ day }: CutPlace) => `log_cut_${day}`;
const lateKey = ({ day }: CutPlace) => `log_cut_${day}_late`;

/** About three weeks of a busy store: as much as a small device folds at once. */
const eventsAtOnce = 50_000;
/** Some earlier cuts are kept, for an event that comes late. */
const cutsApartMs = 28 * dayMs;
const cutsStored = 4;

/** Nothing lies behind it. */
const logStart: CutPlace = { day: "", upTo: "", at: 0 };

interface LogReader {
  database: AgentDatabase;
  registration: AgentRegistration;
  project(events: readonly EventEnvelope[], base?: ProjectorBase): Promise<Projector>;
  warn: Surroundings["warn"];
}

interface CutReader extends LogReader {
  /** The greatest number up to which head office holds this device's events, as far as it was heard of. */
  confirmed: number;
  /** The vector of the stored events. */
  held: unknown;
}

export interface LogCuts {
  /** Of the cut on which the log was folded. */
  place: CutPlace;
  /** The places of all stored cuts, the earliest first, also of those that have to be made anew. */
  stored: readonly CutPlace[];
  /** Whether all that came late for them is noted. Otherwise no start may rely on them, until there is a new one. */
  noted: boolean;
}

export interface StoredLog extends LogCuts {
  /** Those to fold, on top of the base. */
  events: EventEnvelope[];
  base?: ProjectorBase;
  /** The greatest number of this device's events behind the cut. */
  sent: number;
}

type StoredCut = LogCut & Pick<StoredLog, "sent">;

function isPlace(value: unknown): value is CutPlace {
  return (
    isRecord(value) &&
    typeof value.day === "string" &&
    typeof value.upTo === "string" &&
    isFiniteNumber(value.at)
  );
}

function isCut(value: unknown): value is StoredCut {
  return isPlace(value) && "kept" in value && Array.isArray(value.kept) && "base" in value && "sent" in value;
}

/** Which events of each device are stored. */
export function heldEntries(vector: unknown, { noted }: LogCuts): Record<string, unknown> {
  return { vv: vector, ...(noted && { [heldKey]: vector }) };
}

/** What a start needs to find events that sort behind a cut, though they came after it was made. */
export async function lateEntries(
  database: AgentDatabase,
  cuts: readonly CutPlace[],
  events: readonly EventEnvelope[],
): Promise<Record<string, string[]>> {
  const entries: Record<string, string[]> = {};
  for (const cut of cuts) {
    const late = events.filter((event) => liesBehind(event, cut)).map(({ id }) => id);
    if (late.length > 0) entries[lateKey(cut)] = [...(await idList(database, lateKey(cut))), ...late];
  }
  return entries;
}

const visitsKey = (customerId: string) => `visits_${customerId}`;

async function idList(database: AgentDatabase, key: string): Promise<string[]> {
  const stored = await database.kvGet(key);
  return Array.isArray(stored) ? stored.filter((id) => typeof id === "string") : [];
}

/** Of the customer's orders behind the log's cut. */
export async function pastOrders(database: AgentDatabase, customerId: string): Promise<EventEnvelope[]> {
  return database.eventsOf(await idList(database, visitsKey(customerId)));
}

/** For `pastOrders`: by customer, the events of the orders that a cut leaves behind. */
async function visitEntries(database: AgentDatabase, left: readonly EventEnvelope[]) {
  const orders = new CustomerOrders();
  for (const event of left) orders.apply(event);
  const entries = [...orders.customerIds()].map(async (customerId) => {
    const key = visitsKey(customerId);
    const ids = orders.eventsOf(customerId).map(({ id }) => id);
    // A cut that is made anew leaves the same orders behind again.
    return [key, [...new Set([...(await idList(database, key)), ...ids])]];
  });
  return Object.fromEntries(await Promise.all(entries));
}

function withCut(places: readonly CutPlace[], next: CutPlace): CutPlace[] {
  const spaced: CutPlace[] = [];
  for (const place of places) {
    const before = spaced[spaced.length - 1];
    if (!before || place.at - before.at >= cutsApartMs) spaced.push(place);
  }
  return [...spaced, next].slice(-cutsStored);
}

export async function readLog(reader: LogReader): Promise<StoredLog> {
  const { database, registration } = reader;
  const [listed, atOffice] = [await database.kvGet(placesKey), await database.kvGet("cloudvv")];
  const stored = Array.isArray(listed) ? listed.filter(isPlace) : [];
  const confirmed = Number(isRecord(atOffice) && ownEntry(atOffice, registration.device)) || 0;
  const held = await database.kvGet("vv");
  const noted = JSON.stringify(held) === JSON.stringify(await database.kvGet(heldKey));
  for (let sound = noted ? stored : []; ; sound = sound.slice(0, -1)) {
    const places = sound.length > 0 ? sound : [logStart];
    const log = await readFrom({ ...reader, confirmed, held }, places, { stored, noted });
    if (log) return log;
  }
}

/** Nothing when the log has to be cut anew at the last of the places, from an earlier one. */
async function readFrom(
  reader: CutReader,
  places: readonly CutPlace[],
  cuts: Omit<LogCuts, "place">,
): Promise<StoredLog | undefined> {
  const { database, registration, confirmed } = reader;
  const [earliest = logStart, place = earliest] = [places[0], places[places.length - 1]];
  const cut = place.day === "" ? undefined : await database.kvGet(cutKey(place));
  if (place.day !== "" && !isCut(cut)) return undefined;
  const { base, kept = [], sent = 0 } = isCut(cut) ? cut : {};
  // Head office has lost events, and gets them again from before an earlier cut.
  if (sent > confirmed && place !== earliest) return undefined;

  const late = await database.eventsOf(await idList(database, lateKey(place)));
  const changesCut = (event: EventEnvelope) => reachesBehind(event, place) && !reachesBehind(event, earliest);
  let log: StoredLog = { events: [...kept, ...late], base, sent, place, ...cuts };
  let sound = places;
  for (let last = place.upTo; ; ) {
    const page = await database.eventsAfter(last, eventsAtOnce);
    const events = page.filter((event) => event.store === registration.store.id);
    if (last === place.upTo && [...late, ...events].some(changesCut)) return undefined;
    log.events = log.events.concat(events);
    const shorter = await cutAgain(reader, log, sound);
    if (shorter) {
      log = shorter;
      sound = shorter.stored;
    }
    if (page.length < eventsAtOnce) return log;
    last = page[page.length - 1]?.id ?? last;
  }
}

/** Only what head office has is left behind: it may ask for the rest at any time. */
async function cutAgain(
  { database, registration, confirmed, held, project, warn }: CutReader,
  { events, base, place: from, ...log }: StoredLog,
  sound: readonly CutPlace[],
): Promise<StoredLog | undefined> {
  const place = nextCutPlace(events, from.day);
  if (!place) return undefined;
  const behind = events.filter((event) => liesBehind(event, place));
  const own = behind.filter(({ device }) => device === registration.device);
  const sent = own.reduce((greatest, { seq }) => Math.max(greatest, seq), log.sent);
  if (sent > confirmed) return undefined;

  const cut: StoredCut = { ...cutLog(await project(behind, base), behind, place, base), sent };
  const kept = new Set(cut.kept);
  const left = behind.filter((event) => !kept.has(event));
  const stored = withCut(sound, place);
  const dropped = log.stored.filter((earlier) => !stored.includes(earlier));
  const cleared = dropped.flatMap((earlier) => [cutKey(earlier), lateKey(earlier)]).map((key) => [key, null]);
  try {
    await database.putEvents([], {
      ...Object.fromEntries(cleared),
      ...(await visitEntries(database, left)),
      [cutKey(place)]: cut,
      [lateKey(place)]: [],
      [heldKey]: held,
      [placesKey]: stored,
    });
  } catch (failure) {
    // So it is folded at its full length, and cut at the next start.
    warn("The log's cut was not stored", failure);
    return undefined;
  }
  const after = events.filter((event) => !liesBehind(event, place));
  return { events: [...cut.kept, ...after], base: cut.base, sent, place, stored, noted: true };
}
