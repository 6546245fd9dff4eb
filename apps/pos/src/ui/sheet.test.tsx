/*
 * Tests the dialogs with real clicks and keys, mostly by where the focus is. The first test stacks
 * two sheets, whose signals show which are open, and walks the focus in, around and back out. The
 * second types into a dialog without clicking its field, so the text arrives only if the focus is
 * already there.
 */
import { createSignal, Show } from "solid-js";
import { expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Button } from "./button.tsx";
import { ReasonDialog } from "./reason-dialog.tsx";
import { Sheet } from "./sheet.tsx";
import "./styles.css";

const key = (name: string) => page.getByRole("button", { name });

async function press(name: string): Promise<void> {
  // A tap just after something new has come to lie under the finger can be taken for a stray one,
  // so each click waits first.
  await new Promise((rested) => setTimeout(rested, 320));
  await key(name).click();
}

test("the focus stays in the topmost sheet and goes back; Escape closes them all", async () => {
  const [outer, setOuter] = createSignal(false);
  const [inner, setInner] = createSignal(false);
  render(() => (
    <>
      <Button onPress={() => setOuter(true)}>Orders</Button>
      <Show when={outer()}>
        <Sheet title="Orders today" onClose={() => setOuter(false)}>
          <Button onPress={() => setInner(true)}>Refund</Button>
        </Sheet>
      </Show>
      <Show when={inner()}>
        <Sheet title="Sure?" onClose={() => setInner(false)} footer={<Button>Yes</Button>} />
      </Show>
    </>
  ));
  await press("Orders");
  await expect.element(page.getByRole("dialog", { name: "Orders today" })).toHaveFocus();
  await press("Refund");
  // Looked up within its dialog, since the sheet beneath has a Close of its own.
  const close = page.getByRole("dialog", { name: "Sure?" }).getByRole("button", { name: "Close" });
  // Close and Yes are the only stops: going back from the dialog wraps to Yes, and going on from
  // Yes wraps to Close, without reaching Refund beneath.
  for (const [shift, stop] of [
    [true, key("Yes")],
    [false, close],
    [false, key("Yes")],
    [false, close],
  ] as const) {
    await userEvent.tab({ shift });
    await expect.element(stop).toHaveFocus();
  }
  setInner(false);
  await expect.element(key("Refund")).toHaveFocus();

  await press("Refund");
  await userEvent.keyboard("{Escape}");
  // One Escape has closed both. Refund is gone with its sheet, so the focus returns to Orders.
  expect([outer(), inner()]).toEqual([false, false]);
  await expect.element(key("Orders")).toHaveFocus();
});

test("a reason in one's own words takes the focus, and needs three characters", async () => {
  const onOk = vi.fn();
  render(() => <ReasonDialog title="Void" reasons={["Wrong item"]} onOk={onOk} onCancel={() => {}} />);
  await press("Other…");
  // Four characters, but only two without the outer spaces. After "c " the trimmed reason is "ab
  // c", with its inner space kept.
  await userEvent.keyboard(" ab ");
  await expect.element(key("Continue")).toBeDisabled();
  await userEvent.keyboard("c ");
  await press("Continue");
  expect(onOk).toHaveBeenCalledExactlyOnceWith("ab c");
});
