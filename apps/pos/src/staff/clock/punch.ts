// Sends a person's punches. Clocking in off the roster takes a manager and a reason.
import { translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";
import type { Operator } from "../operator.ts";

const punchTexts = {
  clockIn: (name: string) => translate("{name} clocked in", { name }),
  clockOut: (name: string) => translate("{name} clocked out", { name }),
  startBreak: (name: string) => translate("{name} is on a break", { name }),
  endBreak: (name: string) => translate("Welcome back, {name}", { name }),
};

export type PunchCommand = keyof typeof punchTexts;

const offRosterReasons = [
  translate("Covering a shift"),
  translate("Called in by the manager"),
  translate("The roster is out of date"),
];

export function shortReason(refusal: string): string {
  return refusal.replace(/ ?A manager can allow it\.?$/i, "");
}

/** It goes under the session that their own PIN began, whoever sells: that is the agent's proof of who punched. */
function punchArgs({ id, name, session }: Operator) {
  const sender = session ? { staff: name, operator_id: id, operator_session: session } : {};
  return { staff_id: id, staff_name: name, ...sender };
}

/** False once a failure has been shown, or the manager's question was cancelled. */
export async function punch(command: PunchCommand, person: Operator): Promise<boolean> {
  let offRoster: string | undefined;
  function onFailure(text: string): void {
    if (command === "clockIn" && /manager can allow/i.test(text)) offRoster = shortReason(text);
    else toast(text, "err");
  }
  const okText = punchTexts[command](person.name);
  const done = await run(command, punchArgs(person), { okText, onFailure });
  return offRoster === undefined ? Boolean(done) : clockInOffRoster(person, offRoster);
}

export async function clockInOffRoster(person: Operator, why: string): Promise<boolean> {
  const { name } = person;
  const approval = await askManager(
    translate("{name} is not on the roster now. {why} A manager allows it with their PIN.", { name, why }),
    { reasons: offRosterReasons, permission: "clock_off_roster" },
  );
  if (!approval) return false;
  const { name: m, reason = "" } = approval;
  const okText = translate("{name} clocked in, allowed by {m}", { name, m });
  return Boolean(await run("clockIn", { ...punchArgs(person), approved_by: m, reason }, { okText }));
}
