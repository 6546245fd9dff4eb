// The agent's store of invoice photos, and head office's reading of them. Nothing here can read a picture:
// a new scan comes back without lines, unless `reading` says what is on it. One read invoice waits from the start.
import { createHash } from "node:crypto";
import {
  type CommandArgs,
  escapeMarkup,
  formatMoney,
  type InvoiceScanResult,
  isEventOf,
  omitAbsent,
  ownEntry,
  type PriceReference,
} from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { StandInHeadOffice } from "../head-office/head-office.ts";
import type { Premises } from "../premises.ts";
import { waitingScan } from "../store/receiving.ts";
import type { StandInAgent } from "../store-agent.ts";

/**
 * Stores invoice pages, turns them into scans and lists the scans that still wait to be received.
 * `attach` files a page under an id, and `scan` takes such ids, asks head office for a reading and
 * keeps the result. Receiving happens elsewhere: a StockReceived event whose `capture` is the
 * scan's id takes it off the waiting list. The same events supply the earlier prices that a new
 * invoice is compared with.
 */
const extensions = {
  "image/jpeg": "jpg",
  "image/png": "png",
  "image/webp": "webp",
  "application/pdf": "pdf",
};
/**
 * Compared with the length of the data URL, not of the file. Base64 needs four characters for
 * three bytes, so the largest file is about 10.5 MiB.
 */
const maxFileLength = 14 * 1024 * 1024;
const maxPages = 10;

/**
 * The id follows from the content, so attaching the same page twice stores it once.
 */
const hashOf = (data: string) => createHash("sha256").update(data).digest("hex").slice(0, 32);
const textIn = (value: unknown) => (typeof value === "string" ? value : undefined);

/** A drawing in place of the photo of its page. */
function drawnPage({ supplier_name = "", invoice, invoice_date, lines, totals }: InvoiceScanResult): string {
  // A row without a number shows no amount, while an amount of zero is still printed.
  const rows: [string, number?][] = [
    [supplier_name.toUpperCase()],
    [`Tax invoice ${invoice} · ${invoice_date}`],
    [""],
    ...lines.map((line): [string, number?] => [
      `${line.invoiced_qty ?? line.qty} × ${line.description}`,
      line.price,
    ]),
    [""],
    ["Total ex VAT", totals?.ex],
    ["VAT", totals?.vat],
    ["Total", totals?.inc],
  ];
  const texts = rows.map(([text, cents], row) => {
    // Rows start at 70 and step by 44, so the 18th sits at 818 on a page 840 high. Seven rows are
    // fixed, which leaves room for 11 invoice lines.
    const y = 70 + row * 44;
    const amount = cents === undefined ? "" : formatMoney(cents);
    return `<text x="40" y="${y}">${escapeMarkup(text)}</text><text x="560" y="${y}" text-anchor="end">${amount}</text>`;
  });
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="840" font-family="monospace" font-size="22"><rect width="600" height="840" fill="#f6f3ea"/>${texts.join("")}</svg>`;
  return `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;
}

export class InvoiceDesk {
  /** What head office reads on the next pages that are scanned. */
  reading?: Partial<InvoiceScanResult>;
  /** Data URLs, by attachment id. */
  private readonly files: KeptRecord<Record<string, string>>;
  private readonly scans: KeptRecord<InvoiceScanResult[]>;
  /**
   * Held apart from the kept scans, because `references` needs its supplier and prices even after
   * that scan is discarded.
   */
  private readonly sample: InvoiceScanResult;

  constructor(
    agent: StandInAgent,
    private readonly office: StandInHeadOffice,
    private readonly premises: Premises,
  ) {
    this.sample = waitingScan(premises.setting.today);
    const page = drawnPage(this.sample);
    const id = `${hashOf(page)}.jpg`;
    this.files = premises.folder.record("invoice-files", { [id]: page });
    this.scans = premises.folder.record("invoice-scans", [{ ...this.sample, files: [id] }]);
    agent.plug({
      handlers: {
        attachFile: ({ data }) => this.attach(textIn(data) ?? ""),
        scanInvoice: (args) => this.scan(args),
        invoiceCaptures: () => this.waiting(),
        invoicePage: ({ id }) => ({ data: this.page(id) }),
        discardInvoiceScan: ({ id }) => this.discard(id),
        invoiceRefs: ({ supplier }) => office.reach(() => ({ refs: this.references(textIn(supplier)) })),
      },
    });
  }

  private receipts() {
    return this.premises.store.log.flatMap((event) =>
      isEventOf(event, ["StockReceived"]) ? event.data : [],
    );
  }

  private attach(data: string) {
    // The extension comes from the type that the data URL declares, not from a look at the
    // content. Without a match the lookup fails and the file is refused.
    const extension = ownEntry(extensions, /^data:([^;]+);base64,/.exec(data)?.[1] ?? "");
    if (!extension) throw new Error("Attach a photo or a PDF");
    if (data.length > maxFileLength) throw new Error("The file is too big");
    const id = `${hashOf(data)}.${extension}`;
    this.files.write({ ...this.files.read(), [id]: data });
    // `queued` only tells the screen that head office is out of reach. The page is stored either
    // way.
    return { id, queued: !this.office.connected() };
  }

  private page(id: unknown): string {
    const data = ownEntry(this.files.read(), textIn(id) ?? "");
    if (!data) throw new Error("That page is not on this till");
    return data;
  }

  private async scan({ files, supplier, po_id }: CommandArgs): Promise<InvoiceScanResult> {
    if (!Array.isArray(files) || files.length === 0) throw new Error("Take a photo of the invoice first");
    if (files.length > maxPages) throw new Error(`At most ${maxPages} pages per invoice`);
    // Called for its error alone: one missing page refuses the whole scan before head office is
    // asked.
    for (const id of files) this.page(id);
    if (!this.office.connected())
      throw new Error("Head office cannot be reached. Try again when the internet is back.");
    const read = await this.office.reach(() => this.reading);
    // A supplier found in the reading outranks the one that the screen sent.
    const from = read?.supplier ?? textIn(supplier);
    // The reading is spread last, so its fields replace the defaults. Without one the scan is kept
    // with `readable` false and no lines.
    const scan = omitAbsent({
      id: `scan-${crypto.randomUUID()}`,
      files,
      supplier: from,
      supplier_name: this.premises.store.catalog.inventory?.suppliers?.find(({ id }) => id === from)?.name,
      po_id: textIn(po_id),
      refs: this.references(from),
      readable: read !== undefined,
      lines: [],
      ...read,
    });
    this.scans.write([...this.scans.read(), scan]);
    return scan;
  }

  private waiting(): InvoiceScanResult[] {
    // Received scans stay in the record and are filtered out here, so the log alone decides what
    // still waits.
    const received = new Set(this.receipts().map(({ capture }) => capture));
    return this.scans.read().filter(({ id }) => !received.has(id));
  }

  private discard(id: unknown): void {
    // An id that matches no scan passes this check and removes nothing, without an error.
    if (this.receipts().some(({ capture }) => capture === id))
      throw new Error("That invoice was received already");
    this.scans.write(this.scans.read().filter((scan) => scan.id !== id));
  }

  /** The supplier's prices from before the log began, and then those of each invoice in it. */
  private references(supplier: string | undefined): Record<string, PriceReference> {
    // Copied, because the loop below writes into it and the sample must keep its own prices.
    const references = supplier === this.sample.supplier ? { ...this.sample.refs } : {};
    for (const receipt of this.receipts().filter((each) => supplier && each.supplier === supplier)) {
      for (const { code, price, invoiced } of receipt.lines) {
        // A line without a price or an invoiced quantity gives no unit price, and a zero quantity
        // would divide by zero.
        if (!price || !invoiced) continue;
        // Receipts come in log order, so the latest invoice wins. A price of 1200 for 10 invoiced
        // gives 120 per unit, and other fields of an earlier reference are kept.
        references[code] = {
          ...references[code],
          prev_unit: price / invoiced,
          prev_invoice: receipt.invoice,
        };
      }
    }
    return references;
  }
}
