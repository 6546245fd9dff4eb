// The screen holds still under a working hand: what goes leaves its place empty, and what comes waits, or is added at
// the end, until nobody has tapped for a moment. Then the list closes up. So a second tap hits nothing, and the next
// one is aimed.
import { type Accessor, createMemo, createSignal } from "solid-js";

/** After its last tap, a hand has paused. */
export const pausedAfterMs = 1500;

const [isHandWorking, setHandWorking] = createSignal(false);

export { isHandWorking };

let pause: ReturnType<typeof setTimeout> | undefined;

for (const type of ["pointerdown", "keydown"] as const) {
  window.addEventListener(
    type,
    (event) => {
      // Something lies on the keyboard.
      if (event instanceof KeyboardEvent && event.repeat) return;
      setHandWorking(true);
      clearTimeout(pause);
      pause = setTimeout(() => setHandWorking(false), pausedAfterMs);
    },
    { capture: true },
  );
}

/** For what may come and go as a whole: it stays as it was drawn. */
export function holdStill<T>(live: Accessor<T>): Accessor<T> {
  const drawn = createMemo<{ is: T }>((before) => (before && isHandWorking() ? before : { is: live() }));
  return () => drawn().is;
}

/** For a list, by its keys. A row whose key `isGone` has the class "gone": it keeps its place, and takes no press. */
export function holdRowsStill(keys: Accessor<readonly string[]>, isStill = isHandWorking) {
  const live = createMemo(() => new Set(keys()));
  const drawn = createMemo<readonly string[]>(
    (before) => [...(isStill() ? new Set([...before, ...live()]) : live())],
    [],
  );
  return { drawn, isGone: (key: string) => !live().has(key) };
}
