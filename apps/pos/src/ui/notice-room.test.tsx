import { createSignal, For } from "solid-js";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { FloatingBanner } from "./floating-banner.tsx";
import { NoticeRoom } from "./notice-room.tsx";

beforeEach(() => void vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] }));
afterEach(() => void vi.useRealTimers());

function roomWith(...first: string[]) {
  const [news, setNews] = createSignal(first);
  const { container } = render(() => (
    <>
      <NoticeRoom />
      <For each={news()}>
        {(text) => (
          <FloatingBanner place="corner" name={text} urgency={text === "Call" ? "awaited" : undefined}>
            <p>{text}</p>
          </FloatingBanner>
        )}
      </For>
    </>
  ));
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
  expect(inOrder()).toEqual(["", "Offline", "Call"]);
  vi.advanceTimersByTime(2000);
  expect(inOrder()).toEqual(["Call", "Offline"]);
});

test("a button names the notices without room, also once others have changed places", async () => {
  const { setNews, button } = roomWith("Update", "Offline");
  window.dispatchEvent(new Event("pointerdown"));
  setNews(["Update", "Offline", "Call"]);
  await expect.poll(button).toBe("Call");
  vi.advanceTimersByTime(2000);
  await expect.poll(button).toBe("Offline");
});
