/*
 * Puts typed fields through customerForm and draftOfForm, without a delivery area, and checks
 * which become a draft and how the unit joins the address line.
 */
import { expect, test } from "vitest";
import { customerForm, draftOfForm } from "./customer-form.ts";

test.each([
  [{ phone: "082" }, false, undefined],
  [{ name: " Sam ", line: "12 Regent Rd" }, false, { name: "Sam" }],
  [{ name: "Sam", line: " " }, true, undefined],
  [{ name: "Sam", address: "1 Main Rd" }, true, { name: "Sam", address: "1 Main Rd", line: "1 Main Rd" }],
  [
    { name: "Sam", line: "1 Main Rd", unit: "Flat 4", notes: "Gate 12" },
    true,
    { name: "Sam", address: "Flat 4, 1 Main Rd", line: "1 Main Rd", unit: "Flat 4", notes: "Gate 12" },
  ],
])("%j, for delivery: %s, is saved as %j", (typed, delivery, draft) => {
  // Strict equality also fails on a key that holds undefined, so absent fields must be left out.
  expect(draftOfForm(customerForm(typed), delivery)).toStrictEqual(draft);
});
