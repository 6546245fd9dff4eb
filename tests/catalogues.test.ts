// Holds every language catalogue to its keys, so that a new or reworded text fails here until it is translated.
import { expect, test } from "vitest";
import { defaultRegion, inStoreMoney, setRegionSource, supportedLanguages } from "#core";
import { tillCatalogues } from "../apps/pos/src/i18n/till-catalogues.ts";
import { cloudCatalogues } from "../packages/cloud/src/i18n/cloud-catalogues.ts";
import germanCloud from "../packages/cloud/src/i18n/de.ts";
import { textKeysByFile } from "../scripts/text-keys.ts";

const tillKeys = [...new Set([...textKeysByFile().values()].flatMap(({ keys }) => keys))].sort();
/** Head office's code is not here to read them from: the nine tables must agree. */
const cloudKeys = Object.keys(germanCloud).sort();

const catalogues = supportedLanguages
  .filter(({ code }) => code !== "en")
  .flatMap(({ code }) => [
    { code, of: "cloud", load: cloudCatalogues[`./${code}.ts`], keys: cloudKeys, sameAtMost: 30 },
    { code, of: "till", load: tillCatalogues[`./${code}.ts`], keys: tillKeys, sameAtMost: 70 },
  ]);

/** What a translation must share with its key. */
function formOf(text: string) {
  const mark = /[.?!:…।؟]$/.exec(text.trimEnd())?.[0];
  return {
    placeholders: text.match(/\{\w+\}/g)?.sort(),
    blanks: [/^ (?![:;])/.test(text), text.endsWith(" ")],
    mark: mark?.replace("।", ".").replace("؟", "?"),
  };
}

function keepsForm(key: string, text: string): boolean {
  const [wanted, found] = [formOf(key), formOf(text)];
  // A key without a final mark may end in an abbreviation's point.
  const same = JSON.stringify(wanted) === JSON.stringify({ ...found, mark: wanted.mark && found.mark });
  return same && text.trim() !== "" && !/[^\S ]|(?![0-9])\p{Nd}/u.test(text);
}

test("head office has 1,699 texts", () => expect(cloudKeys).toHaveLength(1699));

test.each(catalogues)("$code translates every text of the $of", async ({ load, keys, sameAtMost }) => {
  const entries = Object.entries((await load?.()) ?? {});
  expect(entries.map(([key]) => key)).toEqual(keys);
  expect(entries.filter(([key, text]) => !keepsForm(key, text))).toEqual([]);
  // Only names, units and borrowed words read the same: more means that English was left standing.
  expect(entries.filter(([key, text]) => key === text).length).toBeLessThanOrEqual(sameAtMost);
});

test("a store in another currency is asked for its own money, in every language", async () => {
  setRegionSource(() => ({ ...defaultRegion, currency: "EUR" }));
  const signs = (text: string) => inStoreMoney(text).match(/€/g)?.length;
  for (const load of Object.values(tillCatalogues))
    expect(Object.entries(await load()).filter(([key, text]) => signs(key) !== signs(text))).toEqual([]);
  expect(tillKeys.filter(signs)).toHaveLength(24);
});
