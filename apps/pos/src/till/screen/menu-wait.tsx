// Covers the till while the agent fetches its first menu, so that nothing is sold at sample prices by accident.
import { createSignal, type ParentProps, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { coverScreen, onLayer } from "#ui/layers.ts";
import { createTimer } from "#ui/timer.ts";

/**
 * Until these 30 seconds are up, the cover offers no way out. After them it explains the wait and
 * offers the button that dismisses it.
 */
const slowAfterMs = 30_000;

export function MenuWait() {
  const [slow, setSlow] = createSignal(false);
  // Once true it stays true for as long as this component is mounted, so a menu that goes pending
  // again does not bring the cover back.
  const [dismissed, setDismissed] = createSignal(false);
  // The time counts from the mounting of MenuWait, not from the moment the menu goes pending.
  createTimer().after(slowAfterMs, () => setSlow(true));

  return (
    <Show when={agentStore.status?.menu_pending && !dismissed()}>
      <Cover>
        <div class="paper stack stack-loose" role="status">
          <h1 class="title">{translate("Getting your menu…")}</h1>
          <Show when={slow()} fallback={<p>{translate("This takes a few seconds the first time.")}</p>}>
            <p>
              {translate(
                "This is taking longer than usual. The first start needs the internet: check this device is online.",
              )}
            </p>
            <Button onPress={() => setDismissed(true)}>{translate("Use the sample menu for now")}</Button>
          </Show>
        </div>
      </Cover>
    </Show>
  );
}

/**
 * A component of its own, because coverScreen must run only while Show draws its content. Called
 * in MenuWait, it would cover the screen with no menu pending.
 */
function Cover(props: ParentProps) {
  const cover = coverScreen({ layer: "menuWait" });
  return (
    <div ref={cover.ref} class="scrim menu-wait" style={onLayer(cover.layer())} tabIndex={-1}>
      {props.children}
    </div>
  );
}
