/*
 * Takes one page through the reasons not to interrupt it: an order, money awaited, a manager's
 * question, an open form and recent typing. The state behind these lives in modules, so each step
 * ends its own reason before the next begins; one left over would hide a reason of lower rank.
 */
import { createSignal, Show } from "solid-js";
import { expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { testStore } from "#test-store";
import { Sheet } from "#ui/sheet.tsx";
import { setCurrentOrderId } from "../agent/current-order.ts";
import { askManager, cancelQuestions } from "../commands/ask-manager.ts";
import { finishFirst, inUse, inUseAtThisAgent, setMoneyUse } from "./in-use.ts";

test("whatever somebody is in the middle of keeps the screen, each for as long as it lasts", async () => {
  const store = testStore();
  const [open, setOpen] = createSignal(true);
  store.render(() => [
    <input aria-label="Search" />,
    <Show when={open()}>
      <Sheet title="Count">
        <input aria-label="Notes" />
      </Sheet>
    </Show>,
  ]);
  // Both answers are read together because they differ for typing, which is a use but asks nobody
  // to finish anything.
  const uses = () => [inUse(), finishFirst()];
  const sale = ["sale", "Finish the current sale first."];
  const work = ["work", "Save or close what is open first."];
  const free = [undefined, undefined];
  expect(uses()).toEqual(free);

  setCurrentOrderId(store.till.open({}, "BURGER"));
  expect(uses()).toEqual(sale);
  setCurrentOrderId(null);
  // Money that is awaited but not moving blocks an interruption in general, yet not a change to
  // another agent.
  setMoneyUse({ isAwaited: () => true, isMoving: () => false });
  expect([...uses(), inUseAtThisAgent()]).toEqual([...sale, undefined]);
  setMoneyUse({ isAwaited: () => false, isMoving: () => false });
  const asked = askManager("May I?");
  expect(uses()).toEqual(work);
  cancelQuestions();
  expect([await asked, ...uses()]).toEqual([false, ...free]);

  // The clock must be faked before the typing, since the input event starts the pause timer. It
  // still advances by itself, so awaited browser steps can finish.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  await page.getByRole("textbox", { name: "Notes" }).fill("7");
  expect(uses()).toEqual(work);
  // The input in the sheet was noted as typing too, but open work outranks it. Closing the sheet
  // uncovers it until the ten seconds' pause is over.
  setOpen(false);
  expect(uses()).toEqual(["typing", undefined]);
  vi.advanceTimersByTime(10_000);
  expect(uses()).toEqual(free);
});
