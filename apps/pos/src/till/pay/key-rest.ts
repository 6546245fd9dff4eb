// A finger that is drumming on the screen must not take money that nobody has looked at. So the pay key
// rests when it has just appeared or changed, and every tap on it meanwhile starts the rest afresh.
import { type Accessor, createEffect, createSignal, on } from "solid-js";
import { createTimer } from "#ui/timer.ts";

// As long as the slowest double tap: on a phone this key opens where "Pay" was.
const openingMs = 500;
const restMs = 1200;

/** It rests again whenever one of `changes` does change. */
export function createKeyRest(changes: Accessor<unknown>[]) {
  // The first rest ends before a cashier who reads the amount gets to the key, so it is not shown.
  const [rest, setRest] = createSignal<"unseen" | "shown">();
  const timer = createTimer();

  function begin(kind: "unseen" | "shown", ms: number): void {
    setRest(kind);
    timer.after(ms, () => setRest(undefined));
  }

  begin("unseen", openingMs);
  createEffect(on(changes, () => begin("shown", restMs), { defer: true }));

  return {
    rest,
    /** Whether this press counts. */
    admit(): boolean {
      if (!rest()) return true;
      begin("shown", restMs);
      return false;
    },
  };
}
