// What a tile has room for. Its name and its price can always be read; the description and the photo give way to them.
import { fitText, smallestText } from "#ui/text-fit.ts";
import { type GridShape, tileCols } from "./menu-layout.ts";

/** The room inside a tile's padding, and the sizes of its texts, in pixels. */
export interface TileRoom {
  width: number;
  height: number;
  /** Its row is as high as what it holds. */
  grows: boolean;
  family: string;
  /** The names of a page have one size. */
  name: number;
  /** The largest, where one of them is long. */
  long: number;
  text: number;
  price: number;
  /** Above the price. */
  gap: number;
  /** Around all of it. */
  pad: number;
}

export interface TileTexts {
  name: string;
  photo?: string;
  text?: string;
  /** The price, or why it is out: all there is to say, and what must be said. */
  foot: readonly [full: string, least: string];
}

export interface GridLook extends Omit<TileRoom, "grows"> {
  /** Between two tiles. */
  space: number;
}

/** As the styles have it, in a grid that is so large with its pager. */
export function gridLook(grid: Element, width: number, height: number): GridLook {
  const style = getComputedStyle(grid);
  const px = (name: string) => Number.parseFloat(style.getPropertyValue(name));
  return {
    width,
    height,
    family: style.fontFamily,
    space: px("column-gap"),
    gap: px("--foot-gap"),
    pad: px("--tile-pad"),
    name: px("--tile-name"),
    long: px("--tile-long"),
    text: px("--tile-text"),
    price: px("--tile-price"),
  };
}

export function tileRoom(grid: GridLook, shape: GridShape, rowHeight: number): TileRoom {
  const { width, space, pad } = grid;
  const columns = tileCols(shape);
  return {
    ...grid,
    width: (width + space) / columns - space - 2 * pad,
    height: rowHeight - 2 * pad - edgePx,
    grows: shape.phone,
  };
}

/** These follow tiles.css. */
const nameLine = 1.16;
const footLine = 1.2;
const textLine = 1.3;
const textGapPx = 8;
const edgePx = 2;
const photoShare = 0.3;
/** A name that takes more of its tile is a long one. */
const shortShare = 0.55;

function fitFoot(text: string, { family, width, price, gap }: TileRoom) {
  const face = { family, weight: 600, lineHeight: footLine };
  const room = { width, height: Number.POSITIVE_INFINITY, largest: price, smallest: smallestText };
  const { size, height } = fitText(text, face, room);
  return { text, size, height: text ? height + gap : 0 };
}

/** At the largest size at which it has room, down to `smallest`. */
function fitName(name: string, { family, width }: TileRoom, largest: number, height = 0, smallest = largest) {
  const face = { family, weight: 700, lineHeight: nameLine };
  return fitText(name, face, { width, height, largest, smallest });
}

const footHeight = ({ gap, price }: TileRoom) => gap + footLine * price;
const mostHeight = ({ grows, height }: TileRoom) => (grows ? Number.POSITIVE_INFINITY : height);

/** The largest size at which each name of a page has room, with a price below it. */
export function nameSize(names: readonly string[], room: TileRoom): number {
  const isShort = (name: string) => {
    const { text, height } = fitName(name, room, room.name);
    return text === name && height <= shortShare * room.height;
  };
  if (names.every(isShort)) return room.name;
  const most = mostHeight(room) - footHeight(room);
  let size = room.long;
  while (size > smallestText && names.some((name) => fitName(name, room, size).height > most)) size--;
  return size;
}

/** The sizes of a tile's texts, and whether there is room for its description or photo. */
export function fitTile({ name, photo, text, foot: [full, least] }: TileTexts, room: TileRoom) {
  function attempt(footText: string, height: number, hasMore: boolean, smallest = room.name) {
    const foot = fitFoot(footText, room);
    const left = height - foot.height;
    const fittedName = fitName(name, room, room.name, left, smallest);
    return { name: fittedName, foot, hasMore, fits: fittedName.height <= left };
  }
  const beside = photo ? photoShare * room.height : text ? textGapPx + textLine * room.text : 0;
  const withMore = attempt(full, room.height - beside, true);
  if (withMore.fits) return withMore;
  const without = attempt(full, mostHeight(room), room.grows);
  // Why a dish cannot be sold may take the room of its name.
  return without.fits ? without : attempt(least, mostHeight(room), false, smallestText);
}

/** The same whether it is out or not. */
export function leastTileHeight(name: string, room: TileRoom): number {
  return fitName(name, room, smallestText).height + footHeight(room) + 2 * room.pad + edgePx;
}
