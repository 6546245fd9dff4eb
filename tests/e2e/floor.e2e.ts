// An evening on the floor, where everything comes at once.
import { expect, test } from "vitest";
import { key, press, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Plays one evening on two tills that share a restaurant, with happenings from outside falling
 * between their presses. What one till does is checked on the other, so the steps build on each
 * other: the call is answered, table 3 moves to 6, and 6 is paid and cleared. The order of the
 * waits matters, since a press made before the other till has caught up would test nothing.
 */
const app = useApp();

test("a table that calls is moved on another till, and pays by card under a platform's offer", async () => {
  // The delay keeps the card payment under way long enough for the offer to appear on top of it.
  const restaurant = await app.restaurant({ cardAfterMs: 3000 });
  const [till, other] = [await app.open("/"), await app.open("/")];
  for (const page of [till, other]) {
    await signIn(page);
    await press(page, "Tables");
  }
  await restaurant.happen("call 3 bill");
  await sees(other, "Table 3 asked for the bill");
  await press(till, "Done");
  await key(other, "Done").waitFor({ state: "detached" });

  for (const page of [till, other]) await press(page, "3, Bill printed");
  await press(other, "Move to another table");
  await press(other, "6");
  await sees(till, "How many guests?");
  await press(till, "Close");

  await press(till, "6, Bill printed");
  await press(till, "Pay or split bill");
  await press(till, "Card");
  await press(till, /^Card R/);
  await restaurant.happen("offer mrd");
  const offer = till.getByRole("alertdialog", { name: "New Mr D order" });
  await offer.waitFor();
  // Escape goes to a page that has the offer over a running payment. It must neither stop the
  // payment nor dismiss the offer, which is accepted only after the bill is closed.
  await till.keyboard.press("Escape");
  await expect
    .poll(() => Object.values(restaurant.store.state().orders).find(({ table }) => table === "6"))
    .toMatchObject({ status: "closed", due: 0 });
  await press(offer, /^Accept/);
  await sees(till, /^Mr D order .* accepted/);
  await other.getByRole("alertdialog").waitFor({ state: "detached" });

  await restaurant.happen("order ubereats");
  await sees(till, "Uber Eats order received");
  await press(till, "6, Paid · clear table");
  await press(till, "Clear 6");
  await key(other, "6, Free").waitFor();
});
