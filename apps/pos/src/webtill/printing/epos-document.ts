// Receipts and plain pages as ePOS-Print documents: XML in a SOAP envelope. An element without text switches a
// style, which then holds until it is switched back.
import { cutText, escapeMarkup, formatVoucherCode, translatePrinted } from "#core";
import { type Receipt, type ReceiptLine, type ReceiptRow, width, wrapWords } from "./receipt.ts";

/**
 * Cuts the names of items, but not the labels of totals, which wrap instead.
 */
const longestName = 30;

/**
 * The line feed is added after escaping, or it would be printed as text. Every piece of text thus
 * ends its own line.
 */
const printed = (text: string) => `<text>${escapeMarkup(text)}&#10;</text>`;
const centre = '<text align="center"/>';
const left = '<text align="left"/>';
const rule = printed("-".repeat(width));

function qrSymbol(text: string): string {
  return `<symbol type="qrcode_model_2" level="level_m" width="6">${escapeMarkup(text)}</symbol>`;
}

/**
 * Expects elements that are markup already. Empty strings vanish in the join, and each document
 * ends by feeding and cutting the paper.
 */
function eposDocument(elements: readonly string[]): string {
  return [
    '<?xml version="1.0" encoding="utf-8"?>',
    '<s:Envelope xmlns:s="http://schemas.xmlsoap.org/soap/envelope/"><s:Body>',
    '<epos-print xmlns="http://www.epson-pos.com/schemas/2011/03/epos-print">',
    ...elements,
    '<feed line="3"/><cut type="feed"/>',
    "</epos-print></s:Body></s:Envelope>",
  ].join("");
}

/**
 * Wraps the line from the inside out, in reverse, bold and size, and switches each style off again
 * so that it does not run on into the next line. A QR code replaces the text altogether.
 */
function eposBlock({ text, bold, size, invert, qr }: ReceiptLine): string {
  if (qr) return `${qrSymbol(qr)}<feed line="1"/>`;
  let block = printed(text);
  if (invert) block = `<text reverse="true"/>${block}<text reverse="false"/>`;
  if (bold) block = `<text em="true"/>${block}<text em="false"/>`;
  if (size) block = `<text width="${size}" height="${size}"/>${block}<text width="1" height="1"/>`;
  return block;
}

/** A long label is wrapped here, or the printer would break the amount in two. */
function printedRow({ label, amount, options = [] }: ReceiptRow): string {
  // What is left for the label beside the amount and one space: on 42 columns, "R65.00" leaves 35.
  const room = width - amount.length - 1;
  const lines = wrapWords(label, room);
  // The label's last line shares its row with the amount, padded so that the amount ends at the
  // right edge.
  const last = lines.pop() ?? "";
  const details = options.map((option) => cutText(`  ${option}`, width));
  return [...lines, `${last.padEnd(room)} ${amount}`, ...details].map(printed).join("");
}

/**
 * The order of elements matters, as alignment and double size hold until changed. The store's name
 * is wrapped at half the width because its characters are twice as wide. Rows need the left
 * alignment, and the foot sets the centre again. A voucher's QR code carries the bare code, with
 * the grouped form below it for reading.
 */
export function eposReceipt(receipt: Receipt): string {
  const { label, extraLines } = receipt;
  return eposDocument([
    centre,
    '<text dw="true" dh="true"/>',
    ...wrapWords(receipt.storeName, width / 2).map(printed),
    '<text dw="false" dh="false"/>',
    ...receipt.head.map(eposBlock),
    receipt.bill ? printed(translatePrinted("BILL")) : "",
    printed(translatePrinted("Order #{number}", { number: receipt.number })),
    ...(label ? wrapWords(label, width).map(printed) : []),
    printed(receipt.printedAt),
    left,
    rule,
    ...receipt.items.map((item) => printedRow({ ...item, label: cutText(item.label, longestName) })),
    rule,
    ...receipt.totals.map(printedRow),
    ...(extraLines.length > 0 ? [rule, ...extraLines.map(printed)] : []),
    centre,
    ...receipt.foot.map(eposBlock),
    ...receipt.vouchers.flatMap(({ code, amount }) => [
      centre,
      printed(translatePrinted("GIFT VOUCHER {R}", { R: amount })),
      qrSymbol(code),
      printed(formatVoucherCode(code)),
    ]),
  ]);
}

/**
 * Prints the lines as they come, without wrapping them to the width.
 */
export function eposLines(lines: readonly string[]): string {
  return eposDocument([left, ...lines.map(printed)]);
}

export function eposTestPage(): string {
  return eposDocument([printed(translatePrinted("Korvu test print"))]);
}
