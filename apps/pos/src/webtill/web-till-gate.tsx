// Stands before every screen of the web till: set-up, the question about another store, and on a till the PIN.
// The agent runs behind it from the moment that there is a registration.
import { Match, type ParentProps, Switch } from "solid-js";
import { translate } from "#core";
import { startFetchingAhead } from "#ui/lazy.tsx";
import { listenToWindow } from "#ui/listen.ts";
import { isTrainingActive } from "../staff/index.ts";
import { openElsewhere } from "./agent/only-tab.ts";
import { switchTarget } from "./client/address.ts";
import type { WebTillRegistration } from "./client/registration.ts";
import { browserPage, webTillClient } from "./client/web-till-client.ts";
import { joinApp } from "./gate/join-app.ts";
import { StaffPinScreen } from "./gate/staff-pin-screen.tsx";
import { SwitchStorePrompt } from "./gate/switch-store-prompt.tsx";
import { WebTillSetup } from "./gate/web-till-setup.tsx";

joinApp();

export function WebTillGate(props: ParentProps) {
  const { registration } = webTillClient;
  // A set-up link opened in this very tab differs only in its fragment, so the browser loads nothing by itself.
  listenToWindow("hashchange", () => webTillClient.setupToken() && browserPage.reload());
  return (
    <Switch fallback={<WebTillSetup />}>
      <Match when={registration() === undefined}>
        <main class="page-notice">
          <h1>{translate("Korvu")}</h1>
          <p class="muted">{translate("Starting…")}</p>
        </main>
      </Match>
      <Match when={registration()}>
        {(known) => <Registered registration={known()}>{props.children}</Registered>}
      </Match>
    </Switch>
  );
}

function Registered(props: ParentProps<{ registration: WebTillRegistration }>) {
  const target = () => switchTarget(browserPage.address(), props.registration.store.id);
  const needsPin = () => props.registration.role === "till" && !webTillClient.staff() && !isTrainingActive();
  // The network may be gone by the time somebody signs in.
  startFetchingAhead(props.registration.role);

  return (
    <Switch fallback={props.children}>
      <Match when={target()}>
        {(other) => <SwitchStorePrompt registration={props.registration} target={other()} />}
      </Match>
      <Match when={openElsewhere() && !isTrainingActive()}>
        <main class="page-notice">
          <h1>{translate("Korvu")}</h1>
          <p role="status">
            {translate(
              "This screen is already open in another tab or window. Go on there, or close it to go on here.",
            )}
          </p>
        </main>
      </Match>
      <Match when={needsPin()}>
        <StaffPinScreen registration={props.registration} />
      </Match>
    </Switch>
  );
}
