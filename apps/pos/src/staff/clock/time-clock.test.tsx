/*
 * Drives the time clock and the dialog for fixing times as a person would, in a browser page, over
 * a test store that stands for the till and its agent. The tests check the texts on the page, the
 * commands that were sent, the shifts that were recorded and who is the operator. Several make the
 * store lose an answer, to show that a punch already recorded is recognised and not sent as a new
 * one.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { addDays, localDay, weekStart } from "#core";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { currentOperator } from "../operator.ts";
import { FixClockTime } from "./fix-clock-time.tsx";
import { TimeClock } from "./time-clock.tsx";

const today = localDay(Date.now());
const ann = { id: "ann", name: "Ann", role: "cashier", session: "s1" };

test("off the roster it takes a reason and a manager, and who clocks in sells", async () => {
  // A week without shifts, under a rule that enforces the roster, leaves Ann off it whatever day
  // the test runs.
  const roster = { rules: { enforce_roster: true }, weeks: [{ week: weekStart(today), shifts: [] }] };
  const store = testStore({ staff: testStaff, agent: { roster } });
  const onClose = vi.fn();
  store.render(() => <TimeClock person={ann} onClose={onClose} />);
  await expect.element(page.getByText("Not on the roster today.", { exact: true })).toBeVisible();
  await press("Clock in (manager)");
  await press("Covering a shift");
  // The first PIN is turned down and the question stays open, so the second can be given without
  // pressing the button again.
  await store.approve("1111");
  await expect.element(page.getByText("That PIN cannot approve this")).toBeVisible();
  await store.approve("9999");
  await expect.element(page.getByText("Ann clocked in, allowed by Max")).toBeVisible();
  // The array must match in length too, so this also proves that the rejected PIN sent no
  // clock-in.
  expect(store.commands("clockIn")).toMatchObject([{ staff_id: "ann", operator_session: "s1" }]);
  expect(currentOperator()?.id).toBe("ann");

  // onClose is a mock and removes nothing, so the same card stays on the page for the next
  // punches.
  await press("Start break");
  // What was recorded under a lost answer counts, or the next press would begin another shift.
  store.loseNextAnswer("clockOut");
  await press("Clock out");
  // One call each for the clock-in, the break and the clock-out, the last although its answer was
  // lost.
  await expect.poll(() => onClose.mock.calls).toHaveLength(3);
  expect(currentOperator()).toBeNull();
});

test("nobody else acts for whoever has left the clock, though the tablet has slept", async () => {
  // Only Date is faked. Real timers keep running, so the page and the test's own waiting still
  // work.
  vi.useFakeTimers({ toFake: ["Date"] });
  onTestFinished(() => void vi.useRealTimers());
  const store = testStore({ staff: testStaff, catalog: { hq: { idle_logout_min: 5 } } });
  store.till.run("clockIn", { staff_id: "max" });
  const onClose = vi.fn();
  store.render(() => <TimeClock person={{ ...ann, id: "max", name: "Max" }} onClose={onClose} />);
  const sell = page.getByRole("button", { name: "Sell as me" });
  const touchAfter = (minutes: number) => {
    // Moves the clock without firing a timer, as when a tablet sleeps, so only the touch itself
    // can notice the time that has passed.
    vi.setSystemTime(Date.now() + minutes * 60_000);
    sell.element().dispatchEvent(new PointerEvent("pointerdown", { bubbles: true }));
    return onClose.mock.calls.length;
  };
  // The limit is 5 minutes. Two waits of 4 make 8 in all but don't close the card, because each
  // touch starts the count again; a wait of 6 does.
  expect([touchAfter(4), touchAfter(4), touchAfter(6)]).toEqual([0, 0, 1]);
});

test("a missed shift is corrected before it is saved, and a lost answer is still one shift", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.render(() => <TimeClock onClose={vi.fn()} />);
  await press("Fix a time (manager)");
  await store.approve("9999");
  await page.getByLabelText("Who").selectOptions("Sam");
  await page.getByLabelText("Reason").fill("Forgot both");
  // Yesterday, so that both times have passed at whatever hour the test runs.
  const day = addDays(today, -1);
  await page.getByLabelText("Clocked in at").fill(`${day}T09:00`);
  await page.getByLabelText(/^Clocked out at/).fill(`${day}T08:00`);
  await press("Save · approved by Max");
  await expect.element(page.getByText("That time is before the clock-in")).toBeVisible();
  // The times are checked before the first command, so no half shift is left behind.
  expect(store.commands("editPunch")).toEqual([]);

  await page.getByLabelText(/^Clocked out at/).fill(`${day}T11:00`);
  // The lost answer is that of the clock-in, the first of the two commands; the clock-out must
  // still follow under the same id.
  store.loseNextAnswer("editPunch");
  await press("Save · approved by Max");
  await expect.element(page.getByText("Time fixed for Sam, approved by Max")).toBeVisible();
  // One shift from 09:00 to 11:00, so 2 hours or 7,200,000 ms.
  expect(store.till.agent.projector.attendance.shifts(Date.now())).toMatchObject([
    { staff: "sam", clock_id: expect.stringMatching(/^fix-/), worked_ms: 2 * 3_600_000 },
  ]);
});

test.each([
  ["the running one", { in: "10:00" }, /is already clocked in · since 10:00/],
  ["one that has ended", { in: "10:00", out: "12:00" }, /was already on the clock from 10:00 to 12:00/],
])(
  "a missed shift that reaches into %s is refused, or its hours would count twice",
  async (_, punches, why) => {
    const store = testStore({ handlers: { staffList: () => [{ id: "sam", name: "Sam", role: "cashier" }] } });
    const day = addDays(today, -1);
    const fix = { action: "add", clock_id: "c1", staff_id: "sam", reason: "Came late", approved_by: "Max" };
    // The entries come in the order they are written, so "in" is punched before "out".
    for (const [kind, time] of Object.entries(punches)) {
      store.till.run("editPunch", { ...fix, kind, at: new Date(`${day}T${time}`).getTime() });
    }
    store.render(() => <FixClockTime manager="Max" onClose={vi.fn()} />);
    // In the first case Sam is on the clock and the dialog opens on the missed clock-out, so the
    // tab has to be changed.
    await press("Missed clock-in");
    await page.getByLabelText("Who").selectOptions("Sam");
    await page.getByLabelText("Reason").fill("Was here at eight");
    // The clock-out keeps its default, the present time, so the span covers the punches made
    // above. The dialog refuses the running shift itself; for the ended one it has no entry to
    // compare, and the refusal comes from the command.
    await page.getByLabelText("Clocked in at").fill(`${day}T08:00`);
    await press("Save · approved by Max");
    await expect.element(page.getByText(why)).toBeVisible();
    expect(store.till.agent.projector.attendance.shifts(Date.now())).toHaveLength(1);
  },
);
