// Finding residents and accounts as people type them: without accents, the second name first, by any part of a number.
import { cachedPer } from "../values/collections.ts";
import { nameWords } from "./words.ts";

interface Named {
  name: string;
  number?: string;
}

/** With a space before each word, and without any: "D'Angelo" is typed as one word too. */
const searchTexts = cachedPer((people: readonly Named[]) =>
  people.map(({ name, number = "" }) => ({
    name: ` ${nameWords(name).join(" ")}`,
    joined: nameWords(name).join(""),
    number: nameWords(number).join(""),
  })),
);

/** Those with a word that begins as typed come first, otherwise in their own order. The list must not change in place. */
export function findPeople<P extends Named>(people: readonly P[], typed: string): P[] {
  const words = nameWords(typed);
  const texts = searchTexts(people);
  const begins: P[] = [];
  const contains: P[] = [];
  for (const [place, person] of people.entries()) {
    const { name = "", joined = "", number = "" } = texts[place] ?? {};
    if (number.includes(words.join("")) || words.every((word) => name.includes(` ${word}`))) {
      begins.push(person);
    } else if (words.every((word) => joined.includes(word) || number.includes(word))) {
      contains.push(person);
    }
  }
  return [...begins, ...contains];
}
