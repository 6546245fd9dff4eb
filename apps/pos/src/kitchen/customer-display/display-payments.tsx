// What the customer has paid so far, a row each.
import { For } from "solid-js";
import { translate } from "#core";
import type { DisplayPayment } from "#frame/display/customer-display-snapshot.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";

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

function paymentWords({ label, amount, tendered }: DisplayPayment): string {
  if (tendered === undefined || tendered === amount) return label;
  return label + translate(" (given {R})", { R: formatMoneyPlain(tendered) });
}

export function DisplayPayments(props: { payments: DisplayPayment[] }) {
  return (
    <dl class="cd-amounts cd-payments">
      <For each={props.payments}>
        {(payment) => <AmountRow label={paymentWords(payment)} amount={payment.amount} />}
      </For>
    </dl>
  );
}
