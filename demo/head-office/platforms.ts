// The delivery platforms: orders that are offered to the store, and orders that it has no say in.
import {
  type AggregatorOffer,
  buildItem,
  minuteMs,
  type OfferAnswer,
  type OutsideOrderRequest,
  sumBy,
  ulid,
} from "#core";
import type { Premises } from "../premises.ts";
import type { Tell } from "./messages.ts";

const answerWithinMs = 3 * minuteMs;

type Platform = AggregatorOffer["source"];

const basket: OutsideOrderRequest["lines"] = [
  { sku: "PZ-PEP", size: "L", qty: 1, note: "Well done, please" },
  { sku: "SD-WINGS", qty: 1 },
  { sku: "DR-COKE330", qty: 2 },
];

export class Platforms {
  /**
   * Keys of the offers that are still open. Whichever comes first, the store's answer or the
   * timer, takes the key out.
   */
  private readonly waiting = new Set<string>();

  constructor(
    private readonly premises: Premises,
    private readonly tell: Tell,
  ) {}

  /** Left unanswered, it is accepted or lapses as `auto_accept` says. Gives its key. */
  offer(source: Platform, { auto_accept = false, expires_in_ms = answerWithinMs } = {}): string {
    // The ref of the order doubles as the key of the offer, so the offer, its closing and an order
    // accepted by itself carry the same key.
    const intent = this.newOrder(source, "zuvazizaver");
    const key = intent.ref;
    // Names and prices come from the store's catalogue at the moment of the offer. The note is
    // taken out first, because `buildItem` gets just the sku and size.
    const lines = basket.map(({ qty = 1, note, ...input }) => {
      const { name, unit_price: price } = buildItem(this.premises.store.catalog, input);
      return { qty, name, price, note };
    });
    const offer = {
      key,
      source,
      via: "zuvazizaver",
      display: intent.display_id,
      service: "delivery",
      customer: intent.customer?.name,
      pickup_at: this.premises.now() + 25 * minuteMs,
      summary: { lines, total: sumBy(lines, ({ qty, price }) => qty * price) },
      auto_accept,
      expires_in_ms,
    };
    this.waiting.add(key);
    // An answer does not cancel this timer: it runs, finds the key gone and does nothing.
    // Otherwise the offer is closed first, and the order follows only with `auto_accept`.
    this.premises.after(expires_in_ms, () => {
      if (!this.waiting.has(key)) return;
      this.close(key);
      if (auto_accept) this.tell({ kind: "AGG_ORDER", key, intent: { ...intent, auto: true } });
      else this.premises.say("Platform: nobody answered, so the order was rejected.");
    });
    // While the internet is gone this message is lost, yet the timer above still runs.
    this.tell({ kind: "AGG_OFFER", offer, intent });
    return key;
  }

  /** Placed with the store directly: it goes straight to the kitchen. */
  order(source: Platform): void {
    // Nothing is put in `waiting` and no timer starts, as there is no answer to wait for.
    const intent = this.newOrder(source, "direct");
    this.tell({ kind: "AGG_ORDER", key: intent.ref, intent });
  }

  /**
   * The offer is closed on a refusal too, so that it leaves every device. `AGG_ACCEPTED` is an
   * errand and goes to one till.
   */
  answered(answer: OfferAnswer): void {
    this.close(answer.key);
    if (answer.ok && answer.order_id) this.tell({ kind: "AGG_ACCEPTED", order_id: answer.order_id });
    const when = answer.ok && answer.prep_min ? `, ready in ${answer.prep_min} min` : "";
    this.premises.say(
      `Platform: the order was ${answer.ok ? `accepted${when}` : `refused (${answer.error})`}.`,
    );
  }

  /**
   * `delete` gives true just once for a key, so devices hear of the closing once, however often
   * this is called.
   */
  private close(key: string): void {
    if (this.waiting.delete(key)) this.tell({ kind: "AGG_OFFER_CLOSED", key });
  }

  private newOrder(source: Platform, via: string): OutsideOrderRequest {
    // The display id is the end of the ULID, which is random. Its start encodes the time and would
    // look alike on orders placed close together.
    const ref = ulid(this.premises.now());
    return { source, via, ref, display_id: ref.slice(-5), customer: { name: "Kabelo M." }, lines: basket };
  }
}
