// Where the coach's hole, dimming and bubble lie, in window coordinates.
import { clamp, sumBy } from "#core";

export interface Box {
  top: number;
  left: number;
  width: number;
  height: number;
}

export interface Size {
  w: number;
  h: number;
}

const padding = 6;
const margin = 8;
const bubbleGap = 14;

export function hasMoved(a: Box, b: Box): boolean {
  const changes = [a.top - b.top, a.left - b.left, a.width - b.width, a.height - b.height];
  return sumBy(changes, Math.abs) > 1;
}

export function holeAround({ top, left, width, height }: Box): Box {
  return {
    top: top - padding,
    left: left - padding,
    width: width + 2 * padding,
    height: height + 2 * padding,
  };
}

/** Above, below, left and right of the hole. */
export function panelsAround({ top, left, width, height }: Box, { w, h }: Size): Box[] {
  return [
    { top: 0, left: 0, width: w, height: Math.max(0, top) },
    { top: top + height, left: 0, width: w, height: Math.max(0, h - top - height) },
    { top, left: 0, width: Math.max(0, left), height },
    { top, left: left + width, width: Math.max(0, w - left - width), height },
  ];
}

/** A hole so tall that the bubble fits neither below nor above has it at its side, where there is room. */
export function placeBubble(
  hole: Box,
  area: Size,
  bubble: Size,
  gap = bubbleGap,
): { top: number; left: number; side: "below" | "above" } {
  const below = hole.top + hole.height + gap;
  const above = hole.top - gap - bubble.h;
  const lowest = area.h - bubble.h - margin;
  const rightmost = area.w - bubble.w - margin;
  const side = below <= lowest || above < margin ? "below" : "above";
  const top = Math.max(margin, side === "below" ? Math.min(below, lowest) : above);
  const centred = clamp(hole.left + hole.width / 2 - bubble.w / 2, margin, rightmost);
  const overlaps = side === "below" && top < hole.top + hole.height;
  const beside = [hole.left + hole.width + gap, hole.left - gap - bubble.w].find(
    (left) => overlaps && left >= margin && left <= rightmost,
  );
  return { top, left: beside ?? centred, side };
}
