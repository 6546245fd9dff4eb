// Puts part of an order on an account, for the account panel and the wallet panel alike.
import { type ArgsOf, houseAccount, type OrderPayment, residentsConfig, translate } from "#core";
import { orderById, requireCatalog } from "#frame/agent/agent-store.ts";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { toast } from "#ui/toasts.tsx";
import type { SendOptions } from "../pay/attempts.ts";
import { createBooking } from "../pay/booking.ts";
import { accountCharges } from "../pay/panel-payments.ts";
import type { PayPanelProps } from "../pay/pay-methods.ts";

type Charge = Pick<OrderPayment, "amount" | "account">;
type ChargeRequest = Omit<ArgsOf<"chargeAccount">, "order_id"> & { amount: number };

/** Names the account that the order shows, which after a lost answer need not be the one picked now. */
function chargedText({ amount, account = "" }: Charge): string {
  const catalog = requireCatalog();
  const money = formatMoneyPlain(amount);
  const resident = residentsConfig(catalog)?.list?.find(({ account_id }) => account_id === account);
  return resident
    ? translate("{R} paid from {name}'s wallet", { R: money, name: resident.name })
    : translate("{R} charged to {name}", { R: money, name: houseAccount(catalog, account)?.name ?? account });
}

export function createOrderCharge({ orderId, seat, onPaid }: PayPanelProps) {
  const booking = createBooking(accountCharges, {
    subject: orderId,
    find: (id): Charge | undefined =>
      orderById(orderId)?.payments.find(({ payment_id }) => payment_id === id),
    announce: (charge) => toast(chargedText(charge)),
    proceed: ({ amount }, dueBefore) => onPaid(amount, dueBefore),
  });

  return (request: ChargeRequest, options?: SendOptions<"chargeAccount">): Promise<void> =>
    booking.send(
      { ...request, order_id: orderId, seat: seat?.() },
      { amount: request.amount, account: request.account_id },
      orderById(orderId)?.due ?? request.amount,
      options,
    );
}
