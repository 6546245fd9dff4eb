// What moves across a wall. It is worked out for the whole wall, and each screen takes its own share.
import type { JSX } from "solid-js";
import { clamp, type MediaSource, type SceneTransition } from "#core";
import type { Placement, ScreenBox } from "./wall-geometry.ts";

const flyHeight = 0.7;

/** How much of this screen's width a wipe over the whole wall has crossed. */
function wipeFraction(progress: number, box: ScreenBox, wallWidth: number): number {
  return clamp((clamp(progress, 0, 1) * wallWidth - box.x) / box.w, 0, 1);
}

/** For the scene that is coming in. */
export function wallTransitionStyle(
  kind: SceneTransition["kind"],
  progress: number,
  box: ScreenBox,
  wallWidth: number,
): JSX.CSSProperties | undefined {
  if (progress >= 1) return undefined;
  switch (kind) {
    case "crossfade":
      return { opacity: progress };
    case "wipe":
      return { "clip-path": `inset(0 ${(1 - wipeFraction(progress, box, wallWidth)) * 100}% 0 0)` };
    case "slide":
      return { transform: `translateX(${(((1 - progress) ** 3 * wallWidth) / box.w) * 100}%)` };
    case "zoom":
      return { opacity: progress, transform: `scale(${0.85 + 0.15 * progress})` };
    default:
      return undefined;
  }
}

/** The left edge of an item on its way from beyond the wall's left edge to beyond its right one. */
export function easeTravel(elapsed: number, duration: number, wallWidth: number, itemWidth: number): number {
  const share = duration > 0 ? clamp(elapsed / duration, 0, 1) : 1;
  const eased = share < 0.5 ? 2 * share ** 2 : 1 - (2 - 2 * share) ** 2 / 2;
  return -itemWidth + eased * (wallWidth + itemWidth);
}

export function placeFlyingItem(
  media: MediaSource | undefined,
  elapsed: number,
  duration: number,
  box: ScreenBox,
  wallWidth: number,
): Placement {
  const width = flyHeight * (media?.w && media.h ? media.w / media.h : 1);
  return {
    left: ((easeTravel(elapsed, duration, wallWidth, width) - box.x) / box.w) * 100,
    top: ((1 - flyHeight) / 2) * 100,
    width: (width / box.w) * 100,
    height: flyHeight * 100,
  };
}
