// The device menu's ways to keep staff inside the app on Android. Switching one on needs nobody; switching it
// off needs a manager.
import { Show } from "solid-js";
import { translate } from "#core";
import type { DeviceInfo } from "#native/plugins.ts";
import type { ApprovalStep, MenuApprovals } from "../menu/menu-state.ts";
import { Section } from "../menu/section.tsx";
import { chooseHomeApp, makeHomeApp, pinApp, stopHomeApp, unpinApp } from "./android-actions.ts";
import { AndroidButton } from "./android-button.tsx";
import { androidDeviceInfo, androidNote, runAndroidAction, watchAndroidDevice } from "./android-device.ts";
import { LockedTabletSection } from "./locked-tablet-section.tsx";

interface SwitchProps {
  info: DeviceInfo;
  /**
   * Takes the question to show and the step to run once it is approved.
   */
  askPin: ApprovalStep;
}

/**
 * Somebody may answer in Android's own dialogs or settings, so the sections catch up about this
 * long afterwards.
 */
const lookEveryMs = 1500;

/**
 * Looks at the device for as long as this is on the page, and draws nothing until the device info
 * has a homeApp value, be it true or false. The condition ends in the info itself, so that the
 * children receive the info and not a mere true. A tablet with a kiosk owner gets its own section
 * in place of the two switches, and the note of the last action stands below either.
 */
export function KeepInApp(props: MenuApprovals) {
  watchAndroidDevice(lookEveryMs);
  return (
    <Show when={androidDeviceInfo()?.homeApp !== undefined && androidDeviceInfo()}>
      {(info) => (
        <div class="stack stack-loose">
          <Show when={!info().kiosk?.owner} fallback={<LockedTabletSection {...props} />}>
            <HomeAppSection info={info()} askPin={props.askPin} />
            <PinningSection info={info()} askPin={props.askPin} />
          </Show>
          <Show when={androidNote()}>
            <p class="well" role="status">
              {androidNote()}
            </p>
          </Show>
        </div>
      )}
    </Show>
  );
}

/**
 * homeApp says the app is on offer as Home, defaultHome that Android has chosen it. On offer but
 * not chosen gives "On · not chosen yet". Not on offer gives "Off", even while Android still lists
 * the app.
 */
function homeTag({ homeApp, defaultHome }: DeviceInfo): string {
  if (!homeApp) return translate("Off");
  return defaultHome ? translate("On") : translate("On · not chosen yet");
}

/**
 * The two flags decide the buttons. Neither set: "Switch on". On offer but not chosen: "Choose"
 * and "Switch off". Both set: "Switch off" alone. Chosen but no longer on offer: "Switch on" and
 * "Choose Home app", the second being the way to hand Home to another app.
 */
function HomeAppSection(props: SwitchProps) {
  // A function rather than a value, as are the others below: props.info is replaced when the
  // device changes, and a value read once here would keep showing the first state.
  const offered = () => props.info.homeApp;
  const chosen = () => props.info.defaultHome;
  // Shared by two buttons with different labels. chooseHomeApp works out from the answer which of
  // the two cases it was.
  const choose = () => runAndroidAction(chooseHomeApp);
  // The action is handed over as a step and does not start here. Calling it directly would switch
  // off without a manager.
  const switchOff = () =>
    props.askPin(
      translate("Switching off lets staff leave Korvu with the Home button. A manager must approve."),
      () => runAndroidAction(stopHomeApp),
    );

  return (
    <Section
      heading={translate("Use Korvu as the Home app")}
      tag={homeTag(props.info)}
      good={offered() && chosen()}
    >
      <p class="muted">
        {translate(
          "The Home button, and switching the device on, open Korvu instead of Android's home screen. When you switch it on, Android asks which Home app to use: pick Korvu.",
        )}
      </p>
      <div class="cluster">
        <Show when={!offered()}>
          <AndroidButton nextStep onPress={() => runAndroidAction(makeHomeApp)}>
            {translate("Switch on")}
          </AndroidButton>
        </Show>
        <Show when={offered() && !chosen()}>
          <AndroidButton nextStep onPress={choose}>
            {translate("Choose Korvu as Home…")}
          </AndroidButton>
        </Show>
        <Show when={!offered() && chosen()}>
          <AndroidButton onPress={choose}>{translate("Choose Home app…")}</AndroidButton>
        </Show>
        <Show when={offered()}>
          <AndroidButton onPress={switchOff}>{translate("Switch off…")}</AndroidButton>
        </Show>
      </div>
    </Section>
  );
}

/**
 * Checked from the strongest state down. A lock by device management wins whatever the pin fields
 * say, and being pinned now wins over the setting.
 */
function pinningTag({ lockState, pinned, pin }: DeviceInfo): string {
  if (lockState === "locked") return translate("Locked by device management");
  if (pinned) return translate("Pinned");
  // pin is the setting, pinned is what holds at the moment, so the two can differ after somebody
  // unpins.
  return pin ? translate("On · not pinned now") : translate("Off");
}

/**
 * Meant for a device that should be pinned and is not; PinningSection shows it in that case alone.
 * An open question comes before an earlier refusal, since it can still be answered.
 */
function whyNotPinned({ pinAsking, pinDeclined }: DeviceInfo): string {
  if (pinAsking) return translate('Waiting for an answer to Android\'s "Pin this app?".');
  return pinDeclined
    ? translate(
        "Android's \"Pin this app?\" was declined, so Korvu isn't pinned. Korvu asks again the next time it opens, or tap Pin now.",
      )
    : translate("Korvu was unpinned. It asks to pin again the next time it opens, or tap Pin now.");
}

/**
 * Keeps the wish (pin) apart from the fact (pinned). With pin true and pinned false on an
 * unmanaged device, the tag says "On · not pinned now", the reason is shown, and the buttons are
 * "Pin now" and "Switch off". Once pinned, "Switch off" is left alone.
 */
function PinningSection(props: SwitchProps) {
  // Under device management "Switch on" is hidden and the section is not marked good, as the lock
  // is not this switch's doing.
  const managed = () => props.info.lockState === "locked";
  // Switched on, but not holding at the moment.
  const slipped = () => props.info.pin && !props.info.pinned;
  // Behind both "Switch on" and "Pin now". Neither asks for a manager, since pinning takes nothing
  // away from the protection.
  const pin = () => runAndroidAction(pinApp);
  // As with the Home app, unpinning is left to askPin to start after approval.
  const switchOff = () =>
    props.askPin(
      translate("Switching off unpins Korvu, so staff can leave it. A manager must approve."),
      () => runAndroidAction(unpinApp),
    );

  return (
    <Section
      heading={translate("Pin Korvu on screen")}
      tag={pinningTag(props.info)}
      good={props.info.pinned && !managed()}
    >
      <p class="muted">
        {translate(
          'Android keeps Korvu on screen: Home, Overview and notifications don\'t work while it is pinned. Android asks "Pin this app?" when you switch it on and again after each restart or update: tap Pin (or Got it).',
        )}
      </p>
      <Show when={slipped()}>
        <b>{whyNotPinned(props.info)}</b>
      </Show>
      <p class="aside">
        {translate(
          "Android still lets someone unpin: hold Back and Overview together (or the gesture the device shows when it pins). To make unpinning ask for the device's own PIN, pattern or password, turn on Settings → Security → App pinning → Ask for PIN before unpinning (names vary by device); Korvu can't switch that on itself. Locking a device so nothing can leave Korvu needs device management.",
        )}
      </p>
      <div class="cluster">
        <Show when={!props.info.pin && !managed()}>
          <AndroidButton nextStep onPress={pin}>
            {translate("Switch on")}
          </AndroidButton>
        </Show>
        <Show when={slipped()}>
          <AndroidButton nextStep onPress={pin}>
            {translate("Pin now")}
          </AndroidButton>
        </Show>
        <Show when={props.info.pin}>
          <AndroidButton onPress={switchOff}>{translate("Switch off…")}</AndroidButton>
        </Show>
      </div>
    </Section>
  );
}
