// This device's settings. Each section is there only on a device that can use it.
import { Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { compactTill, setCompactTill } from "#frame/page/compact-till.ts";
import { customerDisplayHere } from "#frame/page/customer-display-mode.ts";
import { androidDevice, desktopBridge } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { CustomerDisplaySection } from "../../kitchen/index.ts";
import { KeepInApp } from "../android/keep-in-app.tsx";
import { BrowserScreensSection, MainTillSection } from "../head-office/store-sections.tsx";
import type { StoreSettings } from "../head-office/store-settings.ts";
import { DeviceHead } from "./device-head.tsx";
import { DevicesSection, type Enrolment } from "./devices-section.tsx";
import styles from "./menu.module.css";
import type { MenuState } from "./menu-state.ts";
import { ResetSection } from "./reset.tsx";
import { Section } from "./section.tsx";

/**
 * The menu state and the store settings are made outside and shared with the other views, so the
 * sheet can close without losing them.
 */
export interface DeviceSheetProps {
  menu: MenuState;
  settings: StoreSettings;
  /**
   * Called after a manager's approval and after the menu has closed, so the receiver must not be
   * part of this sheet.
   */
  onEnrol: (enrolment: Enrolment) => void;
}

/**
 * The conditions are read while drawing, so sections come and go in an open sheet. When the open
 * time of a lock runs out, `full` turns false: Reset disappears and the way to the code takes its
 * place.
 */
export function DeviceSheet(props: DeviceSheetProps) {
  // Taken out of the props once, so both must stay the same objects for as long as the sheet is
  // drawn. Their own signals are still followed.
  const { menu, settings } = props;
  // Hiding a section is not what protects it, since a sheet can be left open. Android's section is
  // therefore given askPin and askFull, and askFull looks at the lock again when the step runs.
  return (
    <Sheet title={translate("This device")} class={styles.sheet} onClose={menu.close}>
      <div class={styles.sections}>
        <DeviceHead settings={settings} />
        <DevicesSection menu={menu} onEnrol={props.onEnrol} />
        <Show when={agentStore.role === "till"}>
          <ItemButtonsSection />
        </Show>
        <Show when={customerDisplayHere()}>
          <CustomerDisplaySection />
        </Show>
        <Show when={androidDevice()}>
          <KeepInApp askPin={menu.askPin} askFull={menu.askFull} full={menu.full} />
        </Show>
        <MainTillSection settings={settings} />
        <BrowserScreensSection settings={settings} />
        <Show when={desktopBridge() && menu.full()}>
          <ResetSection menu={menu} />
        </Show>
        <Show when={!menu.full()}>
          <MoreSettingsSection onCode={() => menu.show("code")} />
        </Show>
      </div>
    </Sheet>
  );
}

/**
 * Needs no approval of its own beyond the one that opened the menu. The box hands its new value
 * straight to the setting, so the buttons change at once, with no save step.
 */
function ItemButtonsSection() {
  return (
    <Section heading={translate("Item buttons")}>
      <CheckBox checked={compactTill()} onChange={setCompactTill}>
        {translate("Small buttons: names only (no pictures or prices), more on a page")}
        <br />
        <small class="muted">{translate("For this till only.")}</small>
      </CheckBox>
    </Section>
  );
}

/**
 * Drawn only while full access is missing. The button switches the menu to the code view, and as
 * the menu has one view at a time, the sheet gives way to it.
 */
function MoreSettingsSection(props: { onCode: () => void }) {
  return (
    <Section heading={translate("More settings")}>
      <p class="muted">
        {translate(
          "Device settings, Reset, Main till and other changes that move or wipe this device need a code from head office.",
        )}
      </p>
      <div class="cluster">
        <Button onPress={props.onCode}>{translate("Head office code…")}</Button>
      </div>
    </Section>
  );
}
