// The money that this screen has asked for, from the press until the state shows what became of it: a payment, a
// refund, a voucher, a card on the terminal. It is kept as the command that was sent, so it outlives its dialog, a lost
// answer, a killed app and a dead agent. Its outcome is told exactly once: to its dialog, if one is open, and in a toast.
import { batch, createEffect, onCleanup, untrack } from "solid-js";
import { type ArgsOf, dotted, isCardInProgress, isFinished, isOneOf, isRecord, type ResultOf } from "#core";
import { createAgentRecord } from "#frame/agent/agent-record.ts";
import { agentStore, orderById } from "#frame/agent/agent-store.ts";
import { currentOrderId } from "#frame/agent/current-order.ts";
import { aboutOrder } from "#frame/commands/about-order.ts";
import { setMoneyUse } from "#frame/interruptions/in-use.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import { createLasting } from "#ui/lasting.ts";
import { toast } from "#ui/toasts.tsx";
import { signInPending } from "../../staff/index.ts";
import { attemptStorage } from "./earlier-attempts.ts";

export interface Attempt<Args = ArgsOf<MoneyCommand>> {
  /** Sent along each time, so the agent finds its first effect instead of making a second. */
  id: string;
  /** After "unanswered", nobody knows whether the agent ran it. "started": it did, and the outcome is awaited. */
  state: "sent" | "unanswered" | "started" | "refused";
  /** As it was last sent. */
  args: Args;
  /** An agent had booked it, and died before the others heard of it. */
  isLost?: boolean;

  /** What the order owed when it was last sent. */
  due: number;
  /** Whose agent was asked; unknown where another screen has asked. */
  agent?: string;
  /** The card transactions that the order had by then. */
  listed: readonly string[];
}

export type MoneyCommand =
  | "addPayment"
  | "startCardPayment"
  | "refundPayment"
  | "redeemVoucher"
  | "chargeAccount"
  | "receiveOnAccount";

export interface Told {
  text: string;
  bad?: boolean;
  /** The change in it. */
  large?: string;
}

/** What becomes of money that no agent has heard of. */
export type UnheardMoney =
  /** It is sent again. */
  | "send"
  /** It waits until it can be booked as it was. */
  | "wait"
  /** Nobody can want it any more. Kept, it would be taken for money of the table's next round. */
  | "over";

/** One way in which money moves. */
export interface MoneyWay<Name extends MoneyCommand, Outcome, Args extends ArgsOf<Name> = ArgsOf<Name>> {
  command: Name;
  idField: "payment_id" | "refund_id" | "redemption_id" | "posting_id";
  /** How the state shows what became of it; nothing while it does not. */
  find(attempt: Attempt<Args>): Outcome | undefined;
  /** What its answer tells, beside what the state shows by then. Nothing, when that settles nothing. */
  answered?(result: ResultOf<Name>, found: Outcome | undefined, args: Args): Outcome | undefined;
  /** The answer tells more than the state does, so the state alone is only believed without one. */
  answerTells?: boolean;
  /** The answer only says that it has begun. This is then awaited, for the button to stay busy. */
  begun?(attempt: Attempt<Args>): unknown;
  /** When absent, all that no agent has heard of is sent. */
  unheard?(args: Args): UnheardMoney;

  /** For money that has changed hands before the agent hears of it. */
  handedOver?: boolean;
  /** Names money that has moved, for as long as it is not booked. It is sent again until it is, or refused in words. */
  unbookedText?(args: Args): string;
  /** Whether it is the same money, entered anew. Other money waits until this is booked, or would take its place. */
  isAgain?(args: Args, entered: Args): boolean;

  words(outcome: Outcome, args: Args): Told[];
  /** What follows it, whether or not a dialog is open. */
  follow?(outcome: Outcome, args: Args): unknown;
}

/** The orders that this screen has asked money for, whichever agent it was linked to then. */
export const askedOrders = createAgentRecord(keptStorage, "korvu.moneyAsked", () => true as const);

/** Fewer than have room for all their payments in such a record, which would forget one for each that it takes in. */
const recentOrders = 50;

/** The latest of them, for what remembers money that an agent may lose. */
export const recentlyAsked = (): string[] => [...askedOrders.entries().keys()].slice(-recentOrders);

/** What the money is about: the order or, without one, the account. */
export function subjectOf(args: ArgsOf<MoneyCommand>): string {
  return "order_id" in args ? args.order_id : args.account_id;
}

interface WayUnderWatch {
  all(): readonly Attempt[];
  unbookedText(subject: string): string | undefined;
}

const ways: WayUnderWatch[] = [];

/** Whether the agent that answers now has yet to tell what became of money: the command's answer, or the card. */
function moneyIsMoving(): boolean {
  const isSending = ways.some((way) => way.all().some(({ state }) => state === "sent"));
  return isSending || Boolean(agentStore.status?.card?.some(isCardInProgress));
}

function isUnsettled({ state, args }: Attempt): boolean {
  const subject = subjectOf(args);
  const order = orderById(subject);
  if (!order || isFinished(order)) return false;
  // What stayed without an answer is a question to whoever has the order in front, and is kept until then.
  return state === "started" || (state === "unanswered" && subject === currentOrderId());
}

/**
 * Whether this screen has asked for money and does not know yet what became of it. A card that the terminal still
 * asks for counts too: an app that was killed has forgotten that it asked.
 */
export const awaitsMoney = (): boolean => moneyIsMoving() || ways.some((way) => way.all().some(isUnsettled));
setMoneyUse({ isMoving: moneyIsMoving, isAwaited: awaitsMoney });

/** Money that has moved at this screen, and that the agent does not show. */
export function unbookedText(subject: string): string | undefined {
  return ways.map((way) => way.unbookedText(subject)).find(Boolean);
}

function howThingsStand(subject: string): Pick<Attempt, "due" | "agent" | "listed"> {
  const { status, device: agent } = agentStore;
  const cards = status?.card?.filter(({ order_id }) => order_id === subject) ?? [];
  return { due: orderById(subject)?.due ?? 0, agent, listed: cards.map(({ reference }) => reference) };
}

/** The attempts of one way, by their own ids. It follows them for as long as the page lives. */
export function createAttempts<Name extends MoneyCommand, Outcome, Args extends ArgsOf<Name>>(
  way: MoneyWay<Name, Outcome, Args>,
) {
  type Listener = (outcome: Outcome, attempt: Attempt<Args>) => void;

  const kept = createAgentRecord(attemptStorage, `korvu.attempts.${way.command}.${way.idField}`, readAttempt);
  function readAttempt(stored: unknown): Attempt<Args> | undefined {
    if (!isAttempt(stored)) return undefined;
    // After a reload, an answer that was pending will never arrive.
    return stored.state === "sent" ? { ...stored, state: "unanswered" } : stored;
  }
  /** The command itself is as this screen has sent it. */
  function isAttempt(stored: unknown): stored is Attempt<Args> {
    if (!isRecord(stored) || !isRecord(stored.args) || !Array.isArray(stored.listed)) return false;
    const isOpen = isOneOf(["sent", "unanswered", "started"], stored.state);
    return isOpen && typeof stored.id === "string" && typeof stored.due === "number";
  }

  const all = () => [...kept.entries().values()];
  const allOf = (subject: string) => all().filter(({ args }) => subjectOf(args) === subject);
  const held = (id: string) => untrack(() => kept.get(id));
  /** The latest that this screen has asked for. */
  const of = (subject: string) =>
    allOf(subject)
      .filter(({ isLost }) => !isLost)
      .slice(-1)[0];

  function keep(id: string, args: Args, known: Pick<Attempt, "state"> & Partial<Attempt>): Attempt<Args> {
    const subject = subjectOf(args);
    const attempt: Attempt<Args> = { ...howThingsStand(subject), ...known, id, args };
    kept.set(id, attempt);
    if ("order_id" in args) askedOrders.set(subject, true);
    return attempt;
  }

  /** The open dialogs, the latest last. */
  const dialogs = new Set<{ subject: string; listener: Listener }>();

  /** Names it if it has moved for certain: it was handed over, or an agent had booked it. */
  function moved({ args, isLost }: Attempt<Args>): string | undefined {
    return way.handedOver || isLost ? way.unbookedText?.(args) : undefined;
  }
  /** Names it if it has moved and is in no books. */
  const unbooked = (attempt: Attempt<Args>) => (attempt.state === "unanswered" ? moved(attempt) : undefined);

  /** The agent's answer and the state both report success, in either order. Only the first counts. */
  function conclude(id: string, outcome: Outcome): void {
    const attempt = held(id);
    if (!attempt) return;
    const { args, state, isLost } = attempt;
    const subject = subjectOf(args);
    batch(() => {
      kept.delete(id);
      // It was told when it was first booked. Only whoever presses for it hears of it again.
      if (isLost && state !== "sent") return;
      for (const { text, bad, large } of way.words(outcome, args)) {
        toast(aboutOrder(subject, text), bad ? "err" : undefined, { large });
      }
      way.follow?.(outcome, args);
      const open = [...dialogs].filter((dialog) => dialog.subject === subject);
      open.pop()?.listener(outcome, attempt);
    });
  }

  /** Money that has moved is then in no books, which somebody must know. */
  function giveUp(attempt: Attempt<Args>, refusal?: string): void {
    kept.delete(attempt.id);
    const text = moved(attempt);
    if (text) toast(aboutOrder(subjectOf(attempt.args), dotted(text, refusal)), "err");
  }

  function look(attempt: Attempt<Args>): void {
    const { id, state, args } = attempt;
    if (state === "refused" || (state === "sent" && way.answerTells)) return;
    const outcome = way.find(attempt);
    if (outcome) untrack(() => conclude(id, outcome));
    // At start-up the attempts are there before the state is, and before anybody who could be told.
    else if (!agentStore.state || signInPending()) return;
    else if (state === "unanswered" && way.unheard?.(args) === "over") untrack(() => giveUp(attempt));
  }
  createLasting(() => createEffect(() => all().forEach(look)));

  ways.push({ all, unbookedText: (subject) => allOf(subject).map(unbooked).find(Boolean) });

  return {
    get: kept.get,
    forget: kept.delete,
    conclude,
    giveUp,
    unbooked,
    allUnbooked: () => all().filter(unbooked),

    begin: (id: string, args: Args) => keep(id, args, { state: "sent", isLost: held(id)?.isLost }),

    /** Follows what another screen has begun, as if this one had, unless it has something of its own under way. */
    adopt(id: string, args: Args): void {
      const subject = subjectOf(args);
      if ((of(subject)?.state ?? "refused") !== "refused") return;
      const listed = howThingsStand(subject).listed.filter((reference) => reference !== id);
      keep(id, args, { state: "started", agent: undefined, listed });
    },

    /** What an agent has taken along is an attempt that was never answered. False while it is being sent. */
    recover(id: string, args: Args): boolean {
      if (kept.get(id)?.state === "sent") return false;
      untrack(() => keep(id, args, { state: "unanswered", isLost: true }));
      return true;
    },

    /** Another attempt takes its place: this one is given up. */
    drop(subject: string): void {
      const attempt = untrack(() => of(subject));
      if (attempt) kept.delete(attempt.id);
    },

    /** Gives it as it is from now on; nothing, when its outcome is known. */
    mark(id: string, state: Attempt["state"]): Attempt<Args> | undefined {
      const attempt = held(id);
      if (attempt) kept.set(id, { ...attempt, state });
      return held(id);
    },

    of,
    /** One that an agent has lost, until another has booked it. */
    lost: (subject: string) => allOf(subject).find(({ isLost }) => isLost),
    busy: (subject: string) => allOf(subject).some(({ state }) => state === "sent"),

    /** For the life of the calling dialog, which goes on from each outcome. Of several, only the latest does. */
    tell(subject: string, listener: Listener): void {
      const dialog = { subject, listener };
      dialogs.add(dialog);
      onCleanup(() => dialogs.delete(dialog));
    },
  };
}
