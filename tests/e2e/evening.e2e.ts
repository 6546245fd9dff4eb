// Whole evenings at the screens of the demo restaurant, through all that goes wrong there, and then the books must
// agree. `npm run simulate -- screens 1 <seed>` repeats one and shortens it, and `-- screens 100` plays a hundred.
import { type Browser, chromium } from "playwright-core";
import { afterAll, beforeAll, test } from "vitest";
import { minuteMs } from "#core";
import { findChromium } from "../../scripts/chromium.js";
import { planEvening, playEvening } from "../simulation/screens/evening.ts";

let browser: Browser;
beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findChromium() });
});
afterAll(() => browser?.close());

// An evening's time is its own: on a busy machine it takes longer, and goes the same way.
test.each([100, 102])("evening %i ends with books that agree", { timeout: 10 * minuteMs }, async (seed) => {
  await playEvening(browser, planEvening(seed));
});
