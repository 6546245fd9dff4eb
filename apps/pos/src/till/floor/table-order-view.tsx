// The order at a table or on a tab: carry on with it, bill it, hand it on, or free the table.
import { createSignal, For, Match, Show, Switch } from "solid-js";
import { type DerivedOrder, dotted, maxCovers, payableAmount, translate } from "#core";
import { todaysOrders } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { Stepper } from "#ui/stepper.tsx";
import { otherDay } from "../entry/order-day.ts";
import { selectOrder } from "../entry/order-entry.ts";
import { payBackText } from "../entry/pay-back.ts";
import { unsentText } from "../entry/unsent-food.ts";
import { unbookedText } from "../money/attempts.ts";
import { cardOutNotice } from "../money/cards.ts";
import { courseLabel, heldCourses } from "../panel/courses.ts";
import { clearAfterPay, createMinutesOpen } from "./live-floor.ts";
import {
  clearTable,
  printTableBill,
  type SeatedOrder,
  setCovers,
  type TableAction,
  voidTable,
} from "./table-actions.ts";
import type { TableSheetProps } from "./table-sheet.tsx";
import { otherOrdersAt, tableState } from "./table-state.ts";
import { MergeSources, MoveTargets, Waiters } from "./table-targets.tsx";

/**
 * Shows one open order in the sheet of its table or tab, with a summary on top and the actions
 * that fit its state below. `view` switches between the main buttons and the lists for moving,
 * merging and transferring. Actions that go to the agent run through `act`, which closes the sheet
 * once they succeed; opening or paying the order runs through `pick`, which makes it the current
 * one and leaves for another screen. The order comes in as a prop, so the buttons and the summary
 * change with it while the sheet is open.
 */
interface TableOrderViewProps extends TableSheetProps, SeatedOrder {
  /**
   * Called by "New order", which is offered at a table where `otherDay` has something to say of
   * the order.
   */
  onSeatNext: () => void;
}

export function TableOrderView(props: TableOrderViewProps) {
  // Picking from a list does not reset this: on success the sheet closes, and on failure the list
  // stays for another choice.
  const [view, setView] = createSignal<"main" | "move" | "merge" | "waiter">("main");
  // Behind a slow agent, a second table pressed in the list would move the order twice.
  const choosing = createOnceAtATime();
  // A paid or closed order can still owe something. Then paying is the highlighted next step and
  // "Pay or split bill" appears; otherwise clearing the table is the next step.
  const owes = () => payableAmount(props.order) > 0;

  async function act(action: TableAction): Promise<void> {
    // Read first: the order may have left the table, and this view with it, before the answer comes.
    const { order, label, onClose } = props;
    // A false answer keeps the sheet open, so the waiter can try again; the action has shown the
    // reason by then.
    if (await action({ order, label })) onClose();
  }
  // For the three lists, whose rows each send a different target. The buttons for printing,
  // clearing and voiding call `act` themselves.
  const choose = (action: TableAction) => choosing.run(() => act(action));

  // Needs no answer from the agent. The order has to be selected before `then` runs, because
  // `onPicked` and `onPay` both count on it being the current one. The caller reads `then` from
  // the props before the sheet closes.
  function pick(then: () => void): void {
    selectOrder(props.order);
    props.onClose();
    then();
  }

  // The first match wins, so the order of the cases matters. An open list comes first and stays up
  // even if the order is paid meanwhile. The paid or closed case comes before the main one, so
  // such an order is no longer offered moving, merging or voiding. In the main view, voiding goes
  // away once anything has been paid. The guest stepper calls `setCovers` directly rather than
  // through `act`, so the sheet stays open while the number is changed.
  return (
    <div class="stack">
      <Summary order={props.order} />
      <Switch>
        <Match when={view() === "move"}>
          <MoveTargets table={props.table} label={props.label} onChoose={choose} />
        </Match>
        <Match when={view() === "merge"}>
          <MergeSources table={props.table} label={props.label} onChoose={choose} />
        </Match>
        <Match when={view() === "waiter"}>
          <Waiters server={props.order.server} onChoose={choose} />
        </Match>
        <Match when={props.order.status === "closed" || tableState(props.order) === "paid"}>
          <Button onPress={() => pick(props.onPicked)}>{translate("Open order")}</Button>
          <Show when={owes()}>
            <Button nextStep size="large" onPress={() => pick(props.onPay)}>
              {translate("Pay or split bill")}
            </Button>
          </Show>
          <Button nextStep={!owes()} size="large" onPress={() => act(clearTable)}>
            {clearAfterPay()
              ? translate("Clear {label}", { label: props.label })
              : translate("Close {label}", { label: props.label })}
          </Button>
        </Match>
        <Match when={view() === "main"}>
          <Show when={props.kind === "table"}>
            <div class="spread">
              <h3>{translate("Guests")}</h3>
              <Stepper
                waits
                label={translate("Guests")}
                value={props.order.covers}
                min={1}
                max={maxCovers}
                onChange={(covers) => setCovers(props.order, covers)}
              />
            </div>
          </Show>
          <div class="table-actions">
            <Button onPress={() => act(printTableBill)}>{translate("Print bill")}</Button>
            <Button onPress={() => pick(props.onPay)}>{translate("Pay or split bill")}</Button>
            <Show when={props.kind === "table"}>
              <Button onPress={() => setView("move")}>{translate("Move to another table")}</Button>
              <Button onPress={() => setView("merge")}>{translate("Merge with a table")}</Button>
              <Show when={otherDay(props.order)}>
                <Button onPress={props.onSeatNext}>{translate("New order")}</Button>
              </Show>
            </Show>
            <Button onPress={() => setView("waiter")}>{translate("Transfer to a waiter")}</Button>
            <Show when={props.order.paid <= 0}>
              <Button tone="danger" onPress={() => act(voidTable)}>
                {translate("Void order")}
              </Button>
            </Show>
          </div>
          <Button about="order" nextStep size="large" onPress={() => pick(props.onPicked)}>
            {translate("Open order")}
          </Button>
        </Match>
      </Switch>
      <Show when={view() !== "main"}>
        <Button onPress={() => setView("main")}>{translate("Back")}</Button>
      </Show>
    </div>
  );
}

/**
 * Puts the facts a waiter needs before acting on the order above whichever view is open, with the
 * warnings last.
 */
function Summary(props: { order: DerivedOrder }) {
  const minutes = createMinutesOpen(() => props.order);
  // Shown when above zero, as is the paid amount, so an order with nothing paid has no "paid"
  // part.
  const due = () => payableAmount(props.order);
  // Whoever takes the table over would wait for a kitchen that has yet to hear of them.
  const held = () => heldCourses(props.order).map(courseLabel).join(", ");
  // An unknown number of guests shows as "?", and the server's part goes if there is none: order
  // 12 after 7 minutes reads "Order #12 · ? guests · 7 min". The warnings below are independent of
  // one another, and several can show at once. In the list at the end, `number` and `due` belong
  // to the other order at this table, not to the one summarised here.
  return (
    <div class="well">
      <p class="muted" dir="auto">
        {dotted(
          otherDay(props.order),
          translate("Order #{number} · {x} guests · {minutesOpen} min{x2}", {
            number: props.order.number,
            x: props.order.covers ?? "?",
            minutesOpen: minutes(),
            x2: props.order.server ? ` · ${props.order.server}` : "",
          }),
        )}
      </p>
      <p>
        <b class="figure num">{formatMoneyPlain(props.order.total)}</b>
        {props.order.paid > 0 && translate(" · paid {R}", { R: formatMoneyPlain(props.order.paid) })}
        {due() > 0 && translate(" · due {R}", { R: formatMoneyPlain(due()) })}
      </p>
      <Show when={payBackText(props.order)}>{(text) => <p class="error">{text()}</p>}</Show>
      <Show when={held()}>
        <p>{dotted(translate("Held"), held())}</p>
      </Show>
      <Show when={unsentText(props.order)}>{(text) => <p class="error">{text()}</p>}</Show>
      <Show when={cardOutNotice(props.order.id)}>{(text) => <p class="error">{text()}</p>}</Show>
      <ErrorLine text={unbookedText(props.order.id)} />
      <For each={otherOrdersAt(todaysOrders(), props.order)}>
        {({ number, due }) => (
          <p class="error" dir="auto">
            {translate("Order #{number} is open here too ({R} due). Find it under Orders.", {
              number,
              R: formatMoneyPlain(due),
            })}
          </p>
        )}
      </For>
    </div>
  );
}
