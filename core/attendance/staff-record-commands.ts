// What is written down about staff besides their own punches: a manager's fixes to the timesheet,
// changes to the roster, leave, and finished lessons.
import {
  cutArg,
  instantArg,
  isGiven,
  requireChoice,
  requireExplanation,
  requireText,
  requireValue,
  roundedArg,
  textArg,
} from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { draftEvent } from "../events/envelope.ts";
import { date } from "../events/field-kinds.ts";
import type { Payload } from "../events/payloads.ts";
import { lessonKinds, punchKinds, rosterChangeKinds } from "../events/vocabulary.ts";
import { minuteMs } from "../formats/days.ts";
import { localHHMM } from "../formats/store-time.ts";
import { clamp } from "../values/numbers.ts";
import type { Punch } from "./attendance-view.ts";
import { nameOf, staffArgs } from "./clock-commands.ts";
import { validateLeaveRequest } from "./leave.ts";
import { rosteredShifts } from "./roster.ts";
import { buildShifts } from "./worked-shifts.ts";

/**
 * What adding a punch and changing one work out differently; `editPunch` joins it to the fields
 * that both share.
 */
type EditedPunch = Pick<Payload<"PunchEdited">, "punch_id" | "clock_id" | "kind" | "at">;

// How far in the future a punch may lie: tills' clocks differ a little.
const futureGraceMs = 5 * minuteMs;

/**
 * Nothing is found for a shift without a clock-in. `requireAfter` then lets a move pass, whereas
 * `addedPunch` refuses the new punch.
 */
function clockInOf(punches: readonly Punch[], clockId: string): Punch | undefined {
  return punches.find(({ kind, clock_id }) => kind === "in" && clock_id === clockId);
}

/** The staff clock ignores a punch from before its shift began. */
function requireAfter(clockIn: Punch | undefined, at: number): void {
  if (clockIn && at < clockIn.at) throw new CommandError("That time is before the clock-in");
}

/**
 * Guards a clock-in that is added or moved. With a clock-out at 8000, a clock-in at 8000 passes
 * and one at 8001 is refused.
 */
function requireBeforeClockOut(punches: readonly Punch[] | undefined, clockId: string, at: number): void {
  if (punches?.some((punch) => punch.kind === "out" && punch.clock_id === clockId && punch.at < at)) {
    throw new CommandError("That time is after the clock-out");
  }
}

/** Hours that lie in two shifts would be paid twice. An automatic clock-out is only a guess at a shift's end. */
function requireUnworked(
  punches: readonly Punch[],
  clockId: string,
  staff: string,
  from: number,
  to: number,
): void {
  // The shift being edited is left out, or its own hours would count against it.
  const others = punches.filter((punch) => punch.staff === staff && punch.clock_id !== clockId);
  // If another shift ended at 12:00:40, new hours from 12:00 overlap it by 40 seconds and pass,
  // while hours from 11:59 overlap it by 100 seconds and are refused.
  for (const { name, in: start, out, auto_out } of buildShifts(others)) {
    // A shift still open has no end to compare with. An automatic clock-out that a manager has
    // edited no longer sets `auto_out`, so that shift does count here.
    if (out === undefined || auto_out) continue;
    // A manager types whole minutes, so a shift may begin in the minute in which another ends.
    if (Math.min(to, out) - Math.max(from, start) >= minuteMs) {
      throw new CommandError(
        `${name} was already on the clock from ${localHHMM(start)} to ${localHHMM(out)}`,
      );
    }
  }
}

function addedPunch(env: CommandEnv, args: CommandArgs, time: number | undefined): EditedPunch {
  const kind = requireChoice(args, "kind", punchKinds, "Pick clock in, clock out, break start or break end");
  const at = requireValue(time, "Pick the time");
  const punch_id = env.newId();
  const { punches } = env.context;
  if (kind === "in") {
    // A clock-in without a shift starts one under its own id. `buildShifts` relies on this when it
    // places an automatic clock-out, which it dates by the id of its shift.
    const clock_id = textArg(args, "clock_id") ?? punch_id;
    requireBeforeClockOut(punches, clock_id, at);
    // The end of the hours being entered serves only the overlap check and is not recorded.
    // Without it that check is skipped.
    const until = instantArg(args, "until", "Pick the time");
    if (punches && until !== undefined)
      requireUnworked(punches, clock_id, staffArgs(env, args).staff, at, until);
    return { punch_id, clock_id, kind, at };
  }
  // A clock-out or break cannot start a shift, so it must name one, and that shift needs a
  // clock-in no later than the new punch.
  const clock_id = requireText(args, "clock_id", "Pick the shift");
  if (punches) requireAfter(requireValue(clockInOf(punches, clock_id), "That shift was not found"), at);
  return { punch_id, clock_id, kind, at };
}

function changedPunch({ context }: CommandEnv, args: CommandArgs, time: number | undefined): EditedPunch {
  const punch_id = requireText(args, "punch_id", "Pick the punch");
  const { punches } = context;
  // Stays undefined when the context holds no punches; the edit then rests on the arguments alone.
  // When there are punches, an unknown id is refused.
  const punch =
    punches &&
    requireValue(
      punches.find((held) => held.punch_id === punch_id),
      "That punch was not found",
    );
  // A removal carries no time, even if one was sent along, and so skips the order checks below.
  const at = args.action === "move" ? requireValue(time, "Pick the new time") : undefined;
  // The shift that the held punch belongs to goes before the one in the arguments, so an edit
  // cannot carry a punch over to another shift.
  const clock_id = punch?.clock_id ?? requireText(args, "clock_id", "Pick the shift");
  if (punches && at !== undefined) {
    // A clock-in is held against the clock-outs of its shift, and any other punch against the
    // clock-in.
    if (punch?.kind === "in") requireBeforeClockOut(punches, clock_id, at);
    else requireAfter(clockInOf(punches, clock_id), at);
  }
  return { punch_id, clock_id, kind: punch?.kind, at };
}

/**
 * Checks run from the approval down to the single punch, and the first that fails decides the
 * message. The event is drafted only after all have passed, so a refusal records nothing.
 */
const editPunch: Command = (env, args) => {
  const approved_by = requireText(args, "approved_by", "A manager must approve a timesheet change");
  const reason = requireExplanation(args, "Say why the time is being changed");
  const action = requireChoice(args, "action", ["add", "move", "remove"], "Add, move or remove a punch");
  const who = staffArgs(env, args);
  // May still be absent here: adding and moving insist on a time themselves, and removing needs
  // none.
  const at = instantArg(args, "at", "Pick a time that has passed");
  if (at !== undefined && at > env.context.now + futureGraceMs)
    throw new CommandError("Pick a time that has passed");
  const edit = { edit_id: env.newId(), action, ...who, reason, by: env.context.staff, approved_by };
  const punch = action === "add" ? addedPunch(env, args, at) : changedPunch(env, args, at);
  return [draftEvent("PunchEdited", { ...edit, ...punch })];
};

function standIn(env: CommandEnv, args: CommandArgs, staff: string): { to_staff: string; to_name: string } {
  const to_staff = requireText(args, "to_staff", "Pick who works the shift instead");
  if (to_staff === staff) throw new CommandError("Pick someone else to work the shift");
  return { to_staff, to_name: nameOf(env, to_staff, args, "to_name") };
}

const changeRoster: Command = (env, args) => {
  const approved_by = requireText(args, "approved_by", "A manager must approve a roster change");
  const reason = requireExplanation(args, "Say why the roster is changing");
  const kind = requireChoice(
    args,
    "kind",
    rosterChangeKinds,
    "Swap the shift, or mark the person absent or sick",
  );
  const shift_id = requireText(args, "shift_id", "Pick the shift");
  const { day } = args;
  // The day goes into the event as it was given, so something like "Monday" is refused as if no
  // shift had been picked.
  if (!date(day)) throw new CommandError("Pick the shift");
  const who = staffArgs(env, args);
  const swap = kind === "swap" ? standIn(env, args, who.staff) : undefined;
  // The latest change counts alone, so one that was decided on an older roster would undo another manager's.
  const { roster } = env.context;
  const holder = roster && rosteredShifts(roster).find(({ id }) => id === shift_id);
  if (holder && holder.staff !== who.staff) {
    // Once a shift has gone from s2 to s3, sending that swap again changes nothing and succeeds
    // with no event. A swap to s4, or marking s2 sick, is refused.
    if (holder.staff === swap?.to_staff) return [];
    throw new CommandError(`The roster has changed: this shift is ${holder.name}'s now`);
  }
  return [
    draftEvent("RosterChanged", {
      change_id: env.newId(),
      shift_id,
      day,
      kind,
      ...who,
      reason,
      by: env.context.staff,
      approved_by,
      ...swap,
    }),
  ];
};

/** Without `approve` the manager only logs the request, which then awaits approval. */
const requestLeave: Command = (env, args) => {
  // Needed even when the leave is not being approved yet, because it is also the name the request
  // is logged under.
  const manager = requireText(args, "approved_by", "A manager must approve logging leave");
  const who = staffArgs(env, args);
  // `staff` comes after the spread arguments, since what a screen sends under that name is the
  // operator.
  const request = validateLeaveRequest({ ...args, staff: who.staff });
  // Only a literal true approves; a missing value or the text "true" leaves the request waiting.
  const approved_by = args.approve === true ? manager : undefined;
  return [
    draftEvent("LeaveRequested", { leave_id: env.newId(), ...request, ...who, by: manager, approved_by }),
  ];
};

const recordTraining: Command = (_env, args) => {
  // Screens add the operator as `staff` to every command, so `trainee` goes first.
  const staff = textArg(args, "trainee") ?? requireText(args, "staff");
  const kind = requireChoice(args, "kind", lessonKinds, "Unknown lesson kind");
  // Other kinds of lesson may leave `by` out, but a sign-off without it would not show who vouched
  // for the trainee.
  if (kind === "signoff" && !isGiven(args.by)) throw new CommandError("A manager signs this off");
  // A missing score stays undefined through the `&&` below and is not turned into 0, while a real
  // 0 is kept.
  const score = roundedArg(args, "score");
  return [
    draftEvent("TrainingRecorded", {
      staff,
      name: cutArg(args, "name", 80) ?? "",
      course: requireText(args, "course"),
      version: roundedArg(args, "version") ?? 1,
      lesson: requireText(args, "lesson"),
      kind,
      passed: args.passed === true,
      score: score && clamp(score, 0, 100),
      secs: Math.max(0, roundedArg(args, "secs") ?? 0),
      by: cutArg(args, "by", 80),
      where: "till",
    }),
  ];
};

/**
 * `satisfies` checks that each entry is a command and still keeps the exact names in the type.
 */
export const staffRecordCommands = { editPunch, changeRoster, requestLeave, recordTraining } satisfies Record<
  string,
  Command
>;
