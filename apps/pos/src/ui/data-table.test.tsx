/*
 * Feeds what a field reports back into the rows of its own table, so that each change of the
 * quantity gives a new row object under the same key, "Basil".
 */
import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { DataTable } from "./data-table.tsx";
import { NumberField } from "./number-field.tsx";

test("a field keeps its focus while its row is replaced at every keystroke", async () => {
  const [qty, setQty] = createSignal<number>();
  render(() => (
    <DataTable
      rows={[{ name: "Basil", qty: qty() }]}
      keyOf={(row) => row.name}
      flagged={(row) => (row.qty ?? 0) > 10}
      columns={[
        { head: "Item", cell: (row) => row().name },
        { head: "Counted", cell: (row) => <NumberField value={row().qty} onValue={setQty} /> },
      ]}
    />
  ));
  await userEvent.type(page.getByRole("textbox"), "12,5");
  expect(qty()).toBe(12.5);
  // 12.5 is over 10, so the row that was kept must also show its new data.
  await expect.element(page.getByRole("row", { name: "Basil" })).toHaveClass("flagged");
});
