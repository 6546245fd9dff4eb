export { type AccountBalance, accountBalance, accountsConfig, houseAccount } from "./account-balance.ts";
export * from "./account-commands.ts";
export * from "./account-postings.ts";
export * from "./meal-bookings.ts";
export * from "./meal-commands.ts";
export * from "./meal-settings.ts";
export * from "./residents.ts";
export * from "./till-accounts.ts";
