// The line at the foot of the till and the kitchen display: is everything connected, saved and printing,
// and which device is this. While the link is down, the chips of the last status stay.
import { Show } from "solid-js";
import { type AgentStatus, type AggregatorState, translate } from "#core";
import { androidDevice, desktopBridge, korvuShell } from "#native/bridge.ts";
import { aggregatorStateLabels, aggregatorStateTone } from "#ui/aggregator-states.ts";
import { Button } from "#ui/button.tsx";
import { Chip, Dot } from "#ui/chip.tsx";
import { ago } from "#ui/clock.ts";
import { ScrollArea } from "#ui/scroll-area.tsx";
import { agentStore, realAgent } from "../agent/agent-store.ts";
import { isCutOff } from "../agent/cut-off.ts";
import { linkStatus } from "../agent/link-state.ts";
import { needs } from "../needs.ts";
import { customerDisplayHere } from "../page/customer-display-mode.ts";
import { DeviceName } from "./device-name.tsx";

interface StatusProps {
  status: AgentStatus;
}

/** A till that is cut off sells on, and says so above its menu. Of a kitchen screen nothing is left then. */
function lostLinkText(): string | undefined {
  // The state of the link comes before the cut-off, since without a link the status may be stale.
  // Undefined means no banner, and also lets `AllSavedChip` appear.
  if (linkStatus() === "connecting") return translate("Connecting to this till…");
  if (linkStatus() === "closed") {
    return translate(
      "This screen lost its connection to the till software. Reconnecting… Sales already saved are safe.",
    );
  }
  if (!isCutOff() || agentStore.role !== "kds") return undefined;
  // Both texts send the cook to the till, but a refusal also needs a call to head office, which
  // waiting for the internet would not mend.
  return agentStore.status?.cloud_refused
    ? translate(
        "Head office refuses this screen, so new orders do not reach it: call head office (or Korvu support). Ask at the till what to make.",
      )
    : translate("No internet: new orders do not reach this screen. Ask at the till what to make.");
}

/**
 * Until a first status arrives, only the banners can show. After that the chips take the status
 * through an accessor, so a new one updates them in place. Whether there is a device menu goes by
 * the real agent's status, and by the shown one only when that is missing.
 */
export function StatusStrip() {
  const { DeviceMenu, UnlockedBanner } = needs();
  return (
    <footer class="status-strip">
      <UnlockedBanner />
      <Show when={lostLinkText()}>
        {(text) => (
          <div class="banner-lost" role="alert">
            {text()}
          </div>
        )}
      </Show>
      <Show when={agentStore.status}>
        {(status) => (
          <>
            <ScrollArea class="status-chips">
              <NetworkChips status={status()} />
              <PlatformChip name={translate("Uber Eats")} state={status().aggregators?.ubereats ?? "off"} />
              <PlatformChip name={translate("Mr D")} state={status().aggregators?.mrd ?? "off"} />
              <SyncChip status={status()} />
              <PrinterChip status={status()} />
              <MenuChip />
            </ScrollArea>
            <PrinterSetUp status={status()} />
            <Show when={hasDeviceMenu(realAgent.status ?? status())} fallback={<DeviceName />}>
              <DeviceMenu />
            </Show>
          </>
        )}
      </Show>
    </footer>
  );
}

/**
 * The peers do not include this device, so one is added to both numbers: two peers with one online
 * give 2/3 and a warning. Without peers there is no network to report. A missing `cloud` counts as
 * "none" and shows nothing; anything else but "up" reads as offline.
 */
function NetworkChips(props: StatusProps) {
  const peers = () => props.status.peers ?? [];
  const online = () => peers().filter((peer) => peer.online).length;
  const cloud = () => props.status.cloud ?? "none";
  return (
    <>
      <Show when={peers().length > 0}>
        <Chip tone={online() === peers().length ? "ok" : "warn"}>
          {translate("Store network")} <b>{`${online() + 1}/${peers().length + 1}`}</b>
        </Chip>
      </Show>
      <Show when={cloud() !== "none"}>
        <Chip tone={cloud() === "up" ? "ok" : "bad"}>
          {cloud() === "up" ? translate("Online") : translate("Offline")}
        </Chip>
      </Show>
    </>
  );
}

/**
 * The strip passes "off" for a platform that the status does not mention, so a store without it
 * sees no chip.
 */
function PlatformChip(props: { name: string; state: AggregatorState }) {
  return (
    <Show when={props.state !== "off"}>
      <Chip tone={aggregatorStateTone(props.state)}>
        {props.name} <b>{aggregatorStateLabels()[props.state]}</b>
      </Chip>
    </Show>
  );
}

/**
 * The separator belongs to the optional part, so a missing or zero time leaves plain "All saved".
 * A sync 90 seconds ago gives "All saved · synced 1m ago".
 */
function allSavedText(lastSync: number | undefined): string {
  return translate("All saved{x}", {
    x: lastSync ? translate(" · synced {ago}", { ago: ago(lastSync) }) : "",
  });
}

/** Without a link, nobody here knows. */
function AllSavedChip(props: { lastSync: number | undefined }) {
  // Any banner text hides the chip, also that of a kitchen display which is cut off while its own
  // link is open.
  return (
    <Show when={!lostLinkText()}>
      <Chip tone="ok">{allSavedText(props.lastSync)}</Chip>
    </Show>
  );
}

/**
 * A missing `outbox` counts as zero and leads to the "All saved" chip. A count above zero stays
 * even behind the banner. The non-breaking space keeps the number and its noun on one line.
 */
function SyncChip(props: StatusProps) {
  const waiting = () => props.status.outbox ?? 0;
  return (
    <Show when={waiting() > 0} fallback={<AllSavedChip lastSync={props.status.last_sync} />}>
      <Chip tone="warn">
        {translate("Saved here ·")} <b>{waiting()}</b>
        {"\u00a0"}
        {waiting() === 1 ? translate("change") : translate("changes")} {translate("to sync")}
      </Chip>
    </Show>
  );
}

/**
 * Only the first offline printer in the list is shown. An empty `error` falls back to "offline",
 * just as a missing one does.
 */
function PrinterChip(props: StatusProps) {
  return (
    <Show when={props.status.printers?.find((printer) => !printer.online)}>
      {(printer) => (
        <Chip tone="bad">
          {translate("Printer")} <b>{printer().error || translate("offline")}</b>
        </Chip>
      )}
    </Show>
  );
}

function PrinterSetUp(props: StatusProps) {
  // A missing printer list counts as having no receipt printer. One that is listed but offline
  // still counts as set up; `PrinterChip` speaks for it.
  const lacksReceiptPrinter = () =>
    props.status.printer_setup &&
    agentStore.role === "till" &&
    !props.status.printers?.some((printer) => printer.receipt);
  // `openPrinters` takes an optional approver, so the press handler calls it with no argument, and
  // the dialog asks for one itself.
  return (
    <Show when={lacksReceiptPrinter()}>
      <Button tone="ghost" class="chip printer-set-up" onPress={() => needs().openPrinters()}>
        <Dot tone="warn" />
        <span>
          {translate("No receipt printer ·")} <b>{translate("Set up")}</b>
        </span>
      </Button>
    </Show>
  );
}

/**
 * The version comes from the store's catalogue, not from the status, so there is no chip before a
 * catalogue is there.
 */
function MenuChip() {
  return (
    <Show when={agentStore.catalog?.version}>
      {(version) => (
        <Chip
          title={translate(
            "The menu version this till is selling from. A menu published in HQ arrives within about 20 seconds while the till is online.",
          )}
        >
          {translate("Menu")} <b>{`v${version()}`}</b>
        </Chip>
      )}
    </Show>
  );
}

/** Whether the menu would have anything in it on this device. */
function hasDeviceMenu(status: AgentStatus): boolean {
  // Inside a native shell the menu is offered whatever the status says; the conditions below
  // matter to a plain browser.
  const isHosted = Boolean(desktopBridge() || androidDevice() || korvuShell());
  // A link still pending counts too, so the menu stays within reach until linking is finished.
  const needsLinking = status.hq_link === "not_linked" || status.hq_link === "pending";
  return Boolean(
    isHosted ||
      customerDisplayHere() ||
      status.printer_setup ||
      needsLinking ||
      status.paired_screens?.length,
  );
}
