// Delivery platforms' orders: those that wait for a person's yes or no, and those that are taken at once.
import { roundedArg, textArg } from "../../commands/arguments.ts";
import { CommandError } from "../../commands/command-error.ts";
import type { CommandArgs } from "../../commands/context.ts";
import { translate } from "../../i18n/translate.ts";
import type { AggregatorOffer } from "../../protocol/agent-status.ts";
import {
  type OfferTimes,
  offerExpiry,
  rejectReasonText,
  usualPrepMinutes,
} from "../../sales/outside-orders/platform-offers.ts";
import { nonEmpty } from "../../values/collections.ts";
import { failureText } from "../../values/failures.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { isRecord, omitAbsent } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import type { HeadOffice, OfferAnswer } from "../head-office.ts";
import { isTill, type PageAgent } from "../page-agent.ts";
import { runCommand } from "../run-command.ts";
import { callerOf } from "../sessions.ts";
import { Pending, type PendingStorage } from "./pending.ts";

/**
 * Added to the expiry of offers and of given answers alike. An offer that expires at 60000 is
 * still held at 65000 and gone at 65001.
 */
const graceMs = 5000;

/** As head office sends it, with its own clock's times. */
export type IncomingOffer = Omit<AggregatorOffer, "expires_at"> & OfferTimes;

/**
 * One entry per offer key. It stays here after it was answered, hidden by the entry in `answers`,
 * until it is closed or expires.
 */
interface HeldOffer {
  offer: AggregatorOffer & { received_at: number };
  /** The arguments of `ingestAggregatorOrder`. */
  intent: CommandArgs;
  /** While its order is being recorded, nobody may answer it otherwise. */
  accepting?: boolean;
}

/** Kept until the offer is closed or over: were it lost, the kitchen would cook an order that lapses. */
interface GivenAnswer {
  answer: OfferAnswer;
  /**
   * Copied from the offer, because after a restart the answer may be there without its offer and
   * must still lapse.
   */
  expires_at: number;
}

/**
 * Guards what is read back from storage. It looks at the outer shape alone: the fields inside
 * `answer` are not checked.
 */
function isGivenAnswer(value: unknown): value is GivenAnswer {
  return isRecord(value) && isRecord(value.answer) && isFiniteNumber(value.expires_at);
}

interface OfferTable extends AgentTable {
  offered(offer: IncomingOffer, intent: CommandArgs): void;
  closed(key: string): void;
  /** An order that needs nobody's yes. Head office is told whether it was recorded. */
  ordered(key: string, intent: CommandArgs): Promise<void>;
  /** Sends again the answers that head office may not have got. */
  reconnected(): void;
}

export function offerTable(agent: PageAgent, headOffice: HeadOffice, storage?: PendingStorage): OfferTable {
  const held = new Map<string, HeldOffer>();
  const answers = new Pending(storage, "offer_answers", isGivenAnswer);

  // There is no timer: whoever reads the offers or repeats the answers calls this first. Deleting
  // while looping is fine, as a Map allows it and answers.entries() is a copy.
  function dropExpired(): void {
    const oldest = agent.now() - graceMs;
    for (const [key, { offer }] of held) if (offer.expires_at < oldest) held.delete(key);
    for (const [key, { expires_at }] of answers.entries()) if (expires_at < oldest) answers.delete(key);
  }

  function unanswered(): HeldOffer[] {
    dropExpired();
    return [...held.values()].filter(({ offer }) => !answers.get(offer.key));
  }

  // Gives the entry only if it may be answered now. It awaits nothing, so a caller that marks the
  // entry straight away leaves no gap for a second press.
  function waitingOffer(args: CommandArgs): HeldOffer {
    const entry = unanswered().find(({ offer }) => offer.key === args.key);
    if (!entry || entry.accepting) {
      throw new CommandError(
        translate("This order is no longer waiting: it was answered on another till, withdrawn or timed out"),
      );
    }
    // Checked before anything is recorded: an order accepted while the link is down would be
    // cooked although the platform had heard nothing.
    if (!headOffice.connected()) {
      throw new CommandError(translate("Not connected to the cloud: try again when the till is back online"));
    }
    return entry;
  }

  async function answer({ offer }: HeldOffer, given: OfferAnswer): Promise<void> {
    const kept = { answer: omitAbsent(given), expires_at: offer.expires_at };
    // The answer counts from this call on, before it is stored, so the offer is no longer listed
    // when statusChanged runs. Sending does not wait for the storage either, but the caller does.
    const stored = answers.set(offer.key, kept);
    headOffice.answerOffer(kept.answer);
    agent.statusChanged?.();
    await stored;
  }

  // Serves both ways in: an accepted offer names the staff member, an order taken at once has
  // none.
  function ingest(intent: CommandArgs, staff?: string) {
    return runCommand(agent, { name: "ingestAggregatorOrder", args: intent, staff, origin: "agent" });
  }

  return {
    handlers: {
      async acceptAggOffer(args) {
        const entry = waitingOffer(args);
        // At least one minute, so 0.4 becomes 1. The usual time applies only when none was given.
        const prep_min = Math.max(1, roundedArg(args, "prep_min") ?? usualPrepMinutes);
        // Set before the first await, so a reject or a second accept that comes while the order is
        // being recorded is refused.
        entry.accepting = true;
        try {
          const { order_id } = await ingest(entry.intent, callerOf(agent, args).staff);
          await answer(entry, { key: entry.offer.key, ok: true, prep_min, order_id });
          return omitAbsent({ ok: true, order_id });
        } finally {
          // After a failed recording the offer can be answered again. After a success the given
          // answer keeps it hidden.
          entry.accepting = false;
        }
      },
      async rejectAggOffer(args) {
        const entry = waitingOffer(args);
        const error = rejectReasonText(args.reason, textArg(args, "text"));
        // Nothing is recorded on the till for a refusal: the answer to head office is all there
        // is.
        await answer(entry, { key: entry.offer.key, ok: false, decline: true, error });
        return { ok: true };
      },
    },

    status() {
      const waiting = unanswered().map(({ offer }) => offer);
      // Oldest first. The sort works on the new array that map made, so the held entries keep
      // their order.
      return { offers: nonEmpty(waiting.sort((a, b) => a.received_at - b.received_at)) };
    },

    offered(incoming, intent) {
      if (!isTill(agent) || !incoming.key) return;
      // An offer can be sent again under the same key. The earlier one is passed to offerExpiry
      // along with the new one and this till's clock.
      const earlier = held.get(incoming.key);
      const copy = { offer: offerExpiry(incoming, earlier?.offer, agent.now()), intent };
      // Changed in place: an accept that is under way holds the entry.
      held.set(incoming.key, Object.assign(earlier ?? {}, copy));
      const given = answers.get(incoming.key);
      // Head office offers it again although it was answered, perhaps before a restart, so the
      // same answer is repeated and kept under the new expiry.
      if (given) void answer(copy, given.answer);
      else if (!earlier) agent.statusChanged?.();
    },

    closed(key) {
      answers.delete(key);
      // The answer is dropped even when the offer itself is no longer held, but the screen is told
      // only if something left the list.
      if (held.delete(key)) agent.statusChanged?.();
    },

    async ordered(key, intent) {
      if (!isTill(agent)) return;
      // A failed recording becomes an answer with ok false instead of a rejection. This answer is
      // not kept, so reconnected() does not repeat it.
      const given = await ingest(intent).then(
        ({ order_id }): OfferAnswer => omitAbsent({ key, ok: true, order_id }),
        (failure): OfferAnswer => ({ key, ok: false, error: failureText(failure) }),
      );
      headOffice.answerOffer(given);
    },

    reconnected() {
      // Lapsed answers go first, so that they are not sent again.
      dropExpired();
      for (const [, given] of answers.entries()) headOffice.answerOffer(given.answer);
    },
  };
}
