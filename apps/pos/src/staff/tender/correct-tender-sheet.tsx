// Corrects how a paid order was tendered. It changes the books only: no money moves.
import { createMemo, createSignal, Show } from "solid-js";
import {
  type ArgsOf,
  type DerivedOrder,
  isCardActive,
  type OrderPayment,
  tenderChoices,
  translate,
} from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { runUntilShown } from "#frame/commands/run-until-shown.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Field } from "#ui/fields.tsx";
import { isValidReason } from "#ui/reason-picker.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { Verdict } from "#ui/verdict.tsx";
import styles from "./correct-tender-sheet.module.css";
import { tenderLabel } from "./tender-label.ts";

/**
 * Taken from the command's own arguments, so a target is always a method that correctTender
 * accepts.
 */
type Tender = ArgsOf<"correctTender">["method"];

/**
 * A function, so the texts are translated when asked for. The typed field also compares the reason
 * with this list, to stay empty while a listed one is picked.
 */
const tenderCorrectionReasons = () => [
  translate("Rang the wrong tender"),
  translate("Customer changed how they paid"),
  translate("Card slip found"),
];

/**
 * The note joins the tip and the earlier tender. Each part is empty when there is none, and a tip
 * of 0 counts as none.
 */
function paymentOption({ payment_id, method, amount, tip, corrected_from }: OrderPayment) {
  const tipText = tip ? translate("tip {R}", { R: formatMoneyPlain(tip) }) : "";
  const wasText = corrected_from
    ? translate(" was {corrected_from}", { corrected_from: codeWord(corrected_from) })
    : "";
  return {
    value: payment_id,
    label: `${tenderLabel(method)} ${formatMoneyPlain(amount)}`,
    note: tipText + wasText,
  };
}

export interface CorrectTenderSheetProps {
  order: DerivedOrder;
  /** Who approved opening it. */
  manager: string;
  onClose: () => void;
}

/**
 * Holds the choice of payment, target, slip and reason as signals, while the payments themselves
 * keep coming from the agent's store. The button sends one correctTender, and the sheet closes
 * only once that has succeeded.
 */
export function CorrectTenderSheet(props: CorrectTenderSheetProps) {
  const { onClose } = props;
  // Read once: the sheet stays with this order for its whole life.
  const { id: order_id, number } = props.order;
  // The store's order comes first, so a payment added meanwhile appears; the order passed in
  // serves when the store has none. Aggregator payments are left out and cannot be corrected here.
  const payments = createMemo(() =>
    (orderById(order_id) ?? props.order).payments.filter(({ method }) => method !== "aggregator"),
  );
  // Starts as whoever approved opening the sheet, and changes if somebody else approves the
  // correction.
  const [manager, setManager] = createSignal(props.manager);
  const [paymentId, setPaymentId] = createSignal<string>();
  const [target, setTarget] = createSignal<Tender>("cash");
  const [slip, setSlip] = createSignal("");
  // Holds a listed reason or typed text alike, so whichever came last replaces the other.
  const [reason, setReason] = createSignal("");
  // Found by id each time, so it is the payment as it stands now, and undefined if it has gone
  // from the order.
  const payment = () => payments().find(({ payment_id }) => payment_id === paymentId());
  // A cash payment with cash as the target is not ready, for there would be nothing to correct.
  // This can also happen after a push changes the payment's method, as the target stays put.
  const ready = () => payment() && payment()?.method !== target() && isValidReason(reason());

  // Only a person's choice moves the target: a push of the order must not change it under their finger.
  function choosePayment(id: string | undefined): void {
    // Choosing the same payment again keeps the target already picked.
    if (id === paymentId()) return;
    setPaymentId(id);
    // Must follow setPaymentId, since payment() looks up the new id. Cash suggests card, and every
    // other method suggests cash, so the suggestion always differs from what was rung.
    setTarget(payment()?.method === "cash" ? "card" : "cash");
  }
  // Selects the first payment as the sheet is set up. With no payments the id is undefined, as it
  // was already, so nothing changes and the fallback text shows.
  choosePayment(payments()[0]?.payment_id);

  /** A refunded payment cannot be corrected, and the agent learns of a refund only when the terminal has paid it. */
  function isOffTerminal({ method }: OrderPayment): boolean {
    // For a payment that is not by card there is no list to look through, so it passes at once.
    const cards = method === "card" ? agentStore.status?.card : undefined;
    // Matches on the order, not on the payment: any active card action for this order holds the
    // correction back.
    const isOut = cards?.some((card) => card.order_id === order_id && isCardActive(card));
    if (isOut) toast(translate("A card payment is under way — finish or cancel it first"), "err");
    return !isOut;
  }

  async function correct(): Promise<void> {
    const chosen = payment();
    if (!chosen) return;
    const amount = formatMoneyPlain(chosen.amount);
    // Amount and target are fixed before the wait below, so a tap during it changes neither the
    // check for success nor the text of the toast.
    const to = target();
    // True once the store's order shows this very payment with the new method; another payment by
    // that method does not count.
    const isCorrected = () =>
      orderById(order_id)?.payments.some(
        ({ payment_id, method }) => payment_id === chosen.payment_id && method === to,
      );
    // The slip goes along only when the target is card, and a blank one is sent as undefined. The
    // reason is trimmed first.
    const corrected = await runUntilShown(
      "correctTender",
      {
        order_id,
        payment_id: chosen.payment_id,
        method: to,
        reason: reason().trim(),
        approved_by: manager(),
        terminal_ref: (to === "card" && slip().trim()) || undefined,
      },
      isCorrected,
      {
        okText: translate("Order #{number}: {R} corrected to {to}", {
          number,
          R: amount,
          to: codeWord(to),
        }),
        allowed: () => isOffTerminal(chosen),
        // The new name then stands on the button and goes out as approved_by from then on.
        onApproved: ({ name }) => setManager(name),
      },
    );
    // Otherwise the sheet stays open with all its choices, ready for another try.
    if (corrected) onClose();
  }

  return (
    <Sheet
      title={translate("Correct the tender · order #{number}", { number })}
      class={styles.sheet}
      onClose={onClose}
      footer={
        <Button nextStep size="large" disabled={!ready()} onPress={correct}>
          {translate("Correct · approved by {manager}", { manager: manager() })}
        </Button>
      }
    >
      <Show
        when={payments().length > 0}
        fallback={<p class="muted">{translate("This order has no payment taken at the till.")}</p>}
      >
        <div class="stack">
          <ChoiceButtons
            headed
            class={styles.wide}
            label={translate("Payment")}
            options={payments().map(paymentOption)}
            value={paymentId()}
            onChange={choosePayment}
          />
          <ChoiceButtons
            headed
            label={translate("It was really")}
            options={tenderChoices.map((value) => ({
              value,
              label: tenderLabel(value),
              disabled: value === payment()?.method,
            }))}
            value={target()}
            onChange={setTarget}
          />
          <Show when={target() === "card"}>
            <Field
              placeholder={translate("Card slip reference (optional)")}
              value={slip()}
              onText={setSlip}
            />
          </Show>
          <Show when={payment()?.method === "card"}>
            <Verdict tone="warn">
              {translate(
                "Was the card charged? Reverse it on the card machine first: this only corrects the books.",
              )}
            </Verdict>
          </Show>
          <ChoiceButtons
            headed
            class={styles.wide}
            label={translate("Reason")}
            options={tenderCorrectionReasons().map((text) => ({ value: text, label: text }))}
            value={reason()}
            onChange={setReason}
          />
          <Field
            placeholder={translate("Or say why")}
            value={tenderCorrectionReasons().includes(reason()) ? "" : reason()}
            onText={setReason}
          />
          <p class="aside">
            {translate(
              "The order stays closed; its takings, the drawer's cash-up and the reports follow the corrected tender. Only today's orders: head office corrects older days in HQ.",
            )}
          </p>
        </div>
      </Show>
    </Sheet>
  );
}
