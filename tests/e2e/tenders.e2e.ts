// One bill through every tender that pays by itself, and back again.
import { expect, test } from "vitest";
import { vouchers } from "../../demo/store/customers.ts";
import { staff } from "../../demo/store/staff.ts";
import { approveAsManager, key, press, pressUnfolding, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Each test here sets up its own restaurant, works the till by hand and then checks what came out
 * of the printer or into the store. Totals on the keys are in rand, while the store holds cents,
 * so R78.00 is 7800 there.
 */
const app = useApp();

test("a gift voucher's code is on its receipt, however slow head office is", async () => {
  const restaurant = await app.restaurant();
  const till = await app.open("/");
  await signIn(till);
  await pressUnfolding(till.locator(".order"), "Gift voucher");
  await press(till, "R200.00");
  // The line is slowed only once the voucher is on the order, so the delay falls on the payment
  // and the receipt. The one slip must still carry its twelve-digit code.
  restaurant.headOffice.internet = "slow";
  await press(till, /^Pay.*200/);
  await press(till, /^Take cash/);
  await expect.poll(() => restaurant.printer.printed).toEqual([expect.stringMatching(/\[QR \d{12}\]/)]);
});

test("a wallet and a voucher pay a part each, which is refunded before an account takes the rest", async () => {
  const restaurant = await app.restaurant();
  const till = await app.open("/");
  await signIn(till);
  await pressUnfolding(till.locator(".topbar"), "Resident");
  await press(till, /^117 Fatima/);
  await press(till, "Desserts");
  // Waiting for R39 and then R78 makes sure that each brownie is on the order before the next
  // step.
  for (const total of [/^Pay.*39/, /^Pay.*78/]) {
    await press(till.locator(".till-main"), /^Chocolate Brownie/);
    await key(till, total).waitFor();
  }
  await press(till, /^Pay.*78/);
  await press(till, "Pay R40.00 from wallet");
  await sees(till, "R40.00 paid from Fatima Essop's wallet");

  await press(till, "Voucher");
  await till.getByPlaceholder("Voucher number").fill(vouchers.gift.code);
  await press(till, "Check");
  await till.getByLabel("Amount to take off the voucher").fill("8");
  await press(till, "Pay R8.00 with the voucher");
  await sees(till, "Voucher paid R8.00, R492.00 left on it");
  await press(till, "Cancel");

  // The wallet's R40.00 and the voucher's R8.00 leave R30.00 to pay. Giving the R8.00 back raises
  // that to R38.00, which the account takes.
  await pressUnfolding(till.locator(".order"), "Refund");
  await approveAsManager(till, staff.manager.pin);
  await press(till, "The voucher");
  await press(till, "Wrong order");
  await press(till, "Refund R8.00 voucher");

  await press(till, /^Pay.*38/);
  await press(till, "Account");
  await press(till, /^Baobab/);
  await press(till, "Charge R38.00 to Baobab Architects");
  // Payments come to 4000 + 800 + 3800 = 8600 cents. The order's paid figure is net of the 800
  // given back, so it equals the total of 7800.
  await expect
    .poll(() => Object.values(restaurant.store.state().orders).find(({ total }) => total === 7800))
    .toMatchObject({ status: "closed", paid: 7800, refunded: 800 });
  await till.locator(".resident-card").waitFor({ state: "detached" });
});
