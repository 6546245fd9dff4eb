// What deserves a look on a supplier's invoice before it is received. Amounts are cents without VAT, and
// unit prices may be fractions of a cent. The findings are written in English, whatever the till's language.
import {
  defaultInvoiceTolerance,
  formatMoney,
  groupBy,
  type InvoiceScanResult,
  omitAbsent,
  ownEntry,
  type PriceReference,
  reconcileInvoice,
  roundThousandth,
  roundTo,
  type ScannedInvoiceLine,
  sumBy,
} from "#core";

/**
 * Three of these are percentages, but price_rand is in cents: 200 is R2.00. With qty_pct at 0, any
 * real difference from the ordered quantity is reported.
 */
const invoiceCheckDefaults = { price_pct: 5, price_rand: 200, others_pct: 5, qty_pct: 0 };

type Thresholds = typeof invoiceCheckDefaults;

export interface CheckedInvoice {
  supplier?: string;
  invoice?: string;
  lines: readonly ScannedInvoiceLine[];
  totals?: InvoiceScanResult["totals"];
  /** The delivery charge, which is in the totals but on no line. */
  freight?: number;
}

export interface CheckOptions {
  settings?: Partial<Thresholds>;
  minConfidence?: number;
  /**
   * A fraction, such as 0.15 for 15%.
   */
  vatRate: number;
  tolerance?: number;
  duplicate?: boolean;
  /**
   * Leaving this out skips the order check, while an empty list makes every matched item "not on
   * the purchase order".
   */
  po?: readonly { code: string; qty: number }[];
  name?: (code: string) => string | undefined;
  unit?: (code: string) => string | undefined;
}

export interface InvoiceFinding {
  kind:
    | "no_supplier"
    | "duplicate"
    | "unknown_item"
    | "unsure"
    | "line_maths"
    | "price_up"
    | "price_down"
    | "above_contract"
    | "above_others"
    | "not_on_po"
    | "qty_vs_po"
    | "totals"
    | "vat";
  /** "warn" must be looked at before receiving. */
  severity: "warn" | "info";
  text: string;
  /** An index into the invoice's lines. */
  line?: number;
  code?: string;
  /**
   * In cents and with its sign: above zero when the invoice's figure is higher than the one it is
   * held against, as with a price rise.
   */
  amount?: number;
  /**
   * Rounded to one decimal for showing. The limits are tested on the unrounded value.
   */
  pct?: number;
}

/**
 * A check that has nothing to report returns undefined, and checkInvoice drops those at the end.
 */
type Found = InvoiceFinding | undefined;

/** Without its sign, which the sentences give in their own way. */
const money = (cents: number) => formatMoney(Math.round(Math.abs(cents)));
/**
 * The base must not be zero for the result to mean anything. The price checks test their reference
 * first, and orderFindings discards the result when nothing was ordered.
 */
const percentOver = (value: number, base: number) => ((value - base) / base) * 100;
const nameOf = (options: CheckOptions, code: string) => options.name?.(code) || code;

function unsure(label: string, { confidence = {} }: ScannedInvoiceLine, minConfidence = 0.6): Found {
  // A field exactly at the minimum passes: with 0.6, a confidence of 0.6 is not listed and 0.5 is.
  const fields = Object.entries(confidence).filter(([, sure]) => sure < minConfidence);
  if (fields.length === 0) return undefined;
  const names = fields.map(([field]) => field.replace("_", " ")).join(", ");
  return { kind: "unsure", severity: "info", text: `${label}: check the ${names} (hard to read).` };
}

/**
 * Here price is the total of the line and unit_price is what the invoice prints for one. Unless
 * both and the invoiced quantity are known, there is no sum to check.
 */
function lineMaths(label: string, { unit_price, invoiced_qty, price }: ScannedInvoiceLine): Found {
  if (unit_price === undefined || !invoiced_qty || price === undefined) return undefined;
  const expected = Math.round(unit_price * invoiced_qty);
  // Allows 1% of the expected amount, but at least 2 cents for rounding. At R50.00 that is 50
  // cents, so a line of R55.00 is reported; at R1.50 it is 2 cents, so R1.52 passes.
  if (Math.abs(expected - price) <= Math.max(2, Math.round(Math.abs(expected) * 0.01))) return undefined;
  const text = `${label}: ${invoiced_qty} × ${money(unit_price)} is ${money(expected)}, the line says ${money(price)}.`;
  return { kind: "line_maths", severity: "warn", text, amount: price - expected };
}

/** A line's unit price, to be held against others. */
interface Paid {
  label: string;
  unit: number;
  qty: number;
  /** A unit price as people know it: that of a pack, a kilogram or a litre. */
  shown: (unitPrice: number) => string;
  per: string;
}

function paidOn(
  label: string,
  { price, qty, pack }: ScannedInvoiceLine,
  itemUnit?: string,
): Paid | undefined {
  // A quantity of zero would make the unit price infinite, and a negative one would turn its sign.
  // Such a line gets no price comparison.
  if (price === undefined || !(qty > 0)) return undefined;
  const large = ownEntry({ g: { name: "kg", qty: 1000 }, ml: { name: "L", qty: 1000 } }, itemUnit ?? "ea");
  // The line's own pack comes first, then a kilogram or litre for items kept in g or ml, then a
  // single unit. At 5.5 cents per g, the price shown is 5.5 × 1000, R55.00 per kg.
  const measure = pack && pack.qty > 0 ? pack : (large ?? { name: "unit", qty: 1 });
  const shown = (unitPrice: number) => money(unitPrice * measure.qty);
  return { label, unit: price / qty, qty, shown, per: `per ${measure.name}` };
}

/**
 * The reference must be above zero. Callers test their limits on the raw pct and difference, and
 * spread the rounded figures into the finding. Paying 550 against 500 for 10 units gives 10% and
 * 500 cents.
 */
function against(paid: Paid, reference: number) {
  const pct = percentOver(paid.unit, reference);
  const difference = (paid.unit - reference) * paid.qty;
  return { pct, difference, figures: { pct: roundTo(pct, 1), amount: Math.round(difference) } };
}

function priceChange(paid: Paid, { prev_unit = 0, prev_invoice }: PriceReference, limits: Thresholds): Found {
  if (!(prev_unit > 0)) return undefined;
  const { pct, difference, figures } = against(paid, prev_unit);
  // Both limits must be reached, so a large percentage on a trifle and a small percentage on a
  // large sum stay silent. A change exactly at both limits is reported.
  if (Math.abs(pct) < limits.price_pct || Math.abs(difference) < limits.price_rand) return undefined;
  const up = pct > 0;
  const change = `${up ? "up" : "down"} ${roundTo(Math.abs(pct), 1)}%`;
  const since = `since the last invoice${prev_invoice ? ` (${prev_invoice})` : ""}`;
  const prices = `${paid.shown(prev_unit)} → ${paid.shown(paid.unit)} ${paid.per}`;
  return {
    kind: up ? "price_up" : "price_down",
    severity: up ? "warn" : "info",
    text: `${paid.label} ${change} ${since}: ${prices}, ${up ? "+" : "−"}${money(difference)} on this line.`,
    ...figures,
  };
}

function aboveContract(paid: Paid, { contract_unit = 0 }: PriceReference, limits: Thresholds): Found {
  // Prices up to 0.5% above the contract pass as rounding: against 100 cents, 100.4 passes and
  // 100.6 does not.
  if (!(contract_unit > 0) || paid.unit <= contract_unit * 1.005) return undefined;
  const { difference, figures } = against(paid, contract_unit);
  // The excess on the line must come to R1.00, or to price_rand if that is lower. Raising
  // price_rand above 100 therefore does not loosen the contract check.
  if (difference < Math.min(limits.price_rand, 100)) return undefined;
  const charged = `charged ${paid.shown(paid.unit)} ${paid.per}, above the agreed ${paid.shown(contract_unit)}`;
  return {
    kind: "above_contract",
    severity: "warn",
    text: `${paid.label} ${charged} (+${figures.pct}%, ${money(difference)} on this line). Ask the supplier for a credit.`,
    ...figures,
  };
}

function aboveOthers(paid: Paid, { others_unit = 0, others_n }: PriceReference, limits: Thresholds): Found {
  if (!(others_unit > 0)) return undefined;
  const { pct, difference, figures } = against(paid, others_unit);
  // Unlike priceChange, this speaks up in one direction: a price below the other stores has a
  // negative pct and stops here.
  if (pct < limits.others_pct || Math.abs(difference) < limits.price_rand) return undefined;
  const stores = `${others_n ?? "some"} other store${others_n === 1 ? "" : "s"}`;
  return {
    kind: "above_others",
    severity: "info",
    text: `${paid.label} is ${figures.pct}% above what ${stores} paid recently (${paid.shown(others_unit)} ${paid.per}).`,
    ...figures,
  };
}

function lineFindings(
  line: ScannedInvoiceLine,
  index: number,
  references: Readonly<Record<string, PriceReference>>,
  limits: Thresholds,
  options: CheckOptions,
): Found[] {
  const { code } = line;
  // Without a code there is no name, unit or reference price to look up, so this is the one
  // finding such a line gets here. The text counts lines from 1, the index from 0.
  if (!code) {
    const text = `"${line.description || `Line ${index + 1}`}" is not matched to a stock item: pick one or leave it out.`;
    return [{ kind: "unknown_item", severity: "warn", text, line: index }];
  }
  const label = nameOf(options, code);
  const paid = paidOn(label, line, options.unit?.(code));
  // An item without references gets an empty record, whose missing prices count as 0 and keep the
  // three price checks silent.
  const reference = ownEntry(references, code) ?? {};
  // The checks know nothing of their place on the invoice, so the line and code are added to
  // whatever they found. Without a paid price the comparisons are skipped, but unsure and
  // lineMaths still run.
  return [
    unsure(label, line, options.minConfidence),
    lineMaths(label, line),
    ...[priceChange, aboveContract, aboveOthers].map((check) => paid && check(paid, reference, limits)),
  ].map((found) => found && { ...found, line: index, code });
}

/**
 * Compares totals per item, not line by line, since an item may be split differently on the two
 * papers. Ham ordered as 4 and 6 agrees with a single invoice line of 10.
 */
function orderFindings({ lines }: CheckedInvoice, limits: Thresholds, options: CheckOptions): Found[] {
  const { po } = options;
  if (!po) return [];
  const onInvoice = groupBy(lines, ({ code }) => code);
  const onOrder = groupBy(po, ({ code }) => code);

  const differing = [...onInvoice].map(([code, own]): Found => {
    if (!code) return undefined;
    const name = nameOf(options, code);
    // An item on several invoice lines gets one finding, which points to the first of them.
    const place = { severity: "warn", code, line: lines.findIndex((line) => line.code === code) } as const;
    const orderLines = onOrder.get(code);
    if (!orderLines) return { kind: "not_on_po", text: `${name} is not on the purchase order.`, ...place };
    const invoiced = sumBy(own, ({ qty }) => qty);
    const ordered = sumBy(orderLines, ({ qty }) => qty);
    const pct = percentOver(invoiced, ordered);
    // The tiny margin keeps floating-point sums of fractional quantities from counting as a
    // difference when qty_pct is 0. An invoice of 10.001 against 10 is 0.01% over and is still
    // reported.
    if (!(ordered > 0 && Math.abs(pct) > limits.qty_pct + 1e-9)) return undefined;
    const text = `${name}: invoiced ${roundThousandth(invoiced)}, the order was for ${roundThousandth(ordered)} (${pct > 0 ? "more" : "less"} than ordered).`;
    return { kind: "qty_vs_po", text, pct: roundTo(pct, 1), ...place };
  });

  // These findings carry no line, because the invoice has none to open. They are made per order
  // line, so a missing item that was ordered on two lines is named twice.
  const missing = po
    .filter(({ code, qty }) => qty > 0 && !onInvoice.has(code))
    .map(({ code, qty }): Found => {
      const text = `${nameOf(options, code)} was ordered (${roundThousandth(qty)}) but is not on the invoice.`;
      return { kind: "qty_vs_po", severity: "info", text, code };
    });
  return [...differing, ...missing];
}

function vatFinding(
  { ex, inc, vat }: CheckedInvoice["totals"] = {},
  linesVat: number,
  tolerance: number,
): Found {
  if (vat === undefined) return undefined;
  // The invoice's own figures come first. If they contradict each other, the VAT is not also
  // compared with the lines, so at most one VAT finding results.
  if (ex !== undefined && inc !== undefined && Math.abs(ex + vat - inc) > tolerance) {
    const text = `VAT does not add up on the invoice: ${money(ex)} + ${money(vat)} VAT is ${money(ex + vat)}, not ${money(inc)}.`;
    return { kind: "vat", severity: "warn", text };
  }
  if (Math.abs(vat - linesVat) <= tolerance) return undefined;
  const text = `The invoice charges ${money(vat)} VAT; the lines come to ${money(linesVat)}. Check which lines are zero-rated.`;
  return { kind: "vat", severity: "warn", text, amount: vat - linesVat };
}

function totalsFindings({ lines, totals = {}, freight }: CheckedInvoice, options: CheckOptions): Found[] {
  const { vatRate, tolerance = defaultInvoiceTolerance } = options;
  const priced = lines.filter(({ price }) => price !== undefined);
  const stated = [
    ...(totals.ex === undefined ? [] : [`${money(totals.ex)} ex VAT`]),
    ...(totals.inc === undefined ? [] : [`${money(totals.inc)} incl VAT`]),
  ];
  // Without a priced line, or without a stated total ex or incl VAT, nothing here is compared, not
  // even a stated VAT amount.
  if (priced.length === 0 || stated.length === 0) return [];
  // The delivery charge goes in with the priced lines because the stated totals include it;
  // otherwise it would show as a difference.
  const sums = reconcileInvoice({ lines: priced, totals, freight: { ex: freight } }, vatRate, tolerance);
  const text = `The lines add up to ${money(sums.total_ex)} ex VAT, ${money(sums.total_inc)} incl VAT; the invoice says ${stated.join(", ")}. Check the lines against the invoice.`;
  // The difference incl VAT is preferred for the amount, and the one ex VAT is used when the first
  // is absent.
  return [
    sums.ok
      ? undefined
      : { kind: "totals", severity: "warn", text, amount: sums.diff_inc ?? sums.diff_ex ?? 0 },
    vatFinding(totals, sums.vat, tolerance),
  ];
}

function headFindings({ supplier, invoice = "" }: CheckedInvoice, { duplicate }: CheckOptions): Found[] {
  const noSupplier = "Pick the supplier: prices are compared with this supplier's last invoice.";
  const again = `Invoice ${invoice} from this supplier was already received. Check the number.`;
  return [
    supplier ? undefined : { kind: "no_supplier", severity: "warn", text: noSupplier },
    duplicate ? { kind: "duplicate", severity: "warn", text: again } : undefined,
  ];
}

/**
 * The findings come in a fixed order: the head of the invoice, each line in turn, the order, then
 * the totals. They are not sorted by severity here; the view does that.
 */
export function checkInvoice(
  invoice: CheckedInvoice,
  references: Readonly<Record<string, PriceReference>>,
  options: CheckOptions,
): InvoiceFinding[] {
  // A setting that is present but undefined would overwrite its default in this spread, and
  // comparisons with undefined are false, so absent ones are taken out first.
  const limits = { ...invoiceCheckDefaults, ...omitAbsent(options.settings ?? {}) };
  return [
    ...headFindings(invoice, options),
    ...invoice.lines.flatMap((line, index) => lineFindings(line, index, references, limits, options)),
    ...orderFindings(invoice, limits, options),
    ...totalsFindings(invoice, options),
  ].filter((found) => found !== undefined);
}
