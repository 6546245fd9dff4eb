// What must not be in the files that stores get.
import { readdirSync, readFileSync } from "node:fs";
import { join, relative, resolve } from "node:path";
import { loadEnv } from "vite";
import { expect, test } from "vitest";
import { staff } from "../../demo/store/staff.ts";
import { testOfficeKey, testSettings } from "./built-app.ts";

/**
 * Searches the built files as text, first for secret values, then through the source maps for
 * modules that do not belong. Both tests also look for something that must be found, so an empty
 * search cannot pass. An unset build path throws for the same reason.
 */
function filesOf(build: string | undefined, name: RegExp) {
  if (!build) throw new Error("build-once.ts has not run");
  return readdirSync(build, { recursive: true, encoding: "utf8" })
    .filter((file) => name.test(file))
    .map((file) => ({ path: join(build, file), text: readFileSync(join(build, file), "utf8") }));
}

const secrets = new Set([
  ...Object.values(loadEnv("development", ".")),
  ...Object.values(testSettings),
  ...Object.values(staff).flatMap(({ name, pin }) => [name, pin]),
  testOfficeKey.d,
]);

/** As whole string literals: any four digits turn up somewhere in a table of numbers. */
function secretsIn(build: string | undefined): string[] {
  const files = filesOf(build, /\.(js|html|json)$/);
  // A PIN such as 1234 counts as "1234" in any of the three quotes, but not inside 912345.
  const holds = (text: string, secret: string) =>
    ['"', "'", "`"].some((quote) => text.includes(quote + secret + quote));
  // Gives the secrets found, so a failure names them.
  return [...secrets].filter((secret) => files.some(({ text }) => holds(text, secret)));
}

test("no demo PIN and no test key is in the production build", () => {
  expect(secretsIn(process.env.KORVU_PRODUCTION_BUILD)).toEqual([]);
  // The search does find them where they are.
  expect(secretsIn(process.env.KORVU_TEST_BUILD)).toEqual(
    expect.arrayContaining(Object.values(testSettings)),
  );
});

test("nothing of the demo or the tests is in the production build", () => {
  const sources = filesOf(process.env.KORVU_PRODUCTION_BUILD, /\.map$/).flatMap(({ path, text }) => {
    const map: { sources: string[] } = JSON.parse(text);
    // Sources are written relative to their map, so they are resolved from its folder and then
    // made relative to the working directory.
    return map.sources.map((source) => relative(".", resolve(path, "..", source)));
  });
  expect(sources).toContain(join("apps", "pos", "src", "main.tsx"));
  expect(sources.filter((source) => /^(demo|tests|core.testing)\b|\.test\.|\btest-/.test(source))).toEqual(
    [],
  );
});
