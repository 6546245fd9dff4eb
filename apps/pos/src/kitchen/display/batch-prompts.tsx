// The batches that stock asks this screen's cooks to make, and the sheet in which they record one.
// The list and the form are the back office's.
import { createMemo, createSignal, Show } from "solid-js";
import { type ParPrompt, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Sheet } from "#ui/sheet.tsx";
import { activeParPrompts, MakeBatchForm, ParPromptList } from "../../backoffice/index.ts";
import { screenPromptFilter } from "./screen-prompts.ts";

export function BatchPrompts(props: { stations: readonly string[] }) {
  const [making, setMaking] = createSignal<ParPrompt>();
  const prompts = createMemo(() => {
    const concernsScreen = screenPromptFilter(
      agentStore.catalog?.inventory,
      props.stations,
      agentStore.device,
    );
    return activeParPrompts(concernsScreen);
  });
  return (
    <>
      <Show when={prompts().length > 0}>
        <div class="kds-prompts">
          <ParPromptList prompts={prompts()} onMake={setMaking} compact />
        </div>
      </Show>
      <Show when={making()} keyed>
        {(prompt) => <BatchSheet prompt={prompt} onClose={() => setMaking(undefined)} />}
      </Show>
    </>
  );
}

function BatchSheet(props: { prompt: ParPrompt; onClose: () => void }) {
  return (
    <Sheet title={translate("Make a batch")} wide onClose={props.onClose}>
      <MakeBatchForm
        done={props.onClose}
        preset={
          props.prompt.kind === "make"
            ? { code: props.prompt.code, batches: props.prompt.batches }
            : undefined
        }
      />
    </Sheet>
  );
}
