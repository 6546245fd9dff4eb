// The customer display's part of a till's device menu.
import { Show } from "solid-js";
import { translate } from "#core";
import { customerDisplayMode } from "#frame/page/customer-display-mode.ts";
import { Button } from "#ui/button.tsx";
import {
  customerDisplayNote,
  customerDisplayOn,
  reopenCustomerDisplay,
  switchCustomerDisplay,
} from "./switch.ts";

/**
 * A function, so that `translate` runs when the section is drawn and not when the module loads.
 * The keys are the modes that `customerDisplayMode` gives, so a further mode needs its own text
 * here.
 */
const descriptions = () => ({
  desktop: translate(
    "A second screen facing the customer shows what is rung up, the total, what they paid and their change. It opens full screen on the second monitor.",
  ),
  browser: translate(
    "Opens a window that shows the customer what is rung up, the total, what they paid and their change. Drag it to the screen facing the customer and press F11 for full screen.",
  ),
});

export function CustomerDisplaySection() {
  // Read once, since a Solid component's body runs a single time: a later change of mode would not
  // redraw the section. The on state and the note are read inside the markup instead, and so stay
  // live.
  const mode = customerDisplayMode();
  // Without a mode `switchCustomerDisplay` returns at once, so a button here would do nothing.
  if (!mode) return null;
  return (
    <section class="stack">
      <div class="spread">
        <h3>{translate("Customer display")}</h3>
        <span class="badge" classList={{ ok: customerDisplayOn() }}>
          {customerDisplayOn() ? translate("On") : translate("Off")}
        </span>
      </div>
      <p class="muted">{descriptions()[mode]}</p>
      <Show when={customerDisplayNote()}>
        <p class="well" role="status">
          {customerDisplayNote()}
        </p>
      </Show>
      <div class="cluster">
        <Button nextStep={!customerDisplayOn()} onPress={() => switchCustomerDisplay(!customerDisplayOn())}>
          {customerDisplayOn() ? translate("Switch off") : translate("Switch on")}
        </Button>
        <Show when={customerDisplayOn()}>
          <Button onPress={reopenCustomerDisplay}>{translate("Open again")}</Button>
        </Show>
      </div>
    </section>
  );
}
