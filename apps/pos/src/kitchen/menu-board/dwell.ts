// How long each slide stays.
import type { BoardPlan } from "#core";
import type { BoardSlide, MediaBlock } from "./slides.ts";

export const minDwellMs = 3000;
const pageSeconds = 12;
const pictureSeconds = 8;
const unmeasuredVideoMs = 30_000;
/** At most: the slide moves on when its tip ends. */
const tipsSlideMs = 120_000;

/**
 * Zero or negative seconds still give three seconds, so a slide cannot flash by.
 */
const dwellMs = (seconds: number) => Math.max(minDwellMs, seconds * 1000);

/** `rotate` is the page's own setting in seconds, for where the plan says nothing. */
export function slideDwellMs(slide: BoardSlide | undefined, plan?: BoardPlan, rotate?: number): number {
  // Without a slide the default case applies: the plan's time, then the page's, then eight
  // seconds.
  switch (slide?.kind) {
    case "grid":
      return categoryDwellMs(plan, slide.category, rotate);
    case "media":
      return mediaDwellMs(plan, slide.block);
    case "orders":
      return dwellMs(slide.dwell_s ?? plan?.rotate_s ?? pageSeconds);
    case "tips":
      return tipsSlideMs;
    default:
      return categoryDwellMs(plan, undefined, rotate ?? pictureSeconds);
  }
}

function categoryDwellMs(plan: BoardPlan | undefined, category: string | undefined, fallback = 0): number {
  const [own] = (plan?.blocks ?? []).flatMap((block) =>
    block.kind === "category" && block.category === category ? [block.dwell_s] : [],
  );
  // A zero from whichever setting wins means twelve seconds, while 2 is raised to the minimum of
  // three.
  const seconds = own ?? plan?.rotate_s ?? fallback;
  return dwellMs(seconds > 0 ? seconds : pageSeconds);
}

function mediaDwellMs(plan: BoardPlan | undefined, { type, src, dwell_s, loop }: MediaBlock): number {
  const base = dwellMs(dwell_s ?? plan?.rotate_s ?? pictureSeconds);
  if (type === "image") return base;
  const { duration_ms = 0 } = src;
  // A video of unknown length gets at least 30 seconds, or more if its setting says so.
  if (duration_ms <= 0) return Math.max(base, unmeasuredVideoMs);
  // With a base of 8 seconds, a clip of 5 stays 8 if it loops and 5 if it plays once. A clip of 20
  // stays 20 either way.
  return loop ? Math.max(base, duration_ms) : duration_ms;
}
