// A list whose entries are worked out anew at every change, drawn by their `key`: a row stays the same
// element, with its press and its focus, for as long as its key is in the list.
import { type Accessor, createMemo, For, type JSX } from "solid-js";
import { holdRowsStill } from "./hold-still.ts";

export interface KeyedProps<T> {
  each: readonly T[];
  /** While this holds between an entry and its successor, the row is not woken. */
  same?: (before: T, after: T) => boolean;
  /** For rows that act at once: they hold still under a working hand. */
  still?: boolean;
  /** A row that `isGone` keeps its place for a while, with the class "gone". */
  children: (entry: Accessor<T>, isGone: Accessor<boolean>) => JSX.Element;
}

export function Keyed<T extends { key: string }>(props: KeyedProps<T>) {
  const byKey = createMemo(() => new Map(props.each.map((entry) => [entry.key, entry])));
  const keys = () => [...byKey().keys()];
  const drawn = props.still ? holdRowsStill(keys).drawn : keys;

  function row(key: string): JSX.Element {
    const first = byKey().get(key);
    if (!first) return undefined;
    // A row that is leaving keeps its last entry.
    const equals = props.same ?? Object.is;
    const entry = createMemo((last: T) => byKey().get(key) ?? last, first, { equals });
    return props.children(entry, () => !byKey().has(key));
  }

  return <For each={drawn()}>{row}</For>;
}
