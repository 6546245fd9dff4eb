// The shift's card payments that have no tip, so that the tips on the slips are entered before the cash-up.
import { createMemo, createSignal, Show } from "solid-js";
import { dotted, type ShiftView, translate, type UntippedCardPayments, untippedCardPayments } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { MoneyField } from "#ui/number-field.tsx";
import { toast } from "#ui/toasts.tsx";
import type { BackOfficeRun } from "../forms/office-run.ts";
import styles from "./cash.module.css";

type CardPayment = UntippedCardPayments["payments"][number];

/**
 * Two full sentences rather than a joined plural ending, so that each can be translated as a
 * whole.
 */
function heading({ count, total }: UntippedCardPayments): string {
  const values = { count, R: formatMoneyPlain(total) };
  return count === 1
    ? translate("{count} card payment without a tip · {R}", values)
    : translate("{count} card payments without a tip · {R}", values);
}

/**
 * Taken from the function itself, so whatever it returns is what the drawer count and the list can
 * use.
 */
export type SlipTips = ReturnType<typeof createSlipTips>;

/** It outlives the list, which stands in several views: what is typed in one is there in the next. */
export function createSlipTips(shift: () => ShiftView, run: BackOfficeRun) {
  // Worked out anew when the agent's state or the shift changes. It is undefined while there is no
  // state, and then the list is not drawn.
  const untipped = createMemo(() => agentStore.state && untippedCardPayments(agentStore.state, shift()));
  // By payment id: undefined is blank or already saved, NaN is text that cannot be read as an
  // amount.
  const [typed, setTyped] = createSignal<Record<string, number | undefined>>({});
  const typedFor = ({ payment_id }: CardPayment) => typed()[payment_id];
  const type = ({ payment_id }: CardPayment, tip: number | undefined) =>
    setTyped((all) => ({ ...all, [payment_id]: tip }));

  async function save(payment: CardPayment): Promise<boolean> {
    const { order_id, payment_id, number } = payment;
    // Names the order, because `saveAll` can go through several payments and somebody has to know
    // which one stopped it.
    const fail = (text: string) => toast(dotted(translate("Tip on order {number}", { number }), text), "err");
    // Blank and NaN both become 0 here, so they end in the message below and are never sent.
    const tip = typedFor(payment) || 0;
    if (tip <= 0) {
      fail(translate("Enter the tip from the card slip"));
      return false;
    }
    const okText = translate("Tip {R} on order #{number}", { R: formatMoneyPlain(tip), number });
    // Reads the order afresh on every call, so it turns true once the agent's state holds a tip on
    // this very payment.
    const isTipped = () =>
      orderById(order_id)?.payments.some((each) => each.payment_id === payment_id && each.tip);
    const saved = await run("enterTip", { order_id, payment_id, tip }, okText, {
      shown: isTipped,
      onFailure: fail,
    });
    // Cleared on success only. A failed tip stays typed, to be tried again, and `saveAll` finds it
    // again too.
    if (saved) type(payment, undefined);
    return saved;
  }

  /** An unreadable one counts, too: it is not to be passed over. */
  const isTyped = (payment: CardPayment) => ![undefined, 0].includes(typedFor(payment));

  /** False while one of them is not in the books. */
  async function saveAll(): Promise<boolean> {
    // Searches the payments that still lack a tip, so something typed for a payment that has since
    // left the list holds nothing up.
    const next = untipped()?.payments.find(isTyped);
    // One at a time, looking at the list again after each. With 1500 and 2000 typed, the first is
    // saved and cleared, then the second, and the third look finds none and gives true. The first
    // failure gives false, which keeps the drawer count from closing the shift. It comes to an end
    // because a saved payment no longer counts as typed.
    return !next || ((await save(next)) && saveAll());
  }

  return { untipped, typedFor, type, save, saveAll };
}

export function UntippedCardList(props: { tips: SlipTips }) {
  return (
    <Show when={props.tips.untipped()}>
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
            <Keyed still each={list().payments.map((payment) => ({ ...payment, key: payment.payment_id }))}>
              {(payment, isGone) => <TipRow payment={payment()} isGone={isGone()} tips={props.tips} />}
            </Keyed>
          </ul>
        </section>
      )}
    </Show>
  );
}

function TipRow(props: { payment: CardPayment; isGone: boolean; tips: SlipTips }) {
  // Blank, 0 and NaN all disable the button. Enter in the field still calls `save`, which then
  // says what is wanted.
  const tip = () => props.tips.typedFor(props.payment);
  const save = () => props.tips.save(props.payment);
  return (
    <li classList={{ gone: props.isGone }}>
      <bdi>
        #{props.payment.number} · {formatMoneyPlain(props.payment.amount)}
      </bdi>
      <MoneyField
        small
        placeholder={translate("Tip (R)")}
        aria-label={translate("Tip on order {number}", { number: props.payment.number })}
        value={tip()}
        onValue={(typed) => props.tips.type(props.payment, typed)}
        onEnter={save}
      />
      <Button disabled={!tip()} onPress={save}>
        {translate("Save tip")}
      </Button>
    </li>
  );
}
