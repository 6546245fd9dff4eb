// An order from its opening to the kitchen: lines, prices, tables and tickets.
import type { OrderCustomer } from "../../events/payloads.ts";
import type { DiscountReason, OrderService, PaymentFlow, SalesChannel } from "../../events/vocabulary.ts";
import type { LineInput, UpsellTag } from "../../menu/line-item.ts";
import type { UpsellNote } from "../../menu/upsells/upsell-tags.ts";
import type { PriceChangeReason } from "../../sales/reasons.ts";
import type { Acts, Answers, CommandResult, PrintResult, Records } from "./command.ts";

type TicketAddress = { order_id: string; station: string; ticket_id?: string };

export interface OrderCommands {
  openOrder: Records<{
    channel?: SalesChannel;
    service?: OrderService;
    payment_flow?: PaymentFlow;
    /** A table's id, or a tab's name. */
    table?: string;
    lane?: "drive_thru";
    guests?: number;
    server?: string;
    customer?: OrderCustomer;
    external?: { source?: string; ref?: string; display?: string };
    promised_at?: number;
    /** The zone's fee, in place of the catalogue's. */
    delivery_fee?: number;
  }>;
  lockOrder: Records<{ order_id: string }>;
  closeOrder: Records<{ order_id: string }>;
  voidOrder: Records<{ order_id: string; reason?: string }>;

  addLine: Records<{
    order_id: string;
    line: LineInput;
    /** The line's own `qty` goes first. */
    qty?: number;
    seat?: number;
    course?: number;
    note?: string;
    upsell?: UpsellTag;
    /** Unsent lines that go as this one comes, in one step: a payment in between would be for both. */
    replaces?: { line_ids: readonly string[]; reason: string };
  }>;
  voidLine: Records<{ order_id: string; line_id: string; reason?: string }>;
  noteUpsell: Acts<{ order_id: string; shown?: UpsellNote["shown"]; declined?: string[] }>;

  applyDiscount: Records<{
    order_id: string;
    discount_id?: string;
    scope?: "order" | "line";
    line_id?: string;
    kind: "percent" | "amount";
    value: number;
    reason: DiscountReason;
    note?: string;
  }>;
  removeDiscount: Records<{ order_id: string; discount_id: string }>;
  /** Without `pct`, the store's own. */
  setServiceCharge: Records<{ order_id: string; pct?: number; reason?: string }>;
  overridePrice: Records<{
    order_id: string;
    line_id: string;
    price: number;
    reason: PriceChangeReason;
    note?: string;
  }>;

  moveTable: Records<{ order_id: string; to: string }>;
  mergeTables: Records<{ order_id: string; from_order_id: string }>;
  transferServer: Records<{ order_id: string; to: string }>;
  /** `seen` is how many the screen showed. Others by now, after a merge say, stay. */
  setCovers: Records<{ order_id: string; covers: number; seen?: number }>;
  /** In practice nothing is recorded, and the answer is a printer's. */
  printBill: Answers<{ order_id: string }, CommandResult | PrintResult>;
  clearTable: Records<{ order_id: string }>;
  takeTableLock: Records<{ table: string; ttl_ms?: number }>;

  sendOrder: Records<{ order_id: string; hold_courses?: readonly number[] }>;
  fireCourse: Records<{ order_id: string; course: number }>;
  /** `complete` also bumps the ticket at every later station. */
  bumpTicket: Records<TicketAddress & { complete?: boolean }>;
  recallTicket: Records<TicketAddress>;
  markOrderReady: Records<{ order_id: string }>;
  markOrderCollected: Records<{ order_id: string }>;
  /** `code` is a sku, or "ing:" and a stock item's code. */
  setAvailability: Records<{ code: string; available: boolean; reason?: "stock" | "other" }>;
}

export interface OrderServices {
  /**
   * `manual`: somebody asked for it, so any way of printing will do. `once`: the receipt that an order gets when it
   * is closed, which is not printed again when it is asked for again.
   */
  printReceipt: Answers<{ order_id: string; manual?: boolean; once?: boolean }, PrintResult>;
  /** Gives the candidates' keys, the most promising first; null leaves them as they are. */
  upsellRank: Answers<
    { skus: string[]; trigger?: string; candidates: { key: string; price: number; text: string }[] },
    { order: string[] | null }
  >;
  dismissCall: Acts<{ id: string }>;
}
