// Prints on this browser's receipt printer, or without one through the print dialog. A printer that fails is
// never replaced by the dialog: the cashier must hear of it.
import { type Catalog, type DerivedOrder, escapeMarkup, failureText, translate } from "#core";
import { storeNow } from "#ui/clock.ts";
import { printSlip } from "#ui/print-slip.ts";
import { qrSvg } from "#ui/qr-svg.ts";
import { browserReceipt } from "./browser-receipt.ts";
import { eposLines, eposReceipt } from "./epos-document.ts";
import { postEpos } from "./epos-printer.ts";
import { getPrinter } from "./printer-setting.ts";
import { receiptOf } from "./receipt.ts";

/**
 * Resolves once the receipt is handed over, and says where it went: "browser", or "epos:" and the
 * printer's host.
 */
export async function printOrderReceipt(
  order: DerivedOrder,
  catalog: Catalog,
  storeName: string,
  bill = false,
  extraLines: readonly string[] = [],
): Promise<{ printer: string }> {
  // Stamped with the store's time of printing, not with that of the order.
  const receipt = receiptOf(order, catalog, { storeName, at: storeNow(), bill, extraLines });
  const setting = await getPrinter();
  if (!setting) {
    const url = catalog.hq?.receipt?.qr_url;
    // If the QR code cannot be drawn, the receipt is printed all the same, with the code's text in
    // its place.
    const svg = url && (await qrSvg(url, 0).catch(() => undefined));
    await printSlip(browserReceipt(receipt, svg));
    return { printer: "browser" };
  }
  // Any failure is thrown again with the printer's host and a hint for the cashier, so the return
  // below is reached just when the printer reported success.
  await postEpos(setting, eposReceipt(receipt)).catch((failure) => {
    throw new Error(
      translate(
        "Printer {ip}: {message}. Check it is on and, on https, that this browser trusts it (open https://{ip} once).",
        { ip: setting.ip, message: failureText(failure) },
      ),
    );
  });
  return { printer: `epos:${setting.ip}` };
}

/**
 * In the dialog, preformatted text keeps the line breaks and the columns. A printer's failure goes
 * to the caller as it is, without the hint that receipts add.
 */
export async function printLines(lines: readonly string[], title: string): Promise<{ printer: string }> {
  const setting = await getPrinter();
  if (!setting) {
    await printSlip({ title, body: `<pre>${escapeMarkup(lines.join("\n"))}</pre>` });
    return { printer: "browser" };
  }
  await postEpos(setting, eposLines(lines));
  return { printer: `epos:${setting.ip}` };
}
