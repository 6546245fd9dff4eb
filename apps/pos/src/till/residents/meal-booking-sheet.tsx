// Books residents' meals a week at a time, and hands them out on the day. Booking moves no money: the wallet
// is charged when the meal is collected or closed off.

import {
  type Accessor,
  batch,
  createEffect,
  createMemo,
  createSignal,
  For,
  Match,
  on,
  Show,
  Switch,
} from "solid-js";
import {
  isOneOf,
  type MealBooking,
  type MealService,
  type MealSlip,
  mealBookings,
  mealMenu,
  mealServices,
  mealSlip,
  mealsConfig,
  type Resident,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { Button } from "#ui/button.tsx";
import { isCovered } from "#ui/layers.ts";
import { Sheet } from "#ui/sheet.tsx";
import { restMoved } from "#ui/stray-taps.ts";
import { Tabs } from "#ui/tabs.tsx";
import { bookingStatus } from "./booking-status.ts";
import { CloseMealService } from "./close-meal-service.tsx";
import { MealGrid } from "./meal-grid.tsx";
import { MealReceipt } from "./meal-receipt.tsx";
import { daypartLabel, isoDateInDays, mealDateLabel, serviceLabel, todayIso } from "./meal-words.ts";
import { ResidentName } from "./resident-name.tsx";
import { ResidentSearch } from "./resident-search.tsx";
import { onResidentTag, restForNext } from "./resident-tags.ts";
import styles from "./residents.module.css";
import { availableText } from "./wallet.ts";

/**
 * Finds a resident, then shows either a week of meals to book or the meals due for collection, and
 * lays a slip over the sheet after each collection. The resident in front, the tab, the service,
 * the week and the slip are signals of MealBookingSheet. A search pick or a tag goes through
 * serve, which changes resident, slip and waiting together. MealsToCollect runs the collection and
 * reports back through handOut, which shows the slip only if the same resident is still in front.
 * The bookings themselves come from the agent store, so both tabs follow its state.
 */
export interface MealBookingSheetProps {
  onClose: () => void;
}

const daysAWeek = 7;

export function MealBookingSheet(props: MealBookingSheetProps) {
  const [resident, setResident] = createSignal<Resident>();
  /** The resident in front, until they have their meal. */
  const [waiting, setWaiting] = createSignal<Resident>();
  // Tab, service and week are kept out here and not in mealsOf, so they outlast a change of
  // resident: a cashier handing out lunch stays on "collect" from one tag to the next.
  const [tab, setTab] = createSignal<"book" | "collect">("book");
  const [service, setService] = createSignal<MealService>("eat_in");
  // Counted in steps of seven days from today, not in calendar weeks. 0 begins with today, and the
  // button for the previous week stops there.
  const [week, setWeek] = createSignal(0);
  const [receipt, setReceipt] = createSignal<MealSlip>();
  let body!: HTMLDivElement;

  const search = () => (
    <>
      <p class="muted">{translate("Tap the resident's tag, or type their number or name.")}</p>
      <ResidentSearch most={8} onPick={serve}>
        {(match) => <ResidentName resident={match()} />}
      </ResidentSearch>
    </>
  );

  // The one way to change who is in front, for the search, a tag and the button alike. Undefined
  // leads back to the search.
  function serve(next: Resident | undefined): void {
    // A tag takes it away, and a finger may still be on its way there. It lay over the whole sheet.
    if (receipt()) restMoved(body.closest(".sheet") ?? body);
    // Without the batch, an effect could run between these calls and see the new resident beside
    // the old slip, or with the old one still waiting.
    batch(() => {
      setReceipt(undefined);
      setResident(next);
      setWaiting(next);
    });
  }

  // Compares by identity with the resident for whom the meal was collected. If another is in
  // front, neither a slip nor a change of waiting reaches them; the collection itself stands.
  function handOut(to: Resident, slip: MealSlip): void {
    // Behind a slow agent, the next one may be in front by now, and wait for theirs.
    if (to !== resident()) return;
    setReceipt(slip);
    // They have their meal, so they no longer wait. Closing the slip by hand may set this again.
    setWaiting(undefined);
  }

  /** By hand: whoever has more to collect is in front again. */
  function closeReceipt(): void {
    // Asks for every booked meal and then leaves out future days, which cannot be collected yet.
    // After lunch is collected, a dinner booked for today puts the resident in front again, while
    // one for tomorrow does not.
    const left = mealBookings(agentStore.state ?? {}, { resident: resident()?.number, status: "booked" });
    if (left.some(({ date }) => date <= todayIso())) setWaiting(resident());
    setReceipt(undefined);
  }

  // The Show below is not keyed, so this runs once when a resident comes up after the search and
  // is not run again when a tag swaps one resident for another. Everything in it must therefore
  // call diner() where it is used; a value taken out at the top would stay with the first
  // resident.
  function mealsOf(diner: Accessor<Resident>) {
    let card: HTMLElement | undefined;
    // The condition holds while the slip is open, although the slip covers the card, because serve
    // takes it away. Otherwise the card must be uncovered.
    onResidentTag(serve, () => receipt() !== undefined || !isCovered(card));
    // Shared by both tabs and not limited by day or status; the list of meals to collect picks out
    // its own days.
    const bookings = createMemo(() => mealBookings(agentStore.state ?? {}, { resident: diner().number }));
    // Place runs from 0 to 6. In week 2, place 3 is 2 × 7 + 3 = 17 days from today.
    const day = (place: number) => isoDateInDays(week() * daysAWeek + place);
    const days = createMemo(() => Array.from({ length: daysAWeek }, (_, place) => day(place)));
    return (
      <>
        <div class={`${styles.bar} ${styles.whose}`}>
          <div
            class={`well spread ${styles.diner}`}
            ref={(element) => {
              card = element;
            }}
          >
            <p>
              <ResidentName resident={diner()} />{" "}
              <small class="muted">{translate("Wallet {R} available", { R: availableText(diner()) })}</small>
            </p>
            <Button size="small" onPress={() => serve(undefined)}>
              {translate("Change resident")}
            </Button>
          </div>
          <Tabs
            label={translate("Meal booking")}
            options={[
              { value: "book", label: translate("Book meals") },
              { value: "collect", label: translate("Collect today") },
            ]}
            value={tab()}
            onChange={setTab}
          />
        </div>
        <div class="stack" ref={(part) => restForNext(part, waiting)}>
          <Show
            when={tab() === "book"}
            fallback={<MealsToCollect resident={diner()} bookings={bookings()} onCollected={handOut} />}
          >
            <div class={styles.bar}>
              <div class={styles.serve}>
                <span>{translate("Serve:")}</span>
                <Tabs
                  label={translate("Serve:")}
                  options={mealServices.map((value) => ({ value, label: serviceLabel(value) }))}
                  value={service()}
                  onChange={setService}
                />
              </div>
              <div class={styles.week}>
                <Button
                  aria-label={translate("Previous week")}
                  disabled={week() === 0}
                  onPress={() => setWeek(week() - 1)}
                >
                  ‹
                </Button>
                <b dir="auto">
                  {mealDateLabel(day(0))} – {mealDateLabel(day(daysAWeek - 1))}
                </b>
                <Button aria-label={translate("Next week")} onPress={() => setWeek(week() + 1)}>
                  ›
                </Button>
              </div>
            </div>
            <MealGrid resident={diner().number} bookings={bookings()} service={service()} days={days()} />
            <p class="aside">
              {translate(
                "Booking holds the meal — no money moves now. The wallet is charged when the meal is collected on the day. Tap a booked option again to cancel it before its cut-off.",
              )}
            </p>
            <Show when={bookings().length === 0}>
              <p class="aside">{translate("Nothing booked yet.")}</p>
            </Show>
          </Show>
        </div>
      </>
    );
  }

  return (
    <>
      <Sheet
        wide
        class={styles.meals}
        title={translate("Meal booking")}
        onClose={props.onClose}
        footer={<CloseMealService />}
      >
        <div class="stack" ref={body}>
          <Show when={resident()} fallback={search()}>
            {mealsOf}
          </Show>
        </div>
      </Sheet>
      <Show when={receipt()} keyed>
        {(slip) => <MealReceipt r={slip} onClose={closeReceipt} />}
      </Show>
    </>
  );
}

/**
 * The callback is given the resident for whom the button was pressed, and is called only once the
 * command has succeeded.
 */
interface MealsToCollectProps {
  resident: Resident;
  bookings: MealBooking[];
  onCollected: (to: Resident, slip: MealSlip) => void;
}

function MealsToCollect(props: MealsToCollectProps) {
  // Leaves out future days but not other statuses, so a meal that was just collected stays in the
  // list with its badge in place of the button. Earlier days count as due too.
  const due = createMemo(() => {
    const today = todayIso();
    return props.bookings.filter(({ date }) => date <= today);
  });

  async function collect(booking: MealBooking): Promise<void> {
    // Taken before the wait, since props may belong to the next resident by the time the command
    // is done. handOut relies on getting the one from the press.
    const { resident, onCollected } = props;
    const { id, daypart, option } = booking;
    const okText = translate("{daypart} Option {option} collected", {
      daypart: daypartLabel(daypart),
      option,
    });
    // Undefined counts as collected because the state forgets meals of earlier days once they are
    // collected. Without it, such a meal would never be seen as done.
    const isCollected = () => isOneOf(["collected", undefined], bookingStatus(id));
    if (!(await runUntilShown("collectMeal", { booking_id: id }, isCollected, { okText }))) return;
    // Reached only after success, so a failed collection leaves no slip. The slip is made from the
    // booking as it was pressed.
    onCollected(resident, mealSlip(requireCatalog(), booking, resident.name, agentNow()));
  }

  /** Head office lists no menus of earlier days. */
  const dish = ({ date, daypart, option }: MealBooking) =>
    mealMenu(mealsConfig(requireCatalog()), date, daypart, option)?.name;

  // Weeks of collected meals stand above today's.
  let list: HTMLUListElement | undefined;
  // Tracks the resident's number alone: it runs for the first resident and at each change, while a
  // collected meal or a new booking leaves the list where the cashier has scrolled it.
  createEffect(
    on(
      () => props.resident.number,
      () => list?.lastElementChild?.scrollIntoView({ block: "nearest" }),
    ),
  );

  return (
    <>
      <h3>{translate("Meals to collect")}</h3>
      <ul class={`ruled ${styles.toCollect}`} ref={list}>
        <For
          each={due()}
          fallback={<li class="muted">{translate("No booked meals to collect for this resident.")}</li>}
        >
          {(booking) => (
            <li class="spread">
              <p>
                <b>
                  <bdi>{mealDateLabel(booking.date)}</bdi>
                </b>{" "}
                · {daypartLabel(booking.daypart)} {translate("Option {option}", { option: booking.option })} ·{" "}
                {serviceLabel(booking.service)}
                <Show when={dish(booking)}>
                  {(name) => (
                    <>
                      <br />
                      <bdi>{name()}</bdi>
                    </>
                  )}
                </Show>
              </p>
              <Switch>
                <Match when={booking.status === "collected"}>
                  <span class="badge ok">{translate("Collected")}</span>
                </Match>
                <Match when={booking.status === "no_show"}>
                  <span class="badge warn">{translate("No-show")}</span>
                </Match>
                <Match when={booking.status === "booked"}>
                  <Button nextStep size="small" onPress={() => collect(booking)}>
                    {translate("Collect")}
                  </Button>
                </Match>
              </Switch>
            </li>
          )}
        </For>
      </ul>
    </>
  );
}
