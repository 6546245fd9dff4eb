// The sums under an order, each with its label. Deal savings have no row: they are inside the lines' amounts.
import { type Catalog, type DerivedOrder, payableAmount, translate, vatPercent } from "#core";
import { orderVat } from "#frame/display/order-display.ts";

/** `off` is taken away, `fine` is fine print, and `sum` is what is said aloud. */
export interface TotalRow<Tone = "off" | "fine" | "sum"> {
  label: string;
  /**
   * Stays positive in an "off" row too, since Totals puts the minus sign in front when it draws
   * the row.
   */
  amount: number;
  tone?: Tone;
}

export function vatRow(order: DerivedOrder | undefined, { vat_rate }: Pick<Catalog, "vat_rate">): TotalRow {
  return {
    label: translate("VAT {round}% (incl.)", { round: vatPercent(vat_rate) }),
    amount: order ? orderVat(order, vat_rate) : 0,
    tone: "fine",
  };
}

/**
 * Gives either nothing or a subtotal with at least one row after it. A discount of zero and a
 * missing service charge each add no row.
 */
function adjustmentRows({ subtotal, discount_total, service_charge: service }: DerivedOrder): TotalRow[] {
  const rows: TotalRow[] = [];
  if (discount_total > 0) rows.push({ label: translate("Discounts"), amount: discount_total, tone: "off" });
  if (service) {
    const x = service.taxable ? "" : translate(" (no VAT)");
    rows.push({
      label: translate("Service charge {pct}%{x}", { pct: service.pct, x }),
      amount: service.amount,
    });
  }
  return rows.length > 0 ? [{ label: translate("Subtotal"), amount: subtotal }, ...rows] : [];
}

function closingRows(order: DerivedOrder | undefined): TotalRow[] {
  // Without an order this is a Total of 0. Once something is paid, Due takes over the "sum" tone,
  // so one row carries it either way.
  if (!order || order.paid <= 0)
    return [{ label: translate("Total"), amount: order?.total ?? 0, tone: "sum" }];
  return [
    { label: translate("Paid"), amount: order.paid },
    { label: translate("Due"), amount: payableAmount(order), tone: "sum" },
  ];
}

export function orderTotals(order: DerivedOrder | undefined, catalog: Pick<Catalog, "vat_rate">): TotalRow[] {
  const vat = vatRow(order, catalog);
  // The net amount is the total less the very VAT shown below it, so the two fine rows add up to
  // the total: 11500 with 1500 VAT gives 10000.
  return [
    ...(order ? adjustmentRows(order) : []),
    { label: translate("Excl. VAT"), amount: (order?.total ?? 0) - vat.amount, tone: "fine" },
    vat,
    ...closingRows(order),
  ];
}
