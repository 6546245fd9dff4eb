// Buttons that belong together under one name, for screen readers.
import type { JSX } from "solid-js";

export function ButtonGroup(props: JSX.HTMLAttributes<HTMLDivElement>) {
  // biome-ignore lint/a11y/useSemanticElements: the oldest web views lay no grid out in a fieldset
  return <div role="group" {...props} />;
}
