export {
  isForLaterDay,
  isPromisedAfter,
  isTodaysWork,
  isWorkNow,
  type SentAt,
  ticketPriority,
} from "./kitchen-jobs.ts";
export * from "./kitchen-load.ts";
export { kitchenModelAt } from "./kitchen-model.ts";
export { type PromiseQuote, quotePromiseTime, sampleLines } from "./promise-quote.ts";
export * from "./screen-settings.ts";
export * from "./ticket-timing.ts";
