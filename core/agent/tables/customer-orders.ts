// The events of each customer's orders, so that one customer's history does not cost the whole log.
import { historyTypes } from "../../customers/customer-history.ts";
import { customerIdOf } from "../../customers/phone.ts";
import type { EventEnvelope } from "../../events/envelope.ts";
import { entryOf } from "../../values/collections.ts";
import { isOneOf, isRecord } from "../../values/records.ts";

function textOf(value: unknown): string | undefined {
  return typeof value === "string" ? value : undefined;
}

export class CustomerOrders {
  /** Of every order: it may be given to a customer later. */
  private readonly events = new Map<string, EventEnvelope[]>();
  private readonly orderIds = new Map<string, Set<string>>();

  /** Payloads are not checked here, as that would slow every start; whoever reads the events does it. */
  apply(event: EventEnvelope): void {
    if (!isOneOf(historyTypes, event.type) || !isRecord(event.data)) return;
    const { order_id, customer } = event.data;
    if (typeof order_id !== "string") return;
    entryOf(this.events, order_id, (): EventEnvelope[] => []).push(event);
    const id = isRecord(customer) && customerIdOf({ id: textOf(customer.id), phone: textOf(customer.phone) });
    if (id) entryOf(this.orderIds, id, () => new Set<string>()).add(order_id);
  }

  customerIds(): Iterable<string> {
    return this.orderIds.keys();
  }

  /** Of the orders that ever named the customer. */
  eventsOf(customerId: string): EventEnvelope[] {
    return [...(this.orderIds.get(customerId) ?? [])].flatMap((id) => this.events.get(id) ?? []);
  }
}
