// The numbers on the order-ready screen, for calling one ready or taking it off once it is collected.
import { createMemo, Show } from "solid-js";
import { type DerivedOrder, hasPickupBoard, pickupLayout, pickupQueue, readyBoardAt, translate } from "#core";
import { agentStore, orderTickets } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { restAfterMoves } from "#ui/stray-taps.ts";
import { runOnOrder } from "../entry/run-on-order.ts";
import { EachOrder, OrderRow, OrderSection } from "./order-rows.tsx";

/** Whatever the board is set to: a guest may come for an order well after it has left the screen. */
const readySeconds = 600;

function markReady({ id, number }: DerivedOrder): Promise<boolean> {
  const okText = translate("#{number} is ready", { number });
  return runOnOrder("markOrderReady", { order_id: id }, ({ kitchen }) => kitchen?.ready_at, { okText });
}

function markCollected({ id }: DerivedOrder): Promise<boolean> {
  return runOnOrder("markOrderCollected", { order_id: id }, ({ collected_at }) => collected_at);
}

export function ReadyOrdersList() {
  const boards = () => agentStore.catalog?.hq?.boards;
  const hasBoard = createMemo(() => hasPickupBoard(boards(), now()));
  const layout = createMemo(() => pickupLayout(boards(), now()));
  return (
    <Show when={hasBoard() && agentStore.state}>
      {(state) => {
        const settings = () => ({ ready_at: layout()?.pickup?.ready_at, ready_s: readySeconds });
        const queue = createMemo(() =>
          pickupQueue(state().orders, state().business_day, settings(), orderTickets),
        );
        const feed = createMemo(() => readyBoardAt(queue(), now(), settings()));
        return <Feed ready={feed().ready} preparing={feed().preparing} />;
      }}
    </Show>
  );
}

function Feed(props: Record<"ready" | "preparing", readonly { id: string }[]>) {
  const buttons = () => [
    ...props.ready.map(({ id }) => `Collected ${id}`),
    ...props.preparing.map(({ id }) => `Ready ${id}`),
  ];
  return (
    <Show when={props.ready.length + props.preparing.length > 0}>
      <OrderSection heading={translate("Order-ready screen")}>
        <div class="cells ready-orders" ref={(list) => restAfterMoves(list, buttons)}>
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
