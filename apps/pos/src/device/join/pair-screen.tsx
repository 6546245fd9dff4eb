// "Add a device" as a page of its own. Anybody can type its address, so a code needs whom the device menu needs.
import { Show } from "solid-js";
import { translate } from "#core";
import { realAgent } from "#frame/agent/agent-store.ts";
import { createMenuState } from "../menu/menu-state.ts";
import { AddDevice } from "./add-device.tsx";

export function PairScreen() {
  const { stillAllowed } = createMenuState();
  return (
    <main class="centred">
      {/* Without a status, neither staff nor lock would be known. */}
      <Show when={realAgent.status} fallback={<p class="muted">{translate("Connecting to this till…")}</p>}>
        <AddDevice allowed={stillAllowed} />
      </Show>
    </main>
  );
}
