// Money given back on an order: recorded by the till, or paid out by the linked card terminal.
import { type OrderRefund, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { createMoneyWay, type Told } from "./attempts.ts";
import { createCardRefunds } from "./cards.ts";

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

export const refunds = createMoneyWay<"refundPayment", undefined, Refunded>({
  command: "refundPayment",
  idField: "refund_id",
  areFacts: (stored) => stored === undefined,
  find: (orderId, { id }) => orderById(orderId)?.refunds.find(({ refund_id }) => refund_id === id),
  words: (refund, _facts, orderId) => [refundedWords(refund, orderId)],
  follow: (_refund, orderId) => printSlip(orderId),
});

export const cardRefunds = createCardRefunds({
  words: (amount, orderId) => refundedWords({ amount, method: "card" }, orderId),
  follow: printSlip,
});
