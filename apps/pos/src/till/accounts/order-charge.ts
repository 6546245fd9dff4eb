// Puts part of an order on an account, for the account panel and the wallet panel alike.
import type { ArgsOf } from "#core";
import type { SendOptions } from "../money/money-way.ts";
import { accountCharges } from "../money/payments.ts";
import type { PayPanelProps } from "../pay/pay-methods.ts";

type ChargeRequest = Omit<ArgsOf<"chargeAccount">, "order_id"> & { amount: number };

export function createOrderCharge({ orderId, seat, onPaid }: PayPanelProps) {
  accountCharges.tell(orderId, ({ amount }, { due }) => onPaid(amount, due));

  return (request: ChargeRequest, options?: SendOptions<"chargeAccount">): Promise<unknown> => {
    // Under the id of another guest's charge, whose answer was lost, only one of the two would count.
    if (accountCharges.of(orderId)?.args.account_id !== request.account_id) accountCharges.drop(orderId);
    return accountCharges.send({ ...request, order_id: orderId, seat: seat?.() }, options);
  };
}
