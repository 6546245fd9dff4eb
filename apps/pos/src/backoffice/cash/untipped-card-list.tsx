// The shift's card payments that have no tip, so that the tips on the slips are entered before the cash-up.
import { createMemo, createSignal, Show } from "solid-js";
import { type ShiftView, translate, type UntippedCardPayments, untippedCardPayments } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { toast } from "#ui/toasts.tsx";
import type { BackOfficeRun } from "../forms/office-run.ts";
import styles from "./cash.module.css";

function heading({ count, total }: UntippedCardPayments): string {
  const values = { count, R: formatMoneyPlain(total) };
  return count === 1
    ? translate("{count} card payment without a tip · {R}", values)
    : translate("{count} card payments without a tip · {R}", values);
}

export function UntippedCardList(props: { shift: ShiftView; run: BackOfficeRun }) {
  const untipped = createMemo(() => agentStore.state && untippedCardPayments(agentStore.state, props.shift));
  return (
    <Show when={untipped()}>
      {(list) => (
        <section class={`well ${styles.untipped}`}>
          <h3>{heading(list())}</h3>
          <p class="aside">
            {translate(
              "Orders {join}. Enter any tip from the card slips before you cash up. The cash-up keeps this list.",
              {
                join: list()
                  .orders.map((number) => `#${number}`)
                  .join(", "),
              },
            )}
          </p>
          <ul>
            <Keyed each={list().payments.map((payment) => ({ ...payment, key: payment.payment_id }))}>
              {(payment) => <TipRow payment={payment()} run={props.run} />}
            </Keyed>
          </ul>
        </section>
      )}
    </Show>
  );
}

function TipRow(props: { payment: UntippedCardPayments["payments"][number]; run: BackOfficeRun }) {
  const [typed, setTyped] = createSignal<number>();
  const tip = () => typed() || 0;

  async function save(): Promise<void> {
    if (tip() <= 0) {
      toast(translate("Enter the tip from the card slip"), "err");
      return;
    }
    const { order_id, payment_id, number } = props.payment;
    const okText = translate("Tip {R} on order #{number}", { R: formatMoneyPlain(tip()), number });
    const isTipped = () =>
      orderById(order_id)?.payments.some((payment) => payment.payment_id === payment_id && payment.tip);
    const args = { order_id, payment_id, tip: tip() };
    if (await props.run("enterTip", args, okText, { shown: isTipped })) setTyped(undefined);
  }

  return (
    <li>
      <bdi>
        #{props.payment.number} · {formatMoneyPlain(props.payment.amount)}
      </bdi>
      <MoneyField
        small
        placeholder={translate("Tip (R)")}
        aria-label={translate("Tip on order {number}", { number: props.payment.number })}
        value={typed()}
        onValue={setTyped}
        onEnter={save}
      />
      <Button disabled={tip() <= 0} onPress={save}>
        {translate("Save tip")}
      </Button>
    </li>
  );
}
