// The whole store as head office would publish it today, laid over the mock's menu. A new subject adds its file here.
import type { Catalog, LanguageCode } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { houseAccounts } from "./accounts.ts";
import { boardSettings, illustrated } from "./boards.ts";
import { customerSettings } from "./customers.ts";
import { deliverySettings } from "./delivery.ts";
import { floorSettings } from "./floor.ts";
import { receiptSettings } from "./receipts.ts";
import { receivingSettings } from "./receiving.ts";
import { residentSettings, residentWallets } from "./residents.ts";
import { staffSettings } from "./staff.ts";
import { stockItems, stockRequests, stockSettings } from "./stock.ts";
import { trainingSettings } from "./training.ts";
import { upsell } from "./upsell.ts";

/**
 * The same setting goes to `storeCatalog` and to `tradeMorning`, so that the dates in the catalog
 * and the morning's events belong to one day.
 */
export interface StoreSetting {
  today: string;
  timezone: string;
  language: LanguageCode;
}

/**
 * Order matters here: the illustrated products and deals have to follow the mock's own, or they
 * would be overwritten. The spreads are shallow, so if two settings objects under `hq` set the
 * same key, the later one replaces it whole and nothing is merged. House accounts and resident
 * wallets share one list, kept apart by their "acc-" and "res-" ids.
 */
export function storeCatalog({ today, timezone, language }: StoreSetting): Catalog {
  return {
    ...demoCatalog,
    ...illustrated(demoCatalog),
    stations: [...demoCatalog.stations, { code: "pass", name: "Pass", expediter: true }],
    ingredients: stockItems,
    inventory: { ...stockSettings, ...stockRequests(today), ...receivingSettings },
    hq: {
      timezone,
      regional: { language },
      accounts: { list: [...houseAccounts, ...residentWallets] },
      upsell,
      boards: boardSettings(today, timezone),
      training: trainingSettings(today),
      ...receiptSettings,
      ...floorSettings,
      ...deliverySettings,
      ...customerSettings,
      ...residentSettings(today),
      ...staffSettings(today),
    },
  };
}
