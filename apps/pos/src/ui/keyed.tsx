// A list whose entries are worked out anew at every change, drawn by their `key`: a row stays the same
// element, with its press and its focus, for as long as its key is in the list.
import { type Accessor, createMemo, For, type JSX } from "solid-js";

export interface KeyedProps<T> {
  each: readonly T[];
  /** While this holds between an entry and its successor, the row is not woken. */
  same?: (before: T, after: T) => boolean;
  children: (entry: Accessor<T>) => JSX.Element;
}

export function Keyed<T extends { key: string }>(props: KeyedProps<T>) {
  const byKey = createMemo(() => new Map(props.each.map((entry) => [entry.key, entry])));

  function row(key: string): JSX.Element {
    const first = byKey().get(key);
    if (!first) return undefined;
    // A row that is leaving keeps its last entry.
    const equals = props.same ?? Object.is;
    return props.children(createMemo((last: T) => byKey().get(key) ?? last, first, { equals }));
  }

  return <For each={[...byKey().keys()]}>{row}</For>;
}
