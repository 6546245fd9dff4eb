// What `openOrder` is told, by mode and customer, and whether an order can be opened at all.
import { type DerivedOrder, type OrderCustomer, omitAbsent, translate } from "#core";
import { isPhoneMode, isTabMode, type ModeOpening, type OrderMode, orderModes } from "./order-modes.ts";

/** The customer of the order being rung up, as the sheets have collected them so far. */
export interface CustomerDraft extends OrderCustomer {
  visits?: number;
  line?: string;
  unit?: string;
  label?: string;
  /** 0 is a zone with free delivery. */
  delivery_fee?: number;
  min_order?: number;
  eta_min?: number;
}

export interface OpenOrderRequest extends ModeOpening {
  table?: string;
  guests?: number;
  customer?: OrderCustomer;
  delivery_fee?: number;
  promised_at?: number;
}

function deliveryCustomer(draft: CustomerDraft | null): OrderCustomer | undefined {
  if (!draft) return undefined;
  const { lat, lng } = draft;
  return omitAbsent<OrderCustomer>({
    name: draft.name || undefined,
    phone: draft.phone || undefined,
    address: draft.address || undefined,
    notes: draft.notes || undefined,
    ...(lat !== undefined && lng !== undefined && { lat, lng }),
    zone: draft.zone || undefined,
    outside_ok_by: draft.outside_ok_by || undefined,
  });
}

export function orderOpening(
  mode: OrderMode,
  draft: CustomerDraft | null,
  table?: string,
  guests?: number,
): OpenOrderRequest {
  const { opening } = orderModes[mode];
  if (isTabMode(mode)) {
    return omitAbsent<OpenOrderRequest>({ ...opening, table, guests: mode === "table" ? guests : undefined });
  }
  return omitAbsent<OpenOrderRequest>({
    ...opening,
    customer: isPhoneMode(mode) || draft?.phone ? deliveryCustomer(draft) : undefined,
    delivery_fee: mode === "delivery" ? draft?.delivery_fee : undefined,
  });
}

/** Why a first line cannot open an order by itself. */
export function openingRefusal(mode: OrderMode, draft: CustomerDraft | null): string | undefined {
  if (mode === "table") return translate("Pick a table first");
  if (mode === "bar") return translate("Open a tab first");
  if (mode === "delivery" && !draft?.address) return translate("Add the customer and address first");
  if (mode === "collection" && !draft?.name) return translate("Add the customer name first");
  return undefined;
}

export function takesLines({ status, opened }: Pick<DerivedOrder, "status" | "opened">): boolean {
  return status === "open" || status === "sent" || (status === "paid" && opened.payment_flow !== "pay_first");
}
