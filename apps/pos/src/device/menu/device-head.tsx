// The head of the device menu: which device this is, what is wrong with it, and how it stands with head office.
import { For, Show } from "solid-js";
import { translate } from "#core";
import { agentStore, realAgent } from "#frame/agent/agent-store.ts";
import { remoteTill } from "#frame/agent/link-state.ts";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import { WarningNote } from "#ui/warning-note.tsx";
import type { StoreSettings } from "../head-office/store-settings.ts";
import { fullAccess, fullyOpen, isOwnAgent, lockActive } from "./access.ts";
import { type DeviceFacts, deviceWarnings, networkLine, purposeLine, versionTag } from "./device-facts.ts";

export function DeviceHead(props: { settings: StoreSettings }) {
  // Until the agent has reported, an empty status keeps the lines below drawable: no link, no
  // lock, no network.
  const status = () => realAgent.status ?? {};
  // A function, so each line that calls it follows changes in the stores. The status is the real
  // agent's, the same one that the lock in access.ts goes by.
  const facts = (): DeviceFacts => ({
    device: agentStore.device,
    role: agentStore.role,
    status: status(),
    remoteTill: remoteTill(),
  });
  // Linking counts among the changes that need full access. A status without `hq_link` becomes "",
  // which matches neither state, so no button shows before the agent has said how it stands.
  const offersLink = () => fullAccess() && ["not_linked", "pending"].includes(status().hq_link ?? "");

  // An active lock counts as linked even while `hq_link` says otherwise. The inner Show hands on
  // the value of `full_until`, the end of the open time, and both it and Lock now go once
  // fullyOpen turns false. A screen that uses another device's agent has neither, because
  // lockActive is false there.
  return (
    <header class="stack">
      <div>
        <p class="title">
          <bdi>{isOwnAgent() ? agentStore.device : translate("This screen")}</bdi>
        </p>
        <p class="muted">{purposeLine(facts())}</p>
      </div>
      <div class="cluster">
        <span class="badge">{versionTag(status())}</span>
        <Show when={status().hq_link === "linked" || lockActive()}>
          <span class="badge ok">{translate("Linked to head office")}</span>
        </Show>
        <Show when={fullyOpen() && status().device_lock?.full_until}>
          {(until) => (
            <span class="badge warn">{translate("Fully open until {hhmm}", { hhmm: hhmm(until()) })}</span>
          )}
        </Show>
      </div>
      <p class="aside">{networkLine(facts())}</p>
      <For each={deviceWarnings(facts())}>{(warning) => <WarningNote>{warning}</WarningNote>}</For>
      <Show when={offersLink() || fullyOpen()}>
        <div class="cluster">
          <Show when={offersLink()}>
            <Button onPress={props.settings.openLink}>{translate("Link this store to head office")}</Button>
          </Show>
          <Show when={fullyOpen()}>
            <Button onPress={props.settings.lockNow}>{translate("Lock now")}</Button>
          </Show>
        </div>
      </Show>
    </header>
  );
}
