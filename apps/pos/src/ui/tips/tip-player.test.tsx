/*
 * Checks which links become embed addresses, and when the player moves from tip to tip. Fake
 * timers stand in for the waits, and dispatched events for the video's own. The rotation counter
 * outlives a test, so the first one needs it to be even to begin with the film.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { render } from "vitest-browser-solid";
import { tipEmbedUrl } from "./tip-embed-url.ts";
import { TipPlayer } from "./tip-player.tsx";

const youTube =
  "https://www.youtube-nocookie.com/embed/abcDEF_12-4?autoplay=1&mute=1&controls=0&playsinline=1&rel=0";
const film = { url: "/no-such-film.mp4", title: "Film" };
const embedded = { url: "https://youtu.be/abcDEF_12-4", title: "Embedded" };

// Must come before rendering, because an embedded tip sets its timer while it is created.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ["https://www.youtube.com/watch?v=abcDEF_12-4&t=3", youTube],
  ["https://youtube.com/shorts/abcDEF_12-4", youTube],
  [
    "https://vimeo.com/video/123456789",
    "https://player.vimeo.com/video/123456789?autoplay=1&muted=1&background=1",
  ],
  ["https://youtu.be/abcde", null],
  ["https://vimeo.com/12", null],
])("the embed address of %s", (url, expected) => {
  expect(tipEmbedUrl(url)).toBe(expected);
});

test("moves on when a film ends, 10 s after it failed, and 60 s into an embedded one", () => {
  const onEnded = vi.fn();
  const { container, unmount } = render(() => <TipPlayer tips={[film, embedded]} onEnded={onEnded} />);
  const tell = (type: string) => container.querySelector("video")?.dispatchEvent(new Event(type));
  // The call returns vi, which is truthy, so the result is the caption after that time.
  const titleAfter = (ms: number) => vi.advanceTimersByTime(ms) && container.textContent;

  expect(container.querySelector("video")?.muted).toBe(true);
  tell("ended");
  expect(container.querySelector("iframe")?.src).toBe(youTube);
  expect([titleAfter(59_999), titleAfter(1)]).toEqual(["Embedded", "Film"]);
  tell("error");
  expect([titleAfter(9_999), titleAfter(1)]).toEqual(["Film", "Embedded"]);
  unmount();
  vi.advanceTimersByTime(60_000);
  // The film's end, the 60 s and the 10 s make three; unmounting cancelled the timer of the fourth
  // tip.
  expect(onEnded).toHaveBeenCalledTimes(3);
});

test("two players start on different tips, and a lone tip is not restarted", () => {
  const tips = [film, embedded];
  const two = render(() => [<TipPlayer tips={tips} />, <TipPlayer tips={tips} />]);
  expect(two.container.querySelectorAll("video")).toHaveLength(1);

  const onEnded = vi.fn();
  const { container } = render(() => <TipPlayer tips={[embedded]} caption={false} onEnded={onEnded} />);
  const frame = container.querySelector("iframe");
  vi.advanceTimersByTime(60_000);
  // Any index modulo 1 is 0, so the memo keeps the same tip and the frame stays in place, though
  // onEnded was called.
  expect([frame?.isConnected, container.textContent, onEnded.mock.calls.length]).toEqual([true, "", 1]);
});
