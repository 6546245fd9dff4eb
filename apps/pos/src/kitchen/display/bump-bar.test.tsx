import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { Button } from "#ui/button.tsx";
import { restAfterMoves } from "#ui/stray-taps.ts";
import { listenToBumpBar, passChoiceOn } from "./bump-bar.ts";

beforeEach(() => void vi.useFakeTimers({ toFake: ["performance"] }));
afterEach(() => void vi.useRealTimers());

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
      <div ref={(list) => restAfterMoves(list, tickets, true)}>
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
  async function strike(key: string, afterMs: number): Promise<void> {
    vi.advanceTimersByTime(afterMs);
    const press = new KeyboardEvent("keydown", { key, bubbles: true, cancelable: true });
    Object.defineProperty(press, "timeStamp", { value: performance.now() });
    (document.activeElement ?? document.body).dispatchEvent(press);
    await Promise.resolve();
  }
  await strike("ArrowDown", 0);
  await strike("Enter", 100);
  await strike("ArrowDown", 150);
  await strike("Enter", 200);
  expect(bumped).toEqual(["1", "3"]);

  await strike("ArrowDown", 500);
  setTickets(["2", "4"]);
  await strike("Enter", 200);
  expect(bumped).toEqual(["1", "3"]);
  await strike("Enter", 200);
  expect(bumped).toEqual(["1", "3", "4"]);
});
