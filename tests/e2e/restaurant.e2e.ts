// The demo restaurant, as a newcomer meets it: the plain address, a sale, and the kitchen in a second window.
import { expect, test } from "vitest";
import { key, press, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();

test("a card sale is printed and cooked, though head office publishes a catalogue in the middle of it", async () => {
  const restaurant = await app.restaurant();
  const [till, kitchen] = [await app.open("/"), await app.open("/kds")];
  await signIn(till);
  await press(till, "Desserts");
  await press(till, /^Chocolate Brownie/);
  await key(till, /^Pay.*39/).waitFor();
  restaurant.headOffice.edit((catalog) => ({ ...catalog, brand: "Korvu Demo Pizzeria" }));
  await press(till, /^Pay.*39/);
  await press(till, "Card");
  await press(till, /^Card.*39/);

  await expect.poll(() => restaurant.printer.printed).toEqual([expect.stringMatching(/Paid card +R39.00/)]);
  await sees(kitchen, "Chocolate Brownie");
});
