// Logs somebody's leave, approved here or left for head office to decide.

import { createSignal } from "solid-js";
import { type ArgsOf, compareText, type LeaveKind, leaveKinds, localDay, translate } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentCommand, CommandRefusal } from "#frame/agent/agent-command.ts";
import { run } from "#frame/commands/run.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { NumberField } from "#ui/number-field.tsx";
import { Select } from "#ui/select.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { toast } from "#ui/toasts.tsx";
import { PersonSelect } from "./person-select.tsx";
import { createStaffList } from "./roster-feed.ts";
import { leaveKindLabel } from "./roster-texts.ts";

/** The command takes no id of its own, so a repeat after a lost answer would book the days twice. */
async function isLogged({ staff_id, kind, from, to }: ArgsOf<"requestLeave">): Promise<boolean> {
  // Asks the agent for the log anew. The copy that the roster sheet holds was fetched before the
  // lost request and could not show it.
  const { log } = await agentCommand("roster");
  // Person, kind and both dates decide. Days, reason and approval are not compared, so leave that
  // differs only in those counts as logged.
  return log.some(
    ({ type, data }) =>
      type === "LeaveRequested" &&
      data.staff === staff_id &&
      data.kind === kind &&
      data.from === from &&
      data.to === to,
  );
}

/**
 * Opened once a manager has approved. The fields live in signals of this component, so they
 * survive a failed save and are gone once the sheet closes.
 */
export function LogLeave(props: { manager: string; onClose: () => void }) {
  const { onClose } = props;
  const staff = createStaffList();
  // Taken once, from the agent's clock. Both dates start on it, so leave for a single day needs no
  // date picked.
  const today = localDay(agentNow());
  // Starts as the manager who opened the sheet. An approval given during a save replaces the name,
  // which the Save button shows.
  const [manager, setManager] = createSignal(props.manager);
  const [personId, setPersonId] = createSignal<string>();
  const [kind, setKind] = createSignal<LeaveKind>("annual");
  const [from, setFrom] = createSignal(today);
  const [to, setTo] = createSignal(today);
  const [days, setDays] = createSignal<number>();
  const [reason, setReason] = createSignal("");
  const [approve, setApprove] = createSignal(true);
  // A plain variable, as nothing on screen depends on it. It is not set back while the sheet is
  // open: once an answer is lost, every later save looks in the log first.
  let answerLost = false;

  function onFailure(text: string, failure: unknown): void {
    // A refusal is an answer: the agent did not book the leave. After any other failure the leave
    // may be booked all the same. With ||= a later refusal does not wipe out that an earlier
    // answer was lost.
    answerLost ||= !(failure instanceof CommandRefusal);
    toast(text, "err");
  }

  // Checks the input first, so a missing person or unreadable days send nothing. After that it
  // looks for an earlier booking, and only then sends the command.
  async function save(): Promise<void> {
    const person = staff().find(({ id }) => id === personId());
    if (!person) return toast(translate("Pick the staff member"), "err");
    // NaN becomes null in JSON, which the agent takes for whole working days.
    if (Number.isNaN(days())) return toast(translate("Days: a half day or more"), "err");
    // Put together before the first await, so the toast tells what was sent, even if a field
    // changes while the agent is answering.
    const okText = translate("{leaveLabel} logged for {name}{x}", {
      leaveLabel: leaveKindLabel(kind()),
      name: person.name,
      x: approve() ? "" : translate(": waiting for head office"),
    });
    // Built once, so that the log is searched for the same values that are sent. An end before the
    // start is raised to the start: from 2026-03-10 to 2026-03-08 is sent as the one day
    // 2026-03-10. Empty days are undefined, which JSON leaves out.
    const leave = {
      staff_id: person.id,
      staff_name: person.name,
      kind: kind(),
      from: from(),
      to: compareText(to(), from()) < 0 ? from() : to(),
      days: days(),
      reason: reason().trim(),
      approve: approve(),
      approved_by: manager(),
    };
    // The order matters. The first save skips the log, since no answer is lost yet. After a lost
    // answer the log is read, and a match counts as saved without a second command.
    const saved =
      (answerLost && (await isLogged(leave))) ||
      (await run("requestLeave", leave, { onFailure, onApproved: ({ name }) => setManager(name) }));
    // The sheet stays open with everything filled in, ready for another try.
    if (!saved) return;
    toast(okText);
    onClose();
  }

  return (
    <Sheet
      title={translate("Log leave")}
      onClose={onClose}
      footer={
        <Button nextStep size="large" disabled={!personId()} onPress={save}>
          {translate("Save · {manager}", { manager: manager() })}
        </Button>
      }
    >
      <div class="stack">
        <PersonSelect label={translate("Who")} people={staff()} value={personId()} onChange={setPersonId} />
        <Select
          label={translate("Kind of leave")}
          options={leaveKinds.map((value) => ({ value, label: leaveKindLabel(value) }))}
          value={kind()}
          onChange={setKind}
        />
        <div class="columns">
          <Entry type="date" label={translate("From")} value={from()} onText={setFrom} />
          <Entry type="date" label={translate("To")} min={from()} value={to()} onText={setTo} />
        </div>
        <NumberField
          label={translate("Days (optional)")}
          placeholder={translate("working days")}
          showZero
          value={days()}
          onValue={setDays}
        />
        <Entry label={translate("Reason")} value={reason()} onText={setReason} />
        <Tabs
          label={translate("Manager approval")}
          options={[
            { value: true, label: translate("Approve now") },
            { value: false, label: translate("Head office decides") },
          ]}
          value={approve()}
          onChange={setApprove}
        />
        <p class="aside">
          {translate(
            "Approved leave blocks rostering on those days. Days left empty count the working days between the dates.",
          )}
        </p>
      </div>
    </Sheet>
  );
}
