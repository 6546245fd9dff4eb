/*
 * Renders the fingerprint dialog in a browser against a test store that plays the agent. Handlers
 * answer its commands, while `refuse`, `hold` and `setStatus` bring about the moments in between:
 * a lapsed approval, a capture still running, its progress. The first test follows one enrolment
 * from consent to success, the second a till whose reader cannot be used.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { StaffFingerprints } from "./enrolment-dialog.tsx";

/**
 * Enrolled on other tills and not here, so the row offers both Enrol and Delete.
 */
const people = [{ id: "sam", name: "Sam", elsewhere: ["till-2", "bar"] }];

test("a capture follows consent, survives a lapsed approval, and keeps the dialog open", async () => {
  const store = testStore({ staff: testStaff, operator: "ann" });
  store.handle("fingerList", () => ({ reader: { present: true, per_till: true }, people }));
  store.refuse("fingerEnroll", "Manager approval needed: enter the PIN again");
  const onClose = vi.fn();
  store.render(() => <StaffFingerprints manager="Thandi" onClose={onClose} />);
  await expect.element(page.getByText("Enrolled on till-2, bar, not on this till")).toBeVisible();
  await press("Enrol");
  await expect.element(page.getByRole("button", { name: "Start" })).toBeDisabled();
  await page.getByRole("checkbox").click();
  await press("Start");
  await expect.element(page.getByText("A manager's PIN again, please.")).toBeVisible();

  store.handle("fingerEnroll", () => null);
  // Held before the approval, since approving sends the command again. Unanswered, it keeps the
  // capture running while progress and Close are tried.
  const release = store.hold("fingerEnroll");
  await store.approve("9999");
  // All 3 are captured, and the text must stay at 3 rather than count on to 4.
  store.setStatus({ fingerprint: { enrolling: { stage: 3, of: 3, retry: "Press harder" } } });
  await expect.element(page.getByText("Capture 3 of 3")).toBeVisible();
  await press("Close");
  expect(onClose).not.toHaveBeenCalled();
  release();
  await expect.element(page.getByText("Sam's fingerprint is enrolled")).toBeVisible();
  // The second command: the first was refused. It carries the name behind the PIN just entered,
  // not that of the manager who opened the dialog.
  expect(store.commands("fingerEnroll")[1]).toMatchObject({
    staff: "sam",
    consent: true,
    approved_by: "Max",
  });
});

test("without access to the reader, the desktop app is asked for it, and an enrolment can still be deleted", async () => {
  window.__korvuDesktop = { call: () => Promise.reject("No password was given") };
  onTestFinished(() => void delete window.__korvuDesktop);
  // The dialog looks for "needs access" in this text before it offers the button.
  const reader = { present: false, error: "The reader needs access" };
  const store = testStore({ handlers: { fingerList: () => ({ reader, people }), fingerDelete: () => null } });
  store.render(() => <StaffFingerprints manager="Max" onClose={vi.fn()} />);
  await press("Allow this till to use the reader");
  await expect.element(page.getByText("No password was given")).toBeVisible();
  // Enrolling needs a reader; deleting, below, does not.
  await expect.element(page.getByRole("button", { name: "Enrol" })).toBeDisabled();
  await press("Delete fingerprint");
  await press("Delete on every till");
  await expect.element(page.getByText("Sam's fingerprint deleted on every till")).toBeVisible();
});
