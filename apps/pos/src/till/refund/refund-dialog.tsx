// Gives money back on an order, once a manager has approved: how much, to which tender, and why.
import { createMemo, Show, untrack } from "solid-js";
import { type DerivedOrder, refundableAmount, refundReasons, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { ChoiceButtons } from "#ui/choice-buttons.tsx";
import { Field } from "#ui/fields.tsx";
import { ReasonPicker } from "#ui/reason-picker.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { accountHolder } from "../money/account-holder.ts";
import { unrecordedRefundText } from "../money/cards.ts";
import { TerminalTransaction } from "../pay/terminal-panel.tsx";
import styles from "./refund-dialog.module.css";
import { createRefundForm, type RefundForm } from "./refund-form.ts";
import { articlePrices, type RefundablePayment, refundAmounts, refundMethods } from "./refund-rules.ts";

export interface RefundDialogProps {
  orderId: string;
  /** Who approved opening it. */
  manager: string;
  /**
   * Not only for closing by hand: createRefundForm gets it too, and calls it once a refund on the
   * terminal is approved and shown on the order.
   */
  onClose: () => void;
}

/**
 * Show is not keyed, so a change to the order leaves RefundSheet mounted and keeps what was chosen
 * in it. If the order cannot be found, an empty sheet that can still be closed takes its place.
 */
export function RefundDialog(props: RefundDialogProps) {
  const gone = () => <Sheet wide title={translate("Refund order #{x}", { x: "" })} onClose={props.onClose} />;
  return (
    <Show when={orderById(props.orderId)} fallback={gone()}>
      {(order) => <RefundSheet {...props} opened={untrack(order)} />}
    </Show>
  );
}

function paidLine(order: DerivedOrder, manager: string): string {
  // What was refunded is already taken off paid, so it is added back to show what came in: with
  // paid 7000 and refunded 3000 the line starts at 10000.
  const { paid, refunded } = order;
  return translate("Paid {R}{x} · can refund {R2} · approved by {manager}", {
    R: formatMoneyPlain(paid + refunded),
    x: refunded > 0 ? translate(" · already refunded {R}", { R: formatMoneyPlain(refunded) }) : "",
    R2: formatMoneyPlain(refundableAmount(order)),
    manager,
  });
}

/**
 * Gives one message at most, and the order decides which: a silent terminal comes before a refund
 * without an answer, and that before money paid out but not recorded. Undefined hides the banner.
 */
function warning({ terminal, unanswered }: RefundForm): string | undefined {
  if (terminal.unanswered()) {
    return translate(
      "No answer from the card machine. Check whether it asks for the card before you try again.",
    );
  }
  // Also true for a refund that lostRefund finds. Pressing then sends that one again under the id
  // it already had.
  if (unanswered()) {
    return translate(
      "The last refund is not on the order yet. Press again to record it: it cannot count twice.",
    );
  }
  return terminal.unrecorded() === 0 ? undefined : unrecordedRefundText(terminal.unrecorded());
}

function buttonLabel({ terminal, next, busy }: RefundForm): string {
  // A lost refund comes before the choices in the form, so the label names what the press will
  // really send: with 5000 in cash chosen but 2000 by card lost, it shows 2000 and card.
  const { amount, method } = next();
  // busy() also covers refunds that do not go through the terminal, so the method is checked to
  // keep a cash refund from reading as sent there.
  if (terminal.busy() || (busy() && method === "card")) {
    return terminal.followed()?.message || translate("Sent to terminal…");
  }
  return translate("Refund {R} {method}", { R: formatMoneyPlain(amount), method: codeWord(method) });
}

function RefundSheet(props: RefundDialogProps & { opened: DerivedOrder }) {
  // Read once, so the sheet stays with the order, manager and close handler it was mounted with. A
  // new orderId alone does not move it to another order.
  const { opened, manager, onClose } = props;
  // Looked up again on each read, so sums and choices follow the order as it changes. The one it
  // was opened with stands in when the lookup finds nothing.
  const order = () => orderById(opened.id) ?? opened;
  const form = createRefundForm(order, manager, onClose);
  const prices = createMemo(() => articlePrices(order()));
  // The highest possible amount comes first, hence Full at place 0. With most at 4500, nothing
  // overpaid and an article at 1500, there is 4500 as Full, then 2250 as half, and 1500 with the
  // article's name under it. If most is 0, no amount is offered.
  const amounts = () =>
    refundAmounts(form.most(), form.overpaid(), [...prices().keys()]).map((value, place) =>
      place === 0
        ? { value, label: translate("Full"), note: formatMoneyPlain(value) }
        : { value, label: formatMoneyPlain(value), note: [...(prices().get(value) ?? [])].join(", ") },
    );

  // For a lost refund the button is ready without a reason or amount chosen, since the repeat
  // brings its own.
  const footer = (
    <Button nextStep size="large" busy={form.busy()} disabled={!form.ready()} onPress={form.refund}>
      {buttonLabel(form)}
    </Button>
  );

  return (
    <Sheet
      wide
      holdsWork
      class={styles.sheet}
      title={translate("Refund order #{x}", { x: order().number })}
      onClose={onClose}
      footer={footer}
    >
      <div class={`stack ${styles.form}`}>
        <p class="muted" dir="auto">
          {paidLine(order(), manager)}
        </p>
        <Show when={warning(form)}>
          <p class="banner-lost" role="alert">
            {warning(form)}
          </p>
        </Show>
        <Show when={form.terminal.followed()}>
          {(refund) => <TerminalTransaction transaction={refund()} />}
        </Show>
        <ChoiceButtons
          headed
          label={translate("Amount")}
          options={amounts()}
          disabled={form.busy()}
          value={form.amount()}
          onChange={form.setAmount}
        />
        <ChoiceButtons
          headed
          label={translate("Back to|way of paying")}
          options={refundMethods(order())}
          disabled={form.busy()}
          value={form.method()}
          onChange={form.setMethod}
        />
        <MethodDetails form={form} />
        <ReasonPicker reasons={refundReasons} value={form.reason()} onChange={form.setReason} />
      </div>
    </Sheet>
  );
}

/** Of a voucher's number, which is as good as its money, the end is enough to tell it from another. */
function holderOf({ account, voucher = "" }: RefundablePayment): string {
  return account ? accountHolder(account).name : `… ${voucher.slice(-4)}`;
}

function MethodDetails(props: { form: RefundForm }) {
  const { form } = props;
  const hasHolder = () => form.method() === "account" || form.method() === "voucher";
  // Payments with nothing left are not in the list, so the numbers count only the others: once the
  // first of three cards is fully refunded, the second is shown as Card 1.
  const payments = () =>
    form.payments().map((payment, place) => ({
      value: payment.id,
      label: hasHolder() ? holderOf(payment) : translate("Card {x}", { x: place + 1 }),
      note: translate("{R} left", { R: formatMoneyPlain(payment.left) }),
    }));
  const heading = () => {
    if (form.onTerminal()) return translate("Which card payment");
    return form.method() === "voucher" ? translate("The voucher") : translate("Customer account");
  };
  // A function, because two places below use it and each needs its own elements. Until one is
  // picked, the last payment is selected; picking one also sets the amount to the most it allows.
  const choose = () => (
    <ChoiceButtons
      headed
      label={heading()}
      options={payments()}
      disabled={form.busy()}
      value={form.payment()?.id}
      onChange={form.choosePayment}
    />
  );

  return (
    <>
      <Show when={form.onTerminal() && payments().length > 1}>
        {choose()}
        <p class="aside">
          {translate(
            "Each card payment is refunded on its own terminal transaction. Refund the other one after this.",
          )}
        </p>
      </Show>
      {/* Also a single one: nobody should be paid back unnamed. */}
      <Show when={hasHolder()}>{choose()}</Show>
      <Show when={form.method() === "card" && !form.onTerminal()}>
        <p class="aside">
          {translate("No terminal linked: refund on the standalone machine, then enter its slip reference.")}
        </p>
      </Show>
      <Show when={form.takesSlip()}>
        <Field
          placeholder={translate("Slip reference")}
          value={form.slipReference()}
          onText={form.setSlipReference}
        />
      </Show>
      <Show when={form.method() === "qr"}>
        <p class="aside">
          {translate(
            "Refund it in the SnapScan or Zapper merchant app first: this records the refund on the till.",
          )}
        </p>
      </Show>
    </>
  );
}
