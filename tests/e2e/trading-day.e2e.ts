// One day in the demo restaurant on the production build, from the first sign-in to the printed flash and the
// next day's opening. With a pencil:
//
//   three brownies at R39: cash, card, and QR rung up as cash   117
//   a table's garlic bread and chips, by card with an R8 tip      80
//   wings for cash, less a refund of R20                          55
//   net sales                                                    252
//   in the drawer: the float of R500, a brownie and the wings    594
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import {
  approveAsManager,
  buttonRestMs,
  key,
  press,
  pressUnfolding,
  sees,
  signIn,
  typePin,
} from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * A single test carries one restaurant from opening to the next morning, with the till and the
 * kitchen screen as two pages on the same store. Each step leaves money, tickets or a shift that
 * later steps count on, so the order of the steps matters and any changed sale changes the cash
 * count and the flash. Small helpers ring up and pay, while checks read the store's log and the
 * printer.
 */
const app = useApp({ production: true, fetchesAhead: true });
const { casual: cashier, manager } = staff;

test("a cashier sells, the kitchen cooks, a manager corrects and closes, and the flash says what was rung up", async () => {
  // The restaurant comes without its morning done, so opening the day, clocking in and starting
  // the shift are left to the test.
  const { agent, store, printer } = await app.restaurant({ morning: false });
  const [till, kitchen] = [await app.open("/"), await app.open("/kds")];
  const dialog = (name: string | RegExp) => till.getByRole("dialog", { name });
  const topBar = till.locator(".topbar");
  // Reads the log afresh on each call and gives the data of one type of event, oldest first.
  const recorded = (type: string) => store.log.filter((event) => event.type === type).map(({ data }) => data);

  async function ringUp(category: string, ...items: RegExp[]): Promise<void> {
    await press(till, category);
    for (const item of items) await press(till.locator(".till-main"), item);
  }

  /** Presses the buttons of the pay sheet, and waits for the receipt. */
  async function pay(...buttons: (string | RegExp)[]): Promise<void> {
    // Slips are counted before the first press, so a receipt that prints quickly is not missed,
    // and a payment that prints two fails.
    const slips = printer.printed.length;
    for (const name of buttons) await press(dialog(/^Pay order/), name);
    await expect.poll(() => printer.printed.length).toBe(slips + 1);
  }

  async function sellBrownie(tender: "Cash" | "Card"): Promise<void> {
    await ringUp("Desserts", /^Chocolate Brownie/);
    await press(till, "Pay R39.00");
    await pay(tender, /^(Take cash|Card) R39/);
  }

  await press(till, "Open trading day");
  await press(dialog("Sign in to sell"), "Clock in");
  await typePin(dialog("Time clock"), cashier);
  await sees(till, "Not clocked in");
  // The button is given time to finish its rest, as a press during it would not count.
  await till.waitForTimeout(buttonRestMs);
  await press(dialog("Time clock"), "Clock in");
  await press(till, "Start shift");
  await sellBrownie("Cash");
  // The next sale follows the reload with no new sign-in or float, so both must have survived it.
  await till.reload();
  await sellBrownie("Card");
  await sellBrownie("Cash");
  expect(recorded("OrderOpened")).toMatchObject(Array(3).fill({ server: cashier.name }));

  await pressUnfolding(topBar, "Orders");
  // The first row is the latest sale, the second brownie for cash. Its correction to QR is what
  // leaves one brownie each for cash, card and QR.
  await key(dialog("Orders"), "Tender").first().click();
  await approveAsManager(till, manager.pin);
  await press(till, "QR");
  await press(till, "Rang the wrong tender");
  await press(till, `Correct · approved by ${manager.name}`);
  await sees(till, "R39.00 corrected to qr");
  expect(recorded("TenderCorrected")).toMatchObject([{ by: cashier.name, approved_by: manager.name }]);

  await press(topBar, "Tables");
  await press(till, "6, Free");
  await press(till, /^Seat \d at 6/);
  await ringUp("Sides", /^Garlic Bread/, /^Chips/);
  await key(till, /^1× Chips/).waitFor();
  await press(till, /^Add to table/i);
  await key(till, "6, In kitchen").waitFor();

  // Every ticket is tapped at each of its stations.
  await sees(kitchen, "Garlic Bread");
  // What remains to be cooked is read from the store and not from the screen, which may lag behind
  // a tap.
  const openTickets = () => store.state().tickets.filter(({ bumped }) => !bumped);
  while (openTickets().length > 0) {
    // A tap counts once the store has logged something new. Noting the length before the click
    // keeps the loop from tapping again on a screen that has not moved on yet.
    const logged = store.log.length;
    await kitchen.locator(".kds-ticket").first().click();
    await expect.poll(() => store.log.length).toBeGreaterThan(logged);
    await kitchen.waitForTimeout(buttonRestMs);
  }
  await sees(kitchen, "All day: nothing waiting");

  await press(till, /^6, /);
  await press(till, "Pay or split bill");
  // Ten percent of R80.00 is the R8.00 tip. It is charged on the card but stays out of net sales.
  await pay("Card", "10% R8.00", "Card R80.00 + tip R8.00");
  await press(till, "6, Paid · clear table");
  await press(till, "Clear 6");

  await press(topBar, "Counter");
  await ringUp("Sides", /^Wings/);
  await press(till, "Pay R75.00");
  await pay("Cash", /^R100/, "Take cash · change R25.00");
  await pressUnfolding(topBar, "Orders");
  await key(dialog("Orders"), "Refund").first().click();
  await approveAsManager(till, manager.pin);
  await press(dialog(/^Refund order/), "R20.00");
  await press(till, "Wrong order");
  await press(till, "Refund R20.00 cash");
  await sees(till, /^Refunded R20.00/);

  await press(topBar, /Sign out$/);
  await signIn(till, manager);
  await pressUnfolding(topBar, "Close day");
  await press(till, "Cash up");
  await press(till, /^Cash drawer/);
  await press(till, /^Cash up/);
  // 59 × R10 and 4 × 100c make R594, just what the drawer should hold: the float of R500, R39 for
  // a brownie, and R75 less R20 for the wings.
  await till.getByRole("textbox", { name: "R10", exact: true }).fill("59");
  await till.getByRole("textbox", { name: "100c", exact: true }).fill("4");
  await press(till, "Close the shift");
  await sees(till, "Last cash-up: balanced");
  await till.keyboard.press("Escape");
  await press(dialog(/^Stock/), "Close");
  // With the shift closed the till asks for a float again. The time clock and the closing of the
  // day must both be reachable from that sheet.
  await press(dialog("Opening float for this till"), "Time clock");
  await press(dialog("Time clock"), "Close");
  await press(dialog("Opening float for this till"), "Close day");
  // The cashier signed out of the till but is still clocked in, which has to be settled before the
  // day can close.
  await press(till, "Clock them out now");
  await sees(till, "Everything is done");

  // The link goes as the agent closes the day, and takes the answer with it.
  agent.loseNextAnswer();
  await press(dialog(/^Close trading day/), "Close day");
  await expect.poll(() => recorded("DayClosed")).toMatchObject([{ closed_by: manager.name }]);
  // The links drop only after the closing is in the log, so the till has to learn the outcome when
  // it is connected again.
  agent.dropLinks();
  await sees(till, /^Trading day .* closed/);
  const card = till.getByRole("region", { name: /^Day .* closed/ });
  // The tenders add up to the net sales: R94 cash + R119 card + R39 QR = R252. The card figure is
  // a brownie and the table's R80, with the tip listed apart. Five orders are three brownies, the
  // table and the wings.
  expect(await card.innerText()).toMatch(
    /R252.00\s+Orders\s+5\s+Refunds\s+R20.00\s.*Cash\s+R94.00\s+Card\s+R119.00\s+QR\s+R39.00\s+Tips\s+R8.00/s,
  );
  await press(card, "Print again");
  await sees(till, "Flash printed");
  // The last two slips are the flash printed at closing and its reprint, which must be identical.
  const [atClose, again] = printer.printed.slice(-2);
  expect(atClose).toMatch(/Net sales +R252.00/);
  expect(again).toBe(atClose);

  await press(till, "New day");
  await press(till, "Start shift");
  await sellBrownie("Cash");
  // The lost answer must not have made the till close the day a second time, nor close the new
  // one.
  expect(agent.commands("closeDay")).toHaveLength(1);
});
