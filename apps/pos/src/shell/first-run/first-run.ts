// "Set up this till": one card that shows one step at a time. It opens by itself on a device that has
// nothing set up and finds no agent, and then also goes by itself when a till turns up.
import { type Content, element, fill, heading } from "../elements.ts";
import { openLayer } from "../layer.ts";
import type { SettingsPanel } from "../panel/settings-panel.ts";
import type { Shell } from "../shell.ts";
import { whenParsed } from "../when-parsed.ts";
import { codeStep, confirmStep } from "./code-steps.ts";
import { homeStep, setupTitle } from "./home-step.ts";
import { linkStep } from "./link-step.ts";
import { networkStep } from "./network-step.ts";
import { linkProvisionedTablet } from "./provisioning.ts";
import type { Setup, Step } from "./setup.ts";

const focusDelayMs = 30;

interface FirstRun {
  open(asked?: boolean): void;
  isOpen(): boolean;
  /** Closes a set-up that nobody asked for and nobody has begun. */
  closeIfIdle(): void;
}

/**
 * Keeps at most one set-up on screen. shown still holds the last one after it closes, so its
 * isOpen is asked too.
 */
export function createFirstRun(shell: Shell, panel: SettingsPanel): FirstRun {
  let shown: ShownSetup | undefined;
  return {
    open(asked = false) {
      // Both checks stand inside the callback, so they see what is open when it runs, not when
      // open was called.
      whenParsed(() => {
        if (!shown?.isOpen() && !panel.isOpen()) shown = showSetup(shell, panel, asked);
      });
    },
    isOpen: () => shown?.isOpen() ?? false,
    closeIfIdle: () => shown?.closeIfIdle(),
  };
}

interface ShownSetup {
  isOpen(): boolean;
  closeIfIdle(): void;
}

function showSetup(shell: Shell, panel: SettingsPanel, asked: boolean): ShownSetup {
  const card = element("div", "stack shell-card");
  const layer = openLayer({ label: setupTitle, classes: "shell-setup", pageClass: "korvu-first-run" }, card);
  // Undefined once closed, which also makes isOnHome false and so keeps a late provisioning answer
  // from linking the device.
  let current: Step | undefined;
  let stay = new AbortController();
  const isOnHome = () => current?.name === "home";

  // The old step is aborted first, which ends its timer and lets its pending lookup go unused. The
  // new signal must exist before contentOf, as steps take it while they are being built.
  function show(step: Step): void {
    stay.abort();
    stay = new AbortController();
    current = step;
    fill(card, ...contentOf(setup, step));
    layer.dialog.focus();
    if (step.name !== "home") setTimeout(focusFirst, focusDelayMs);
  }

  function focusFirst(): void {
    // Asked again, as the person may be back on the home step within the delay. The first match in
    // document order wins: the code step gets its field, the confirm step, which has none, its Yes
    // button.
    if (!isOnHome()) card.querySelector<HTMLElement>("input, .btn-primary")?.focus();
  }

  function close(): void {
    stay.abort();
    current = undefined;
    layer.close();
  }

  const setup: Setup = {
    shell,
    asked,
    show,
    leaving: () => stay.signal,
    leaveForSettings() {
      close();
      void panel.guardedPanel();
    },
  };
  // The order-ready build starts past home, so neither closeIfIdle nor a provisioned code acts on
  // it.
  show({ name: shell.orderReady ? "lan" : "home" });
  void linkProvisionedTablet(setup, isOnHome);

  return {
    isOpen: () => current !== undefined,
    closeIfIdle() {
      if (!asked && isOnHome()) close();
    },
  };
}

function contentOf(setup: Setup, step: Step): Content[] {
  switch (step.name) {
    case "home":
      return homeStep(setup, step.failure);
    case "code":
      return codeStep(setup, step.placeholder);
    case "confirm":
      return confirmStep(setup, step.claim);
    case "link":
      return linkStep(setup);
    case "lan":
      return networkStep(setup);
    // It has no buttons: the way out is a replaced page, or the home step with the failure.
    case "saving":
      return [
        heading("Setting up this device…"),
        element("p", "muted", "Korvu Till opens in a moment."),
        element("div", "shell-spinner"),
      ];
  }
}
