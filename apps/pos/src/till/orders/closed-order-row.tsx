// A recently closed order, with the buttons that print it again or put it right.
import { For, Show } from "solid-js";
import { type DerivedOrder, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { aggregatorLabel } from "#frame/display/order-display.ts";
import { Button } from "#ui/button.tsx";
import { toast } from "#ui/toasts.tsx";
import { otherDay } from "../entry/order-day.ts";
import { unbookedText } from "../money/attempts.ts";
import { type ClosedOrderAction, closedOrderActions } from "./order-lists.ts";
import { OrderRow } from "./order-rows.tsx";
import { closedOrderNote, orderTitle } from "./order-words.ts";

/**
 * Each handler receives the whole order. The row only reports the press; what follows is up to
 * whoever renders it.
 */
export type ClosedOrderHandlers = Record<
  "onRefund" | "onVoid" | "onTender",
  (order: DerivedOrder) => unknown
>;

/**
 * A function, so that the labels are translated when a button is made and not once when the module
 * loads. The record's type demands an entry for each action that `closedOrderActions` can return.
 */
const keys = (): Record<ClosedOrderAction, { label: string; handler: keyof ClosedOrderHandlers }> => ({
  refund: { label: translate("Refund"), handler: "onRefund" },
  void: { label: translate("Void"), handler: "onVoid" },
  tender: { label: translate("Tender"), handler: "onTender" },
});

/**
 * The toast waits for the command and appears only if it gave a result.
 */
async function reprint({ id }: DerivedOrder): Promise<void> {
  if (await run("printReceipt", { order_id: id, manual: true })) toast(translate("Receipt printed"));
}

/**
 * An order without an aggregator label goes by its title instead. The error note shows only while
 * there is a text about unbooked money for this order.
 */
export function ClosedOrderRow(props: ClosedOrderHandlers & { order: DerivedOrder }) {
  return (
    <OrderRow
      number={props.order.number}
      names={[aggregatorLabel(props.order) || orderTitle(props.order), otherDay(props.order)]}
      note={
        <>
          {" "}
          · <bdi>{closedOrderNote(props.order)}</bdi>
          <Show when={unbookedText(props.order.id)}>
            {(notice) => (
              <>
                {" "}
                · <bdi class="error">{notice()}</bdi>
              </>
            )}
          </Show>
        </>
      }
    >
      <Button onPress={() => reprint(props.order)}>{translate("Reprint")}</Button>
      <For each={closedOrderActions(props.order)}>
        {(action) => {
          // The handler is looked up in the props at the press, so it's the current one, called
          // with the current order.
          const { label, handler } = keys()[action];
          return <Button onPress={() => props[handler](props.order)}>{label}</Button>;
        }}
      </For>
    </OrderRow>
  );
}
