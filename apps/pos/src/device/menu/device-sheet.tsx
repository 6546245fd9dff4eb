// This device's settings. Each section is there only on a device that can use it.
import { Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { compactTill, setCompactTill } from "#frame/page/compact-till.ts";
import { customerDisplayHere } from "#frame/page/customer-display-mode.ts";
import { korvuShell } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { CustomerDisplaySection } from "../../kitchen/index.ts";
import { fullAccess } from "./access.ts";

const isTill = () => agentStore.role === "till";
const offersDeviceSettings = () => korvuShell() !== null && fullAccess();

/** False where the sheet would be empty. */
export function hasSettings(): boolean {
  return isTill() || offersDeviceSettings();
}

export function DeviceSheet(props: { onClose: () => void }) {
  function openDeviceSettings(): void {
    props.onClose();
    korvuShell()?.openPanel();
  }

  return (
    <Sheet title={translate("This device")} onClose={props.onClose}>
      <div class="stack stack-loose">
        <Show when={offersDeviceSettings()}>
          <section class="stack">
            <h3>{translate("Devices and screens")}</h3>
            <div class="cluster">
              <Button onPress={openDeviceSettings}>{translate("Device settings…")}</Button>
            </div>
          </section>
        </Show>
        <Show when={isTill()}>
          <ItemButtonsSection />
        </Show>
        <Show when={customerDisplayHere()}>
          <CustomerDisplaySection />
        </Show>
      </div>
    </Sheet>
  );
}

function ItemButtonsSection() {
  return (
    <section class="stack stack-tight">
      <h3>{translate("Item buttons")}</h3>
      <CheckBox checked={compactTill()} onChange={setCompactTill}>
        {translate("Small buttons: names only (no pictures or prices), more on a page")}
        <br />
        <small class="muted">{translate("For this till only.")}</small>
      </CheckBox>
    </section>
  );
}
