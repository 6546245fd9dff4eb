// UNBUILT
// The below-par prompts that nobody has dismissed today. The kitchen display's first paint carries this file.
import type { ParPrompt } from "#core";

export function activeParPrompts(_filter?: (prompt: ParPrompt) => boolean): ParPrompt[] {
  return [];
}
