// Nobody can scroll a board, so words that are too many for their box get smaller, and are never cut.
import { onCleanup } from "solid-js";

/** Tried in this order. Before the rest becomes too small to read, the style drops the details of a `terse` box. */
const steps = [
  ...[1, 0.93, 0.86, 0.79, 0.72].map((scale) => ({ scale, terse: false })),
  ...[0.86, 0.72, 0.62, 0.53, 0.45, 0.38, 0.3].map((scale) => ({ scale, terse: true })),
];

/** The descenders of closely set type reach a little out of their line. */
const heightSlack = 1.03;

/** A `ref`. The box must get its size from outside, not from its content or its own font size. */
export function shrinkToFit(box: HTMLElement): void {
  function fit(): void {
    for (const { scale, terse } of steps) {
      box.style.fontSize = `${scale}em`;
      box.toggleAttribute("data-terse", terse);
      narrowHeading(box);
      if (box.scrollWidth <= box.clientWidth + 1 && box.scrollHeight <= box.clientHeight * heightSlack)
        return;
    }
  }

  const resized = new ResizeObserver(fit);
  const rewritten = new MutationObserver(fit);
  resized.observe(box);
  rewritten.observe(box, { subtree: true, childList: true, characterData: true });
  onCleanup(() => {
    resized.disconnect();
    rewritten.disconnect();
  });
}

/** One very long word in a name must not take the price down with it. */
function narrowHeading(box: HTMLElement): void {
  const heading = box.querySelector<HTMLElement>("h1, h2, h3, h4");
  if (!heading) return;
  heading.style.fontSize = "";
  const share = box.clientWidth / heading.scrollWidth;
  if (share < 1) {
    heading.style.fontSize = `${Number.parseFloat(getComputedStyle(heading).fontSize) * share * 0.97}px`;
  }
}
