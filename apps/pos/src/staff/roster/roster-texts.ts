// How shifts and leave are put into words.
import {
  dotted,
  formatDay,
  type LeaveKind,
  localHHMM,
  minuteMs,
  ownEntry,
  type Payload,
  type RosterBoardRow,
  type RosteredShift,
  translate,
  twoDigits,
} from "#core";
import { codeWord } from "#frame/display/code-words.ts";

/**
 * A function, so the labels are translated at each call and not once when the module loads.
 */
const leaveLabels = (): Readonly<Record<LeaveKind, string>> => ({
  annual: translate("Annual leave"),
  sick: translate("Sick leave"),
  family: translate("Family responsibility"),
  maternity: translate("Maternity leave"),
  parental: translate("Parental leave"),
  toil: translate("Time off in lieu"),
  unpaid: translate("Unpaid leave"),
  other: translate("Other"),
});

export function shortDayLabel(day: string): string {
  return formatDay(day, "weekdayDate");
}

/** "37h30", "40h". */
export function weekHoursText(minutes: number): string {
  // The minutes are left out when they are zero and get two digits otherwise: 2250 gives "37h30",
  // 2400 gives "40h" and 2405 gives "40h05".
  return `${Math.floor(minutes / 60)}h${minutes % 60 ? twoDigits(minutes % 60) : ""}`;
}

export function shiftHours({ start, end }: RosteredShift): string {
  return `${start}–${end}`;
}

export function shiftText(shift: RosteredShift): string {
  return dotted(shiftHours(shift), shift.role);
}

/**
 * Lateness is counted from the shift's start to now in rounded minutes, so 09:12 for a 09:00 start
 * is 12. It does not go below zero.
 */
export function stateBadge({ state, shift, from }: RosterBoardRow, now: number): string {
  switch (state) {
    case "late":
      return translate("Late {max} min", { max: Math.max(0, Math.round((now - from) / minuteMs)) });
    case "off":
      return codeWord(shift.status);
    case "due":
      return translate("Due {hhmm}", { hhmm: localHHMM(from) });
    case "on":
      return translate("On now");
    case "done":
      return translate("Done");
  }
}

export function leaveKindLabel(kind: string): string {
  // A kind without a label here is shown as its bare code, so an unknown one in the log still
  // reads as something.
  return ownEntry(leaveLabels(), kind) ?? kind;
}

export function leaveText({ kind, from, to, days }: Payload<"LeaveRequested">): string {
  // Leave of a single day shows its date once.
  const span = from === to ? from : translate("{from} to {to}", { from, to });
  const values = { leaveLabel: leaveKindLabel(kind), x: span, days };
  // Only exactly 1 takes the singular, so half a day reads "0.5 days".
  return days === 1
    ? translate("· {leaveLabel} · {x} ({days} day)", values)
    : translate("· {leaveLabel} · {x} ({days} days)", values);
}
