// Order numbers as tiles that fill the room they are given. When not all fit, the last place counts the rest.
import { createMemo, For, type JSX, Show } from "solid-js";
import type { ReadyBoardEntry } from "#core";
import { createElementSize } from "#ui/viewport.ts";
import { fitTileGrid, leastTileHeight, numberFontSize, tileGap } from "./tile-grid.ts";

export interface NumberGridProps {
  items: ReadyBoardEntry[];
  minCols: number;
  aspect: number;
  tile: (entry: ReadyBoardEntry) => JSX.Element;
  /**
   * Called with the number of entries that got no tile, never with 0.
   */
  more: (count: number) => JSX.Element;
  class?: string;
}

/** Lower tiles have room for one line of legible tags only. */
const roomyTileHeight = 130;

/**
 * The measured size of the list decides the grid, and the grid decides how many entries are shown.
 * The least tile height comes from the window instead, so it is the same for every grid on the
 * screen.
 */
export function NumberGrid(props: NumberGridProps) {
  const { ref, width, height } = createElementSize();
  const gap = () => tileGap(width(), height());
  const grid = createMemo(() => {
    const least = leastTileHeight(window.innerWidth, window.innerHeight);
    return fitTileGrid(props.items.length, width(), height(), gap(), props.minCols, props.aspect, least);
  });
  // One place is given up for the count: with 10 items and room for 6, five tiles are shown and
  // `more` gets 5. With room for one or none, no tile is shown and it counts them all.
  const shown = createMemo(() => {
    const { show } = grid();
    return show < props.items.length ? props.items.slice(0, Math.max(0, show - 1)) : props.items;
  });
  // Includes the numbers that are not shown, so the font size takes account of them too.
  const numbers = () => props.items.map(({ number }) => number);

  // `more` takes a plain number, so its `Show` is keyed: a new count has to build the tile again.
  return (
    <ul
      ref={ref}
      class={`number-grid ${props.class ?? ""}`}
      data-tight={grid().h < roomyTileHeight ? "" : undefined}
      style={{
        "grid-template-columns": `repeat(${grid().cols}, minmax(0, 1fr))`,
        "grid-auto-rows": `${Math.floor(grid().h)}px`,
        gap: `${gap()}px`,
        "--th": `${Math.floor(grid().h)}px`,
        "--fs": `${numberFontSize(grid(), numbers())}px`,
      }}
    >
      <For each={shown()}>{(entry) => props.tile(entry)}</For>
      <Show when={props.items.length - shown().length} keyed>
        {(count) => props.more(count)}
      </Show>
    </ul>
  );
}
