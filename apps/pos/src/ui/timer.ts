// Timers that stop with the component or effect that made them.
import { onCleanup } from "solid-js";

interface Timer {
  /** Replaces whatever the timer was waiting for. */
  after(ms: number, action: () => void): void;
  /** Likewise, and repeats until stopped. */
  every(ms: number, action: () => void): void;
  stop(): void;
}

/** Once its owner is gone it cannot be set again, so an answer that comes late starts nothing. */
export function createTimer(): Timer {
  let cancel: (() => void) | undefined;
  let ended = false;
  const stop = () => cancel?.();

  onCleanup(() => {
    ended = true;
    stop();
  });

  return {
    after(ms, action) {
      stop();
      if (ended) return;
      const handle = setTimeout(action, ms);
      cancel = () => clearTimeout(handle);
    },
    every(ms, action) {
      stop();
      if (ended) return;
      const handle = setInterval(action, ms);
      cancel = () => clearInterval(handle);
    },
    stop,
  };
}
