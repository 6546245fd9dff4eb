// Measurements that stay honest on a busy machine. A benchmark never judges a time, only the ratio of two
// things measured in turns in one run, so that whatever slows the one slows the other.
//
// A `*.bench.ts` file exports a `Benchmark` as its default and yields one comparison for each line of the report.

export interface Contender {
  name: string;
  /** Does the work `runs` times and gives the milliseconds that the work itself took. */
  time(runs: number): number | Promise<number>;
}

export interface Timing {
  name: string;
  /** The median time of one run. */
  ms: number;
}

interface Comparison {
  subject: Timing;
  baseline: Timing;
  /** The median over the rounds of subject ÷ baseline. */
  ratio: number;
  atMost: number;
}

/** A figure that noise does not touch, such as bytes or a count of redraws. */
interface Count {
  name: string;
  value: number;
  unit: string;
  atMost: number;
}

export type Result = Comparison | Count;
export type Benchmark = () => AsyncIterable<Result>;

interface CompareOptions {
  /** The limit of the ratio. */
  atMost: number;
  /** The same number of runs in every turn, for work that uses something up. Else as many as fill a turn. */
  runs?: number;
  /** At most. Else as many as it takes to be sure of the verdict, where nothing is used up. */
  rounds?: number;
}

// Long enough for the clock's grain not to matter, short enough for most turns to run undisturbed.
const turnMs = 10;
const warmUpTurns = 3;
const fewestRounds = 21;
const mostRounds = 500;

// A result that nobody can see could be optimised away, and the work with it.
export let lastResult: unknown;

export function repeated(name: string, work: () => unknown): Contender {
  return {
    name,
    time(runs) {
      const start = performance.now();
      for (let run = 0; run < runs; run++) lastResult = work();
      return performance.now() - start;
    },
  };
}

/** For work that is asynchronous, or needs a fresh start each time. `prepare` is not timed. */
export function prepared<T>(
  name: string,
  prepare: () => T | Promise<T>,
  work: (input: T) => unknown,
): Contender {
  return selfTimed(name, async () => {
    const input = await prepare();
    const start = performance.now();
    const result = work(input);
    lastResult = result instanceof Promise ? await result : result;
    return performance.now() - start;
  });
}

/** For work that reads its own clock, as inside a browser page: `once` gives the milliseconds of one run. */
export function selfTimed(name: string, once: () => number | Promise<number>): Contender {
  return {
    name,
    async time(runs) {
      let ms = 0;
      for (let run = 0; run < runs; run++) ms += await once();
      return ms;
    },
  };
}

export async function compare(
  subject: Contender,
  baseline: Contender,
  { atMost, runs, rounds = runs === undefined ? mostRounds : fewestRounds }: CompareOptions,
): Promise<Comparison> {
  const ours = await warmedUp(subject, runs);
  const theirs = await warmedUp(baseline, runs);
  const ratios: number[] = [];
  for (let round = 0; round < rounds && !isSure(ratios, atMost); round++) {
    // Whoever goes second inherits the other's garbage, so they take turns at that too.
    for (const side of round % 2 ? [ours, theirs] : [theirs, ours]) await side.takeTurn();
    ratios.push(ours.latest() / theirs.latest());
  }
  return { subject: ours.timing(), baseline: theirs.timing(), ratio: median(ratios), atMost };
}

/** Whether more rounds would not take the median to the other side of the limit, but for once in hundreds of times. */
function isSure(ratios: readonly number[], limit: number): boolean {
  const { length } = ratios;
  const above = ratios.filter((ratio) => ratio > limit).length;
  return length >= fewestRounds && Math.abs(above - length / 2) > 1.5 * Math.sqrt(length);
}

export function median(values: readonly number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  const middle = (sorted.length - 1) / 2;
  return ((sorted[Math.floor(middle)] ?? NaN) + (sorted[Math.ceil(middle)] ?? NaN)) / 2;
}

async function warmedUp(contender: Contender, fixedRuns: number | undefined) {
  let runs = fixedRuns ?? 1;
  for (let turn = 0; turn < warmUpTurns; ) {
    // By the clock on the wall, or a short run with a long preparation would be repeated without end.
    const start = performance.now();
    await contender.time(runs);
    if (fixedRuns === undefined && performance.now() - start < turnMs) runs *= 2;
    else turn++;
  }
  const samples: number[] = [];
  return {
    takeTurn: async () => samples.push((await contender.time(runs)) / runs),
    latest: () => samples.at(-1) ?? NaN,
    timing: (): Timing => ({ name: contender.name, ms: median(samples) }),
  };
}
