// A till's copy of head office's customer cards, joined with those saved on the till itself. It answers
// search and history with the cloud when that is there, and without it when it is not.

import type { EventEnvelope } from "../events/envelope.ts";
import { currentCountry } from "../formats/region.ts";
import { failureText } from "../values/failures.ts";
import { omitAbsent } from "../values/records.ts";
import { CardIndex } from "./card-index.ts";
import type { CustomerBook } from "./customer-book.ts";
import { type HistorySummary, historySummary, ordersFromEvents } from "./customer-history.ts";
import type { CustomerRecord } from "./customer-record.ts";
import {
  type CustomerCard,
  customerSearchLimit,
  enrichedCard,
  mergeCards,
  mergeSearchResults,
  parseCustomerQuery,
  readCards,
} from "./customer-search.ts";
import { customerIdOf, isMaskedPhone, normalisePhone } from "./phone.ts";
import { sealCopy } from "./seal-copy.ts";

export interface CustomerRef {
  id?: string;
  phone?: string;
}

/** When the cloud does not answer, both fail with the message "timeout" or "offline". */
export interface CustomerService {
  search(text: string): Promise<CustomerCard[]>;
  history(who: CustomerRef): Promise<HistorySummary | null | undefined>;
}

export interface CustomerCopyHost {
  /** Where the encrypted copy is kept. Neither call is awaited. */
  file: { write(text: string): void; remove(): void };
  deviceKey(): string;
  book: CustomerBook;
  /** None while the link is down. */
  cloud(): CustomerService | undefined;
  /** The events among which the customer's orders are. */
  events(customerId: string): Iterable<EventEnvelope>;
}

export interface CustomerSearchResult {
  local: CustomerCard[];
  remote: CustomerCard[];
  /** Why the cloud's cards are missing: "offline", or its own words. */
  note?: string;
}

function cardOf({ customer_id, phone, name, used_at }: CustomerRecord): CustomerCard {
  return omitAbsent({ id: customer_id, phone, name, last_visit: used_at, source: "local" });
}

function noteOf(failure: unknown): string {
  const message = failureText(failure);
  return message === "timeout" ? "offline" : message;
}

export class CustomerCopy {
  /** Replaced whole, never changed. */
  private copy = { at: 0, cards: new Map<string, CustomerCard>() };
  /** Dropped by any change that is more than one save; a new copy or the next search makes it again. */
  private index: CardIndex | undefined;

  constructor(private readonly host: CustomerCopyHost) {
    host.book.watch((saved) => {
      if (saved) this.index?.put(this.joinedCard(saved));
      else this.index = undefined;
    });
  }

  get size(): number {
    return this.copy.cards.size;
  }

  get copiedAt(): number {
    return this.copy.at;
  }

  /** The cards are held at once; the promise settles when they are also stored. */
  async received(secret: string, cloudCards: readonly CustomerCard[], at: number): Promise<void> {
    const cards = readCards(cloudCards).map((card) => ({ ...card, source: "local" }));
    const copy = this.hold(cards, at);
    // Indexed now, so that no keystroke has to wait for it.
    this.index = new CardIndex(this.localCards());
    const sealed = await sealCopy(JSON.stringify({ at, cards }), this.host.deviceKey(), secret);
    // A wipe or a newer copy may have come meanwhile, and must not be undone.
    if (this.copy === copy) this.host.file.write(sealed);
  }

  purge(): void {
    this.hold([], 0);
    this.host.file.remove();
  }

  /** The copy's cards first, then those that only this till knows. */
  localCards(): CustomerCard[] {
    return mergeCards([...this.copy.cards.values()], this.host.book.all().map(cardOf));
  }

  async search(text: string, limit = customerSearchLimit): Promise<CustomerSearchResult> {
    const query = parseCustomerQuery(text);
    if (!query) return { local: [], remote: [] };
    const local = this.currentIndex().search(query, limit);
    const cloud = this.host.cloud();
    if (!cloud) return { local, remote: [], note: "offline" };
    try {
      const merged = mergeSearchResults(local, readCards(await cloud.search(text)), limit);
      return { local: merged.slice(0, local.length), remote: merged.slice(local.length) };
    } catch (failure) {
      return { local, remote: [], note: noteOf(failure) };
    }
  }

  /** Whatever keeps the cloud from answering, the summary's `source` tells that this till did. */
  async history(who: CustomerRef): Promise<HistorySummary | undefined> {
    const fromCloud = await this.host
      .cloud()
      ?.history(who)
      .catch(() => undefined);
    return fromCloud ?? this.localHistory(who);
  }

  localHistory(who: CustomerRef): HistorySummary | undefined {
    const id = customerIdOf(who);
    if (!id) return undefined;
    const record = this.host.book.byId(id);
    const card = this.copy.cards.get(id);
    const orders = ordersFromEvents(this.host.events(id), (customer) => customerIdOf(customer) === id);
    if (!record && !card && orders.length === 0) return undefined;

    const cardPhone = card && !isMaskedPhone(card.phone) ? card.phone : undefined;
    const customer = omitAbsent({
      id,
      phone: record?.phone ?? cardPhone ?? normalisePhone(who.phone ?? ""),
      name: record?.name ?? card?.name,
      addresses: record?.addresses ?? [],
      consent: {},
    });
    return historySummary(customer, orders, "local");
  }

  private hold(cards: CustomerCard[], at: number) {
    this.copy = { at, cards: new Map(cards.map((card) => [card.id, card])) };
    this.index = undefined;
    return this.copy;
  }

  private joinedCard(record: CustomerRecord): CustomerCard {
    const held = this.copy.cards.get(record.customer_id);
    return held ? enrichedCard(held, cardOf(record)) : cardOf(record);
  }

  private currentIndex(): CardIndex {
    if (this.index?.country !== currentCountry()) this.index = new CardIndex(this.localCards());
    return this.index;
  }
}
