// What others do must not push a button away from under a finger that is on its way to it.
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { press, sees, signIn } from "./cashier.ts";
import { useApp } from "./harness.ts";

/**
 * Notes where the till's buttons are, lets something happen elsewhere, and expects each of them to
 * be where it was. The places are taken once, so shifts add up over the happenings instead of
 * being forgiven one by one. Before each comparison the test waits for the visible result, as the
 * layout could not have changed before that.
 */
const app = useApp();

/** Of every button on the page, but for those of the notices themselves. */
function rememberPlaces(page: Page) {
  // A handle keeps the map inside the page, with the live buttons as its keys. Sent out to the
  // test, they would no longer be elements that can be measured again.
  return page.evaluateHandle(() => {
    const buttons = [...document.querySelectorAll(".till .btn")].filter(
      (each) => !each.closest(".notice-room"),
    );
    return new Map(buttons.map((button) => [button, button.getBoundingClientRect()]));
  });
}

test.each([
  [1280, 800],
  [1024, 600],
  [390, 844],
])(
  "on %i×%i, no button moves as a table is seated, a guest calls or the internet goes",
  async (width, height) => {
    const restaurant = await app.restaurant({ signedIn: false });
    const page = await app.open("/", { viewport: { width, height } });
    await signIn(page);
    await press(page, "Tables");
    await sees(page, "Dining room");
    const places = await rememberPlaces(page);
    const moved = () =>
      places.evaluate((before) =>
        [...before].flatMap(([button, was]) => {
          const is = button.getBoundingClientRect();
          const sides = ["left", "right", "top", "bottom"] as const;
          // Up to two pixels are let pass: a left side going from 100 to 102 is still, to 103 has
          // moved. A button taken off the page measures zero on all sides and so is named as well.
          return sides.some((side) => Math.abs(is[side] - was[side]) > 2) ? button.textContent : [];
        }),
      );

    await restaurant.agent.run("openOrder", {
      channel: "table",
      table: "6",
      covers: 4,
      server: "Bartholomew",
    });
    await page.getByRole("button", { name: "6, Seated" }).waitFor();
    expect(await moved()).toEqual([]);
    for (const [happening, text] of [
      ["call 3 bill", /asked for the bill/],
      ["internet gone", /^Offline$/],
      ["internet up", /^Online$/],
    ] as const) {
      await restaurant.happen(happening);
      await sees(page, text);
      expect(await moved()).toEqual([]);
    }
  },
);
