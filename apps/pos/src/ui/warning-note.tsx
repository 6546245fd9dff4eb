import type { ParentProps } from "solid-js";
import { Dot } from "./chip.tsx";

/** A warning sentence inside a form. */
export function WarningNote(props: ParentProps) {
  return (
    <p class="note note-warn">
      <Dot tone="warn" />
      <span>{props.children}</span>
    </p>
  );
}
