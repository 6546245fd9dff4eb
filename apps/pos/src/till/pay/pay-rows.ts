// The sums that the pay dialog lists under the amount due.
import { type DerivedOrder, payableAmount, translate } from "#core";
import { type TotalRow, vatRow } from "../panel/order-totals.ts";

/**
 * Lays out an order's sums from top to bottom, so that the reader can follow how they lead to the
 * total and to what is still due.
 */
type PayRow = TotalRow<"good" | "muted" | "whole">;

export function payRows(order: DerivedOrder, vat_rate: number): PayRow[] {
  const { subtotal, discount_total, service_charge: service, total, paid } = order;
  const rows: PayRow[] = [];
  // Without a discount or a service charge no step leads from the items to the total, so this row
  // is left out.
  if (discount_total > 0 || service) rows.push({ label: translate("Items"), amount: subtotal });
  if (discount_total > 0) rows.push({ label: translate("Discounts"), amount: -discount_total, tone: "good" });
  if (service)
    rows.push({ label: translate("Service charge {pct}%", { pct: service.pct }), amount: service.amount });
  rows.push(
    { ...vatRow(order, { vat_rate }), tone: "muted" },
    { label: translate("Total"), amount: total, tone: "whole" },
  );
  // What has been paid is negated like a discount: 5000 paid lists as -5000, followed by the sum
  // still payable.
  if (paid > 0) {
    rows.push(
      { label: translate("Paid"), amount: -paid },
      { label: translate("Due"), amount: payableAmount(order), tone: "whole" },
    );
  }
  return rows;
}
