// The selling screen, for as long as a trading day is open: the top bar, the menu or the floor, and the order.
import { Show } from "solid-js";
import { translate } from "#core";
import { openQuestion } from "#frame/commands/ask-manager.ts";
import { isCovered } from "#ui/layers.ts";
import { lazyView } from "#ui/lazy.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { signInPending } from "../../staff/index.ts";
import { orderMode } from "../entry/order-entry.ts";
import { createMenuPlace, Menu } from "../menu/menu.tsx";
import { createScans } from "../menu/scans.ts";
import { OrderPanel } from "../panel/order-panel.tsx";
import { Banners } from "./banners.tsx";
import { MenuWait } from "./menu-wait.tsx";
import { OrderBar } from "./order-bar.tsx";
import type { TillControls } from "./till-controls.ts";
import { TopBar } from "./top-bar.tsx";

/**
 * The dynamic import keeps the camera scanner's code from loading along with this module. The
 * function picks the named export that lazyView is to draw.
 */
const CameraScanner = lazyView(async () => (await import("#ui/scan/camera-scanner.tsx")).CameraScanner);
const FloorOrTabs = lazyView(async () => (await import("../floor/floor-or-tabs.tsx")).FloorOrTabs);

export function OrderScreen(props: { till: TillControls }) {
  // Taking `till` out of the props is fine here, as StoreDay passes the same object for its whole
  // life. What changes is read through its accessors.
  const { till } = props;
  // Held here and not in Menu, which is unmounted whenever the floor takes its place and would
  // lose it.
  const place = createMenuPlace();
  const scans = createScans(till);
  const sheetOpen = () => till.sheet() !== null || openQuestion() !== undefined;
  // The scanner and the camera share `scans.scan`, so a code is handled alike from either. The
  // condition is a function, to be judged anew with the state of the moment: a scan must not add
  // to the order behind a sheet, a manager's question, the sign-in gate or a cover.
  onScannerInput(scans.scan, () => !sheetOpen() && !signInPending() && !isCovered(), { leaveTyping: true });

  return (
    <div class="till-grid" classList={{ "order-open": till.panelOpen() }}>
      <TopBar till={till} onScan={scans.openCamera} />
      <MenuWait />
      <main class="till-main">
        <Banners sheets={till} />
        <Show when={till.floorShown()} fallback={<Menu place={place} sheets={till} />}>
          <Floor till={till} />
        </Show>
      </main>
      <Show when={scans.cameraOpen()}>
        <CameraScanner
          hint={translate("Point the camera at the item's barcode")}
          status={scans.status()}
          onScan={scans.scan}
          onClose={scans.closeCamera}
        />
      </Show>
      <OrderBar onOpen={() => till.setPanelOpen(true)} />
      <OrderPanel sheets={till} open={till.panelOpen()} onClose={() => till.setPanelOpen(false)} />
    </div>
  );
}

function Floor(props: { till: TillControls }) {
  const { hideFloor, open } = props.till;
  // The floor goes first, so the menu stands behind the pay sheet. Once the order is done and no
  // longer current, createTillControls brings the floor back.
  function pay(): void {
    hideFloor();
    open({ k: "pay" });
  }
  // Floor is drawn only in a tab mode, so whatever is not "bar" is taken as tables.
  return <FloorOrTabs kind={orderMode() === "bar" ? "bar" : "table"} onPicked={hideFloor} onPay={pay} />;
}
