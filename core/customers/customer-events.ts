// The events that save a customer and put one on an order. Agents run these builders beside the
// commands: they need no state, only the typed input and the time.

import { cutArg, recordArg, textArg, typedArg } from "../commands/arguments.ts";
import type { CommandArgs } from "../commands/context.ts";
import { type DraftOf, draftEvent } from "../events/envelope.ts";
import type { OrderCustomer } from "../events/payloads.ts";
import { ulid } from "../events/ulid.ts";
import { omitAbsent } from "../values/records.ts";
import { readAddress } from "./address.ts";
import { ConsentError } from "./customer-error.ts";
import { identifyCustomer } from "./phone.ts";

export function typedCustomerName(input: CommandArgs): string | undefined {
  return typedArg(input, "name", 120);
}

/** `input`: {phone, name?, address? {line, unit?, label?, notes?, lat?, lng?}, by?}. */
export function customerSavedEvent(input: CommandArgs, now: number): DraftOf<"CustomerSaved"> {
  const customer = identifyCustomer(cutArg(input, "phone"));
  return draftEvent(
    "CustomerSaved",
    {
      ...customer,
      name: typedCustomerName(input),
      address: readAddress(customer.customer_id, recordArg(input, "address") ?? {}),
      used_at: now,
      by: textArg(input, "by") ?? "",
    },
    ulid(now),
  );
}

function orderCustomer(input: CommandArgs): OrderCustomer {
  const { customer_id, phone } = identifyCustomer(cutArg(input, "phone"), ConsentError);
  return omitAbsent({ id: customer_id, phone, name: typedCustomerName(input) });
}

/** `input`: {order_id, clear?, phone?, name?, by?}. */
export function orderCustomerSetEvent(input: CommandArgs, now: number): DraftOf<"OrderCustomerSet"> {
  const order_id = textArg(input, "order_id");
  if (!order_id) throw new ConsentError("No order");
  const customer = input.clear ? null : orderCustomer(input);
  return draftEvent("OrderCustomerSet", { order_id, customer, by: textArg(input, "by") ?? "" }, ulid(now));
}
