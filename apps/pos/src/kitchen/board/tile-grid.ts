// The largest equal tiles that a number of entries can have in a box, by arithmetic: nothing is measured.

interface TileGrid {
  cols: number;
  w: number;
  h: number;
  /** How many tiles fit. */
  show: number;
}

/** `aspect` is the least width over height of a tile. Rather than go below `minHeight`, it shows fewer. */
export function fitTileGrid(
  count: number,
  width: number,
  height: number,
  gap: number,
  minCols: number,
  aspect: number,
  minHeight: number,
): TileGrid {
  const leastCols = Math.max(1, minCols);
  if (count <= 0 || width <= 0 || height <= 0) return { cols: leastCols, w: 0, h: 0, show: 0 };

  function gridOf(cols: number, rows: number): TileGrid {
    const w = (width - gap * (cols - 1)) / cols;
    const h = Math.min((height - gap * (rows - 1)) / rows, w / aspect);
    return { cols, w, h, show: Math.min(count, cols * rows) };
  }

  let best: TileGrid = { cols: leastCols, w: 0, h: 0, show: count };
  for (let cols = leastCols; cols <= Math.max(leastCols, count); cols++) {
    const candidate = gridOf(cols, Math.ceil(count / cols));
    if (candidate.h > best.h) best = candidate;
  }
  if (best.h >= minHeight) return best;

  return gridOf(
    Math.max(leastCols, Math.floor((width + gap) / (minHeight * aspect + gap))),
    Math.max(1, Math.floor((height + gap) / (minHeight + gap))),
  );
}

export function tileGap(width: number, height: number): number {
  return Math.max(6, Math.round(Math.min(width, height) * 0.025));
}

export function leastTileHeight(windowWidth: number, windowHeight: number): number {
  return Math.max(40, Math.min(windowHeight, windowWidth * 0.75) * 0.06);
}

export function numberFontSize({ w, h }: TileGrid, numbers: readonly number[]): number {
  const digits = Math.max(3, ...numbers.map((number) => String(number).length));
  return Math.max(12, Math.min(h * 0.46, w / (digits * 0.66)));
}
