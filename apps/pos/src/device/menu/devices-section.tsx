// The device menu's ways to everything that is attached to this device.
import { For, Show } from "solid-js";
import { isOneOf, translate } from "#core";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { korvuShell } from "#native/bridge.ts";
import { Button, type PressHandler } from "#ui/button.tsx";
import { PairedScreens } from "../pairing/paired-screens.tsx";
import { openCardTerminal, openPrinters } from "../set-up/openers.ts";
import { isOwnAgent } from "./access.ts";
import styles from "./menu.module.css";
import type { MenuState } from "./menu-state.ts";
import { Section } from "./section.tsx";

/**
 * Which enrolment to open, and the approving manager's name, which has to travel along because the
 * menu is closed by then.
 */
export interface Enrolment {
  of: "fingerprints" | "faces";
  manager: string;
}

interface MenuEntry {
  label: string;
  nextStep?: boolean;
  /**
   * Any truthy answer counts, so a field of the agent's status can be returned as it is.
   */
  offered: () => unknown;
  open: PressHandler;
}

/**
 * What hangs on another device's agent is set up there, not from this screen. A menu board is
 * offered none of it either.
 */
const hasHardware = () => isOwnAgent() && agentStore.role !== "board";

export function DevicesSection(props: { menu: MenuState; onEnrol: (enrolment: Enrolment) => void }) {
  const { menu, onEnrol } = props;

  // The menu closes first, so the sheet does not lie over what opens next.
  function leaveFor(next: () => void): void {
    menu.close();
    next();
  }

  // The shell's panel is opened without a question of its own, so the approval is checked here:
  // one younger than 160,000 ms passes, an older one is asked for again. `full` is read after the
  // wait, because the lock may have shut while the manager was typing. If either fails, the panel
  // stays closed.
  async function openDeviceSettings(): Promise<void> {
    if ((await menu.stillAllowed()) && menu.full()) leaveFor(() => korvuShell()?.openPanel());
  }

  // A manager remembered from opening the menu is taken without a new PIN. If the approval is
  // refused, neither the menu is left nor an enrolment begun.
  function enrol(of: Enrolment["of"], reason: string): Promise<void> {
    return menu.askPin(reason, (manager) => leaveFor(() => onEnrol({ of, manager })));
  }

  // Listed in the order in which the buttons appear. The labels are fixed when the section is
  // drawn, whereas `offered` is asked again as things change.
  const entries: MenuEntry[] = [
    {
      label: translate("Add a device"),
      nextStep: true,
      offered: () => isOwnAgent() && isOneOf(["till", "server"], agentStore.role),
      open: () => menu.show("add"),
    },
    {
      label: translate("Printers…"),
      offered: () => hasHardware() && realAgent.status?.printer_setup,
      // The name is undefined if the menu opened without a PIN or the approval has grown old, and
      // the dialog then starts without an approver.
      open: () => leaveFor(() => openPrinters(menu.recentManager())),
    },
    {
      label: translate("Card terminal…"),
      offered: () => hasHardware() && agentStore.role !== "kds",
      open: () => leaveFor(() => openCardTerminal(menu.recentManager())),
    },
    {
      label: translate("Device settings…"),
      // Needs the shell, whose panel it opens, and full access, so it goes while the lock is shut.
      offered: () => korvuShell() && menu.full(),
      open: openDeviceSettings,
    },
    {
      label: translate("Staff fingerprints…"),
      offered: () => hasHardware() && realAgent.status?.fingerprint,
      open: () =>
        enrol(
          "fingerprints",
          translate("A manager enrols and deletes staff fingerprints, with the person at the till."),
        ),
    },
    {
      label: translate("Staff faces…"),
      offered: () => hasHardware() && realAgent.status?.face,
      open: () =>
        enrol("faces", translate("A manager enrols and deletes staff faces, with the person at the till.")),
    },
  ];
  // A function, so the buttons follow the role, the status and the lock while the sheet is open.
  const offered = () => entries.filter((entry) => entry.offered());

  // Paired screens alone are enough to keep the section, even if no button is offered. With
  // neither, the heading goes too.
  return (
    <Show when={offered().length > 0 || realAgent.status?.paired_screens?.length}>
      <Section heading={translate("Devices and screens")}>
        <div class={`cells ${styles.entries}`}>
          <For each={offered()}>
            {({ label, nextStep, open }) => (
              <Button nextStep={nextStep} onPress={open}>
                {label}
              </Button>
            )}
          </For>
        </div>
        <PairedScreens />
      </Section>
    </Show>
  );
}
