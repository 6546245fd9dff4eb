/*
 * Opens and closes sheets and a modal on different layers, and checks what a user would meet:
 * which titles are left, what lies in front, and where the focus is. The sheets are driven from
 * outside their components by the setters that `closedSheet` returns, so each test decides the
 * order of opening.
 */
import { createSignal, type ParentProps, Show } from "solid-js";
import { expect, test } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Field } from "./fields.tsx";
import { closeAllSheets, isCovered, type Layer } from "./layers.ts";
import { Modal } from "./modal.tsx";
import { Sheet } from "./sheet.tsx";
import "./styles.css";

const dialog = (name: string) => page.getByRole("dialog", { name });
const titles = () => [...document.querySelectorAll(".sheet h2")].map((title) => title.textContent);
/**
 * Asks for the element hit at the middle of the screen, so it tells what really lies on top,
 * whatever the order in the page.
 */
const inFront = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest(".scrim");

function closedSheet(title: string, layer?: Layer) {
  const [isOpen, setOpen] = createSignal(false);
  const View = (props: ParentProps) => (
    <Show when={isOpen()}>
      <Sheet title={title} layer={layer} onClose={() => setOpen(false)}>
        {props.children}
      </Sheet>
    </Show>
  );
  return { View, setOpen };
}

test("Escape spares a form, and the sheet that owns it, while a dialog lies above", async () => {
  const [hub, count, approval] = [closedSheet("Hub"), closedSheet("Count"), closedSheet("Approval")];
  render(() => (
    <>
      <hub.View>
        <count.View>
          <Field label="Packs" value="" onText={() => {}} />
        </count.View>
      </hub.View>
      <approval.View />
    </>
  ));
  // The field is filled before the approval opens, so that there is a focus to give back.
  async function typeAndAsk(): Promise<void> {
    hub.setOpen(true);
    count.setOpen(true);
    await page.getByLabelText("Packs").fill("3");
    approval.setOpen(true);
  }

  await typeAndAsk();
  await userEvent.keyboard("{Escape}");
  // A held key repeats, and must not go on to close the sheets below.
  window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape", repeat: true }));
  expect(titles()).toEqual(["Hub", "Count"]);
  await expect.element(page.getByLabelText("Packs")).toHaveFocus();
  // With the approval gone, one Escape closes both Count and the Hub around it.
  await userEvent.keyboard("{Escape}");
  expect([titles(), isCovered()]).toEqual([[], false]);

  await typeAndAsk();
  closeAllSheets();
  expect(titles()).toEqual([]);
});

test("a sheet that opens under a higher layer waits there for the focus", async () => {
  const [offered, setOffered] = createSignal(true);
  const pay = closedSheet("Pay");
  render(() => (
    <>
      <Show when={offered()}>
        <Modal layer="platformOffer" role="alertdialog" label="Offer" scrimClass="for-offer">
          Accept?
        </Modal>
      </Show>
      <pay.View />
    </>
  ));
  // Pay opens last, yet the offer keeps both the front and the focus.
  pay.setOpen(true);
  expect(inFront()).toHaveClass("for-offer");
  await expect.element(page.getByRole("alertdialog", { name: "Offer" })).toHaveFocus();
  expect(isCovered(dialog("Pay").element())).toBe(true);

  setOffered(false);
  await expect.element(dialog("Pay")).toHaveFocus();
  // Without an argument the answer stays true while Pay is open. For Pay's own element it turns
  // false once the offer is gone.
  expect([isCovered(), isCovered(dialog("Pay").element())]).toEqual([true, false]);
});

test("an approval that is asked for over a training layer lies on that layer", () => {
  const [gate, approval] = [closedSheet("Gate", "training"), closedSheet("Approval")];
  // The approval comes first in the page and names no layer, so neither of these lifts it over the
  // gate.
  render(() => [<approval.View />, <gate.View />]);
  gate.setOpen(true);
  approval.setOpen(true);
  expect(inFront()).toHaveTextContent("Approval");
  // The approval's own scrim has the class, though only the gate was given the training layer.
  expect(inFront()).toHaveClass("train-ui");
});
