// The agent keeps the latest report of each board.
import type { CommandArgs } from "#core";
import type { StandInAgent } from "../store-agent.ts";

/** By screen id. */
export function collectBoardHealth(agent: StandInAgent): ReadonlyMap<string, CommandArgs> {
  const reports = new Map<string, CommandArgs>();
  agent.plug({
    handlers: {
      boardHealth(report) {
        if (typeof report.screen !== "string" || !report.screen) throw new Error("A report names its screen");
        reports.set(report.screen, report);
      },
    },
  });
  return reports;
}
