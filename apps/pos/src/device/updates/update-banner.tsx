// Offers an update of the Android app. Anywhere else it shows nothing.
import { type JSX, Match, Show, Switch } from "solid-js";
import { translate } from "#core";
import { nativePlugin } from "#native/bridge.ts";
import { Button } from "#ui/button.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { createAppUpdate } from "./app-update.ts";

export function UpdateBanner(): JSX.Element {
  const updatePlugin = nativePlugin("KorvuUpdate");
  // Without the plugin it returns before createAppUpdate is called, so nothing is set up for an
  // update on other platforms.
  if (!updatePlugin) return null;
  const update = createAppUpdate(updatePlugin);
  // The order of the matches decides the buttons. A downloaded update is tested first and offers
  // the restart without a Later. Otherwise Update now and Later show, except during the download,
  // when neither match holds and the headline stands without buttons, as in "Update available
  // (2.0) · 40%".
  return (
    <Show when={update.shown()}>
      <FloatingBanner place="corner" name={update.headline()} wide>
        <p class="whole-lines">
          {update.headline()}
          <Show when={update.message()}>
            <small>{update.message()}</small>
          </Show>
        </p>
        <Switch>
          <Match when={update.downloaded()}>
            <Button nextStep onPress={update.restart}>
              {translate("Restart to update")}
            </Button>
          </Match>
          <Match when={!update.downloading()}>
            <Button nextStep onPress={update.updateNow}>
              {translate("Update now")}
            </Button>
            <Button onPress={update.later}>{translate("Later")}</Button>
          </Match>
        </Switch>
      </FloatingBanner>
    </Show>
  );
}
