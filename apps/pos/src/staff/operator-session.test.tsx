/*
 * Runs a cashier's command that needs a manager, first with its answer lost and then with the PIN
 * check held back, and looks at the till's own state in between.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { testStaff } from "#core/testing";
import { run } from "#frame/commands/run.ts";
import { testStore } from "#test-store";

test("the agent takes a manager's PIN for the cashier's command, also when the link is slow and loses an answer", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.render(() => null);
  const markOut = () => run("setAvailability", { code: "COLA", available: false });

  store.loseNextAnswer("setAvailability");
  expect(await markOut()).toBe(false);
  await expect.element(page.getByText("Lost connection to this till")).toBeVisible();

  const marked = markOut();
  const release = store.hold("checkPin");
  await store.approve("9999");
  // The right PIN alone changes nothing: the command waits until the agent has answered.
  expect(store.till.state.unavailable).toEqual([]);
  release();
  // Max approves, but the event still names Ann.
  expect(await marked).toMatchObject({ approver: "Max", result: { events: [{ data: { by: "Ann" } }] } });
  expect(store.till.state.unavailable).toEqual(["COLA"]);
});
