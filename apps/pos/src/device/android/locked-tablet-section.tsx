// A tablet that device management has locked to the app: unlocking it for a while, and releasing it for good.
import { createSignal, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { hhmm } from "#ui/clock.ts";
import type { MenuApprovals } from "../menu/menu-state.ts";
import { Section } from "../menu/section.tsx";
import { lockKiosk, releaseKiosk, unlockKiosk } from "./android-actions.ts";
import { AndroidButton } from "./android-button.tsx";
import { androidDeviceInfo, openAndroidSettings, runAndroidAction, unlockedUntil } from "./android-device.ts";

/**
 * An `until` that is undefined or 0 reads as locked. The section's `good` mark is drawn from the
 * same reading of `unlockedUntil()`, so tag and mark change together.
 */
function lockTag(until: number | undefined): string {
  return until ? translate("Unlocked until {hhmm}", { hhmm: hhmm(until) }) : translate("Locked");
}

/**
 * What is offered follows `unlockedUntil()`. Without a time there is only the unlock button; with
 * one, the two settings buttons and Lock now take its place. Releasing stands apart from that: its
 * button depends on `props.full()` and shows whether the tablet is locked or unlocked.
 */
export function LockedTabletSection(props: MenuApprovals) {
  // True while the release warning is open. It also hides the button that opened it, so that the
  // two are not on screen together.
  const [confirming, setConfirming] = createSignal(false);

  function unlock(): Promise<void> {
    const reason = translate(
      "Unlocking lets anyone use Android's settings on this tablet for 15 minutes. A manager must approve.",
    );
    // Android is asked only from inside the callback, because `unlockKiosk` needs the approver to
    // build its action. `lockKiosk` needs none, so Lock now hands it over as it is and asks for no
    // PIN.
    return props.askPin(reason, (approver) => runAndroidAction(unlockKiosk(approver)));
  }

  function release(): Promise<void> {
    // The warning closes before the approval is asked for. If that is then called off, the menu is
    // back at its first release button, and releasing takes both steps again.
    setConfirming(false);
    const reason = translate("Releasing unlocks this tablet for good. A manager must approve.");
    // This goes through `askFull`, where unlocking goes through `askPin`, because a release does
    // not end by itself after 15 minutes.
    return props.askFull(reason, (approver) => runAndroidAction(releaseKiosk(approver)));
  }

  return (
    <Section heading={translate("Locked tablet")} tag={lockTag(unlockedUntil())} good={!unlockedUntil()}>
      <p class="muted">
        {translate(
          "This tablet is locked to Korvu: staff can't leave it, change its settings or install apps. To change its Wi-Fi or other settings, a manager unlocks it for 15 minutes; it locks again by itself. Head office can also unlock it (Devices).",
        )}
      </p>
      <Show when={unlockedUntil() && androidDeviceInfo()?.kiosk?.by}>
        {(by) => <p>{translate("Unlocked by {by}.", { by: by() })}</p>}
      </Show>
      <div class="cluster">
        <Show
          when={unlockedUntil()}
          fallback={
            <AndroidButton nextStep onPress={unlock}>
              {translate("Unlock for 15 minutes…")}
            </AndroidButton>
          }
        >
          <AndroidButton nextStep onPress={() => openAndroidSettings("wifi")}>
            {translate("Wi-Fi settings")}
          </AndroidButton>
          <AndroidButton onPress={() => openAndroidSettings()}>{translate("Android settings")}</AndroidButton>
          <AndroidButton onPress={() => runAndroidAction(lockKiosk)}>{translate("Lock now")}</AndroidButton>
        </Show>
        <Show when={props.full() && !confirming()}>
          <AndroidButton onPress={() => setConfirming(true)}>
            {translate("Release this tablet…")}
          </AndroidButton>
        </Show>
      </div>
      <Show when={confirming()}>
        <div class="well stack">
          <p>
            <b>{translate("Release only when this tablet leaves the shop or is reused.")}</b>{" "}
            {translate(
              "It stops being locked to Korvu for good: anyone can then leave Korvu, change its settings or reset it. To lock it again it must be reset and set up with the QR code from HQ.",
            )}
          </p>
          <div class="cluster">
            <AndroidButton tone="danger" onPress={release}>
              {translate("Yes, release it…")}
            </AndroidButton>
            <Button onPress={() => setConfirming(false)}>{translate("Cancel")}</Button>
          </div>
        </div>
      </Show>
    </Section>
  );
}
