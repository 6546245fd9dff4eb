// The top of the order screen: the order modes, a strip of notices and actions, who is signed in, and the time.
// What the strip has no room for folds away behind "More", so its actions stand in the order of their use.
// Training finds "Orders" and "Stock & cash" by their labels.
import { type JSX, Show } from "solid-js";
import { catalogIndex, hasMealPlan, hasResidents, translate } from "#core";
import { agentStore, requireCatalog } from "#frame/agent/agent-store.ts";
import { isWebTill } from "#frame/page/page.ts";
import { branding } from "#frame/theme/branding.ts";
import { Button, type ButtonProps } from "#ui/button.tsx";
import { hhmm, now } from "#ui/clock.ts";
import { dragScroll } from "#ui/drag-scroll.ts";
import { createFold, FoldButton } from "#ui/fold.tsx";
import { Tabs } from "#ui/tabs.tsx";
import {
  currentOperator,
  OperatorButton,
  setOperator,
  staffConfigured,
  TrainingButton,
  tillPermission,
} from "../../staff/index.ts";
import { WebTillMore } from "../../webtill/index.ts";
import { shownCustomer } from "../customer/shown-customer.ts";
import { enabledOrderModes, orderAccount, orderMode } from "../entry/order-entry.ts";
import { isPhoneMode, isTabMode } from "../entry/order-modes.ts";
import { noSale, openStockAndCash } from "../sheets/guarded-actions.ts";
import type { TillControls } from "./till-controls.ts";
import { TopBarNotices } from "./top-bar-notices.tsx";
import "./top-bar.css";

/**
 * Also the props of `SellingActions`, which is handed both members unchanged.
 */
interface TopBarProps {
  till: TillControls;
  onScan: () => void;
}

/**
 * One fold is shared: the strip gives it its element, `FoldButton` works it, and on a web till
 * `WebTillMore` reads what is folded. The modes, the operator and the clock stand outside the
 * strip, so they do not fold away. A new action belongs inside the strip, placed by how often it
 * is used.
 */
export function TopBar(props: TopBarProps) {
  const fold = createFold();
  return (
    <header class="topbar">
      <Show when={branding()?.logo}>
        {(logo) => <img class="topbar-logo" src={logo()} alt={branding()?.name ?? ""} />}
      </Show>
      <div class="topbar-modes" ref={dragScroll}>
        <Tabs
          kind="acts"
          label={translate("Order mode")}
          options={enabledOrderModes().map(({ id, label }) => ({ value: id, label }))}
          value={orderMode()}
          onChange={props.till.switchMode}
        />
      </div>
      <div class="topbar-strip" ref={fold.ref}>
        <ModeActions till={props.till} />
        <SellingActions till={props.till} onScan={props.onScan} />
        <StoreActions till={props.till} />
        {isWebTill ? <WebTillMore isFolded={fold.isFolded} /> : <TrainingButton />}
      </div>
      <FoldButton fold={fold} tone="ghost">
        {translate("More")}
      </FoldButton>
      <div class="topbar-operator">
        <OperatorButton />
      </div>
      <span class="topbar-clock">{hhmm(now())}</span>
    </header>
  );
}

/**
 * The button's own props are taken from `ButtonProps`, so they stay in step with `Button`.
 */
interface ActionProps extends Pick<ButtonProps, "kind" | "onPress" | "class"> {
  /**
   * Any value will do, as only its truth counts: an operator object shows the action, null hides
   * it. A bare `when` in JSX is true, for actions that are there at all times.
   */
  when: unknown;
  children: JSX.Element;
}

/**
 * A false `when` takes the button out of the page and does not just disable it. `dir="auto"` lets
 * a label such as a customer's name run in the direction of its own script, whatever the language
 * of the till.
 */
function Action(props: ActionProps) {
  return (
    <Show when={props.when}>
      <Button tone="ghost" size="small" class={props.class} kind={props.kind} onPress={props.onPress}>
        <span dir="auto">{props.children}</span>
      </Button>
    </Show>
  );
}

function ModeActions(props: { till: TillControls }) {
  // Taken out of the props once, so `till` has to stay the same object while the bar is up.
  // `floorShown` is still called within the JSX, which keeps it reactive.
  const { open, floorShown, nextOrder } = props.till;
  return (
    <>
      <Action when={isTabMode(orderMode()) && !floorShown()} onPress={nextOrder}>
        {orderMode() === "bar" ? translate("All tabs") : translate("Floor plan")}
      </Action>
      <Action when={isPhoneMode(orderMode())} kind="sheet" onPress={() => open({ k: "customer" })}>
        {shownCustomer()?.name || translate("Add customer")}
      </Action>
    </>
  );
}

/** Always as wide as the word, or "Meals" would move away from under the finger. The resident's card has the whole name. */
function ResidentLabel() {
  // The word stays in the markup beside the number and name, since it is what the width is taken
  // from.
  return (
    <Show when={orderAccount()} fallback={translate("Resident")}>
      {(resident) => (
        <>
          <i>{translate("Resident")}</i>
          <b class="one-line">{resident().number}</b> <small class="one-line">{resident().name}</small>
        </>
      )}
    </Show>
  );
}

/**
 * A coarse pointer stands for a touch device, as a desk till with a webcam is no use for scanning.
 * Browsers leave `mediaDevices` undefined on a page without a secure context, hence the `?.`
 * before `getUserMedia`.
 */
function cameraPossible(): boolean {
  return matchMedia("(pointer: coarse)").matches && Boolean(navigator.mediaDevices?.getUserMedia);
}

function SellingActions(props: TopBarProps) {
  const { open } = props.till;
  // Asked once, when the bar is created. The barcodes are read within the JSX instead, so "Scan"
  // comes and goes with a new menu.
  const hasCamera = cameraPossible();
  return (
    <>
      <Action when={hasCamera && catalogIndex(requireCatalog()).barcodes.size > 0} onPress={props.onScan}>
        {translate("Scan")}
      </Action>
      <Action
        when={tillPermission("order_history") !== "no"}
        kind="sheet"
        onPress={() => open({ k: "orders" })}
      >
        {translate("Orders")}
      </Action>
      {/* A caller asks when the food will be ready. */}
      <TopBarNotices />
      <Action
        when={hasResidents(requireCatalog())}
        class={orderAccount() ? "resident-pill on" : ""}
        kind="sheet"
        onPress={() => open({ k: "resident" })}
      >
        <ResidentLabel />
      </Action>
      <Action when={hasMealPlan(requireCatalog())} kind="sheet" onPress={() => open({ k: "meals" })}>
        {translate("Meals")}
      </Action>
    </>
  );
}

/**
 * Adds the number of people clocked in: 3 gives "Clock · 3". With nobody on, or no attendance in
 * the state yet, it is plain "Clock" and not "Clock · 0".
 */
function clockLabel(): string {
  const count = agentStore.state?.attendance?.on.length;
  return translate("Clock{x}", { x: count ? ` · ${count}` : "" });
}

/**
 * The permission tests hide a button only at "no". At "approve" it is shown, and
 * `openStockAndCash` or `noSale` then asks for a manager. "Log out" needs staff to be set up and
 * somebody signed in, and is not offered here on a web till.
 */
function StoreActions(props: { till: TillControls }) {
  const { till } = props;
  return (
    <>
      <Action when kind="sheet" onPress={() => till.open({ k: "stock" })}>
        {translate("Stock")}
      </Action>
      <Action when={tillPermission("stock_access") !== "no"} onPress={() => openStockAndCash(till)}>
        {translate("Stock & cash")}
      </Action>
      <Action when={tillPermission("no_sale") !== "no"} onPress={() => noSale(till)}>
        {translate("No sale")}
      </Action>
      <Action when kind="sheet" onPress={() => till.open({ k: "clock" })}>
        {clockLabel()}
      </Action>
      <Action
        when={!isWebTill && staffConfigured() && currentOperator()}
        kind="rapid"
        onPress={() => setOperator(null)}
      >
        {translate("Log out")}
      </Action>
      <Action when kind="sheet" onPress={() => till.open({ k: "roster" })}>
        {translate("Roster")}
      </Action>
      <Action when kind="sheet" onPress={() => till.open({ k: "closeday" })}>
        {translate("Close day")}
      </Action>
    </>
  );
}
