// The pieces of a new order, be it rung up at the till or brought by the cloud.
import type { Catalog } from "../catalog/catalog.ts";
import { cutArg, isGiven, recordArg } from "../commands/arguments.ts";
import type { CommandArgs, CommandEnv } from "../commands/context.ts";
import { requireDay } from "../commands/order-rules.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { OrderCustomer } from "../events/payloads.ts";
import { todaysOrders } from "../orders/todays-orders.ts";
import { omitAbsent } from "../values/records.ts";
import { nextOrderNumber } from "./order-numbers.ts";

export function numberForNewOrder({ state, context }: CommandEnv): number {
  requireDay(state);
  const used = todaysOrders(state).map((order) => order.number);
  return nextOrderNumber({ tillIndex: context.tillIndex, tillCount: context.tillCount, used });
}

/** The record as it was sent, with the fields that tickets and screens print checked to be text. */
export function customerArg(args: CommandArgs): OrderCustomer | undefined {
  const customer = recordArg(args, "customer");
  if (!customer) return undefined;
  const [id, phone, name] = ["id", "phone", "name"].map((field) => cutArg(customer, field));
  return omitAbsent({ ...customer, id, phone, name });
}

export function hasAddress(args: CommandArgs): boolean {
  return isGiven(recordArg(args, "customer")?.address);
}

export function deliveryFeeLine(
  catalog: Catalog,
  order_id: string,
  line_id: string,
  fee: number,
): DraftOf<"LineAdded"> {
  return draftEvent("LineAdded", {
    order_id,
    line_id,
    qty: 1,
    item: {
      sku: "FEE-DELIVERY",
      name: "Delivery fee",
      kind: "fee",
      unit_price: fee,
      vat_rate: catalog.vat_rate,
      stations: [],
      build: "Delivery fee",
    },
  });
}
