// What people notice is a time, so the screens' limits are milliseconds on an old tablet. This machine has another speed,
// and others use it too: slowed down by the browser, a page is as slow as they leave it. So this takes only the processor's
// time, for the work in question and in turns for a fixed piece of work, and tells how long that tablet would be busy.
import type { Page } from "playwright-core";
import { sumBy } from "#core";

/** The tablet's time for the fixed work. */
const tabletMs = 40;

/** All that our code decides on. Waits do not count, nor does what the graphics and the debugger do. */
const countedMetrics = ["ScriptDuration", "RecalcStyleDuration", "LayoutDuration"];

/**
 * For the page to start with. `painted()` resolves at the end of the coming frame. `tick()` lets a second pass
 * at once, and resolves when that is painted. As text, so that it reaches the page as it is written.
 */
export const pageTools = `{
  window.painted = () => new Promise((resolve) => requestAnimationFrame(() => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(0);
  }));

  let aheadMs = 0;
  for (const clock of [Date, performance]) {
    const now = clock.now.bind(clock);
    clock.now = () => now() + aheadMs;
  }
  const everyMs = setInterval;
  const clocks = [];
  setInterval = (work, ms) => {
    if (ms === 1000) clocks.push(work);
    return everyMs(work, ms);
  };
  // What the debugger runs itself would not count as the page's script.
  const inPage = (work) => () => new Promise((resolve) => setTimeout(() => resolve(work())));
  window.tick = inPage(() => {
    aheadMs += 1000;
    for (const work of clocks) work();
    return painted();
  });

  const entries = Array.from({ length: 400 }, (_, n) => ({ id: "item " + n, name: "Item " + (n * 7919) % 400, mods: [n, n] }));
  window.fixedWork = inPage(() => {
    for (let run = 0; run < 50; run++) {
      const copy = JSON.parse(JSON.stringify(entries));
      copy.sort((a, b) => (a.name < b.name ? -1 : 1));
      window.madeByFixedWork = new Map(copy.map((entry) => [entry.id, { ...entry, price: 1 }]));
    }
  });
}`;

function lowerQuartile(values: readonly number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 4)] ?? NaN;
}

/**
 * How long the tablet's page would be busy with `work`, which must wait until the page has painted what came of it.
 * Whatever else runs on this machine only ever adds to a time, so the quicker runs count.
 */
export async function msOnOldTablet<T>(
  page: Page,
  runs: number,
  prepare: () => Promise<T>,
  work: (prepared: T) => Promise<unknown>,
): Promise<number> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
  async function busyMs(): Promise<number> {
    const { metrics } = await devtools.send("Performance.getMetrics");
    return 1000 * sumBy(metrics, ({ name, value }) => (countedMetrics.includes(name) ? value : 0));
  }
  async function msOf(work: () => Promise<unknown>): Promise<number> {
    const before = await busyMs();
    await work();
    return (await busyMs()) - before;
  }

  const samples: number[] = [];
  const fixedSamples: number[] = [];
  while (samples.length < runs) {
    const prepared = await prepare();
    samples.push(await msOf(() => work(prepared)));
    fixedSamples.push(await msOf(() => page.evaluate("fixedWork()")));
  }
  await devtools.detach();
  return (lowerQuartile(samples) / lowerQuartile(fixedSamples)) * tabletMs;
}

/** For a tick of the clock. */
export function tickOnOldTablet(page: Page): Promise<number> {
  return msOnOldTablet(
    page,
    100,
    async () => {},
    () => page.evaluate("tick()"),
  );
}
