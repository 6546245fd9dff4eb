/*
 * Drives the counting tools in a browser page by scanner, by keyboard and by file, with both
 * callbacks replaced by mocks. Each test looks at the message shown and at what reached the
 * callbacks, so that neither can go wrong alone.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { suppliedCatalog } from "#core/testing";
import { testStore } from "#test-store";
import { chooseFiles, scanBarcode } from "../../../../../tests/component/scanner.ts";
import { CountTools } from "./count-tools.tsx";

function open() {
  const [onScan, onImport] = [vi.fn(), vi.fn()];
  testStore({ catalog: suppliedCatalog }).render(() => <CountTools onScan={onScan} onImport={onImport} />);
  return { onScan, onImport };
}

test("a scanned or typed code counts one, and an unknown one nothing", async () => {
  const { onScan } = open();
  scanBarcode("6012");
  scanBarcode("9999");
  await expect.element(page.getByText("Cola · Case +1")).toBeVisible();
  await expect.element(page.getByText("Barcode 9999 is not on any stock item")).toBeVisible();
  await page.getByLabelText("Barcode").fill(" bun ");
  // The first Enter sends the trimmed "bun" and empties the field. The second finds it empty and
  // must add nothing, which is why two calls are expected and not three.
  await userEvent.keyboard("{Enter}{Enter}");
  expect(onScan.mock.calls).toEqual([
    ["COLA", 12, "Case"],
    ["BUN", 1, undefined],
  ]);
});

test("a sheet fills in its good rows and lists the first of its bad ones; a workbook is refused", async () => {
  const { onImport } = open();
  await chooseFiles(new File(["code,qty\nBUN,1"], "count.XLSX"));
  await expect.element(page.getByText(/^Save the sheet as CSV/)).toBeVisible();
  // One good row and twelve bad: the message counts all twelve, while the list stops at eight.
  await chooseFiles(new File([`code,qty\nBUN,5${"\nNOPE,1".repeat(12)}`], "count.csv"));
  await expect.element(page.getByText("1 items filled in from the sheet, 12 rows need fixing")).toBeVisible();
  expect(page.getByText(/^Row \d+: /).elements()).toHaveLength(8);
  expect(onImport.mock.calls).toMatchObject([[[{ code: "BUN", qty: 5 }]]]);
});
