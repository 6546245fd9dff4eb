// What stands on an order's receipt or bill, whichever way it is printed.
import {
  type Catalog,
  cutText,
  type DerivedOrder,
  dotted,
  formatMoment,
  formatMoney,
  formatVoucherCode,
  houseAccount,
  type LineItem,
  liveLines,
  type OrderPayment,
  orderNotes,
  ownEntry,
  type ReceiptSettings,
  sumBy,
  translatePrinted,
  vatPercent,
} from "#core";
import {
  aggregatorLabel,
  type DetailWords,
  groupLines,
  itemDetails,
  orderVat,
} from "#frame/display/order-display.ts";

/** In characters. */
export const width = 42;

/** A centred line of the head or the foot. */
export interface ReceiptLine {
  /**
   * On a line with qr set, this still holds the address, while the print shows the code in its
   * place.
   */
  text: string;
  bold?: boolean;
  /**
   * How many times the normal character size, so a line of size 2 has 21 columns and one of size 3
   * has 14.
   */
  size?: 2 | 3;
  /** White on black. */
  invert?: boolean;
  /** Printed as a QR code, in place of the text. */
  qr?: string;
}

/**
 * One line with a label and an amount. The amount is finished text, currency format and minus sign
 * included, so a printer only has to place it.
 */
export interface ReceiptRow {
  label: string;
  amount: string;
  /** Indented under the row. */
  options?: string[];
  bold?: boolean;
}

/**
 * Everything in here has been translated, wrapped or formatted, except the order number and the
 * voucher codes. Whatever prints it needs neither the order nor the catalog.
 */
export interface Receipt {
  storeName: string;
  logo?: string;
  head: ReceiptLine[];
  bill: boolean;
  number: number;
  label: string;
  printedAt: string;
  items: ReceiptRow[];
  totals: ReceiptRow[];
  extraLines: readonly string[];
  foot: ReceiptLine[];
  /**
   * The code is as the order holds it, whereas the row for the same voucher in totals shows it
   * through formatVoucherCode.
   */
  vouchers: { code: string; amount: string }[];
}

const printedMoney = (cents: number) => formatMoney(cents, { print: true });
const gap: ReceiptLine = { text: "" };
const qrApps = { snapscan: "SnapScan", zapper: "Zapper" };

/**
 * Fills each line with as many words as fit and cuts a word that is longer than a whole line. With
 * 5 columns, "ab abcdefg" gives "ab", "abcde" and "fg". The last line is added even when it is
 * empty, so blank text still gives one blank line, which lets an empty header or footer entry act
 * as spacing.
 */
export function wrapWords(text: string, columns: number): string[] {
  const lines: string[] = [];
  let line = "";
  for (let word of text.split(/\s+/).filter(Boolean)) {
    // The 1 is the space before the word. The first word has no line to join and falls through, so
    // no line starts with a space.
    if (line && line.length + 1 + word.length <= columns) {
      line += ` ${word}`;
      continue;
    }
    // The line so far has to go out before a long word is cut up, or the pieces would come ahead
    // of it.
    if (line) lines.push(line);
    // A word of exactly the full width is not cut. What is left over becomes the current line, and
    // later words may still join it.
    for (; word.length > columns; word = word.slice(columns)) lines.push(word.slice(0, columns));
    line = word;
  }
  return [...lines, line];
}

/**
 * Larger characters leave fewer columns, so the text is wrapped at the width divided by the size.
 * Each resulting line carries the same style.
 */
function wrapped(text: string, style: Omit<ReceiptLine, "text"> = {}): ReceiptLine[] {
  return wrapWords(text, width / (style.size ?? 1)).map((line) => ({ text: line, ...style }));
}

/**
 * Settings that are absent or blank leave no line behind. The words for a tax invoice need the
 * setting and stay off a bill, which is handed over before payment is settled.
 */
function receiptHead(settings: ReceiptSettings, bill: boolean): ReceiptLine[] {
  const { address, header = [], vat_no, tax_invoice } = settings;
  return [
    ...(address ? wrapped(address) : []),
    ...header.flatMap((text) => wrapped(text)),
    ...(vat_no ? wrapped(translatePrinted("VAT no. {no}", { no: vat_no })) : []),
    ...(tax_invoice && !bill ? wrapped(translatePrinted("TAX INVOICE"), { bold: true }) : []),
  ];
}

/**
 * Two columns are kept for the space on either side, which widens the black bar around the words.
 * A title of 19 characters makes 21 with its spaces and is printed at double size; one of 20 makes
 * 22 and stays at normal size.
 */
function footerTitle(title: string): ReceiptLine {
  const line = { text: ` ${cutText(title, width - 2)} `, bold: true, invert: true };
  return line.text.length <= width / 2 ? { ...line, size: 2 } : line;
}

/**
 * From top to bottom: the big order number, the title, the footer text, then the QR code with its
 * caption. A missing footer and an empty list both fall back to the thanks.
 */
function receiptFoot(settings: ReceiptSettings, number: number): ReceiptLine[] {
  const { big_number, footer_title, footer, qr_url, qr_label } = settings;
  const bigNumber = [
    gap,
    ...wrapped(translatePrinted("YOUR ORDER #"), { bold: true }),
    ...wrapped(String(number), { bold: true, size: 3 }),
    gap,
  ];
  return [
    ...(big_number ? bigNumber : []),
    ...(footer_title ? [footerTitle(footer_title)] : []),
    ...(footer?.length ? footer : [translatePrinted("Thank you")]).flatMap((text) => wrapped(text)),
    ...(qr_url ? [{ text: qr_url, qr: qr_url }, ...(qr_label ? wrapped(qr_label) : [])] : []),
  ];
}

/**
 * The first that applies wins: the platform the order came from, then the table or tab, then the
 * drive-thru lane. Otherwise the label is empty.
 */
function orderLabel(order: DerivedOrder): string {
  const platform = aggregatorLabel(order);
  if (platform) return platform;
  const { opened } = order;
  // What the order holds now goes before what it was opened with, so a moved table prints its
  // present name. Covers and server below follow the same rule.
  const table = order.table ?? opened.table;
  if (!table) return opened.lane === "drive_thru" ? translatePrinted("Drive-thru") : "";
  const covers = order.covers ?? opened.guests;
  const server = order.server ?? opened.server;
  return dotted(
    opened.channel === "bar"
      ? translatePrinted("Tab {table}", { table })
      : translatePrinted("Table {table}", { table }),
    Boolean(covers) && translatePrinted("{covers} guests", { covers }),
    server && translatePrinted("Served by {server}", { server }),
  );
}

const printedWords: DetailWords = {
  onBase: (name) => translatePrinted("{name} base", { name }),
  without: (name) => translatePrinted("No {name}", { name }),
};

/** A deal has each of its items on a line of its own. */
function optionsOf(item: LineItem, bases: Catalog["bases"]): string[] {
  // A slot can have slots of its own, so this calls itself and flattens them all into one list,
  // each name followed directly by its own details.
  if (item.slots?.length) return item.slots.flatMap((slot) => [slot.name, ...optionsOf(slot, bases)]);
  return itemDetails(item, bases, printedWords);
}

function itemRows(order: DerivedOrder, { bases }: Catalog): ReceiptRow[] {
  // Equal lines are merged by groupLines, and amount is for the whole group: two of the same item
  // give one row that starts with "2 x". A quantity of one is left out.
  return groupLines(liveLines(order), order, { plain: true }).map(({ line: { item }, qty, amount }) => ({
    ...row(qty > 1 ? `${qty} x ${item.name}` : item.name, amount),
    options: optionsOf(item, bases).map((text) => text.replace(/½/g, "1/2")),
  }));
}

/**
 * The sign is put in front of the formatted money, so a deduction is passed as a positive number
 * of cents with "-".
 */
function row(label: string, cents: number, sign = ""): ReceiptRow {
  return { label, amount: sign + printedMoney(cents) };
}

/**
 * Gives a list so that callers can spread it and get no row at all for zero. A missing amount
 * counts as zero.
 */
function rowUnlessZero(label: string, cents = 0, sign = ""): ReceiptRow[] {
  return cents === 0 ? [] : [row(label, cents, sign)];
}

/**
 * Payment at the table is tested first and decides the label whatever the method is.
 */
function paidLabel({ at_table, method, qr_app = "other" }: OrderPayment): string {
  if (at_table) return translatePrinted("Paid at the table (card)");
  // By a platform, in the web shop, or as a caterer's deposit.
  if (method === "aggregator") return translatePrinted("Paid online");
  // The return above has ruled out "aggregator", so this type asks for a word for each remaining
  // method, and one added to the type later fails to compile until it has its word here.
  const words: Record<typeof method, string> = {
    cash: translatePrinted("cash"),
    card: translatePrinted("card"),
    voucher: translatePrinted("voucher"),
    account: translatePrinted("account"),
    qr: ownEntry(qrApps, qr_app) ?? "QR",
  };
  // A stored method that has no word here is printed as it stands.
  return translatePrinted("Paid {method}", { method: ownEntry(words, method) ?? method });
}

/** Less the tip and the change, it comes to what was paid of the total. */
function handedOver({ method, amount, tip = 0, change = 0 }: OrderPayment): number {
  // Cash of 9000 cents with a tip of 500 and change of 500 shows as 10000 handed over; the rows
  // for tip and change then account for the other 1000. Other methods show their amount unchanged.
  return method === "cash" ? amount + tip + change : amount;
}

/** Whose account or wallet it is. */
function holderOf(catalog: Catalog, { account = "" }: OrderPayment): string[] {
  // With no matching account, or one without a name, the list is empty and nothing is indented
  // under the payment.
  const { name } = houseAccount(catalog, account) ?? {};
  return name ? [name] : [];
}

/**
 * The rows read as a sum: subtotal, less discounts, plus service charge, gives the total. VAT
 * follows the total because it is already included in it. Then come the payments, each with its
 * own tip, and after them refunds, change and gift vouchers.
 */
function totalRows(order: DerivedOrder, catalog: Catalog): ReceiptRow[] {
  const { vat_rate } = catalog;
  const { service_charge: service, payments, vouchers = [] } = order;
  // Built even when there is no service charge, hence the optional chaining; the row that uses it
  // is left out in that case.
  const serviceLabel = translatePrinted("Service charge {pct}%{x}", {
    pct: service?.pct,
    x: service?.taxable ? "" : translatePrinted(" (no VAT)"),
  });
  const vatLabel = translatePrinted("VAT {x}% incl", { x: vatPercent(vat_rate) });
  // A payment that was corrected to a card still has the change of its first entry.
  const inCash = payments.filter(({ method }) => method === "cash");
  // Change from all the cash payments goes into a single row, unlike tips, which stay under their
  // own payment.
  const change = sumBy(inCash, (payment) => payment.change ?? 0);
  return [
    ...(order.discount_total || service ? [row(translatePrinted("Subtotal"), order.subtotal)] : []),
    ...rowUnlessZero(translatePrinted("Discounts"), order.discount_total, "-"),
    ...(service ? [row(serviceLabel, service.amount)] : []),
    { ...row(translatePrinted("Total"), order.total), bold: true },
    ...(vat_rate > 0 ? [row(vatLabel, orderVat(order, vat_rate))] : []),
    ...payments.flatMap((payment) => [
      { ...row(paidLabel(payment), handedOver(payment)), options: holderOf(catalog, payment) },
      ...rowUnlessZero(translatePrinted("Tip"), payment.tip),
    ]),
    ...rowUnlessZero(translatePrinted("Refunded"), order.refunded, "-"),
    ...rowUnlessZero(translatePrinted("Change|money"), change),
    ...vouchers.map(({ code, amount }) =>
      row(
        translatePrinted("Gift voucher {formatVoucherCode}", { formatVoucherCode: formatVoucherCode(code) }),
        amount,
      ),
    ),
  ];
}

export interface ReceiptForm {
  storeName: string;
  at: number;
  bill?: boolean;
  /** Never on a bill. */
  extraLines?: readonly string[];
}

/**
 * The only way in to this module's receipt building: it turns an order into finished text for both
 * a receipt and a bill. The two differ in the tax invoice words and the extra lines, which a bill
 * leaves out.
 */
export function receiptOf(order: DerivedOrder, catalog: Catalog, form: ReceiptForm): Receipt {
  const { storeName, at, bill = false, extraLines = [] } = form;
  // Without head office settings a receipt can still be made: the head is empty and the foot has
  // just the thanks.
  const settings = catalog.hq?.receipt ?? {};
  // Whoever packs the food or hands it out reads them here.
  const notes = orderNotes(order, (id) => (id === order.id ? order : undefined));
  return {
    storeName,
    logo: catalog.hq?.branding?.logo,
    head: receiptHead(settings, bill),
    bill,
    number: order.number,
    label: dotted(orderLabel(order), ...notes.map((note) => translatePrinted("Note: {note}", { note }))),
    printedAt: formatMoment(at, "dateTime"),
    items: itemRows(order, catalog),
    totals: totalRows(order, catalog),
    extraLines: bill ? [] : extraLines,
    foot: receiptFoot(settings, order.number),
    vouchers: (order.vouchers ?? []).map(({ code, amount }) => ({ code, amount: printedMoney(amount) })),
  };
}
