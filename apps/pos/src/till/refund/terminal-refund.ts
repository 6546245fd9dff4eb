// A refund on the linked card terminal. The terminal may have paid out until it says otherwise, so the dialog
// follows any active refund of its order, also one that an earlier dialog started.
import { batch, createEffect, createMemo, createSignal, on } from "solid-js";
import { type ArgsOf, type CardTransaction, isCardActive, isCardUnrecorded, sumBy, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { createAttempts } from "../pay/attempts.ts";
import { listingMs } from "../pay/terminal-payment.ts";

/** Each remembers the references that were listed before it. */
const attempts = createAttempts("startCardPayment", (stored) => Array.isArray(stored), "refund_id");

export function createTerminalRefund(orderId: string, onRefunded: (amount: number) => void) {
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
    const { state, amount, message = "" } = refund;
    if (state === "approved" && !isCardUnrecorded(refund)) onRefunded(amount);
    if (state === "declined" || state === "cancelled" || state === "unknown") {
      toast(translate("Card refund {state}: {message}", { state, message }), "err");
    }
    if (!isCardActive(refund) && !isCardUnrecorded(refund)) setReference(undefined);
  }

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
