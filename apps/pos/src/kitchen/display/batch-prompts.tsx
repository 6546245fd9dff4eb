// The batches that stock asks this screen's cooks to make, and the sheet in which they record one.
// The list and the form are the back office's.
import { createEffect, createMemo, createSignal, on, Show } from "solid-js";
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { restMoved } from "#ui/stray-taps.ts";
import {
  activeParPrompts,
  batchPreset,
  MakeBatchForm,
  type MakePrompt,
  ParPromptList,
} from "../../backoffice/index.ts";
import { screenPromptFilter } from "./screen-prompts.ts";

interface BatchPromptsProps {
  stations: readonly string[];
  /** While tickets wait, the room is theirs. */
  inOneRow: boolean;
}

export function BatchPrompts(props: BatchPromptsProps) {
  const [making, setMaking] = createSignal<MakePrompt>();
  const prompts = createMemo(() => {
    const concernsScreen = screenPromptFilter(agentStore.catalog?.inventory, props.stations, homeTill());
    return activeParPrompts(concernsScreen);
  });
  function restWhenMoved(list: Element): void {
    createEffect(
      on(
        () => props.inOneRow,
        () => restMoved(list),
      ),
    );
  }
  return (
    <>
      <Show when={prompts().length > 0}>
        <div class="kds-prompts" classList={{ "kds-one-row": props.inOneRow }} ref={restWhenMoved}>
          <ParPromptList prompts={prompts()} onMake={setMaking} compact />
        </div>
      </Show>
      <Show when={making()} keyed>
        {(prompt) => <MakeBatchForm preset={batchPreset(prompt)} done={() => setMaking(undefined)} />}
      </Show>
    </>
  );
}
