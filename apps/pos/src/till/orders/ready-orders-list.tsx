// The numbers on the order-ready screen, for calling one ready or taking it off once it is collected.
import { createEffect, createMemo, createSignal, Show } from "solid-js";
import {
  type DerivedOrder,
  type PickupQueue,
  pickupLayout,
  pickupQueue,
  readyBoardAt,
  translate,
} from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, orderTickets, stateUpdates } from "#frame/agent/agent-store.ts";
import { byOwnClock } from "#frame/agent/ready-times.ts";
import { Button } from "#ui/button.tsx";
import { now, thisMinute } from "#ui/clock.ts";
import { createLasting } from "#ui/lasting.ts";
import { restAfterMoves } from "#ui/stray-taps.ts";
import { createTimer } from "#ui/timer.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { EachOrder, OrderRow, OrderSection } from "./order-rows.tsx";

/** Whatever the board is set to: a guest may come for an order well after it has left the screen. */
const readySeconds = 600;
const afterChangeMs = 250;

function markReady({ id, number }: DerivedOrder): Promise<boolean> {
  const okText = translate("#{number} is ready", { number });
  return runOnOrder("markOrderReady", { order_id: id }, ({ kitchen }) => kitchen?.ready_at, { okText });
}

function markCollected({ id }: DerivedOrder): Promise<boolean> {
  return runOnOrder("markOrderCollected", { order_id: id }, ({ collected_at }) => collected_at);
}

const [queue, setQueue] = createSignal<PickupQueue>();

function currentQueue(): PickupQueue | undefined {
  const { state, catalog } = agentStore;
  const layout = pickupLayout(catalog?.hq?.boards, thisMinute());
  if (!layout || !state) return undefined;
  const settings = { ready_at: layout.pickup?.ready_at };
  return byOwnClock(pickupQueue(state.orders, state.business_day, settings, orderTickets), agentNow());
}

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

export function ReadyOrdersList() {
  return (
    <Show when={queue()}>
      {(known) => {
        const feed = createMemo(() => readyBoardAt(known(), now(), { ready_s: readySeconds }));
        return <Feed ready={feed().ready} preparing={feed().preparing} />;
      }}
    </Show>
  );
}

function Feed(props: Record<"ready" | "preparing", readonly { id: string }[]>) {
  return (
    <Show when={props.ready.length + props.preparing.length > 0}>
      <OrderSection heading={translate("Order-ready screen")}>
        <div class="cells ready-orders" ref={(list) => restAfterMoves(list)}>
          <EachOrder of={props.ready}>
            {(order) => (
              <OrderRow
                number={order().number}
                note={<span class="good">{translate("on the screen as ready")}</span>}
              >
                <Button tone="ghost" onPress={() => markCollected(order())}>
                  {translate("Collected")}
                </Button>
              </OrderRow>
            )}
          </EachOrder>
          <EachOrder of={props.preparing}>
            {(order) => (
              <OrderRow number={order().number} note={translate("preparing")}>
                <Button onPress={() => markReady(order())}>{translate("Ready")}</Button>
              </OrderRow>
            )}
          </EachOrder>
        </div>
      </OrderSection>
    </Show>
  );
}
