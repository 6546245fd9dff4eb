// The order being rung up, beside the menu or, on a phone, over it. It keeps no copy of the order:
// every key sends a command, and the panel shows whatever the agent answers with.

import { createMemo, Show } from "solid-js";
import { type DerivedOrder, translate } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { offeredView } from "#frame/offers.tsx";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { Tabs } from "#ui/tabs.tsx";
import {
  currentOrder,
  isBlind,
  orderAccount,
  orderCourse,
  orderMode,
  orderSeat,
  setOrderCourse,
  setOrderSeat,
} from "../entry/order-entry.ts";
import { seatChoices, tillCourses } from "./courses.ts";
import { Offers, type OnMeal } from "./offers.tsx";
import { type KeyHandlers, OrderKeys } from "./order-keys.tsx";
import {
  flagsNotice,
  lockNotice,
  orderModeHints,
  orderStatusLabel,
  orderSubtitle,
  panelTitle,
} from "./order-labels.ts";
import { type LineHandlers, OrderLines } from "./order-lines.tsx";
import { orderTotals } from "./order-totals.ts";
import { Totals } from "./totals.tsx";
import "./order-panel.css";

const ResidentCard = offeredView("ResidentCard");
const CustomerStrip = offeredView("CustomerStrip");

export interface OrderPanelProps extends KeyHandlers, LineHandlers {
  /** Whether it lies over the menu of a phone. */
  open: boolean;
  onClose: () => void;
  onHistory: () => void;
  onMeal: OnMeal;
}

function SeatsAndCourses(props: { order: DerivedOrder }) {
  const seats = () => seatChoices(props.order).map((value) => ({ value, label: value }));
  return (
    <div class="order-picks">
      <span>{translate("Seat")}</span>
      <Tabs label={translate("Seat")} options={seats()} value={orderSeat()} onChange={setOrderSeat} />
      <span class="course">{translate("Course")}</span>
      <Tabs
        class="courses"
        label={translate("Course")}
        options={tillCourses}
        value={orderCourse()}
        onChange={setOrderCourse}
      />
    </div>
  );
}

export function OrderPanel(props: OrderPanelProps) {
  const order = createMemo(currentOrder);
  const blind = createMemo(() => isBlind(order()));

  return (
    <aside class="order" classList={{ open: props.open }}>
      <header class="order-head">
        <h2>{panelTitle(order(), blind())}</h2>
        <Show when={order()} fallback={<p>{orderModeHints[orderMode()]}</p>}>
          {(shown) => (
            <>
              <span class={`badge st-${shown().status}`}>{orderStatusLabel(shown())}</span>
              <p>{orderSubtitle(shown())}</p>
            </>
          )}
        </Show>
        <Button tone="ghost" class="btn-sm" onPress={() => props.onClose()}>
          {translate("Menu")}
        </Button>
      </header>
      <Show when={orderAccount()}>
        <ResidentCard />
      </Show>
      <CustomerStrip onPin={props.onPin} onHistory={props.onHistory} />
      <Show when={order()}>
        {(shown) => (
          <>
            <Show when={shown().opened.channel === "table"}>
              <SeatsAndCourses order={shown()} />
            </Show>
            <Offers order={shown()} onMeal={props.onMeal} />
          </>
        )}
      </Show>
      <OrderLines {...props} order={order()} blind={blind()} />
      <footer class="order-foot">
        <Show when={order()}>{(shown) => <ErrorLine text={lockNotice(shown())} />}</Show>
        <Show when={blind()} fallback={<Totals rows={orderTotals(order(), requireCatalog())} />}>
          <p class="muted">
            {translate("The order number and total show when you press Pay. The order is then locked.")}
          </p>
        </Show>
        <Show when={order()}>{(shown) => <ErrorLine text={flagsNotice(shown())} />}</Show>
        <OrderKeys {...props} order={order()} blind={blind()} />
      </footer>
    </aside>
  );
}
