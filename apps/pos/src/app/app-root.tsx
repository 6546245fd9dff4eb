// The routes, and above them the overlays that any screen may need.
import { Navigate, Route, Router } from "@solidjs/router";
import { ErrorBoundary, For, Match, Switch } from "solid-js";
import { agentStore } from "#frame/agent/agent-store.ts";
import { reportDrawingError } from "#frame/agent/error-reports.ts";
import { ApprovalHost } from "#frame/commands/approval-host.tsx";
import { isBoardPreview, isWebTill } from "#frame/page/page.ts";
import { LoadFailure } from "#ui/lazy.tsx";
import { Toasts } from "#ui/toasts.tsx";
import {
  DesktopUpdateBanner,
  PairingOverlay,
  PairScreen,
  RemoteRestart,
  RemoteView,
  UpdateBanner,
} from "../device/index.ts";
import { KitchenDisplay, MenuBoard } from "../kitchen/index.ts";
import { ApproveMethods } from "../staff/index.ts";
import { TillScreen } from "../till/index.ts";
import { RemovedDeviceOverlay } from "./removed-device-overlay.tsx";
import { retryAtNextUpdate } from "./retry-at-next-update.ts";
import { ScreenFrame } from "./screen-frame.tsx";

/** Within one layer, later ones lie above earlier ones. */
const overlays = [
  () => <ApprovalHost methods={ApproveMethods} />,
  Toasts,
  RemovedDeviceOverlay,
  PairingOverlay,
  RemoteView,
  RemoteRestart,
  UpdateBanner,
  DesktopUpdateBanner,
];

/**
 * A board preview is the menu board alone, without router, frame or overlays. Otherwise the
 * overlays stand beside the router, so a change of route leaves them in place, and an error
 * boundary round each one keeps its failure from the screen and from the other overlays. An
 * unknown path goes to the root with its query kept: /old?x=1 becomes /?x=1.
 */
export function AppRoot() {
  if (isBoardPreview) return <MenuBoard />;
  return (
    <>
      <Router base={isWebTill ? "/till" : undefined}>
        <Route path="/" component={ScreenFrame(ScreenOfRole)} />
        <Route path="/kds" component={ScreenFrame(KitchenDisplay)} />
        <Route path="/board" component={ScreenFrame(MenuBoard)} />
        <Route path="/pair" component={ScreenFrame(PairScreen)} />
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
 * The role is read from the store while drawing, so a device that is given another role changes
 * screen without a change of path. A role that is neither "board" nor "kds", or not known yet,
 * gets the till screen.
 */
function ScreenOfRole() {
  return (
    <Switch fallback={<TillScreen />}>
      <Match when={agentStore.homeRole === "board"}>
        <MenuBoard />
      </Match>
      <Match when={agentStore.homeRole === "kds"}>
        <KitchenDisplay />
      </Match>
    </Switch>
  );
}

/** An overlay that fails must not take the till with it. */
function dropOverlay(failure: unknown, retry: () => void): null {
  reportDrawingError(failure);
  // A failed load is not tried again here, so that overlay stays away until the page is loaded
  // anew. Other failures get a retry at the agent's next news.
  if (!(failure instanceof LoadFailure)) retryAtNextUpdate(retry);
  return null;
}
