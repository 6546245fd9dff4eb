// The order being rung up, beside the menu or, on a phone, over it. It keeps no copy of the order:
// every button sends a command, and the panel shows whatever the agent answers with.

import { createMemo, For, on, Show } from "solid-js";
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
import { otherDay } from "../entry/order-day.ts";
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

/** The total is a list of its own: on a phone it stands below the buttons, apart from the other sums. */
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

/** Warnings about the order's money. Each stands for as long as it is true. */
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
  /** The order as it was last known: an agent that stands in for another may not have heard of it yet. */
  const lastSeen = createMemo<DerivedOrder | undefined>(
    (before) => order() ?? (before?.id === currentOrderId() ? before : undefined),
  );
  const notes = () => {
    const shown = order();
    return shown ? orderNotes(shown, orderById) : [];
  };
  const unknown = () => (order() ? undefined : lastSeen());
  const blind = createMemo(() => isBlind(lastSeen()));
  const shownId = () => (props.open || !phoneTill() ? currentOrderId() : undefined);
  /** Rises when another order comes into view. The first dish opens one too, but in the panel that is there already. */
  const broughtUp = createMemo(
    on(shownId, (_id, before, count: number | undefined = 0): number => {
      const isBegun = before === null && (order()?.lines.length ?? 0) < 2;
      return isBegun ? count : count + 1;
    }),
  );
  let foldedFor = 0;
  const fold = createFold({
    withoutRoom(panel) {
      foldedFor = broughtUp();
      return partsWithoutRoom(panel);
    },
    // While somebody taps, no part of the panel folds or unfolds, or buttons would move under the finger.
    holds: () => isHandWorking() && foldedFor === broughtUp(),
  });

  /** The line under the title. It names the resident and the customer too, while their cards are folded away. */
  const where = () => {
    const shown = order();
    const text = shown ? dotted(otherDay(shown), orderSubtitle(shown)) : orderModeHints()[orderMode()];
    const resident = fold.isFolded("resident-card") ? orderAccount() : null;
    const customer = fold.isFolded("customer-strip") && currentCustomer()?.name;
    return dotted(
      text,
      resident ? `${resident.number} ${resident.name}` : undefined,
      customer && !text.includes(customer) && customer,
    );
  };
  /** The order's status. It gives up the header's corner while the button for the folded parts stands there. */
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
        <Button kind="rapid" tone="ghost" size="small" class="order-back" onPress={() => props.onClose()}>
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
