// The batches that stock asks this screen's cooks to make, and the sheet in which they record one.
// The list and the form are the back office's; a build without it shows neither.
import { createMemo, createResource, createSignal, Show } from "solid-js";
import { failureText, type ParPrompt, translate } from "#core";
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { offeredService, offeredView } from "#frame/offers.tsx";
import { ManagerApproval } from "#ui/manager-approval.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { screenPromptFilter } from "./screen-prompts.ts";

const ParPromptList = offeredView("ParPromptList");
const MakeBatchForm = offeredView("MakeBatchForm");

export function BatchPrompts(props: { stations: readonly string[] }) {
  const [activeParPrompts] = createResource(() => offeredService("activeParPrompts"));
  const [making, setMaking] = createSignal<ParPrompt>();
  const prompts = createMemo(() => {
    const concernsScreen = screenPromptFilter(
      agentStore.catalog?.inventory,
      props.stations,
      agentStore.device,
    );
    return activeParPrompts()?.(concernsScreen) ?? [];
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
  const [question, setQuestion] = createSignal<{ reason: string; answer(approver?: string): void }>();

  async function askManager(reason: string): Promise<string | undefined> {
    const approver = await new Promise<string | undefined>((answer) => setQuestion({ reason, answer }));
    setQuestion(undefined);
    return approver;
  }

  async function run(command: string, args: object, okText: string, approved_by?: string): Promise<boolean> {
    try {
      await agentCommand(command, approved_by ? { ...args, approved_by } : args);
    } catch (failure) {
      const text = failureText(failure);
      if (approved_by || !/manager approval/i.test(text)) {
        toast(text, "err");
        return false;
      }
      const approver = await askManager(text);
      return approver !== undefined && run(command, args, okText, approver);
    }
    toast(okText);
    return true;
  }

  return (
    <>
      <Sheet title={translate("Make a batch")} wide onClose={props.onClose}>
        <MakeBatchForm
          run={run}
          done={props.onClose}
          preset={
            props.prompt.kind === "make"
              ? { code: props.prompt.code, batches: props.prompt.batches }
              : undefined
          }
        />
      </Sheet>
      <Show when={question()} keyed>
        {({ reason, answer }) => <ManagerApproval reason={reason} onOk={answer} onCancel={() => answer()} />}
      </Show>
    </>
  );
}
