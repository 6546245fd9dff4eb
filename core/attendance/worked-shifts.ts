// Punches grouped into shifts. People forget to punch and punch twice, so whatever does not fit the
// pattern in, break, out is passed over.
import { groupBy } from "../values/collections.ts";
import { compareText } from "../values/text.ts";
import type { Punch, WorkedShift } from "./attendance-view.ts";

interface Span {
  from: number;
  to: number;
}

/** When each punch was recorded: its place among all, by its id. A clock-in's own id is that of its shift. */
type RecordOrder = ReadonlyMap<string, number>;

/**
 * The punches come in the order in which they were recorded. A shift that is still open counts up to `until`, or without
 * it up to its latest punch. Tills that were out of each other's reach may both have clocked somebody in: then one
 * clock-out ends both shifts, and the time that lies in both counts in the later one alone.
 */
export function buildShifts(punches: readonly Punch[], until?: number, paidBreaks = false): WorkedShift[] {
  const order = new Map(punches.map(({ punch_id }, place) => [punch_id, place]));
  const groups = [...groupBy(punches, (punch) => punch.clock_id).values()].map((group) => group.sort(byTime));
  const personOf = (group: readonly Punch[]) => (clockInOf(group) ?? group[0])?.staff;
  return [...groupBy(groups, personOf).values()]
    .flatMap(overlapping)
    .flatMap((ofPerson) => shiftsOf(ofPerson, order, until, paidBreaks))
    .sort((a, b) => a.in - b.in || compareText(a.clock_id, b.clock_id));
}

function byTime(a: Punch, b: Punch): number {
  return a.at - b.at || compareText(a.punch_id, b.punch_id);
}

const clockInOf = (punches: readonly Punch[]) => punches.find(({ kind }) => kind === "in");

const isGuessed = ({ auto, edited }: Punch) => auto === true && !edited;

const startOf = (group: readonly Punch[]) => (clockInOf(group) ?? group[0])?.at ?? 0;

function clockOutOf(group: readonly Punch[]): Punch | undefined {
  const start = startOf(group);
  return group.find(({ kind, at }) => kind === "out" && at >= start);
}

/** One person's shifts in runs that have nothing to do with each other, so that years of them cost no more than days. */
function overlapping(groups: Punch[][]): Punch[][][] {
  const runs: Punch[][][] = [];
  let reached = -Infinity;
  let isUnended = false;
  for (const group of groups.sort((a, b) => startOf(a) - startOf(b))) {
    const run = runs[runs.length - 1];
    // A shift without a clock-out lasts into the next one.
    if (run && (isUnended || startOf(group) < reached)) run.push(group);
    else runs.push([group]);
    const clockOut = clockOutOf(group);
    isUnended = clockOut === undefined;
    reached = Math.max(reached, clockOut?.at ?? reached);
  }
  return runs;
}

function shiftsOf(
  groups: Punch[][],
  order: RecordOrder,
  until: number | undefined,
  paidBreaks: boolean,
): WorkedShift[] {
  const spans = new Map<Punch[], Span>();
  return groups.reverse().flatMap((group) => {
    const clockIn = clockInOf(group);
    if (!clockIn) return [];
    const { staff, name, clock_id, at: start } = clockIn;
    const beside = groups.filter((other) => other === group || !areApart(group, other, order));
    const punches = beside.flat().sort(byTime);
    const own = clockOutOf(group);
    // An automatic clock-out is only a guess, by a till that may not have heard of the real one.
    const clockOut =
      own && !isGuessed(own)
        ? own
        : punches.find((punch) => punch === own || endsAnother(punch, clockIn, order));
    const end = clockOut?.at ?? Math.max(start, until ?? group[group.length - 1]?.at ?? start);
    const breaks = breaksOf(punches.filter(({ at }) => start <= at && at <= end));
    const later = beside.flatMap((other) => spans.get(other) ?? []);
    const pauses = breaks.map(({ from, to = end }) => ({ from, to }));
    const shift: WorkedShift = {
      clock_id,
      staff,
      name,
      in: start,
      breaks,
      worked_ms: end - start - coveredMs(paidBreaks ? later : [...later, ...pauses], end),
      break_ms: coveredMs(pauses, end),
      edited: group.some(({ edited }) => edited),
    };
    if (clockOut) shift.out = clockOut.at;
    if (clockOut && isGuessed(clockOut)) shift.auto_out = true;
    spans.set(group, { from: start, to: end });
    return shift;
  });
}

/**
 * Whoever clocks in is off the clock. So a shift that had ended by then is another time, also where the two overlap by
 * the clocks of their tills, one of which was wrong then. A manager's edits were made by times that were right.
 */
function areApart(one: readonly Punch[], other: readonly Punch[], order: RecordOrder): boolean {
  const isOverBefore = (before: readonly Punch[], after: readonly Punch[]) => {
    const [clockOut, clockIn] = [clockOutOf(before), clockInOf(after)];
    if (!clockOut || !clockIn || clockOut.auto || clockOut.edited || clockIn.edited) return false;
    return isRecordedBefore(clockOut.punch_id, clockIn.punch_id, order);
  };
  return isOverBefore(one, other) || isOverBefore(other, one);
}

/** An automatic clock-out tells nothing of when it was recorded, but its shift does. */
function endsAnother(punch: Punch, clockIn: Punch, order: RecordOrder): boolean {
  const recorded = punch.auto ? punch.clock_id : punch.punch_id;
  return punch.kind === "out" && punch.at > clockIn.at && isRecordedBefore(clockIn.punch_id, recorded, order);
}

function isRecordedBefore(one: string, other: string, order: RecordOrder): boolean {
  return (order.get(one) ?? 0) < (order.get(other) ?? 0);
}

/** How much of the time before `end` lies in at least one of the spans. */
function coveredMs(spans: readonly Span[], end: number): number {
  let covered = 0;
  let reached = -Infinity;
  for (const { from, to } of [...spans].sort((a, b) => a.from - b.from)) {
    const last = Math.min(to, end);
    covered += Math.max(0, last - Math.max(from, reached));
    reached = Math.max(reached, last);
  }
  return covered;
}

function breaksOf(punches: readonly Punch[]): WorkedShift["breaks"] {
  const breaks: WorkedShift["breaks"] = [];
  for (const { kind, at } of punches) {
    const open = openBreak(breaks);
    if (kind === "break_start" && !open) breaks.push({ from: at });
    if (kind === "break_end" && open) open.to = at;
  }
  return breaks;
}

export function openBreak(breaks: WorkedShift["breaks"]): WorkedShift["breaks"][number] | undefined {
  return breaks.find(({ to }) => to === undefined);
}
