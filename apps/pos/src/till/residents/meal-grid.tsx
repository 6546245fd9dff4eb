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
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { daypartLabel, mealDateLabel, serviceLabel } from "./meal-words.ts";
import styles from "./residents.module.css";

interface Diner {
  /** The resident's number. */
  resident: string;
  /** Their own. */
  bookings: MealBooking[];
  service: MealService;
}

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
  const { date, daypart } = props;
  const menus = createMemo(() => mealMenus(meals(), date, daypart));
  const booking = createMemo(() =>
    bookingFor({ meal_bookings: props.bookings }, props.resident, date, daypart),
  );
  const open = createMemo(() =>
    bookingOpen(meals(), date, daypart, thisMinute(), mealTimeZone(requireCatalog())),
  );
  const booked = (option: MealOption) => (booking()?.option === option ? booking() : undefined);

  function toggle(option: MealOption): Promise<unknown> {
    const booking_id = booked(option)?.id;
    if (booking_id)
      return run("cancelMealBooking", { booking_id }, { okText: translate("Booking cancelled") });
    const { resident, service } = props;
    const okText = translate("{number} booked {daypart} Option {option}", {
      number: resident,
      daypart,
      option,
    });
    return run("bookMeal", { resident, date, daypart, option, service }, { okText });
  }

  return (
    <td>
      <Show when={menus().length > 0} fallback={<span class="muted">—</span>}>
        <div class={styles.cell}>
          <For each={menus()}>
            {({ option, name, price }) => (
              <Button
                rapid={false}
                size="two-line"
                title={name}
                chosen={booked(option) !== undefined}
                disabled={!open() && !booked(option)}
                onPress={() => toggle(option)}
              >
                <bdi>
                  <b>{option}</b> <span class="num">{formatMoneyPlain(price)}</span>
                </bdi>
                <Show when={booked(option)}>{(own) => <small> ✓ {serviceLabel(own().service)}</small>}</Show>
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
