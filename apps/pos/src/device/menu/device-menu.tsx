// The chip at the end of the status strip, and the manager's approval between it and this device's settings.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { DeviceName } from "#frame/root/device-name.tsx";
import { Button } from "#ui/button.tsx";
import { ManagerApproval } from "#ui/manager-approval.tsx";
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
  return agentStore.status?.staff?.count ? translate("This device's settings are for managers.") : undefined;
}

function tooltip(): string {
  const version = agentStore.status?.app?.version;
  return version ? translate("This device · Korvu Till {version}", { version }) : translate("This device");
}

export function DeviceMenu() {
  const [view, setView] = createSignal<"menu">();
  const [pending, setPending] = createSignal<{ reason: string }>();

  function openMenu(): void {
    setPending(undefined);
    setView("menu");
  }

  function pressChip(): void {
    const reason = approvalReason();
    if (reason) setPending({ reason });
    else openMenu();
  }

  return (
    <>
      <Show when={hasSettings()} fallback={<DeviceName />}>
        <Button tone="ghost" class="chip device" title={tooltip()} onPress={pressChip}>
          {agentStore.device}
        </Button>
      </Show>
      <Show when={pending()} keyed>
        {({ reason }) => (
          <ManagerApproval reason={reason} onOk={openMenu} onCancel={() => setPending(undefined)} />
        )}
      </Show>
      <Show when={view() === "menu"}>
        <DeviceSheet onClose={() => setView(undefined)} />
      </Show>
    </>
  );
}
