/*
 * Uploads a file into the hidden input of a button whose handler rejects, then checks the toast,
 * the end of the busy state and the emptied input.
 */
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { FileButton } from "./file-button.tsx";
import { Toasts } from "./toasts.tsx";

test("a failure is shown, and the same file can be picked again", async () => {
  const { container } = render(() => (
    <>
      <FileButton accept=".csv" onFiles={([file]) => Promise.reject(new Error(`${file.name} is damaged`))}>
        Pick
      </FileButton>
      <Toasts />
    </>
  ));
  const input = container.getElementsByTagName("input")[0] ?? expect.unreachable();
  await userEvent.upload(input, new File(["a,b"], "count.csv"));
  await expect.element(page.getByRole("alert")).toHaveTextContent("count.csv is damaged");
  await expect.element(page.getByRole("button")).not.toHaveAttribute("aria-busy");
  // A browser fires no change event when the chosen file is the one the input already holds.
  expect(input.value).toBe("");
});
