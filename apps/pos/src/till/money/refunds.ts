// Money given back on an order: recorded by the till, or paid out by the linked card terminal.
import { isRecord, isWholeNumber, type OrderRefund, refundableAmount, translate } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import { run } from "#frame/commands/run.ts";
import { codeWord } from "#frame/display/code-words.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { createMoneyWay, isSameMoney, type Told } from "./attempts.ts";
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

/** As its giver has chosen it: a dialog that is opened later offers to record just that. */
type Given = Refunded & Pick<OrderRefund, "reason" | "payment_id" | "terminal_ref" | "approved_by">;

function isGiven(stored: unknown): stored is Given {
  if (!isRecord(stored) || !isWholeNumber(stored.amount)) return false;
  return [stored.method, stored.reason, stored.approved_by].every((text) => typeof text === "string");
}

export const refunds = createMoneyWay<"refundPayment", Given, Refunded>({
  command: "refundPayment",
  idField: "refund_id",
  areFacts: isGiven,
  find: (orderId, { id }) => orderById(orderId)?.refunds.find(({ refund_id }) => refund_id === id),
  isOver(orderId, { amount }) {
    const order = orderById(orderId);
    // Without any refund, it is the payment that this agent has not heard of yet.
    return order !== undefined && order.refunds.length > 0 && refundableAmount(order) < amount;
  },
  handedOver: {
    // The same amount on another account is another guest's.
    isAgain: (given, entered) => isSameMoney(given, entered) && given.payment_id === entered.payment_id,
    args(order_id, { amount, method, reason, payment_id, terminal_ref, approved_by }) {
      const order = orderById(order_id);
      if (!order || refundableAmount(order) < amount) return undefined;
      return { order_id, amount, method, reason, payment_id, terminal_ref, approved_by };
    },
    text: ({ amount, method }) =>
      translate("Refunded, but not recorded: {R} {method}", {
        R: formatMoneyPlain(amount),
        method: codeWord(method),
      }),
  },
  words: (refund, _facts, orderId) => [refundedWords(refund, orderId)],
  follow: (_refund, orderId) => printSlip(orderId),
});

export const cardRefunds = createCardRefunds({
  words: (amount, orderId) => refundedWords({ amount, method: "card" }, orderId),
  follow: printSlip,
});
