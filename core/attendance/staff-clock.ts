// The projection of punches and their edits: the shifts worked, and who is on the clock now.
// Nothing is worked out again until another clock event arrives.
import type { EventEnvelope, StoreEvent } from "../events/envelope.ts";
import { isStoreEvent } from "../events/validate-event.ts";
import { entryOf } from "../values/collections.ts";
import { omitAbsent } from "../values/records.ts";
import { compareText } from "../values/text.ts";
import type { AttendanceView, ClockEntry, Punch, WorkedShift } from "./attendance-view.ts";
import { foldPunches } from "./punches.ts";
import { buildShifts, openBreak } from "./worked-shifts.ts";

/** The events that name one punch, and what they leave of it. */
interface PunchRecord {
  clocks: StoreEvent<"StaffClocked">[];
  edits: StoreEvent<"PunchEdited">[];
  punch?: Punch;
}

export class StaffClock {
  private readonly records = new Map<string, PunchRecord>();
  private readonly punchesByShift = new Map<string, Set<Punch>>();
  private readonly clockOuts = new Map<string, Set<Punch>>();
  /** The shifts without a clock-out of their own. That of another shift may have ended them. */
  private readonly unended = new Map<string, WorkedShift>();
  private readonly seen = new Set<string>();
  private editCount = 0;
  private cache: { punches?: readonly Punch[]; open?: readonly WorkedShift[]; view?: AttendanceView } = {};

  apply(envelope: EventEnvelope): void {
    if (!isClockEvent(envelope) || this.seen.has(envelope.id)) return;
    this.seen.add(envelope.id);
    const record = entryOf(
      this.records,
      envelope.data.punch_id,
      (): PunchRecord => ({ clocks: [], edits: [] }),
    );
    if (envelope.type === "StaffClocked") {
      record.clocks.push(envelope);
    } else {
      record.edits.push(envelope);
      this.editCount++;
    }
    const before = record.punch;
    record.punch = foldRecords([record])[0];
    if (before) this.refile(before, (punches) => punches.delete(before));
    const { punch } = record;
    if (punch) this.refile(punch, (punches) => punches.add(punch));
    this.cache = {};
  }

  punches(): readonly Punch[] {
    this.cache.punches ??= foldRecords([...this.records.values()]);
    return this.cache.punches;
  }

  shifts(until?: number, paidBreaks = false): WorkedShift[] {
    return buildShifts(this.punches(), until, paidBreaks);
  }

  view(): AttendanceView {
    this.cache.view ??= { on: clockEntries(this.openShifts()), edits: this.editCount };
    return this.cache.view;
  }

  /** Also finds a shift that was never clocked out, which the view omits once that person has a later one. */
  isOpen(clockId: string): boolean {
    return this.openShifts().some(({ clock_id }) => clock_id === clockId);
  }

  private openShifts(): readonly WorkedShift[] {
    this.cache.open ??= this.workOutOpenShifts();
    return this.cache.open;
  }

  /** The view is taken after every event, so only those shifts are read that are open, or may have ended one. */
  private workOutOpenShifts(): WorkedShift[] {
    const clockIds = new Set(this.unended.keys());
    for (const open of this.unended.values()) {
      for (const { clock_id, at } of this.clockOuts.get(open.staff) ?? []) {
        if (at > open.in) clockIds.add(clock_id);
      }
    }
    const punches = [...clockIds].flatMap((clockId) => [...(this.punchesByShift.get(clockId) ?? [])]);
    const records = punches.flatMap(({ punch_id }) => this.records.get(punch_id) ?? []);
    return buildShifts(foldRecords(records)).filter(({ out }) => out === undefined);
  }

  private refile({ clock_id, staff, kind }: Punch, change: (punches: Set<Punch>) => void): void {
    const ofShift = entryOf(this.punchesByShift, clock_id, () => new Set<Punch>());
    change(ofShift);
    if (kind === "out") change(entryOf(this.clockOuts, staff, () => new Set<Punch>()));
    const [shift] = buildShifts([...ofShift]);
    if (shift && shift.out === undefined) this.unended.set(clock_id, shift);
    else this.unended.delete(clock_id);
  }
}

function foldRecords(records: readonly PunchRecord[]): Punch[] {
  const clocks = records.flatMap((record) => record.clocks);
  const edits = records.flatMap((record) => record.edits);
  return foldPunches(clocks, edits);
}

/** An id is looked for first: two people may share a name. */
export function onClockEntry(view: AttendanceView | undefined, idOrName: string): ClockEntry | undefined {
  return view?.on.find(({ staff }) => staff === idOrName) ?? view?.on.find(({ name }) => name === idOrName);
}

function isClockEvent(envelope: EventEnvelope): envelope is StoreEvent<"StaffClocked" | "PunchEdited"> {
  return (envelope.type === "StaffClocked" || envelope.type === "PunchEdited") && isStoreEvent(envelope);
}

function clockEntries(openShifts: Iterable<WorkedShift>): ClockEntry[] {
  const latest = new Map<string, WorkedShift>();
  for (const shift of [...openShifts].sort((a, b) => compareText(a.clock_id, b.clock_id))) {
    if (shift.in > (latest.get(shift.staff)?.in ?? -Infinity)) latest.set(shift.staff, shift);
  }
  return [...latest.values()]
    .map(clockEntry)
    .sort((a, b) => a.since - b.since || compareText(a.staff, b.staff));
}

function clockEntry({ staff, name, clock_id, in: since, breaks }: WorkedShift): ClockEntry {
  const break_since = openBreak(breaks)?.from;
  return omitAbsent({ staff, name, clock_id, since, on_break: break_since !== undefined, break_since });
}
