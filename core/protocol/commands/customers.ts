// Finding and saving customers, their addresses, their consent and their rewards. Phones go as typed.
import type { CustomerAddress } from "../../customers/address.ts";
import type { CustomerSearchResult } from "../../customers/customer-copy.ts";
import type { HistorySummary, PastLine } from "../../customers/customer-history.ts";
import type { SavedAddress } from "../../customers/customer-record.ts";
import type { ReorderPlan } from "../../customers/reorder.ts";
import type { SalesChannel } from "../../events/vocabulary.ts";
import type { Acts, Answers } from "./command.ts";

export type AddressSuggestion = Pick<CustomerAddress, "line" | "unit" | "lat" | "lng"> & {
  /** "saved" for one of the store's own; anything else is the map service's. */
  source: string;
};

export interface AddressSuggestions {
  local: AddressSuggestion[];
  remote: AddressSuggestion[];
  /** Why the map service gave nothing. */
  note?: string;
}

export interface RewardsStanding {
  member: boolean;
  /** False: the brand has no programme. */
  on?: boolean;
  /** Head office could not be asked: only `member` is known, as last heard. */
  offline?: boolean;
  points?: number;
  vouchers?: { code: string; value: number; expires_at?: number }[];
  /** The next reward. */
  next?: { points: number; value: number };
}

export interface CustomerServices {
  /** The addresses stand with the one used last first. */
  customerLookup: Answers<
    { phone: string },
    { name: string; phone: string; addresses: SavedAddress[] } | null
  >;
  addressSuggest: Answers<{ q: string }, AddressSuggestions>;
  saveCustomer: Answers<
    { phone: string; name?: string; address?: Omit<CustomerAddress, "id"> },
    { customer_id: string }
  >;
  customerSearch: Answers<{ q: string }, CustomerSearchResult>;
  customerHistory: Answers<{ id?: string; phone?: string }, HistorySummary | null>;
  /** At the prices of `channel`, by default the counter's. */
  repeatPlan: Answers<{ lines: readonly PastLine[]; channel?: SalesChannel }, ReorderPlan>;
  setOrderCustomer: Acts<{ order_id: string } & ({ phone: string; name?: string } | { clear: true })>;
  recordConsent: Acts<{ phone: string; granted: boolean; wording_version: string }>;
  rewardsLookup: Answers<{ phone: string }, RewardsStanding>;
  joinRewards: Acts<{ phone: string; name?: string; order_id?: string; agreed: boolean }>;
}
