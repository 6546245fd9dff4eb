/*
 * Holds the reader of text keys to its rules on small sources, then runs it over the shipped
 * source, where one look-up that breaks them is enough to fail.
 */
import { expect, test } from "vitest";
import { textKeysByFile, textKeysIn } from "./text-keys.ts";

// Each row is a source, its keys and its number of unreadable places. A plain import is
// understood, a renamed one is not.
test.each([
  ['translate("Pay {R}", { R })', ["Pay {R}"], 0],
  ["<b title={translate(`Due`)}>{translate('Say \"hi\"')}</b>", ["Due", 'Say "hi"'], 0],
  ['import { translate } from "#core"; // translate(label)', [], 0],
  ["translate(label)", [], 1],
  ['translate("Pay " + amount)', [], 1],
  ["labels.map(translate)", [], 1],
  ['import { translate as t } from "#core"', [], 1],
])("%s", (source, keys, unreadable) => {
  const found = textKeysIn("screen.tsx", source);
  expect([found.keys, found.unreadable.length]).toEqual([keys, unreadable]);
});

test("a text that is looked up while its module loads is told from one that waits until it is shown", () => {
  const source =
    'const a = translate("A");\nconst b = () => translate("B");\nconst c = { get d() { return translate("D"); } };';
  // Only A runs at load: B waits in an arrow function, D in a getter.
  expect(textKeysIn("labels.ts", source).early).toEqual(["labels.ts:1"]);
});

test("every text that is looked up is a literal, and none is looked up before it is shown", () => {
  const found = [...textKeysByFile().values()];
  expect(found.flatMap(({ unreadable, early }) => [...unreadable, ...early])).toEqual([]);
});
