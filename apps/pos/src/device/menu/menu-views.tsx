// The views of the device menu, one at a time.
import { Match, Switch } from "solid-js";
import { Portal } from "solid-js/web";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { screenTheme } from "#ui/screen-theme.ts";
import { Sheet } from "#ui/sheet.tsx";
import { HeadOfficeCode } from "../head-office/head-office-code.tsx";
import { LinkSheet } from "../head-office/link-sheet.tsx";
import { createStoreSettings } from "../head-office/store-settings.ts";
import { AddDevice } from "../join/add-device.tsx";
import { DeviceSheet } from "./device-sheet.tsx";
import type { Enrolment } from "./devices-section.tsx";
import styles from "./menu.module.css";
import type { MenuState } from "./menu-state.ts";
import { ResetSheet } from "./reset.tsx";

/**
 * menu.view() picks the branch: Switch draws the first Match that holds, and nothing at all when
 * the view is none of these six names. The views change places by calling the menu and not each
 * other. From "door", for example, the head office button calls menu.show("code"), and onOpen of
 * HeadOfficeCode then calls menu.show("menu").
 */
export function MenuViews(props: { menu: MenuState; onEnrol: (enrolment: Enrolment) => void }) {
  // Destructuring reads a Solid prop once, so this counts on the caller passing one menu object
  // for the whole life of the component. menu.view() is still followed, because it is called
  // inside the JSX.
  const { menu } = props;
  // Made once, above the Switch, so that DeviceSheet and LinkSheet work on the same settings
  // object and it outlives a change from "menu" to "link".
  const settings = createStoreSettings(menu);
  return (
    <Switch>
      <Match when={menu.view() === "door"}>
        <Door menu={menu} />
      </Match>
      <Match when={menu.view() === "code"}>
        <HeadOfficeCode device={agentStore.device} onOpen={() => menu.show("menu")} onClose={menu.close} />
      </Match>
      <Match when={menu.view() === "menu"}>
        <DeviceSheet menu={menu} settings={settings} onEnrol={props.onEnrol} />
      </Match>
      <Match when={menu.view() === "add"}>
        <AddDeviceCover menu={menu} />
      </Match>
      <Match when={menu.view() === "link"}>
        <LinkSheet settings={settings} onClose={menu.close} />
      </Match>
      <Match when={menu.view() === "confirm"}>
        <ResetSheet menu={menu} />
      </Match>
    </Switch>
  );
}

/**
 * The PIN button leaves the next step to menu.enter, while the other button only changes the view
 * and leaves the unlocking to HeadOfficeCode.
 */
function Door(props: { menu: MenuState }) {
  const { menu } = props;
  return (
    <Sheet title={translate("Open this device's settings")} onClose={menu.close}>
      <div class="stack stack-loose">
        <p>{translate("This device is linked to head office, so its settings are locked.")}</p>
        <div class="stack stack-tight">
          <Button nextStep size="large" onPress={menu.enter}>
            {translate("Manager's PIN")}
          </Button>
          <p class="aside">
            {translate(
              "Printers, Add a device, Staff fingerprints, item buttons, customer display, paired screens.",
            )}
          </p>
        </div>
        <div class="stack stack-tight">
          <Button size="large" onPress={() => menu.show("code")}>
            {translate("Head office code")}
          </Button>
          <p class="aside">
            {translate(
              "Everything, for 15 minutes: also Device settings, Reset, Main till and other changes that move or wipe this device. Head office (or Korvu support) gives the code over the phone.",
            )}
          </p>
        </div>
      </div>
    </Sheet>
  );
}

/**
 * Mounted only while the view is "add", so coverScreen starts afresh on each visit. Portal puts
 * the cover at the end of the document body, outside the element that holds the menu. Escape and
 * AddDevice's own onClose both end in menu.close.
 */
function AddDeviceCover(props: { menu: MenuState }) {
  // The ref and the layer belong to the same cover, so both must go on the one element below; its
  // tabIndex of -1 lets script focus it without adding a tab stop.
  const cover = coverScreen({ onEscape: props.menu.close });
  return (
    <Portal>
      <div
        ref={cover.ref}
        style={onLayer(cover.layer())}
        tabIndex={-1}
        class={`page-cover centred ${styles.cover}`}
        data-theme={screenTheme()}
        role="dialog"
        aria-modal="true"
        aria-label={translate("Add a device")}
      >
        <AddDevice allowed={props.menu.stillAllowed} onClose={props.menu.close} />
      </div>
    </Portal>
  );
}
