export * from "./agent-status.ts";
export * from "./card-transactions.ts";
export * from "./head-office-messages.ts";
export * from "./messages.ts";
export * from "./state-patch.ts";
