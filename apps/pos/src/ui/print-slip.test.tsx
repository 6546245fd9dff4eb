/*
 * Prints one slip in a real browser with the frame's own `print` replaced, then checks what the
 * frame held and that the text box has the focus again.
 */
import { expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { printSlip } from "./print-slip.ts";

test("the slip is printed from its own frame, and the keyboard comes back", async () => {
  render(() => <input />);
  await page.getByRole("textbox").click();
  const printed = vi.fn();
  function standInForDialog({ target }: Event): void {
    const slip = target instanceof HTMLIFrameElement && target.contentWindow;
    if (slip) slip.print = () => printed(slip.document.title, slip.document.body.textContent);
  }
  // A frame's load event does not bubble, so the document meets it only while capturing, which is
  // also before `onload` lets `printSlip` go on.
  document.addEventListener("load", standInForDialog, { capture: true, once: true });

  await printSlip({ title: "</title> & Co", body: "<pre>Total R10.00</pre>" });
  expect(printed).toHaveBeenCalledExactlyOnceWith("</title> & Co", "Total R10.00");
  await expect.element(page.getByRole("textbox")).toHaveFocus();
});
