// Orders that do not start at the till, or do not end there: platforms, the web shop, deliveries, catering.
import type { OrderCustomer } from "../../events/payloads.ts";
import type { DeliveryStatus, OrderService, PaymentFlow } from "../../events/vocabulary.ts";
import type { LineInput, UpsellTag } from "../../menu/line-item.ts";
import type { UpsellNote } from "../../menu/upsells/upsell-tags.ts";
import type { ExternalOrder } from "../../sales/outside-orders/external-order.ts";
import type { rejectReasons } from "../../sales/outside-orders/platform-offers.ts";
import type { Answers, NoArgs, Records } from "./command.ts";

/** An order as head office hands it to the store. */
export type OutsideOrderRequest = {
  source: ExternalOrder["source"];
  ref: string;
  lines: (LineInput & {
    note?: string;
    upsell?: UpsellTag;
    agreed_price?: number;
    platform_price?: number;
  })[];
  service?: OrderService;
  payment_flow?: PaymentFlow;
  customer?: OrderCustomer;
  note?: string;
  promised_at?: number;
  priced_at?: number;
  delivery_fee?: number;
  discounts?: { amount: number; reason?: string; note?: string }[];
  vouchers?: { redemption_id: string; amount: number; code?: string }[];
  upsell?: UpsellNote;
  /** A platform's. */
  via?: string;
  display_id?: string;
  auto?: boolean;
  /** A table's. */
  table?: string;
  guests?: number;
  /** A catering order's. */
  deposit?: { amount: number; ref?: string };
};

export interface UpcomingCatering {
  number: string;
  customer: string;
  event_at: number;
  service: "delivery" | "collection";
  total: number;
  /** Its order is on the till. */
  at_store: boolean;
  /** In head office's words. */
  status: string;
}

export interface OutsideOrderCommands {
  /** The agent's own: refused from a screen. */
  ingestAggregatorOrder: Records<OutsideOrderRequest>;
  /** The agent's own: refused from a screen. */
  setAggregatorStatus: Records<{ order_id: string; status: "accepted" | "cancelled"; reason?: string }>;
  setDeliveryStatus: Records<{
    order_id: string;
    status: DeliveryStatus;
    driver?: string;
    driver_name?: string;
    run_id?: string;
    proof?: "pin" | "photo";
    reason?: string;
  }>;
}

export interface OutsideOrderServices {
  acceptAggOffer: Answers<{ key: string; prep_min?: number }, { ok: true; order_id?: string }>;
  rejectAggOffer: Answers<
    { key: string; reason?: (typeof rejectReasons)[number]; text?: string },
    { ok: true }
  >;
  upcomingCatering: Answers<NoArgs, UpcomingCatering[]>;
  createQuote: Answers<
    {
      customer: { name: string; company?: string; phone?: string; email?: string };
      event_at: number;
      service: "delivery" | "collection";
      address?: string;
      deposit?: number;
      notes?: string;
      lines: { input: LineInput; qty: number }[];
      /** Sent again with the same id, it is answered with the quote already made. */
      request_id?: string;
    },
    { number: string; total: number }
  >;
}
