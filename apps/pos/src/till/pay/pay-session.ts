// One opening of the pay dialog: the form, the payments under way, and the one guard that all of them share.
import { createMemo, createSignal, untrack } from "solid-js";
import { type DerivedOrder, isFinished, tillAccounts, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { orderAccount } from "../entry/order-entry.ts";
import { createButtonRest } from "./button-rest.ts";
import { createCompletion } from "./completion.ts";
import { type NextStep, paymentStep } from "./next-step.ts";
import { panelPaymentUnderWay } from "./panel-payments.ts";
import { createPayForm } from "./pay-form.ts";
import { offeredPayMethods } from "./pay-methods.ts";
import { createPaymentRecorder } from "./recorded-payment.ts";
import { createTerminalPayment } from "./terminal-payment.ts";

export type PaySession = ReturnType<typeof createPaySession>;

export function createPaySession(order: () => DerivedOrder, onPaid: () => void) {
  const methods = createMemo(() =>
    offeredPayMethods({
      hasResident: orderAccount() !== null,
      hasAccounts: agentStore.catalog !== null && tillAccounts(agentStore.catalog).length > 0,
    }),
  );
  const form = createPayForm(order, untrack(methods)[0] ?? "cash");
  const completion = createCompletion(order, onPaid);
  const recorder = createPaymentRecorder(order, form, completion);
  const terminal = createTerminalPayment(order, form, completion);
  const [askingAgain, setAskingAgain] = createSignal(false);

  const panelBusy = () => panelPaymentUnderWay(order().id);
  const busy = () => recorder.busy() || terminal.starting() || panelBusy() || completion.completing();
  const idle = createMemo(() => !busy() && !terminal.active());
  const key = createButtonRest([idle, createMemo(() => order().due)]);
  /** By another till, or by a card that was started before this dialog opened. */
  const paidElsewhere = () =>
    idle() && order().due <= 0 && order().payments.length > 0 && !isFinished(order());

  function startTerminal(): void {
    const mayHaveCharged = terminal.unanswered() || terminal.unrecorded();
    if (mayHaveCharged && !askingAgain()) {
      setAskingAgain(true);
    } else {
      setAskingAgain(false);
      void terminal.start();
    }
  }

  const step = createMemo((): NextStep | undefined => {
    if (paidElsewhere()) return { label: translate("Finish order"), ready: true, run: onPaid };
    return paymentStep(form, recorder, terminal, startTerminal);
  });

  return {
    order,
    form,
    methods,
    recorder,
    terminal,
    busy,
    panelBusy,
    buttonRest: key.rest,
    paidElsewhere,
    step,
    /** Whether "Charge again?" is being asked; taking the step again confirms it. */
    askingAgain: () => askingAgain() && !terminal.active() && form.part() > 0,
    stopAsking: () => setAskingAgain(false),

    takeStep(): void {
      const next = step();
      if (next?.ready && !busy() && key.admit()) next.run();
    },

    /** For the panels that take a payment by themselves. */
    onPanelPaid(amount: number, dueBefore: number): void {
      form.pickTip(0);
      void completion.complete({ amount, dueBefore, isShown: () => order().due < dueBefore });
    },
  };
}
