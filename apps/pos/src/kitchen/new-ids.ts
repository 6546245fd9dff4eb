// What has just arrived, for the screens that ring a bell. What is there when a screen opens, or comes with
// the agent's first state, does not count as new.
import { type Accessor, createEffect, on } from "solid-js";

function newIds(previous: Iterable<string>, next: readonly string[]): string[] {
  const known = new Set(previous);
  return next.filter((id) => !known.has(id));
}

/** `ids` gives nothing while there is no state. `announce` is never given an empty list. */
export function onNewIds(
  ids: Accessor<readonly string[] | undefined>,
  announce: (arrived: string[]) => void,
): void {
  createEffect(
    on(ids, (next, previous) => {
      const arrived = next && previous ? newIds(previous, next) : [];
      if (arrived.length > 0) announce(arrived);
    }),
  );
}
