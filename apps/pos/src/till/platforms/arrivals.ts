// Which platform orders came in already accepted and have yet to be announced. The mark of what has been
// is kept in the web view's storage, so that a reload announces nothing twice.
import { type DerivedOrder, isFiniteNumber, isOneOf, isRecord } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import type { Platform } from "./platform-badge.tsx";

const markKey = "korvu.agg-arrivals.v1";
const platforms: readonly Platform[] = ["ubereats", "mrd"];

interface ArrivalMark {
  day: string;
  /** The latest time of sending that was announced; at first, when this screen saw the day. */
  hw: number;
  ids: string[];
}

export interface Arrival {
  id: string;
  source: Platform;
  number: DerivedOrder["number"];
  sentAt: number;
}

function readArrivalMark(): ArrivalMark | undefined {
  const kept = keptStorage.readJson(markKey);
  if (!isRecord(kept)) return undefined;
  const { day, hw, ids } = kept;
  if (typeof day !== "string" || !isFiniteNumber(hw) || !Array.isArray(ids)) return undefined;
  return { day, hw, ids: ids.filter((id) => typeof id === "string") };
}

/** Where storage refuses, the mark goes on in memory. */
function writeArrivalMark(mark: ArrivalMark): ArrivalMark {
  keptStorage.writeJson(markKey, mark);
  return mark;
}

function markOfDay(day: string, now: number): ArrivalMark {
  const kept = readArrivalMark();
  return kept?.day === day ? kept : writeArrivalMark({ day, hw: now, ids: [] });
}

function unannounced(orders: readonly DerivedOrder[], { hw, ids }: ArrivalMark): Arrival[] {
  return orders.flatMap(({ id, number, kitchen, opened: { external } }) => {
    const sentAt = kitchen?.sent_at ?? 0;
    if (sentAt < hw || !(external?.auto === true || external?.via === "direct") || ids.includes(id))
      return [];
    const { source } = external;
    return isOneOf(platforms, source) ? [{ id, source, number, sentAt }] : [];
  });
}

/** Given a day's orders at every change, it answers each arrival once, the newest first. */
export function createArrivalWatch(): (
  day: string,
  orders: readonly DerivedOrder[],
  now: number,
) => Arrival[] {
  let mark: ArrivalMark | undefined;
  return (day, orders, now) => {
    if (mark?.day !== day) mark = markOfDay(day, now);
    const arrivals = unannounced(orders, mark).sort((a, b) => b.sentAt - a.sentAt);
    const [newest] = arrivals;
    if (newest)
      mark = writeArrivalMark({
        day,
        hw: newest.sentAt,
        ids: [...mark.ids, ...arrivals.map(({ id }) => id)],
      });
    return arrivals;
  };
}
