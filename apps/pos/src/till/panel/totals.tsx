// A column of labelled sums, under the order and in the pay dialog.
import { Index } from "solid-js";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { TotalRow } from "./order-totals.ts";

export function Totals(props: { rows: readonly TotalRow<string>[] }) {
  return (
    <dl class="totals">
      <Index each={props.rows}>
        {(row) => (
          <div class={row().tone}>
            <dt>{row().label}</dt>
            <dd>{(row().tone === "off" ? "−" : "") + formatMoneyPlain(row().amount)}</dd>
          </div>
        )}
      </Index>
    </dl>
  );
}
