// The week's shifts: a row a person, a column a day, and their hours.
import { For, Show } from "solid-js";
import { isWorking, type RosteredShift, translate, weekDays, weekStart } from "#core";
import { codeWord } from "#frame/display/code-words.ts";
import styles from "./roster.module.css";
import type { WeekRow } from "./roster-shifts.ts";
import { shiftHours, shortDayLabel, weekHoursText } from "./roster-texts.ts";

/**
 * The header and each row both loop over days(), so a cell lines up with its day's heading by
 * position. The total is the minutes that came with the row; it is not added up here from the
 * shifts drawn.
 */
export function WeekTable(props: { rows: readonly WeekRow[]; today: string }) {
  // A function rather than a constant: Solid runs a component's body once, and the columns must
  // follow props.today when it passes into another week.
  const days = () => weekDays(weekStart(props.today));
  const marked = (day: string) => (day === props.today ? styles.today : undefined);
  return (
    <table class={`table ${styles.week}`}>
      <thead>
        <tr>
          <th>{translate("Staff")}</th>
          <For each={days()}>
            {(day) => (
              <th class={marked(day)} aria-current={day === props.today ? "date" : undefined}>
                <bdi>{shortDayLabel(day)}</bdi>
              </th>
            )}
          </For>
          <th class="num">{translate("Hours")}</th>
        </tr>
      </thead>
      <tbody>
        <For each={props.rows}>
          {({ name, shifts, minutes }) => (
            <tr>
              <th scope="row">{name}</th>
              <For each={days()}>
                {(day) => (
                  <td class={marked(day)}>
                    <For each={shifts.filter((shift) => shift.day === day)}>{shiftCell}</For>
                  </td>
                )}
              </For>
              <td class="num">
                <b>{weekHoursText(minutes)}</b>
              </td>
            </tr>
          )}
        </For>
      </tbody>
    </table>
  );
}

/**
 * For calls this once for each shift of a person's day, so two shifts stack as two paragraphs and
 * a day without any leaves an empty cell. A shift that isWorking turns down still shows its hours
 * and role, with its status in brackets.
 */
function shiftCell(shift: RosteredShift) {
  return (
    <p class={isWorking(shift) ? undefined : styles.off}>
      <bdi>{shiftHours(shift)}</bdi> <small>{shift.role}</small>{" "}
      <Show when={shift.was}>{(was) => <small>{translate("was {name}", { name: was().name })}</small>}</Show>{" "}
      <Show when={!isWorking(shift)}>
        <small>({codeWord(shift.status)})</small>
      </Show>
    </p>
  );
}
