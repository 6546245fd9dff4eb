// The agent's end of its link to head office: what comes down it, and what the status says of it.
import { type AggregatorState, failureText } from "#core";
import { customerCards } from "../head-office/customers.ts";
import type { StandInHeadOffice } from "../head-office/head-office.ts";
import type { OfficeMessage } from "../head-office/messages.ts";
import type { Premises } from "../premises.ts";
import { drivers } from "../store/delivery.ts";
import type { StandInAgent } from "../store-agent.ts";

/**
 * Joins the agent to head office in both directions and resolves once the first connection state
 * has been dealt with. Messages come in through `told`, which passes each to the table for its
 * kind, and the catering commands go out through `relay`. The listener and handlers are in place
 * before `internetChanged` is called directly, so a link that is already up gets the same catching
 * up as one that returns later.
 */
export async function linkHeadOffice(
  agent: StandInAgent,
  office: StandInHeadOffice,
  premises: Premises,
): Promise<void> {
  const { offers, guests, customers, updates } = agent.tables;

  function told(message: OfficeMessage): unknown {
    switch (message.kind) {
      case "AGG_OFFER":
        return offers.offered(message.offer, message.intent);
      case "AGG_OFFER_CLOSED":
        return offers.closed(message.key);
      case "AGG_ORDER":
        return offers.ordered(message.key, message.intent);
      case "AGG_ACCEPTED":
      case "AGG_CANCELLED":
      case "DELIVERY_UPDATE":
        return updates.take(message);
      case "TABLE_CALL":
        return guests.called(message);
      case "TABLE_BILL_ASK":
        return guests.billAsked(message.table);
      case "TABLE_PAY":
        return guests.paid(message.pay);
    }
  }

  async function internetChanged(): Promise<void> {
    agent.pushStatus();
    // Going offline only refreshes the status. The offers and the customer copy are brought up to
    // date when the link is back.
    if (!office.connected()) return;
    offers.reconnected();
    await customers.copy.received(crypto.randomUUID(), customerCards(premises), premises.now());
  }

  // Turns "offline" and "timeout" into a sentence for the screen. Other failures pass unchanged,
  // so a refusal by the work itself keeps its own words.
  function relay<T>(work: () => T): Promise<T> {
    return office.reach(work).catch((failure) => {
      const unreached = ["offline", "timeout"].includes(failureText(failure));
      throw unreached
        ? new Error("Head office cannot be reached. Try again when the internet is back.")
        : failure;
    });
  }

  office.listeners.add({ told, sells: true, internetChanged });
  agent.plug({
    handlers: {
      upcomingCatering: () => relay(() => office.catering.upcoming()),
      createQuote: (args) => relay(() => office.catering.quote(args)),
    },
    status() {
      // Read once, so that the fields agree with each other. The outbox is the log's length less
      // the synced events: 120 logged and 115 synced give 5.
      const up = office.connected();
      const platform: AggregatorState = up ? "live" : "paused";
      return {
        cloud: up ? "up" : "down",
        aggregators: { ubereats: platform, mrd: platform },
        outbox: agent.store.log.length - office.synced.events,
        last_sync: up ? premises.now() : office.synced.at,
        drivers,
      };
    },
  });
  await internetChanged();
}
