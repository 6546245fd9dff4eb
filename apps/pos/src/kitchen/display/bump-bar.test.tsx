/*
 * Drives the bump bar with synthetic keys on a faked clock, against a small column built from the
 * real `holdColumn`, `listenToBumpBar` and `keepChoice`. Each key goes to the focused element, and
 * a bump takes its ticket from the list at once, which makes the choice pass on. The gaps between
 * keys are the point of the tests: they fall just before or after the waits within which Enter is
 * ignored.
 */
import { createSignal, For, onMount } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { hourMs } from "#core";
import { Button } from "#ui/button.tsx";
import { keepChoice, listenToBumpBar } from "./bump-bar.ts";
import { holdColumn } from "./hold-column.ts";
import "./ticket-button.css";

beforeEach(() => {
  // `performance` is faked along with the timers because the holding and the choice both compare
  // against `performance.now()`.
  vi.useFakeTimers({ toFake: ["performance", "setTimeout", "clearTimeout"] });
  // Far from the time of a real press, which the page would take for the same one.
  vi.advanceTimersByTime(hourMs);
});
afterEach(() => void vi.useRealTimers());

async function strike(key: string, afterMs: number): Promise<void> {
  vi.advanceTimersByTime(afterMs);
  // It must bubble to reach the window's listeners, and be cancelable or `preventDefault` could
  // not hold back an Enter.
  const press = new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true });
  // An event's own `timeStamp` comes from the browser's real clock; the code compares it with
  // times from the faked one.
  Object.defineProperty(press, "timeStamp", { value: performance.now() });
  (document.activeElement ?? document.body).dispatchEvent(press);
  await Promise.resolve();
}

function createKitchen() {
  const [tickets, setTickets] = createSignal(["1", "2", "3", "4", "5"]);
  const bumped: string[] = [];
  function bump(name: string): void {
    bumped.push(name);
    setTickets(tickets().filter((each) => each !== name));
  }
  render(() => {
    listenToBumpBar(() => {});
    let column!: HTMLDivElement;
    const held = holdColumn(tickets, () => column);
    // Reads both lists, so the choice is looked at again when a ticket goes and when the held
    // column closes up. It waits for mount because `column` is set only then.
    onMount(() => keepChoice(column, () => [held.drawn(), tickets()]));
    return (
      <div ref={column}>
        <For each={held.drawn()}>
          {(name) => (
            <Button
              class="kds-ticket"
              classList={{ gone: held.isGone(name) }}
              onPress={held.isGone(name) ? undefined : () => bump(name)}
            >
              {name}
            </Button>
          )}
        </For>
      </div>
    );
  });
  return { bumped, tickets, setTickets };
}

test("a practised cook's keys all count, but no second Enter for a ticket that has gone", async () => {
  const { bumped, tickets, setTickets } = createKitchen();
  await strike("ArrowDown", 0);
  await strike("Enter", 100);
  await strike("Enter", 300);
  expect(bumped).toEqual(["1"]);
  // Pressed from habit: the ring is on the next already.
  await strike("ArrowDown", 100);
  // The arrow was counted from the gone 1, so it landed on 2 and not on 3, and it ended the wait
  // for Enter.
  await strike("Enter", 100);
  expect(bumped).toEqual(["1", "2"]);
  // The key of the same bump again.
  await strike("Enter", 900);
  expect(bumped).toEqual(["1", "2"]);
  // 1050 ms after the bump of 2, where 900 ms was still too soon.
  await strike("Enter", 150);
  expect(bumped).toEqual(["1", "2", "3"]);

  // A colleague bumps the chosen ticket just before.
  await strike("ArrowDown", 300);
  vi.advanceTimersByTime(1600);
  setTickets(["5"]);
  // The choice passed from 4 to 5 only 450 ms ago, too short a time to have seen it; at 550 ms
  // Enter counts.
  await strike("Enter", 450);
  expect(tickets()).toEqual(["5"]);
  await strike("Enter", 100);
  expect(bumped).toEqual(["1", "2", "3", "5"]);

  // After the last ticket, Enter chooses the next that comes.
  vi.advanceTimersByTime(1600);
  setTickets(["6", "7"]);
  // The first Enter finds the focus on no ticket and only chooses 6; the second bumps it.
  for (const afterMs of [600, 600]) await strike("Enter", afterMs);
  expect(bumped).toEqual(["1", "2", "3", "5", "6"]);
});

test("the choice goes along with a ticket that takes its place in the column", async () => {
  const { bumped, tickets, setTickets } = createKitchen();
  await strike("ArrowDown", hourMs);
  setTickets(["urgent", ...tickets()]);
  // The column is still held, so "urgent" stands last: five steps lead from 1 through 5 to it.
  for (let step = 0; step < 5; step++) await strike("ArrowDown", 100);
  expect(document.activeElement?.textContent).toBe("urgent");
  vi.advanceTimersByTime(1600);
  // Once the column closes up, "urgent" moves to the first place and keeps the focus.
  expect(document.querySelector(".kds-ticket")).toBe(document.activeElement);
  await strike("Enter", 100);
  expect(bumped).toEqual(["urgent"]);
});

test("after a touch, Enter chooses a ticket and does not press the touched button again", async () => {
  const pressed: string[] = [];
  render(() => {
    listenToBumpBar(() => {});
    return (
      <>
        <Button onPress={() => pressed.push("recall")}>Recall last</Button>
        <Button class="kds-ticket" onPress={() => pressed.push("ticket")}>
          1
        </Button>
      </>
    );
  });
  await page.getByRole("button", { name: "Recall last" }).click();
  // The touch was by the page's real clock.
  for (const afterMs of [2 * hourMs, 300, 300]) await strike("Enter", afterMs);
  // The first Enter only chooses the ticket, the second comes too soon at 300 ms, and the third
  // presses it at 600 ms.
  expect(pressed).toEqual(["recall", "ticket"]);
});
