// Puts part of an order on an account, for the account panel and the wallet panel alike.
import type { ArgsOf } from "#core";
import { orderById } from "#frame/agent/agent-store.ts";
import type { SendOptions } from "../money/attempts.ts";
import { accountCharges } from "../money/payments.ts";
import type { PayPanelProps } from "../pay/pay-methods.ts";

type ChargeRequest = Omit<ArgsOf<"chargeAccount">, "order_id"> & { amount: number };

export function createOrderCharge({ orderId, seat, onPaid }: PayPanelProps) {
  accountCharges.tell(orderId, ({ amount }, dueBefore) => onPaid(amount, dueBefore));

  return (request: ChargeRequest, options?: SendOptions<"chargeAccount">): Promise<void> =>
    accountCharges.send(
      { ...request, order_id: orderId, seat: seat?.() },
      orderById(orderId)?.due ?? request.amount,
      (_, found) => found ?? { amount: request.amount, account: request.account_id },
      options,
    );
}
