// Opening and closing the trading day. A closed date can be traded again under its next Z number,
// or have its last Z reopened by a manager.

import type { Punch } from "../attendance/attendance-view.ts";
import { autoClockOutPlan } from "../attendance/auto-clock-out.ts";
import { autoClockOutDrafts, autoClockOutSetting } from "../attendance/clock-commands.ts";
import { buildShifts } from "../attendance/worked-shifts.ts";
import { requireText, textArg, textsArg } from "../commands/arguments.ts";
import { CommandError } from "../commands/command-error.ts";
import type { Command, CommandArgs, CommandEnv } from "../commands/context.ts";
import { requireDay } from "../commands/order-rules.ts";
import { draftEvent } from "../events/envelope.ts";
import { isCalendarDay } from "../formats/days.ts";
import { regionFromConfig } from "../formats/region.ts";
import { localDay } from "../formats/store-time.ts";
import type { TillState } from "../orders/till-state.ts";
import { countText } from "../values/text.ts";
import { closeDayCheck, openOrders } from "./close-day-checks.ts";
import { flashAndTotals } from "./day-flash.ts";

/**
 * The date's latest Z number, or 1 when none is recorded, so a first close is Z 1.
 */
function dayZ(state: TillState, day: string): number {
  return state.day_z?.[day]?.z ?? 1;
}

/**
 * A date not yet closed opens as Z 1. A closed one opens as its next Z with `new_day`, or else
 * under the same Z with a manager's name: after Z 1 that is Z 2 or Z 1 again.
 */
const openDay: Command = (env, args) => {
  const { state, context } = env;
  if (state.business_day) throw new CommandError(`Day ${state.business_day} is already open`);
  // Without a date given, the day comes from the clock in the context.
  const day = textArg(args, "business_day") ?? localDay(context.now);
  if (!isCalendarDay(day)) throw new CommandError("business_day must be a date as YYYY-MM-DD");
  const opening = { business_day: day, opened_by: context.staff };
  if (!state.closed_days?.includes(day)) return [draftEvent("DayOpened", { ...opening, z: 1 })];
  // Tested before the approval, so `new_day` wins when both are given and no reopening is
  // recorded.
  if (args.new_day) return [draftEvent("DayOpened", { ...opening, z: dayZ(state, day) + 1 })];
  const approved_by = requireText(
    args,
    "approved_by",
    `Today (${day}) was already closed. A manager must approve reopening it`,
  );
  // The Z number stays, for the reopened day goes on under the Z it was closed with.
  return [draftEvent("DayOpened", { ...opening, reopen: true, approved_by, z: dayZ(state, day) })];
};

/**
 * Looks only at orders due by this day; those promised for a later one do not stop the close. The
 * store's time zone decides which is which.
 */
function requireOrdersFinished({ state, catalog }: CommandEnv): void {
  const numbers = openOrders(state, catalog.hq?.timezone).due.map((order) => `#${order.number}`);
  if (numbers.length > 0)
    throw new CommandError(`${numbers.length} order(s) still open: ${numbers.join(", ")}`);
}

/** Worded so that `needsApproval` does not hold: not even a manager closes past a drawer unasked. */
function requireCashedUp(state: TillState): void {
  // The drawers are named in the message, so that whoever closes knows which to count.
  const drawers = (state.cash?.open ?? []).map((shift) => shift.drawer);
  if (drawers.length === 0) return;
  const counted = countText(drawers.length, "drawer", "drawers");
  throw new CommandError(
    `${counted} not cashed up (${drawers.join(", ")}). Cash up, or a manager approves closing.`,
  );
}

/**
 * `clock_out_all` asks for the clock-outs even where the setting is "off". The result is drafts,
 * not yet applied to the state, and closeDay has to count them in itself.
 */
function closingClockOuts({ state, context }: CommandEnv, args: CommandArgs, day: string) {
  if (!args.clock_out_all && autoClockOutSetting(context) === "off") return [];
  const plan = autoClockOutPlan(state.attendance?.on ?? [], context.roster, context.now, "close");
  return autoClockOutDrafts(plan, day, context.staff);
}

/**
 * Without punches in the context no labour is passed on, rather than labour of zero.
 */
function labourOptions({ catalog, context }: CommandEnv, clockOuts: readonly Punch[]) {
  const { punches, rates, now } = context;
  if (!punches) return {};
  // The new clock-outs are not among the context's punches yet. Left out, the shifts they end
  // would still look open.
  return {
    shifts: buildShifts([...punches, ...clockOuts], now, catalog.hq?.labour?.rules?.paid_breaks),
    rates,
    now,
  };
}

/**
 * Tests first, then figures, then events, so a refused close writes nothing. `force` gets past
 * both open orders and drawers, `approved_by` past drawers alone.
 */
const closeDay: Command = (env, args) => {
  const { state, catalog, context } = env;
  const day = requireDay(state);
  const approved_by = textArg(args, "approved_by");
  if (!args.force) requireOrdersFinished(env);
  if (!args.force && !approved_by) requireCashedUp(state);

  // Devices named by the caller win over those the context knows of.
  const unsynced = textsArg(args, "unsynced_devices") ?? context.unsynced ?? [];
  const clockOuts = closingClockOuts(env, args, day);
  const settings = { money: regionFromConfig(catalog), tz: catalog.hq?.timezone };
  // Read from the state as it stands before the clock-outs, so staff clocked out by this close are
  // still recorded as found clocked in.
  const { items } = closeDayCheck(state, { ...settings, unsynced });
  const labour = labourOptions(
    env,
    clockOuts.map(({ data }) => data),
  );
  // Flash and totals come from one call with the same labour, which includes the clock-outs
  // drafted above.
  const { flash, totals } = flashAndTotals(state, catalog, day, labour);
  // The clock-outs go first, so that they are applied while the day is still open and the closing
  // event is the last of it.
  return [
    ...clockOuts,
    draftEvent("DayClosed", {
      business_day: day,
      closed_by: context.staff,
      unsynced_devices: unsynced,
      z: dayZ(state, day),
      totals,
      approved_by,
      checks: items.length > 0 ? items.map(({ kind, count }) => ({ kind, count })) : undefined,
      flash,
      chains: context.chains,
    }),
  ];
};

export const dayCommands = { openDay, closeDay } satisfies Record<string, Command>;
