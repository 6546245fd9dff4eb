/*
 * Draws the sign-in gate, and once the manager's approval, in a browser over a test store, and
 * plays the people at the keys and at the fingerprint reader. Each test sets up its store first,
 * then answers the agent's commands by hand or changes the till's state. It then checks what is on
 * screen, who is signed in and which commands were sent. The order of those commands matters as
 * much as the result, since it shows when a reader was asked, cancelled or left alone.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { cleanup } from "vitest-browser-solid";
import type { IdentifyAnswer } from "#core";
import { testStaff } from "#core/testing";
import { press, type TestStore, testStore } from "#test-store";
import { ManagerApproval } from "#ui/manager-approval.tsx";
import { currentOperator, setOperator } from "../operator.ts";
import { ApproveMethods } from "./readers.tsx";
import { SignInGate } from "./sign-in-gate.tsx";

const ann = { id: "ann", name: "Ann", role: "cashier", session: "s1" };
/**
 * The least status that makes the finger reader ready: it is present and knows one person.
 */
const reader = { reader: { present: true }, count: 1 };

function gate(store: TestStore, needsClockIn = false) {
  const onClock = vi.fn();
  store.render(() => <SignInGate onClock={onClock} needsClockIn={() => needsClockIn} paused={false} />);
  return onClock;
}

async function type(digits: string): Promise<void> {
  for (const name of digits) await page.getByRole("button", { name, exact: true }).click();
}

/** Gives the function that answers the latest identify command, once there is one. */
function fingerReader(store: TestStore) {
  const waiting: ((answer: IdentifyAnswer) => void)[] = [];
  store.handle("fingerIdentify", () => new Promise((resolve) => waiting.push(resolve)));
  store.handle("fingerCancel", () => null);
  store.setStatus({ fingerprint: reader });
  return async (answer: IdentifyAnswer) => {
    // The loop asks again in its own time, so this waits for a command to answer. Popping takes
    // the newest one; an older one left by a restart stays unanswered.
    await expect.poll(() => waiting.length).toBeGreaterThan(0);
    waiting.pop()?.(answer);
  };
}

test("a digit too many and a reader that answers late make one sign-in", async () => {
  const store = testStore({ staff: testStaff });
  const finger = fingerReader(store);
  const onClock = gate(store, true);
  await type("0000");
  await expect.element(page.getByText("Wrong PIN")).toBeVisible();

  // With the reply held back, the fifth 9 lands while the PIN 9999 is still being checked. It must
  // not start another check.
  const release = store.hold("checkPin");
  await type("99999");
  release();
  await expect.poll(currentOperator).toMatchObject({ name: "Max" });
  // Max is in by now, so this answer reaches a listener that has been stopped and must not replace
  // him.
  await finger({ who: ann });
  // One checkPin is for 0000 and one for 9999. The cancel comes when the gate goes away.
  await expect.poll(() => store.sent()).toEqual(["fingerIdentify", "checkPin", "checkPin", "fingerCancel"]);
  expect(onClock.mock.calls).toMatchObject([[{ name: "Max" }]]);
  expect(JSON.parse(sessionStorage.getItem("korvu.operator") ?? "")).toMatchObject({ name: "Max" });
});

test("a platform's offer does not run out unseen under the gate", async () => {
  const store = testStore({ staff: testStaff });
  gate(store);
  const offer = { key: "k", source: "mrd", via: "direct", service: "delivery", auto_accept: false } as const;
  store.setStatus({
    offers: [{ ...offer, summary: { lines: [], total: 0 }, expires_at: Date.now() + 90_000 }],
  });
  await expect
    .element(page.getByRole("dialog"))
    .toHaveTextContent(/New Mr D order\s*Rejected automatically in/);
});

test("a reader goes on listening after a stranger and a long wait, and restarts only for a new enrolment", async () => {
  // Only setTimeout is faked, and it still moves with real time, so the polls go on working while
  // the five-second pause can be skipped.
  vi.useFakeTimers({ toFake: ["setTimeout"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const store = testStore({ staff: testStaff });
  const finger = fingerReader(store);
  gate(store);
  await finger({ why: "no_match" });
  await expect.element(page.getByText("Not recognised: try again or enter your PIN")).toBeVisible();
  // The stranger was followed by a second question at once. This empty answer leads to the third,
  // but only after the pause of 5000 ms.
  await finger({});
  await vi.advanceTimersByTimeAsync(5000);
  await expect.poll(() => store.commands("fingerIdentify")).toHaveLength(3);

  // The count is still 1, so this news must not restart the reader. The next status raises it to
  // 2, which gives one cancel and one new question after the first three.
  store.setStatus({ outbox: 3, fingerprint: { ...reader, enrolling: { stage: 0, of: 3 } } });
  store.setStatus({ fingerprint: { ...reader, count: 2 } });
  await expect.poll(() => store.sent().slice(3)).toEqual(["fingerCancel", "fingerIdentify"]);
  await finger({ who: ann });
  await expect.element(page.getByText("Selling as Ann")).toBeVisible();

  // A copy of the same operator must not count as a sign-out; only the null does, so a single
  // signOut goes out.
  setOperator({ ...ann });
  setOperator(null);
  expect(store.commands("signOut")).toMatchObject([{ operator_session: "s1" }]);
});

test("a finger approves only a manager's, and only once a reason is picked", async () => {
  const store = testStore({ staff: testStaff });
  const finger = fingerReader(store);
  const onOk = vi.fn();
  const question = { reason: "Why?", reasons: ["Spilt"], mayApprove: () => true, onOk, onCancel: vi.fn() };
  store.render(() => <ManagerApproval {...question} methods={ApproveMethods} />);
  const max = { who: { id: "max", name: "Max", approval: "ap_1" } };

  await finger({ why: "not_manager" });
  await expect.element(page.getByText("Not a manager: a manager must approve")).toBeVisible();
  // Max is a manager, but the gate for the reason turns him down and the reader keeps listening.
  // That is why the same finger works after a reason is picked.
  await finger(max);
  await expect.element(page.getByText("Pick a reason first")).toBeVisible();
  await press("Spilt");
  await finger(max);
  await expect.poll(() => onOk.mock.calls).toEqual([["Max", "Spilt"]]);
});

test("who leaves the clock is signed out, also while the page is away, and can sign in again", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  gate(store);
  const punch = (name: "clockIn" | "clockOut", staff_id: string) => store.till.run(name, { staff_id });
  punch("clockIn", "sam");
  // Sam's clocking out must leave Ann signed in.
  punch("clockOut", "sam");
  punch("clockIn", "ann");
  expect(currentOperator()?.id).toBe("ann");
  punch("clockOut", "ann");
  await expect.poll(currentOperator).toBeNull();

  punch("clockIn", "ann");
  setOperator(ann);
  setOperator(null);
  // Ann clocks out with nobody signed in. That must not throw her out again when she signs in by
  // PIN afterwards.
  punch("clockOut", "ann");
  await type("1111");
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
  expect(currentOperator()?.id).toBe("ann");

  punch("clockIn", "ann");
  // Nothing is drawn while she clocks out this time, so the new gate has to find her gone as soon
  // as it is drawn.
  cleanup();
  punch("clockOut", "ann");
  gate(store);
  expect(currentOperator()).toBeNull();
});
