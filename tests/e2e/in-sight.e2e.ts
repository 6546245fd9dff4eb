// What a person can see and reach on a crowded screen, measured in the built app.
import type { Locator, Page } from "playwright-core";
import { describe, expect, test } from "vitest";
import type { AgentStatus, Catalog } from "#core";
import { demoCatalog } from "#frame/mock/demo-catalog.ts";
import { buttonRestMs, key, openTill, press } from "./cashier.ts";
import { useApp } from "./harness.ts";

const app = useApp();
const patiently = { timeout: 15_000 };

const tablet = { width: 1024, height: 768 };
/**
 * The test for a table of 20 compares its viewport with this very object, so a copy with the same
 * numbers in its list would take the wider screen's path.
 */
const phone = { width: 390, height: 844 };

/** Whole and uncovered: a finger near any of its four edges would land on it. */
function isInSight(thing: Locator): Promise<boolean> {
  return thing.evaluate((element) => {
    const { left, right, top, bottom } = element.getBoundingClientRect();
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    // A child of the element, such as a label in a button, counts as a hit. Outside the viewport
    // elementFromPoint gives null, and contains(null) is false, so a thing that is scrolled away
    // is not in sight.
    const hits = (atX: number, atY: number) => element.contains(document.elementFromPoint(atX, atY));
    // Each point lies 2 px inside its edge, because a point on the right or bottom edge already
    // belongs to the neighbour. For a box from 100 to 200 across and 50 to 90 down these are (102,
    // 70), (198, 70), (150, 52) and (150, 88). The corners are not probed.
    return hits(left + 2, y) && hits(right - 2, y) && hits(x, top + 2) && hits(x, bottom - 2);
  });
}

async function expectInSight(...things: Locator[]): Promise<void> {
  for (const thing of things) {
    await expect.poll(() => isInSight(thing), { ...patiently, message: String(thing) }).toBe(true);
  }
}

test("on a small tablet, a table's seats and courses are in sight, and no button moves as the first dish arrives", async () => {
  const { agent, page } = await openTill(app, {}, { viewport: { width: 1024, height: 600 } });
  // The boxes come in document order, so toEqual notices a button that moved, changed its size,
  // came or went.
  const places = async () =>
    Promise.all((await page.locator(".order-keys button").all()).map((button) => button.boundingBox()));
  await press(page, "Sides");
  const before = await places();
  await press(page, /^Chips/);
  await key(page, "Clear").waitFor();
  expect(await places()).toEqual(before);

  await agent.run("openOrder", { channel: "table", table: "12", guests: 4 });
  await press(page, /^Orders/);
  await press(page.getByRole("dialog"), /Table 12/);
  await expectInSight(...(await page.locator(".order-picks button").all()));
});

test.each([{ width: 1024, height: 600 }, phone])(
  "at $width px, three lines of a table of 20 can be read, whatever they are called, and what is chosen is named",
  async (viewport) => {
    const name = "Rib-eye steak from the Highlands, dry-aged on the bone for four weeks";
    // The skus are STEAK0 for 250 g and STEAK1 for 350 g; the names differ only at their end,
    // after a long common part.
    const steaks = ["250 g", "350 g"].map((weight, i) => ({
      sku: `STEAK${i}`,
      name: `${name} (${weight})`,
      category: "sides",
      kind: "item" as const,
      price: 1_234_500,
    }));
    const longNames = { ...demoCatalog, products: [...demoCatalog.products, ...steaks] };
    const { agent, page } = await openTill(app, { catalog: longNames }, { viewport });
    const { order_id } = await agent.run("openOrder", { channel: "table", table: "12", guests: 20 });
    for (let seat = 1; seat <= 8; seat++) {
      await agent.run("addLine", { order_id, line: { sku: `STEAK${seat % 2}` }, seat, course: 2 });
    }
    await press(page, /^Orders/);
    await press(page.getByRole("dialog"), /Table 12/);
    const rows = page.locator("aside.order .rows li");
    // nth counts from zero: with eight lines added, these are the sixth, seventh and eighth rows.
    await expectInSight(rows.nth(5), rows.nth(6), rows.nth(7));

    if (viewport !== phone) await press(page, "Seat 1 · Straight");
    await press(page, "Mains");
    if (viewport === phone) await press(page, "Menu");
    else await page.keyboard.press("Escape");
    await expectInSight(key(page, /Seat 1 · Mains/).first());
  },
);

test.each([tablet, phone])(
  "at $width px, bad news and the device's name outrank good news",
  async (viewport) => {
    const status: AgentStatus = {
      cloud: "up",
      last_sync: Date.now(),
      peers: [{ device: "till-2", role: "till", online: true, last_seen: 0, behind: 0 }],
      aggregators: { ubereats: "live", mrd: "holding" },
      printer_setup: true,
      printers: [{ id: "front", online: false, error: "no paper", receipt: true }],
    };
    const { page } = await openTill(app, { status }, { viewport });
    const chip = (hasText: string) => page.locator(".status-strip .chip", { hasText });
    // The only peer in the status is till-2, so the chip with till-1 is not a peer's.
    await expectInSight(chip("Printer no paper"), chip("Mr D"), chip("till-1"));
  },
);

describe("a kitchen in a rush", () => {
  const skus = ["PZ-REG", "PZ-HAW", "PZ-MARG", "PZ-PEP"];

  async function rush(viewport = tablet) {
    const agent = await app.agent({ role: "kds" });
    await agent.run("openDay");
    // Four dishes in two sizes make eight orders with one line each, on tables such as PZ-REGL.
    // The test that looks for all eight counts relies on this number.
    for (const size of ["L", "M"]) {
      for (const sku of skus) {
        const { order_id } = await agent.run("openOrder", { channel: "table", table: sku + size });
        await agent.run("addLine", { order_id, line: { sku, size } });
        await agent.run("sendOrder", { order_id });
      }
    }
    const page = await app.open(`/kds?agent=${agent.port}`, { viewport });
    await page.locator(".kds-ticket").first().waitFor();
    return { agent, page };
  }

  /** The edges on which a mark is drawn. */
  function markedEdges(page: Page): Promise<string> {
    // A bar may be in the document without being displayed; getClientRects is then empty and its
    // edge is left out. The names keep the order of this list, so a caller writes "below right"
    // and never "right below".
    return page.evaluate(() =>
      ["above", "below", "left", "right"]
        .filter((edge) =>
          [...document.querySelectorAll(`.kds-edge-${edge}`)].some((bar) => bar.getClientRects().length > 0),
        )
        .join(" "),
    );
  }

  test("each edge is marked while there are tickets beyond it, and not for empty columns", async () => {
    const { page } = await rush(phone);
    const expectMarks = (edges: string) => expect.poll(() => markedEdges(page), patiently).toBe(edges);
    await expectMarks("below");
    // The click bumps the ticket into the next column, which lies beyond the right edge of a
    // phone. Until then the columns there are empty and get no mark.
    await page.locator(".kds-ticket").first().click();
    await expectMarks("below right");
    // Sixty pixels hide the top of the column without reaching its end, so "above" joins "below".
    await page
      .locator(".kds-scroll")
      .first()
      .evaluate((column) => column.scrollBy(0, 60));
    await expectMarks("above below right");
    await page.locator(".kds-board").evaluate((board) => board.scrollBy(320, 0));
    await expectMarks("above below left");
  });

  test("all eight counts are in sight, a cancelled ticket looks like no other, and a lost link is loud", async () => {
    const { agent, page } = await rush();
    await expectInSight(page.locator(".kds-all-day li").nth(7));

    const state = agent.store.state();
    const [first, second] = Object.keys(state.orders);
    // Only the tickets of two orders are kept, both made 20 minutes older so that they are late.
    // Spreading false adds nothing, so only the first order's ticket is cancelled, and the second
    // stays as the late one to compare with.
    const tickets = state.tickets
      .filter(({ order_id }) => order_id === first || order_id === second)
      .map((ticket) => ({
        ...ticket,
        created_at: ticket.created_at - 20 * 60_000,
        ...(ticket.order_id === first && { ext_status: "cancelled" as const }),
      }));
    agent.send({ t: "state", state: { ...state, tickets } });
    await expectInSight(page.getByText("CANCELLED").first());
    // The property's name is passed as an argument because the callback runs in the page and
    // cannot see this function's variables.
    const styleOf = (selector: string, name: string) =>
      page
        .locator(selector)
        .first()
        .evaluate((each, of) => getComputedStyle(each).getPropertyValue(of), name);
    const late = ".kds-old:not(.kds-cancelled)";
    // The cancelled ticket's background is compared with the late one's text colour, both as
    // computed, so that no colour has to be written down here.
    expect(await styleOf(".kds-cancelled", "background-color")).toBe(await styleOf(late, "color"));

    agent.goAway();
    await expectInSight(page.locator(".banner-lost"));
    expect(await styleOf(".banner-lost", "font-size")).toBe(await styleOf(".build-line", "font-size"));
  });
});

describe("a till that holds everything at once", () => {
  const catalog: Catalog = {
    ...demoCatalog,
    hq: {
      services: { bar: true, drive_thru: true },
      delivery: true,
      collection: true,
      service_charge: { pct: 10, auto: false, taxable: false, min_covers: 0 },
    },
  };

  /** Offline, a table of six with two courses held, a discount and a part payment, on the panel. */
  async function fullTable(viewport: typeof tablet, dir: string) {
    const { agent, page } = await openTill(app, { catalog, status: { cloud: "down" } }, { viewport });
    const { order_id } = await agent.run("openOrder", { channel: "table", table: "12", guests: 6 });
    for (let seat = 1; seat <= 6; seat++) {
      // Seats 1 to 6 get courses 2, 3, 1, 2, 3, 1: two lines in each course, so holding courses 2
      // and 3 below keeps back four of the six.
      await agent.run("addLine", { order_id, line: { sku: "PZ-REG" }, seat, course: 1 + (seat % 3) });
    }
    await agent.run("applyDiscount", {
      order_id,
      kind: "percent",
      value: 5,
      reason: "promo",
      approved_by: "Ann",
    });
    await agent.run("setServiceCharge", { order_id });
    await agent.run("sendOrder", { order_id, hold_courses: [2, 3] });
    await agent.run("addPayment", { order_id, method: "cash", amount: 1000 });
    // Only the direction is changed, not the language, so the same English names still find the
    // buttons.
    await page.evaluate((direction) => document.documentElement.setAttribute("dir", direction), dir);
    await press(page, /^Orders/);
    await press(page.getByRole("dialog"), /^#\d/);
    return { agent, page, panel: page.locator("aside.order") };
  }

  /** Every button of a place is in sight, or comes into sight with one tap on the button that unfolds it. */
  async function expectWithinTwoTaps(page: Page, place: string): Promise<void> {
    // For a place that is in no .fold the id is undefined, the selector then finds no button, and
    // isVisible answers false at once: its buttons must be in sight without unfolding.
    const id = await page.locator(place).evaluate((part) => part.closest(".fold")?.id);
    const more = page.locator(`[aria-controls="${id}"]`);
    if (await more.isVisible()) {
      await expectInSight(more);
      await more.press("Enter");
    }
    await expectInSight(...(await page.locator(`${place} > button, ${place} .tabs button`).all()));
    // What was unfolded is closed again before the next place is measured, and the wait lets the
    // buttons rest before the next press.
    await page.keyboard.press("Escape");
    await page.waitForTimeout(buttonRestMs);
  }

  test.each([
    [{ width: 1280, height: 800 }, "ltr"],
    [{ width: 1920, height: 1080 }, "ltr"],
    [tablet, "ltr"],
    [tablet, "rtl"],
    [phone, "ltr"],
  ])("at %j %s the lines, the actions and the cash field have room", async (viewport, dir) => {
    const { page, panel } = await fullTable(viewport, dir);
    const onPhone = viewport.width <= 640;
    if (onPhone && (await panel.isVisible())) await press(panel, "Menu");
    await expectInSight(...(await page.locator(".topbar-modes button").all()));
    await expectWithinTwoTaps(page, ".topbar-strip");
    if (onPhone) await press(page, /^View order/);

    const newest = panel.locator(".rows li").last();
    await expectInSight(newest);
    // Without a box the answer is NaN, and a difference with NaN is not less than 2, so a row that
    // is gone fails the check below instead of passing as unmoved.
    const topOf = async (thing: Locator) => (await thing.boundingBox())?.y ?? Number.NaN;
    const place = await topOf(newest);
    // Three offers of 48 px, 144 px in all, are put straight into the page; the newest line must
    // not shift by 2 px or more to make room for them.
    await panel.locator(".order-offers").evaluate((offers) => {
      const offer = '<div class="banner offer" style="height: 48px"></div>';
      offers.insertAdjacentHTML("beforeend", offer.repeat(3));
    });
    await expectInSight(panel.locator(".offer").first());
    expect(Math.abs((await topOf(newest)) - place)).toBeLessThan(2);
    await expectWithinTwoTaps(page, ".order-extras");
    await expectWithinTwoTaps(page, ".order-actions");

    await press(panel, /^Pay & close table/);
    const sheet = page.getByRole("dialog");
    await press(sheet, "Split bill");
    await press(sheet, /^Seat 2 /);
    await expectInSight(
      sheet.locator(".pay-due"),
      sheet.getByLabel("Cash received"),
      ...(await sheet.getByRole("radio").all()),
    );
  });

  test.each([tablet, phone])(
    "at $width px no toast covers a button, and an error is seen",
    async (viewport) => {
      const { agent, page } = await openTill(app, { catalog, status: { hq_link: "pending" } }, { viewport });
      const refusal = "This drawer already has an open shift. Cash it up before you open another one here.";
      agent.handle("openOrder", () => Promise.reject(new Error(refusal)));
      await press(page, "Sides");
      for (let tap = 0; tap < 2; tap++) await press(page, /^Chips/);
      // elementFromPoint passes over what has pointer-events: none, so without this rule a toast
      // that lets taps through could not count as in sight.
      await page.addStyleTag({ content: ".toast { pointer-events: auto }" });
      await expectInSight(page.locator(".toast").last());
      const uncovered = await Promise.all(
        (await page.locator("button:visible").all()).map(async (button) => {
          // Two boxes are apart when one ends before or where the other begins, across or down: a
          // button that ends at 700 and a toast that begins there do not overlap. Without a box
          // the result is null, not false, and so does not fail the check.
          const [a, b] = [await button.boundingBox(), await page.locator(".toast").last().boundingBox()];
          return (
            a &&
            b &&
            (a.x >= b.x + b.width || b.x >= a.x + a.width || a.y >= b.y + b.height || b.y >= a.y + a.height)
          );
        }),
      );
      expect(uncovered).not.toContain(false);
    },
  );

  test("an open delivery shows the address that it will go to, and says that it keeps it", async () => {
    const { agent, page } = await openTill(app, { catalog });
    const customer = { name: "Nomvula", address: "14 Jacaranda Avenue" };
    await agent.run("openOrder", {
      channel: "phone",
      service: "delivery",
      payment_flow: "pay_last",
      customer,
    });
    await press(page, /^Orders/);
    await press(page.getByRole("dialog"), /^#\d/);
    await press(page.locator(".topbar"), "Nomvula");
    await expectInSight(page.getByText("An open order keeps these details"));
    expect(await page.getByLabel("Address").inputValue()).toBe(customer.address);
    expect(await key(page, "Save").isDisabled()).toBe(true);
  });
});
