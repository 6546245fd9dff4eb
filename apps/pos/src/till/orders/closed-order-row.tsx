// A recently closed order, with the keys that print it again or put it right.
import { For } from "solid-js";
import { type DerivedOrder, translate } from "#core";
import { aggregatorLabel } from "#frame/display/order-display.ts";
import { isOffered } from "#frame/offers.tsx";
import { Button } from "#ui/button.tsx";
import { toast } from "#ui/toasts.tsx";
import { run } from "../entry/commands.ts";
import { type ClosedOrderAction, closedOrderActions } from "./order-lists.ts";
import { OrderRow } from "./order-rows.tsx";
import { closedOrderNote, orderTitle } from "./order-words.ts";

export type ClosedOrderHandlers = Record<
  "onRefund" | "onVoid" | "onTender",
  (order: DerivedOrder) => unknown
>;

const keys: Record<
  ClosedOrderAction,
  { label: string; handler: keyof ClosedOrderHandlers; offered: boolean }
> = {
  refund: { label: translate("Refund"), handler: "onRefund", offered: isOffered("RefundDialog") },
  void: { label: translate("Void"), handler: "onVoid", offered: true },
  tender: { label: translate("Tender"), handler: "onTender", offered: isOffered("CorrectTenderSheet") },
};

async function reprint({ id }: DerivedOrder): Promise<void> {
  if (await run("printReceipt", { order_id: id, manual: true })) toast(translate("Receipt printed"));
}

export function ClosedOrderRow(props: ClosedOrderHandlers & { order: DerivedOrder }) {
  const offeredKeys = () =>
    closedOrderActions(props.order)
      .map((action) => keys[action])
      .filter(({ offered }) => offered);

  return (
    <OrderRow
      number={props.order.number}
      names={[aggregatorLabel(props.order) || orderTitle(props.order)]}
      note={
        <>
          {" "}
          · <bdi>{closedOrderNote(props.order)}</bdi>
        </>
      }
    >
      <Button onPress={() => reprint(props.order)}>{translate("Reprint")}</Button>
      <For each={offeredKeys()}>
        {({ label, handler }) => <Button onPress={() => props[handler](props.order)}>{label}</Button>}
      </For>
    </OrderRow>
  );
}
