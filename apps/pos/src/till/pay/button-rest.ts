// Rapid repeated taps must not take a payment that nobody has looked at. So the pay button rests when what it takes
// has just changed, and that rest lasts for as long as the tapping does.
import { type Accessor, createEffect, createSignal, on } from "solid-js";
import { isTappedAhead } from "#ui/stray-taps.ts";
import { createTimer } from "#ui/timer.ts";

/** For a button that comes unasked, under a finger that is on its way to another. */
export const unaskedMs = 500;
const restMs = 1200;
/** Presses further apart than this are meant one by one. */
const drummingMs = 750;

/** It rests whenever one of `changes` does change. */
export function createButtonRest(changes: Accessor<unknown>[], openingMs = 0) {
  // The first rest ends before somebody who reads the amount gets to the button, so it is not shown.
  const [rest, setRest] = createSignal<"unseen" | "shown">();
  const timer = createTimer();
  let endsAt = 0;

  /** Never shortens a rest. */
  function restFor(ms: number, kind: "unseen" | "shown" = "shown"): void {
    endsAt = Math.max(endsAt, performance.now() + ms);
    setRest(kind);
    timer.after(endsAt - performance.now(), () => setRest(undefined));
  }

  if (openingMs > 0) restFor(openingMs, "unseen");
  // Who has chosen a way to pay before the dialog was there would pay in another.
  if (isTappedAhead()) restFor(restMs, "unseen");
  createEffect(on(changes, () => restFor(restMs), { defer: true }));

  return {
    rest,
    /** Whether this press counts. */
    admit(): boolean {
      if (!rest()) return true;
      restFor(drummingMs);
      return false;
    },
  };
}
