// The order at a table or on a tab: carry on with it, take its payment, or free the table.

import { Show } from "solid-js";
import { type DerivedOrder, translate, voidReasons } from "#core";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { now } from "#ui/clock.ts";
import { toast } from "#ui/toasts.tsx";
import { mayLowerTotal } from "../entry/lower-total.ts";
import { selectOrder } from "../entry/order-entry.ts";
import { clearAfterPay } from "./live-floor.ts";
import type { TableSheetProps } from "./table-sheet.tsx";
import { minutesOpen, tableState } from "./table-state.ts";

export function TableOrderView(props: TableSheetProps & { order: DerivedOrder; label: string }) {
  function pick(then: () => void): void {
    selectOrder(props.order);
    props.onClose();
    then();
  }

  async function clear(): Promise<void> {
    const { order, label, onClose } = props;
    if (!(await run("clearTable", { order_id: order.id }))) return;
    toast(translate("{label} is free", { label }));
    onClose();
  }

  async function askToVoid(): Promise<void> {
    const { order, label, onClose } = props;
    if (!mayLowerTotal(order)) return;
    const approval = await askManager(
      translate("Void {label}'s order #{number}?", { label, number: order.number }),
      {
        reasons: voidReasons,
        permission: "void_order",
      },
    );
    if (!approval) return;
    const args = { order_id: order.id, approved_by: approval.name, reason: approval.reason };
    if (await run("voidOrder", args, { okText: translate("{label} voided and free", { label }) })) onClose();
  }

  return (
    <div class="stack">
      <Summary order={props.order} />
      <Show
        when={tableState(props.order) === "paid"}
        fallback={
          <>
            <div class="columns">
              <Show when={props.order.paid <= 0}>
                <Button tone="danger" onPress={askToVoid}>
                  {translate("Void order")}
                </Button>
              </Show>
              <Button onPress={() => pick(props.onPay)}>{translate("Pay or split bill")}</Button>
            </div>
            <Button tone="primary" class="btn-xl" onPress={() => pick(props.onPicked)}>
              {translate("Open order")}
            </Button>
          </>
        }
      >
        <Button onPress={() => pick(props.onPicked)}>{translate("Open order")}</Button>
        <Button tone="primary" class="btn-xl" onPress={clear}>
          {clearAfterPay()
            ? translate("Clear {label}", { label: props.label })
            : translate("Close {label}", { label: props.label })}
        </Button>
      </Show>
    </div>
  );
}

function Summary(props: { order: DerivedOrder }) {
  return (
    <div class="well">
      <p class="muted">
        {translate("Order #{number} · {x} guests · {minutesOpen} min{x2}", {
          number: props.order.number,
          x: props.order.covers ?? "?",
          minutesOpen: minutesOpen(props.order, now()),
          x2: props.order.server ? ` · ${props.order.server}` : "",
        })}
      </p>
      <p>
        <b class="figure num">{formatMoneyPlain(props.order.total)}</b>
        {props.order.paid > 0 && translate(" · paid {R}", { R: formatMoneyPlain(props.order.paid) })}
        {props.order.due > 0 && translate(" · due {R}", { R: formatMoneyPlain(props.order.due) })}
      </p>
    </div>
  );
}
