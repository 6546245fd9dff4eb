// How much of a long list of buttons is drawn: a screenful at once, and the rest in steps that a press fits between.
import { type Accessor, createEffect, createSignal } from "solid-js";
import { createTimer } from "#ui/timer.ts";

const screenful = 100;
const step = 25;
const pauseMs = 30;

export function countDrawnInSteps(total: Accessor<number>): Accessor<number> {
  const [count, setCount] = createSignal(screenful);
  const timer = createTimer();
  createEffect(() => {
    if (count() < total()) timer.after(pauseMs, () => setCount(count() + step));
  });
  return count;
}
