// The below-par prompts that nobody has dismissed today. The kitchen display's first paint carries this file.
import { createSignal } from "solid-js";
import { isRecord, ownEntry, type ParPrompt } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

export type MakePrompt = Extract<ParPrompt, { kind: "make" }>;
export type MovePrompt = Extract<ParPrompt, { kind: "move" }>;

const storageKey = "korvu.parPrompts.dismissed";

const stored = keptStorage.readJson(storageKey);
const [dismissed, setDismissed] = createSignal(isRecord(stored) ? stored : {});

/** A dismissal holds until the UTC day ends or the shortfall changes. */
function stampOf({ short }: ParPrompt): string {
  return `${new Date().toISOString().slice(0, 10)}|${short}`;
}

export function activeParPrompts(filter: (prompt: ParPrompt) => boolean = () => true): ParPrompt[] {
  const prompts = agentStore.state?.stock?.prompts ?? [];
  return prompts.filter((prompt) => ownEntry(dismissed(), prompt.id) !== stampOf(prompt) && filter(prompt));
}

export function dismissParPrompt(prompt: ParPrompt): void {
  const stamps = setDismissed((held) => ({ ...held, [prompt.id]: stampOf(prompt) }));
  keptStorage.writeJson(storageKey, stamps);
}
