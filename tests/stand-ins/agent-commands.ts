// The commands that a native agent answers by itself, beside those of the model.
import {
  type AgentStatus,
  type CommandArgs,
  CommandError,
  type PageAgent,
  type StaffMember,
  sanitizeScreenSettings,
} from "#core";

export type StaffWithPin = StaffMember & { pin: string };

/** Gives the command's result, or throws its refusal. */
export type CommandHandler = (args: CommandArgs) => unknown;

/**
 * StandInAgent looks a command up here before it turns to the model, so a name in this record
 * hides the model's command of that name.
 */
export function agentCommands(
  agent: PageAgent,
  staff: readonly StaffWithPin[],
  setStatus: (changes: AgentStatus) => void,
): Record<string, CommandHandler> {
  const withoutPin = ({ pin: _, ...person }: StaffWithPin) => person;
  let sessions = 0;
  return {
    checkPin({ pin, approver }) {
      // The match comes before the map because withoutPin drops the field it compares. When two
      // people share a pin, the first in the list wins.
      const person = staff.filter((member) => member.pin === pin).map(withoutPin)[0];
      if (!person) return null;
      // An approver gets an approval and uses up no session number: sign-in, approval, sign-in
      // gives session-1, then session-2.
      return approver
        ? { ...person, approval: agent.guard?.approvals.issue(person) }
        : { ...person, session: `session-${++sessions}` };
    },
    signOut: () => ({}),
    staffList: () => staff.map(withoutPin),
    roster: () => ({
      roster: agent.roster ?? null,
      log: agent.projector.rosterLog.map(({ type, id, device_time, data }) => ({
        type,
        id,
        at: device_time,
        data,
      })),
    }),
    setScreen(args) {
      // The agent's time comes after the spread, so it replaces any updated_at in the arguments.
      const screen = sanitizeScreenSettings({ ...args, updated_at: agent.now() });
      if (!screen) throw new CommandError("Pick the stations this screen shows (none = every station)");
      setStatus({ screen });
      return screen;
    },
    plan: () => null,
    printReceipt: () => ({ printer: "virtual" }),
    reportUiError: () => ({}),
  };
}
