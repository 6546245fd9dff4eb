/*
 * Drives the whole roster sheet in a browser against a test store, from the button press through
 * the manager's PIN to the text on screen. One test follows a swap into the week table; the other
 * follows half a day's leave through a wrong entry and a lost answer.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { localDay, weekStart } from "#core";
import { testStaff } from "#core/testing";
import { rememberApproval } from "#frame/agent/agent-command.ts";
import { press, testStore } from "#test-store";
import { RosterSheet } from "./roster-sheet.tsx";

/**
 * Today, because the sheet shows the present day and week and would not list a shift of another
 * week.
 */
const day = localDay(Date.now());

test("a swapped shift and its hours go to the one who takes it, also after the approval has lapsed", async () => {
  // From 23:00 to 07:00 is eight hours over midnight; less the break of 30 minutes that leaves the
  // 7h30 expected below.
  const shifts = [{ id: "s1", staff: "ann", name: "Ann", day, start: "23:00", end: "07:00", break_min: 30 }];
  const roster = { weeks: [{ week: weekStart(day), shifts }] };
  const store = testStore({ staff: testStaff, operator: "ann", agent: { roster } });
  store.render(() => <RosterSheet onClose={vi.fn()} />);
  await press("Swap");
  await store.approve("9999");
  await page.getByLabelText("Who works it instead").selectOptions("Sam");
  await page.getByLabelText("Reason").fill("Agreed");
  // Lets the approval lapse while the dialog is open, so the save has to ask for the PIN a second
  // time.
  rememberApproval("");
  await press("Save · approved by Max");
  await store.approve("9999");
  await expect.element(page.getByText("Ann's shift now Sam's")).toBeVisible();
  await press("This week");
  await expect.element(page.getByRole("row").first()).toHaveTextContent(/^StaffMon.*Sun.*Hours$/);
  // The last row is Sam's and bears the hours, while the shift itself still says whose it was.
  await expect.element(page.getByRole("row").last()).toHaveTextContent(/^Sam.*23:00–07:00 was Ann.*7h30$/);
});

test("half a day's leave is half a day, also without a roster and after a lost answer", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.render(() => <RosterSheet onClose={vi.fn()} />);
  await press("Log leave (manager)");
  await store.approve("9999");
  await page.getByLabelText("Who").selectOptions("Sam");
  // Not a number, so the sheet refuses it before any command goes out. The "0,5" that follows
  // checks that a decimal comma is read as 0.5.
  await page.getByLabelText("Days (optional)").fill("half");
  await press("Save · Max");
  await expect.element(page.getByText("Days: a half day or more")).toBeVisible();
  await page.getByLabelText("Days (optional)").fill("0,5");
  store.loseNextAnswer("requestLeave");
  await press("Save · Max");
  await press("Save · Max");
  await expect.element(page.getByText(`Sam · Annual leave · ${day} (0.5 days)`)).toBeVisible();
  await expect.element(page.getByText(/^No roster published/)).toBeVisible();
  // Save was pressed twice after the days were put right, but the second press found the leave in
  // the log and sent nothing.
  expect(store.commands("requestLeave")).toHaveLength(1);
});
