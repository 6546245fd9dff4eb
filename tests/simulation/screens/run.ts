// `npm run simulate -- screens [evenings] [first seed]`. Each evening that fails is named by its seed, with its last
// presses; `npm run simulate -- screens 1 <seed>` repeats it and tells every press.
import { rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { chromium } from "playwright-core";
import { findChromium } from "../../../scripts/chromium.js";
import { buildForTests } from "../../e2e/built-app.ts";
import { EveningFailed, playEvening } from "./evening.ts";

const lastPresses = 12;
/** Most of an evening is spent waiting for pages to draw. */
const atOnce = Math.max(1, Math.floor(availableParallelism() / 2));

export async function simulateScreens(evenings = 20, firstSeed = 1): Promise<void> {
  const given = process.env.KORVU_TEST_BUILD;
  const folder = given ?? (await buildForTests({}));
  process.env.KORVU_TEST_BUILD = folder;
  const browser = await chromium.launch({ executablePath: findChromium() });
  const totals: Record<string, number> = { evenings, "evenings failed": 0 };
  const add = (tally: Record<string, number>) => {
    for (const [what, count] of Object.entries(tally)) totals[what] = (totals[what] ?? 0) + count;
  };
  let nextSeed = firstSeed;
  async function playOneAfterAnother(): Promise<void> {
    while (nextSeed < firstSeed + evenings) {
      const seed = nextSeed++;
      try {
        const { presses, tally } = await playEvening(browser, seed);
        if (evenings === 1) console.log(presses.join("\n"));
        add(tally);
      } catch (failure) {
        if (!(failure instanceof EveningFailed)) throw failure;
        const { presses, tally } = failure.report;
        const told = evenings === 1 ? presses : presses.slice(-lastPresses);
        console.error(`Seed ${seed}: ${failure.message}\n  ${told.join("\n  ")}`);
        add({ ...tally, "evenings failed": 1 });
        process.exitCode = 1;
      }
    }
  }
  try {
    await Promise.all(Array.from({ length: atOnce }, playOneAfterAnother));
  } finally {
    await browser.close();
    if (!given) rmSync(folder, { recursive: true });
  }
  console.table({ ...totals, seconds: Math.round(performance.now() / 1000) });
}
