import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { MoneyField, NumberField } from "./number-field.tsx";
import { Stepper } from "./stepper.tsx";

const field = page.getByRole("textbox");

test("what is typed stays as typed, until the value is changed from outside", async () => {
  const [cents, setCents] = createSignal<number>();
  render(() => <MoneyField label="Tip" value={cents()} onValue={setCents} />);
  await userEvent.type(field, "0,05");
  expect(cents()).toBe(5);
  await expect.element(field).toHaveValue("0,05");
  setCents(1250);
  await expect.element(field).toHaveValue("12.50");
  await field.clear();
  expect(cents()).toBeUndefined();
});

test.each(["1o", "1,5", "-1", "100", "1,000"])(
  "%j stays and is marked, also when its owner takes it as 0",
  async (text) => {
    const [packs, setPacks] = createSignal(4);
    render(() => (
      <NumberField whole max={99} label="Packs" value={packs()} onValue={(n) => setPacks(n || 0)} />
    ));
    await field.fill(text);
    expect(packs()).toBe(0);
    await expect.element(field).toHaveValue(text);
    await expect.element(field).toHaveAttribute("aria-invalid", "true");
    setPacks(2);
    await expect.element(field).not.toHaveAttribute("aria-invalid");
    setPacks(0);
    await expect.element(field).toHaveValue("");
  },
);

test("a stepper counts every quick tap, stays within its bounds, and steps on from a slip", async () => {
  const [count, setCount] = createSignal(0);
  render(() => <Stepper typed label="R200" max={2} value={count()} onChange={setCount} />);
  const more = page.getByRole("button", { name: "+" });
  await more.tripleClick();
  await expect.element(field).toHaveValue("2");
  await field.fill("x");
  expect(count()).toBeNaN();
  await more.click();
  await expect.element(field).toHaveValue("1");
});
