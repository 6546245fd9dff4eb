// The ways into "Device settings". Head office's lock holds only while the agent runs and says so: a till
// whose agent does not start can be rescued nowhere else.
import { agentStatus, type LocalAgentStatus } from "#native/plugins.ts";
import { actions, button, element, heading } from "../elements.ts";
import { type Layer, openLayer } from "../layer.ts";
import type { Shell } from "../shell.ts";
import { settingsForm } from "./settings-form.ts";

export interface SettingsPanel {
  /** True also while the note of a locked till is shown. */
  isOpen(): boolean;
  /** For the app's device menu, which has asked for head office's code itself. */
  openPanel(): void;
  guardedPanel(): Promise<void>;
}

const lockedTitle = "Device settings are locked";

export function createSettingsPanel(shell: Shell): SettingsPanel {
  let layer: Layer | undefined;

  function close(): void {
    layer?.close();
    layer = undefined;
    // A cloud device came here from its web till, and has no agent to show behind the panel.
    if (shell.settings.mode === "cloud") location.replace("/");
  }

  const overApp = { classes: "shell-scrim", onEscape: close };

  function openPanel(): void {
    const options = { ...overApp, label: "Device settings", pageClass: "korvu-settings" };
    layer ??= openLayer(options, settingsForm(shell, close));
  }

  async function guardedPanel(): Promise<void> {
    if (layer) return;
    const status = await agentStatus(shell.plugins.KorvuAgent);
    if (status && isLocked(status))
      layer ??= openLayer({ ...overApp, label: lockedTitle }, lockedNote(close));
    else openPanel();
  }

  return { isOpen: () => layer !== undefined, openPanel, guardedPanel };
}

function isLocked({ running, till, status }: LocalAgentStatus): boolean {
  return Boolean(running && till && status?.device_lock && !status.wiped);
}

function lockedNote(onClose: () => void): HTMLElement {
  const texts = [
    "This device is linked to head office. Open its settings on the till screen: tap the device name (bottom right), then Head office code, and ask head office for the unlock code.",
    "If the till screen does not appear, wait a minute or restart the device.",
  ];
  return element(
    "div",
    "shell-sheet",
    heading(lockedTitle),
    element("div", "stack shell-body", ...texts.map((text) => element("p", "", text))),
    actions(button("OK", onClose, "btn-primary")),
  );
}
