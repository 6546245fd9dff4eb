// How many of a column's tickets are drawn: those that fill it, and more as it is scrolled. In a rush most
// tickets are out of sight, and their ticking ages would cost an old tablet frames every second.
import { type Accessor, createEffect, createSignal, onCleanup, onMount } from "solid-js";

const firstCount = 4;
/** A fast scroll must not reach the end of what is drawn. */
const rowsPerScroll = 8;

interface DrawnCount {
  count: Accessor<number>;
  /** Goes on an empty element that follows the grid of tickets inside the element that scrolls. */
  endRef(end: HTMLElement): void;
}

export function createDrawnCount(total: Accessor<number>): DrawnCount {
  const [filling, setFilling] = createSignal(firstCount);
  const [scrolledTo, setScrolledTo] = createSignal(0);
  const count = () => filling() + scrolledTo();

  function watch(end: HTMLElement, column: HTMLElement): void {
    const observer = new IntersectionObserver(
      (entries) => {
        // A row that is half drawn would look like the last.
        const lanes = lanesOf(end.previousElementSibling);
        const rowIsFull = count() % lanes === 0;
        if (rowIsFull && !entries.pop()?.isIntersecting) return;
        if (!rowIsFull) setFilling(filling() + lanes - (count() % lanes));
        else if (column.scrollTop > 0) setScrolledTo(scrolledTo() + lanes * rowsPerScroll);
        else setFilling(filling() + lanes);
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

  return { count, endRef: (end) => onMount(() => end.parentElement && watch(end, end.parentElement)) };
}

function lanesOf(grid: Element | null): number {
  return grid ? getComputedStyle(grid).gridTemplateColumns.split(" ").length : 1;
}
