// What the next payment charges, and how the bill adds up to it.

import { Show } from "solid-js";
import { type DerivedOrder, defaultRegion, payableAmount, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Totals } from "../panel/totals.tsx";
import type { PayForm } from "./pay-form.ts";
import { paidShareText } from "./pay-part.ts";
import { payRows } from "./pay-rows.ts";
import { SpokenAmount } from "./spoken-amount.tsx";

/**
 * Shows the amount of the next payment large, then news about the split and the change given, then
 * the sums of the whole order. The form decides the amount and the split, while the rows below
 * come from the order alone, so choosing a split changes the top but not the table.
 */
export function PaySummary(props: { order: DerivedOrder; form: PayForm }) {
  // These are accessors, so taking them out of the props once does not freeze their values.
  const { split, charge, changeGiven } = props.form;
  // What the whole order still owes, whatever split is chosen. Once it is zero, the notes on
  // shares and change disappear.
  const left = () => payableAmount(props.order);
  return (
    <>
      <SpokenAmount
        class="pay-due"
        cents={charge()}
        words={(amount) => `${split() ? translate("This part") : translate("Due")} ${amount}`}
      />
      <div class="pay-news" role="status">
        <Show when={split()}>
          <p class="muted">{translate("of {R} left", { R: formatMoneyPlain(left()) })}</p>
        </Show>
        <Show when={left() > 0 && paidShareText(props.order, split())}>
          {(text) => <p class="good">{text()}</p>}
        </Show>
        <Show when={changeGiven() !== undefined && left() > 0}>
          <p class="good">{translate("Change given {R}", { R: formatMoneyPlain(changeGiven() ?? 0) })}</p>
        </Show>
      </div>
      <Totals rows={payRows(props.order, agentStore.catalog?.vat_rate ?? defaultRegion.vat_rate)} />
    </>
  );
}
