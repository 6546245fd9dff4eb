// For a browser that is set up for one store and was opened with a link for another. Once head office has refused the
// device, its sales never sync, and the new link is the only way on.
import { Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { ErrorLine } from "#ui/fields.tsx";
import { withoutSetup } from "../client/address.ts";
import type { WebTillRegistration } from "../client/registration.ts";
import { createUnsynced } from "../client/unsynced.ts";
import { browserPage } from "../client/web-till-client.ts";
import { ForgetButton } from "../forget-button.tsx";
import styles from "./gate.module.css";

/**
 * Takes the set-up out of the address first, or the reload would meet the same link again.
 * Replacing the address does not load the page by itself, hence the second step.
 */
function keepStore(): void {
  browserPage.replaceAddress(withoutSetup(browserPage.address()));
  browserPage.reload();
}

export function SwitchStorePrompt(props: { registration: WebTillRegistration; target: string }) {
  const unsynced = createUnsynced(props.registration.device);
  // The number of events given up by switching, or something falsy. Refused with 3 unsent gives 3:
  // the warning shows, and the button below is told to wait for 0, so it can be pressed. With 3
  // unsent and no refusal this is false, and the button waits for all 3. While nothing is known,
  // the button gets undefined and stays disabled.
  const lost = () => unsynced()?.refused && unsynced()?.count;
  // Read through a function so that the text follows the registration.
  const current = () => props.registration.store.name;
  return (
    <main class={`centred ${styles.page}`}>
      <div class={`paper stack ${styles.card}`}>
        <h1 class="figure">{translate("Switch store?")}</h1>
        <p>
          {translate("This screen is set up for")} <b dir="auto">{current()}</b>
          {translate(". The link you opened is for another store (")}
          <b dir="auto">{props.target}</b>).
        </p>
        <p class="muted">
          {translate(
            "Switching removes this screen's set-up here. Sales already sent to head office are kept; anything not yet synced on this screen is lost.",
          )}
        </p>
        <Show when={lost()}>
          {(x) => <ErrorLine text={translate("Sales not yet synced ({x}) would be lost.", { x: x() })} />}
        </Show>
        <ForgetButton
          nextStep
          label={translate("Switch to the other store")}
          waitsFor={lost() ? 0 : unsynced()?.count}
        />
        <Button onPress={keepStore}>{translate("Keep {current}", { current: current() })}</Button>
      </div>
    </main>
  );
}
