// The chip at the end of the status strip, and everything that it opens. All of that is lazy.
import { createSignal, Match, Show, Switch } from "solid-js";
import { translate } from "#core";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { lazyView } from "#ui/lazy.tsx";
import { StaffFaces, StaffFingerprints } from "../../staff/index.ts";
import { cardTerminalOpen, closeCardTerminal, closePrinters, printersOpen } from "../set-up/openers.ts";
import { fullyOpen, lockActive } from "./access.ts";
import type { Enrolment } from "./devices-section.tsx";
import { createMenuState } from "./menu-state.ts";

const MenuViews = lazyView(async () => (await import("./menu-views.tsx")).MenuViews, ["till", "kds"]);
const PrintersDialog = lazyView(
  async () => (await import("../printers/printers-dialog.tsx")).PrintersDialog,
  ["till", "kds"],
);
const CardTerminalDialog = lazyView(
  async () => (await import("../terminal/card-terminal-dialog.tsx")).CardTerminalDialog,
  ["till", "kds"],
);

/**
 * The version is missing until a status has come, and in a development build. The tooltip then
 * names only the device.
 */
function tooltip(): string {
  const version = realAgent.status?.app?.version;
  return version ? translate("This device · Korvu Till {version}", { version }) : translate("This device");
}

/**
 * Owns the one menu state that the chip and the views share. The printer, terminal and enrolment
 * dialogs stand beside the views and not inside them, because the sheet closes before they open
 * and would otherwise take them along.
 */
export function DeviceMenu() {
  const menu = createMenuState();
  // One signal for both kinds, so fingerprints and faces cannot be open together. It also carries
  // the manager's name, and undefined closes either.
  const [enrolment, setEnrolment] = createSignal<Enrolment>();
  const endEnrolment = () => setEnrolment(undefined);
  // Once drawn, the views stay: what they know outlasts the moments in which an approval takes their place.
  const [pressed, setPressed] = createSignal(false);

  // A lock that is shut leads to the door, where the ways in are offered. Otherwise `enter`
  // decides: with staff and no lock it asks for a PIN first, and with nothing to ask it opens the
  // menu directly.
  function press(): unknown {
    setPressed(true);
    return lockActive() && !fullyOpen() ? menu.show("door") : menu.enter();
  }

  // Whether printers or card terminal are open is kept in openers.ts, outside this component. Each
  // opening brings its approver, which may be undefined. The enrolment views get the manager who
  // was approved for them.
  return (
    <>
      <Button tone="ghost" class="chip device" title={tooltip()} onPress={press}>
        {agentStore.device}
      </Button>
      <Show when={pressed()}>
        <MenuViews menu={menu} onEnrol={setEnrolment} />
      </Show>
      <Show when={printersOpen()}>
        {(opening) => <PrintersDialog approver={opening().approver} onClose={closePrinters} />}
      </Show>
      <Show when={cardTerminalOpen()}>
        {(opening) => <CardTerminalDialog approver={opening().approver} onClose={closeCardTerminal} />}
      </Show>
      <Switch>
        <Match when={enrolment()?.of === "fingerprints"}>
          <StaffFingerprints manager={enrolment()?.manager} onClose={endEnrolment} />
        </Match>
        <Match when={enrolment()?.of === "faces"}>
          <StaffFaces manager={enrolment()?.manager} onClose={endEnrolment} />
        </Match>
      </Switch>
    </>
  );
}
