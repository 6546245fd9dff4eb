// Fills a count from a spreadsheet saved as CSV. A bad row gives one error and leaves the good ones standing.
import type { Catalog } from "../../catalog/catalog.ts";
import { catalogIndex } from "../../catalog/catalog-index.ts";
import type { StockItem, StockLocation } from "../../catalog/inventory.ts";
import { typedQuantity } from "../../formats/typed-numbers.ts";
import { isFiniteNumber } from "../../values/numbers.ts";
import { mapValues, omitAbsent } from "../../values/records.ts";
import { roundThousandth } from "../quantity.ts";
import { lookupStockBarcode, stockItemByCode, stockItemByName } from "../stock-lookup.ts";
import { parseCsv } from "./parse-csv.ts";

/**
 * The quantity is the total in the item's unit, while packs and loose keep what was typed. With a
 * filled quantity column they need not add up to it: 1000 can stand beside a loose 5.
 */
export interface CountSheetLine {
  code: string;
  name: string;
  unit: string;
  qty: number;
  packs?: number;
  loose?: number;
  /** Among the sheet's non-blank rows; the header is row 1. */
  row: number;
}

/**
 * Row 0 in an error means the file as a whole, row 1 the header, and 2 onwards the rows below it.
 */
export interface CountSheetImport {
  lines: CountSheetLine[];
  errors: { row: number; message: string }[];
  /** Rows with nothing in their count columns. */
  skipped: number;
  location?: string;
}

interface CountSheetOptions {
  /** The location being counted. */
  location?: string;
  locations?: readonly StockLocation[];
}

/**
 * Accepted headings in the form that columnsOf reduces them to, lower-case letters joined by
 * underscores. A name added here in another form would never match.
 */
const headerNames = {
  code: ["code", "item_code", "stock_code"],
  item: ["item", "name", "description"],
  barcode: ["barcode", "ean"],
  location: ["location", "where"],
  packs: ["packs", "full_packs", "cases"],
  loose: ["loose", "units", "loose_units"],
  qty: ["qty", "quantity", "counted", "count"],
  pack: ["pack"],
  pack_qty: ["pack_qty", "pack_size"],
};

type Field = keyof typeof headerNames;
type Row = Record<Field, string>;
/** -1 for a field that the sheet has no column for. */
type Columns = Record<Field, number>;

/**
 * Anything but a letter becomes an underscore, and one is trimmed from each end, so " Item Code "
 * turns into "item_code".
 */
function columnsOf(header: readonly string[]): Columns {
  const names = header.map((cell) =>
    cell
      .toLowerCase()
      .replace(/[^a-z]+/g, "_")
      .replace(/^_|_$/g, ""),
  );
  // When two columns fit one field, the leftmost in the sheet is used, whatever the order of the
  // accepted names.
  return mapValues(headerNames, (accepted) => names.findIndex((name) => accepted.includes(name)));
}

function headerFault({ code, item, barcode, packs, loose, qty }: Columns): string | undefined {
  // An absent column is -1, so the maximum is negative just when the sheet has none of them.
  if (Math.max(code, item, barcode) < 0) {
    return "The first row must name the columns: code, item, packs, loose (download the template)";
  }
  if (Math.max(packs, loose, qty) < 0) {
    return "Add a packs and a loose column (or a qty column) with what was counted";
  }
  return undefined;
}

/**
 * A code that matches nothing still lets the barcode decide, but not the name: "X" beside "Cola
 * can" stays unknown, so a mistyped code is reported and not silently replaced.
 */
function itemOf(catalog: Catalog, { code, barcode, item }: Row): StockItem | undefined {
  const coded = code ? stockItemByCode(catalog, code) : undefined;
  if (coded) return coded;
  const scanned = lookupStockBarcode(catalog, barcode);
  if (scanned) return catalogIndex(catalog).stockItems.get(scanned.code);
  return !code && item ? stockItemByName(catalog, item) : undefined;
}

/**
 * A blank cell, or an import with no location set, passes unchecked. The text starts in lower case
 * because readRow puts the item's name before it.
 */
function locationFault(cell: string, { location, locations = [] }: CountSheetOptions): string | undefined {
  if (!location || !cell) return undefined;
  const named = locations.find(({ id, name }) => id === cell || name.toLowerCase() === cell.toLowerCase());
  if (!named) return `unknown location "${cell}"`;
  return named.id === location ? undefined : `this row is for ${named.name}, not the location being counted`;
}

/** The row's line, or what is wrong with it. */
function readRow(
  catalog: Catalog,
  row: Row,
  options: CountSheetOptions,
): Omit<CountSheetLine, "row"> | string {
  const item = itemOf(catalog, row);
  if (!item) return `Unknown item ${row.code || row.barcode || row.item || "(blank)"}`;
  const { code, name, unit } = item;
  if (item.not_stocked) return `${name} is not counted (not stocked)`;

  // Spaces go first, so a thousands gap as in "1 000" reads as 1000.
  const numberIn = (cell: string) => typedQuantity(cell.replace(/\s/g, ""), unit);
  // A blank cell becomes 0 for packs and loose, but the quantity stays undefined, so that a typed
  // 0 can be told from a blank further down.
  const [packs = 0, loose = 0, qty] = [row.packs, row.loose, row.qty].map(numberIn);
  const counts = [packs, loose, qty ?? 0];
  if (!counts.every(isFiniteNumber)) return `${name}: the count must be a number`;
  if (counts.some((count) => count < 0)) return `${name}: the count can't be negative`;
  const misplaced = locationFault(row.location, options);
  if (misplaced) return `${name}: ${misplaced}`;

  // With no pack name, or one that the item lacks, the item's first pack is taken.
  const pack =
    item.packs?.find((own) => own.name.toLowerCase() === row.pack.toLowerCase()) ?? item.packs?.[0];
  if (packs > 0 && !pack) return `${name} has no pack size: count it in ${unit}`;
  const sheetPackQty = numberIn(row.pack_qty);
  // Packs are multiplied by the menu's size, so a sheet made for another size would give a wrong
  // total. 24 against a Case of 12 is refused, but with no packs counted the size doesn't matter.
  if (packs > 0 && pack && isFiniteNumber(sheetPackQty) && sheetPackQty !== pack.qty) {
    return `${name}: the sheet says a ${pack.name} is ${sheetPackQty}, the menu says ${pack.qty}. Download a new template.`;
  }
  // A filled quantity wins over packs and loose, even when it is 0.
  const counted = roundThousandth(qty ?? packs * (pack?.qty ?? 0) + loose);
  return omitAbsent({ code, name, unit, qty: counted, packs: packs || undefined, loose: loose || undefined });
}

/**
 * Faults in the file or its header end the import with that one error. After that each row stands
 * alone: it is skipped, refused or added, and the result keeps the sheet's order.
 */
export function importCountSheet(
  catalog: Catalog,
  text: string,
  options: CountSheetOptions = {},
): CountSheetImport {
  const location = options.location || undefined;
  const sheet: CountSheetImport = omitAbsent({ lines: [], errors: [], skipped: 0, location });
  const [header, ...body] = parseCsv(text);
  if (!header) return { ...sheet, errors: [{ row: 0, message: "The file is empty" }] };
  const columns = columnsOf(header);
  const fault = headerFault(columns);
  if (fault) return { ...sheet, errors: [{ row: 1, message: fault }] };

  // Holds the codes of accepted lines, so a refused row leaves its item free for a later one.
  const seen = new Set<string>();
  for (const [index, cells] of body.entries()) {
    const row = index + 2;
    // A missing column (-1) and a row that is too short both read as an empty string.
    const fields = mapValues(columns, (column) => cells[column]?.trim() ?? "");
    // These are still strings, so a typed "0" is a count of zero and not a blank.
    if (!fields.packs && !fields.loose && !fields.qty) {
      sheet.skipped += 1;
      continue;
    }
    const line = readRow(catalog, fields, options);
    if (typeof line === "string") {
      sheet.errors.push({ row, message: line });
    } else if (seen.has(line.code)) {
      // The first line stands. Codes are compared after the lookup, so one item found by code and
      // again by barcode is caught too.
      sheet.errors.push({ row, message: `${line.name} is on the sheet twice` });
    } else {
      seen.add(line.code);
      sheet.lines.push({ ...line, row });
    }
  }
  return sheet;
}
