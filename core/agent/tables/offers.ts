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
} from "../../sales/outside-orders/platform-offers.ts";
import { nonEmpty } from "../../values/collections.ts";
import { failureText } from "../../values/failures.ts";
import { omitAbsent } from "../../values/records.ts";
import type { AgentTable } from "../agent-table.ts";
import type { HeadOffice, OfferAnswer } from "../head-office.ts";
import { isTill, type PageAgent } from "../page-agent.ts";
import { runCommand } from "../run-command.ts";
import { callerOf } from "../sessions.ts";

const graceMs = 5000;
const usualPrepMinutes = 20;

/** As head office sends it, with its own clock's times. */
export type IncomingOffer = Omit<AggregatorOffer, "expires_at"> & OfferTimes;

interface HeldOffer {
  offer: AggregatorOffer & { received_at: number };
  /** The arguments of `ingestAggregatorOrder`. */
  intent: CommandArgs;
  /** While its order is being recorded, nobody may answer it otherwise. */
  accepting?: boolean;
  /** Kept until head office closes the offer: were it lost, the kitchen would cook an order that lapses. */
  answer?: OfferAnswer;
}

export interface OfferTable extends AgentTable {
  offered(offer: IncomingOffer, intent: CommandArgs): void;
  closed(key: string): void;
  /** An order that needs nobody's yes. Head office is told whether it was recorded. */
  ordered(key: string, intent: CommandArgs): Promise<void>;
  /** Sends again the answers that head office may not have got. */
  reconnected(): void;
}

export function offerTable(agent: PageAgent, headOffice: HeadOffice): OfferTable {
  const held = new Map<string, HeldOffer>();

  function live(): HeldOffer[] {
    const oldest = agent.now() - graceMs;
    for (const [key, { offer }] of held) if (offer.expires_at < oldest) held.delete(key);
    return [...held.values()];
  }

  function waitingOffer(args: CommandArgs): HeldOffer {
    const entry = live().find(({ offer }) => offer.key === args.key);
    if (!entry || entry.answer || entry.accepting) {
      throw new CommandError(
        translate("This order is no longer waiting: it was answered on another till, withdrawn or timed out"),
      );
    }
    if (!headOffice.connected()) {
      throw new CommandError(translate("Not connected to the cloud: try again when the till is back online"));
    }
    return entry;
  }

  function answer(entry: HeldOffer, given: OfferAnswer): void {
    entry.answer = omitAbsent(given);
    headOffice.answerOffer(entry.answer);
    agent.statusChanged?.();
  }

  function ingest(intent: CommandArgs, staff?: string) {
    return runCommand(agent, { name: "ingestAggregatorOrder", args: intent, staff, origin: "agent" });
  }

  return {
    handlers: {
      async acceptAggOffer(args) {
        const entry = waitingOffer(args);
        const prep_min = Math.max(1, roundedArg(args, "prep_min") ?? usualPrepMinutes);
        entry.accepting = true;
        try {
          const { order_id } = await ingest(entry.intent, callerOf(agent, args).staff);
          answer(entry, { key: entry.offer.key, ok: true, prep_min, order_id });
          return omitAbsent({ ok: true, order_id });
        } finally {
          entry.accepting = false;
        }
      },
      rejectAggOffer(args) {
        const entry = waitingOffer(args);
        const error = rejectReasonText(args.reason, textArg(args, "text"));
        answer(entry, { key: entry.offer.key, ok: false, decline: true, error });
        return { ok: true };
      },
    },

    status() {
      const waiting = live().flatMap((entry) => (entry.answer ? [] : [entry.offer]));
      return { offers: nonEmpty(waiting.sort((a, b) => a.received_at - b.received_at)) };
    },

    offered(incoming, intent) {
      if (!isTill(agent) || !incoming.key) return;
      const earlier = held.get(incoming.key);
      const copy = { offer: offerExpiry(incoming, earlier?.offer, agent.now()), intent };
      // Changed in place: an accept that is under way holds the entry.
      held.set(incoming.key, Object.assign(earlier ?? {}, copy));
      if (earlier?.answer) headOffice.answerOffer(earlier.answer);
      if (!earlier) agent.statusChanged?.();
    },

    closed(key) {
      if (held.delete(key)) agent.statusChanged?.();
    },

    async ordered(key, intent) {
      if (!isTill(agent)) return;
      const given = await ingest(intent).then(
        ({ order_id }): OfferAnswer => omitAbsent({ key, ok: true, order_id }),
        (failure): OfferAnswer => ({ key, ok: false, error: failureText(failure) }),
      );
      headOffice.answerOffer(given);
    },

    reconnected() {
      for (const entry of live()) if (entry.answer) headOffice.answerOffer(entry.answer);
    },
  };
}
