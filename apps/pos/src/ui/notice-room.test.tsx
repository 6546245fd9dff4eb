import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { FloatingBanner } from "./floating-banner.tsx";
import { NoticeRoom } from "./notice-room.tsx";

beforeEach(() => void vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

test("while a hand works, a notice that goes leaves its place, and one that is awaited stands last", () => {
  const [news, setNews] = createSignal(["Update", "Offline"]);
  const { container } = render(() => (
    <>
      <NoticeRoom />
      <For each={news()}>
        {(text) => (
          <FloatingBanner place="corner" awaited={text === "Call"}>
            <p>{text}</p>
          </FloatingBanner>
        )}
      </For>
    </>
  ));
  const shown = () =>
    [...container.querySelectorAll<HTMLElement>(".notices > div")]
      .sort((a, b) => Number(a.style.order) - Number(b.style.order))
      .map((place) => place.textContent);

  window.dispatchEvent(new Event("pointerdown"));
  setNews(["Offline", "Call"]);
  expect(shown()).toEqual(["", "Offline", "Call"]);
  vi.advanceTimersByTime(2000);
  expect(shown()).toEqual(["Call", "Offline"]);
});
