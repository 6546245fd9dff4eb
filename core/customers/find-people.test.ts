/*
 * Checks which people a typed text finds and in what order, naming them by number, with undefined
 * for the one who has none.
 */
import { expect, test } from "vitest";
import { findPeople } from "./find-people.ts";

const people = [
  { number: "A-105", name: "Josefa Ruiz" },
  { number: "A-12", name: "José García López" },
  { number: "B-7", name: "Mariana d’Ávila" },
  { number: "B-105", name: "Ana Öztürk" },
  { name: "محمد ۱۲" },
  { number: "C-1", name: "Edil S.r.l. D'Angelo" },
];

// "ana" puts Ana first, whose name begins so, before Mariana, where it is only inside the word.
test.each([
  ["", ["A-105", "A-12", "B-7", "B-105", undefined, "C-1"]],
  ["jose", ["A-105", "A-12"]],
  ["lopez garcia", ["A-12"]],
  ["ana", ["B-105", "B-7"]],
  ["avila mariana", ["B-7"]],
  ["dangelo srl", ["C-1"]],
  ["105", ["A-105", "B-105"]],
  ["a105", ["A-105"]],
  ["١٠٥ ozt", ["B-105"]],
  ["محمد 12", [undefined]],
  ["garcia ruiz", []],
])("%j finds %j", (typed, found) => {
  expect(findPeople(people, typed).map(({ number }) => number)).toEqual(found);
});
