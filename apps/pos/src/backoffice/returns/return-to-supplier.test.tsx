/*
 * Drives the return form in a real browser page against a test store, from picking the supplier to
 * the stock that is booked. It is one long test because each step builds on the lines left by the
 * one before.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { suppliedCatalog } from "#core/testing";
import { press, testStore } from "#test-store";
import { scanBarcode } from "../../../../../tests/component/scanner.ts";
import { runWithApproval } from "../forms/office-run.ts";
import { ReturnToSupplier } from "./return-to-supplier.tsx";

test("a return is valued at cost until a credit is typed, and is booked once after a lost answer", async () => {
  const store = testStore({ catalog: suppliedCatalog });
  const done = vi.fn();
  store.render(() => <ReturnToSupplier run={runWithApproval()} done={done} />);
  const sendBack = page.getByRole("button", { name: "Send back" });
  // Looked up afresh at each use: last() is Cola's row once it is scanned, below Bun's.
  const credit = page.getByLabelText("Credit ex VAT (R)").last();

  await page.getByLabelText("Back to").selectOptions("Depot");
  await page.getByLabelText("Add an item").selectOptions("Bun");
  // Bun was added with quantity 0, so there is nothing to send.
  await expect.element(sendBack).toBeDisabled();
  scanBarcode("6012");
  scanBarcode("6001");
  // 13 Cola at 250 cents each.
  await expect.element(page.getByText("R32.50")).toBeVisible();
  await credit.fill("6x");
  await expect.element(sendBack).toBeDisabled();
  await credit.fill("6,00");
  await page.getByRole("button", { name: "Poor quality" }).last().click();

  store.loseNextAnswer("returnStock");
  await press("Send back");
  await expect.poll(() => done).toHaveBeenCalledOnce();
  const lines = [{ code: "COLA", qty: 13, reason: "quality", cost: 600 }];
  // Sent twice, yet stock falls by 13 and not 26. Bun is absent, having no quantity.
  expect(store.commands("returnStock")).toMatchObject([{ lines }, { supplier: "depot", lines }]);
  expect(store.till.state.stock?.rows.find(({ code }) => code === "COLA")?.on_hand).toBe(-13);
});
