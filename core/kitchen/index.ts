export { isForLaterDay, isPromisedAfter, isWorkNow, type SentAt } from "./kitchen-jobs.ts";
export * from "./kitchen-load.ts";
export { kitchenModelAt } from "./kitchen-model.ts";
export { type PromiseQuote, quotePromiseTime, sampleLines } from "./promise-quote.ts";
export * from "./screen-settings.ts";
export * from "./ticket-stage.ts";
export * from "./ticket-timing.ts";
