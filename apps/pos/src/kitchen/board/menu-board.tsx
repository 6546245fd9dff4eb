// The screen of a signage device. Of all that signage can play, this app has the order-ready board.
import { createMemo, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { isBoardPreview, urlParams } from "#frame/page/page.ts";
import { branding, useBranding } from "#frame/theme/branding.ts";
import { now } from "#ui/clock.ts";
import { mediaQuery } from "#ui/viewport.ts";
import { OrderReadyBoard } from "./order-ready-board.tsx";
import { type PickupMode, pickupMode, type SignageDevice } from "./pickup-mode.ts";
import "./menu-board.css";

/**
 * Read once as the module loads; anything but "light" means dark.
 */
const theme = urlParams.get("theme") === "light" ? "light" : "dark";
const wideWindow = mediaQuery("(min-aspect-ratio: 1/1)");

/**
 * A screen named in the address wins, and an empty one counts as none. Otherwise the device's own
 * name serves, but only for a real board: a preview or another role has no screen.
 */
function thisDevice(): SignageDevice {
  const { device, role, status } = agentStore;
  return {
    name: device,
    store: status?.store,
    screen: urlParams.get("screen") || (role === "board" && !isBoardPreview ? device : undefined),
    pickup: urlParams.get("pickup") === "1",
  };
}

/**
 * `turned` is true when the wanted orientation differs from the window's. A wide window with a
 * portrait mode gets both `turned` and `portrait`; a narrow one with a portrait mode gets
 * `portrait` alone. Without a mode nothing is turned and `portrait` follows the window. The mode
 * depends on the clock, so it is worked out again as time passes, and since `Show` is not keyed, a
 * changed mode updates the board in place instead of building a new one.
 */
export function MenuBoard() {
  useBranding("board", () => theme);
  const mode = createMemo<PickupMode | undefined>((shown) =>
    keepUnchanged(shown, pickupMode(agentStore.catalog, thisDevice(), now())),
  );
  // A television that hangs on its side still reports a wide window.
  const turned = () => mode()?.orientation === (wideWindow() ? "portrait" : "landscape");
  // Serves as the board's accent only if the board's settings have no valid one.
  const brandColour = () => agentStore.catalog?.hq?.brand_color || branding()?.primary;

  return (
    <main
      class="screen menu-board"
      classList={{ turned: turned(), portrait: wideWindow() === turned() }}
      data-theme={theme}
    >
      <Show when={mode()} fallback={<NoMenu />}>
        {(pickup) => <OrderReadyBoard opts={pickup().settings} brand={brandColour()} />}
      </Show>
    </main>
  );
}

/**
 * Shown while there is no mode, which is also the case before the catalogue arrives.
 */
function NoMenu() {
  return (
    <div class="page-notice">
      <p>
        {agentStore.catalog ? translate("Menu boards are not part of this app.") : translate("Loading menu…")}
      </p>
    </div>
  );
}
