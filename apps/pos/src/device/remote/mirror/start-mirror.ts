// Streams this page to head office's viewer, and plays the viewer's input on it. The page is watched,
// and this code loaded, only while somebody views.
import type { MirrorFrame, RemoteInput } from "#core";
import { PageFrames } from "./page-frames.ts";
import { startReplay } from "./replay.ts";

const frameGapMs = 150;
const valuePollMs = 500;

export interface Mirror {
  replay(inputs: readonly RemoteInput[]): void;
  /** Sends a full frame again. */
  resync(): void;
  stop(): void;
}

/** The sink gets the first frame before this returns. */
export function startMirror(sink: (frame: MirrorFrame) => unknown): Mirror {
  const frames = new PageFrames();
  const player = startReplay((id) => frames.sent.elementOf(id));
  let stopped = false;
  let flushTimer: ReturnType<typeof setTimeout> | undefined;
  // Minus infinity makes the wait before the first flush come out as 0.
  let flushedAt = Number.NEGATIVE_INFINITY;

  function flush(): void {
    // Cleared before the work, so that a change noted from here on can schedule the next flush.
    flushTimer = undefined;
    flushedAt = performance.now();
    const frame = frames.delta();
    if (frame) sink(frame);
  }

  function scheduleFlush(): void {
    // At most one timer runs, and changes that come while it waits share its frame. After a flush
    // at 1000 ms, a change at 1040 waits 110 ms; one at 1300 goes out at once.
    flushTimer ??= setTimeout(flush, Math.max(0, flushedAt + frameGapMs - performance.now()));
  }

  function onEvent({ type, target }: Event): void {
    if (type === "scroll") frames.noteScroll(target);
    scheduleFlush();
  }

  const observer = new MutationObserver((mutations) => {
    for (const mutation of mutations) frames.noteMutation(mutation);
    scheduleFlush();
  });
  const everything = { subtree: true, childList: true, attributes: true, characterData: true };
  observer.observe(document.documentElement, everything);
  const events = ["scroll", "input", "change", "resize"];
  // Listens in the capture phase, because the scroll event of an element does not bubble up to the
  // window.
  for (const type of events) window.addEventListener(type, onEvent, true);
  // A value set by a script raises neither an event nor a mutation, so only this regular flush
  // finds it.
  const valuePoll = setInterval(scheduleFlush, valuePollMs);

  function resync(): void {
    if (stopped) return;
    // The full frame already contains these changes; left in the observer, they would be noted
    // again for the next delta.
    observer.takeRecords();
    sink(frames.full());
  }

  function stop(): void {
    // A second call must do nothing, as the viewing may be ended from more than one side.
    if (stopped) return;
    stopped = true;
    observer.disconnect();
    clearTimeout(flushTimer);
    clearInterval(valuePoll);
    for (const type of events) window.removeEventListener(type, onEvent, true);
    player.stop();
    frames.sent.forgetAll();
  }

  resync();
  return { replay: player.replay, resync, stop };
}
