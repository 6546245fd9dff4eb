// The buttons under the order, with the next step last. The small ones that do not fit fold away,
// so those that a table is waiting for come first.
import { createMemo, createSignal, Match, Show, Switch } from "solid-js";
import { type DerivedOrder, isTabOrder, liveLines, translate, unsentLines } from "#core";
import { requireCatalog } from "#frame/agent/agent-store.ts";
import { Button, type ButtonProps } from "#ui/button.tsx";
import { createFold, FoldButton } from "#ui/fold.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { isFoodComing } from "../entry/add-line.ts";
import { orderAccount, orderMode } from "../entry/order-entry.ts";
import { isPhoneMode } from "../entry/order-modes.ts";
import { printBill } from "../pay/print-bill.ts";
import { restForNext } from "../residents/resident-tags.ts";
import { refundOrder } from "../sheets/guarded-actions.ts";
import type { Sheets } from "../sheets/till-sheet.ts";
import { courseLabel } from "./courses.ts";
import {
  addToTab,
  clearOrder,
  closeOrder,
  fireCourse,
  openJointOrder,
  sendToKitchen,
  toggleServiceCharge,
} from "./order-actions.ts";
import { nextStep, offeredButtons } from "./order-steps.ts";

interface OrderButtonsProps {
  /**
   * Undefined before the first dish opens an order, and also while the agent has not heard of the
   * current one, so every use below has to cope without it.
   */
  order: DerivedOrder | undefined;
  /**
   * Goes to nextStep, which then labels the pay button with a plain "Pay" and leaves the amount
   * out.
   */
  blind: boolean;
  sheets: Sheets;
}

/**
 * A Button that replays an animation at each press, used for Send and for the step that adds lines
 * to a table or tab. The spread comes first, so the classList and onPress set here replace the
 * caller's. The caller's onPress still runs, through press, but a classList passed in would be
 * lost.
 */
function SendButton(props: ButtonProps) {
  // At zero neither class is on, so nothing plays when the button first appears. The first press
  // sets sent-1, the second sent-0, the third sent-1 again.
  const [presses, setPresses] = createSignal(0);

  // Counts before it acts, so the class changes without waiting for the action, and hands the
  // action's result back to Button.
  function press(): unknown {
    setPresses((count) => count + 1);
    return props.onPress?.();
  }

  // An animation replays only when its name changes, so two classes take turns.
  return (
    <Button {...props} classList={{ [`sent-${presses() % 2}`]: presses() > 0 }} onPress={press}>
      <svg class="icon flip" viewBox="0 0 24 24" aria-hidden="true">
        <path d="M21 3 3 10.5l7.5 3 3 7.5zM21 3 10.5 13.5" />
      </svg>
      {props.children}
    </Button>
  );
}

/**
 * offeredButtons picks the small buttons and nextStep the large one; this component only draws
 * their answers. The kinds "joint", "add" and "close" have a button each. "pay", "idle" and "free"
 * share the fallback Pay button, which is enabled for "pay" alone, and "free" gets a second button
 * that closes the order without payment.
 */
export function OrderButtons(props: OrderButtonsProps) {
  // The phone mode counts only while there is no order: it shows Send and Bill, still disabled,
  // where the first dish will need them. Once an order exists, its own payment flow decides.
  const offered = createMemo(() => offeredButtons(props.order, requireCatalog(), isPhoneMode(orderMode())));
  // Keyed needs an object with a key for each course, so course 2 becomes { key: "2", course: 2 }.
  // Without an order, or with a voided one, `fire` is missing and the list is empty.
  const held = () => (offered().fire ?? []).map((course) => ({ key: String(course), course }));
  // A dish on its way counts as food, so Discount is enabled before the order arrives. Service
  // charge also waits for the order itself, because its action needs one.
  const hasFood = () => isFoodComing() || liveLines(props.order).length > 0;
  const fold = createFold();
  // With no order yet, a dish on its way already turns "idle" into "pay", so Pay can be pressed
  // before the order is there.
  const step = createMemo(() => nextStep(props.order, props.blind, isFoodComing()));
  // Makes a press handler that reads the order at the moment of the press, not when the button was
  // drawn, and does nothing without one. Clear does not use it, because as "New" it must work with
  // no order too.
  const onOrder = (action: (order: DerivedOrder) => unknown) => () => props.order && action(props.order);

  return (
    <div class="order-keys">
      <div class="order-actions" data-still ref={fold.ref}>
        <Button
          tone={offered().clear ? "danger" : undefined}
          // While the first dish is on its way, "New" would void the order that is being opened for it.
          disabled={!offered().clear && isFoodComing()}
          onPress={() => clearOrder(props.order)}
        >
          {offered().clear ? translate("Clear") : translate("New")}
        </Button>
        {/* Or the next course would lie where a second tap on this one comes down. */}
        <Keyed still each={held()}>
          {(entry, isGone) => (
            <Button
              classList={{ gone: isGone() }}
              onPress={onOrder((order) => fireCourse(order, entry().course))}
            >
              {translate("Fire {label}", { label: courseLabel(entry().course) })}
            </Button>
          )}
        </Keyed>
        <Show when={offered().send}>
          <SendButton
            disabled={!props.order || unsentLines(props.order).length === 0}
            onPress={onOrder(sendToKitchen)}
          >
            {translate("Send")}
          </SendButton>
        </Show>
        <Show when={offered().bill}>
          <Button
            disabled={liveLines(props.order).length === 0}
            onPress={onOrder((order) => printBill(order))}
          >
            {props.order && isTabOrder(props.order) ? translate("Print bill") : translate("Bill")}
          </Button>
        </Show>
        <Show when={offered().discount}>
          <Button kind="sheet" disabled={!hasFood()} onPress={() => props.sheets.open({ k: "discount" })}>
            {translate("Discount")}
          </Button>
        </Show>
        <Show when={offered().gift}>
          <Button kind="sheet" onPress={() => props.sheets.open({ k: "gift" })}>
            {translate("Gift voucher")}
          </Button>
        </Show>
        <Show when={offered().serviceCharge}>
          <Button
            kind="acts"
            disabled={!props.order || !hasFood()}
            chosen={Boolean(props.order?.service_charge)}
            onPress={onOrder(toggleServiceCharge)}
          >
            {props.order?.service_charge ? translate("Service charge ✓") : translate("Service charge")}
          </Button>
        </Show>
        <Show when={offered().refund}>
          <Button onPress={onOrder((order) => refundOrder(props.sheets, order))}>
            {translate("Refund")}
          </Button>
        </Show>
      </div>
      <FoldButton fold={fold}>{translate("More")}</FoldButton>
      <div class="order-next">
        <Switch
          fallback={
            <Button
              kind="sheet"
              nextStep
              size="large"
              ref={(key) => restForNext(key, orderAccount)}
              disabled={step().kind !== "pay"}
              onPress={() => props.sheets.open({ k: "pay" })}
            >
              {step().label}
            </Button>
          }
        >
          <Match when={step().kind === "joint"}>
            <Button nextStep size="large" onPress={onOrder(openJointOrder)}>
              {step().label}
            </Button>
          </Match>
          <Match when={step().kind === "add"}>
            <SendButton nextStep size="large" onPress={onOrder(addToTab)}>
              {step().label}
            </SendButton>
          </Match>
          <Match when={step().kind === "close"}>
            <Button nextStep size="large" onPress={onOrder(closeOrder)}>
              {step().label}
            </Button>
          </Match>
        </Switch>
        <Show when={step().kind === "free"}>
          <Button nextStep size="large" onPress={onOrder(closeOrder)}>
            {translate("Finish, nothing to pay")}
          </Button>
        </Show>
      </div>
    </div>
  );
}
