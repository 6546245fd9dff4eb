// The payments that were sent and are not yet known to have worked, one for each order. Sent again, an
// attempt carries the same id, so the agent finds its first effect instead of making a second.
import { createSignal, untrack } from "solid-js";
import { type ArgsOf, isRecord, ulid } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { run } from "#frame/commands/run.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";

export interface Attempt<Facts> {
  id: string;
  /** After "unanswered", nobody knows whether the agent ran it. */
  state: "sent" | "unanswered" | "refused";
  /** What the sender wants to know of the moment when it was last sent. */
  facts: Facts;
}

type FactsCheck<Facts> = (stored: unknown) => stored is Facts;

/** After a reload, the answers that were pending will never arrive. */
function leftByLastPage<Facts>(stored: unknown, areFacts: FactsCheck<Facts>): Map<string, Attempt<Facts>> {
  const attempts = new Map<string, Attempt<Facts>>();
  for (const [orderId, attempt] of Object.entries(isRecord(stored) ? stored : {})) {
    if (isRecord(attempt) && typeof attempt.id === "string" && areFacts(attempt.facts)) {
      attempts.set(orderId, { id: attempt.id, state: "unanswered", facts: attempt.facts });
    }
  }
  return attempts;
}

/** Made at module level and kept with the tab: attempts outlive both their dialog and a reload. */
export function createAttempts<Name extends "addPayment" | "startCardPayment", Facts>(
  command: Name,
  areFacts: FactsCheck<Facts>,
) {
  const storageKey = `korvu.attempts.${command}`;
  const [open, setOpen] = createSignal(leftByLastPage(tabStorage.readJson(storageKey), areFacts));

  function keep(attempts: Map<string, Attempt<Facts>>): void {
    const inDoubt = [...attempts].filter(([, { state }]) => state !== "refused");
    tabStorage.writeJson(storageKey, Object.fromEntries(inDoubt));
    setOpen(attempts);
  }

  const held = (orderId: string) => untrack(open).get(orderId);
  const hold = (orderId: string, attempt: Attempt<Facts>) =>
    keep(new Map(untrack(open)).set(orderId, attempt));

  return {
    of: (orderId: string) => open().get(orderId),

    /** Nothing when it failed, which has been shown. One that was settled meanwhile has not failed. */
    async send(args: ArgsOf<Name>, facts: Facts) {
      const { order_id: orderId } = args;
      const id = held(orderId)?.id ?? ulid();
      hold(orderId, { id, state: "sent", facts });
      function onFailure(text: string, failure: unknown): void {
        if (held(orderId)?.id !== id) return;
        hold(orderId, { id, state: failure instanceof CommandRefusal ? "refused" : "unanswered", facts });
        toast(text, "err");
      }
      // A payment never needs a manager, and must not be left "sent" while one is asked.
      const done = await run(command, Object.assign({}, args, { payment_id: id }), {
        onFailure,
        question: () => undefined,
      });
      return done ? { id, result: done.result } : undefined;
    },

    /** It was answered, but what the answer promised has not come. */
    doubt(orderId: string, id: string): void {
      const attempt = held(orderId);
      if (attempt?.id === id) hold(orderId, { ...attempt, state: "unanswered" });
    },

    /**
     * True for the first caller only: the agent's answer and the changed order both report success, in
     * either order.
     */
    settle(orderId: string, id: string): boolean {
      if (held(orderId)?.id !== id) return false;
      keep(new Map([...untrack(open)].filter(([key]) => key !== orderId)));
      return true;
    },
  };
}
