// Which rows of a long list are in sight or near it. A browser takes longer over every frame for each text
// field on the page, so a count of a thousand items draws only those rows.
import { type Accessor, createEffect, createMemo, createSelector, createSignal, onCleanup } from "solid-js";

/** A list of so many rows is not long yet. */
const drawnWhole = 60;
/** Rows to either side of the one that last came into sight: more than a screen holds. */
const reach = 18;
/** The drawn rows change in steps, not at every row that is scrolled by. */
const step = 5;
/** Every watched row costs time in every frame, and even a small pane shows one of any three. */
const watchEvery = 3;

export function createNearbyRows(count: Accessor<number>) {
  const isLong = createMemo(() => count() > drawnWhole);
  const [middle, setMiddle] = createSignal(0);
  const isInReach = createSelector(middle, (place: number, at) => Math.abs(place - at) <= reach);
  const places = new WeakMap<Element, () => number>();
  const observer = new IntersectionObserver((changes) => {
    const seen = changes.find(({ isIntersecting }) => isIntersecting);
    const place = seen && places.get(seen.target)?.();
    if (place !== undefined) setMiddle(Math.round(place / step) * step);
  });
  onCleanup(() => observer.disconnect());

  return {
    /** Watches the row for as long as the calling component lives. */
    watch(row: Element, place: () => number): void {
      places.set(row, place);
      createEffect(() => {
        if (!isLong() || place() % watchEvery !== 0) return;
        observer.observe(row);
        onCleanup(() => observer.unobserve(row));
      });
    },
    isLong,
    isNear: (place: number) => !isLong() || isInReach(place),
  };
}
