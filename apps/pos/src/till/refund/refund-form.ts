// One opening of the refund dialog: what is chosen, the most that allows, and giving the refund.
import { createComputed, createMemo, createSignal } from "solid-js";
import { type DerivedOrder, type OrderRefund, refundableAmount, sumBy, translate } from "#core";
import { run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { isValidReason } from "#ui/reason-picker.tsx";
import { toast } from "#ui/toasts.tsx";
import { createAttempts, noFacts } from "../pay/attempts.ts";
import { createBooking } from "../pay/booking.ts";
import { shortestReference } from "../pay/next-step.ts";
import { firstRefundMethod, refundablePayments } from "./refund-rules.ts";
import { createTerminalRefund } from "./terminal-refund.ts";

type Refunded = Pick<OrderRefund, "amount" | "method">;

const attempts = createAttempts("refundPayment", noFacts, "refund_id");

export type RefundForm = ReturnType<typeof createRefundForm>;

export function createRefundForm(order: () => DerivedOrder, manager: string, onClose: () => void) {
  const { id: order_id, number } = order();
  const overpaid = () => Math.max(0, -order().due);
  const refundable = () => refundableAmount(order());
  // All that was paid on a voided order was paid too much.
  const [amount, setAmount] = createSignal((order().status !== "voided" && overpaid()) || refundable());
  const [method, setMethod] = createSignal(firstRefundMethod(order()));
  const [reason, setReason] = createSignal("");
  const [slipReference, setSlipReference] = createSignal("");
  const [chosenCard, setChosenCard] = createSignal<string>();

  function announce({ amount, method }: Refunded): void {
    toast(
      translate("Refunded {R} {method} on #{number}", {
        R: formatMoneyPlain(amount),
        method: codeWord(method),
        number,
      }),
    );
    void run("printReceipt", { order_id });
  }

  const recorded = createBooking(attempts, {
    subject: order_id,
    find: (id): Refunded | undefined => order().refunds.find(({ refund_id }) => refund_id === id),
    announce,
    proceed: onClose,
  });
  const terminal = createTerminalRefund(order_id, (amount) => {
    announce({ amount, method: "card" });
    onClose();
  });

  const onTerminal = () => method() === "card" && terminal.linked();
  const namesPayment = () => onTerminal() || method() === "voucher" || method() === "account";
  const payments = createMemo(() => (namesPayment() ? refundablePayments(order(), method()) : []));
  const payment = () => payments().find(({ id }) => id === chosenCard()) ?? payments().slice(-1)[0];
  const most = createMemo(() => {
    const paid = Math.max(0, refundable() - terminal.unrecorded());
    if (!namesPayment()) return paid;
    // An unrecorded refund does not say which card it went to, so it counts against all of them together.
    const leftOnAll = sumBy(payments(), ({ left }) => left) - (onTerminal() ? terminal.unrecorded() : 0);
    return Math.max(0, Math.min(paid, payment()?.left ?? 0, leftOnAll));
  });
  createComputed(() => most() < amount() && setAmount(most()));

  /** The two ways do not know each other's ids, so an unanswered refund is only repeated the way it went. */
  function otherWayInDoubt(): boolean {
    if (onTerminal()) return recorded.unanswered();
    return terminal.unanswered() && terminal.linked() && refundablePayments(order(), "card").length > 0;
  }

  // A blank reference goes to the agent, whose refusal says what is missing.
  const terminalRef = () => (method() === "card" && !onTerminal() ? slipReference().trim() : undefined);
  const referenceTooShort = () => {
    const length = terminalRef()?.length ?? 0;
    return length > 0 && length < shortestReference;
  };

  return {
    amount,
    setAmount,
    method,
    setMethod,
    reason,
    setReason,
    slipReference,
    setSlipReference,
    terminal,
    onTerminal,
    payments,
    payment,
    most,
    overpaid,
    unanswered: recorded.unanswered,
    busy: () => recorded.busy() || terminal.busy(),
    ready: () => amount() > 0 && isValidReason(reason()) && !referenceTooShort() && !otherWayInDoubt(),

    chooseCard(id: string): void {
      setChosenCard(id);
      setAmount(most());
    },

    refund(): Promise<void> {
      const request = {
        order_id,
        amount: amount(),
        reason: reason().trim(),
        approved_by: manager,
        payment_id: payment()?.id,
      };
      if (onTerminal()) return terminal.start(request);
      const refund = { ...request, method: method(), terminal_ref: terminalRef() };
      return recorded.send(refund, refund, undefined);
    },
  };
}
