// The window's width classes, at the same widths as in styles/tokens.css, and the size of an element.
import { type Accessor, createSignal, onCleanup } from "solid-js";

/** Lives as long as the page: call it once, at module level. */
function mediaQuery(query: string): Accessor<boolean> {
  const list = window.matchMedia(query);
  const [matches, setMatches] = createSignal(list.matches);
  list.addEventListener("change", () => setMatches(list.matches));
  return matches;
}

export const narrowTill = mediaQuery("(max-width: 1100px)");
export const phoneTill = mediaQuery("(max-width: 640px)");

interface ElementSize {
  /** Goes on the element to be measured. */
  ref(element: Element): void;
  /** Of its content box; 0 until it is laid out. */
  width: Accessor<number>;
  height: Accessor<number>;
}

export function createElementSize(): ElementSize {
  const [width, setWidth] = createSignal(0);
  const [height, setHeight] = createSignal(0);
  const observer = new ResizeObserver((entries) => {
    for (const { contentRect } of entries) {
      setWidth(contentRect.width);
      setHeight(contentRect.height);
    }
  });
  onCleanup(() => observer.disconnect());

  function ref(element: Element): void {
    observer.disconnect();
    observer.observe(element);
  }
  return { ref, width, height };
}
