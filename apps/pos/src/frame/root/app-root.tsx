// The routes, and above them the overlays that any screen may need.
import { Navigate, Route, Router } from "@solidjs/router";
import { ErrorBoundary, For, Match, Switch } from "solid-js";
import { Toasts } from "#ui/toasts.tsx";
import { agentStore } from "../agent/agent-store.ts";
import { offeredScreen, offeredView } from "../offers.tsx";
import { isBoardPreview, isWebTill } from "../page/page.ts";
import { reportDrawingError } from "./error-reports.ts";
import { RemovedDeviceOverlay } from "./removed-device-overlay.tsx";
import { ScreenFrame } from "./screen-frame.tsx";

const TillScreen = offeredScreen("TillScreen");
const KitchenDisplay = offeredScreen("KitchenDisplay");
const MenuBoard = offeredScreen("MenuBoard");
const AddDevice = offeredScreen("AddDevice");

/** Later ones lie above earlier ones. */
const overlays = [
  Toasts,
  RemovedDeviceOverlay,
  offeredView("PairingOverlay"),
  offeredView("RemoteView"),
  offeredView("RemoteRestart"),
  offeredView("UpdateBanner"),
  offeredView("DesktopUpdateBanner"),
];

/**
 * On the web till the router's base takes off the prefix, so "/till/kds" meets the "/kds" route.
 * An unknown path goes to the root with its query kept: "/old?mock=1" becomes "/?mock=1". Each
 * overlay has an error boundary of its own, so one that fails leaves the screen and the other
 * overlays standing.
 */
export function AppRoot() {
  // The preview goes round the router, the overlays and `ScreenFrame`, so neither the gate nor the
  // check for a store applies to it.
  if (isBoardPreview) return <MenuBoard />;
  return (
    <>
      <Router base={isWebTill ? "/till" : undefined}>
        <Route path="/" component={ScreenFrame(ScreenOfRole)} />
        <Route path="/kds" component={ScreenFrame(KitchenDisplay)} />
        <Route path="/board" component={ScreenFrame(MenuBoard)} />
        <Route path="/pair" component={ScreenFrame(AddDevice)} />
        <Route path="*" component={() => <Navigate href={`/${location.search}`} />} />
      </Router>
      <For each={overlays}>
        {(Overlay) => (
          <ErrorBoundary fallback={dropOverlay}>
            <Overlay />
          </ErrorBoundary>
        )}
      </For>
    </>
  );
}

/**
 * The role is read while drawing, so the screen follows when it changes. A role that is neither
 * "board" nor "kds", or not known yet, gets the till.
 */
function ScreenOfRole() {
  return (
    <Switch fallback={<TillScreen />}>
      <Match when={agentStore.role === "board"}>
        <MenuBoard />
      </Match>
      <Match when={agentStore.role === "kds"}>
        <KitchenDisplay />
      </Match>
    </Switch>
  );
}

/** An overlay that fails must not take the till with it. */
function dropOverlay(failure: unknown): null {
  reportDrawingError(failure);
  // Nothing is drawn in its place and no retry is offered, so the overlay stays away until the
  // page loads again.
  return null;
}
