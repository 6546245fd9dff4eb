// The money that this screen has asked for, from the press until the state shows what became of it: a payment,
// a refund, a voucher, a card on the terminal. An attempt outlives its dialog, a lost answer and a killed app, and its
// outcome is told exactly once: to its dialog, if one is open, and in a toast.
//
// Sent again, an attempt carries the same id, so the agent finds its first effect instead of making a second.
import { batch, createEffect, onCleanup, untrack } from "solid-js";
import {
  type ArgsOf,
  dotted,
  failureText,
  isApprovalForgotten,
  isCardInProgress,
  isFinished,
  isOneOf,
  isRecord,
  type ResultOf,
  ulid,
} from "#core";
import { agentCommand, CommandRefusal, isRefusal } from "#frame/agent/agent-command.ts";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { currentOrderId } from "#frame/agent/current-order.ts";
import { currentAgentLink, linkStatus } from "#frame/agent/link-state.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { askFloat, needsFloat } from "#frame/commands/ask-float.ts";
import { type RunOptions, run } from "#frame/commands/run.ts";
import { setMoneyUse } from "#frame/interruptions/in-use.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { signInPending } from "../../staff/index.ts";
import { keepSending } from "./keep-sending.ts";

export interface Attempt<Facts> {
  id: string;
  /** After "unanswered", nobody knows whether the agent ran it. "started": it did, and the outcome is awaited. */
  state: "sent" | "unanswered" | "started" | "refused";
  /** What its sender wants to know of the moment when it was last sent. */
  facts: Facts;
}

export type MoneyCommand =
  | "addPayment"
  | "startCardPayment"
  | "refundPayment"
  | "redeemVoucher"
  | "chargeAccount"
  | "receiveOnAccount";

interface Moved {
  amount: number;
  method: string;
}

export interface Told {
  text: string;
  bad?: boolean;
  /** The change in it. */
  large?: string;
}

/** One way in which money moves. `subject` is the order or, without one, the account. */
export interface MoneyWay<Name extends MoneyCommand, Facts, Outcome> {
  command: Name;
  idField: "payment_id" | "refund_id" | "redemption_id" | "posting_id";
  areFacts: (stored: unknown) => stored is Facts;
  /** How the state shows what became of it; nothing while it does not. */
  find(subject: string, attempt: Attempt<Facts>): Outcome | undefined;
  /**
   * Whether what nobody has heard of cannot be wanted any more. Kept for longer, it would come back with the table's
   * next round, and its id would pass for that of new money.
   */
  isOver?(subject: string, facts: Facts): boolean;
  /**
   * For money that has changed hands before the agent hears of it: it is sent again until it is booked, or refused in
   * words.
   */
  handedOver?: {
    /** Nothing while the agent cannot book it as it was. */
    args(subject: string, facts: Facts): ArgsOf<Name> | undefined;
    /** Names it, for as long as it is not booked. */
    text(facts: Facts): string;
    /** Whether it is the same money, entered anew. Other money waits until this is booked, or would take its place. */
    isAgain?(facts: Facts, entered: Facts): boolean;
  };
  /** Its answer tells more than the state does, so the state alone is only believed without one. */
  answerTells?: boolean;
  /** The answer only says that it has begun. This is then awaited, for the button to stay busy. */
  begun?(subject: string, attempt: Attempt<Facts>): unknown;
  words(outcome: Outcome, facts: Facts, subject: string): Told[];
  /** What follows it, whether or not a dialog is open. */
  follow?(outcome: Outcome, subject: string): unknown;
}

export interface SendOptions<Name extends MoneyCommand>
  extends Pick<RunOptions<Name>, "timeoutMs" | "question" | "allowed"> {
  /** One that the agent has given, in place of the attempt's own. */
  id?: string;
}

/** How long the state may take to show what the agent has answered. */
const shownMs = 3000;
/** How long the status may take to list a transaction that the agent has started. */
const begunMs = 10_000;

/** The orders that this screen has asked money for, whichever agent it was linked to then. */
export const askedOrders = createAgentRecord(keptStorage, "korvu.moneyAsked", () => true as const);

/** Fewer than have room for all their payments in such a record, which would forget one for each that it takes in. */
const recentOrders = 50;

/** The latest of them, for what remembers money that an agent may lose. */
export const recentlyAsked = (): string[] => [...askedOrders.entries().keys()].slice(-recentOrders);

interface WayUnderWatch extends Record<"isSending" | "isUnsettled", () => boolean> {
  unbooked(subject: string): string | undefined;
}

const ways: WayUnderWatch[] = [];

/** Whether the agent that answers now has yet to tell what became of money: the command's answer, or the card. */
function moneyIsMoving(): boolean {
  return ways.some((way) => way.isSending()) || Boolean(agentStore.status?.card?.some(isCardInProgress));
}

/**
 * Whether this screen has asked for money and does not know yet what became of it. A card that the terminal still
 * asks for counts too: an app that was killed has forgotten that it asked.
 */
export const awaitsMoney = (): boolean => moneyIsMoving() || ways.some((way) => way.isUnsettled());
setMoneyUse({ isMoving: moneyIsMoving, isAwaited: awaitsMoney });

/** Money that has changed hands at this screen, and that nobody else has heard of. */
export function unbookedText(subject: string): string | undefined {
  return ways.map((way) => way.unbooked(subject)).find(Boolean);
}

export function isSameMoney(a: Moved, b: Moved): boolean {
  return a.amount === b.amount && a.method === b.method;
}

function subjectOf(args: { order_id: string } | { account_id: string }): string {
  return "order_id" in args ? args.order_id : args.account_id;
}

/** Cash that moves now would be in no drawer's books: it belongs to the shift that has yet to begin. */
function lacksShift(args: ArgsOf<MoneyCommand>): boolean {
  return "method" in args && args.method === "cash" && needsFloat();
}

/** Made at module level: it follows its attempts for as long as the page lives. */
export function createMoneyWay<Name extends MoneyCommand, Facts, Outcome>(
  way: MoneyWay<Name, Facts, Outcome>,
) {
  type Listener = (outcome: Outcome, facts: Facts) => void;
  const { command, idField } = way;
  const attempts = createAgentRecord(keptStorage, `korvu.attempts.${command}.${idField}`, readAttempt);
  function readAttempt(stored: unknown): Attempt<Facts> | undefined {
    if (!isRecord(stored) || typeof stored.id !== "string" || !way.areFacts(stored.facts)) return undefined;
    if (!isOneOf(["sent", "unanswered", "started"], stored.state)) return undefined;
    // After a reload, an answer that was pending will never arrive.
    const state = stored.state === "started" ? stored.state : "unanswered";
    return { id: stored.id, state, facts: stored.facts };
  }

  /** By subject: the open dialogs, the latest last. */
  const dialogs = new Map<string, Listener[]>();
  const held = (subject: string): Attempt<Facts> | undefined => untrack(() => attempts.get(subject));

  function mark(subject: string, id: string, state: Attempt<Facts>["state"]): void {
    const attempt = held(subject);
    if (attempt?.id === id) attempts.set(subject, { ...attempt, state });
  }

  /** The agent's answer and the state both report success, in either order. Only the first counts. */
  function conclude(subject: string, id: string, outcome: Outcome): void {
    const attempt = held(subject);
    if (attempt?.id !== id) return;
    batch(() => {
      attempts.delete(subject);
      for (const { text, bad, large } of way.words(outcome, attempt.facts, subject)) {
        toast(aboutOrder(subject, text), bad ? "err" : undefined, { large });
      }
      way.follow?.(outcome, subject);
      dialogs.get(subject)?.slice(-1)[0]?.(outcome, attempt.facts);
    });
  }

  function look(subject: string, attempt: Attempt<Facts>): void {
    if (attempt.state === "refused" || (attempt.state === "sent" && way.answerTells)) return;
    const outcome = way.find(subject, attempt);
    if (outcome) untrack(() => conclude(subject, attempt.id, outcome));
    // At start-up the attempts are there before the state is, and before anybody who could be told.
    else if (!agentStore.state || signInPending()) return;
    else if (attempt.state === "unanswered" && way.isOver?.(subject, attempt.facts))
      untrack(() => giveUp(subject, attempt));
  }

  /** Money that has changed hands is then in no books, which somebody must know. */
  function giveUp(subject: string, { facts }: Attempt<Facts>, refusal?: string): void {
    attempts.delete(subject);
    const text = way.handedOver?.text(facts);
    if (text) toast(aboutOrder(subject, dotted(text, refusal)), "err");
  }

  createLasting(() =>
    createEffect(() => {
      for (const [subject, attempt] of attempts.entries()) look(subject, attempt);
    }),
  );

  type Sent = [subject: string, attempt: Attempt<Facts>];

  function argsAgain([subject, { state, facts }]: Sent): ArgsOf<Name> | undefined {
    const args = state === "unanswered" ? way.handedOver?.args(subject, facts) : undefined;
    return args && !lacksShift(args) ? args : undefined;
  }

  function unbooked(): [id: string, Sent][] {
    return [...attempts.entries()].filter(argsAgain).map((sent) => [sent[1].id, sent]);
  }

  async function sendAgain(sent: Sent): Promise<boolean> {
    const [subject, attempt] = sent;
    // Of a lost answer, the state is about to tell, and of what a colleague has done to the bill meanwhile.
    if (await until(() => attempts.get(subject) !== attempt)) return true;
    const args = untrack(() => argsAgain(sent));
    if (!args) return true;
    const link = currentAgentLink();
    let refusal: string | undefined;
    try {
      await agentCommand(command, Object.assign({}, args, { [idField]: attempt.id }));
      await until(() => attempts.get(subject) !== attempt, shownMs);
    } catch (failure) {
      refusal = failureText(failure);
      // Only whoever is there can fetch a manager again.
      if (!isRefusal(failure) || isApprovalForgotten(refusal)) return false;
    }
    // Once the state shows it, `look` has concluded it.
    if (held(subject) !== attempt || currentAgentLink() !== link) return true;
    if (refusal) giveUp(subject, attempt, refusal);
    // Booked before, on a day that the state no longer shows.
    else attempts.delete(subject);
    return true;
  }
  if (way.handedOver) keepSending(unbooked, sendAgain);

  ways.push({
    unbooked(subject) {
      const attempt = attempts.get(subject);
      return attempt?.state === "unanswered" ? way.handedOver?.text(attempt.facts) : undefined;
    },
    isSending: () => [...attempts.entries().values()].some(({ state }) => state === "sent"),
    isUnsettled: () =>
      [...attempts.entries()].some(([subject, { state }]) => {
        const order = orderById(subject);
        if (!order || isFinished(order)) return false;
        // What stayed without an answer is a question to whoever has the order in front, and is kept until then.
        return state === "started" || (state === "unanswered" && subject === currentOrderId());
      }),
  });

  return {
    of: (subject: string) => attempts.get(subject),
    busy: (subject: string) => attempts.get(subject)?.state === "sent",

    /** For the life of the calling dialog, which goes on from each outcome. Of several, only the latest does. */
    tell(subject: string, listener: Listener): void {
      const open = dialogs.get(subject) ?? [];
      dialogs.set(subject, [...open, listener]);
      onCleanup(() =>
        dialogs.set(
          subject,
          (dialogs.get(subject) ?? []).filter((each) => each !== listener),
        ),
      );
    },

    /** Follows what another screen has begun, as if this one had, unless it has something of its own under way. */
    adopt(subject: string, id: string, facts: Facts): void {
      if ((attempts.get(subject)?.state ?? "refused") !== "refused") return;
      attempts.set(subject, { id, state: "started", facts });
      askedOrders.set(subject, true);
    },

    /** Another attempt takes its place: this one is given up. */
    drop: (subject: string) => attempts.delete(subject),

    /**
     * `expected` serves while the state lags; it gives nothing for an answer that settles nothing. No manager is
     * asked unless there is a `question`.
     */
    async send(
      args: ArgsOf<Name>,
      facts: Facts,
      expected?: (result: ResultOf<Name>, found: Outcome | undefined) => Outcome | undefined,
      options: SendOptions<Name> = {},
    ): Promise<void> {
      if (untrack(() => lacksShift(args)) && !(await askFloat())) return;
      const subject = subjectOf(args);
      const before = held(subject);
      if (before?.state === "unanswered" && way.handedOver?.isAgain?.(before.facts, facts) === false) {
        return toast(aboutOrder(subject, way.handedOver.text(before.facts)), "err");
      }
      const { id = before?.id ?? ulid(), question = () => undefined, timeoutMs, allowed } = options;
      const attempt: Attempt<Facts> = { id, state: "sent", facts };
      const link = currentAgentLink();
      attempts.set(subject, attempt);
      if ("order_id" in args) askedOrders.set(subject, true);

      const done = await run(command, Object.assign({}, args, { [idField]: id }), {
        timeoutMs,
        question,
        allowed,
        async onFailure(text, failure) {
          const isRefused = failure instanceof CommandRefusal;
          mark(subject, id, isRefused ? "refused" : "unanswered");
          const failed = held(subject);
          // One that the state shows, now or in a moment, has not failed.
          if (!isRefused && linkStatus() === "open")
            await until(() => attempts.get(subject) !== failed, shownMs);
          if (failed?.id !== id || held(subject) !== failed) return;
          const unbooked = isRefused ? undefined : way.handedOver?.text(facts);
          const stands = unbooked ? () => attempts.get(subject) === failed : undefined;
          toast(aboutOrder(subject, unbooked ?? text), "err", { stands });
        },
        onCancel: () => mark(subject, id, "refused"),
      });
      if (!done) return;
      if (way.begun) {
        const isBegun = await until(() => held(subject)?.id !== id || way.begun?.(subject, attempt), begunMs);
        return mark(subject, id, isBegun ? "started" : "unanswered");
      }
      // The state knows better than the form: the agent may have kept an earlier try, or capped the amount.
      await until(() => way.find(subject, attempt), shownMs);
      const found = way.find(subject, attempt);
      // The agent that answered is gone, and the next one has not heard of it.
      if (!found && currentAgentLink() !== link) return mark(subject, id, "unanswered");
      const outcome = expected ? expected(done.result, found) : found;
      if (outcome) conclude(subject, id, outcome);
      else mark(subject, id, "refused");
    },
  };
}
