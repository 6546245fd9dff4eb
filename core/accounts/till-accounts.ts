// The house accounts that a cashier may charge by name. A resident's wallet is reached through the resident.
import type { Catalog } from "../catalog/catalog.ts";
import type { HouseAccount } from "../catalog/hq-settings.ts";
import { cachedPer } from "../values/collections.ts";
import { accountsConfig } from "./account-balance.ts";
import { residentsConfig } from "./residents.ts";

export const tillAccounts = cachedPer((catalog: Catalog): readonly HouseAccount[] => {
  const wallets = new Set(residentsConfig(catalog)?.list?.map((resident) => resident.account_id));
  return accountsConfig(catalog)?.list?.filter((account) => !wallets.has(account.id)) ?? [];
});
