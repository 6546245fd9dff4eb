/*
 * Checks on the whole till screen what becomes of a half-filled sheet when its operator is signed
 * out. The first sign-out comes from the idle timer and the second is set directly. After the one
 * the same person returns to the form, and after the other somebody else finds it closed.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { testStaff } from "#core/testing";
import { press, testStore } from "#test-store";
import { setOperator } from "../../staff/index.ts";
import { TillScreen } from "./till-screen.tsx";

const gate = page.getByRole("dialog", { name: "Sign in to sell" });

async function signIn(pin: string): Promise<void> {
  // The gate must name the one who left the work before any PIN is entered.
  await expect.element(gate.getByText(/^Max left unsaved work open/)).toBeVisible();
  for (const name of pin) await gate.getByRole("button", { name, exact: true }).click();
  await expect.element(gate).not.toBeInTheDocument();
}

test("a half-filled form waits under the gate for its operator, and is closed in words for anybody else", async () => {
  // Only the timeouts are faked and the date stays real, so the sign-out below must come from the
  // timer itself. They also run on with real time, or whatever waits on a timeout would hang.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const hq = { idle_logout_min: 2, labour: { require_clock_in: true } };
  const store = testStore({
    agent: { role: "handheld" },
    catalog: { hq },
    staff: testStaff,
    operator: "max",
    shiftOpen: false,
  });
  store.till.run("clockIn", { staff_id: "ann" });
  store.render(TillScreen);
  await press("Stock & cash");
  await press(/^Cash drawer/);
  const field = page.getByRole("dialog").getByRole("textbox").first();
  await field.fill("750");

  // The whole of the two idle minutes that the store has set.
  vi.advanceTimersByTime(120_000);
  // Escape must not reach the sheet that lies under the gate and close it.
  await userEvent.keyboard("{Escape}");
  await signIn("9999");
  await expect.element(field).toHaveValue("750");

  setOperator(null);
  await signIn("1111");
  await expect.element(page.getByText("What Max left open was closed without saving")).toBeVisible();
  await expect.element(page.getByRole("dialog")).not.toBeInTheDocument();
});
