export { addressLine, type CustomerAddress } from "./address.ts";
export * from "./consent.ts";
export * from "./customer-book.ts";
export * from "./customer-copy.ts";
export * from "./customer-error.ts";
export { customerSavedEvent, orderCustomerSetEvent } from "./customer-events.ts";
export * from "./customer-history.ts";
export {
  type CustomerCard,
  localCardSearch,
  mergeSearchResults,
  parseCustomerQuery,
} from "./customer-search.ts";
export * from "./debounced-search.ts";
export * from "./delivery-zones.ts";
export * from "./favourites.ts";
export * from "./find-people.ts";
export {
  counterPhoneMode,
  customerIdForPhone,
  displayPhone,
  isFullPhone,
  isMaskedPhone,
  maskPhone,
  normalisePhone,
} from "./phone.ts";
export * from "./reorder.ts";
export * from "./rewards.ts";
export { addressKey } from "./words.ts";
