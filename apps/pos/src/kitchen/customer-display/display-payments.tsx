// What the customer has paid so far, a row each.
import { For } from "solid-js";
import { translate } from "#core";
import type { DisplayPayment } from "#frame/display/customer-display-snapshot.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";

/**
 * Gives a dt and a dd, so it belongs inside a dl. `sign` is put before the amount as text and does
 * not alter the number.
 */
export function AmountRow(props: { label: string; amount: number; sign?: string; class?: string }) {
  return (
    <div class={props.class}>
      <dt>{props.label}</dt>
      <dd class="num">
        {props.sign}
        {formatMoneyPlain(props.amount)}
      </dd>
    </div>
  );
}

/**
 * What the payment took in all: 100 with a tip of 10 makes 110.
 */
const withTip = ({ amount, tip = 0 }: DisplayPayment) => amount + tip;

function paymentWords(payment: DisplayPayment): string {
  const { label, tip, tendered } = payment;
  const words = tip ? label + translate(" + tip {R}", { R: formatMoneyPlain(tip) }) : label;
  // What was handed over is told just when it differs: 110 given for 110 adds nothing, 200 adds
  // "(given …)".
  if (tendered === undefined || tendered === withTip(payment)) return words;
  return words + translate(" (given {R})", { R: formatMoneyPlain(tendered) });
}

export function DisplayPayments(props: { payments: DisplayPayment[] }) {
  return (
    <dl class="cd-amounts cd-payments">
      <For each={props.payments}>
        {(payment) => <AmountRow label={paymentWords(payment)} amount={withTip(payment)} />}
      </For>
    </dl>
  );
}
