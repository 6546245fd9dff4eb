// `npm run simulate -- [days] [first seed]` trades that many simulated days, and names the seed of each that fails.
// `npm run simulate -- 1 <seed>` repeats such a day exactly.
// `npm run simulate -- screens [evenings] [first seed]` does the same with evenings at the screens of a restaurant.
import { failureText } from "#core";
import { simulateScreens } from "./screens/run.ts";
import { simulateDay } from "./trading-day.ts";

async function simulateDays(days = 200, firstSeed = 1): Promise<void> {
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
}

const words = process.argv.slice(2);
const screens = words[0] === "screens";
const numbers = words.slice(screens ? 1 : 0).map(Number);
if (!numbers.every(Number.isInteger)) throw new Error("How many and the first seed are whole numbers");
await (screens ? simulateScreens : simulateDays)(...numbers);
