// Today's orders: where a cashier finds one again, to carry on with it, hand it over or put it right.
import { createMemo, createSignal, Index, Show } from "solid-js";
import { type DerivedOrder, dotted, orderDuty, payableAmount, translate } from "#core";
import { agentStore, currentBusinessDay, orderById, todaysOrders } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { aggregatorLabel } from "#frame/display/order-display.ts";
import { isWebTill } from "#frame/page/page.ts";
import { Button } from "#ui/button.tsx";
import { holdStill } from "#ui/hold-still.ts";
import { Sheet } from "#ui/sheet.tsx";
import { createElementSize } from "#ui/viewport.ts";
import { overdueOrders } from "../entry/keep-orders.ts";
import { otherDay } from "../entry/order-day.ts";
import { isBlind } from "../entry/order-entry.ts";
import { flagsNotice, orderStatusLabel } from "../entry/order-labels.ts";
import { forgottenText } from "../entry/unsent-food.ts";
import { unbookedText } from "../money/attempts.ts";
import { unrecordedCardNotice } from "../money/cards.ts";
import { TerminalTransaction } from "../pay/terminal-panel.tsx";
import { type ClosedOrderHandlers, ClosedOrderRow } from "./closed-order-row.tsx";
import { DeliveryDispatchRow } from "./delivery-dispatch-row.tsx";
import { flaggedEarlier, orderLists } from "./order-lists.ts";
import { EachOrder, OrderRow, OrderSection } from "./order-rows.tsx";
import { cancelledHeading, cancelledNote, channelRef, openOrderNote, orderTitle } from "./order-words.ts";
import { ReadyOrdersList } from "./ready-orders-list.tsx";
import "./orders-sheet.css";

/**
 * The sheet spreads its own props into every `ClosedOrderRow`, so a handler added to
 * `ClosedOrderHandlers` must also be supplied by whoever opens this sheet.
 */
export interface OrdersSheetProps extends ClosedOrderHandlers {
  /**
   * Gets the order as it stands at the press. Unfinished orders, open cards and cancelled orders
   * with money still to pay lead here.
   */
  onPick: (order: DerivedOrder) => void;
  onAccounts: () => void;
  onCatering: () => void;
  onClose: () => void;
}

/** The agent has refused, or the screen that took the money is gone. */
function UnfinishedOrder(props: { order: DerivedOrder; onPick: () => void }) {
  // Only the duty "send" has words of its own; whatever else `orderDuty` answers reads as not
  // closed. That holds because the sheet draws this section just for the ids from `overdueOrders`.
  const owed = () =>
    orderDuty(props.order) === "send"
      ? translate("paid, not sent to the kitchen")
      : translate("paid, not closed");
  return (
    <OrderSection bad heading={translate("Needs a manager: {join}", { join: owed() })}>
      <OrderRow
        number={props.order.number}
        names={[orderTitle(props.order), otherDay(props.order)]}
        note={formatMoneyPlain(props.order.total)}
      >
        <Button onPress={props.onPick}>{translate("Open order")}</Button>
      </OrderRow>
    </OrderSection>
  );
}

/** Its order may be paid, closed or merged by now, so no pay dialog leads to it. */
function UnsettledCards() {
  // The list is empty until the agent's status has arrived. A transaction leaves it as soon as its
  // state is no longer "unknown", and its section goes with it.
  const cards = () => agentStore.status?.card?.filter(({ state }) => state === "unknown") ?? [];
  // `Index` ties a section to a place in the list, not to a card. When the first of two is
  // settled, the first section goes on to show the second card, so everything inside must read
  // `card()` anew.
  return (
    <Index each={cards()}>
      {(card) => (
        <OrderSection
          bad
          heading={translate("Order #{number}", { number: orderById(card().order_id)?.number })}
        >
          <TerminalTransaction transaction={card()} />
        </OrderSection>
      )}
    </Index>
  );
}

interface OrderGroup {
  /**
   * Must equal the `id` of an `OrderSection` in the sheet, because the jump looks the element up
   * by it. If there is no such element, the press does nothing.
   */
  id: string;
  heading: string;
  /** Left out where more can be called up. */
  count?: number;
}

/** On a busy day, the last group begins many screens below the first. */
function JumpToGroup(props: { groups: readonly OrderGroup[]; ref: (row: HTMLElement) => void }) {
  // The groups are new objects after every change of the lists. `For` compares by reference and
  // would build all buttons again; `Index` keeps them and changes their text.
  return (
    <nav class="order-groups" aria-label={translate("Orders")} ref={props.ref}>
      <Index each={props.groups}>
        {(group) => (
          <Button
            kind="rapid"
            size="small"
            onPress={() => document.getElementById(group().id)?.scrollIntoView()}
          >
            {group().heading}
            <Show when={group().count}>{(count) => <span class="num">{count()}</span>}</Show>
          </Button>
        )}
      </Index>
    </nav>
  );
}

/**
 * Orders reach the sections by two ways. Flagged, open, cancelled, delivery and closed orders come
 * from `lists`, while card transactions, unfinished and ready orders have sources of their own.
 * `EachOrder` takes only the ids from a list and looks each order up again, so a row shows its
 * present state even where the list is older. One order can stand in several sections.
 */
export function OrdersSheet(props: OrdersSheetProps) {
  // Lives as long as the sheet, so opening it again starts with one page. "More" doubles it: with
  // twelve to a page, 12, 24, then 48 orders.
  const [closedPages, setClosedPages] = createSignal(1);
  // `flaggedEarlier` reads straight from the state, so it must not be called before there is one.
  const earlier = createMemo(() => (agentStore.state ? flaggedEarlier(agentStore.state) : []));
  // Both lists go through one `holdStill` as a pair, so the orders of today and those of earlier
  // days are not held separately.
  const shown = holdStill(() => ({ today: todaysOrders(), earlier: earlier() }));
  // A memo, because many places below read `lists()`, and the sorting need not be repeated for
  // each of them. The page count and the business day are read here, outside `holdStill`, so a
  // press on "More" does not have to pass through it.
  const lists = createMemo(() => {
    // This `earlier` is the held list and hides the memo of the same name. Calling the memo here
    // instead would bypass `holdStill`.
    const { today, earlier } = shown();
    return orderLists(currentBusinessDay(), today, earlier, closedPages());
  });
  // The height of the row of jump buttons is measured through the `ref` given to it below, and
  // handed to the stylesheet as `--groups`. It is measured because the buttons come and go with
  // the groups.
  const groupsSize = createElementSize();
  const groups = createMemo<OrderGroup[]>(() => {
    const { open, cancelled, delivery } = lists();
    // The order here is the order of the sections below, and the ids must match theirs. Flagged
    // orders have no button, as they are drawn above these groups.
    const all = [
      { id: "orders-open", heading: translate("Open|orders"), count: open.length },
      { id: "orders-cancelled", heading: cancelledHeading(cancelled), count: cancelled.length },
      { id: "orders-delivery", heading: translate("Delivery"), count: delivery.length },
    ];
    const closed = { id: "orders-closed", heading: translate("Recently closed") };
    // Added after the filter, which would drop it: it has no count to compare. Its section is
    // always drawn, if only to say that nothing is closed yet. The section of open orders is
    // always there too, but loses its button when it is empty.
    return [...all.filter(({ count }) => count > 0), closed];
  });
  // What needs a manager comes before the ordinary lists: unsettled cards, unfinished orders, then
  // flagged ones. Flagged orders can be from earlier days, and they use the same row as closed
  // orders, with the same handlers.
  return (
    <Sheet title={translate("Orders")} wide class="orders-sheet" onClose={props.onClose}>
      <div class="stack stack-loose" style={{ "--groups": `${groupsSize.height()}px` }}>
        <JumpToGroup groups={groups()} ref={groupsSize.ref} />
        <OtherSheets {...props} />
        <UnsettledCards />
        <EachOrder of={overdueOrders().map((id) => ({ id }))}>
          {(order) => <UnfinishedOrder order={order()} onPick={() => props.onPick(order())} />}
        </EachOrder>
        <EachOrder of={lists().flagged}>
          {(order) => (
            <OrderSection bad heading={flagsNotice(order()) ?? ""}>
              <ClosedOrderRow {...props} order={order()} />
            </OrderSection>
          )}
        </EachOrder>
        <ReadyOrdersList />
        <OrderSection id="orders-open" heading={translate("Open|orders")}>
          <div class="cells order-cards" data-still>
            <EachOrder of={lists().open} fallback={<p class="muted">{translate("No open orders.")}</p>}>
              {(order) => <OrderCard order={order()} onPress={() => props.onPick(order())} />}
            </EachOrder>
          </div>
        </OrderSection>
        <Show when={lists().cancelled.length > 0}>
          <OrderSection id="orders-cancelled" bad heading={cancelledHeading(lists().cancelled)}>
            <EachOrder of={lists().cancelled}>
              {(order) => (
                <OrderRow
                  number={order().number}
                  names={[orderTitle(order()), channelRef(order()), otherDay(order())]}
                  note={cancelledNote(order())}
                >
                  <Show when={payableAmount(order()) > 0}>
                    <Button onPress={() => props.onPick(order())}>{translate("Open order")}</Button>
                  </Show>
                </OrderRow>
              )}
            </EachOrder>
          </OrderSection>
        </Show>
        <Show when={lists().delivery.length > 0}>
          <OrderSection id="orders-delivery" heading={translate("Delivery")}>
            <EachOrder of={lists().delivery}>{(order) => <DeliveryDispatchRow o={order()} />}</EachOrder>
          </OrderSection>
        </Show>
        <OrderSection id="orders-closed" heading={translate("Recently closed")}>
          <EachOrder
            of={lists().closed}
            fallback={<p class="muted">{translate("Nothing closed yet today.")}</p>}
          >
            {(order) => <ClosedOrderRow {...props} order={order()} />}
          </EachOrder>
        </OrderSection>
        <Show when={lists().moreClosed}>
          <Button onPress={() => setClosedPages(closedPages() * 2)}>{translate("More")}</Button>
        </Show>
      </div>
    </Sheet>
  );
}

function OtherSheets(props: Pick<OrdersSheetProps, "onAccounts" | "onCatering">) {
  // A function, so that the button appears if the catalog arrives while the sheet is open. A
  // missing list and an empty one both give false.
  const accounts = () => Boolean(agentStore.catalog?.hq?.accounts?.list?.length);
  // Read once as a plain value, unlike the accounts, since it does not depend on the store.
  const catering = !isWebTill;
  // With neither button there is no `div` either, instead of an empty one among the sections.
  return (
    <Show when={accounts() || catering}>
      <div class="cluster">
        <Show when={accounts()}>
          <Button tone="ghost" onPress={props.onAccounts}>
            {translate("Customer accounts")}
          </Button>
        </Show>
        <Show when={catering}>
          <Button tone="ghost" onPress={props.onCatering}>
            {translate("Catering")}
          </Button>
        </Show>
      </div>
    </Show>
  );
}

/**
 * The whole card is one button. For a blind order it withholds the number as well as the amounts:
 * the heading says "Order", and the note gives the count of items. Title and status still show.
 */
function OrderCard(props: { order: DerivedOrder; onPress: () => void }) {
  // Passed on to `openOrderNote` too, so that the number and the amounts are hidden together.
  const blind = () => isBlind(props.order);
  // At most one notice shows, the first that is not null or undefined: a card payment, then
  // `unbookedText`, then the order's flags, then forgotten food. Moving one in that chain changes
  // which notice hides the others.
  return (
    <Button class="order-card" onPress={props.onPress}>
      <span class="spread">
        <b>
          <bdi>{blind() ? translate("Order") : `#${props.order.number}`}</bdi>
        </b>
        <span class={`badge st-${props.order.status}`}>{orderStatusLabel(props.order)}</span>
      </span>
      <span class="order-card-title">
        <bdi>{dotted(orderTitle(props.order), aggregatorLabel(props.order), otherDay(props.order))}</bdi>
      </span>
      <small>
        <bdi>{openOrderNote(props.order, blind())}</bdi>
      </small>
      <Show
        when={
          unrecordedCardNotice(props.order.id) ??
          unbookedText(props.order.id) ??
          flagsNotice(props.order) ??
          forgottenText(props.order)
        }
      >
        {(notice) => <small class="error">{notice()}</small>}
      </Show>
    </Button>
  );
}
