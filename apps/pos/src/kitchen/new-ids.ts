// What has just arrived, for the screens that ring a bell. Whatever a screen finds when it opens has not
// arrived, and nor has what the agent's first state brings.
import { type Accessor, createEffect, on } from "solid-js";

export function newIds(previous: Iterable<string>, next: readonly string[]): string[] {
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
