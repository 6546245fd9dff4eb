// A supplier's invoice against what arrived: each line's value with its share of the delivery charge, the
// credit for what was invoiced but not received, and whether the invoice's totals agree. It runs while
// staff are still typing, so it never fails: what is no number counts as nothing.
import { stockSettingDefaults } from "../../catalog/inventory.ts";
import { isGiven } from "../../commands/arguments.ts";
import { isFiniteNumber, roundTo, sumBy } from "../../values/numbers.ts";
import { omitAbsent } from "../../values/records.ts";
import { roundThousandth } from "../quantity.ts";
import { largestRemainderSplit } from "./largest-remainder.ts";

/**
 * In cents, since it is held against differences in cents.
 */
export const defaultInvoiceTolerance = stockSettingDefaults.invoice_tolerance;

/** A number, or a form field that may hold one. */
type Entered = number | string | null;

/** Money is in cents, ex VAT. */
interface InvoiceLine {
  qty?: Entered;
  rejected?: Entered;
  invoiced?: Entered;
  /** Of the whole invoiced quantity. */
  price?: Entered;
  /** Of the received quantity; read only when there is no price. */
  cost?: Entered;
  /** A rate, such as 0.15. */
  vat?: Entered;
  free?: boolean;
  packs?: Entered;
}

export interface Invoice<Line extends InvoiceLine = InvoiceLine> {
  lines: readonly Line[];
  /**
   * `vat` is an amount in cents, not a rate as on a line. `by` matters when it is "qty"; otherwise
   * the charge goes by value.
   */
  freight?: { ex?: Entered; vat?: Entered; by?: string };
  totals?: { ex?: Entered; inc?: Entered };
}

interface LinePricing {
  qty: number;
  invoiced: number;
  price: number;
  vat: number;
  rejected?: number;
  free?: true;
}

/**
 * The worked figures replace the entered ones, while other fields of the caller's line pass
 * through.
 */
type ReconciledLine<Line extends InvoiceLine = InvoiceLine> = Omit<Line, keyof LinePricing | "cost"> &
  LinePricing & {
    /** The value of what was received, with `freight` in it. */
    cost: number;
    freight?: number;
    credit?: number;
  };

export interface InvoiceReconciliation<Line extends InvoiceLine = InvoiceLine> {
  lines: ReconciledLine<Line>[];
  lines_ex: number;
  vat: number;
  freight_ex: number;
  freight_vat: number;
  total_ex: number;
  total_inc: number;
  credit_ex: number;
  credit_inc: number;
  /** The invoice's total less the lines'; null when the invoice gives none. */
  diff_ex: number | null;
  diff_inc: number | null;
  ok: boolean;
}

const cents = (amount: number) => roundTo(amount, 0);

/**
 * NaN and the infinities end as undefined, so that each caller picks its own fallback: 0, the
 * general VAT rate or no difference at all.
 */
function numberIn(entered: Entered | undefined): number | undefined {
  const number = isGiven(entered) ? Number(entered) : undefined;
  return isFiniteNumber(number) ? number : undefined;
}

function amountIn(entered: Entered | undefined): number {
  return Math.max(0, numberIn(entered) ?? 0);
}

/**
 * Gives the price of the whole invoiced quantity, so a cost of the received part is scaled up: 800
 * for 8 received of 10 invoiced becomes 800 * 10 / 8 = 1000, which `receivedValue` brings back to
 * 800. With nothing received the cost stands as it is, as there is nothing to divide by.
 */
function priceOf({ free, price, cost }: InvoiceLine, qty: number, invoiced: number): number {
  if (free) return 0;
  if (isGiven(price)) return cents(amountIn(price));
  return cents(qty > 0 && invoiced > qty ? (amountIn(cost) * invoiced) / qty : amountIn(cost));
}

function pricingOf(line: InvoiceLine, vatRate: number): LinePricing {
  const qty = roundThousandth(amountIn(line.qty));
  const rejected = roundThousandth(amountIn(line.rejected));
  // With 8 received and 2 rejected the supplier is taken to have invoiced 10, so the 2 turn up in
  // the credit.
  const invoiced = roundThousandth(isGiven(line.invoiced) ? amountIn(line.invoiced) : qty + rejected);
  return {
    qty,
    invoiced,
    price: priceOf(line, qty, invoiced),
    vat: Math.max(0, numberIn(line.vat) ?? vatRate),
    rejected: rejected || undefined,
    free: line.free || undefined,
  };
}

/**
 * The quantity is capped at the invoiced one, so a surplus adds no value: at 1000 for 10,
 * receiving 8 is worth 800 and receiving 12 is still worth 1000. The fraction stays, as the result
 * also serves as a freight weight.
 */
function receivedValue({ qty, invoiced, price }: LinePricing): number {
  return invoiced > 0 ? (price * Math.min(qty, invoiced)) / invoiced : 0;
}

function creditOf({ qty, invoiced, price }: LinePricing): number | undefined {
  return invoiced > qty && price > 0 ? cents((price * (invoiced - qty)) / invoiced) : undefined;
}

function freightWeights(
  priced: readonly { line: InvoiceLine; pricing: LinePricing }[],
  by?: string,
): number[] {
  const values = priced.map(({ pricing }) => receivedValue(pricing));
  // When no line has value, as on an all-free delivery, weights by value would all be 0, so
  // quantity takes over.
  if (by !== "qty" && values.some((value) => value > 0)) return values;
  // A line's packs come before its quantity, and a line of which nothing arrived weighs 0.
  return priced.map(({ line, pricing }) => (pricing.qty > 0 ? amountIn(line.packs) || pricing.qty : 0));
}

function reconciledLine<Line extends InvoiceLine>(
  line: Line,
  pricing: LinePricing,
  freight: number,
): ReconciledLine<Line> {
  const { qty, invoiced, price, vat, rejected, free, cost, ...others } = line;
  return omitAbsent({
    ...others,
    ...pricing,
    cost: cents(receivedValue(pricing)) + freight,
    freight: freight || undefined,
    credit: creditOf(pricing),
  });
}

function freightVat(entered: Entered | undefined, ex: number, vatRate: number): number {
  if (ex === 0) return 0;
  return cents(isGiven(entered) ? amountIn(entered) : ex * vatRate);
}

function difference(stated: Entered | undefined, worked: number): number | null {
  // Read with `numberIn`, not `amountIn`: an unreadable total must give null, not a difference
  // from 0.
  const total = numberIn(stated);
  return total === undefined ? null : cents(total) - worked;
}

export function reconcileInvoice<Line extends InvoiceLine>(
  { lines: given, freight, totals }: Invoice<Line>,
  vatRate: number,
  tolerance = defaultInvoiceTolerance,
): InvoiceReconciliation<Line> {
  // All lines are priced first, because a line's share of the freight depends on the weights of
  // the others.
  const priced = given.map((line) => ({ line, pricing: pricingOf(line, vatRate) }));
  const freight_ex = cents(amountIn(freight?.ex));
  const freight_vat = freightVat(freight?.vat, freight_ex, vatRate);
  const shares = largestRemainderSplit(freight_ex, freightWeights(priced, freight?.by));
  const lines = priced.map(({ line, pricing }, index) => reconciledLine(line, pricing, shares[index] ?? 0));

  // Sums the invoiced prices, not the received value in `cost`: goods that did not arrive stay in
  // the totals and show in the credit.
  const lines_ex = sumBy(lines, ({ price }) => price);
  // VAT is rounded per line: two lines of 10 cents at 0.14 give 1 + 1 = 2, not the 3 of their sum.
  const vat = sumBy(lines, (line) => cents(line.price * line.vat)) + freight_vat;
  const total_ex = lines_ex + freight_ex;
  const total_inc = total_ex + vat;
  const diff_ex = difference(totals?.ex, total_ex);
  const diff_inc = difference(totals?.inc, total_inc);
  // A total that was not given does not count against `ok`, and a difference equal to the
  // tolerance passes.
  return {
    lines,
    lines_ex,
    vat,
    freight_ex,
    freight_vat,
    total_ex,
    total_inc,
    credit_ex: sumBy(lines, ({ credit = 0 }) => credit),
    credit_inc: sumBy(lines, ({ credit = 0, vat: rate }) => credit + cents(credit * rate)),
    diff_ex,
    diff_inc,
    ok: [diff_ex, diff_inc].every((diff) => diff === null || Math.abs(diff) <= tolerance),
  };
}
