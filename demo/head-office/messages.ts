import type { CloudMessageOf } from "#core";

/** For one till to act on: two would both record it. */
export const errands = [
  "AGG_ORDER",
  "AGG_ACCEPTED",
  "AGG_CANCELLED",
  "DELIVERY_UPDATE",
  "TABLE_BILL_ASK",
  "TABLE_PAY",
] as const;

type News = "AGG_OFFER" | "AGG_OFFER_CLOSED" | "AGG_STATUS" | "TABLE_CALL" | "DRIVERS" | "MAPS_KEY";

/** What head office tells a store unasked, in the form that it has on a device's link. */
export type OfficeMessage = CloudMessageOf<News | (typeof errands)[number]>;

export type Tell = (message: OfficeMessage) => void;
