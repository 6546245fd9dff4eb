// Whose account an id is: a resident's wallet, or a customer's account.
import { houseAccount, residentsConfig } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";

export function accountHolder(accountId: string): { name: string; isResident: boolean } {
  const catalog = requireCatalog();
  const resident = residentsConfig(catalog)?.list?.find(({ account_id }) => account_id === accountId);
  return {
    name: resident?.name ?? houseAccount(catalog, accountId)?.name ?? accountId,
    isResident: resident !== undefined,
  };
}
