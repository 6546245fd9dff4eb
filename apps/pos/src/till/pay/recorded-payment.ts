// Payments that the cashier takes and the till only records: cash, a card slip, a QR payment. One has worked
// once the agent says so or the order shows it, so a lost answer ends like any other.
import { batch, createEffect, untrack } from "solid-js";
import { type ArgsOf, type DerivedOrder, isWholeNumber, type OrderPayment, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import { until } from "#ui/until.ts";
import { createAttempts } from "./attempts.ts";
import type { Completion } from "./completion.ts";
import type { PayForm } from "./pay-form.ts";
import { qrAppLabels } from "./pay-methods.ts";

type Tender = Pick<ArgsOf<"addPayment">, "method" | "tendered" | "terminal_ref" | "qr_app">;
type Payment = Pick<OrderPayment, keyof Tender | "amount" | "tip">;

/** Each remembers what was due before it. */
const attempts = createAttempts("addPayment", isWholeNumber);

/** Tells the cashier, and clears what was typed for it. */
function acknowledge(
  form: PayForm,
  { method, amount, tip = 0, tendered = 0, qr_app = "other" }: Payment,
): void {
  form.pickTip(0);
  if (method === "cash") {
    const change = Math.max(0, tendered - amount - tip);
    form.setCashText("");
    form.setChangeGiven(change > 0 ? change : undefined);
    if (tip > 0) toast(translate("Tip {R} recorded", { R: formatMoneyPlain(tip) }));
    if (change > 0) toast(translate("Change {R}", { R: formatMoneyPlain(change) }));
  } else if (method === "qr") {
    form.setQrReference("");
    toast(
      translate("{app} payment recorded {R}", {
        app: qrAppLabels[qr_app],
        R: formatMoneyPlain(amount + tip),
      }),
    );
  } else {
    form.setSlipReference("");
  }
}

export type PaymentRecorder = ReturnType<typeof createPaymentRecorder>;

export function createPaymentRecorder(order: () => DerivedOrder, form: PayForm, completion: Completion) {
  const orderId = order().id;
  const attempt = () => attempts.of(orderId);
  const booked = (id: string | undefined) => order().payments.find(({ payment_id }) => payment_id === id);

  function conclude(id: string, payment: Payment, dueBefore: number): void {
    batch(() => {
      if (!attempts.settle(orderId, id)) return;
      acknowledge(form, payment);
      void completion.complete({ amount: payment.amount, dueBefore, isShown: () => !!booked(id) });
    });
  }

  // What landed while no dialog was open stands under "Paid"; its change is no news any more.
  const landed = booked(attempt()?.id);
  if (landed) attempts.settle(orderId, landed.payment_id);

  createEffect(() => {
    const open = attempt();
    const payment = booked(open?.id);
    if (open && payment) untrack(() => conclude(open.id, payment, open.facts));
  });

  return {
    busy: () => attempt()?.state === "sent",
    unanswered: () => attempt()?.state === "unanswered",

    async record(tender: Tender): Promise<void> {
      const payment = { ...tender, ...form.share() };
      const dueBefore = order().due;
      const answer = await attempts.send({ order_id: orderId, ...payment }, dueBefore);
      if (!answer) return;
      // The order knows better than the form: the agent may have kept an earlier try, or capped the amount.
      await until(() => booked(answer.id));
      conclude(answer.id, booked(answer.id) ?? payment, dueBefore);
    },
  };
}
