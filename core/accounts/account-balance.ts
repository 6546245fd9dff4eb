// What a house account owes now: head office's figure, plus the postings that it has not counted yet.
// So the balance and the credit limit are right while the store is offline.
import type { Catalog } from "../catalog/catalog.ts";
import type { HouseAccount, HqSettings } from "../catalog/hq-settings.ts";
import type { AccountPosting, TillState } from "../orders/till-state.ts";
import { cachedPer, groupBy } from "../values/collections.ts";
import { sumBy } from "../values/numbers.ts";
import { ownEntry } from "../values/records.ts";

type AccountSettings = NonNullable<HqSettings["accounts"]>;

export interface AccountBalance {
  /** Positive: owed by the customer. Negative: held for them. */
  balance: number;
  limit: number | null;
  available: number | null;
  account: HouseAccount | null;
}

export function accountsConfig(catalog: Catalog): AccountSettings | undefined {
  return catalog.hq?.accounts;
}

// The account picker shows every balance on every state push, so neither list is searched per account.
const accountsById = cachedPer((list: HouseAccount[]) => groupBy(list, (account) => account.id));
const postingsByAccount = cachedPer((list: AccountPosting[]) => groupBy(list, (posting) => posting.account));

export function houseAccount(catalog: Catalog, id: string): HouseAccount | undefined {
  const list = accountsConfig(catalog)?.list;
  return list && accountsById(list).get(id)?.[0];
}

/** Whether head office's balance has the posting in it. */
export function isCountedPosting(
  posting: Pick<AccountPosting, "device" | "seq" | "at">,
  { vv, as_of }: AccountSettings,
): boolean {
  if (vv && posting.device && posting.seq) return posting.seq <= (ownEntry(vv, posting.device) ?? 0);
  return as_of !== undefined && posting.at <= as_of;
}

export function accountBalance(
  catalog: Catalog,
  { account_postings }: Pick<TillState, "account_postings">,
  id: string,
): AccountBalance {
  const settings = accountsConfig(catalog);
  const account = houseAccount(catalog, id);
  if (!settings || !account) return { balance: 0, limit: null, available: null, account: null };

  const postings = (account_postings && postingsByAccount(account_postings).get(id)) ?? [];
  const uncounted = postings.filter((posting) => !isCountedPosting(posting, settings));
  const balance =
    account.balance + sumBy(uncounted, ({ kind, amount }) => (kind === "charge" ? amount : -amount));
  const limit = account.limit ?? null;
  return { balance, limit, available: limit === null ? null : limit - balance, account };
}
