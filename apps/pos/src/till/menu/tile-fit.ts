// What a tile has room for. Its name and its price can always be read; the description and the photo give way to them.
import { fitText, smallestText, type TextRoom } from "#ui/text-fit.ts";
import { type GridShape, tileCols } from "./menu-layout.ts";

/** The room inside a tile's padding, and the sizes of its texts, in pixels. */
export interface TileRoom {
  width: number;
  height: number;
  /** Its row is as high as what it holds. */
  grows: boolean;
  family: string;
  name: number;
  /** The least size of a name that has a description or a photo beside it. */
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

type NameSizes = Pick<TextRoom, "largest" | "smallest">;

function fitName(name: string, { family, width }: TileRoom, height: number, sizes: NameSizes) {
  return fitText(name, { family, weight: 700, lineHeight: nameLine }, { width, height, ...sizes });
}

export function fitTile({ name, photo, text, foot }: TileTexts, room: TileRoom) {
  const beside = photo ? photoShare * room.height : text ? textGapPx + textLine * room.text : 0;
  const most = room.grows ? Number.POSITIVE_INFINITY : room.height;
  const beyondLong = { largest: room.long, smallest: smallestText };

  function attempt(footText: string, height: number, sizes: NameSizes, hasMore = false) {
    const fittedFoot = fitFoot(footText, room);
    const left = height - fittedFoot.height;
    const fittedName = fitName(name, room, left, sizes);
    return { name: fittedName, foot: fittedFoot, hasMore, fits: fittedName.height <= left };
  }
  const atLargest = fitName(name, room, 0, { largest: room.name, smallest: room.name });
  const largest = atLargest.height <= shortShare * room.height ? room.name : room.long;
  const [full, least] = foot;
  const withMore = attempt(full, room.height - beside, { largest, smallest: room.long }, true);
  if (withMore.fits) return withMore;
  const longName = attempt(full, most, beyondLong, room.grows);
  return longName.fits ? longName : attempt(least, most, beyondLong);
}

/** The same whether it is out or not. */
export function leastTileHeight(name: string, room: TileRoom): number {
  const { height } = fitName(name, room, 0, { largest: smallestText, smallest: smallestText });
  return height + room.gap + footLine * room.price + 2 * room.pad + edgePx;
}
