// Closes uncollected meals off as no-shows. Each is charged and can no longer be collected, and a meal's
// cut-off passes long before it is served: so today's meals go only as ticked.
import { createSignal, For, Show } from "solid-js";
import {
  allMealDayparts,
  bookingOpen,
  type MealBooking,
  type MealDaypart,
  mealBookings,
  mealPrice,
  mealsConfig,
  mealTimeZone,
  translate,
} from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Button } from "#ui/button.tsx";
import { thisMinute } from "#ui/clock.ts";
import { CheckBox } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { bookingStatus } from "./booking-status.ts";
import { daypartLabel, todayIso } from "./meal-words.ts";

/**
 * Gathers the meals still booked up to today, asks which of them to close off, and sends one
 * no-show command for each chosen meal. CloseMealService takes the list once, when its button is
 * pressed, and Question narrows it to the meals that may be charged. What is confirmed there goes
 * through close to closeMealService, which runs the commands in turn and counts the outcomes for
 * its toasts. The status is read from the store again for each command, so the list may be older
 * than the state without harm to the count.
 */
function uncollectedMeals(): MealBooking[] {
  const today = todayIso();
  return mealBookings(agentStore.state ?? {}, { status: "booked" }).filter(({ date }) => date <= today);
}

/**
 * Each command is awaited before the next one goes out, and a failed one does not stop the rest.
 * Any status but "booked" counts as closed, undefined too, because the state forgets meals of
 * earlier days once they are closed off.
 */
async function closeMealService(bookings: readonly MealBooking[]): Promise<void> {
  let charged = 0;
  let free = 0;
  let failed = false;
  for (const booking of bookings) {
    const isClosed = () => bookingStatus(booking.id) !== "booked";
    const done = await runUntilShown("noShowMeal", { booking_id: booking.id }, isClosed);
    if (!done) failed = true;
    // A meal that was collected meanwhile is answered without events.
    else if (done.result?.events.length === 0) continue;
    else if (mealPrice(requireCatalog(), booking)) charged++;
    else free++;
  }
  // A run can show two toasts: three meals with a price and one without give 3 charged and 1 free.
  // When every meal was collected meanwhile, the last text is shown instead. After a failure it is
  // held back, since there was something to close.
  if (charged > 0) toast(translate("{n} uncollected meal(s) closed as no-shows (charged)", { n: charged }));
  if (free > 0) toast(translate("{n} uncollected meal(s) closed as no-shows (free)", { n: free }));
  if (charged + free === 0 && !failed) toast(translate("No uncollected meals to close"));
}

export function CloseMealService() {
  const [asked, setAsked] = createSignal<MealBooking[]>();
  // While a run is going, busy() disables the button and changes its label, so a second question
  // cannot be asked about meals that are just being closed.
  const closing = createOnceAtATime();

  function ask(): void {
    const bookings = uncollectedMeals();
    if (bookings.length > 0) setAsked(bookings);
    else toast(translate("No uncollected meals to close"));
  }

  function close(bookings: MealBooking[]): Promise<void> {
    // The question goes before the first command is sent; from here on the button shows the
    // progress.
    setAsked(undefined);
    return closing.run(() => closeMealService(bookings));
  }

  return (
    <div>
      <Button size="small" disabled={closing.busy()} onPress={ask}>
        {closing.busy() ? translate("Closing…") : translate("Close service (no-shows)")}
      </Button>
      <Show when={asked()} keyed>
        {(bookings) => <Question bookings={bookings} onYes={close} onNo={() => setAsked(undefined)} />}
      </Show>
    </div>
  );
}

interface QuestionProps {
  bookings: readonly MealBooking[];
  onYes: (bookings: MealBooking[]) => Promise<void>;
  onNo: () => void;
}

/** Such a meal cannot be closed off. One without a cut-off stays open for good. */
function stillOpen({ date, daypart }: MealBooking): boolean {
  // Worked out at each call and not kept with the booking, because a cut-off can pass while the
  // question is on the screen.
  const catalog = requireCatalog();
  return bookingOpen(mealsConfig(catalog), date, daypart, thisMinute(), mealTimeZone(catalog));
}

/**
 * Keeps the order of allMealDayparts and drops empty groups: two lunches and one dinner give two
 * groups, lunch with 2 and dinner with 1.
 */
function byDaypart(bookings: readonly MealBooking[]): { daypart: MealDaypart; meals: MealBooking[] }[] {
  return allMealDayparts
    .map((daypart) => ({ daypart, meals: bookings.filter((booking) => booking.daypart === daypart) }))
    .filter(({ meals }) => meals.length > 0);
}

/**
 * One meal that is still open marks the whole group, the same test that disables the group's tick
 * box.
 */
function countText(daypart: MealDaypart, meals: readonly MealBooking[]): string {
  const count = `${daypartLabel(daypart)}: ${meals.length}`;
  return meals.some(stillOpen) ? `${count} · ${translate("still open for booking")}` : count;
}

function Question(props: QuestionProps) {
  // The day and both groups are fixed when the sheet opens; only the ticks and the cut-offs can
  // change what is chosen after that.
  const today = todayIso();
  const earlier = byDaypart(props.bookings.filter(({ date }) => date < today));
  const todays = byDaypart(props.bookings.filter(({ date }) => date === today));
  const [ticked, setTicked] = createSignal<Partial<Record<MealDaypart, boolean>>>({});
  // Earlier meals need no tick, today's need the one of their daypart, and an open meal is left
  // out in both cases. So the button can count fewer than the lines above it: five earlier meals,
  // one of them still open, and no tick give 4.
  const chosen = () =>
    props.bookings.filter((meal) => (meal.date < today || ticked()[meal.daypart]) && !stillOpen(meal));

  const footer = (
    <Button tone="danger" size="large" disabled={chosen().length === 0} onPress={() => props.onYes(chosen())}>
      {translate("Charge {n} no-show(s)", { n: chosen().length })}
    </Button>
  );

  return (
    <Sheet title={translate("Close service (no-shows)")} onClose={props.onNo} footer={footer}>
      <div class="stack">
        <p>{translate("A no-show is charged to the resident's wallet and can no longer be collected.")}</p>
        <Show when={earlier.length > 0}>
          <h3>{translate("Earlier days")}</h3>
          <For each={earlier}>{({ daypart, meals }) => <p>{countText(daypart, meals)}</p>}</For>
        </Show>
        <Show when={todays.length > 0}>
          <h3>{translate("Today: tick the meals that are over")}</h3>
          <For each={todays}>
            {({ daypart, meals }) => (
              <CheckBox
                checked={ticked()[daypart] ?? false}
                disabled={meals.some(stillOpen)}
                onChange={(on) => setTicked({ ...ticked(), [daypart]: on })}
              >
                {countText(daypart, meals)}
              </CheckBox>
            )}
          </For>
        </Show>
      </div>
    </Sheet>
  );
}
