// Residents of an estate or campus: found by tag or number, with a house account as their wallet.
import type { Catalog } from "../catalog/catalog.ts";
import type { HqSettings, Resident } from "../catalog/hq-settings.ts";
import type { TillState } from "../orders/till-state.ts";
import { cachedPer, indexBy } from "../values/collections.ts";
import { accountBalance } from "./account-balance.ts";

/**
 * Both sides come from one signed balance, so at most one of `prepaid` and `owing` is above zero.
 */
export interface ResidentWallet {
  prepaid: number;
  available: number;
  owing: number;
}

export function residentsConfig(catalog: Catalog): HqSettings["residents"] {
  return catalog.hq?.residents;
}

export function hasResidents(catalog: Catalog): boolean {
  return Boolean(residentsConfig(catalog)?.list?.length);
}

/**
 * The index and the lookups both go through this, so " ab12 " finds "AB12". A change here must
 * serve both, or residents are no longer found.
 */
export function residentKey(text: string): string {
  return text.trim().toUpperCase();
}

/**
 * Both indexes are built from the same list. A resident without a tag is given a blank key in
 * `byTag`, which `findResident` never looks up.
 */
const residentsOf = cachedPer((catalog: Catalog) => {
  const list = residentsConfig(catalog)?.list;
  return {
    byTag: indexBy(list, (resident) => residentKey(resident.tag_uid ?? "")),
    byNumber: indexBy(list, (resident) => residentKey(resident.number)),
  };
});

export function residentByNumber(catalog: Catalog, number: string): Resident | undefined {
  return residentsOf(catalog).byNumber.get(residentKey(number));
}

/** By a tapped tag, else by a typed number. */
export function findResident(catalog: Catalog, text: string): Resident | undefined {
  const key = residentKey(text);
  if (!key) return undefined;
  // When a text is one resident's tag and another's number, the tag wins. Normalising the key a
  // second time in `residentByNumber` changes nothing.
  return residentsOf(catalog).byTag.get(key) ?? residentByNumber(catalog, key);
}

export function residentWallet(
  catalog: Catalog,
  state: Pick<TillState, "account_postings">,
  accountId: string,
): ResidentWallet {
  // A positive balance is debt and a negative one is money paid in: -5000 gives `prepaid` 5000 and
  // `owing` 0, while 1200 gives `prepaid` 0 and `owing` 1200.
  const { balance } = accountBalance(catalog, state, accountId);
  const prepaid = Math.max(0, -balance);
  return { prepaid, available: prepaid, owing: Math.max(0, balance) };
}
