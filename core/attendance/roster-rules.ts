// The store's roster rules, published with the roster. A rule that head office leaves out has its default.
import { omitAbsent } from "../values/records.ts";

export const defaultRosterRules = {
  enforce_roster: false,
  early_in_min: 30,
  late_grace_min: 5,
  /** Hours around a shift's start within which a punch belongs to it. */
  match_window_h: 6,
  /** "roster_end": once the rostered shift is over, and at the day's close. Any other but "off": at the close. */
  auto_clock_out: "off",
  auto_clock_out_min: 30,

  // Head office's compliance settings: carried along, and read by no rule of the till.
  max_day_h: 12,
  min_rest_h: 12,
  live_in_rest_h: 10,
  weekly_rest_h: 36,
  fortnight_rest: false,
  max_days_row: 6,
  break_after_h: 5,
  meal_min: 60,
  break_paid_over_min: 75,
  split_ok: true,
  split_spread_h: 12,
  trading_check: true,
  trading_margin_min: 60,
  casual_month_warn_h: 20,
  broker_warn_days: 14,
  early_grace_min: 10,
};

export type RosterRules = typeof defaultRosterRules;

export function rosterRules(published: Partial<RosterRules> = {}): RosterRules {
  return { ...defaultRosterRules, ...omitAbsent(published) };
}
