/*
 * Checks when a held column closes up, using a 100px column of 50px tickets so that just two are
 * in sight. Touches start the hold, and the faked clock is moved to either side of its end.
 */
import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { holdColumn } from "./hold-column.ts";

beforeEach(() => void vi.useFakeTimers({ toFake: ["performance", "setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

test("a column waits for a cook who reads in it, and not once there is nothing left to read", () => {
  const [tickets, setTickets] = createSignal(["1", "2", "3", "4"]);
  let column!: HTMLDivElement;
  let drawn = () => "";
  render(() => {
    const held = holdColumn(tickets, () => column);
    drawn = () => held.drawn().join(" ");
    return (
      <div ref={column} style={{ height: "100px", overflow: "hidden" }}>
        <For each={held.drawn()}>
          {(name) => (
            <div class="kds-ticket" classList={{ gone: held.isGone(name) }} style={{ height: "50px" }}>
              <span class="build-line">{name}</span>
            </div>
          )}
        </For>
      </div>
    );
  });
  const bump = (name: string) => {
    // The touch comes before the ticket goes: a column not yet held would drop the row at once.
    column.dispatchEvent(new PointerEvent("pointerdown"));
    setTickets(tickets().filter((each) => each !== name));
  };
  bump("1");
  vi.advanceTimersByTime(3900);
  expect(drawn()).toBe("1 2 3 4");
  // 4100 ms after the touch the reading time is over, though dishes are still in sight.
  vi.advanceTimersByTime(200);
  expect(drawn()).toBe("2 3 4");

  bump("2");
  vi.advanceTimersByTime(400);
  // The till answers late.
  column.dispatchEvent(new PointerEvent("pointerdown"));
  vi.advanceTimersByTime(900);
  expect(drawn()).toBe("2 3 4");
  // With 3 gone too, the two places in sight are empty and 4 lies below them. The last touch is
  // 900 ms old, past the 500 ms for an empty view, so the column closes up at the next timer.
  setTickets(["4"]);
  vi.advanceTimersByTime(10);
  expect(drawn()).toBe("4");
});
