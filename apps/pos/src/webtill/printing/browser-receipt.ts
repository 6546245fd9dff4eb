// A receipt as a page for the browser's print dialog.
import { dotted, escapeMarkup, translatePrinted } from "#core";
import type { Slip } from "#ui/print-slip.ts";
import type { Receipt, ReceiptLine, ReceiptRow } from "./receipt.ts";

// Browsers leave backgrounds out on paper unless they are told otherwise, and white on white is no title.
const css = `
body { overflow-wrap: anywhere }
h1 { margin: 4px 0; font-size: 16px; text-align: center }
p { min-height: 1.2em; margin: 0 }
hr { margin: 6px 0; border: 0; border-top: 1px dashed #000 }
img { display: block; max-width: 60mm; max-height: 24mm; margin: 0 auto; filter: grayscale(1) }
svg { display: block; width: 32mm; margin: 8px auto }
.centred { text-align: center }
.bold { font-weight: bold }
.size-2 { font-size: 20px }
.size-3 { font-size: 36px }
.inverted { margin: 4px 0; padding: 4px; background: #000; color: #fff; font-weight: bold;
  -webkit-print-color-adjust: exact; print-color-adjust: exact }
.row { display: flex; justify-content: space-between }
.amount { margin-left: 1ch; white-space: nowrap }
.option { padding-left: 2ch; font-size: 10px }
`;

/**
 * A dashed line through the style sheet above.
 */
const rule = "<hr>";

/**
 * Escapes the text, so callers pass plain text and never markup. Classes that are false or
 * undefined fall out, which lets a caller write `bold && "bold"`. An empty text still takes up a
 * line, by the minimum height in the style sheet.
 */
function paragraph(text: string, ...classes: (string | false | undefined)[]): string {
  return `<p class="${classes.filter(Boolean).join(" ")}">${escapeMarkup(text)}</p>`;
}

function htmlBlock({ text, bold, size, invert, qr }: ReceiptLine, svg?: string): string {
  // The drawing goes in as markup, unescaped, and takes the place of the line's text.
  if (qr && svg) return svg;
  // Spaces that pad a title for the receipt printer are trimmed, since the style sheet pads it
  // here. A bold, inverted line of size 2 gets the classes "centred bold size-2 inverted".
  return paragraph(text.trim(), "centred", bold && "bold", size && `size-${size}`, invert && "inverted");
}

/**
 * The label and the amount are pushed to the two edges, and each option follows as a smaller
 * paragraph of its own.
 */
function htmlRow({ label, amount, options = [], bold }: ReceiptRow): string {
  const cells = `<span>${escapeMarkup(label)}</span><span class="amount">${escapeMarkup(amount)}</span>`;
  const details = options.map((option) => paragraph(option, "option")).join("");
  return `<p class="row${bold ? " bold" : ""}">${cells}</p>${details}`;
}

/** `svg` is the foot's QR code; without it, the code's text is printed. */
export function browserReceipt(receipt: Receipt, svg?: string): Slip {
  const { logo, number, label, extraLines } = receipt;
  // Parts that do not apply are empty or undefined, and joining turns both into nothing. Extra
  // lines bring their own rule, so without them no two rules meet. The head is not given the
  // drawing.
  const body = [
    logo ? `<img alt="" src="${escapeMarkup(logo)}">` : "",
    `<h1>${escapeMarkup(receipt.storeName)}</h1>`,
    ...receipt.head.map((line) => htmlBlock(line)),
    receipt.bill ? paragraph(translatePrinted("BILL"), "centred", "bold") : "",
    paragraph(dotted(translatePrinted("Order #{number}", { number }), receipt.printedAt), "centred"),
    label && paragraph(label, "centred"),
    rule,
    ...receipt.items.map(htmlRow),
    rule,
    ...receipt.totals.map(htmlRow),
    rule,
    ...(extraLines.length > 0 ? [...extraLines.map((line) => paragraph(line)), rule] : []),
    ...receipt.foot.map((line) => htmlBlock(line, svg)),
  ];
  return { title: translatePrinted("Receipt #{number}", { number }), body: body.join(""), css };
}
