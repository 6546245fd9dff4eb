// The type of each event's payload: what its schema tests, refined by what its writers put into the
// fields that the schema leaves open.
import type { CashPayloadDetails } from "../cash/payloads.ts";
import type { CustomerAddress } from "../customers/address.ts";
import type { Consent } from "../customers/consent.ts";
import type { DayFlash } from "../day-end/day-flash.ts";
import type { DayTotals } from "../day-end/day-totals.ts";
import type { UpsellTag } from "../menu/line-item.ts";
import type { StockPayloadDetails } from "../stock/payloads.ts";
import type { UnknownRecord } from "../values/records.ts";
import type { EventType, eventSchemas } from "./event-schemas.ts";
import type { Shape } from "./field-kinds.ts";

export type OrderCustomer = {
  id?: string;
  phone?: string;
  name?: string;
  /** In one line. */
  address?: string;
  notes?: string;
  lat?: number;
  lng?: number;
  /** The name of the delivery zone. */
  zone?: string;
  /** The manager who allowed a delivery outside every zone, or to an address without a pin. */
  outside_ok_by?: string;
};

/** Where an order came from when no till rang it up. */
export type ExternalSource = {
  source?: string;
  ref?: string;
  /** A delivery platform's order: the way it came. */
  via?: "zuvazizaver" | "direct";
  display?: string;
  /** Taken without anybody at the till accepting it. */
  auto?: true;
};

interface PayloadDetails extends StockPayloadDetails, CashPayloadDetails {
  DayClosed: {
    totals?: DayTotals;
    approved_by?: string;
    checks?: { kind: string; count: number }[];
    flash?: DayFlash;
    chains?: UnknownRecord;
  };
  DrawerOpened: { approved_by?: string };
  OrderOpened: { customer?: OrderCustomer; external?: ExternalSource };
  LineAdded: { upsell?: UpsellTag };
  CustomerSaved: { address?: CustomerAddress };
  CustomerConsent: { channels: Consent };
  /** `drawer`: where cash went into another drawer than that of the recording device. */
  AccountPosted: { drawer?: string };
  OrderCustomerSet: { customer: OrderCustomer | null };
}

type Tested<T extends EventType> = Shape<(typeof eventSchemas)[T]>;

/** Those that name a payment: they tell of money, or of what became of a payment later. */
export type MoneyEventType = {
  [T in EventType]: "payment_id" extends keyof Payload<T> ? T : never;
}[EventType];

/** What may be left at the end of a switch that must know every event about money. */
export type MoneylessEventType = Exclude<EventType, MoneyEventType>;

export type Payload<T extends EventType> = T extends keyof PayloadDetails
  ? Omit<Tested<T>, keyof PayloadDetails[T]> & PayloadDetails[T]
  : Tested<T>;
