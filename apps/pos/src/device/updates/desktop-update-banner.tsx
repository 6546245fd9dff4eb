// Offers an update of the desktop app. Anywhere else it shows nothing.
import { type JSX, Show } from "solid-js";
import { translate } from "#core";
import { desktopBridge } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { createDesktopUpdate } from "./desktop-update.ts";

export function DesktopUpdateBanner(): JSX.Element {
  // Decided once, at setup: without the bridge the function returns before createDesktopUpdate, so
  // no poll or timer is started outside the desktop app.
  if (!desktopBridge()) return null;
  // It polls at once and registers an effect, so it must be called here, during setup, where Solid
  // can tie that effect to this component.
  const update = createDesktopUpdate();
  // Both buttons go while a restart is under way. A failed version with nothing waiting has
  // nothing to install, so Dismiss then stands alone.
  return (
    <Show when={update.shown()}>
      <FloatingBanner
        place="corner"
        name={update.headline()}
        tone={update.failure() ? "warn" : undefined}
        wide
      >
        <p class="whole-lines">
          {update.headline()}
          <small>{update.advice()}</small>
        </p>
        <Show when={!update.restarting()}>
          <Show when={update.waiting()}>
            <Button nextStep onPress={update.restartNow}>
              {update.failure() ? translate("Try again") : translate("Restart now")}
            </Button>
          </Show>
          <Button onPress={update.dismiss}>
            {update.failure() ? translate("Dismiss") : translate("Later")}
          </Button>
        </Show>
      </FloatingBanner>
    </Show>
  );
}
