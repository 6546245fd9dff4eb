import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { hourMs } from "#core";
import { Button } from "#ui/button.tsx";
import { restAfterMoves } from "#ui/stray-taps.ts";
import { listenToBumpBar, passChoiceOn } from "./bump-bar.ts";

beforeEach(() => {
  vi.useFakeTimers({ toFake: ["performance"] });
  // Far from the time of a real press, which the page would take for the same one.
  vi.advanceTimersByTime(hourMs);
});
afterEach(() => void vi.useRealTimers());

async function strike(key: string, afterMs: number): Promise<void> {
  vi.advanceTimersByTime(afterMs);
  const press = new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true });
  Object.defineProperty(press, "timeStamp", { value: performance.now() });
  (document.activeElement ?? document.body).dispatchEvent(press);
  await Promise.resolve();
}

test("a practised cook's keys all count, but not Enter for a ticket that has gone just before", async () => {
  const [tickets, setTickets] = createSignal(["1", "2", "3", "4", "5"]);
  const bumped: string[] = [];
  function bump(name: string): void {
    bumped.push(name);
    setTickets(tickets().filter((each) => each !== name));
  }
  render(() => {
    listenToBumpBar(() => {});
    return (
      <div ref={(list) => restAfterMoves(list)}>
        <For each={tickets()}>
          {(name) => (
            <Button class="kds-ticket" ref={passChoiceOn} onPress={() => bump(name)}>
              {name}
            </Button>
          )}
        </For>
      </div>
    );
  });
  await strike("ArrowDown", 0);
  await strike("Enter", 100);
  await strike("ArrowDown", 150);
  await strike("Enter", 200);
  expect(bumped).toEqual(["1", "3"]);

  await strike("ArrowDown", 500);
  setTickets(["2", "4"]);
  await strike("Enter", 450);
  expect(bumped).toEqual(["1", "3"]);
  await strike("Enter", 100);
  expect(bumped).toEqual(["1", "3", "4"]);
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
  for (const afterMs of [hourMs, 200, 200]) await strike("Enter", afterMs);
  expect(pressed).toEqual(["recall", "ticket"]);
});
