// `npm run simulate -- screens [evenings] [first seed]`. Each evening that fails is named by its seed, with its last
// presses. `npm run simulate -- screens 1 <seed>` repeats it, and shortens it to the presses that matter.
import { rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { type Browser, chromium } from "playwright-core";
import { compareText } from "#core";
import { findChromium } from "../../../scripts/chromium.js";
import { buildForTests } from "../../e2e/built-app.ts";
import { EveningFailed, type EveningPlan, type EveningReport, planEvening, playEvening } from "./evening.ts";
import { shorten } from "./shorten.ts";

/** Most of an evening is spent waiting for pages to draw. */
const atOnce = Math.max(1, Math.floor(availableParallelism() / 2));

/**
 * A failed evening comes back as a value, so that callers can read its report and carry on. Any
 * other error still rejects and ends the run.
 */
function play(browser: Browser, plan: EveningPlan): Promise<EveningReport | EveningFailed> {
  return playEvening(browser, plan).catch((failure) => {
    if (failure instanceof EveningFailed) return failure;
    throw failure;
  });
}

async function tellOne(browser: Browser, seed: number): Promise<void> {
  const told = await play(browser, planEvening(seed));
  if (!(told instanceof EveningFailed)) return console.log(told.presses.join("\n"));
  console.error(`${told.message}\n\nIt is being shortened.`);
  // Only the exit code is set: `process.exit` here would skip the shortening, and the `finally`
  // that closes the browser.
  process.exitCode = 1;
  let shortest = told;
  await shorten(planEvening(seed), async (shorter) => {
    const again = await play(browser, shorter);
    // A shorter evening that fails in another way counts as one that passes, or the shortening
    // could drift to a different failure.
    const isSame = again instanceof EveningFailed && again.kind === told.kind;
    if (isSame) shortest = again;
    return isSame;
  });
  console.error(shortest.report.presses.join("\n"));
}

/**
 * Up to `atOnce` loops draw seeds from one shared counter: with `firstSeed` 5 and 3 evenings they
 * play 5, 6 and 7, and a loop that then reads 8 ends.
 */
async function tellMany(browser: Browser, evenings: number, firstSeed: number): Promise<void> {
  const totals: Record<string, number> = {};
  let failed = 0;
  let nextSeed = firstSeed;
  async function playOneAfterAnother(): Promise<void> {
    while (nextSeed < firstSeed + evenings) {
      // The seed is taken and counted up before the wait, so no two loops play the same one.
      const told = await play(browser, planEvening(nextSeed++));
      const hasFailed = told instanceof EveningFailed;
      const { tally } = hasFailed ? told.report : told;
      for (const [what, count] of Object.entries(tally)) totals[what] = (totals[what] ?? 0) + count;
      if (!hasFailed) continue;
      console.error(told.message);
      failed++;
      process.exitCode = 1;
    }
  }
  await Promise.all(Array.from({ length: atOnce }, playOneAfterAnother));
  const sorted = Object.fromEntries(Object.entries(totals).sort(([a], [b]) => compareText(a, b)));
  // Counted from the start of the process, so a build made for this run is included.
  const seconds = Math.round(performance.now() / 1000);
  console.table({ evenings, "evenings failed": failed, ...sorted, seconds });
}

export async function simulateScreens(evenings = 20, firstSeed = 1): Promise<void> {
  // Read before the variable is set below: only a folder that was built here is deleted at the
  // end.
  const given = process.env.KORVU_TEST_BUILD;
  const folder = given ?? (await buildForTests({}));
  process.env.KORVU_TEST_BUILD = folder;
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await (evenings === 1 ? tellOne(browser, firstSeed) : tellMany(browser, evenings, firstSeed));
  } finally {
    await browser.close();
    if (!given) rmSync(folder, { recursive: true });
  }
}
