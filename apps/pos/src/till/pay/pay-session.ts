// One opening of the pay dialog: the form, the payments under way, and the one guard that all of them share.
import { createEffect, createMemo, createSignal, on, untrack } from "solid-js";
import { type DerivedOrder, tillAccounts, translate } from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { until } from "#ui/until.ts";
import { isFoodComing } from "../entry/add-line.ts";
import { billOf, mergedInto } from "../entry/ended-order.ts";
import { isPaidOff, isReadyToFinish, owesNothing } from "../entry/is-paid.ts";
import { orderAccount, selectOrder } from "../entry/order-entry.ts";
import { cardSales, cardTransactions, terminalLinked, unrecordedCard } from "../money/cards.ts";
import { payLost } from "../money/lost-money.ts";
import {
  changeOf,
  paymentOnItsWay,
  payments,
  type Taken,
  type Tender,
  takenArgs,
} from "../money/payments.ts";
import { type NextStep, paymentStep, recordsReference, takenLabel } from "./next-step.ts";
import { createPaidOutside } from "./paid-outside.ts";
import { createPayForm, type PayForm } from "./pay-form.ts";
import { offeredPayMethods, takesTip } from "./pay-methods.ts";

export type PaySession = ReturnType<typeof createPaySession>;

export function createPaySession(order: () => DerivedOrder, onPaid: () => void) {
  const orderId = order().id;
  const methods = createMemo(() =>
    offeredPayMethods({
      hasResident: orderAccount() !== null,
      hasAccounts: agentStore.catalog !== null && tillAccounts(agentStore.catalog).length > 0,
    }),
  );
  const unanswered = () => {
    const attempt = payments.of(orderId);
    return attempt?.state === "unanswered" && !owesNothing(billOf(orderId)) ? attempt : undefined;
  };
  // What is still in doubt is offered first, as it was taken.
  const inDoubt = untrack(unanswered)?.args.method;
  const offered = untrack(methods);
  const form = createPayForm(order, offered.find((method) => method === inDoubt) ?? offered[0] ?? "cash");
  const [completing, setCompleting] = createSignal(0);

  /** The order's own due decides: another till may have paid or added something meanwhile. */
  async function complete(amount: number, dueBefore: number): Promise<void> {
    setCompleting((count) => count + 1);
    const isShown = await until(() => order().due !== dueBefore);
    if (isShown ? isPaidOff(order()) : amount >= dueBefore && !order().merged_into) onPaid();
    setCompleting((count) => count - 1);
  }

  payments.tell(orderId, (payment, { due }) => {
    const change = changeOf(payment);
    form.clear();
    if (change > 0) form.setChangeGiven(change);
    void complete(payment.amount, due);
  });

  const terminal = createTerminal(orderId, form, complete);
  const [askingAgain, setAskingAgain] = createSignal(false);

  const busy = () => paymentOnItsWay(orderId) || terminal.starting() || completing() > 0;
  const idle = createMemo(() => !busy() && !terminal.active());
  const due = createMemo(() => order().due);
  /** Another one whenever it comes back, or what is due has changed: that has to be looked at before the next press. */
  const stepCount = createMemo(on([idle, due], (_now, _before, count: number = 0) => count + 1));
  let stepButton: HTMLButtonElement | undefined;
  /** By another till, or by a card that was started before this dialog opened. */
  const paidElsewhere = () => idle() && isReadyToFinish(order());

  const mayHaveCharged = () => terminal.unanswered() || unrecordedCard(orderId) !== undefined;

  const terminalKey = { ...terminal, mayHaveCharged, start: startTerminal };
  const isPayingOutside = () => recordsReference(form, terminalKey);
  const outside = createPaidOutside({
    order,
    form,
    isChosen: isPayingOutside,
    taken: completing,
    charged: () => (form.method() === "card" && mayHaveCharged() ? terminal.asked() : undefined),
  });

  function startTerminal(): void {
    if (mayHaveCharged() && !askingAgain()) {
      setAskingAgain(true);
    } else {
      setAskingAgain(false);
      void terminal.start();
    }
  }

  async function record(taken: Taken): Promise<void> {
    await payments.send(taken, { id: taken.method === "card" ? terminal.paymentId() : undefined });
    if (unanswered()) form.clear();
  }

  function nextPayment(): NextStep | undefined {
    const take = (tender: Tender & { amount: number }) =>
      record(takenArgs(orderId, { ...form.share(), ...tender }));
    const next = paymentStep({ form, record: take, terminal: terminalKey, paid: outside.amount });
    // What was tapped a moment ago is to be paid too.
    return next && { ...next, ready: next.ready && form.isTipReadable() && !isFoodComing() };
  }

  const step = createMemo((): NextStep | undefined => {
    const taken = unanswered()?.args;
    // What pays the rest can be entered anew: it has the same id, so it counts once. Of a share it would be the next
    // guest's money, which must not take the place of the first.
    const isShare = taken !== undefined && taken.amount < order().due;
    const isSame = taken?.method === form.method() && !form.isFilled();
    const isOnTerminal = form.method() === "card" && !isPayingOutside();
    if (taken && (isSame || (isShare && takesTip(form.method()) && !isOnTerminal))) {
      return { label: takenLabel(taken), ready: linkStatus() === "open", run: () => record(taken) };
    }
    // The cashier holds the proof of a payment, whatever has become of the bill.
    if (isPayingOutside() && form.reference() !== "" && outside.choices().length > 0) return nextPayment();
    const joint = mergedInto(order());
    if (joint) return { label: translate("Open order"), ready: true, run: () => selectOrder(joint) };
    if (paidElsewhere()) return { label: translate("Finish order"), ready: true, run: onPaid };
    return nextPayment();
  });

  return {
    order,
    form,
    outside,
    methods,
    terminal,
    mayHaveCharged,
    busy,
    paying: () => paymentOnItsWay(orderId),
    unanswered: () => unanswered() !== undefined || payLost(orderId) !== undefined,
    stepId: () => String(stepCount()),
    stepRef(button: HTMLButtonElement): void {
      stepButton = button;
    },
    /** For Enter in a field: what holds the button back holds that back too. */
    pressStep: () => stepButton?.click(),
    paidElsewhere,
    /** Somebody else has paid while the terminal still asks for the card. */
    paidBeforeCard: () => terminal.active() !== undefined && isReadyToFinish(order()) && !terminal.hasPaid(),
    step,
    /** Whether "Charge again?" is being asked; taking the step again confirms it. */
    askingAgain: () => askingAgain() && !terminal.active() && form.part() > 0,
    stopAsking: () => setAskingAgain(false),

    takeStep(): void {
      const next = step();
      if (!next?.ready || busy()) return;
      // What was taken before comes first, under its own id.
      const take = payLost(orderId) ?? next.run;
      take();
    },

    /** For the panels that take a payment by themselves. */
    onPanelPaid(amount: number, dueBefore: number): void {
      form.pickTip(0);
      void complete(amount, dueBefore);
    },
    /** A voucher has taken all that was due off the order. */
    onDiscounted: () => isPaidOff(order()) && onPaid(),
  };
}

/** The dialog follows any active sale of its order, but acts on the outcome only of one that it started itself. */
function createTerminal(orderId: string, form: PayForm, complete: (amount: number, due: number) => unknown) {
  const [reference, setReference] = createSignal<string>();
  const active = () => cardSales.active(orderId);
  let startedHere = false;

  cardSales.tell(orderId, (sale, { due }) => {
    setReference(sale.reference);
    if (!startedHere || sale.state !== "approved" || unrecordedCard(orderId)) return;
    // It may never have been listed as asked for, and the next guest gives no tip of this one's.
    form.pickTip(0);
    void complete(sale.amount, due);
  });

  const activeReference = createMemo(() => active()?.reference);
  createEffect(() => activeReference() && form.setMethod("card"));

  return {
    linked: terminalLinked,
    active,
    followed: () =>
      active() ?? cardTransactions(orderId, "sale").find((sale) => sale.reference === reference()),
    /** From the press until the transaction is listed. */
    starting: () => cardSales.busy(orderId),
    unanswered: () => cardSales.unanswered(orderId),
    /** The id under which the agent that was asked would book the charge: its slip, recorded here, counts once with it. */
    paymentId: () => (cardSales.unanswered(orderId) ? cardSales.of(orderId)?.id : undefined),
    /** What the card may have been charged, without the order showing it. */
    asked: () => unrecordedCard(orderId)?.amount ?? cardSales.of(orderId)?.args.amount,
    /** The order may show the payment before the terminal's list does. */
    hasPaid: () =>
      orderById(orderId)?.payments.some(({ payment_id }) => payment_id === cardSales.of(orderId)?.id),
    start(): Promise<unknown> {
      startedHere = true;
      return cardSales.start({ order_id: orderId, ...form.share() });
    },
  };
}
