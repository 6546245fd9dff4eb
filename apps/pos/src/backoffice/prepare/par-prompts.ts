// The below-par prompts that nobody has dismissed today. The kitchen display's first paint carries this file.
import { createSignal } from "solid-js";
import { isRecord, ownEntry, type ParPrompt } from "#core";
import { agentNow } from "#frame/agent/agent-clock.ts";
import { agentStore, practising } from "#frame/agent/agent-store.ts";
import { keptStorage } from "#frame/page/web-storage.ts";
import type { MovePreset } from "../movements/move-stock-form.tsx";
import type { BatchPreset } from "./make-batch-form.tsx";

export type MakePrompt = Extract<ParPrompt, { kind: "make" }>;
export type MovePrompt = Extract<ParPrompt, { kind: "move" }>;

const storageKey = "korvu.parPrompts.dismissed";

const stored = keptStorage.readJson(storageKey);
const [dismissed, setDismissed] = createSignal(isRecord(stored) ? stored : {});
const [dismissedInPractice, setDismissedInPractice] = createSignal<Record<string, string>>({});

/** A dismissal holds until the UTC day ends or the shortfall changes. */
function stampOf({ short }: ParPrompt): string {
  return `${new Date(agentNow()).toISOString().slice(0, 10)}|${short}`;
}

/** Until the stock is back at par, however it got there. */
function isDue({ id }: ParPrompt): boolean {
  return agentStore.state?.stock?.prompts?.some((prompt) => prompt.id === id) ?? false;
}

/** What the form for it starts with. */
export function batchPreset(prompt: MakePrompt): BatchPreset {
  const { code, batches } = prompt;
  return { code, batches, isDue: () => isDue(prompt) };
}

export function movePreset(prompt: MovePrompt): MovePreset {
  const { from, location: to, code, qty, short } = prompt;
  return { from, to, lines: [{ code, qty: qty ?? short }], isDue: () => isDue(prompt) };
}

export function activeParPrompts(filter: (prompt: ParPrompt) => boolean = () => true): ParPrompt[] {
  const prompts = agentStore.state?.stock?.prompts ?? [];
  const stamps = practising() ? dismissedInPractice() : dismissed();
  return prompts.filter((prompt) => ownEntry(stamps, prompt.id) !== stampOf(prompt) && filter(prompt));
}

export function dismissParPrompt(prompt: ParPrompt): void {
  const stamp = { [prompt.id]: stampOf(prompt) };
  if (practising()) setDismissedInPractice({ ...dismissedInPractice(), ...stamp });
  else keptStorage.writeJson(storageKey, setDismissed({ ...dismissed(), ...stamp }));
}
