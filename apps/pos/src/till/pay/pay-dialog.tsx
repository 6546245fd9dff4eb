// The sheet in which an order is paid, one payment at a time. It keeps no record of its own: every amount
// comes from the order as the agent last told it, so it follows what other tills do too.

import { type Component, onCleanup, onMount, type ParentProps, Show } from "solid-js";
import { Dynamic } from "solid-js/web";
import { type DerivedOrder, type Resident, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { Button } from "#ui/button.tsx";
import { isCovered } from "#ui/layers.ts";
import { lazyView } from "#ui/lazy.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { until } from "#ui/until.ts";
import { currentOrderId } from "../entry/order-entry.ts";
import { cardUnderWay } from "../money/cards.ts";
import { onResidentTag } from "../residents/resident-tags.ts";
import { attachResident } from "../residents/wallet.ts";
import { CashPanel } from "./cash-panel.tsx";
import { MethodPicker } from "./method-picker.tsx";
import type { PayMethod, PayPanelProps } from "./pay-methods.ts";
import { PayNotices } from "./pay-notices.tsx";
import { createPaySession, type PaySession } from "./pay-session.ts";
import { PaySummary } from "./pay-summary.tsx";
import { QrPanel, SlipPanel, SlipReference } from "./reference-panels.tsx";
import { SplitPicker } from "./split-picker.tsx";
import { ChargeAgain, TerminalPanel } from "./terminal-panel.tsx";
import { TipPicker } from "./tip-picker.tsx";
import "./pay-dialog.css";

const AccountCharge = lazyView(async () => (await import("../accounts/account-charge.tsx")).AccountCharge);
const VoucherPanel = lazyView(async () => (await import("../vouchers/voucher-panel.tsx")).VoucherPanel);
const WalletPay = lazyView(async () => (await import("../residents/wallet-pay.tsx")).WalletPay);

export interface PayDialogProps {
  orderId: string;
  onClose: () => void;
  /** A payment has paid the order off. */
  onPaid: () => void;
}

export function PayDialog(props: PayDialogProps) {
  return (
    <Show when={orderById(props.orderId)?.id} keyed>
      {(orderId) => {
        const opened = orderById(orderId);
        return opened && <PaySheet opened={opened} onClose={props.onClose} onPaid={props.onPaid} />;
      }}
    </Show>
  );
}

function PaySheet(props: Omit<PayDialogProps, "orderId"> & { opened: DerivedOrder }) {
  // A slow answer outlives the sheet, and by then the cashier may be serving somebody else.
  const { opened, onPaid } = props;
  const order = () => orderById(opened.id) ?? opened;
  const session = createPaySession(order, () => currentOrderId() === opened.id && onPaid());

  /** It offers their wallet, and no more: they may be the next guest, and the cashier about to take this one's cash. */
  async function bringUp(owner: Resident): Promise<void> {
    // Tapped while a payment is answered, they would be forgotten together with the guest whose order it ends.
    await until(() => !session.busy(), Infinity);
    if (currentOrderId() === opened.id) attachResident(owner);
  }
  let summary: HTMLElement | undefined;
  onResidentTag(bringUp, () => !cardUnderWay(opened.id) && !isCovered(summary));

  return (
    <>
      <Sheet
        wide
        holdsWork
        class="pay"
        title={translate("Pay order #{x}", { x: order().number })}
        onClose={props.onClose}
        footer={<PayButtons session={session} onCancel={props.onClose} />}
      >
        <div
          class="pay-owed"
          ref={(element) => {
            summary = element;
          }}
        >
          <PaySummary order={order()} form={session.form} />
          <PayNotices session={session} />
          <TipPicker form={session.form} />
        </div>
        <div class="pay-how">
          <SplitPicker form={session.form} />
          <MethodPicker session={session} />
          <InView>
            <Dynamic component={panels[session.form.method()]} session={session} />
          </InView>
        </div>
      </Sheet>
      <Show when={session.askingAgain()}>
        <ChargeAgain onYes={session.takeStep} onNo={session.stopAsking} />
      </Show>
    </>
  );
}

/** What the next step waits for comes into view whenever it, or anything above it, changes size. */
function InView(props: ParentProps) {
  function watch(step: HTMLElement): void {
    // Of a panel that is taller than its room, its field.
    const sizes = new ResizeObserver(() => {
      step.scrollIntoView({ block: "nearest" });
      (step.querySelector("input") ?? step).scrollIntoView({ block: "nearest" });
    });
    sizes.observe(step);
    onMount(() => step.parentElement && sizes.observe(step.parentElement));
    onCleanup(() => sizes.disconnect());
  }
  return (
    <div class="pay-step" ref={watch}>
      {props.children}
    </div>
  );
}

function CardPanel(props: { session: PaySession }) {
  const { terminal, mayHaveCharged } = props.session;
  return (
    <Show when={terminal.linked()} fallback={<SlipPanel session={props.session} />}>
      <TerminalPanel transaction={terminal.followed()} />
      <Show when={mayHaveCharged() && !terminal.active()}>
        <SlipReference session={props.session} />
      </Show>
    </Show>
  );
}

const paysItself = ({ order, form, onPanelPaid }: PaySession): PayPanelProps => ({
  orderId: order().id,
  amount: form.part,
  seat: form.seat,
  onPaid: onPanelPaid,
});

const panels: Record<PayMethod, Component<{ session: PaySession }>> = {
  wallet: (props) => <WalletPay {...paysItself(props.session)} />,
  cash: (props) => <CashPanel form={props.session.form} onEnter={props.session.pressStep} />,
  card: CardPanel,
  qr: QrPanel,
  voucher: (props) => <VoucherPanel {...paysItself(props.session)} onDone={props.session.onDiscounted} />,
  account: (props) => <AccountCharge {...paysItself(props.session)} />,
};

function PayButtons(props: { session: PaySession; onCancel: () => void }) {
  const { step, stepId, stepRef, busy, takeStep } = props.session;
  return (
    <>
      <Button size="large" onPress={() => props.onCancel()}>
        {translate("Cancel")}
      </Button>
      <Show when={step()}>
        <Button
          nextStep
          size="large"
          ref={stepRef}
          about={stepId()}
          busy={busy()}
          disabled={!step()?.ready}
          onPress={takeStep}
        >
          {step()?.label}
        </Button>
      </Show>
    </>
  );
}
