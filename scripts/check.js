// `npm test`: types, lint, build, tests and the runs through the browser, closed by one line of totals.
// Every step runs even after one has failed, so that a single run tells all that is wrong.
import { spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

if (!process.stdout.isTTY) process.env.NO_COLOR = "1";

const reports = mkdtempSync(join(tmpdir(), "korvu-check-"));
let passed = 0;
let failed = 0;

/** @param {string} command */
function succeeds(command) {
  console.log(`\n> ${command}`);
  return spawnSync(command, { shell: true, stdio: "inherit" }).status === 0;
}

for (const command of ["npm run -s types", "npm run -s lint", "npx vite build --logLevel warn"]) {
  if (succeeds(command)) passed++;
  else failed++;
}

// One project at a time: the browser runs measure waits, and must not share the processor with the rest.
for (const project of ["node", "browser", "e2e"]) {
  const file = join(reports, `${project}.json`);
  const ok = succeeds(
    `npx vitest run --project ${project} --reporter dot --reporter json --outputFile "${file}"`,
  );
  const report = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : {};
  passed += report.numPassedTests ?? 0;
  if (!ok) failed += report.numFailedTests || 1;
}

rmSync(reports, { recursive: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
