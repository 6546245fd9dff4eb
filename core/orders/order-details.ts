// What an order's events say besides its lines and money: where it sits, whose it is,
// how its delivery and its platform stand, and which vouchers it sold.
import { type DeliveryStatus, platformChannels } from "../events/vocabulary.ts";
import { isOneOf, omitAbsent } from "../values/records.ts";
import type {
  DerivedOrder,
  ExternalStatus,
  IssuedVoucher,
  OrderDelivery,
  OrderOpening,
} from "./derived-order.ts";
import { firstPer, latest, type OrderHistory } from "./order-history.ts";

type OrderPlace = Pick<
  DerivedOrder,
  "table" | "covers" | "server" | "bill_printed_at" | "cleared" | "locked"
>;

export function orderPlace(history: OrderHistory, opening: OrderOpening): OrderPlace {
  return omitAbsent<OrderPlace>({
    table: latest(history.TableMoved)?.data.to ?? opening.table,
    covers: latest(history.CoversSet)?.data.covers ?? opening.guests,
    server: latest(history.ServerTransferred)?.data.to ?? opening.server,
    bill_printed_at: latest(history.BillPrinted)?.device_time,
    cleared: history.TableCleared && true,
    locked: history.OrderLocked && true,
  });
}

export function openingWithCustomer(history: OrderHistory, opening: OrderOpening): OrderOpening {
  const change = latest(history.OrderCustomerSet);
  if (!change) return opening;
  const { customer: earlier, ...anonymous } = opening;
  // The note on an order from outside is for the kitchen, whoever its customer turns out to be.
  const note = opening.external && earlier?.notes ? { notes: earlier.notes } : undefined;
  if (!change.data.customer) return note ? { ...anonymous, customer: note } : anonymous;
  const { id, phone, name } = change.data.customer;
  return { ...opening, customer: omitAbsent({ ...earlier, id, phone, name: name || earlier?.name }) };
}

/** A delivery never steps back, whatever the order in which the driver's updates were stamped. */
export const deliveryRanks: Record<DeliveryStatus, number> = { assigned: 1, out: 2, failed: 3, delivered: 4 };

export function deliveryState(history: OrderHistory): OrderDelivery | undefined {
  const updates = [...(history.DeliveryUpdated ?? [])].sort(
    (a, b) => deliveryRanks[a.data.status] - deliveryRanks[b.data.status],
  );
  let delivery: OrderDelivery | undefined;
  for (const { data, device_time } of updates) {
    delivery = {
      status: data.status,
      at: device_time,
      driver: data.driver ?? delivery?.driver,
      driver_name: data.driver_name || delivery?.driver_name,
      run_id: data.run_id ?? delivery?.run_id,
      proof: data.proof,
      reason: data.reason || undefined,
    };
  }
  return delivery && omitAbsent(delivery);
}

export function platformCancellation(history: OrderHistory): { reason?: string } | undefined {
  return history.AggregatorStatusSet?.find(({ data }) => data.status === "cancelled")?.data;
}

export function externalStatus(history: OrderHistory, { channel }: OrderOpening): ExternalStatus | undefined {
  if (!isOneOf(platformChannels, channel)) return undefined;
  if (platformCancellation(history)) return "cancelled";
  return history.AggregatorStatusSet ? "accepted" : "unconfirmed";
}

/** An order that a delivery platform sends twice does not count as opened twice. */
export function isOpenedTwice(
  { OrderOpened: opens = [] }: OrderHistory,
  { external }: OrderOpening,
): boolean {
  return opens.length > 1 && !(external && opens.every(({ data }) => data.external?.ref === external.ref));
}

export function issuedVouchers(history: OrderHistory): IssuedVoucher[] {
  return firstPer(history.VoucherIssued, "line_id").map(({ data: { code, line_id, amount, source } }) => ({
    code,
    line_id,
    amount,
    source,
  }));
}
