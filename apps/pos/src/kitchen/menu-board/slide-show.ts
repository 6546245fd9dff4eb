// The turning of the slides: which one shows, for how long, and what lies under it while it fades in.
import { type Accessor, createComputed, createEffect, createMemo, createSignal, on } from "solid-js";
import type { BoardPlan } from "#core";
import { createTimer } from "#ui/timer.ts";
import { mediaCache } from "../signage/media-cache.ts";
import { isVideoMedia } from "../signage/media-plan.ts";
import { minDwellMs, slideDwellMs } from "./dwell.ts";
import type { BoardSlide } from "./slides.ts";

const mediaUnderMs = 900;

/** A slide on the stage. It is drawn anew only when this key changes. */
interface Showing {
  key: string;
  slide: BoardSlide;
}

export function createSlideShow(
  slides: Accessor<BoardSlide[]>,
  plan: Accessor<BoardPlan | undefined>,
  rotate: number | undefined,
) {
  // A slide that follows itself stays as it is, unless it has run out or failed: then it is drawn anew.
  const [position, setPosition] = createSignal({ index: 0, take: 0 });
  const slideAt = (index: number) => slides()[index % slides().length];
  const current = createMemo((): Showing | undefined => {
    const { index, take } = position();
    const slide = slideAt(index);
    return slide && { key: `${slide.key}#${take}`, slide };
  });
  const currentKey = createMemo(() => current()?.key);
  /** A new object whenever the slide's time starts over. */
  const turn = createMemo(
    on([position, currentKey, plan], () => ({ dwellMs: slideDwellMs(current()?.slide, plan(), rotate) })),
  );

  const dwell = createTimer();
  let failuresInARow = 0;

  function moveOn(newTake: boolean): void {
    setPosition(({ index, take }) => ({ index: index + 1, take: take + Number(newTake) }));
  }

  function played(toItsEnd: boolean): void {
    const newTake = toItsEnd || failuresInARow > 0;
    failuresInARow = 0;
    moveOn(newTake);
  }

  /** When nothing at all can be played, the board pauses after each round and does not spin. */
  function failed(): void {
    failuresInARow++;
    if (failuresInARow % slides().length === 0) dwell.after(minDwellMs, () => moveOn(true));
    else moveOn(true);
  }

  createEffect(() => dwell.after(turn().dwellMs, () => played(false)));
  createEffect(() => void prepare(slideAt(position().index + 1)));

  const [under, setUnder] = createSignal<Showing>();
  const fade = createTimer();
  createComputed(
    on(current, (showing, before) => {
      if (showing?.key === before?.key) return;
      const betweenMedia = showing?.slide.kind === "media" && before?.slide.kind === "media";
      setUnder(betweenMedia ? before : undefined);
      if (betweenMedia) fade.after(mediaUnderMs, () => setUnder(undefined));
    }),
  );

  return { current, under, turn, ended: () => played(true), failed };
}

async function prepare(slide: BoardSlide | undefined): Promise<void> {
  if (slide?.kind !== "media") return;
  const url = await mediaCache.resolveMediaUrl(slide.block.src);
  if (isVideoMedia(slide.block.src)) return;
  const image = new Image();
  image.src = url;
  // A picture that does not decode is counted and skipped when its turn comes.
  await image.decode().catch(() => undefined);
}
