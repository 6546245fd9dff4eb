// A refund on the linked card terminal. The terminal may have paid out until it says otherwise, so the dialog
// follows any active refund of its order, also one that an earlier dialog started.
import { batch, createEffect, createMemo, createSignal, on, onCleanup } from "solid-js";
import {
  type ArgsOf,
  type CardTransaction,
  dotted,
  isCardActive,
  isCardInProgress,
  isCardUnrecorded,
  minuteMs,
  sumBy,
  translate,
} from "#core";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { createAttempts } from "../pay/attempts.ts";
import { listingMs } from "../pay/terminal-payment.ts";

/** Each remembers the references that were listed before it. */
const attempts = createAttempts("startCardPayment", (stored) => Array.isArray(stored), "refund_id");

/** Far longer than a terminal waits for a card. */
const lateOutcomeMs = 10 * minuteMs;

/** By order: the dialog that was opened last, which alone tells the outcome. */
const latestDialog = new Map<string, symbol>();

export function unrecordedRefundText(amount: number): string {
  return translate("The card was refunded {R}, but the order does not show it. Keep the slip.", {
    R: formatMoneyPlain(amount),
  });
}

function refundFailureText({ state, message = "" }: CardTransaction): string {
  return translate("Card refund {state}: {message}", { state: codeWord(state), message });
}

export function createTerminalRefund(orderId: string, onRefunded: (amount: number) => void) {
  const dialog = Symbol();
  latestDialog.set(orderId, dialog);
  const attempt = () => attempts.of(orderId);
  const refunds = () =>
    agentStore.status?.card?.filter(({ kind, order_id }) => kind === "refund" && order_id === orderId) ?? [];
  const [reference, setReference] = createSignal<string>();
  const followed = () => refunds().find((refund) => refund.reference === reference());

  /** The refund that the open attempt has brought into the list, whether or not its answer came. */
  function listed() {
    const open = attempt();
    if (!open || open.state === "refused") return undefined;
    const refund = refunds().find(({ reference }) => !open.facts.includes(reference));
    return refund && { id: open.id, refund };
  }

  function actOn(refund: CardTransaction): void {
    const { state, amount } = refund;
    if (state === "approved" && !isCardUnrecorded(refund)) onRefunded(amount);
    if (state === "declined" || state === "cancelled" || state === "unknown") {
      toast(refundFailureText(refund), "err");
    }
    if (!isCardActive(refund) && !isCardUnrecorded(refund)) setReference(undefined);
  }

  /** A cashier who has gone on to the next customer would take silence for a refund that was paid. */
  async function tellAfterClosing(isOwn: (refund: CardTransaction) => boolean): Promise<void> {
    const ended = () => refunds().find((refund) => isOwn(refund) && !isCardInProgress(refund));
    await until(ended, lateOutcomeMs);
    const refund = ended();
    if (!refund || latestDialog.get(orderId) !== dialog) return;
    const unrecorded = isCardUnrecorded(refund);
    if (refund.state === "approved" && !unrecorded) return onRefunded(refund.amount);
    const order = translate("Order #{number}", { number: orderById(orderId)?.number });
    toast(dotted(order, unrecorded ? unrecordedRefundText(refund.amount) : refundFailureText(refund)), "err");
  }

  onCleanup(() => {
    const refund = followed();
    const open = attempt();
    if (refund && isCardInProgress(refund)) {
      void tellAfterClosing(({ reference }) => reference === refund.reference);
    } else if (open && open.state !== "refused") {
      void tellAfterClosing(({ reference }) => !open.facts.includes(reference));
    }
  });

  // One that ended while no dialog was open is no news: the order shows it.
  const listedEarlier = listed();
  if (listedEarlier) attempts.settle(orderId, listedEarlier.id);

  createEffect(() => {
    const found = listed();
    const refund = found?.refund ?? refunds().find(isCardActive);
    batch(() => {
      if (found) attempts.settle(orderId, found.id);
      if (refund && !followed()) setReference(refund.reference);
    });
  });

  const stage = createMemo(() => {
    const refund = followed();
    return refund && `${refund.reference} ${refund.state} ${isCardUnrecorded(refund)}`;
  });
  createEffect(
    on(stage, () => {
      const refund = followed();
      if (refund) actOn(refund);
    }),
  );

  return {
    linked: () => agentStore.status?.card !== undefined,
    followed,
    busy: () => attempt()?.state === "sent" || followed() !== undefined,
    unanswered: () => attempt()?.state === "unanswered",
    /** What the terminal has paid out although the order does not show it. */
    unrecorded: () => sumBy(refunds().filter(isCardUnrecorded), ({ amount }) => amount),

    async start(request: ArgsOf<"startCardPayment">): Promise<void> {
      const before = refunds().map(({ reference }) => reference);
      const answer = await attempts.send({ ...request, kind: "refund" }, before);
      if (!answer) return;
      // Settled here too, because the dialog and its effects may be gone by then.
      const isListed = () => refunds().some(({ reference }) => reference === answer.result.reference);
      if (await until(isListed, listingMs)) attempts.settle(orderId, answer.id);
      else attempts.doubt(orderId, answer.id);
    },
  };
}
