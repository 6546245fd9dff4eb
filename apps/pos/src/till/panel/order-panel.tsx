// The order being rung up, beside the menu or, on a phone, over it. It keeps no copy of the order:
// every button sends a command, and the panel shows whatever the agent answers with.

import { createMemo, For, Show, untrack } from "solid-js";
import { type DerivedOrder, dotted, orderNotes, translate } from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { createFold, FoldButton } from "#ui/fold.tsx";
import { isHandWorking } from "#ui/hold-still.ts";
import { Tabs } from "#ui/tabs.tsx";
import { phoneTill } from "#ui/viewport.ts";
import { currentCustomer } from "../customer/current-customer.ts";
import { CustomerStrip } from "../customer/customer-strip.tsx";
import { mergedText } from "../entry/ended-order.ts";
import {
  currentOrder,
  currentOrderId,
  isBlind,
  orderAccount,
  orderCourse,
  orderMode,
  orderSeat,
  setOrderCourse,
  setOrderSeat,
} from "../entry/order-entry.ts";
import {
  flagsNotice,
  lockNotice,
  orderModeHints,
  orderStatusLabel,
  orderSubtitle,
  panelTitle,
  unknownNotice,
} from "../entry/order-labels.ts";
import { paidOnlineNotice } from "../entry/paid-online.ts";
import { unbookedText } from "../money/attempts.ts";
import { cardOutNotice, unrecordedCardNotice } from "../money/cards.ts";
import { ResidentCard } from "../residents/resident-card.tsx";
import type { Sheets } from "../sheets/till-sheet.ts";
import { placeText, seatChoices, tillCourses } from "./courses.ts";
import { partsWithoutRoom } from "./line-room.ts";
import { OrderButtons } from "./order-buttons.tsx";
import { OrderLines } from "./order-lines.tsx";
import { orderTotals } from "./order-totals.ts";
import { Totals } from "./totals.tsx";
import "./order-panel.css";

export interface OrderPanelProps {
  sheets: Sheets;
  /** Whether it lies over the menu of a phone. */
  open: boolean;
  onClose: () => void;
}

function SeatsAndCourses(props: { order: DerivedOrder }) {
  const seats = () => seatChoices(props.order).map((value) => ({ value, label: value }));
  return (
    <div class="order-place">
      <div class="order-picks">
        <span>{translate("Seat")}</span>
        <Tabs
          class="seats"
          label={translate("Seat")}
          options={seats()}
          value={orderSeat()}
          onChange={setOrderSeat}
        />
      </div>
      <div class="order-picks">
        <span class="course">{translate("Course")}</span>
        <Tabs
          class="courses"
          label={translate("Course")}
          options={tillCourses()}
          value={orderCourse()}
          onChange={setOrderCourse}
        />
      </div>
    </div>
  );
}

/** The sum stands by itself: a phone has it below the buttons, which no further row may then push up. */
function OrderTotals(props: { order: DerivedOrder | undefined }) {
  const rows = createMemo(() => orderTotals(props.order, requireCatalog()));
  const sum = () => rows().slice(-1);
  return (
    <>
      <div class="order-details">
        <Totals rows={rows().slice(0, -1)} />
      </div>
      <div class="order-sum" style={{ "--characters": formatMoneyPlain(sum()[0]?.amount ?? 0).length }}>
        <Totals rows={sum()} />
      </div>
    </>
  );
}

/** What has to be known of its money, for as long as it is so. */
function Notices(props: { order: DerivedOrder }) {
  return (
    <>
      <Show when={cardOutNotice(props.order.id)}>{(text) => <p class="banner">{text()}</p>}</Show>
      <Show when={unrecordedCardNotice(props.order.id)}>
        {(text) => (
          <p class="banner-lost" role="alert">
            {text()}
          </p>
        )}
      </Show>
      <ErrorLine text={unbookedText(props.order.id)} />
      <ErrorLine text={paidOnlineNotice(props.order)} />
      <ErrorLine text={flagsNotice(props.order)} />
    </>
  );
}

export function OrderPanel(props: OrderPanelProps) {
  const order = createMemo(currentOrder);
  /** Also while an agent that stands in for another does not know it. */
  const lastSeen = createMemo<DerivedOrder | undefined>(
    (before) => order() ?? (before?.id === currentOrderId() ? before : undefined),
  );
  const notes = () => {
    const shown = order();
    return shown ? orderNotes(shown, orderById) : [];
  };
  const unknown = () => (order() ? undefined : lastSeen());
  const blind = createMemo(() => isBlind(lastSeen()));
  /** Nothing comes or goes under a working hand, but as another order is shown. The first dish opens the one begun. */
  let shownOrder: string | null | undefined;
  function holds(): boolean {
    const before = shownOrder;
    shownOrder = props.open || !phoneTill() ? currentOrderId() : undefined;
    const isBegun = before === null && (order()?.lines.length ?? 0) < 2;
    return isHandWorking() && (shownOrder === before || isBegun);
  }
  const fold = createFold({ withoutRoom: partsWithoutRoom, holds: () => untrack(holds) });

  /** Whatever was chosen is named, also while its place is folded away. */
  const where = () => {
    const shown = order();
    const text = shown ? orderSubtitle(shown) : orderModeHints()[orderMode()];
    const resident = fold.isFolded("resident-card") ? orderAccount() : null;
    const customer = fold.isFolded("customer-strip") && currentCustomer()?.name;
    return dotted(
      text,
      resident ? `${resident.number} ${resident.name}` : undefined,
      customer && !text.includes(customer) && customer,
    );
  };
  /** The button of what is folded away takes its corner. */
  const badge = () => (
    <Show when={order()}>
      {(shown) => <span class={`badge st-${shown().status}`}>{orderStatusLabel(shown())}</span>}
    </Show>
  );
  const foldedText = () =>
    dotted(
      fold.isFolded("order-place") && placeText(orderSeat(), orderCourse()),
      fold.isFolded("offer") && translate("Offer|noun"),
    ) || translate("More");

  return (
    <aside class="order" classList={{ open: props.open }} ref={fold.ref}>
      <header class="order-head">
        {/* Were it dropped, the press meant for a dish would hit a line. */}
        <Button rapid tone="ghost" size="small" class="order-back" onPress={() => props.onClose()}>
          {translate("Menu")}
        </Button>
        <FoldButton fold={fold}>{foldedText()}</FoldButton>
        <Show when={fold.foldedCount() === 0}>{badge()}</Show>
        <h2>{panelTitle(lastSeen(), blind())}</h2>
        <p>
          <Show when={fold.foldedCount() > 0}>{badge()}</Show>
          {where()}
          <For each={notes()}>
            {(note) => <b class="order-note">{translate("Note: {note}", { note })}</b>}
          </For>
        </p>
      </header>
      <div class="order-extras">
        <ResidentCard sheets={props.sheets} />
        <CustomerStrip sheets={props.sheets} />
        <Show when={order()?.opened.channel === "table" && order()}>
          {(shown) => <SeatsAndCourses order={shown()} />}
        </Show>
      </div>
      <OrderLines sheets={props.sheets} open={props.open} order={order()} blind={blind()} />
      <footer class="order-foot">
        <Show when={unknown()}>{(shown) => <ErrorLine text={unknownNotice(shown())} />}</Show>
        <Show when={order()}>
          {(shown) => <ErrorLine text={mergedText(shown()) ?? lockNotice(shown())} />}
        </Show>
        <Show when={blind()} fallback={<OrderTotals order={order()} />}>
          <p class="muted order-sum">
            {translate("The order number and total show when you press Pay. The order is then locked.")}
          </p>
        </Show>
        <Show when={order()}>{(shown) => <Notices order={shown()} />}</Show>
        <OrderButtons sheets={props.sheets} order={order()} blind={blind()} />
      </footer>
    </aside>
  );
}
