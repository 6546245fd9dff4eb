/*
 * Checks the printers' line of text in both directions, the messages for a wrong entry, and the
 * merge of an edit into the stored list.
 */
import { expect, test } from "vitest";
import { mergePrinters, parsePrinters, printersText } from "./printers-text.ts";

test("printers are read from their text, and written back to it", () => {
  const printers = [
    { id: "net-10.0.0.5", host: "10.0.0.5", port: 9100, stations: ["make", "oven"], receipt: false },
    { id: "net-bar-1", host: "bar-1", port: 9101, stations: ["bar"], receipt: true },
  ];
  // The blank entry between ";;" is skipped. Written back, port 9100 is left out and "receipt"
  // comes last, wherever it was typed.
  expect(parsePrinters(" 10.0.0.5 make, oven;; bar-1:9101 receipt bar; ")).toEqual(printers);
  expect(printersText(printers)).toBe("10.0.0.5 make,oven; bar-1:9101 bar receipt");
});

// Blank entries are not counted, so "b_c" is printer 2, though it is the third part. ",," is not
// blank, but leaves no host.
test.each([
  ["a; ; b_c make", "Printer 2: start with its IP address"],
  [":9100", "Printer 1: start with its IP address"],
  [",,", "Printer 1: start with its IP address"],
  ["a:0", "Printer 1: bad port"],
  ["a:65536", "Printer 1: bad port"],
  ["a:x", "Printer 1: bad port"],
])("%j is refused", (text, error) => {
  expect(parsePrinters(text)).toBe(error);
});

// "Bar" has no stored port, which counts as 9100, so typed "a" matches it and keeps its id and
// drawer. "b:9101" would also be "net-b", so its port is added.
test("an edit loses nothing that the text cannot say, and gives no two printers one name", () => {
  const usb = { id: "Counter", kind: "usb", stations: ["make"], receipt: true };
  const bar = { id: "Bar", kind: "network", host: "a", drawer: "high" };
  const stored = [usb, bar, { id: "Gone", host: "z" }];
  expect(printersText(stored)).toBe("a; z");

  const typed = parsePrinters("a bar; b; b:9101");
  expect(typeof typed === "string" ? typed : mergePrinters(stored, typed)).toMatchObject([
    usb,
    { ...bar, stations: ["bar"] },
    { id: "net-b" },
    { id: "net-b-9101" },
  ]);
});
