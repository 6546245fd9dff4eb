/*
 * Feeds a single watcher a run of paid and unpaid balances and checks what it gives at each step.
 */
import { expect, test } from "vitest";
import { watchPayments } from "./paid-instants.ts";

const unpaid = (id: string) => ({ id, paid: 0, due: 100 });
const paid = (id: string) => ({ id, paid: 100, due: 0 });

test("only a payment that was watched gets an instant, and keeps it", () => {
  const see = watchPayments();
  const story = [
    paid("old"),
    unpaid("a"),
    paid("a"),
    paid("a"),
    unpaid("b"),
    unpaid("c"),
    paid("b"),
    paid("a"),
  ];
  // `map` passes the index as `now`: a, unpaid at 1 and paid at 2, keeps 2, while b gives 0
  // because c was watched in between.
  expect(story.map(see)).toEqual([0, undefined, 2, 2, undefined, undefined, 0, 2]);
});
