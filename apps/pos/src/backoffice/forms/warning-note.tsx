import type { ParentProps } from "solid-js";
import { Dot } from "#ui/chip.tsx";

/** A sentence that asks for a look. */
export function WarningNote(props: ParentProps) {
  return (
    <p class="note note-warn">
      <Dot tone="warn" />
      <span>{props.children}</span>
    </p>
  );
}
