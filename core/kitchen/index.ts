export { isForgottenTicket, type KitchenState } from "./kitchen-jobs.ts";
export * from "./kitchen-load.ts";
export { kitchenModelAt } from "./kitchen-model.ts";
export { type PromiseQuote, type PromiseSample, quotePromiseTime } from "./promise-quote.ts";
export * from "./screen-settings.ts";
export * from "./ticket-timing.ts";
