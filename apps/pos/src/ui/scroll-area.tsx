// Something that scrolls and may hold no button or field. It takes the focus itself, or a keyboard could not
// scroll it.
import type { JSX } from "solid-js";

export function ScrollArea(props: { class: string; children: JSX.Element }) {
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: the arrow keys scroll it
    <div class={props.class} tabIndex={0}>
      {props.children}
    </div>
  );
}
