/*
 * Follows a count from CSV text to count lines: the parser alone first, then a whole sheet, then
 * sheets that must be refused, and last the scan lookup that the import also uses to find an item.
 * Everything after the parser runs against one shared catalog, whose awkward entries set up the
 * cases.
 */
import { expect, test } from "vitest";
import { testCatalog } from "../../testing/catalog.ts";
import { lookupStockBarcode } from "../stock-lookup.ts";
import { importCountSheet } from "./count-sheet.ts";
import { parseCsv } from "./parse-csv.ts";

/**
 * The codes "oil" and "OIL" differ in case alone, so an exact match has to win. The Drum belongs
 * to a supplier's item, not to the ingredient's own packs. The barcode "CAN" has the text of an
 * item code but points at an item that is not in the catalog.
 */
const catalog = testCatalog({
  ingredients: [
    {
      code: "CAN",
      name: "Cola can",
      unit: "ea",
      packs: [
        { name: "Case", qty: 12 },
        { name: "Six", qty: 6 },
      ],
    },
    { code: "oil", name: "Olive oil", unit: "ml" },
    { code: "OIL", name: "Fryer oil", unit: "ml" },
    { code: "TAP", name: "Water", unit: "ml", not_stocked: true },
  ],
  inventory: {
    supplier_items: [{ code: "OIL", pack: { name: "Drum", qty: 20000 } }],
    barcodes: [
      { barcode: "0012345678905", code: "CAN", pack: "Case" },
      { barcode: "7 12345 67890 4", code: "OIL", pack: "Drum" },
      { barcode: "A1", code: "CAN", pack: "Pallet" },
      { barcode: "A2", code: "CAN", pack: "Case", qty: 4 },
      { barcode: "CAN", code: "GONE" },
    ],
  },
});

// In the first text the doubled quotes and the line break stay inside one field, the row of blanks
// is dropped, and a lone carriage return ends a row. In the last, one tab against one semicolon
// goes to the tab.
test.each<[string, string[][]]>([
  ['\uFEFFa,"b,""c""\nd"e\r\n , \r\n12" base,\rx', [["a", 'b,"c"\nde'], ['12" base', ""], ["x"]]],
  [
    "a;b\n1,5;2",
    [
      ["a", "b"],
      ["1,5", "2"],
    ],
  ],
  ["a\tb;c", [["a", "b;c"]]],
])("CSV %j", (text, rows) => {
  expect(parseCsv(text)).toEqual(rows);
});

test("rows are found by code, barcode or name, and a failed row does not use up its item", () => {
  // "Pack size (g)" is no accepted heading, so the 99 under it is ignored. Row 3 finds the can by
  // its barcode after its code fails, and gives 2 × 6 + 1.5 = 13.5. The empty line takes no row
  // number, so OIL is row 5.
  const sheet = [
    " Item Code ;Name;EAN;Full packs;Units;Counted;Pack;Pack size (g)",
    "can;;;x",
    "NEW;;A1;2;1,5;;six;99",
    "",
    "NOBODY;;;;;",
    "OIL;;;;5;1 000",
    ";olive OIL;;;0",
    "CAN;;;1",
  ];
  expect(importCountSheet(catalog, sheet.join("\n"))).toEqual({
    lines: [
      { code: "CAN", name: "Cola can", unit: "ea", qty: 13.5, packs: 2, loose: 1.5, row: 3 },
      { code: "OIL", name: "Fryer oil", unit: "ml", qty: 1000, loose: 5, row: 5 },
      { code: "oil", name: "Olive oil", unit: "ml", qty: 0, row: 6 },
    ],
    errors: [
      { row: 2, message: "Cola can: the count must be a number" },
      { row: 7, message: "Cola can is on the sheet twice" },
    ],
    skipped: 1,
  });
});

const header = "code,item,packs,loose,where,pack_qty\n";

// Several rows have two faults, and the message shows which is checked first: TAP is refused
// before its "x" is read, and -1 before the unknown roof.
test.each([
  [" \n", 0, "The file is empty"],
  ["sku,qty", 1, "The first row must name the columns: code, item, packs, loose (download the template)"],
  ["code,amount", 1, "Add a packs and a loose column (or a qty column) with what was counted"],
  [`${header}X,Cola can,1`, 2, "Unknown item X"],
  [`${header},,1`, 2, "Unknown item (blank)"],
  [`${header}TAP,,x`, 2, "Water is not counted (not stocked)"],
  [`${header}CAN,,1,-1,roof`, 2, "Cola can: the count can't be negative"],
  [`${header}CAN,,1,,roof`, 2, 'Cola can: unknown location "roof"'],
  [`${header}CAN,,1,,STOREROOM`, 2, "Cola can: this row is for Storeroom, not the location being counted"],
  [`${header}OIL,,1,,bar`, 2, "Fryer oil has no pack size: count it in ml"],
  [
    `${header}CAN,,1,,,24`,
    2,
    "Cola can: the sheet says a Case is 24, the menu says 12. Download a new template.",
  ],
])("%j is refused", (text, row, message) => {
  const locations = [
    { id: "main", name: "Storeroom" },
    { id: "bar", name: "Bar" },
  ];
  const sheet = importCountSheet(catalog, text, { location: "bar", locations });
  expect(sheet).toEqual({ lines: [], errors: [{ row, message }], skipped: 0, location: "bar" });
});

// Leading zeros and spaces make no difference to a barcode. A2's own quantity of 4 overrides the
// Case's 12, and "CAN" gives null because the barcode goes before the item code.
test.each([
  ["012345678905", { code: "CAN", qty: 12, pack: "Case", name: "Cola can" }],
  ["0712345678904", { code: "OIL", qty: 20000, pack: "Drum", name: "Fryer oil" }],
  [" A 1", { code: "CAN", qty: 1, pack: "Pallet", name: "Cola can" }],
  ["A2", { code: "CAN", qty: 4, pack: "Case", name: "Cola can" }],
  ["tap", { code: "TAP", qty: 1, name: "Water" }],
  ["CAN", null],
  [" ", null],
])("scanning %j", (scanned, match) => {
  expect(lookupStockBarcode(catalog, scanned)).toEqual(match);
});
