// Sends a person's punches. Clocking in off the roster takes a manager and a reason.
import { type StaffMember, translate } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { toast } from "#ui/toasts.tsx";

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

/** False once a failure has been shown, or the manager's question was cancelled. */
export async function punch(command: PunchCommand, person: StaffMember): Promise<boolean> {
  let offRoster: string | undefined;
  function onFailure(text: string): void {
    if (command === "clockIn" && /manager can allow/i.test(text)) offRoster = shortReason(text);
    else toast(text, "err");
  }
  const okText = punchTexts[command](person.name);
  const done = await run(command, { staff_id: person.id, staff_name: person.name }, { okText, onFailure });
  return offRoster === undefined ? Boolean(done) : clockInOffRoster(person, offRoster);
}

export async function clockInOffRoster({ id, name }: StaffMember, why: string): Promise<boolean> {
  const approval = await askManager(
    translate("{name} is not on the roster now. {why} A manager allows it with their PIN.", { name, why }),
    { reasons: offRosterReasons, permission: "clock_off_roster" },
  );
  if (!approval) return false;
  const { name: m, reason = "" } = approval;
  const okText = translate("{name} clocked in, allowed by {m}", { name, m });
  return Boolean(
    await run("clockIn", { staff_id: id, staff_name: name, approved_by: m, reason }, { okText }),
  );
}
