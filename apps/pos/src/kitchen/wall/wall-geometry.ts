// Where each screen hangs on a video wall, in wall units: a screen is 1 high. The bezels count as wall, so a
// picture goes on behind them.
import { type MediaFit, roundTo, type VideoWall } from "#core";

interface Size {
  w: number;
  h: number;
}

export interface ScreenBox extends Size {
  x: number;
  y: number;
}

export interface WallGeometry {
  W: number;
  H: number;
  aspect: number;
  /** Screen ids in reading order. */
  positions: string[];
  /** Nothing for a screen that has no cell inside the grid. */
  rect(screen: string): ScreenBox | undefined;
}

/** In percent of what it lies in. */
export interface Placement {
  left: number;
  top: number;
  width: number;
  height: number;
}

export function wallGeometry(wall: VideoWall): WallGeometry {
  const cols = Math.max(1, Math.floor(wall.cols ?? 1));
  const rows = Math.max(1, Math.floor(wall.rows ?? 1));
  const aspect = wall.aspect && wall.aspect > 0 ? wall.aspect : 16 / 9;
  const gapX = Math.max(0, wall.gap?.x ?? 0) * aspect;
  const gapY = Math.max(0, wall.gap?.y ?? 0);
  const cells = (wall.cells ?? [])
    .filter(({ col, row }) => col >= 0 && col < cols && row >= 0 && row < rows)
    .sort((a, b) => a.row - b.row || a.col - b.col);

  return {
    W: cols * aspect + (cols - 1) * gapX,
    H: rows + (rows - 1) * gapY,
    aspect,
    positions: cells.map(({ screen }) => screen),
    rect(screen) {
      const cell = cells.find((candidate) => candidate.screen === screen);
      return cell && { x: cell.col * (aspect + gapX), y: cell.row * (1 + gapY), w: aspect, h: 1 };
    },
  };
}

/** Where one picture that is spread over the whole wall lies, seen from one screen. */
export function placeMedia(
  { W, H }: WallGeometry,
  box: ScreenBox,
  media: Size,
  fit: MediaFit = "cover",
): Placement {
  const ratio = media.w > 0 && media.h > 0 ? media.w / media.h : W / H;
  const wallIsWider = W / H > ratio;
  const byWidth = fit === "contain" ? !wallIsWider : wallIsWider;
  const [width, height] = byWidth ? [W, W / ratio] : [H * ratio, H];
  const percent = (length: number, of: number) => roundTo((length / of) * 100, 3);
  return {
    left: percent((W - width) / 2 - box.x, box.w),
    top: percent((H - height) / 2 - box.y, box.h),
    width: percent(width, box.w),
    height: percent(height, box.h),
  };
}

/** The largest area of that aspect in the middle of the window. */
export function letterboxRect(window: Size, aspect: number): Placement {
  const ratio = window.w / window.h;
  const differs = Math.abs(ratio - aspect) > 0.01;
  const width = differs && ratio > aspect ? (aspect / ratio) * 100 : 100;
  const height = differs && ratio < aspect ? (ratio / aspect) * 100 : 100;
  return { left: (100 - width) / 2, top: (100 - height) / 2, width, height };
}

export function placementStyle({ left, top, width, height }: Placement) {
  return { left: `${left}%`, top: `${top}%`, width: `${width}%`, height: `${height}%` };
}
