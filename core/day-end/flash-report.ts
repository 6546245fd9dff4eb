// The day-end flash laid out for a receipt printer. Widths count UTF-16 code units.

import type { MoneySettings } from "../formats/region.ts";
import { stockAmountText } from "../stock/quantity.ts";
import { capitalised, compareText, countText, cutText } from "../values/text.ts";
import type { DayFlash } from "./day-flash.ts";
import type { FlashLabour } from "./day-labour.ts";
import type { Seller } from "./items-sold.ts";
import type { LowStockEntry } from "./low-stock.ts";
import { reportMoney } from "./report-money.ts";

type Money = (cents: number) => string;

const receiptWidth = 42;
const rule = "-".repeat(receiptWidth);

/** Two texts at the paper's edges; when they are too long, one space between them. */
function receiptRow(left: string, right: string | number): string {
  // The space is joined on before padding, so it survives when the left text fills the paper and
  // the pad width drops to zero or below. "Orders" takes 6 columns, and " 1" is padded to the
  // other 36.
  return left + ` ${right}`.padStart(receiptWidth - left.length);
}

/** A section without lines is left out whole. */
function section(title: string, lines: string[]): string[] {
  return lines.length > 0 ? [rule, title, ...lines] : [];
}

/**
 * Service charge and gift vouchers get a row only when their figure is not zero; the other rows
 * are printed at zero too. Voucher money is in the tenders but not in the gross, which the note
 * under it explains to whoever compares the two.
 */
function salesRows(flash: DayFlash, money: Money): string[] {
  const gifts = flash.gift_vouchers;
  return [
    receiptRow("Orders", flash.orders),
    receiptRow("Gross sales", money(flash.gross)),
    receiptRow("Refunds", money(flash.refunds)),
    receiptRow("Net sales", money(flash.net)),
    receiptRow("VAT in net", money(flash.vat)),
    ...(flash.service_charge ? [receiptRow("Service charge", money(flash.service_charge))] : []),
    receiptRow("Tips", money(flash.tips)),
    ...(gifts?.value
      ? [
          receiptRow(`Gift vouchers sold (${gifts.count})`, money(gifts.value)),
          "  (not sales: in the tenders, no VAT)",
        ]
      : []),
  ];
}

function tenderRows({ tenders }: DayFlash, money: Money): string[] {
  // Sorting by method name keeps the order independent of which tender was used first. An amount
  // is negative when more was given back by that method than taken.
  return Object.entries(tenders)
    .sort(([a], [b]) => compareText(a, b))
    .map(([method, amount]) => receiptRow(capitalised(method), money(amount)));
}

function exceptionRows(
  { voids, voided_orders, discounts, overrides, corrections }: DayFlash,
  money: Money,
): string[] {
  // Rows at zero stay, so this section is never left out.
  return [
    receiptRow(`Voided items (${voids.count})`, money(voids.value)),
    receiptRow("Voided orders", voided_orders),
    receiptRow(`Discounts (${discounts.count})`, money(discounts.value)),
    receiptRow(`Price overrides (${overrides.count})`, money(overrides.value)),
    receiptRow("Tender corrections", corrections),
  ];
}

function labourRows({ minutes, cost, pct }: FlashLabour, money: Money): string[] {
  const hours = receiptRow("Hours", (minutes / 60).toFixed(1));
  // The cost is null when, for instance, a shift has no rate; the hours are still worth printing.
  // A dash for the percentage means that the cost is known but sales without VAT are not above
  // zero.
  if (cost === null) return [hours];
  return [
    hours,
    receiptRow("Labour cost", money(cost)),
    receiptRow("Labour % of sales", pct === null ? "-" : `${pct}%`),
  ];
}

function sellerRows(sellers: Seller[], money: Money): string[] {
  // Cutting at 30 leaves 12 of the 42 columns for the space and the amount.
  return sellers.map(({ name, qty, sales }) => receiptRow(cutText(`${qty} x ${name}`, 30), money(sales)));
}

function unsoldLines(unsold: number | undefined): string[] {
  return unsold ? [`${countText(unsold, "menu item", "menu items")} on sale sold none`] : [];
}

function lowStockRow({ name, unit, on_hand, level }: LowStockEntry): string {
  // Cutting at 22 leaves 20 columns for the space and both quantities.
  return receiptRow(cutText(name, 22), `${stockAmountText(on_hand, unit)} / ${stockAmountText(level, unit)}`);
}

export function flashReportLines(flash: DayFlash, storeName: string, settings?: MoneySettings): string[] {
  const money = reportMoney(settings, true);
  // The tenders do not go through section, so their heading is printed even when no tender moved.
  return [
    "DAY-END FLASH",
    storeName,
    `Trading day ${flash.business_day}${flash.z ? `  Z ${flash.z}` : ""}`,
    rule,
    ...salesRows(flash, money),
    rule,
    "TENDERS",
    ...tenderRows(flash, money),
    ...section("EXCEPTIONS", exceptionRows(flash, money)),
    ...section("LABOUR", flash.labour ? labourRows(flash.labour, money) : []),
    ...section("TOP ITEMS", sellerRows(flash.top, money)),
    ...section("SLOWEST ITEMS", [...sellerRows(flash.bottom ?? [], money), ...unsoldLines(flash.unsold)]),
    ...section("LOW STOCK (at or below reorder level)", (flash.low_stock ?? []).map(lowStockRow)),
  ];
}
