// Sends a person's punches. Clocking in off the roster takes a manager and a reason.
import { type ClockEntry, translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import type { RunOptions } from "#frame/commands/run.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { toast } from "#ui/toasts.tsx";
import type { Operator } from "../operator.ts";
import { clockEntryOf } from "./on-the-clock.ts";

export type PunchCommand = "clockIn" | "clockOut" | "startBreak" | "endBreak";

interface Punch {
  okText(name: string): string;
  /** Given the person's entry on the clock. */
  isDone(entry: ClockEntry | undefined): boolean;
}

const punches: Record<PunchCommand, Punch> = {
  clockIn: {
    okText: (name) => translate("{name} clocked in", { name }),
    isDone: (entry) => entry !== undefined,
  },
  clockOut: {
    okText: (name) => translate("{name} clocked out", { name }),
    isDone: (entry) => entry === undefined,
  },
  startBreak: {
    okText: (name) => translate("{name} is on a break", { name }),
    isDone: (entry) => entry?.on_break === true,
  },
  endBreak: {
    okText: (name) => translate("Welcome back, {name}", { name }),
    isDone: (entry) => entry?.on_break === false,
  },
};

const offRosterReasons = () => [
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

/** After a lost answer the clock tells. Pressed again, the button there may be the opposite one: another shift. */
async function send(
  command: PunchCommand,
  person: Operator,
  options: RunOptions<PunchCommand>,
  approval?: { approved_by: string; reason: string },
): Promise<boolean> {
  const isShown = () => punches[command].isDone(clockEntryOf(person.id));
  return Boolean(await runUntilShown(command, { ...punchArgs(person), ...approval }, isShown, options));
}

/** False once a failure has been shown, or the manager's question was cancelled. */
export async function punch(command: PunchCommand, person: Operator): Promise<boolean> {
  let offRoster: string | undefined;
  function onFailure(text: string): void {
    if (command === "clockIn" && /manager can allow/i.test(text)) offRoster = shortReason(text);
    else toast(text, "err");
  }
  const okText = punches[command].okText(person.name);
  const done = await send(command, person, { okText, onFailure });
  return offRoster === undefined ? done : clockInOffRoster(person, offRoster);
}

export async function clockInOffRoster(person: Operator, why: string): Promise<boolean> {
  const { name } = person;
  const approval = await askManager(
    translate("{name} is not on the roster now. {why} A manager allows it with their PIN.", { name, why }),
    { reasons: offRosterReasons(), permission: "clock_off_roster" },
  );
  if (!approval) return false;
  const { name: m, reason = "" } = approval;
  const okText = translate("{name} clocked in, allowed by {m}", { name, m });
  return send("clockIn", person, { okText }, { approved_by: m, reason });
}
