/*
 * Tests checkInvoice on an invoice of one line, ten hams for R55.00, which raises no finding by
 * itself. Each case changes as little as it needs. The first table expects exactly one finding,
 * written out as severity, kind and text; the second holds near misses that must stay silent; the
 * last test looks at the figures a finding carries.
 */
import { expect, test } from "vitest";
import type { PriceReference, ScannedInvoiceLine } from "#core";
import { type CheckedInvoice, type CheckOptions, checkInvoice } from "./check-invoice.ts";

/**
 * A field left out switches off what depends on it: without ref no prices are compared, and
 * without options.po the order is not checked.
 */
interface Case {
  line?: Partial<ScannedInvoiceLine>;
  ref?: PriceReference;
  invoice?: Partial<CheckedInvoice>;
  options?: Partial<CheckOptions>;
}

/** Ten hams for R55, and what the case changes. */
function check({ line, ref = {}, invoice, options }: Case) {
  // 5500 cents over 10 hams is 550 each, which is 10% above the 500 that many cases use as
  // reference. The line of a case is spread last, so it can also unset a field by giving
  // undefined.
  const lines = [{ code: "ham", qty: 10, price: 5500, ...line }];
  // Knows one item, so any other code would show up in the texts as the code itself.
  const name = (code: string) => (code === "ham" ? "Ham" : undefined);
  return checkInvoice(
    { supplier: "s", invoice: "A1", lines, ...invoice },
    { ham: ref },
    { vatRate: 0.15, name, ...options },
  );
}

/**
 * One order line for each quantity, all for ham: ordered(4, 6) is an order of ten on two lines.
 */
const ordered = (...quantities: number[]) => ({ po: quantities.map((qty) => ({ code: "ham", qty })) });

// biome-ignore format: a case, and under it its finding
test.each<[Case, string]>([
  [{ invoice: { supplier: "" } },
    "warn no_supplier: Pick the supplier: prices are compared with this supplier's last invoice."],
  [{ options: { duplicate: true } },
    "warn duplicate: Invoice A1 from this supplier was already received. Check the number."],
  [{ line: { code: undefined, confidence: { qty: 0 } } },
    'warn unknown_item: "Line 1" is not matched to a stock item: pick one or leave it out.'],
  [{ line: { confidence: { unit_price: 0.5, code: 0.6, qty: 0.1 } } },
    "info unsure: Ham: check the unit price, qty (hard to read)."],
  [{ line: { unit_price: 500, invoiced_qty: 10 } },
    "warn line_maths: Ham: 10 × R5.00 is R50.00, the line says R55.00."],
  [{ ref: { prev_unit: 500, prev_invoice: "A0" }, line: { pack: { name: "Box", qty: 6 } } },
    "warn price_up: Ham up 10% since the last invoice (A0): R30.00 → R33.00 per Box, +R5.00 on this line."],
  [{ ref: { prev_unit: 6 }, line: { qty: 1000 }, options: { unit: () => "g" } },
    "info price_down: Ham down 8.3% since the last invoice: R60.00 → R55.00 per kg, −R5.00 on this line."],
  [{ ref: { contract_unit: 100 }, line: { qty: 200, price: 20_120 } },
    "warn above_contract: Ham charged R1.01 per unit, above the agreed R1.00 (+0.6%, R1.20 on this line). Ask the supplier for a credit."],
  [{ ref: { others_unit: 500, others_n: 1 } },
    "info above_others: Ham is 10% above what 1 other store paid recently (R5.00 per unit)."],
  [{ options: { po: [] } },
    "warn not_on_po: Ham is not on the purchase order."],
  [{ line: { qty: 10.001 }, options: ordered(10) },
    "warn qty_vs_po: Ham: invoiced 10.001, the order was for 10 (more than ordered)."],
  [{ invoice: { lines: [] }, options: ordered(4) },
    "info qty_vs_po: Ham was ordered (4) but is not on the invoice."],
  [{ invoice: { totals: { ex: 6000, inc: 6900 } } },
    "warn totals: The lines add up to R55.00 ex VAT, R63.25 incl VAT; the invoice says R60.00 ex VAT, R69.00 incl VAT. Check the lines against the invoice."],
  [{ invoice: { totals: { ex: 5500, vat: 500, inc: 6325 } } },
    "warn vat: VAT does not add up on the invoice: R55.00 + R5.00 VAT is R60.00, not R63.25."],
  [{ invoice: { totals: { ex: 5500, vat: 0 } } },
    "warn vat: The invoice charges R0.00 VAT; the lines come to R8.25. Check which lines are zero-rated."],
])("finds %j", (given, finding) => {
  // Comparing the whole list means that a case fails if a second check also speaks up. The
  // contract case is tuned for that: 20,120 cents over 200 is 100.6 each, just over the 0.5%
  // leeway, and worth 120 cents.
  expect(check(given).map(({ severity, kind, text }) => `${severity} ${kind}: ${text}`)).toEqual([finding]);
});

test.each<[string, Case]>([
  ["a rise of 4%", { ref: { prev_unit: 500 }, line: { qty: 100, price: 52_000 } }],
  ["a rise worth R1.50", { ref: { prev_unit: 300 }, line: { qty: 1, price: 450 } }],
  [
    "a rise within head office's own limit",
    { ref: { prev_unit: 500 }, options: { settings: { price_pct: 11 } } },
  ],
  ["0.4% above the contract", { ref: { contract_unit: 100 }, line: { qty: 1000, price: 100_400 } }],
  ["2 cents of rounding", { line: { unit_price: 150, invoiced_qty: 1, price: 152 } }],
  ["an item ordered on two lines", { options: ordered(4, 6) }],
  ["totals without a priced line", { line: { price: undefined }, invoice: { totals: { ex: 1, vat: 900 } } }],
  ["the VAT on a delivery charge", { invoice: { freight: 10_000, totals: { ex: 15_500, vat: 2325 } } }],
])("passes %s", (_, given) => {
  // These sit just inside a limit. A rise from 300 to 450 is 50% but worth 150 cents, below the
  // 200 needed; 520 against 500 is worth R20.00 but is 4%, below the 5% needed. For the delivery
  // charge, 15% of R155.00 is the R23.25 stated.
  expect(check(given)).toEqual([]);
});

test("a finding names its line and its size", () => {
  expect(check({ ref: { prev_unit: 500 } })).toMatchObject([{ line: 0, code: "ham", pct: 10, amount: 500 }]);
});
