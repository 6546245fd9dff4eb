/*
 * Mounts the approval dialog in a browser, with a PIN check chosen by each test, and judges it by
 * what reaches `onOk`. `ask` installs the check and then renders, `type` presses the keys on
 * screen, and `aMoment` lets the promises behind a check settle before the outcome is read. Where
 * the order of answer and key matters, `slowCheck` leaves the moment of each answer to the test.
 */
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { ManagerApproval } from "./manager-approval.tsx";
import { checkDefaultManagerPin, type PinCheck, setPinCheck } from "./pin-check.ts";
import "./styles.css";

const thandi = { name: "Thandi", role: "manager" };

function ask(check: PinCheck, { length = 4, reasons }: { length?: number; reasons?: string[] } = {}) {
  const onOk = vi.fn();
  setPinCheck(check, () => length);
  render(() => (
    <ManagerApproval
      reason="A refund"
      reasons={reasons}
      mayApprove={(role) => role === "manager"}
      onOk={onOk}
      onCancel={() => {}}
    />
  ));
  return onOk;
}

function slowCheck() {
  // One resolver for each check that was started, so the length also counts the checks.
  const answers: ((approver: typeof thandi) => void)[] = [];
  return { answers, check: () => new Promise<typeof thandi>((answer) => answers.push(answer)) };
}

/**
 * The clicks are dispatched within one script run, so all keys of a call land before an awaited
 * answer can be handled.
 */
function type(...keys: string[]): void {
  for (const name of keys) {
    page.getByRole("button", { name, exact: true }).element().dispatchEvent(new MouseEvent("click"));
  }
}

const litDots = () => document.querySelectorAll(".pin-dots .lit").length;
const aMoment = (ms = 0) => new Promise((later) => setTimeout(later, ms));

test("a reason comes first; a wrong PIN, a cashier's or a failed check clears the digits", async () => {
  const onOk = ask(
    async (pin) => {
      // A throw is a failed check, null a wrong PIN; the cashier below is known, but `mayApprove`
      // turns the role down.
      if (pin === "999999") throw new Error("Not connected to this till");
      if (pin === "222222") return { name: "Sipho", role: "cashier" };
      return pin === "123456" ? thandi : null;
    },
    { length: 6, reasons: ["Cold food"] },
  );
  type("1");
  await expect.element(page.getByRole("alert")).toHaveTextContent("Pick a reason first");
  expect(litDots()).toBe(0);
  await aMoment(320);
  type("Cold food");

  for (const [pin, error] of [
    ["111111", "Wrong PIN"],
    ["222222", "That PIN cannot approve this"],
    ["999999", "Not connected to this till"],
  ] as const) {
    type(...pin);
    await expect.element(page.getByRole("alert")).toHaveTextContent(error);
    expect(litDots()).toBe(0);
  }
  // Delete takes the 9 back, so 12 and 3456 make 123456. That also needs the digits of the failed
  // tries to be gone.
  type(..."129", "Delete", ..."3456");
  await aMoment();
  expect(onOk).toHaveBeenCalledExactlyOnceWith("Thandi", "Cold food");
});

test("keys do nothing while the PIN is checked, and the approval fires once", async () => {
  const { answers, check } = slowCheck();
  const onOk = ask(check);
  type(..."12345", "Delete");
  // The 4 completes the PIN and starts the only check; the 5 and Delete change nothing, so four
  // dots stay lit.
  expect([answers.length, litDots()]).toEqual([1, 4]);
  answers[0]?.(thandi);
  await aMoment();
  // The approval is settled by now: should these digits start another check, its answer must not
  // approve again.
  type(..."1234");
  answers[1]?.(thandi);
  await aMoment();
  expect(onOk).toHaveBeenCalledExactlyOnceWith("Thandi", undefined);
});

test("a digit too many spoils one PIN, and not those after it", async () => {
  const onOk = ask(async (pin) => (pin === "1234" ? thandi : null));
  // With a 7 too many, 7123 is checked and refused, and the 4 is left over. Were it still to count
  // after the pause, the next check would get 4123.
  type(..."7123");
  await expect.element(page.getByRole("alert")).toHaveTextContent("Wrong PIN");
  type("4");
  await aMoment(1100);
  type(..."1234");
  await aMoment();
  expect(onOk).toHaveBeenCalledExactlyOnceWith("Thandi", undefined);
});

test("an answer that comes after closing is dropped", async () => {
  const { answers, check } = slowCheck();
  const onOk = ask(check);
  type(..."1234");
  // `onCancel` does nothing here, so the dialog stays mounted, and it is `settled` that drops the
  // answer.
  await userEvent.keyboard("{Escape}");
  answers[0]?.(thandi);
  await aMoment();
  expect(onOk).not.toHaveBeenCalled();
});

test("a reason is shown whole while there is room, and the keys lie where they are", () => {
  const places = [1, 25, 500].map((words) => {
    const { unmount } = render(() => (
      <ManagerApproval
        reason={"Refund ".repeat(words)}
        mayApprove={() => true}
        onOk={() => {}}
        onCancel={() => {}}
      />
    ));
    const { top } = page.getByRole("button", { name: "0" }).element().getBoundingClientRect();
    const { clientHeight = 0, scrollHeight = 0 } = document.querySelector(".approval-reason") ?? {};
    unmount();
    return { top, isWhole: scrollHeight <= clientHeight };
  });
  // The shortest reason sets the height at which the 0 key must lie for the longer ones too; only
  // the longest may need scrolling.
  const [{ top = 0 } = {}] = places;
  expect(places).toEqual([true, true, false].map((isWhole) => ({ top, isWhole })));
});

test("the default check accepts only the PIN that the build sets", async () => {
  vi.stubEnv("VITE_DEFAULT_MANAGER_PIN", "");
  expect(await checkDefaultManagerPin("")).toBeNull();
  // This works only if the check reads the variable at each call, not once at import.
  vi.stubEnv("VITE_DEFAULT_MANAGER_PIN", "4321");
  expect([await checkDefaultManagerPin("4321"), await checkDefaultManagerPin("1234")]).toEqual([
    { name: "manager", role: "manager" },
    null,
  ]);
  vi.unstubAllEnvs();
});
