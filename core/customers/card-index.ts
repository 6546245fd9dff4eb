// Gives the answers of `localCardSearch` without reading every card, and follows changes card by card.
import { currentCountry } from "../formats/region.ts";
import {
  type CardRank,
  type CustomerCard,
  type CustomerQuery,
  rankerFor,
  type SearchableCard,
  searchableCard,
} from "./customer-search.ts";
import { type Filing, RecencyIndex } from "./recency-index.ts";
import { addPrefixKeys, addRunKeys } from "./search-keys.ts";

const kinds = { phone: 1, firstWord: 2 };

/**
 * Each word is filed with the initial of every word of the name, so that "john s" does not have to read
 * all the Johns.
 */
function addWordKeys(keys: number[], words: string[]): number[] {
  for (const other of words) for (const word of words) addPrefixKeys(keys, other.charCodeAt(0), word);
  return keys;
}

const filing: Filing<SearchableCard> = {
  timeOf: ({ card }) => card.last_visit ?? 0,
  keysOf(card) {
    const words = card.words.slice(1).split(" ");
    const keys = addRunKeys([], card.phones);
    for (const phone of card.phones.split(" ")) addPrefixKeys(keys, kinds.phone, phone);
    addPrefixKeys(keys, kinds.firstWord, words[0] ?? "");
    return addWordKeys(keys, words);
  },
};

function keysFor({ digits, name }: CustomerQuery, rank: CardRank): number[] {
  const keys = addWordKeys(addRunKeys([], digits), name);
  if (rank === 1) return keys;
  return digits
    ? addPrefixKeys(keys, kinds.phone, digits)
    : addPrefixKeys(keys, kinds.firstWord, name[0] ?? "");
}

export class CardIndex {
  /** The country whose national forms of the numbers were indexed. */
  readonly country = currentCountry();
  private readonly index: RecencyIndex<SearchableCard>;

  constructor(cards: readonly CustomerCard[]) {
    this.index = new RecencyIndex(
      filing,
      cards.map((card) => [card.id, [searchableCard(card)]]),
    );
  }

  put(card: CustomerCard): void {
    this.index.put(card.id, [searchableCard(card)]);
  }

  search(query: CustomerQuery, limit: number): CustomerCard[] {
    const rankOf = rankerFor(query);
    const ranked = (rank: CardRank, count: number) =>
      this.index.find(keysFor(query, rank), (entry) => rankOf(entry) === rank, count);
    const best = ranked(0, limit);
    return [...best, ...ranked(1, limit - best.length)].map(({ card }) => card);
  }
}
