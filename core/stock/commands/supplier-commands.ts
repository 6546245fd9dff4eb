// Stock that comes from a supplier, checked against the invoice when one was typed in, and stock that goes back.
import type { Catalog } from "../../catalog/catalog.ts";
import { inventorySettings } from "../../catalog/inventory.ts";
import {
  cutArg,
  isGiven,
  listArg,
  numericArg,
  recordArg,
  textArg,
  typedArg,
} from "../../commands/arguments.ts";
import type { Command, CommandArgs, CommandEnv } from "../../commands/context.ts";
import { date, intFrom0, type Kind, matching } from "../../events/field-kinds.ts";
import { formatMoney } from "../../formats/money.ts";
import { roundTo, sumBy } from "../../values/numbers.ts";
import { isOneOf, omitAbsent } from "../../values/records.ts";
import { invoiceKey } from "../invoices/invoice-key.ts";
import { type InvoiceReconciliation, reconcileInvoice } from "../invoices/reconcile-invoice.ts";
import type { ReceivedLine, ReturnedLine, StockPayloadDetails } from "../payloads.ts";
import { returnReasons } from "../reasons.ts";
import { nonNegativeNumber, StockError } from "../stock-error.ts";
import { stockEvent } from "../stock-event.ts";
import { isInvoiceReceived, isReceivedTwice } from "../view/expected-deliveries.ts";
import { approverFor, approverForLoss, unitCost } from "./approval-limits.ts";
import { packedLine } from "./line-quantities.ts";
import {
  ifGiven,
  lineLocation,
  linesArg,
  locationArg,
  receivedMeanwhile,
  recordedBy,
  recordId,
  requireLines,
  wholeAmount,
  withdrawnArg,
} from "./stock-arguments.ts";

/**
 * Turns the arguments of a delivery or of a return into a single StockReceived or StockReturned
 * event, or throws a StockError that says what to correct. Both commands read the supplier and
 * location first, clean each line, drop lines without a quantity and add the withdrawn lines at
 * the end. A delivery is then checked for repeats and, when it carries details of the invoice,
 * reconciled with it. A return is valued as a credit instead. Approval comes after the other
 * checks of the lines, because it depends on the sums they give.
 */
type Receipt = StockPayloadDetails["StockReceived"];

const maxInvoiceLength = 60;
const maxReasonLength = 80;
const maxNoteLength = 300;

/**
 * The whole name has to match: 16 to 64 lowercase hex digits and one of four extensions, so a path
 * or a capital letter is refused.
 */
const isAttachment = matching(/^[0-9a-f]{16,64}\.(jpg|png|webp|pdf)$/);
const isCaptureId = matching(/^[\w-]{6,64}$/);

/**
 * The rate is a fraction below 1: 0.15 passes, while 15 and 1 are refused. A missing rate stays
 * undefined, which keeps it apart from 0 for a zero-rated line.
 */
function vatRateArg(line: CommandArgs): number | undefined {
  const rate = numericArg(line, "vat");
  if (rate === undefined || (rate >= 0 && rate < 1)) return rate;
  throw new StockError("VAT rate must be like 0.15 (or 0 for zero-rated)");
}

/**
 * A missing value is fine and gives undefined, but one that is present and malformed stops the
 * command with the given refusal.
 */
function textLike(isWellFormed: Kind<string>, value: unknown, refusal: string): string | undefined {
  if (!isGiven(value)) return undefined;
  if (!isWellFormed(value)) throw new StockError(refusal);
  return value;
}

function receivedLine(
  catalog: Catalog,
  line: CommandArgs,
  supplier: string | undefined,
  receivedAt: string | undefined,
): ReceivedLine {
  const packed = packedLine(catalog, line, supplier);
  // A rejected quantity of 0 is stored as absent, so that it does not count as an invoice detail
  // in hasInvoiceDetail. An inv_line that is not a whole number from 0 up is dropped without an
  // error.
  return omitAbsent({
    ...packed,
    rejected: ifGiven(nonNegativeNumber, line.rejected, "Rejected quantity") || undefined,
    invoiced: ifGiven(nonNegativeNumber, line.invoiced, "Invoiced quantity"),
    vat: vatRateArg(line),
    price: ifGiven(wholeAmount, line.price, "Price"),
    cost: ifGiven(wholeAmount, line.cost, "Cost"),
    free: line.free ? true : undefined,
    reason: cutArg(line, "reason", maxReasonLength),
    inv_line: intFrom0(line.inv_line) ? line.inv_line : undefined,
    location: lineLocation(catalog, line, receivedAt, packed.code),
  });
}

/**
 * Without an invoice number there is nothing to compare. The supplier is looked up only to name it
 * in the message, so an unlisted one still leads to the refusal.
 */
function requireNewInvoice(
  { state, catalog }: CommandEnv,
  receiptId: string,
  supplier?: string,
  invoice?: string,
): void {
  if (!invoice || !isInvoiceReceived(state.stock, invoiceKey(supplier, invoice), receiptId)) return;
  const listed = catalog.inventory?.suppliers?.find(({ id }) => id === supplier);
  const from = listed ? ` from ${listed.name}` : "";
  throw new StockError(`Invoice ${invoice}${from} was already received. Check the number on the invoice.`);
}

/**
 * The charge before VAT decides: without it, vat and by are ignored. Any value of by other than
 * "qty" becomes "value".
 */
function freightArg(args: CommandArgs) {
  const { ex, vat, by } = recordArg(args, "freight") ?? {};
  if (!isGiven(ex)) return undefined;
  return {
    ex: wholeAmount(ex, "Delivery charge"),
    vat: ifGiven(wholeAmount, vat, "VAT on the delivery charge"),
    by: by === "qty" ? "qty" : "value",
  } as const;
}

/**
 * One of the two totals is enough. With neither, the result is undefined rather than an empty
 * object, which lets againstInvoice keep a plain receipt plain.
 */
function totalsArg(args: CommandArgs): Receipt["totals"] {
  const { ex, inc } = recordArg(args, "totals") ?? {};
  if (!isGiven(ex) && !isGiven(inc)) return undefined;
  return omitAbsent({
    ex: ifGiven(wholeAmount, ex, "Invoice total ex VAT"),
    inc: ifGiven(wholeAmount, inc, "Invoice total incl VAT"),
  });
}

/**
 * Compares with undefined, so a total of 0 is still printed.
 */
function totalsText({ ex, inc }: Receipt["totals"] = {}): string {
  const parts = [
    ex !== undefined && `${formatMoney(ex)} ex VAT`,
    inc !== undefined && `${formatMoney(inc)} incl VAT`,
  ];
  return parts.filter(Boolean).join(", ");
}

function mismatch(totals: Receipt["totals"], { total_ex, total_inc }: InvoiceReconciliation): string {
  const sums = totalsText({ ex: total_ex, inc: total_inc });
  return `the invoice says ${totalsText(totals)}, the lines add up to ${sums}. Check the prices and quantities.`;
}

/**
 * A cost alone is not a detail of the invoice: a line with just a code, quantity and cost stays on
 * the plain path of againstInvoice.
 */
function hasInvoiceDetail({ price, free, rejected, invoiced, vat }: ReceivedLine): boolean {
  return [price, free, rejected, invoiced, vat].some(isGiven);
}

/** A plain receipt keeps its lines as they came; any detail of the invoice has all of them priced. */
function againstInvoice(catalog: Catalog, args: CommandArgs, lines: ReceivedLine[]): Receipt {
  const freight = freightArg(args);
  const totals = totalsArg(args);
  // One priced line among ten is enough to send all ten through reconcileInvoice, and the receipt
  // then carries its lines and a calc.
  if (!freight && !totals && !lines.some(hasInvoiceDetail)) return { lines };
  const tolerance = inventorySettings(catalog).invoice_tolerance;
  const sums = reconcileInvoice({ lines, freight, totals }, catalog.vat_rate, tolerance);
  // Amounts come from the reconciliation, not from the arguments; of the freight only by is taken
  // over as typed. An approver is asked for only when the sums are not ok.
  return {
    lines: sums.lines,
    totals,
    calc: { ex: sums.total_ex, vat: sums.vat, inc: sums.total_inc },
    freight: freight && { ex: sums.freight_ex, vat: sums.freight_vat, by: freight.by },
    credit: sums.credit_ex === 0 ? undefined : { ex: sums.credit_ex, inc: sums.credit_inc },
    approved_by: sums.ok ? undefined : approverFor(args, true, mismatch(totals, sums)),
  };
}

const receiveStock: Command = (env, args) => {
  const location = locationArg(env.catalog, args);
  const supplier = textArg(args, "supplier");
  const invoice = typedArg(args, "invoice", maxInvoiceLength);
  // A line with quantity 0 stays if something was rejected or invoiced: 0 received of 10 invoiced
  // is kept, a bare 0 is not.
  const lines = linesArg(args)
    .map((line) => receivedLine(env.catalog, line, supplier, location))
    .filter(({ qty, rejected, invoiced }) => qty || rejected || invoiced);
  // Withdrawn lines satisfy the need for at least one line, but stay out of the repeat check and
  // the invoice sums.
  const withdrawn = withdrawnArg(args);
  requireLines([...lines, ...withdrawn], "Add at least one item received");
  // Read once, because both repeat checks and the event must use the same id.
  const receipt_id = recordId(env, args, "receipt_id");
  const po_id = textArg(args, "po_id");
  requireNewInvoice(env, receipt_id, supplier, invoice);
  const earlier = listArg(args, "earlier");
  if (isReceivedTwice(env.catalog, env.state.stock, { receipt_id, po_id, earlier, lines })) {
    throw new StockError(receivedMeanwhile());
  }
  const invoice_date = textLike(date, args.invoice_date, "Invoice date must look like 2026-10-09");
  const attachment = textLike(
    isAttachment,
    args.attachment,
    "That invoice photo was not saved. Take it again.",
  );
  // Comes last: no manager is asked to approve what is refused afterwards.
  const receipt = againstInvoice(env.catalog, args, lines);
  // The lines must follow the spread of the receipt, whose own lines would otherwise replace the
  // list that includes the withdrawn ones. A malformed capture is left out silently, unlike a
  // malformed date or attachment.
  return [
    stockEvent("StockReceived", {
      receipt_id,
      by: recordedBy(env, args),
      supplier,
      po_id,
      invoice,
      note: cutArg(args, "note", maxNoteLength),
      invoice_date,
      attachment,
      po_closed: args.po_closed ? true : undefined,
      capture: isCaptureId(args.capture) ? args.capture : undefined,
      ...receipt,
      lines: [...receipt.lines, ...withdrawn],
    }),
  ];
};

function returnedLine(
  env: CommandEnv,
  line: CommandArgs,
  supplier: string,
  usualReason: unknown,
  takenFrom?: string,
): ReturnedLine {
  const packed = packedLine(env.catalog, line, supplier);
  // Only a null or undefined reason falls back to the one for the whole return.
  const reason = line.reason ?? usualReason;
  if (!isOneOf(returnReasons, reason)) throw new StockError("Pick why each item goes back");
  // A typed credit wins, even one of 0. Otherwise the quantity is valued at unit cost and rounded
  // to a whole amount: 0.3 at 251 gives 75.3, so 75.
  const cost =
    ifGiven(wholeAmount, line.cost, "Credit") ?? roundTo(packed.qty * unitCost(env, packed.code), 0);
  const vat = vatRateArg(line);
  // A rate equal to the catalog's is left out, and returnStock fills it in again when it adds up
  // the VAT.
  return omitAbsent({
    ...packed,
    cost,
    vat: vat === env.catalog.vat_rate ? undefined : vat,
    reason,
    location: lineLocation(env.catalog, line, takenFrom, packed.code),
  });
}

const returnStock: Command = (env, args) => {
  const supplier = textArg(args, "supplier");
  if (!supplier) throw new StockError("Pick the supplier the stock goes back to");
  const location = locationArg(env.catalog, args);
  // The filter runs after the lines are built, so an unknown reason is refused even on a line with
  // quantity 0.
  const lines = linesArg(args)
    .map((line) => returnedLine(env, line, supplier, args.reason ?? "other", location))
    .filter(({ qty }) => qty > 0);
  // Withdrawn lines get a cost of 0 and are not part of the credit sums below.
  const withdrawn = withdrawnArg(args).map((line) => ({ ...line, cost: 0 }));
  requireLines([...lines, ...withdrawn], "Add at least one item to send back");
  const ex = sumBy(lines, ({ cost }) => cost);
  // VAT is rounded per line before adding. With a catalog rate of 0.15, a line of 1000 and a
  // zero-rated line of 333 give ex 1333 and inc 1333 + 150 + 0 = 1483.
  const inc = ex + sumBy(lines, ({ cost, vat = env.catalog.vat_rate }) => roundTo(cost * vat, 0));
  // The need for approval is judged on the credit before VAT.
  return [
    stockEvent("StockReturned", {
      return_id: recordId(env, args, "return_id"),
      supplier,
      lines: [...lines, ...withdrawn],
      credit: { ex, inc },
      by: recordedBy(env, args),
      receipt_id: textArg(args, "receipt_id"),
      invoice: cutArg(args, "invoice", maxInvoiceLength),
      note: cutArg(args, "note", maxNoteLength),
      approved_by: approverForLoss(env, args, ex, "returns"),
    }),
  ];
};

export const supplierCommands = { receiveStock, returnStock };
