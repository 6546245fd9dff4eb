// The commands that move money, were sent, and are not yet known to have worked: one for each subject, which
// is the order or, without one, the account. Sent again, an attempt carries the same id, so the agent finds
// its first effect instead of making a second.
import { createSignal, untrack } from "solid-js";
import { type ArgsOf, isRecord, ulid } from "#core";
import { CommandRefusal } from "#frame/agent/agent-command.ts";
import { practising } from "#frame/agent/agent-store.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { tabStorage } from "#frame/page/web-storage.ts";
import { toast } from "#ui/toasts.tsx";
import { awaitPayment } from "./awaited-payments.ts";

interface Attempt<Facts> {
  id: string;
  /** After "unanswered", nobody knows whether the agent ran it. */
  state: "sent" | "unanswered" | "refused";
  /** What the sender wants to know of the moment when it was last sent. */
  facts: Facts;
}

export type MoneyCommand =
  | "addPayment"
  | "startCardPayment"
  | "refundPayment"
  | "redeemVoucher"
  | "chargeAccount"
  | "receiveOnAccount";

/** These put a payment with the attempt's id on the order. */
const recordingPayment: readonly MoneyCommand[] = ["addPayment", "redeemVoucher", "chargeAccount"];

export interface SendOptions<Name extends MoneyCommand>
  extends Pick<RunOptions<Name>, "timeoutMs" | "question"> {
  /** One that the agent has given, in place of the attempt's own. */
  id?: string;
}

export type Attempts<Name extends MoneyCommand, Facts> = ReturnType<typeof createAttempts<Name, Facts>>;

type FactsCheck<Facts> = (stored: unknown) => stored is Facts;

export const noFacts: FactsCheck<undefined> = (stored) => stored === undefined;

function subjectOf(args: { order_id: string } | { account_id: string }): string {
  return "order_id" in args ? args.order_id : args.account_id;
}

/** After a reload, the answers that were pending will never arrive. */
function leftByLastPage<Facts>(stored: unknown, areFacts: FactsCheck<Facts>): Map<string, Attempt<Facts>> {
  const attempts = new Map<string, Attempt<Facts>>();
  for (const [subject, attempt] of Object.entries(isRecord(stored) ? stored : {})) {
    if (isRecord(attempt) && typeof attempt.id === "string" && areFacts(attempt.facts)) {
      attempts.set(subject, { id: attempt.id, state: "unanswered", facts: attempt.facts });
    }
  }
  return attempts;
}

/** Made at module level and kept with the tab: attempts outlive both their dialog and a reload. */
export function createAttempts<Name extends MoneyCommand, Facts>(
  command: Name,
  areFacts: FactsCheck<Facts>,
  idField: "payment_id" | "refund_id" | "redemption_id" | "posting_id" = "payment_id",
) {
  const storageKey = `korvu.attempts.${command}.${idField}`;
  const [real, setReal] = createSignal(leftByLastPage(tabStorage.readJson(storageKey), areFacts));
  // An account has the same id in practice, where a payment must not settle a real one that is in doubt.
  const [practised, setPractised] = createSignal(new Map<string, Attempt<Facts>>());
  const open = () => (practising() ? practised() : real());

  function keep(attempts: Map<string, Attempt<Facts>>): void {
    if (untrack(practising)) {
      setPractised(attempts);
      return;
    }
    const inDoubt = [...attempts].filter(([, { state }]) => state !== "refused");
    tabStorage.writeJson(storageKey, Object.fromEntries(inDoubt));
    setReal(attempts);
  }

  const held = (subject: string) => untrack(open).get(subject);
  const hold = (subject: string, attempt: Attempt<Facts>) =>
    keep(new Map(untrack(open)).set(subject, attempt));

  function mark(subject: string, id: string, state: Attempt<Facts>["state"]): void {
    const attempt = held(subject);
    if (attempt?.id === id) hold(subject, { ...attempt, state });
  }

  return {
    of: (subject: string) => open().get(subject),

    /** Nothing when it failed, which has been shown. No manager is asked unless there is a `question`. */
    async send(args: ArgsOf<Name>, facts: Facts, options: SendOptions<Name> = {}) {
      const subject = subjectOf(args);
      const { id = held(subject)?.id ?? ulid(), question = () => undefined, timeoutMs } = options;
      hold(subject, { id, state: "sent", facts });
      if (recordingPayment.includes(command)) awaitPayment(subject, id);
      function onFailure(text: string, failure: unknown): void {
        mark(subject, id, failure instanceof CommandRefusal ? "refused" : "unanswered");
        // One that is settled by now has not failed.
        if (held(subject)?.id === id) toast(text, "err");
      }
      const done = await run(command, Object.assign({}, args, { [idField]: id }), {
        timeoutMs,
        question,
        onFailure,
        onCancel: () => mark(subject, id, "refused"),
      });
      return done ? { id, result: done.result } : undefined;
    },

    /** It was answered, but what the answer promised has not come. */
    doubt: (subject: string, id: string) => mark(subject, id, "unanswered"),

    /** The agent refused. The next try keeps the id. */
    decline: (subject: string, id: string) => mark(subject, id, "refused"),

    /**
     * True for the first caller only: the agent's answer and the changed order both report success, in
     * either order.
     */
    settle(subject: string, id: string): boolean {
      if (held(subject)?.id !== id) return false;
      keep(new Map([...untrack(open)].filter(([key]) => key !== subject)));
      return true;
    },
  };
}
