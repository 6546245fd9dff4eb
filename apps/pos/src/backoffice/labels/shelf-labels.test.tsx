/*
 * Follows one run through the label view, rendered in a browser against a test store: pick, change
 * location, correct the copies, pick all, print. It then checks the message, the command that was
 * sent and that the view closed once.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { suppliedCatalog } from "#core/testing";
import { press, testStore } from "#test-store";
import { ShelfLabels } from "./shelf-labels.tsx";

test("prints the picked items of a location, with the barcode of a single unit", async () => {
  const locations = [{ id: "bar", name: "Bar" }];
  // Just these two items lie in the bar, so "Pick all" there takes two.
  const inventory = { ...suppliedCatalog.inventory, locations, item_locations: { COLA: "bar", BUN: "bar" } };
  const store = testStore({
    catalog: { ...suppliedCatalog, inventory },
    handlers: { printLabels: () => ({ labels: 20 }) },
  });
  const done = vi.fn();
  store.render(() => <ShelfLabels done={done} />);

  await press("Patty");
  await expect.element(page.getByRole("button", { name: "Print 1 label" })).toBeEnabled();
  await page.getByLabelText("Location").selectOptions("Bar");
  // Choosing a location has dropped the picked Patty.
  await expect.element(page.getByRole("button", { name: "Print 0 labels" })).toBeDisabled();
  await page.getByLabelText("Copies of each").fill("25");
  // The copies are corrected when the field is left: 25 becomes 10.
  await userEvent.tab();
  await expect.element(page.getByLabelText("Copies of each")).toHaveValue("10");
  await press("Pick all");
  // Two items at 10 copies each.
  await press("Print 20 labels");

  await expect.element(page.getByText("20 labels printed")).toBeVisible();
  expect(store.commands("printLabels")).toMatchObject([
    {
      copies: 10,
      labels: [
        { name: "Bun", code: "BUN", barcode: "BUN", note: "Bar" },
        { name: "Cola", code: "COLA", barcode: "6001", note: "Bar" },
      ],
    },
  ]);
  await expect.poll(() => done).toHaveBeenCalledOnce();
});
