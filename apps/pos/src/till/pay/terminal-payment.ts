// A card payment on the linked terminal. The agent drives it and lists it in its status; the dialog follows
// any active sale of its order, but acts on the outcome only of one that it started itself.
import { batch, createEffect, createMemo, createSignal, untrack } from "solid-js";
import {
  activeCardSale,
  type CardTransaction,
  cardSalesOf,
  type DerivedOrder,
  isCardActive,
  isCardUnrecorded,
  isRecord,
  isWholeNumber,
  translate,
} from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { createAttempts } from "./attempts.ts";
import { awaitCard } from "./awaited-cards.ts";
import { cardFailureText } from "./card-words.ts";
import type { Completion } from "./completion.ts";
import type { PayForm } from "./pay-form.ts";

/** How long the status may take to list a transaction that the agent has started. */
export const listingMs = 10_000;

interface BeforeStart {
  due: number;
  paymentIds: readonly string[];
  references: readonly string[];
}

function isBeforeStart(value: unknown): value is BeforeStart {
  return (
    isRecord(value) && isWholeNumber(value.due) && [value.paymentIds, value.references].every(Array.isArray)
  );
}

const attempts = createAttempts("startCardPayment", isBeforeStart);

/** From the press until the terminal's last word, whether or not the pay dialog is still open. */
export function cardUnderWay(orderId: string): boolean {
  const starting = attempts.of(orderId)?.state === "sent";
  return starting || activeCardSale(agentStore.status?.card, orderId) !== undefined;
}

/** The order's latest sale, when it took the customer's money without paying the order. */
export function unrecordedCard(orderId: string): CardTransaction | undefined {
  return cardSalesOf(agentStore.status?.card, orderId).slice(-1).find(isCardUnrecorded);
}

export function unrecordedCardNotice(orderId: string): string | undefined {
  const sale = unrecordedCard(orderId);
  return sale && cardFailureText(sale);
}

export type TerminalPayment = ReturnType<typeof createTerminalPayment>;

export function createTerminalPayment(order: () => DerivedOrder, form: PayForm, completion: Completion) {
  const orderId = order().id;
  const attempt = () => attempts.of(orderId);
  const sales = () => cardSalesOf(agentStore.status?.card, orderId);
  const [started, setStarted] = createSignal<{ reference: string; before: BeforeStart }>();
  const own = () => sales().find(({ reference }) => reference === started()?.reference);
  const active = () => sales().find(isCardActive);
  let handled: string | undefined;

  /** The sale on the terminal, until its outcome is heard. After a failover it is not: the next agent does not list it. */
  const undecided = createMemo<{ reference: string; payments: number } | undefined>((last) => {
    const sale = active();
    if (sale) return { reference: sale.reference, payments: untrack(() => order().payments.length) };
    return sales().some(({ reference }) => reference === last?.reference) ? undefined : last;
  });
  const lostTrack = () => !active() && undecided()?.payments === order().payments.length;

  function follow(reference: string, before: BeforeStart): void {
    setStarted({ reference, before });
    form.pickTip(0);
  }

  /** The sale that the open attempt has brought into the list, whether or not its answer came. */
  function listed() {
    const open = attempt();
    if (!open || open.state === "refused") return undefined;
    const sale = sales().find(({ reference }) => !open.facts.references.includes(reference));
    return sale && { ...open, sale };
  }

  function actOn(sale: CardTransaction, before: BeforeStart): void {
    const { state, amount } = sale;
    if (state !== "approved") {
      toast(cardFailureText(sale), "err");
    } else if (!isCardUnrecorded(sale)) {
      toast(translate("Card approved {R}", { R: formatMoneyPlain(amount) }));
      const isShown = () =>
        order().payments.some(
          (paid) =>
            paid.method === "card" && paid.amount === amount && !before.paymentIds.includes(paid.payment_id),
        );
      void completion.complete({ amount, dueBefore: before.due || amount, isShown });
    }
  }

  // What an earlier dialog started is followed, but not taken for this one's own.
  const listedEarlier = listed();
  if (listedEarlier) attempts.settle(orderId, listedEarlier.id);

  createEffect(() => {
    const found = listed();
    if (!found) return;
    batch(() => {
      attempts.settle(orderId, found.id);
      follow(found.sale.reference, found.facts);
    });
  });

  createEffect(() => {
    const sale = own();
    const before = started()?.before;
    if (!sale || !before || isCardActive(sale) || sale.reference === handled) return;
    handled = sale.reference;
    untrack(() => actOn(sale, before));
  });

  createEffect(() => active() && form.setMethod("card"));

  return {
    linked: () => agentStore.status?.card !== undefined,
    active,
    followed: () => active() ?? own(),
    /** From the press until the transaction is listed. */
    starting: () => attempt()?.state === "sent",
    unanswered: () => attempt()?.state === "unanswered" || lostTrack(),
    unrecorded: () => unrecordedCard(orderId),

    async start(): Promise<void> {
      const before = {
        due: order().due,
        paymentIds: order().payments.map(({ payment_id }) => payment_id),
        references: sales().map(({ reference }) => reference),
      };
      awaitCard(orderId, before.references);
      const answer = await attempts.send({ order_id: orderId, ...form.share() }, before);
      if (!answer) return;
      const reference = isRecord(answer.result) ? answer.result.reference : undefined;
      if (typeof reference === "string") follow(reference, before);
      // Settled here too, because the dialog and its effects may be gone by then.
      const isListed = await until(() => sales().some((sale) => sale.reference === reference), listingMs);
      if (isListed) attempts.settle(orderId, answer.id);
      else attempts.doubt(orderId, answer.id);
    },
  };
}
