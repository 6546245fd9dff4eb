// The till and every one of its sheets, with the dialogs that open from them.
import { test } from "vitest";
import type { Product } from "#core";
import { testCatalog } from "#core/testing";
import type { SheetKind } from "../../../apps/pos/src/till/sheets/till-sheet.ts";
import { regulars, vouchers } from "../../../demo/store/customers.ts";
import { staff } from "../../../demo/store/staff.ts";
import { key, signIn } from "../cashier.ts";
import { useApp } from "../harness.ts";
import {
  approve,
  dialog,
  fill,
  happen,
  longTourMs,
  pin,
  type Route,
  type Step,
  screen,
  tour,
  unfolding,
} from "./tour.ts";

const app = useApp({ production: true });
/**
 * Sheets behind the top bar are all reached this way, so a route does not depend on whether the
 * button is in sight or folded away.
 */
const topBar = (name: string | RegExp) => unfolding(".topbar", name);

function first(name: string | RegExp): Step {
  // A text as a step presses the last button of its name. In a list where each row has its own
  // "Refund" or "Swap", this takes the top row instead.
  return ({ page }) => key(page, name).first().click();
}

/** Until a dialog opens. */
function hold(name: RegExp): Step {
  // The button is held until the dialog is there, not for a fixed time, so the app alone decides
  // how long a hold is. No dialog may be open beforehand, or the wait would end at once and the
  // hold would be a mere click.
  return async ({ page }) => {
    // A line that has just come rests.
    await key(page, name).click({ trial: true });
    // Pressing the mouse down has no target of its own and lands wherever the pointer is, so the
    // pointer is first brought over the line. The trial click before it waits until the line can
    // be clicked, without clicking it.
    await key(page, name).hover();
    await page.mouse.down();
    await page.getByRole("dialog").waitFor();
    await page.mouse.up();
  };
}

/** The demo's menu has nothing with options or an open price. */
const moreSides: Product[] = [
  {
    sku: "BURGER",
    name: "Burger",
    category: "sides",
    kind: "item",
    price: 6500,
    modifier_groups: ["extras"],
  },
  {
    sku: "CATCH",
    name: "Catch of the day",
    category: "sides",
    kind: "item",
    price: 0,
    open_price: { min: 100 },
  },
];

/** The builders leave an order on the panel for the sheets after them. */
const sheets: Record<SheetKind, Route> = {
  pizza: [screen("Margherita"), /^Margherita/, dialog("Margherita"), /^Half & half/, dialog("Margherita")],
  deal: ["Deals", /^Family Feast/, dialog("Family Feast"), "Hawaiian", dialog("Hawaiian")],
  price: ["Sides", /^Catch of the day/, dialog("Catch of the day")],
  options: [/^Burger/, /^1× Burger/, dialog("Burger")],
  line: [
    "Desserts",
    /^Chocolate Brownie/,
    screen("Tap a line"),
    hold(/^1×.*Brownie/),
    dialog(/Brownie/, "New price each"),
  ],
  discount: [unfolding(".order", "Discount"), dialog(/^Discount order/)],
  gift: [unfolding(".order", "Gift voucher"), dialog("Sell a gift voucher")],
  pay: [
    /^Pay R/,
    dialog(/^Pay order/),
    "Split bill",
    dialog(/^Pay order/, "Whole bill"),
    "Whole bill",
    "QR code",
    dialog(/^Pay order/, "Other QR"),
    "Account",
    /^Baobab/,
    dialog(/^Pay order/, /^Charge R/),
    "Voucher",
    fill("Voucher number", vouchers.gift.code),
    "Check",
    dialog(/^Pay order/, /left of/),
    "Card",
    dialog(/^Pay order/, "No tip"),
    happen("card unknown"),
    /^Card R/,
    dialog(/^Pay order/, "Slip says approved"),
    "Slip says declined",
    approve,
    happen("card unrecorded"),
    /^Card R/,
    dialog(/^Pay order/, "The card was charged"),
    /^Card R/,
    dialog("Charge again?"),
  ],
  newcustomer: [
    fill("Customer phone number or name", "0825559999"),
    screen("New customer"),
    /^New customer/,
    dialog("New customer"),
  ],
  rewards: [
    fill("Customer phone number or name", regulars.priya.phone),
    screen("Priya Naidoo"),
    /^Priya/,
    "Join rewards",
    dialog("Join rewards"),
  ],
  history: ["History", dialog(/Priya/, "Last orders"), /^Repeat last order/, dialog(/Priya/, /today's menu/)],
  customer: [
    "Delivery",
    dialog("Delivery customer"),
    fill("Phone", regulars.naledi.phone),
    dialog("Delivery customer", "Saved addresses"),
    "Close",
    "Counter",
  ],
  resident: [topBar("Resident"), dialog("Resident"), /^101 Margaret/, screen("Top up")],
  topup: ["Top up", dialog(/^Top up/)],
  meals: [
    topBar("Meals"),
    dialog("Meal booking"),
    fill("Resident number or name", "101"),
    /^101 Margaret/,
    dialog("Meal booking", "Lunch"),
    "Collect today",
    dialog("Meal booking", "Option A"),
    "Close service (no-shows)",
    dialog("Close service (no-shows)"),
    "Close",
    "Collect",
    dialog("Meal collection receipt"),
  ],
  orders: [topBar("Orders"), dialog("Orders", "Recently closed")],
  refund: [topBar("Orders"), first("Refund"), dialog("Manager approval"), approve, dialog(/^Refund order/)],
  tender: [topBar("Orders"), first("Tender"), approve, dialog(/^Correct the tender/)],
  accounts: [
    topBar("Orders"),
    "Customer accounts",
    dialog("Customer accounts"),
    /^Baobab/,
    dialog("Customer accounts", "Payment from"),
  ],
  catering: [
    topBar("Orders"),
    "Catering",
    dialog("Catering", "Coming up"),
    "New quote",
    dialog("Catering", "Send quote"),
  ],
  office: [topBar("Stock & cash"), dialog("Stock and cash", "From head office")],
  stock: [topBar("Stock"), dialog("Stock — what's out")],
  clock: [
    topBar(/^Clock/),
    dialog("Time clock"),
    pin(staff.cashier),
    dialog("Time clock", "Clock out"),
    "Fix a time (manager)",
    approve,
    dialog("Fix a clock time"),
  ],
  roster: [
    topBar("Roster"),
    dialog("Roster", "Swap"),
    first("Swap"),
    approve,
    dialog(/^Swap/),
    "Close",
    "This week",
    dialog("Roster", "Hours"),
    "Log leave (manager)",
    approve,
    dialog("Log leave"),
  ],
  closeday: [topBar("Close day"), dialog(/^Close trading day/, "Net sales")],
  why: [topBar("No sale"), dialog("Why open the drawer?")],
};

// The last argument is this test's own time limit, 420,000 ms or seven minutes, since all the
// sheets are walked in one go.
test(
  "every sheet of the till",
  async () => {
    const restaurant = await app.restaurant({ signedIn: false });
    const { headOffice, agent, setting } = restaurant;
    // The new sides are added after the demo's products, and both have the category "sides", so
    // the "price" and "options" routes find them under one heading. The burger names the group
    // "extras", which is why the modifier groups are brought in along with it. This has to be done
    // before the lunch below is booked, and before the page is opened.
    headOffice.edit(({ hq, products, ...catalog }) => ({
      ...catalog,
      products: [...products, ...moreSides],
      modifier_groups: testCatalog().modifier_groups,
      // Without cut-offs, today's lunch can be booked at any hour.
      hq: { ...hq, meals: { ...hq?.meals, cutoffs: [] } },
    }));
    // The "meals" route depends on this booking: it looks up resident 101, presses "Collect today"
    // and waits for "Option A". The date is the restaurant's own today.
    await agent.run("bookMeal", { resident: "101", date: setting.today, daypart: "lunch", option: "A" });
    const page = await app.open("/");
    // The sheets have no sign-in of their own, so the till must be past its gate before the tour
    // starts.
    await signIn(page, staff.manager);
    // The table is keyed by the kinds of sheet, so a new kind does not compile until it has a
    // route. Order matters when adding one: "options" presses the burger in the category that
    // "price" opened, "history" shows Priya, whom "rewards" looked up, and "topup" presses the
    // button that "resident" brought up.
    await tour({ page, restaurant }, sheets);
  },
  longTourMs,
);
