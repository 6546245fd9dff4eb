// A manager adds a missed clock-out, or a whole missed shift. A shift is two commands, so it is checked
// before the first, and a second try goes on where the first one stopped.

import { createSignal, Show, untrack } from "solid-js";
import { dotted, entryOf, hourMs, localDay, localHHMM, translate, zonedTimeToEpoch } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Button } from "#ui/button.tsx";
import { Entry } from "#ui/entry.tsx";
import { isValidReason } from "#ui/reason-picker.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { toast } from "#ui/toasts.tsx";
import { PersonSelect } from "../roster/person-select.tsx";
import { createStaffList } from "../roster/roster-feed.ts";
import { clockEntryOf, onTheClock, sinceFields } from "./on-the-clock.ts";

type Mode = "out" | "shift";

/**
 * The text a datetime-local field holds. Day and time have a fixed width, largest unit first, so
 * comparing two such texts as strings also orders them in time.
 */
function localInputTime(time: number): string {
  return `${localDay(time)}T${localHHMM(time)}`;
}

/**
 * An emptied field has no "T" to split at, so it gives undefined instead of an instant.
 */
function instantOf(inputTime: string): number | undefined {
  const [day, time] = inputTime.split("T");
  return day && time ? zonedTimeToEpoch(day, time) : undefined;
}

/**
 * The agent's time and six random base-36 digits, so two ids made in the same millisecond still
 * differ.
 */
function newClockId(): string {
  const random = Array.from({ length: 6 }, () => Math.floor(Math.random() * 36).toString(36));
  return `fix-${agentNow().toString(36)}-${random.join("")}`;
}

/** Why the shift's clock-out would be refused. The times are those of the fields. */
function clockOutFault(inTime: string, outTime: string): string | undefined {
  // Compared as text: on one day, 08:00 against a clock-in at 09:00 is refused, while equal times
  // pass.
  if (outTime < inTime) return translate("That time is before the clock-in");
  return outTime > localInputTime(agentNow()) ? translate("Pick a time that has passed") : undefined;
}

export function FixClockTime(props: { manager: string; onClose: () => void }) {
  const { onClose } = props;
  const staff = createStaffList();
  const earliest = () => onTheClock()[0]?.staff;
  const [manager, setManager] = createSignal(props.manager);
  // Read once, without tracking: the dialog opens on the missed clock-out if anybody is on the
  // clock, and later punches don't move the manager's choice.
  const [mode, setMode] = createSignal<Mode>(untrack(earliest) ? "out" : "shift");
  const [personId, setPersonId] = createSignal(untrack(earliest));
  const [inTime, setInTime] = createSignal(localInputTime(agentNow() - 8 * hourMs));
  const [outTime, setOutTime] = createSignal(localInputTime(agentNow()));
  const [reason, setReason] = createSignal("");
  // Once true, the tabs, the person and the clock-in time are locked, so another try can only
  // finish the shift that was begun.
  const [clockInSaved, setClockInSaved] = createSignal(false);
  // One clock id for each person, kept while the dialog is open, so that a repeated save speaks of
  // the same shift and not of a second one.
  const clockIds = new Map<string, string>();

  const peopleOnClock = () => onTheClock().map(({ staff, name }) => ({ id: staff, name }));
  // Falls back from the people on the clock to the staff list, and then to the bare id.
  const nameOf = (id: string) => [...peopleOnClock(), ...staff()].find((each) => each.id === id)?.name ?? id;

  function refuse(text: string): false {
    toast(text, "err");
    return false;
  }

  function chooseMode(chosen: Mode): void {
    setMode(chosen);
    // Only people on the clock can be picked in this mode, so a person chosen for a whole shift is
    // replaced by the earliest on the clock.
    if (chosen === "out") setPersonId(earliest());
  }

  // Sends one half of a shift. A clock-in also carries until, the entered clock-out or, if that is
  // empty, the agent's present time, so the first command already tells the whole span.
  function addPunch(staff_id: string, clock_id: string, kind: "in" | "out", time: string) {
    // A clock-in is saved when its id is on the clock, a clock-out when it no longer is. The
    // comparison with kind turns the one test into the other.
    const isSaved = () => onTheClock().some((entry) => entry.clock_id === clock_id) === (kind === "in");
    return runUntilShown(
      "editPunch",
      {
        staff_id,
        staff_name: nameOf(staff_id),
        reason: reason().trim(),
        approved_by: manager(),
        action: "add",
        kind,
        clock_id,
        at: instantOf(time),
        until: kind === "in" ? (instantOf(outTime()) ?? agentNow()) : undefined,
      },
      isSaved,
      { onApproved: ({ name }) => setManager(name) },
    );
  }

  async function addClockOut(id: string) {
    const entry = clockEntryOf(id);
    // Looked up at the moment of saving, because the person may have clocked out while the dialog
    // was open.
    if (!entry) return refuse(translate("Pick someone who is still clocked in"));
    return addPunch(id, entry.clock_id, "out", outTime());
  }

  async function addShift(id: string) {
    const clockId = entryOf(clockIds, id, newClockId);
    const open = clockEntryOf(id);
    // An empty clock-out skips this check: the person is still working.
    const fault = outTime() && clockOutFault(inTime(), outTime());
    if (fault) return refuse(fault);
    // A shift that reaches into the running one would have those hours paid twice.
    if (open && open.clock_id !== clockId && (!outTime() || outTime() > localInputTime(open.since))) {
      // With a running shift since 10:00, a missed one from 08:00 to 11:00 ends here, and so does
      // one without an end; 08:00 to 10:00 passes, as touching isn't overlapping. An entry with
      // this dialog's own clock id is let through, or a second try would be refused because of its
      // own clock-in.
      return refuse(
        dotted(
          translate("{name} is already clocked in", { name: open.name }),
          translate("since {hhmm} · {sinceText}", sinceFields(open)),
        ),
      );
    }
    // The clock-in may have been saved although its answer was lost.
    const hasClockIn = clockInSaved() || open?.clock_id === clockId;
    // The clock-in must be known to be saved before the clock-out is sent. If it fails, nothing is
    // locked and the manager can still correct every field.
    if (!hasClockIn && !(await addPunch(id, clockId, "in", inTime()))) return false;
    setClockInSaved(true);
    // Without a clock-out time the saved clock-in is the whole job, and this counts as success.
    return !outTime() || addPunch(id, clockId, "out", outTime());
  }

  async function save(): Promise<void> {
    const id = personId();
    if (!id) return;
    if (!isValidReason(reason())) return toast(translate("Say why the time is being changed"), "err");
    // Taken before the punches: after a clock-out the person is gone from the clock, and the staff
    // list alone would have to supply the name.
    const name = nameOf(id);
    // A false result leaves the dialog open with its fields as they were, so the manager can
    // correct them or try again.
    if (!(await (mode() === "out" ? addClockOut(id) : addShift(id)))) return;
    toast(translate("Time fixed for {name}, approved by {manager}", { name, manager: manager() }));
    onClose();
  }

  return (
    <Sheet
      title={translate("Fix a clock time")}
      onClose={onClose}
      footer={
        <Button nextStep size="large" disabled={!personId()} onPress={save}>
          {translate("Save · approved by {manager}", { manager: manager() })}
        </Button>
      }
    >
      <div class="stack">
        <Tabs
          label={translate("Fix a clock time")}
          options={[
            { value: "out", label: translate("Missed clock-out"), disabled: !earliest() },
            { value: "shift", label: translate("Missed clock-in") },
          ]}
          value={mode()}
          onChange={chooseMode}
          disabled={clockInSaved()}
        />
        <PersonSelect
          label={translate("Who")}
          people={mode() === "out" ? peopleOnClock() : staff()}
          value={personId()}
          onChange={setPersonId}
          disabled={clockInSaved()}
        />
        <Show when={mode() === "shift"}>
          <Entry
            type="datetime-local"
            label={translate("Clocked in at")}
            value={inTime()}
            onText={setInTime}
            disabled={clockInSaved()}
          />
        </Show>
        <Entry
          type="datetime-local"
          label={
            mode() === "out"
              ? translate("Clocked out at")
              : translate("Clocked out at (leave empty if still working)")
          }
          value={outTime()}
          onText={setOutTime}
        />
        <Entry
          label={translate("Reason")}
          placeholder={translate("e.g. forgot to clock out")}
          value={reason()}
          onText={setReason}
        />
        <p class="aside">
          {translate(
            "The original punches stay on record; this change is saved with your name and reason and shows in HQ's timesheet.",
          )}
        </p>
      </div>
    </Sheet>
  );
}
