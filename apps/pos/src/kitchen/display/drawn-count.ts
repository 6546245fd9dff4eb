// How many of a column's tickets are drawn: those that begin in sight, and more as it is scrolled. In a rush most tickets
// are out of sight, and their ticking ages would cost an old tablet frames every second.
import { type Accessor, createEffect, createSignal, onCleanup } from "solid-js";

const firstCount = 4;
const perStep = 2;
/** A fast scroll must not reach the end of what is drawn. */
const perScroll = 16;

/** `end` lies in the column where the next ticket would begin. */
export function createDrawnCount(total: Accessor<number>) {
  const [filling, setFilling] = createSignal(firstCount);
  const [scrolledTo, setScrolledTo] = createSignal(0);
  const count = () => filling() + scrolledTo();
  const drawMore = () => setScrolledTo(scrolledTo() + perScroll);

  function watch(column: HTMLElement, end: HTMLElement): void {
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.pop()?.isIntersecting) return;
        if (column.scrollTop > 0) drawMore();
        else setFilling(filling() + perStep);
      },
      { root: column, rootMargin: "60px" },
    );
    // Observing afresh asks again, also when the end has stayed in sight.
    createEffect(() => {
      if (count() < total()) observer.observe(end);
      onCleanup(() => observer.disconnect());
    });
    column.addEventListener("scroll", () => column.scrollTop <= 0 && setScrolledTo(0));
  }

  return { count, drawMore, watch };
}
