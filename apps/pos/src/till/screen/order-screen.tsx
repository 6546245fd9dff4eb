// The selling screen, for as long as a trading day is open: the top bar, the menu or the floor, the order,
// and the one open sheet.

import { Show } from "solid-js";
import { translate } from "#core";
import { openQuestion } from "#frame/commands/ask-manager.ts";
import { isCovered } from "#ui/layers.ts";
import { lazyView } from "#ui/lazy.tsx";
import { onScannerInput } from "#ui/scan/scanner-input.ts";
import { CustomerDisplayFeed } from "../../kitchen/index.ts";
import { type Operator, SignInGate, signInPending } from "../../staff/index.ts";
import { orderMode } from "../entry/order-entry.ts";
import { createMenuPlace, Menu } from "../menu/menu.tsx";
import { createScans } from "../menu/scans.ts";
import { OrderPanel } from "../panel/order-panel.tsx";
import { SheetRouter } from "../sheets/sheet-router.tsx";
import { Banners, needsClockIn } from "./banners.tsx";
import { signOutWhenIdle } from "./idle-sign-out.ts";
import { createLeftWork } from "./left-work.ts";
import { MenuWait } from "./menu-wait.tsx";
import { OpeningFloat } from "./opening-float.tsx";
import { OrderBar } from "./order-bar.tsx";
import { createTillControls, type TillControls } from "./till-controls.ts";
import { TopBar } from "./top-bar.tsx";

const CameraScanner = lazyView(async () => (await import("#ui/scan/camera-scanner.tsx")).CameraScanner);
const FloorOrTabs = lazyView(async () => (await import("../floor/floor-or-tabs.tsx")).FloorOrTabs);

export function OrderScreen() {
  const till = createTillControls();
  const place = createMenuPlace();
  const scans = createScans(till);
  const paying = () => till.sheet()?.k === "pay";
  const sheetOpen = () => till.sheet() !== null || openQuestion() !== undefined;
  onScannerInput(scans.scan, () => !sheetOpen() && !signInPending() && !isCovered(), { leaveTyping: true });
  signOutWhenIdle();

  return (
    <div class="till-grid" classList={{ "order-open": till.panelOpen() }}>
      <TopBar till={till} onScan={scans.openCamera} />
      <Gate till={till} />
      <OpeningFloat paused={sheetOpen() || signInPending()} sheets={till} />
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
      <SheetRouter till={till} />
      <CustomerDisplayFeed paying={paying()} />
    </div>
  );
}

function Gate(props: { till: TillControls }) {
  const { till } = props;
  const leftWork = createLeftWork(till);
  function openClock(person?: Operator): void {
    leftWork.discard();
    till.open({ k: "clock", person });
  }
  return (
    <SignInGate
      onClock={openClock}
      // The time clock would take the place of the work that they have come back to.
      needsClockIn={(person) => person.id !== leftWork.owner()?.id && needsClockIn(person)}
      paused={openQuestion() !== undefined || (till.sheet() !== null && !leftWork.owner())}
      workLeftBy={leftWork.owner()?.name}
    />
  );
}

function Floor(props: { till: TillControls }) {
  const { hideFloor, open } = props.till;
  function pay(): void {
    hideFloor();
    open({ k: "pay" });
  }
  return <FloorOrTabs kind={orderMode() === "bar" ? "bar" : "table"} onPicked={hideFloor} onPay={pay} />;
}
