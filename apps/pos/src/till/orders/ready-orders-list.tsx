// The numbers on the order-ready screen, for calling one ready or taking it off once it is collected. A store without one
// has no such list.
import { createEffect, createMemo, createSignal, Show } from "solid-js";
import {
  type DerivedOrder,
  dotted,
  hasPickupBoard,
  isFinished,
  isRefundedInFull,
  orderDuty,
  type PickupQueue,
  pickupLayout,
  pickupQueue,
  readyBoardAt,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, orderById, orderTickets, stateUpdates } from "#frame/agent/agent-store.ts";
import { byOwnClock } from "#frame/agent/ready-times.ts";
import { aggregatorLabel } from "#frame/display/order-display.ts";
import { Button } from "#ui/button.tsx";
import { now, thisMinute } from "#ui/clock.ts";
import { holdStill } from "#ui/hold-still.ts";
import { createLasting } from "#ui/lasting.ts";
import { createTimer } from "#ui/timer.ts";
import { finishPaidOrder } from "../entry/finish-order.ts";
import { isBlind } from "../entry/order-entry.ts";
import { payBackText } from "../entry/pay-back.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { EachOrder, OrderRow, OrderSection } from "./order-rows.tsx";
import { payableText } from "./order-words.ts";

/** Whatever the board is set to: a guest may come for an order well after it has left the screen. */
const readySeconds = 600;
const afterChangeMs = 250;

function markReady({ id, number }: DerivedOrder): Promise<boolean> {
  const okText = translate("#{number} is ready", { number });
  return runOnOrder("markOrderReady", { order_id: id }, ({ kitchen }) => kitchen?.ready_at, { okText });
}

async function markCollected({ id }: DerivedOrder): Promise<void> {
  await runOnOrder("markOrderCollected", { order_id: id }, ({ collected_at }) => collected_at);
  const order = orderById(id);
  // Any other is closed where it was paid, with its receipt.
  if (order?.opened.payment_flow === "prepaid" && orderDuty(order)) await finishPaidOrder(id);
}

const boards = () => agentStore.catalog?.hq?.boards;

function currentQueue(): PickupQueue | undefined {
  const { state } = agentStore;
  if (!state) return undefined;
  const settings = { ready_at: pickupLayout(boards(), thisMinute())?.pickup?.ready_at };
  return byOwnClock(pickupQueue(state.orders, state.business_day, settings, orderTickets), agentNow());
}

// Known from the first drawing on: were the list to come later, it would push the orders away under a finger.
const [queue, setQueue] = createSignal(currentQueue());

// Also while the list is not shown, or nobody would have seen when each order became ready. It waits until the screen is
// drawn: every line that is rung up is a change.
createLasting(() => {
  const timer = createTimer();
  createEffect(() => {
    stateUpdates();
    thisMinute();
    timer.after(afterChangeMs, () => setQueue(currentQueue()));
  });
});

/** Ready for too long to be shown as such. What was paid online is open until it is collected, however late that is. */
function leftWaiting({ ready }: PickupQueue, shown: Pick<PickupQueue, "ready">): PickupQueue["ready"] {
  const isOpen = (order?: DerivedOrder) => order !== undefined && !isFinished(order);
  return ready
    .filter((entry) => !shown.ready.includes(entry) && isOpen(orderById(entry.id)))
    .sort((a, b) => b.since - a.since);
}

export function ReadyOrdersList() {
  return (
    <Show when={hasPickupBoard(boards(), thisMinute()) && queue()}>
      {(known) => {
        const feed = createMemo(() => readyBoardAt(known(), now(), { ready_s: readySeconds }));
        const waiting = createMemo(() => leftWaiting(known(), feed()));
        return <Feed ready={feed().ready} waiting={waiting()} preparing={feed().preparing} />;
      }}
    </Show>
  );
}

/** Whoever comes for it says this, and not the store's own number. */
function whoseName(order: DerivedOrder): (string | undefined)[] {
  return [aggregatorLabel(order), order.opened.customer?.name];
}

/** Whoever hands it over is the last to see the guest. */
function moneyText(order: DerivedOrder): string {
  const payable = payableText(order);
  return dotted(
    payable && isBlind(order) ? translate("To pay") : payable,
    payBackText(order),
    isRefundedInFull(order) && translate("refunded"),
  );
}

type Entries = readonly { id: string }[];

const lacks = (entries: Entries, { id }: DerivedOrder) => entries.every((entry) => entry.id !== id);

function Feed(props: Record<"ready" | "waiting" | "preparing", Entries>) {
  const ready = () => [...props.ready, ...props.waiting];
  const drawn = holdStill(() => ({ ready: ready(), preparing: props.preparing }));
  const readyNote = ({ id }: DerivedOrder) =>
    props.waiting.some((each) => each.id === id) ? translate("ready") : translate("on the screen as ready");
  return (
    <Show when={drawn().ready.length + drawn().preparing.length > 0}>
      <OrderSection heading={translate("Order-ready screen")}>
        <div class="cells ready-orders" data-still>
          <EachOrder of={drawn().ready}>
            {(order) => (
              <OrderRow
                buttonsFirst
                isGone={lacks(ready(), order())}
                number={order().number}
                names={whoseName(order())}
                note={<span class="good">{readyNote(order())}</span>}
                details={moneyText(order())}
              >
                <Button tone="ghost" onPress={() => markCollected(order())}>
                  {translate("Collected")}
                </Button>
              </OrderRow>
            )}
          </EachOrder>
          <EachOrder of={drawn().preparing}>
            {(order) => (
              <OrderRow
                isGone={lacks(props.preparing, order())}
                number={order().number}
                names={whoseName(order())}
                note={translate("preparing")}
              >
                <Button onPress={() => markReady(order())}>{translate("Ready")}</Button>
              </OrderRow>
            )}
          </EachOrder>
        </div>
      </OrderSection>
    </Show>
  );
}
