/*
 * Presses buttons with hand-made pointer events under a fake clock, so that rests, holds and
 * double taps can be timed to the millisecond. `tap` and `point` go through `fire`, which stamps
 * each event with the fake time or with one that the test chooses. Animation frames stay real, so
 * tests about moved keys wait for them with `drawn`.
 */
import { createSignal, For, Show } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { page, userEvent } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Button } from "./button.tsx";
import { Toasts } from "./toasts.tsx";

const key = (name: string) => page.getByRole("button", { name, exact: true }).element();

/** An event's own time does not follow the fake clock by itself. */
function fire(target: Element, event: Event, at = performance.now()): void {
  // `timeStamp` is a getter on the prototype; an own property hides it.
  target.dispatchEvent(Object.defineProperty(event, "timeStamp", { value: at }));
}

/**
 * Aims one pixel inside the key's corner. `init` is spread last, so a test can move the point
 * elsewhere.
 */
function point(target: Element, type: string, init: PointerEventInit = {}, at?: number): void {
  const { left, top } = target.getBoundingClientRect();
  fire(target, new PointerEvent(type, { bubbles: true, clientX: left + 1, clientY: top + 1, ...init }), at);
}

function tap(target: Element, at?: number): void {
  point(target, "pointerdown", {}, at);
  point(target, "pointerup", {}, at);
}

// The page remembers its last press, so every test starts later than the one before ended, and the first one after
// all that the browser itself has stamped so far.
let startOfTest = 3_600_000;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "performance"] });
  // The fake clock starts from 0 each time, so the first test begins at 3,660,000 ms and the
  // second at 3,720,000 ms. A test must use less than the 60 s between them.
  startOfTest += 60_000;
  vi.advanceTimersByTime(startOfTest);
});
afterEach(() => vi.useRealTimers());

test("the mouse, Enter, Space and a screen reader's click each press once", async () => {
  const onPress = vi.fn();
  render(() => (
    <Button kind="rapid" onPress={onPress}>
      Pay
    </Button>
  ));
  await userEvent.click(key("Pay"));
  await userEvent.keyboard("{Enter} ");
  // Sets the click, which comes without any pointer event, apart from the Space before it.
  vi.advanceTimersByTime(200);
  fire(key("Pay"), new MouseEvent("click"));
  expect(onPress).toHaveBeenCalledTimes(4);
});

test("the whole page rests for 300 ms after a press that acts, but a choice is neither held up nor holds up", () => {
  const pressed: string[] = [];
  render(() =>
    ["A", "B", "Rapid", "Choice"].map((name) => (
      <Button
        kind={name === "Rapid" ? "rapid" : undefined}
        chosen={name === "Choice" ? false : undefined}
        onPress={() => pressed.push(name)}
      >
        {name}
      </Button>
    )),
  );
  // Each wait comes before its tap. A acts at 0 ms, B is dropped at 200 and acts at 350. Rapid at
  // 450 and Choice at 550 get through that rest, while B at 600 does not. A acts at 660, just past
  // 350 + 300, so Rapid has started no rest of its own.
  for (const [waitMs, name] of [
    [0, "A"],
    [200, "B"],
    [150, "B"],
    [100, "Rapid"],
    [100, "Choice"],
    [50, "B"],
    [60, "A"],
    [100, "Rapid"],
    [100, "Rapid"],
    // A double tap would undo a choice.
    [0, "Choice"],
    [200, "Choice"],
  ] as const) {
    vi.advanceTimersByTime(waitMs);
    tap(key(name));
  }
  expect(pressed.join()).toBe("A,B,Rapid,Choice,A,Rapid,Rapid,Choice");
});

test.each([
  ["a double tap that is handled slowly is one press", 150, 400, 1],
  ["two taps that are handled together are two", 400, 0, 2],
])("on a busy page, %s", (_, tappedApartMs, handledApartMs, presses) => {
  const onPress = vi.fn();
  render(() => <Button onPress={onPress}>Chips</Button>);
  // Both stamps lie in the past, as on a page that was too busy to handle its events. Taps stamped
  // 150 ms apart are one press although 400 ms pass between their handling, so the stamps decide
  // and not the clock.
  const first = performance.now() - 1000;
  tap(key("Chips"), first);
  vi.advanceTimersByTime(handledApartMs);
  tap(key("Chips"), first + tappedApartMs);
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each<[string, (target: Element) => void]>([
  ["is released outside", (target) => point(target, "pointerup", { clientX: 900 })],
  ["is cancelled", (target) => point(target, "pointercancel")],
  ["loses its mark to a drag", (target) => target.removeAttribute("data-pressed")],
])("a press that %s fires nothing", (_, interrupt) => {
  const handler = vi.fn();
  render(() => (
    <Button onPress={handler} onLongPress={handler}>
      Pay
    </Button>
  ));
  point(key("Pay"), "pointerdown");
  expect(key("Pay")).toHaveAttribute("data-pressed");
  interrupt(key("Pay"));
  // Gives a long press that was left running its chance to fire; both kinds of press share one
  // handler.
  vi.advanceTimersByTime(700);
  point(key("Pay"), "pointerup");
  point(key("Pay"), "pointerdown", { button: 2 });
  point(key("Pay"), "pointerup", { button: 2 });
  expect(handler).not.toHaveBeenCalled();
});

test("a hold fires only the long press, and not when the key has gone meanwhile", () => {
  const [shown, setShown] = createSignal(true);
  const [onPress, onLongPress] = [vi.fn(), vi.fn()];
  render(() => (
    <Show when={shown()}>
      <Button onPress={onPress} onLongPress={onLongPress}>
        Line
      </Button>
    </Show>
  ));
  point(key("Line"), "pointerdown");
  vi.advanceTimersByTime(1000);
  point(key("Line"), "pointerup");

  // The second hold loses its key before its time is up, so the count of long presses stays at the
  // one from the first hold.
  point(key("Line"), "pointerdown");
  setShown(false);
  vi.advanceTimersByTime(1000);
  expect([onPress.mock.calls.length, onLongPress.mock.calls.length]).toEqual([0, 1]);
});

const nextFrame = () => new Promise(requestAnimationFrame);

/**
 * Timeouts are fake, so one of 0 ms that was set during the two real frames runs only when the
 * clock is nudged.
 */
async function drawn(): Promise<void> {
  await nextFrame();
  await nextFrame();
  vi.advanceTimersByTime(0);
}

test("a tap does not press the row that a colleague has just moved under the finger", async () => {
  const [tickets, setTickets] = createSignal(["1", "2", "3", "4"]);
  const pressed: string[] = [];
  render(() => (
    <div data-still>
      <For each={tickets()}>{(name) => <Button onPress={() => pressed.push(name)}>{name}</Button>}</For>
    </div>
  ));
  async function changeTo(...names: string[]): Promise<void> {
    setTickets(names);
    await drawn();
  }
  // The same names again, drawn once, give the keys their starting places.
  await changeTo("1", "2", "3", "4");
  await changeTo("1", "3", "4", "5");
  vi.advanceTimersByTime(450);
  // 3 has moved up to where 2 was, so its tap is dropped at 450 ms, while 1 has not moved and
  // acts. At 800 ms the page's rest after 1 is over as well, and 3 acts.
  tap(key("3"));
  tap(key("1"));
  vi.advanceTimersByTime(350);
  tap(key("3"));
  await changeTo("1", "3", "changed", "5");
  vi.advanceTimersByTime(500);
  tap(key("changed"));
  expect(pressed).toEqual(["1", "3", "changed"]);
});

test("nor does it press one that has slid there with its whole list, unless that only opens a dialog", async () => {
  const [offer, setOffer] = createSignal(true);
  const [pressed, opened] = [vi.fn(), vi.fn()];
  render(() => (
    <>
      <Show when={offer()}>
        <p>Offer: a Coke</p>
      </Show>
      <div style={{ contain: "layout" }}>
        <div data-still>
          <Button onPress={pressed}>Chips</Button>
          <Button kind="sheet" onPress={opened}>
            Regina
          </Button>
        </div>
      </div>
    </>
  ));
  await drawn();
  // Without the offer the whole list slides up, though its keys keep their places within it.
  setOffer(false);
  await drawn();
  vi.advanceTimersByTime(450);
  tap(key("Chips"));
  expect(pressed).not.toHaveBeenCalled();
  tap(key("Regina"));
  expect(opened).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(500);
  tap(key("Chips"));
  expect(pressed).toHaveBeenCalledTimes(1);
});

test("a key is busy until its handler settles, and a failure shows for 4.5 s", async () => {
  const onPress = vi.fn(() => new Promise((_, reject) => setTimeout(reject, 2000, new Error("Declined"))));
  render(() => (
    <>
      <Button onPress={onPress}>Pay</Button>
      <Toasts />
    </>
  ));
  tap(key("Pay"));
  // The async variant lets promise callbacks run between timers, which the button needs to notice
  // that its handler has settled.
  await vi.advanceTimersByTimeAsync(1000);
  tap(key("Pay"));
  expect(key("Pay")).toHaveAttribute("aria-busy", "true");
  expect(onPress).toHaveBeenCalledTimes(1);

  // The handler fails at 2000 ms. This step ends at 6400, with the toast still up, and the next at
  // 6500, which is 2000 + 4500.
  await vi.advanceTimersByTimeAsync(5400);
  expect(key("Pay")).not.toHaveAttribute("aria-busy");
  expect(page.getByRole("alert").element()).toHaveTextContent("Declined");
  await vi.advanceTimersByTimeAsync(100);
  expect(page.getByRole("alert").query()).toBeNull();
});
