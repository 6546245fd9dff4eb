// The guard against double presses: while one action is pending, further ones are dropped, not queued.
import { type Accessor, createSignal, untrack } from "solid-js";

interface OnceAtATime {
  busy: Accessor<boolean>;
  /** The action's result, or nothing when it was dropped. Its failure is the caller's. */
  run<T>(action: () => T | Promise<T>): Promise<T | undefined>;
}

/** One guard serves all the buttons that must exclude each other, such as the ways to pay. */
export function createOnceAtATime(): OnceAtATime {
  const [busy, setBusy] = createSignal(false);
  return {
    busy,
    async run(action) {
      if (untrack(busy)) return undefined;
      setBusy(true);
      try {
        return await action();
      } finally {
        setBusy(false);
      }
    },
  };
}
