// What the roster says about one person's day, and whether they are on time for it.
import { createMemo, For, Show } from "solid-js";
import { isWorking, type PunchFlag, punchFlag, type RosterLogEntry, type RosterSync, translate } from "#core";
import { codeWord } from "#frame/display/code-words.ts";
import { thisMinute } from "#ui/clock.ts";
import { rosterToday, shiftsTouching } from "../roster/roster-shifts.ts";
import { shiftText } from "../roster/roster-texts.ts";
import { clockEntryOf } from "./on-the-clock.ts";

/** Last night's shift counts only while it is the nearest. */
function personsDay(sync: RosterSync, log: readonly RosterLogEntry[], staff: string, now: number) {
  const today = rosterToday(sync, now);
  // Narrowed to one person before the flag is worked out, so a colleague's shift can't be taken
  // for theirs.
  const candidates = shiftsTouching(sync, log, today).filter((shift) => shift.staff === staff);
  const flag = punchFlag(candidates, staff, now, sync.rules, sync.tz);
  // Today's shifts stay whatever the flag says. One from another day stays only if the flag points
  // at that same object, so copying the candidates before punchFlag sees them would drop it.
  // Casual and salaried people both count as called in.
  return {
    flag,
    shifts: candidates.filter((shift) => shift.day === today || ("shift" in flag && flag.shift === shift)),
    calledIn: Boolean(sync.casual?.includes(staff) || sync.salaried?.includes(staff)),
  };
}

/**
 * calledIn matters only where no shift is near. The other flags carry a shift and minutes: late
 * with 12 minutes and a 09:00 start reads "Late: 12 min after 09:00".
 */
function flagText(flag: PunchFlag, calledIn: boolean): string {
  if (flag.flag === "not_rostered") {
    return calledIn
      ? translate("Called in (labour)")
      : translate("Not rostered now: no shift near this time");
  }
  const { minutes } = flag;
  const { start } = flag.shift;
  if (flag.flag === "late") return translate("Late: {minutes} min after {start}", { minutes, start });
  if (flag.flag === "early") return translate("Early: {minutes} min before {start}", { minutes, start });
  return translate("On time for {start}", { start });
}

/**
 * Has a class for each flag, as the card looks it up by the flag's name.
 */
const flagClasses = { late: "note-warn", early: "muted", on_time: "good", not_rostered: "muted" };

/**
 * Without shifts to list, the card says only whether the person is called in or not rostered. With
 * shifts, the line on lateness goes once they are on the clock, since it measures against the
 * present minute and would go on growing after they had arrived.
 */
export function RosterCard(props: { who: { id: string }; sync: RosterSync; log: readonly RosterLogEntry[] }) {
  const day = createMemo(() => personsDay(props.sync, props.log, props.who.id, thisMinute()));
  return (
    <div class="well stack stack-tight">
      <Show
        when={day().shifts.length > 0}
        fallback={
          <Show when={day().calledIn} fallback={<p class="note-warn">{translate("Not rostered today")}</p>}>
            <p>{translate("Called in (labour): not on the roster today")}</p>
          </Show>
        }
      >
        <p class="aside">{translate("Rostered today")}</p>
        <For each={day().shifts}>
          {(shift) => (
            <p>
              <b>
                <bdi>{shiftText(shift)}</bdi>
              </b>{" "}
              <Show when={!isWorking(shift)}>
                <span class="badge warn">{codeWord(shift.status)}</span>
              </Show>
            </p>
          )}
        </For>
        <Show when={!clockEntryOf(props.who.id)}>
          <p class={flagClasses[day().flag.flag]}>{flagText(day().flag, day().calledIn)}</p>
        </Show>
      </Show>
    </div>
  );
}
