// `npm run bench [name…]` runs the benchmarks of this folder, or those whose file name holds one of the
// names, and fails when one of them misses its limit.
import { readdirSync } from "node:fs";
import type { Benchmark, Result, Timing } from "./measure.ts";

const suffix = ".bench.ts";

function figure(value: number): string {
  return Number.isInteger(value) ? String(value) : String(Number(value.toPrecision(3)));
}

function timed({ name, ms }: Timing): string {
  if (ms >= 1) return `${name} (${figure(ms)} ms)`;
  return ms >= 0.001 ? `${name} (${figure(ms * 1e3)} µs)` : `${name} (${figure(ms * 1e6)} ns)`;
}

/** Prints the result's line and tells whether it keeps its limit. */
function report(result: Result): boolean {
  const [value, unit, what] =
    "ratio" in result
      ? [result.ratio, "×", `${timed(result.subject)} against ${timed(result.baseline)}`]
      : [result.value, result.unit, result.name];
  const kept = value <= result.atMost;
  const verdict = `${figure(value)} ${unit}, at most ${figure(result.atMost)}`;
  console.log(`  ${kept ? "ok    " : "MISSED"}  ${verdict.padEnd(24)}  ${what}`);
  return kept;
}

const names = process.argv.slice(2);
const files = readdirSync(new URL(".", import.meta.url))
  .filter((file) => file.endsWith(suffix))
  .filter((file) => names.length === 0 || names.some((name) => file.includes(name)))
  .sort();

if (files.length === 0) {
  console.error(`No benchmark is named like ${names.join(" or ")}.`);
  process.exitCode = 1;
}

for (const file of files) {
  console.log(file.slice(0, -suffix.length));
  try {
    const { default: benchmark }: { default: Benchmark } = await import(`./${file}`);
    for await (const result of benchmark()) if (!report(result)) process.exitCode = 1;
  } catch (error) {
    console.error(error);
    process.exitCode = 1;
  }
}
