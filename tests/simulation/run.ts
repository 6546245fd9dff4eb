// `npm run simulate -- [days] [first seed]` trades that many simulated days, and names the seed of each that fails.
// `npm run simulate -- 1 <seed>` repeats such a day exactly.
import { failureText } from "#core";
import { simulateDay } from "./trading-day.ts";

const [days = 10_000, firstSeed = 1] = process.argv.slice(2).map(Number);
if (!Number.isInteger(days) || !Number.isInteger(firstSeed))
  throw new Error("Days and seed are whole numbers");

const totals: Record<string, number> = { days, "days failed": 0 };
const add = (what: string, count: number) => {
  totals[what] = (totals[what] ?? 0) + count;
};

for (let seed = firstSeed; seed < firstSeed + days; seed++) {
  try {
    for (const [what, count] of Object.entries((await simulateDay(seed)).tally)) add(what, count);
  } catch (failure) {
    console.error(`Seed ${seed}: ${failureText(failure)}`);
    add("days failed", 1);
    process.exitCode = 1;
  }
}
console.table({ ...totals, seconds: Math.round(performance.now() / 1000) });
