// A name as large as the width of its place allows, up to the size that its place has. No word is broken where a
// smaller size, or at last a hyphen, helps. The place gets its width from outside, not from the text.
import { createMemo, type JSX } from "solid-js";
import { fitText, smallestText } from "./text-fit.ts";
import { createElementSize } from "./viewport.ts";
import "./styles/fitted-text.css";

interface FittedTextProps {
  text: string;
  /** How many lines of its place's size it may fill before it becomes smaller. With 1, it is cut where even that is too long. */
  lines?: number;
  /** Stands before the text. */
  children?: JSX.Element;
}

export function FittedText(props: FittedTextProps) {
  const size = createElementSize();
  let gauge: HTMLElement | undefined;

  const fitted = createMemo(() => {
    const width = size.width();
    const place = gauge?.parentElement?.parentElement;
    if (!width || !place) return undefined;
    const style = getComputedStyle(place);
    const largest = Number.parseFloat(style.fontSize);
    const linePx = Number.parseFloat(style.lineHeight);
    return fitText(
      props.text,
      { family: style.fontFamily, weight: Number(style.fontWeight), lineHeight: linePx / largest },
      { width, height: (props.lines ?? Number.POSITIVE_INFINITY) * linePx, largest, smallest: smallestText },
    );
  });

  return (
    <span
      class="fitted"
      classList={{ "one-line": props.lines === 1 }}
      style={{ "font-size": fitted() && `${fitted()?.size}px` }}
    >
      {/* Always without height: what it tells must not follow from the text. */}
      <i
        ref={(element) => {
          gauge = element;
          size.ref(element);
        }}
      />
      {props.children}
      <bdi>{fitted()?.text ?? props.text}</bdi>
    </span>
  );
}
