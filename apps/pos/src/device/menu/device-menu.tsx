// The chip at the end of the status strip, and the manager's approval between it and this device's settings.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { DeviceName } from "#frame/root/device-name.tsx";
import { Button } from "#ui/button.tsx";
import { fullyOpen, lockActive } from "./access.ts";
import { DeviceSheet, hasSettings } from "./device-sheet.tsx";

/** Nothing when the menu opens without a manager. */
function approvalReason(): string | undefined {
  if (fullyOpen()) return undefined;
  if (lockActive()) {
    return translate(
      "Printers, adding devices, fingerprints and the other everyday settings. A manager must approve.",
    );
  }
  return realAgent.status?.staff?.count ? translate("This device's settings are for managers.") : undefined;
}

function tooltip(): string {
  const version = realAgent.status?.app?.version;
  return version ? translate("This device · Korvu Till {version}", { version }) : translate("This device");
}

export function DeviceMenu() {
  const [view, setView] = createSignal<"menu">();

  async function pressChip(): Promise<void> {
    const reason = approvalReason();
    if (!reason || (await askManager(reason))) setView("menu");
  }

  return (
    <>
      <Show when={hasSettings()} fallback={<DeviceName />}>
        <Button tone="ghost" class="chip device" title={tooltip()} onPress={pressChip}>
          {agentStore.device}
        </Button>
      </Show>
      <Show when={view() === "menu"}>
        <DeviceSheet onClose={() => setView(undefined)} />
      </Show>
    </>
  );
}
