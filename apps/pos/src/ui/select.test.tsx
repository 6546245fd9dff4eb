/*
 * Drives the rendered `Select` through the browser, with options that change while it is shown.
 */
import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Select } from "./select.tsx";

const select = page.getByRole("combobox");
const optionsOf = (names: string[]) => names.map((name) => ({ value: name, label: name }));

test("without a value it goes back to its prompt after every choice", async () => {
  const [added, setAdded] = createSignal<string[]>([]);
  // Each choice leaves the list, so both "Basil" and then "Flour" are picked at index 1, right
  // after the prompt at 0. The prompt has to be selected again although the options have just
  // shifted.
  const options = () => optionsOf(["Basil", "Flour", "Oil"].filter((name) => !added().includes(name)));
  render(() => (
    <Select
      label="Add"
      prompt="Pick…"
      options={options()}
      onChange={(name) => setAdded([...added(), name])}
    />
  ));
  for (const name of ["Basil", "Flour"]) {
    await select.selectOptions(name);
    await expect.element(select).toHaveDisplayValue("Pick…");
  }
  expect(added()).toEqual(["Basil", "Flour"]);
});

test("it shows its value when the options come late or move", async () => {
  const [names, setNames] = createSignal<string[]>([]);
  render(() => <Select label="Item" options={optionsOf(names())} value="Oil" onChange={() => {}} />);
  // "Oil" moves from index 1 to 0. Option elements are reused by position, so the one that was
  // selected now reads "Basil", and the value must be set anew.
  for (const list of ["Basil Oil", "Oil Basil Flour"]) {
    setNames(list.split(" "));
    await expect.element(select).toHaveDisplayValue("Oil");
  }
});
