// One opening of the refund dialog: what is chosen, the most that allows, and giving the refund.
import { createComputed, createEffect, createMemo, createSignal, untrack } from "solid-js";
import {
  type ArgsOf,
  type DerivedOrder,
  isCardUnrecorded,
  owedToGuest,
  refundableAmount,
  shortestReference,
  sumBy,
} from "#core";
import { run } from "#frame/commands/run.ts";
import { createOnceAtATime } from "#ui/once-at-a-time.ts";
import { isValidReason } from "#ui/reason-picker.tsx";
import { toast } from "#ui/toasts.tsx";
import { allowedUnless, noRefundAdded } from "../entry/lower-total.ts";
import { cardTransactions, refundFailureText, terminalLinked, unrecordedRefundText } from "../money/cards.ts";
import { lostRefund } from "../money/lost-money.ts";
import { cardRefunds, refunds } from "../money/refunds.ts";
import { firstRefundMethod, refundablePayments } from "./refund-rules.ts";

export type RefundForm = ReturnType<typeof createRefundForm>;

export function createRefundForm(order: () => DerivedOrder, manager: string, onClose: () => void) {
  const { id: order_id } = order();
  const isOnlyOne = allowedUnless(untrack(() => noRefundAdded({ id: order_id })));
  const lost = createMemo((offered?: ReturnType<typeof lostRefund>) => lostRefund(order(), offered));
  const unanswered = () => refunds.of(order_id)?.state === "unanswered" || lost() !== undefined;
  const earlier = untrack(() => refunds.of(order_id));
  /** By a dialog before this one, and still without an answer. */
  const given = earlier?.state === "refused" ? undefined : earlier?.args;
  const overpaid = () => owedToGuest(order());
  const refundable = () => refundableAmount(order());
  const [amount, setAmount] = createSignal(given?.amount ?? (overpaid() || refundable()));
  const [method, setMethod] = createSignal(given?.method ?? firstRefundMethod(order()));
  const [reason, setReason] = createSignal(given?.reason ?? "");
  const [slipReference, setSlipReference] = createSignal(given?.terminal_ref ?? "");
  const [chosen, setChosen] = createSignal(given?.payment_id);

  refunds.tell(order_id, onClose);
  const terminal = createTerminal(order_id, onClose);

  const onTerminal = () => method() === "card" && terminal.linked();
  const namesPayment = () => onTerminal() || method() === "voucher" || method() === "account";
  const payments = createMemo(() => (namesPayment() ? refundablePayments(order(), method()) : []));
  const payment = () => payments().find(({ id }) => id === chosen()) ?? payments().slice(-1)[0];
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
    if (onTerminal()) return unanswered();
    return terminal.unanswered() && terminal.linked() && refundablePayments(order(), "card").length > 0;
  }

  /** Also at a linked terminal: what it has paid out may be known to nobody but its slip. */
  const takesSlip = () => method() === "card" && (!terminal.linked() || terminal.unanswered());
  // A blank reference goes to the agent, whose refusal says what is missing.
  const terminalRef = () => (takesSlip() ? slipReference().trim() : undefined);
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
    takesSlip,
    payments,
    payment,
    most,
    overpaid,
    unanswered,
    /** What the button gives back: the lost one first. */
    next: () => lost()?.args ?? { amount: amount(), method: method() },
    busy: () => refunds.busy(order_id) || terminal.busy(),
    ready: () =>
      lost() !== undefined ||
      (amount() > 0 && isValidReason(reason()) && !referenceTooShort() && !otherWayInDoubt()),

    choosePayment(id: string): void {
      setChosen(id);
      setAmount(most());
    },

    async refund(): Promise<unknown> {
      const missing = lost();
      if (missing) return refunds.send({ ...missing.args, approved_by: manager }, { id: missing.id });
      const request = {
        order_id,
        amount: amount(),
        reason: reason().trim(),
        approved_by: manager,
        payment_id: payment()?.id,
      };
      const refund = { ...request, method: method(), terminal_ref: terminalRef() };
      if (!isOnlyOne()) return;
      // Also where another agent, without a terminal, stands in for the one that was asked.
      if (refund.terminal_ref && terminal.unanswered()) return terminal.record(refund);
      if (onTerminal()) return terminal.start(request);
      return refunds.send(refund, { allowed: isOnlyOne });
    },
  };
}

/** The terminal may have paid out until it says otherwise, so any active refund of the order is followed. */
function createTerminal(orderId: string, onRefunded: () => void) {
  const listed = () => cardTransactions(orderId, "refund");
  const followed = () => cardRefunds.active(orderId);
  const recording = createOnceAtATime();

  cardRefunds.tell(
    orderId,
    (refund) => refund.state === "approved" && !isCardUnrecorded(refund) && onRefunded(),
  );

  createEffect(() => {
    const refund = followed();
    if (!refund) return;
    cardRefunds.adopt(refund.reference, { order_id: orderId, kind: "refund", amount: refund.amount });
  });

  const isUnknown = createMemo(() => followed()?.state === "unknown");
  createEffect(() => {
    const refund = isUnknown() && untrack(followed);
    if (refund) toast(refundFailureText(refund), "err");
  });

  return {
    linked: terminalLinked,
    followed,
    busy: () => cardRefunds.busy(orderId) || followed() !== undefined || recording.busy(),
    unanswered: () => cardRefunds.unanswered(orderId),
    /** What the terminal has paid out although the order does not show it. */
    unrecorded: () => sumBy(listed().filter(isCardUnrecorded), ({ amount }) => amount),
    start: (request: ArgsOf<"startCardPayment">) => cardRefunds.start({ ...request, kind: "refund" }),
    /** Under the id that the terminal was given, so it counts once with it, and ends what is followed here. */
    async record(refund: ArgsOf<"refundPayment">): Promise<unknown> {
      const started = cardRefunds.of(orderId);
      // Only the screen that asked for it knows that id. Once its agent is back, the order shows it by itself.
      if (!started?.agent) return toast(unrecordedRefundText(refund.amount ?? 0), "err");
      return recording.run(() => run("refundPayment", { ...refund, refund_id: started.id }));
    },
  };
}
