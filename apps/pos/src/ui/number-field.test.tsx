/*
 * Types into money, number, stepper and date fields with real key presses, and compares the text
 * in the field with the value its owner gets. The owner is a signal that feeds the value back, so
 * each test also shows that this round trip leaves half-typed text alone, while a change from
 * elsewhere replaces it.
 */
import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Field } from "./fields.tsx";
import { MoneyField, NumberField } from "./number-field.tsx";
import { Stepper } from "./stepper.tsx";

const field = page.getByRole("textbox");

test("what is typed stays as typed, until the value is changed from outside", async () => {
  const [cents, setCents] = createSignal<number>();
  render(() => <MoneyField label="Tip" value={cents()} onValue={setCents} />);
  await userEvent.type(field, "0,05");
  // The comma counts as a decimal sign, and the text is not rewritten with a point.
  expect(cents()).toBe(5);
  await expect.element(field).toHaveValue("0,05");
  setCents(1250);
  await expect.element(field).toHaveValue("12.50");
  await field.clear();
  expect(cents()).toBeUndefined();
});

test.each(["ltr", "rtl"] as const)(
  "typing replaces what a field held when it was tapped (%s)",
  async (dir) => {
    const [cents, setCents] = createSignal<number | undefined>(50_000);
    render(() => (
      <div dir={dir}>
        <MoneyField label="Float" value={cents()} onValue={setCents} />
        <input type="checkbox" />
      </div>
    ));
    const keys = (text: string) => userEvent.keyboard(text);
    await field.click();
    // Tapped once more by mistake.
    await field.click({ position: { x: 12, y: 4 } });
    // Replaces the 500.00 in the field: 12 gives 1200 cents, and the second tap has not undone
    // that.
    await keys("12");
    expect(cents()).toBe(1200);
    // The next tap only places the cursor, also beside the text.
    await field.click({ position: { x: 12, y: 4 } });
    // Appended this time: 12 becomes 125, and after a tap on the label 1250.
    await keys("{End}5");
    expect(cents()).toBe(12_500);
    await page.getByText("Float").click();
    await keys("{End}0");
    expect(cents()).toBe(125_000);

    // A scale writes into it: that is no tap, and what is typed next does not replace it.
    setCents(300);
    await expect.element(field).toHaveValue("3.00");
    // 3.00 loses its last digit and becomes 3.05; replacing would have left 5.
    await keys("{Backspace}5");
    expect(cents()).toBe(305);
    // Leaving the field ends the edit, so the next tap replaces again, as does coming back by Tab.
    await page.getByRole("checkbox").click();
    await page.getByText("Float").click();
    await keys("7");
    expect(cents()).toBe(700);
    await keys("{Tab}{Shift>}{Tab}{/Shift}8");
    expect(cents()).toBe(800);
  },
);

test.each(["1o", "1,5", "-1", "100", "1,000"])(
  "%j stays and is marked, also when its owner takes it as 0",
  async (text) => {
    const [packs, setPacks] = createSignal(4);
    render(() => (
      <NumberField whole max={99} label="Packs" value={packs()} onValue={(n) => setPacks(n || 0)} />
    ));
    await field.fill(text);
    // So 100 is neither passed on nor cut down to the 99 allowed.
    expect(packs()).toBe(0);
    await expect.element(field).toHaveValue(text);
    await expect.element(field).toHaveAttribute("aria-invalid", "true");
    setPacks(2);
    await expect.element(field).not.toHaveAttribute("aria-invalid");
    // The same 0 that left the typed text alone empties the field when it comes as a change from
    // outside.
    setPacks(0);
    await expect.element(field).toHaveValue("");
  },
);

test("a stepper counts every quick tap, stays within its bounds, and steps on from a slip", async () => {
  const [count, setCount] = createSignal(0);
  render(() => <Stepper typed label="R200" max={2} value={count()} onChange={setCount} />);
  const more = page.getByRole("button", { name: "+" });
  // Three taps against a maximum of 2.
  await more.tripleClick();
  await expect.element(field).toHaveValue("2");
  await field.fill("x");
  // The slip reaches the owner as NaN, from which the next tap counts as from 0, giving 1.
  expect(count()).toBeNaN();
  await more.click();
  await expect.element(field).toHaveValue("1");
});

test("a date keeps what has been typed of it, and is not taken for none while it is half typed", async () => {
  const [day, setDay] = createSignal("2026-12-28");
  render(() => <Field type="date" label="To" value={day()} onText={setDay} />);
  const date = page.getByLabelText("To");
  await date.click({ position: { x: 10, y: 8 } });
  // Month and day only; the year 2026 stays.
  await userEvent.keyboard("0105");
  expect(day()).toBe("2026-01-05");
  await userEvent.keyboard("{Backspace}");
  // Backspace empties the year. The owner gets "?" for an unfinished date, to tell it from no
  // date.
  expect(day()).toBe("?");
  await userEvent.keyboard("20");
  // A year of 20 is still half typed; 27 completes it to 2027.
  expect(day()).toBe("?");
  await userEvent.keyboard("27");
  expect(day()).toBe("2027-01-05");
});
