// A table whose rows may hold fields. A row keeps its elements, and so its focus, while its key is in the
// list. On a phone it folds: the name on top, and the other cells under it, each with its column's heading.
// In a long list, rows far out of sight are blank.
import { type Accessor, createMemo, For, type JSX, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import { Keyed } from "./keyed.tsx";
import { createNearbyRows } from "./nearby-rows.ts";
import "./styles/data-table.css";

export interface Column<T> {
  head: string;
  /** Read `row()` inside the JSX that this gives, so that a field is not made anew at every change. */
  cell: (row: Accessor<T>) => JSX.Element;
  /** Figures: they stand on the end edge. */
  end?: boolean;
  /** On a phone it takes a line of its own. */
  whole?: boolean;
  /** In pixels. */
  width?: number;
}

export interface DataTableProps<T> {
  /** The first one names the row. */
  columns: readonly Column<T>[];
  rows: readonly T[];
  keyOf: (row: T) => string;
  /** Shades the row as a warning. */
  flagged?: (row: T) => boolean;
  /** Whether its `details` show under it. */
  opened?: (row: T) => boolean;
  details?: (row: Accessor<T>) => JSX.Element;
  class?: string;
}

export function DataTable<T>(props: DataTableProps<T>) {
  const columns = createMemo(() => props.columns);
  const entries = createMemo(() => props.rows.map((row) => ({ key: props.keyOf(row), row })));
  const places = createMemo(() => new Map(entries().map(({ key }, place) => [key, place])));
  const nearby = createNearbyRows(() => entries().length);

  function tableRow(row: Accessor<T>): JSX.Element {
    const place = createMemo(() => places().get(props.keyOf(row())) ?? 0);
    const opened = createMemo(() => props.opened?.(row()));
    return (
      <>
        <tr
          ref={(element) => nearby.watch(element, place)}
          classList={{ flagged: props.flagged?.(row()), opened: opened() }}
        >
          <Show when={nearby.isNear(place())}>
            <For each={columns()}>
              {(column, index) => (
                <Dynamic
                  component={index() === 0 ? "th" : "td"}
                  scope={index() === 0 ? "row" : undefined}
                  classList={{ end: column.end, whole: column.whole }}
                  data-head={column.head || undefined}
                >
                  {column.cell(row)}
                </Dynamic>
              )}
            </For>
          </Show>
        </tr>
        <Show when={opened()}>
          <tr class="details">
            <td colSpan={columns().length}>
              <div class="well">{props.details?.(row)}</div>
            </td>
          </tr>
        </Show>
      </>
    );
  }

  return (
    <table class={`data ${nearby.isLong() ? "long" : ""} ${props.class ?? ""}`}>
      <thead>
        <tr>
          <For each={columns()}>
            {({ head, end, width }) => (
              <th scope="col" classList={{ end }} style={{ width: width ? `${width}px` : undefined }}>
                {head}
              </th>
            )}
          </For>
        </tr>
      </thead>
      <tbody>
        <Keyed each={entries()} same={(before, after) => before.row === after.row}>
          {(entry) => tableRow(() => entry().row)}
        </Keyed>
      </tbody>
    </table>
  );
}
