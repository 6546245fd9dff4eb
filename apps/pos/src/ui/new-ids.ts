// What has just arrived, for the screens that ring a bell. What is there when a screen opens, or comes with
// the agent's first state, counts as new only with `includeFirst`.
import { type Accessor, createEffect, on } from "solid-js";

function newIds(previous: Iterable<string>, next: readonly string[]): string[] {
  const known = new Set(previous);
  return next.filter((id) => !known.has(id));
}

/** `ids` gives nothing while there is no state. `announce` is never given an empty list. */
export function onNewIds(
  ids: Accessor<readonly string[] | undefined>,
  announce: (arrived: string[]) => void,
  { includeFirst = false } = {},
): void {
  createEffect(
    on(ids, (next, previous) => {
      const known = previous ?? (includeFirst ? [] : undefined);
      const arrived = next && known ? newIds(known, next) : [];
      if (arrived.length > 0) announce(arrived);
    }),
  );
}
