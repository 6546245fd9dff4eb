// The type of each event's payload: what its schema tests, refined by what its writers put into the
// fields that the schema leaves open.
import type { CashPayloadDetails } from "../cash/payloads.ts";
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
};

/** Where an order came from when no till rang it up. */
export type ExternalSource = {
  source?: string;
  ref?: string;
  display?: string;
};

interface PayloadDetails extends StockPayloadDetails, CashPayloadDetails {
  DayClosed: { totals?: DayTotals; chains?: UnknownRecord };
  OrderOpened: { customer?: OrderCustomer; external?: ExternalSource };
  LineAdded: { upsell?: UpsellTag };
  OrderCustomerSet: { customer: OrderCustomer | null };
}

type Tested<T extends EventType> = Shape<(typeof eventSchemas)[T]>;

export type Payload<T extends EventType> = T extends keyof PayloadDetails
  ? Omit<Tested<T>, keyof PayloadDetails[T]> & PayloadDetails[T]
  : Tested<T>;
