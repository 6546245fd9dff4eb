// Money given back on an order: recorded by the till, or paid out by the linked card terminal.
import { type ArgsOf, type OrderRefund, refundableAmount, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import type { Told } from "./attempts.ts";
import { createCardRefunds } from "./cards.ts";
import { createMoneyWay, isSameMoney } from "./money-way.ts";

export type Refunded = Pick<OrderRefund, "amount" | "method">;

function refundedWords({ amount, method }: Refunded, orderId: string): Told {
  return {
    text: translate("Refunded {R} {method} on #{number}", {
      R: formatMoneyPlain(amount),
      method: codeWord(method),
      number: orderById(orderId)?.number,
    }),
  };
}

const printSlip = (order_id: string) => void run("printReceipt", { order_id });

export type GivenRefund = ArgsOf<"refundPayment"> & Refunded;

export const refunds = createMoneyWay<"refundPayment", Refunded, GivenRefund>({
  command: "refundPayment",
  idField: "refund_id",
  find: ({ id, args }) => orderById(args.order_id)?.refunds.find(({ refund_id }) => refund_id === id),
  answered: (_, found, given) => found ?? given,
  unheard({ order_id, amount }) {
    const order = orderById(order_id);
    if (order && refundableAmount(order) >= amount) return "send";
    // Without any refund, it is the payment that this agent has not heard of yet.
    return order?.refunds.length ? "over" : "wait";
  },
  handedOver: true,
  unbookedText: ({ amount, method }) =>
    translate("Refunded, but not recorded: {R} {method}", {
      R: formatMoneyPlain(amount),
      method: codeWord(method),
    }),
  // The same amount on another account is another guest's.
  isAgain: (given, entered) => isSameMoney(given, entered) && given.payment_id === entered.payment_id,
  words: (refund, { order_id }) => [refundedWords(refund, order_id)],
  follow: (_refund, { order_id }) => printSlip(order_id),
});

export const cardRefunds = createCardRefunds({
  words: (amount, orderId) => refundedWords({ amount, method: "card" }, orderId),
  follow: printSlip,
});
