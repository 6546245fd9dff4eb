/*
 * Checks the functions behind the printers dialog: naming and adding printers, moving the receipt
 * mark, dropping empty fields, refusing a save and wording the warnings. Lists are built from
 * small USB printers, and the warnings are compared as a whole list, so their order matters as
 * much as their text.
 */
import { expect, test } from "vitest";
import type { PrinterConfig } from "#core";
import { addPrinter, changePrinter, nameRefusal, printerWarnings, withoutEmpty } from "./printer-list.ts";

const usb = (id: string, more?: Partial<PrinterConfig>): PrinterConfig => ({ id, kind: "usb", ...more });
const stations = ["Grill", "Bar", "Pizza"].map((name) => ({ code: name.toLowerCase(), name }));

test("added printers get names of their own, and only one printer prints receipts", () => {
  const label = "x".repeat(35);
  const three = [1, 2, 3].reduce<PrinterConfig[]>((list) => addPrinter(list, { kind: "usb" }, label), []);
  // The label of 35 characters is cut to 30 for the first printer, and to 26 for the next two to
  // make room for their numbers.
  expect(three.map(({ id }) => id)).toEqual(["x".repeat(30), `${"x".repeat(26)} 2`, `${"x".repeat(26)} 3`]);
  const receipts = (list: PrinterConfig[]) => list.map(({ receipt }) => Boolean(receipt));
  expect(receipts(three)).toEqual([true, false, false]);
  expect(receipts(changePrinter(three, 2, { receipt: true }))).toEqual([false, false, true]);
});

test("empty fields are not sent, but false is", () => {
  const printer = usb("A", { device: "", stations: [], port: undefined, receipt: false });
  expect(withoutEmpty(printer)).toStrictEqual({ id: "A", kind: "usb", receipt: false });
});

test.each([
  [["A", "B"], undefined],
  [["A", " "], "Give every printer a name."],
  [["Bar", "bar"], "Two printers are called bar. Give each its own name."],
])("saving printers named %j", (names, refusal) => {
  expect(nameRefusal(names.map((name) => usb(name)))).toBe(refusal);
});

test("the warnings name all that would not be printed", () => {
  expect(printerWarnings([], stations)).toEqual([]);
  // Both tick grill, neither prints receipts, nobody takes Bar or Pizza, and wok is not among the
  // stations: one cause for each warning below, in the order the function looks for them.
  const printers = [usb("A", { stations: ["grill"] }), usb("", { stations: ["grill", "wok"] })];
  expect(printerWarnings(printers, stations)).toEqual([
    "No printer prints receipts: receipts won't print and the cash drawer won't open.",
    "Grill is ticked on A and a printer without a name: only A will print it.",
    "Bar, Pizza items won't print (no printer for those stations).",
    "A printer has wok, which is not a station on this menu any more.",
  ]);
});
