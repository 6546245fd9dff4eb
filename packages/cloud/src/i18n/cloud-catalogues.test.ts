import { expect, test } from "vitest";
import { cloudCatalogues } from "./cloud-catalogues.ts";
import german from "./de.ts";

const keys = Object.keys(german).sort();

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

test.each(Object.entries(cloudCatalogues))("%s translates every text, in order", async (_path, load) => {
  const entries = Object.entries(await load());
  expect(entries).toHaveLength(1699);
  expect(entries.map(([key]) => key)).toEqual(keys);
  expect(entries.filter(([key, text]) => !keepsForm(key, text))).toEqual([]);
});
