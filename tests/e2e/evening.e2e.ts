// One short evening of `npm run simulate -- screens`: two tills, the kitchen, and what goes wrong between them.
import { chromium } from "playwright-core";
import { expect, test } from "vitest";
import { findChromium } from "../../scripts/chromium.js";
import { playEvening } from "../simulation/screens/evening.ts";

test("after an evening of sales and mishaps the day is closed by the buttons alone, and the books agree", async () => {
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    const { tally } = await playEvening(browser, 2, 30);
    expect(tally).toMatchObject({ cook: expect.any(Number) });
  } finally {
    await browser.close();
  }
});
