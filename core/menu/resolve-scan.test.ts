/*
 * Scans run against a test catalogue altered so that each outcome can be reached: a line, a sheet,
 * a refusal or an unknown code. The products get barcodes and a daypart, and the expected objects
 * name only the fields that matter to the case. The expansion of short UPC-E codes is then tested
 * by itself.
 */
import { expect, test } from "vitest";
import type { Product } from "../catalog/catalog.ts";
import { testCatalog } from "../testing/catalog.ts";
import { upcEToUpcA } from "./lookup-code.ts";
import { resolveScan, type ScanOptions } from "./resolve-scan.ts";

/**
 * Keyed by the original sku, also for the coffee, whose sku becomes a row of digits to show that
 * such a code can still name a product directly.
 */
const changes: Record<string, Partial<Product>> = {
  COLA: { barcodes: [{ code: "012000003455" }, { code: "BIG", size: "L" }] },
  CHIPS: {
    barcodes: [
      { code: "77", size: "L" },
      { code: "78", size: "XL" },
    ],
  },
  BURGER: { dayparts: ["lunch"] },
  COFFEE: { sku: "600100200300" },
};

const catalog = testCatalog({
  products: testCatalog().products.map((product) => ({ ...product, ...changes[product.sku] })),
  categories: [{ id: "drinks", name: "Drinks", channels: ["counter"] }],
  dayparts: [
    { id: "day", name: "All day", from: "06:00", to: "23:00" },
    { id: "lunch", name: "Lunch", from: "11:00", to: "15:00" },
  ],
});

/**
 * Without an offset the string is read as local time, the same clock that the dayparts are
 * compared with, so the cases hold in any zone.
 */
const at = (time: string) => ({ at: new Date(`2024-03-08T${time}`) });

// The "big" rows pin the order of refusals: the missing can outranks the bar, and the bar outranks
// the size. At 15:00 lunch is already over, as the end is exclusive. XL is shown by its id for
// want of a name.
test.each<[string, ScanOptions, object]>([
  ["0012000003455", {}, { kind: "add", line: { sku: "COLA" } }],
  ["0123 4505\n", {}, { kind: "add", line: { sku: "COLA" } }],
  ["77", {}, { kind: "add", line: { sku: "CHIPS", size: "L" } }],
  ["600100200300", {}, { kind: "add", product: { name: "Coffee" } }],
  ["burger", at("12:30"), { kind: "add" }],
  ["marg", {}, { kind: "pick", sheet: "pizza" }],
  ["misc", {}, { kind: "pick", sheet: "price" }],
  ["chips", {}, { kind: "pick", sheet: "options" }],
  ["steak", {}, { kind: "pick", sheet: "options" }],
  ["big", { unavailable: ["ing:CAN"], channel: "bar" }, { kind: "refused", message: "Cola: No cola can" }],
  ["cola", { avail: { COLA: { available: false } } }, { message: "Cola: sold out" }],
  ["big", { channel: "bar" }, { message: "Cola is not sold on bar tabs" }],
  ["burger", at("15:00"), { message: "Burger is sold only at Lunch 11:00–15:00" }],
  ["big", {}, { message: "Cola is not sold in Large" }],
  ["78", {}, { message: "Chips is not sold in XL" }],
  [" no pe ", {}, { kind: "unknown", code: "nope" }],
])("scanning %j with %j", (scanned, options, result) => {
  expect(resolveScan(catalog, scanned, options)).toMatchObject(result);
});

// The seventh digit decides where the zeros go: 01234531 ends its body in 3, so 123 is followed by
// five zeros and 45. Only codes starting with 0 or 1 can be expanded.
test.each([
  ["04252614", "042100005264"],
  ["01234531", "012300000451"],
  ["01234543", "012340000053"],
  ["11234579", "112345000079"],
  ["21234579", undefined],
])("UPC-E %s is UPC-A %s", (short, long) => {
  expect(upcEToUpcA(short)).toBe(long);
});
