// Every screen that is not a store agent's till.
import { test } from "vitest";
import { type BoardRegion, minuteMs, type SignageConfig } from "#core";
import { openNewTablet } from "../../../demo/new-tablet.ts";
import { staff } from "../../../demo/store/staff.ts";
import { press, signIn } from "../cashier.ts";
import { useApp } from "../harness.ts";
import {
  approve,
  dialog,
  happen,
  pin,
  type Route,
  type Step,
  screen,
  tour,
  unfolding,
  visit,
} from "./tour.ts";

const app = useApp({ production: true });

/**
 * Branding is replaced whole and the rest of the head office's part is kept. The edit is never
 * undone, so the kitchen is still light when a later route visits /kds again.
 */
const lightKitchen: Step = ({ restaurant }) =>
  restaurant.headOffice.edit((catalog) => ({
    ...catalog,
    hq: { ...catalog.hq, branding: { kds_theme: "light" } },
  }));

/** Shows this alone: a board that turns its slides would be audited on any of them. */
function board(boards: SignageConfig): Step {
  return ({ page, restaurant }) => {
    // Only the promotions survive from the boards that were there, because the promotion slide
    // needs them. Screens, walls and content set by an earlier route are dropped, so the screen
    // "test" is defined just once. What the caller passes is spread last and wins.
    restaurant.headOffice.edit((catalog) => ({
      ...catalog,
      hq: { ...catalog.hq, boards: { promos: catalog.hq?.boards?.promos, ...boards } },
    }));
    // The navigation comes after the edit, so the page starts with the new boards, and it is
    // returned so that the tour waits for it. The screen in the address has to be the one that
    // slide() and wall define.
    return page.goto("/board?screen=test");
  };
}

/**
 * A layout with a single region has no other slide to turn to. The deal slide, for instance, is
 * one region of kind "deal" with ref "D-FAMILY", and the step after it waits for "Family Feast".
 */
const slide = (region: BoardRegion) =>
  board({ screens: [{ store: "store-1", screen: "test", layout_def: { id: "test", regions: [region] } }] });
/**
 * A wall of one column and one row, so a single page shows all of it. The screen "test" is found
 * here through the cell at 0, 0 and not through a list of screens, and the wall's design has to
 * equal the id under content. Its one scene lasts 600,000 ms, which is ten minutes.
 */
const wall = board({
  walls: [{ id: "wall", cols: 1, rows: 1, design: "menu", cells: [{ screen: "test", col: 0, row: 0 }] }],
  content: {
    walls: [
      {
        id: "menu",
        scenes: [
          {
            id: "pizzas",
            kind: "span",
            duration_ms: 600_000,
            cell: { kind: "category", category: "pizzas" },
          },
        ],
      },
    ],
  },
});

/** A ticket changes colour as it grows late. */
const ticketsOfAllAges: Step = ({ restaurant: { agent, store } }) => {
  const state = store.state();
  // Age goes by place in the list: the first open ticket is new, the second 6 minutes old, the
  // third 12. The tickets are copied, so the new times are only in the message sent to the screen
  // and the store keeps its own.
  const tickets = state.tickets
    .filter(({ bumped }) => !bumped)
    .map((ticket, place) => ({ ...ticket, created_at: Date.now() - place * 6 * minuteMs }));
  agent.send({ t: "state", state: { ...state, tickets } });
};

/**
 * Routes run in this order on one page and one restaurant, and lean on what came before. "kitchen"
 * has no visit because the test opens /kds, and "removed from the dark kitchen" goes on from that
 * same page. It has to precede "light kitchen", whose edit stays. The removal is taken back before
 * the pairing message, so that the second dialog can be reached.
 */
const storeScreens: Record<string, Route> = {
  kitchen: [
    screen("Garlic Bread"),
    ticketsOfAllAges,
    screen("Garlic Bread"),
    happen("cancel"),
    screen("CANCELLED"),
    "Settings",
    approve,
    dialog("This kitchen screen"),
  ],
  "removed from the dark kitchen": [
    ({ restaurant }) => restaurant.agent.setStatus({ removed: true }),
    dialog("This till was removed from its store"),
    ({ restaurant }) => restaurant.agent.setStatus({ removed: false }),
    ({ restaurant }) =>
      restaurant.agent.send({ t: "pairing", state: "waiting", device: "till-1", code: "AB12" }),
    dialog(/^Waiting for the till/),
  ],
  "light kitchen": [
    lightKitchen,
    visit("/kds"),
    screen("Garlic Bread"),
    ticketsOfAllAges,
    screen("Garlic Bread"),
  ],
  "light menu board": [visit("/board?theme=light&rotate=600"), screen("Margherita")],
  "pizza slide": [slide({ id: "a", kind: "category", ref: "pizzas" }), screen("Margherita")],
  "slide without pictures": [slide({ id: "a", kind: "category", ref: "sides" }), screen("Garlic Bread")],
  "deal slide": [slide({ id: "a", kind: "deal", ref: "D-FAMILY" }), screen("Family Feast")],
  "promotion slide": [slide({ id: "a", kind: "promo" }), screen("Kids eat free")],
  "orders slide": [slide({ id: "a", kind: "orders" }), screen("Ready")],
  "tip slide": [slide({ id: "a", kind: "tips" }), screen("Eight even slices")],
  "video wall": [wall, screen("Margherita")],
  "order-ready board": [visit("/board?pickup=1"), screen("Ready")],
  "adding a device": [visit("/pair"), screen(/join code/i)],
  "joining a store": [
    async ({ page, restaurant }) => page.goto(`/?agent=${(await openNewTablet(restaurant)).port}`),
    screen("Join a store"),
  ],
  "waiting to be allowed": [
    happen("screen kds"),
    visit("/kds"),
    dialog(/^Waiting for the till/),
    "Rename",
    dialog(/^Waiting for the till/, "Save"),
  ],
};

test("the kitchen, the boards, and a device that is new to the store", async () => {
  const restaurant = await app.restaurant();
  await tour({ page: await app.open("/kds"), restaurant }, storeScreens);
});

test("the customer display, through a sale", async () => {
  const restaurant = await app.restaurant();
  // Both pages are opened on this one device, so they share its storage, as two windows of one
  // till would.
  const device = await app.device();
  const page = await app.open("/customer-display", device);
  // Written before the till is opened, so the till finds it from its first load on.
  await page.evaluate(() => localStorage.setItem("korvu.customerDisplay", "1"));
  const till = await app.open("/", device);
  // A step that is a plain text would be pressed on the page being toured, which is the display.
  // Wrapped in a function, the press goes to the till, and the tour still waits for it.
  const onTill = (name: string | RegExp) => () => press(till, name);
  await signIn(till);
  const sale: Route = [
    screen("Welcome"),
    onTill("Desserts"),
    onTill(/^Chocolate Brownie/),
    screen("Chocolate Brownie"),
    onTill(/^Pay R/),
    onTill(/^R50/),
    onTill(/^Take cash/),
    screen("Thank you!"),
  ];
  // Only the display is audited. The till is there to move the sale along.
  await tour({ page, restaurant }, { sale });
});

/**
 * Each route needs the one before: the set-up leads to the gate, the gate starts the shift, and
 * "this screen" opens from the top bar of a till in use. "another store" loads a different
 * address, so it comes last.
 */
const webTill: Record<string, Route> = {
  "set-up": [screen("Set up this screen"), /Demo store$/],
  gate: [screen("Who's on the till?"), pin(staff.cashier), "Start shift", screen("Margherita")],
  "this screen": [
    unfolding(".topbar", "This screen"),
    dialog("This screen"),
    "Manager settings…",
    approve,
    dialog("This screen", "Receipt printer"),
    "Ask head office…",
    dialog("This screen", "It works for 10 minutes"),
  ],
  "another store": [visit("/till/?store=another"), screen("Switch store?")],
};

test("the web till", async () => {
  const restaurant = await app.restaurant();
  await tour({ page: await app.open("/till"), restaurant }, webTill);
});
