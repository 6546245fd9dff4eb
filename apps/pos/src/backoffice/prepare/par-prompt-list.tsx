// UNBUILT
// What is below par, and what to do about it.
import type { JSX } from "solid-js";
import type { ParPrompt } from "#core";

export interface ParPromptListProps {
  prompts: readonly ParPrompt[];
  onMake?: (prompt: ParPrompt) => void;
  onMove?: (prompt: ParPrompt) => void;
  compact?: boolean;
}

export function ParPromptList(_props: ParPromptListProps): JSX.Element {
  return null;
}
