// A week of one resident's meals. An option is booked by a press, and cancelled by another.
import { createMemo, For, Show } from "solid-js";
import {
  bookingFor,
  bookingOpen,
  type MealBooking,
  type MealDaypart,
  type MealOption,
  type MealService,
  mealDayparts,
  mealMenus,
  mealsConfig,
  mealTimeZone,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { FittedText } from "#ui/fitted-text.tsx";
import { bookingStatus } from "./booking-status.ts";
import { daypartLabel, mealDateLabel, serviceLabel } from "./meal-words.ts";
import styles from "./residents.module.css";

/**
 * Draws a table with a row for each daypart and a column for each day, and lets a press on an
 * option book or cancel it. MealGrid passes the diner's props on to a MealCell for each day and
 * daypart, which works out its menus, its booking and whether booking is open. A press goes to
 * toggle, which sends one command and waits until the store shows its effect. No choice is kept
 * here: the ticks follow the bookings in the props.
 */
interface Diner {
  /** The resident's number. */
  resident: string;
  /** Their own. */
  bookings: MealBooking[];
  service: MealService;
}

/**
 * A function, so that memos and markup that call it follow a new catalog.
 */
const meals = () => mealsConfig(requireCatalog());

export function MealGrid(props: Diner & { days: readonly string[] }) {
  return (
    <div class={styles.grid}>
      <table>
        <thead>
          <tr>
            <th scope="col">{translate("Meal")}</th>
            <For each={props.days}>
              {(date) => (
                <th scope="col">
                  <bdi>{mealDateLabel(date)}</bdi>
                </th>
              )}
            </For>
          </tr>
        </thead>
        <tbody>
          <For each={mealDayparts(meals())}>
            {(daypart) => (
              <tr>
                <th scope="row">{daypartLabel(daypart)}</th>
                <For each={props.days}>{(date) => <MealCell {...props} date={date} daypart={daypart} />}</For>
              </tr>
            )}
          </For>
        </tbody>
      </table>
    </div>
  );
}

function MealCell(props: Diner & { date: string; daypart: MealDaypart }) {
  // Safe to read once, because For makes the cell for one date and one daypart and makes new cells
  // for new dates. Resident, bookings and service can change while the cell stands, so they are
  // read from props where they are used.
  const { date, daypart } = props;
  const menus = createMemo(() => mealMenus(meals(), date, daypart));
  // One booking per resident, date and daypart is looked up, and the options of a cell share it:
  // with B booked, booked("A") is undefined and booked("B") gives the booking.
  const booking = createMemo(() =>
    bookingFor({ meal_bookings: props.bookings }, props.resident, date, daypart),
  );
  // Depends on the minute as well as the catalog, so the cell can close while the sheet is open.
  const open = createMemo(() =>
    bookingOpen(meals(), date, daypart, thisMinute(), mealTimeZone(requireCatalog())),
  );
  const booked = (option: MealOption) => (booking()?.option === option ? booking() : undefined);

  /** Its line is there before: a meal that is booked must not move those below it. */
  function bookedText(option: MealOption): string {
    const own = booked(option);
    return own ? `✓ ${serviceLabel(own.service)}` : "\u00a0";
  }

  function toggle(option: MealOption): Promise<unknown> {
    // Fixed at the press: switching the service or the resident during the wait must not change
    // what the command is checked against.
    const { resident, service } = props;
    const own = booked(option);
    if (own) {
      // The id is kept apart from the booking, as the status is looked up again by id until it
      // reads "cancelled".
      const booking_id = own.id;
      const isCancelled = () => bookingStatus(booking_id) === "cancelled";
      const okText = translate("Booking cancelled");
      return runUntilShown("cancelMealBooking", { booking_id }, isCancelled, { okText });
    }
    const okText = translate("{number} booked {daypart} Option {option}", {
      number: resident,
      daypart: daypartLabel(daypart),
      option,
    });
    const meal = { resident, date, daypart, option, service };
    // Both option and service must match. If A is held and B is pressed, the lookup still finds A
    // until the state has changed, and A must not pass for success. The same goes for the right
    // option with another service.
    function isBooked(): boolean {
      const held = bookingFor(agentStore.state ?? {}, resident, date, daypart);
      return held?.option === option && held.service === service;
    }
    return runUntilShown("bookMeal", meal, isBooked, { okText });
  }

  return (
    <td>
      <Show when={menus().length > 0} fallback={<span class="muted">—</span>}>
        <div class={styles.cell}>
          <For each={menus()}>
            {({ option, name, price }) => (
              <Button
                kind="acts"
                size="two-line"
                chosen={booked(option) !== undefined}
                disabled={!open() && !booked(option)}
                onPress={() => toggle(option)}
              >
                <bdi>
                  <b>{option}</b> <span class="num">{formatMoneyPlain(price)}</span>
                </bdi>
                <small>
                  <FittedText text={name} />
                </small>
                <small>{bookedText(option)}</small>
              </Button>
            )}
          </For>
          <Show when={!open()}>
            <small class="muted">{booking() ? translate("locked") : translate("closed")}</small>
          </Show>
        </div>
      </Show>
    </td>
  );
}
