// The screen of a signage device: slides, the order-ready board, or one part of a video wall. Which of them
// is worked out anew every second, on the synced clock.
import { createMemo, createSignal, Match, Show, Switch } from "solid-js";
import { availabilityMap, type Catalog, currentDaypart, ownEntry, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { keepUnchanged } from "#frame/agent/keep-unchanged.ts";
import { keepMenu } from "#frame/agent/kept-menu.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { isBoardPreview, isWebTill } from "#frame/page/page.ts";
import { branding, useBranding } from "#frame/theme/branding.ts";
import { inkColour, isHexColour } from "#frame/theme/colour.ts";
import { brandThemeVars } from "#frame/theme/theme.ts";
import { startFetchingAhead } from "#ui/lazy.tsx";
import { createTimer } from "#ui/timer.ts";
import { OrderReadyBoard } from "../board/order-ready-board.tsx";
import { startClockSync, syncedMinute, syncedSecond } from "../signage/synced-clock.ts";
import { isUpToDate } from "../signage/up-to-date.ts";
import { createWindowSize } from "../signage/window-size.ts";
import type { WallContext } from "../wall/wall-cell.tsx";
import { WallScreen } from "../wall/wall-screen.tsx";
import styles from "./menu-board.module.css";
import { boardParameters } from "./parameters.ts";
import { firstPriceText } from "./prices.ts";
import { type Programme, programmeAt } from "./programme.ts";
import { boardScreenId } from "./screen-id.ts";
import { SlideBoard } from "./slide-board.tsx";
import { keepMediaCached, reportHealth } from "./upkeep.ts";

/**
 * How long a newly started screen shows its id, by which it can be found in the list of screens.
 */
const screenIdLabelMs = 60_000;

/**
 * The programme is the source of what is shown, and the memos below narrow it down. A wall comes
 * before the pickup board, and the slides are what remains when there is neither.
 */
export function MenuBoard() {
  const { theme, pickup: pickupAsked } = boardParameters;
  startFetchingAhead("board");
  useBranding("board", () => theme);
  startClockSync(isBoardPreview);
  if (!isBoardPreview && !isWebTill) keepMenu();
  keepMediaCached();

  const screenId = createMemo(boardScreenId);
  // Reading the synced second makes this run again each second. The former programme is handed in
  // so that an equal one can be kept: Solid tells dependents only of a value that is not
  // identical, and the board would otherwise be disturbed every second.
  const programme = createMemo<Programme>((before) => {
    const { catalog, status } = agentStore;
    const device = { name: homeTill(), store: status?.store, screenId: screenId(), pickup: pickupAsked };
    return keepUnchanged(before, programmeAt(catalog, device, syncedSecond()));
  });
  const plan = createMemo(() => programme().plan);
  // A pickup board asked for in the address keeps a wall off this screen.
  const wall = createMemo(() => (pickupAsked ? undefined : programme().wall));
  // Empty while a wall shows, so that at most one of the two is set and colours and labels can go
  // by either.
  const pickup = createMemo(() => (wall() ? undefined : programme().pickup));
  // Set by the wall screen as its scenes change, and read only for the health report.
  const [scene, setScene] = createSignal<string>();
  // Handed over as a function, so that a report can read the values of its own moment and not
  // those of the start.
  reportHealth(() => ({ screen: screenId(), wall: programme().wall?.wall.id, scene: scene() }));

  // Until a catalog has come, an empty one stands in for it.
  const daypart = createMemo(() => currentDaypart(agentStore.catalog ?? {}, syncedSecond()));
  const availability = createMemo(() => {
    const { catalog, state } = agentStore;
    return catalog ? availabilityMap(catalog, state?.unavailable ?? []) : {};
  });
  // Only an explicit false means sold out. A dish without an entry, or any dish before the catalog
  // is there, counts as available.
  const available = (sku: string) => ownEntry(availability(), sku)?.available !== false;
  // An empty colour from head office also gives way to the branding's, which ?? would not do.
  const brandColour = () => agentStore.catalog?.hq?.brand_color || branding()?.primary;

  const windowSize = createWindowSize();
  // A square window counts as lying.
  const upright = () => windowSize().h > windowSize().w;
  // A television that hangs on its side still reports a wide window.
  const turned = createMemo(() => !wall() && plan()?.orientation === (upright() ? "landscape" : "portrait"));
  // Turning swaps the sides. A window of 1920 by 1080 whose plan says "portrait" is not upright
  // but turned, so the board is laid out as portrait. If the plan agrees with the window or says
  // nothing, the window decides.
  const portrait = createMemo(() => upright() !== turned());

  // A preview starts with false and so never shows the id.
  const [justStarted, setJustStarted] = createSignal(!isBoardPreview);
  createTimer().after(screenIdLabelMs, () => setJustStarted(false));

  function brandedColours() {
    const primary = brandColour();
    // The pickup board gets the colour as a property of its own instead. Anything but a hex colour
    // is refused here, before the theme and ink colours are worked out from it.
    if (pickup() || !isHexColour(primary)) return undefined;
    // The chosen colour is spread last, to replace the branding's own primary.
    const colours = brandThemeVars({ ...branding(), primary }, theme);
    return { ...colours, "--wall": primary, "--wall-ink": inkColour(primary) };
  }

  // Without a catalog there is no context, and the wall waits for one. The daypart is read here,
  // so a new one makes a new context, while availability goes along as a function and is looked up
  // when a cell asks.
  const wallContext = createMemo((): WallContext | undefined => {
    const { catalog } = agentStore;
    return catalog ? contextOf(catalog, daypart(), available) : undefined;
  });

  return (
    <main
      class={`screen ${styles.screen} ${portrait() ? "portrait" : ""}`}
      style={brandedColours()}
      data-turned={turned() ? "" : undefined}
      data-theme={theme}
    >
      <Switch
        fallback={
          <SlideBoard
            plan={plan()}
            daypart={daypart()}
            portrait={portrait()}
            brandColour={brandColour()}
            available={available}
          />
        }
      >
        <Match when={wall()}>
          {(hung) => (
            <Show when={wallContext()}>
              {(ctx) => <WallScreen {...hung()} screen={screenId()} onScene={setScene} ctx={ctx()} />}
            </Show>
          )}
        </Match>
        <Match when={pickup()}>{(opts) => <OrderReadyBoard opts={opts()} brand={brandColour()} />}</Match>
      </Switch>
      <Show when={wall() && !isUpToDate() && !isBoardPreview}>
        <i
          class={`dot warn ${styles.offline}`}
          role="img"
          title={translate("Showing the last content received")}
        />
      </Show>
      <Show when={justStarted() && screenId() && !programme().placed && !pickup()}>
        <p class={styles.screenId}>
          {translate("Screen")} <b>{screenId()}</b>
          {translate(": place it in HQ → Menu boards → Screens")}
        </p>
      </Show>
    </main>
  );
}

/**
 * Gathers what a wall's cells need of the menu, so that they need not read the store themselves.
 */
function contextOf(
  catalog: Catalog,
  daypart: string | undefined,
  available: (sku: string) => boolean,
): WallContext {
  return {
    catalog,
    tz: catalog.hq?.timezone,
    daypart,
    available,
    // The minute is read when a price is asked for, not when the context is made, so a price list
    // that starts or ends takes effect without a new context.
    price: (product) => firstPriceText(catalog, product, syncedMinute()),
    logo: branding()?.logo,
    brand: catalog.brand,
  };
}
