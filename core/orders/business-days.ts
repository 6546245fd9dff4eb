// Which business day is open. A day can be closed and opened again; each such round has a Z number,
// and the flash of a later Z shows only what came after the close of the one before.
import { closedDayTotals, type DayTotals, storedFigure } from "../day-end/day-totals.ts";
import { compareByTime } from "../events/compare-by-time.ts";
import type { StoreEvent } from "../events/envelope.ts";
import { dayMs, hourMs } from "../formats/days.ts";
import { entryOf } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import { isLongBefore } from "./derived-order.ts";
import type { TillState } from "./till-state.ts";

type Close = StoreEvent<"DayClosed">;
type DayEvent = StoreEvent<"DayOpened"> | Close;
type DayFields = Pick<TillState, "business_day" | "closed_days" | "day_z">;

interface DayRounds {
  z: number;
  status: "open" | "closed";
  /** The latest time at which this Z was opened or closed. */
  turnedAt: number;
  /** When any Z was closed. */
  closes: number[];
  /** What the latest Z before this one has reported. */
  base: DayTotals | undefined;
}

/** Tills that were out of each other's reach may both have closed a Z: the flash that told of most orders stands. */
function reportedBy(closes: readonly Close[]): DayTotals | undefined {
  const ordersIn = (totals: DayTotals) => storedFigure(totals.orders) + storedFigure(totals.voided_orders);
  return closes
    .flatMap(({ data }) => closedDayTotals(data) ?? [])
    .reduce<DayTotals | undefined>(
      (fullest, totals) => (fullest && ordersIn(fullest) > ordersIn(totals) ? fullest : totals),
      undefined,
    );
}

/** `events` are the opens and closes of one day, at least one. */
function dayZNumbering(events: readonly DayEvent[]): DayRounds {
  const opens = new Map<number, number>();
  const closes = new Map<number, Close[]>();
  let z = 1;
  for (const event of [...events].sort(compareByTime)) {
    const own = event.data.z ?? z;
    z = Math.max(z, own);
    if (event.type === "DayClosed") entryOf(closes, own, (): Close[] => []).push(event);
    else opens.set(own, event.device_time);
  }
  const openedAt = opens.get(z) ?? -Infinity;
  const closedAt = Math.max(...(closes.get(z) ?? []).map(({ device_time }) => device_time));
  const earlier = Math.max(...[...closes.keys()].filter((closed) => closed < z));
  return {
    z,
    status: openedAt > closedAt ? "open" : "closed",
    turnedAt: Math.max(openedAt, closedAt),
    closes: [...closes.values()].flat().map(({ device_time }) => device_time),
    base: reportedBy(closes.get(earlier) ?? []),
  };
}

const closedDaysShown = 7;
/** A day may be closed while its last food is on the fire, or stands on the pass. */
const lastServiceMs = hourMs;
/** From when its date begins in UTC. Who closes a day later may have a wrong clock. */
const longestDayMs = 30 * hourMs;

type Days = ReadonlyMap<string, DayRounds>;

function daysThatAre(days: Days, status: DayRounds["status"]): string[] {
  const found = [...days].filter(([, rounds]) => rounds.status === status);
  return found.map(([day]) => day).sort(compareText);
}

function dayFields(days: Days): DayFields {
  const reopened = [...days]
    .sort(([a], [b]) => compareText(a, b))
    .filter(([, { z }]) => z > 1)
    .map(([day, { z, base }]) => [day, omitAbsent({ z, base })]);
  return {
    business_day: daysThatAre(days, "open").pop() ?? null,
    closed_days: daysThatAre(days, "closed").slice(-closedDaysShown),
    ...(reopened.length > 0 && { day_z: Object.fromEntries(reopened) }),
  };
}

export class BusinessDays {
  private readonly events = new Map<string, DayEvent[]>();
  private readonly rounds = new Map<string, DayRounds>();
  private cache: DayFields | undefined;
  /** Of those that were ever closed. */
  private latestClosed = "";
  /** When any day was last closed, and no later than its date allows. */
  private latestClose = 0;

  file(event: DayEvent): void {
    const day = event.data.business_day;
    if (event.type === "DayClosed") {
      if (day > this.latestClosed) this.latestClosed = day;
      const closedAt = Math.min(event.device_time, Date.parse(day) + longestDayMs);
      // A day that no calendar has closes at no time.
      if (closedAt > this.latestClose) this.latestClose = closedAt;
    }
    const events = [...(this.events.get(day) ?? []), event];
    this.events.set(day, events);
    this.rounds.set(day, dayZNumbering(events));
    this.cache = undefined;
  }

  /**
   * Whether what was done at that time of that day, and promised for `dueAt`, is over. What was done or due in the day's
   * last hour is over when the next day ends, and what is due later than that, when a day ends after its time, or after
   * `goneAt`, when it was handed over or called off.
   */
  isOver(day: string, at: number, dueAt = -Infinity, goneAt = Infinity): boolean {
    const rounds = this.rounds.get(day);
    if (rounds?.status !== "closed") return false;
    // Its own day may have ended later than its date allows: far west, or when nobody had closed it at night. Where food was
    // ordered ahead, a close more than a day after that may have a wrong clock.
    const isAhead = isLongBefore(at, { promised_at: dueAt });
    const ownCloses = rounds.closes.filter((time) => !isAhead || time - at < dayMs);
    const latestClose = Math.max(this.latestClose, ...ownCloses);
    if (Math.min(dueAt + lastServiceMs, goneAt) >= latestClose) return false;
    return day < this.latestClosed || Math.max(...rounds.closes) - at > lastServiceMs;
  }

  /** Ascending. */
  daysThatAre(status: DayRounds["status"]): string[] {
    return daysThatAre(this.rounds, status);
  }

  /** When the day was last opened or closed, by the clocks that decide whether it is open. */
  lastTurn(day: string): number | undefined {
    return this.rounds.get(day)?.turnedAt;
  }

  fields(): DayFields {
    this.cache ??= dayFields(this.rounds);
    return this.cache;
  }
}
