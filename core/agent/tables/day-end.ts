// The questions asked before and after a day is closed.
import { textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { closeDayCheck } from "../../day-end/close-day-checks.ts";
import { type DayFlash, dayFlash } from "../../day-end/day-flash.ts";
import { regionFromConfig } from "../../formats/region.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import type { PageAgent } from "../page-agent.ts";

/** Enough to tell a flash from anything else. It is only shown or printed, never recorded. */
function isFlash(value: unknown): value is DayFlash {
  return (
    isRecord(value) &&
    typeof value.business_day === "string" &&
    isFiniteNumber(value.orders) &&
    Array.isArray(value.top)
  );
}

/** The flash that the screen kept from a close, else the named day's, else the open day's. */
export function askedFlash(agent: PageAgent, args: CommandArgs, labour = true): DayFlash {
  if (isFlash(args.flash)) return args.flash;
  if (args.flash) throw new CommandError("That is not a day-end flash");
  const { projector, catalog } = agent;
  const state = projector.state();
  const now = agent.now();
  const shifts = labour
    ? projector.attendance.shifts(now, catalog.hq?.labour?.rules?.paid_breaks)
    : undefined;
  return dayFlash(state, catalog, textArg(args, "business_day") ?? state.business_day ?? "", { shifts, now });
}

export function dayEndTable(agent: PageAgent, { labour = true } = {}): AgentTable {
  return {
    handlers: {
      closeDayCheck: () =>
        closeDayCheck(agent.projector.state(), {
          money: regionFromConfig(agent.catalog),
          tz: agent.catalog.hq?.timezone,
        }),
      dayFlash: (args) => askedFlash(agent, args, labour),
    },
  };
}
