// Who works when, and what a manager changes of it on the day. The sheet adds nothing itself: a saved
// change comes back with the roster.

import { createMemo, createSignal, For, Match, Show, Switch } from "solid-js";
import {
  dotted,
  type Payload,
  type RosterBoardRow,
  type RosterChangeKind,
  type RosteredShift,
  rosterChangeKinds,
  translate,
  weekStart,
} from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { Button } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { Keyed } from "#ui/keyed.tsx";
import { ScrollArea } from "#ui/scroll-area.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { Tabs } from "#ui/tabs.tsx";
import { onTheClock } from "../clock/on-the-clock.ts";
import { LogLeave } from "./log-leave.tsx";
import styles from "./roster.module.css";
import { changeTexts, RosterChange } from "./roster-change.tsx";
import { rosterFeed } from "./roster-feed.ts";
import { hasRosterWeek, rosterToday, todayRows, weekLeave, weekRows } from "./roster-shifts.ts";
import { leaveText, shiftText, shortDayLabel, stateBadge } from "./roster-texts.ts";
import { WeekTable } from "./week-table.tsx";

export interface RosterSheetProps {
  onClose: () => void;
}

/**
 * Both kinds of change take the same path: a manager approves, a signal is set, and that signal
 * opens the dialog. When the dialog closes, the signal is cleared and the feed is fetched again,
 * which is how a saved change gets on screen.
 */
export function RosterSheet(props: RosterSheetProps) {
  // One answer brings both the roster and the log, so a single refetch renews the two tabs and the
  // leave list together.
  const { roster, log, loading, refetch } = rosterFeed();
  const [tab, setTab] = createSignal<"today" | "week">("today");
  // Holds what the dialog needs and also says whether it is open: undefined means closed.
  const [change, setChange] = createSignal<{
    shift: RosteredShift;
    kind: RosterChangeKind;
    manager: string;
  }>();
  // The approving manager's name, which opens the leave dialog for as long as it is set.
  const [leaveApprover, setLeaveApprover] = createSignal<string>();

  // Checked again every minute, in the roster's time zone. The memo passes on only a different
  // day, so what depends on it alone stays still until midnight.
  const today = createMemo(() => rosterToday(roster(), thisMinute()));
  const monday = () => weekStart(today());
  // Runs again each minute, as a shift turns from due to late by the clock alone. The row objects
  // are new each time, so the shift's id serves as the key by which a row is known from one run to
  // the next.
  const rows = createMemo(() => {
    const on = onTheClock().map(({ staff }) => staff);
    return todayRows(roster(), log(), on, thisMinute()).map((row) => ({ ...row, key: row.shift.id }));
  });

  // Asks for approval before the dialog opens. The question names the person and the hours, so the
  // manager can tell which shift it is about.
  async function askToChange(shift: RosteredShift, kind: RosterChangeKind): Promise<void> {
    const { name, start, end } = shift;
    const what = changeTexts()[kind].what(name);
    const approval = await askManager(
      translate("{what} ({start}–{end}): a manager approves.", { what, start, end }),
      { permission: "roster_change" },
    );
    // Without an approval nothing is set, and the roster stays as it is.
    if (approval) setChange({ shift, kind, manager: approval.name });
  }

  // Asks for the same permission as a roster change does, so whoever may change shifts may also
  // log leave.
  async function askToLogLeave(): Promise<void> {
    const approval = await askManager(translate("Log leave for someone: a manager approves."), {
      permission: "roster_change",
    });
    if (approval) setLeaveApprover(approval.name);
  }

  /** Saved or not: it may have been refused because another manager was faster. */
  function closeDialog(): void {
    // Serves both dialogs. Clearing the signal of the one that was not open changes nothing.
    setChange(undefined);
    setLeaveApprover(undefined);
    // Not waited for: the dialog closes at once, and the new roster follows when the agent
    // answers.
    void refetch();
  }

  // The order of the matches counts. Loading comes first, or the sheet would say that no roster is
  // published before the answer is in. The missing week comes next, for both tabs. The leave list
  // stands outside the switch and so shows without a roster too. The keyed Shows build each dialog
  // anew, so no reason or date is left over from the one before.
  return (
    <Sheet
      wide
      class={styles.sheet}
      title={translate("Roster")}
      onClose={props.onClose}
      bodyClass={styles.body}
      footer={<Button onPress={askToLogLeave}>{translate("Log leave (manager)")}</Button>}
    >
      <Tabs
        label={translate("Roster")}
        options={[
          { value: "today", label: translate("Today") },
          { value: "week", label: translate("This week") },
        ]}
        value={tab()}
        onChange={setTab}
      />
      <ScrollArea class={`stack ${styles.lists}`}>
        <Switch>
          <Match when={loading() && !roster()}>
            <p class="muted">{translate("Loading the roster…")}</p>
          </Match>
          <Match when={!hasRosterWeek(roster(), monday())}>
            <p class="muted">
              {translate(
                "No roster published for this week. Head office publishes it in HQ → Labour → Roster.",
              )}
            </p>
          </Match>
          <Match when={tab() === "week"}>
            <WeekTable rows={weekRows(roster(), log(), monday())} today={today()} />
          </Match>
          <Match when={tab() === "today"}>
            <h3>{shortDayLabel(today())}</h3>
            <Show
              when={rows().length > 0}
              fallback={<p class="muted">{translate("Nobody is rostered today.")}</p>}
            >
              <ul class="ruled">
                <Keyed each={rows()}>
                  {(row) => <ShiftRow row={row()} now={thisMinute()} onChange={askToChange} />}
                </Keyed>
              </ul>
            </Show>
          </Match>
        </Switch>
        <LeaveList leave={weekLeave(log(), monday())} />
      </ScrollArea>
      <Show when={change()} keyed>
        {(change) => <RosterChange {...change} onClose={closeDialog} />}
      </Show>
      <Show when={leaveApprover()} keyed>
        {(manager) => <LogLeave manager={manager} onClose={closeDialog} />}
      </Show>
    </Sheet>
  );
}

/**
 * The badge's colour class for each state of a row. An empty text leaves the badge plain, for a
 * shift that is still to come or is over.
 */
const badgeTones = { late: "bad", off: "warn", on: "ok", due: "", done: "" };

/**
 * One shift on today's board. The change buttons are there while it is due, late or on; a shift
 * that is off or done has none. For one that is off, the reason and the approver are shown
 * instead, if a change is recorded.
 */
function ShiftRow(props: {
  row: RosterBoardRow;
  now: number;
  onChange: (shift: RosteredShift, kind: RosterChangeKind) => Promise<void>;
}) {
  // A function, so each use reads the present row. Taken out once, it would keep showing the shift
  // as it was before a swap.
  const shift = () => props.row.shift;
  return (
    <li class={styles.shift}>
      <div>
        <b>{shift().name}</b>
        <p class="muted">
          <bdi>{shiftText(shift())}</bdi>
          <Show when={shift().was}>{(was) => translate(" · was {name}", { name: was().name })}</Show>
        </p>
        <Show when={props.row.state === "off" && shift().change}>
          {(change) => (
            <p class="aside">{dotted(`${shift().status}: ${change().reason}`, change().approved_by)}</p>
          )}
        </Show>
      </div>
      <span class={`badge ${badgeTones[props.row.state]}`}>{stateBadge(props.row, props.now)}</span>
      <Show when={props.row.state !== "off" && props.row.state !== "done"}>
        <div class={styles.changes}>
          <For each={rosterChangeKinds}>
            {(kind) => (
              <Button size="small" onPress={() => props.onChange(shift(), kind)}>
                {changeTexts()[kind].button}
              </Button>
            )}
          </For>
        </div>
      </Show>
    </li>
  );
}

/**
 * With no leave this week the heading goes too. Whether a line says approved or waiting depends on
 * the record's approved_by alone.
 */
function LeaveList(props: { leave: readonly Payload<"LeaveRequested">[] }) {
  return (
    <Show when={props.leave.length > 0}>
      <h3>{translate("Leave logged on the till this week")}</h3>
      <ul class="ruled">
        <For each={props.leave}>
          {(leave) => (
            <li class={styles.leave}>
              <span>
                <b>{leave.name}</b> {leaveText(leave)}
              </span>
              <span class="muted">
                {leave.approved_by
                  ? translate("approved by {approved_by}", { approved_by: leave.approved_by })
                  : translate("waiting for head office")}
              </span>
            </li>
          )}
        </For>
      </ul>
    </Show>
  );
}
