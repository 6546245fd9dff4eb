// Counts down to a restart that head office asked for. Only a sale or other open work lets the staff cancel it.
import { type JSX, Match, Show, Switch } from "solid-js";
import { translate } from "#core";
import { inUse } from "#frame/interruptions/in-use.ts";
import { Button } from "#ui/button.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { LiveLine, NoteBanner } from "./head-office-banner.tsx";
import { createRestartCountdown, type RestartAsk } from "./restart-countdown.ts";

export function RemoteRestart(): JSX.Element {
  const restart = createRestartCountdown();
  // Called inside the markup, so the text follows the seconds. The update part brings its own
  // leading space: with 3.2.0 it reads "Korvu and updating to 3.2.0 in 10 s", without an update
  // "Korvu in 10 s".
  const announcement = ({ update }: RestartAsk) =>
    translate("Head office is restarting Korvu{x} in {max} s", {
      x: update ? translate(" and updating to {update}", { update }) : "",
      max: restart.secondsLeft(),
    });

  // The first match wins: a running countdown comes before the restarting notice, and the note,
  // such as why a restart was stopped, shows only when neither applies.
  return (
    <Switch fallback={<NoteBanner text={restart.note()} />}>
      <Match when={restart.ask()}>
        {(ask) => (
          <FloatingBanner place="bottom" tone="bad" role="alert">
            <LiveLine text={announcement(ask())} requester={ask()} />
            <Show when={inUse()}>
              <Button tone="danger" size="small" onPress={restart.cancelForWork}>
                {translate("Cancel")}
              </Button>
            </Show>
          </FloatingBanner>
        )}
      </Match>
      <Match when={restart.restarting()}>
        <NoteBanner text={translate("Restarting Korvu…")} />
      </Match>
    </Switch>
  );
}
