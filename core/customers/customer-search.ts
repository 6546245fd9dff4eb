// Finding a customer by part of a phone number or the beginnings of a name: how the typed text is read,
// how cards are ranked, and how this till's results are joined with the cloud's.

import { digitsOf } from "../formats/digits.ts";
import { phoneCountries } from "../formats/phone-numbers.ts";
import { currentCountry } from "../formats/region.ts";
import { isFiniteNumber } from "../values/numbers.ts";
import { isRecord, omitAbsent, ownEntry } from "../values/records.ts";
import { normalisePhone } from "./phone.ts";
import { nameWords } from "./words.ts";

export interface CustomerCard {
  id: string;
  /** The normal form; masked when it came from the cloud. */
  phone: string;
  name?: string;
  last_visit?: number;
  visits?: number;
  /** The name of what they usually have. */
  favourite?: string;
  source?: string;
}

/** One of the two is empty. */
export interface CustomerQuery {
  digits: string;
  name: string[];
}

/**
 * A card with the forms of its phone and the words of its name, each after a space.
 * Kept as two texts, not two lists, which makes comparing a query with many cards much faster.
 */
export interface SearchableCard {
  card: CustomerCard;
  phones: string;
  words: string;
}

/** 0: it begins as typed. 1: it matches further in. */
export type CardRank = 0 | 1;

export const customerSearchLimit = 8;

/** Head office's cards as they can be searched and shown. One without a phone is still found by its name. */
export function readCards(sent: unknown): CustomerCard[] {
  const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);
  const numberOf = (value: unknown) => (isFiniteNumber(value) ? value : undefined);
  return (Array.isArray(sent) ? sent : []).filter(isRecord).flatMap((card) => {
    if (typeof card.id !== "string") return [];
    return omitAbsent({
      id: card.id,
      phone: textOf(card.phone) ?? "",
      name: textOf(card.name),
      last_visit: numberOf(card.last_visit),
      visits: numberOf(card.visits),
      favourite: textOf(card.favourite),
      source: textOf(card.source),
    });
  });
}

/** "0" and the national number, when the digits are an international number of a country that dials so. */
function nationalForm(digits: string, country: string): string | undefined {
  const plan = ownEntry(phoneCountries, country);
  if (!plan?.trunk || !digits.startsWith(plan.cc)) return undefined;
  const national = digits.slice(plan.cc.length);
  return plan.len.includes(national.length) ? `0${national}` : undefined;
}

export function parseCustomerQuery(text: string): CustomerQuery | undefined {
  if (/\p{L}/u.test(text)) {
    const name = nameWords(text.replace(/\p{N}+/gu, " "));
    return name.join("").length >= 2 ? { digits: "", name } : undefined;
  }
  const digits = digitsOf(text);
  return digits.length >= 3 ? { digits: nationalForm(digits, "ZA") ?? digits, name: [] } : undefined;
}

export function searchableCard(card: CustomerCard): SearchableCard {
  const digits = digitsOf(normalisePhone(card.phone));
  const national = nationalForm(digits, "ZA") ?? nationalForm(digits, currentCountry());
  return {
    card,
    phones: national ? ` ${national} ${digits}` : ` ${digits}`,
    words: ` ${nameWords(card.name ?? "").join(" ")}`,
  };
}

/** No rank: the card does not match. */
export function rankerFor({ digits, name }: CustomerQuery): (card: SearchableCard) => CardRank | undefined {
  if (digits) {
    const beginning = ` ${digits}`;
    return ({ phones }) => (phones.includes(digits) ? (phones.includes(beginning) ? 0 : 1) : undefined);
  }
  const beginnings = name.map((word) => ` ${word}`);
  const [first = ""] = beginnings;
  return ({ words }) => {
    if (!beginnings.every((beginning) => words.includes(beginning))) return undefined;
    return words.startsWith(first) ? 0 : 1;
  };
}

/** The best first, then the latest visit first. It reads every card: `CardIndex` is for searching many. */
export function localCardSearch(
  cards: readonly CustomerCard[],
  text: string,
  limit = customerSearchLimit,
): CustomerCard[] {
  const query = parseCustomerQuery(text);
  if (!query) return [];
  const rankOf = rankerFor(query);
  return cards
    .flatMap((card) => {
      const rank = rankOf(searchableCard(card));
      return rank === undefined ? [] : [{ card, rank }];
    })
    .sort((a, b) => a.rank - b.rank || (b.card.last_visit ?? 0) - (a.card.last_visit ?? 0))
    .slice(0, limit)
    .map(({ card }) => card);
}

/** The card, with what another card of the same customer knows better. */
export function enrichedCard(card: CustomerCard, other: CustomerCard): CustomerCard {
  return omitAbsent({
    ...card,
    name: card.name || other.name,
    favourite: card.favourite || other.favourite,
    visits: Math.max(card.visits ?? 0, other.visits ?? 0) || undefined,
    last_visit: Math.max(card.last_visit ?? 0, other.last_visit ?? 0) || undefined,
  });
}

/** The local cards in their order, then those that only the cloud knows. */
export function mergeSearchResults(
  local: readonly CustomerCard[],
  cloud: readonly CustomerCard[],
  limit = customerSearchLimit,
): CustomerCard[] {
  return mergeCards(local, cloud).slice(0, limit);
}

export function mergeCards(cards: readonly CustomerCard[], others: readonly CustomerCard[]): CustomerCard[] {
  const byId = new Map(cards.map((card) => [card.id, card]));
  for (const other of others) {
    const held = byId.get(other.id);
    byId.set(other.id, held ? enrichedCard(held, other) : other);
  }
  return [...byId.values()];
}
