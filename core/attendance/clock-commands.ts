// Clocking in and out and taking breaks, by hand or automatically. A shift is known by its clock id,
// which is the id of its clock-in punch.
import {
  cutArg,
  requireExplanation,
  requireText,
  requireValue,
  textArg,
  textsArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandContext, CommandEnv } from "../commands/context.ts";
import { hashedId } from "../events/digest.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { PunchKind } from "../events/vocabulary.ts";
import { localDay } from "../formats/store-time.ts";
import { cutText } from "../values/text.ts";
import type { ClockEntry } from "./attendance-view.ts";
import { type AutoClockOut, autoClockOutPlan } from "./auto-clock-out.ts";
import { clockInRosterGate } from "./roster-gate.ts";

type PunchDraft = DraftOf<"StaffClocked">;

/** A screen names the person too, but the staff list knows better. */
export function nameOf({ context }: CommandEnv, staff: string, args: CommandArgs, field: string): string {
  return cutText(context.staffName?.(staff) ?? cutArg(args, field, 80) ?? staff, 80);
}

export function staffArgs(env: CommandEnv, args: CommandArgs): { staff: string; name: string } {
  const staff = requireText(args, "staff_id", "Pick who is clocking");
  return { staff, name: nameOf(env, staff, args, "staff_name") };
}

export function autoClockOutSetting({ roster }: CommandContext): string {
  return roster?.sync?.rules?.auto_clock_out ?? "off";
}

/**
 * Their ids follow from the shift, the day and the time, so a second run, or another till's, records nothing more. Tills
 * out of each other's reach may find different times: under one event id, each would keep its own for good.
 */
export function autoClockOutDrafts(plan: readonly AutoClockOut[], day: string, by: string): PunchDraft[] {
  return plan.flatMap(({ clock_id, staff, name, on_break, at, reason }) => {
    const punch = (kind: PunchKind, tag: string) =>
      draftEvent(
        "StaffClocked",
        { punch_id: hashedId(tag, clock_id, day), clock_id, staff, name, kind, at, by, auto: true, reason },
        hashedId(`${tag}-ev`, clock_id, day, at),
      );
    return [...(on_break ? [punch("break_end", "auto-break-end")] : []), punch("out", "auto-out")];
  });
}

/** A shift counts from punch to punch, and the one before may be from a till whose clock was ahead. */
function punchTime({ punches = [], now }: CommandContext, clockId: string): number {
  return punches.reduce(
    (time, { clock_id, at }) => (clock_id === clockId ? Math.max(time, at + 1) : time),
    now,
  );
}

function punchDraft(
  { context, newId }: CommandEnv,
  { clock_id, staff, name }: ClockEntry,
  kind: PunchKind,
): PunchDraft {
  return draftEvent("StaffClocked", {
    punch_id: newId(),
    clock_id,
    staff,
    name,
    kind,
    at: punchTime(context, clock_id),
    by: context.staff,
  });
}

function findEntry(env: CommandEnv, args: CommandArgs): ClockEntry | undefined {
  const { staff } = staffArgs(env, args);
  return env.state.attendance?.on.find((entry) => entry.staff === staff);
}

function offRosterApproval({ roster, now }: CommandContext, staff: string, args: CommandArgs) {
  const gate = clockInRosterGate(roster, staff, now);
  if (gate.ok) return {};
  return {
    approved_by: requireValue(textArg(args, "approved_by"), gate.text),
    reason: requireExplanation(args, "Say why they clock in off the roster"),
  };
}

const clockIn: Command = (env, args) => {
  const entry = findEntry(env, args);
  if (entry) throw new CommandError(`${entry.name} is already clocked in`);
  const { context } = env;
  const who = staffArgs(env, args);
  const approval = offRosterApproval(context, who.staff, args);
  const id = env.newId();
  return [
    draftEvent("StaffClocked", {
      punch_id: id,
      clock_id: id,
      ...who,
      kind: "in",
      at: context.now,
      by: context.staff,
      ...approval,
    }),
  ];
};

const clockOut: Command = (env, args) => {
  const entry = requireValue(findEntry(env, args), "Not clocked in");
  return [...(entry.on_break ? [punchDraft(env, entry, "break_end")] : []), punchDraft(env, entry, "out")];
};

const startBreak: Command = (env, args) => {
  const entry = requireValue(findEntry(env, args), "Clock in first");
  if (entry.on_break) throw new CommandError(`${entry.name} is already on a break`);
  return [punchDraft(env, entry, "break_start")];
};

const endBreak: Command = (env, args) => {
  const entry = findEntry(env, args);
  if (!entry?.on_break) throw new CommandError("Not on a break");
  return [punchDraft(env, entry, "break_end")];
};

const autoClockOut: Command = ({ state, context }, args) => {
  const mode = args.mode === "roster_end" ? "roster_end" : "close";
  if (mode === "roster_end" && autoClockOutSetting(context) !== "roster_end") return [];
  const only = textsArg(args, "staff_ids");
  const people = (state.attendance?.on ?? []).filter(({ staff }) => !only || only.includes(staff));
  const plan = autoClockOutPlan(people, context.roster, context.now, mode);
  return autoClockOutDrafts(plan, state.business_day ?? localDay(context.now), context.staff);
};

export const clockCommands = { clockIn, clockOut, startBreak, endBreak, autoClockOut } satisfies Record<
  string,
  Command
>;
