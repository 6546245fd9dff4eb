/*
 * Renders the notice room with a changing list of banners and compares their places while a hand
 * works and after it rests. A pointerdown starts the working hand, and advancing the fake clock by
 * 2000 ms ends it.
 */
import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { FloatingBanner } from "./floating-banner.tsx";
import { NoticeRoom } from "./notice-room.tsx";

// Only timeouts are faked, so layout and the browser's observers go on as usual.
beforeEach(() => void vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

function roomWith(...first: string[]) {
  const [news, setNews] = createSignal(first);
  const { container } = render(() => (
    <>
      <NoticeRoom />
      <For each={news()}>
        {(text) => (
          <FloatingBanner
            place="corner"
            name={text}
            urgency={text.startsWith("Call") ? "awaited" : undefined}
          >
            <p>{text}</p>
          </FloatingBanner>
        )}
      </For>
    </>
  ));
  // Sorted by the style, as the order in the page is not the order on screen; an empty place reads
  // as "".
  const inOrder = () =>
    [...container.querySelectorAll<HTMLElement>(".notices > div")]
      .sort((a, b) => Number(a.style.order) - Number(b.style.order))
      .map((place) => place.textContent);
  return { setNews, inOrder, button: () => container.querySelector(".fold-button")?.textContent };
}

test("while a hand works, a notice that goes leaves its place, and one that is awaited stands last", () => {
  const { setNews, inOrder } = roomWith("Update", "Offline");
  window.dispatchEvent(new Event("pointerdown"));
  setNews(["Offline", "Call"]);
  // Update has left its empty place, and Call has the provisional order of 9 * `rankSize` plus its
  // age.
  expect(inOrder()).toEqual(["", "Offline", "Call"]);
  vi.advanceTimersByTime(2000);
  // At rest the empty place is gone, and Call moves ahead by its rank.
  expect(inOrder()).toEqual(["Call", "Offline"]);
});

test("a call that goes leaves the one beside it where it is, on a small till too", async () => {
  onTestFinished(() => page.viewport(1280, 800));
  await page.viewport(1024, 600);
  const { setNews } = roomWith("Call 1", "Call 2");
  const place = () => page.getByText("Call 2").element().getBoundingClientRect().toJSON();
  const before = place();
  window.dispatchEvent(new Event("pointerdown"));
  setNews(["Call 2"]);
  expect(place()).toEqual(before);
  // Lets the hand come to rest while the fake clock still runs, so that the next test does not
  // start under it.
  vi.advanceTimersByTime(2000);
});

test("a button names the notices without room, also once others have changed places", async () => {
  const { setNews, button } = roomWith("Update", "Offline");
  window.dispatchEvent(new Event("pointerdown"));
  setNews(["Update", "Offline", "Call"]);
  // The last in order is the one without room: Call while the hand works, Offline once Call has
  // moved to the front.
  await expect.poll(button).toBe("Call");
  vi.advanceTimersByTime(2000);
  await expect.poll(button).toBe("Offline");
});
