// A log written in few words, for tests of what orders and tickets derive to. Unless it is told
// otherwise, every step is about the order "A".
import type { StoreEvent } from "../events/envelope.ts";
import type { Payload } from "../events/payloads.ts";
import type { LineItem } from "../menu/line-item.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";
import { TestLog, testOpening } from "./events.ts";

type Rest<T extends StoreEvent["type"]> = Partial<Payload<T>>;

/**
 * Steps return the log itself so that they can be chained. In each step `rest` is spread last and
 * wins over the defaults.
 */
export class OrderLog extends TestLog {
  open(order_id = "A", rest?: Rest<"OrderOpened">): this {
    this.add("OrderOpened", testOpening(order_id, rest));
    return this;
  }

  /**
   * Pass `order_id` in `rest` to put the line on another order than "A".
   */
  line(line_id: string, item: LineItem, rest?: Rest<"LineAdded">): this {
    this.add("LineAdded", { order_id: "A", line_id, qty: 1, item, ...rest });
    return this;
  }

  pay(payment_id: string, amount: number, rest?: Rest<"PaymentAdded">): this {
    this.add("PaymentAdded", { order_id: "A", payment_id, method: "cash", amount, ...rest });
    return this;
  }

  /**
   * The order that is given up comes first, the one that takes it over second.
   */
  merge(from_order_id: string, order_id: string, seat_offset = 0): this {
    this.add("TablesMerged", { order_id, from_order_id, seat_offset, by: "Ann" });
    return this;
  }

  /**
   * Ends a chain, because it returns the event and not the log.
   */
  send(line_ids: string[], rest?: Rest<"OrderSent">): StoreEvent {
    return this.add("OrderSent", { order_id: "A", line_ids, ...rest });
  }

  /**
   * Folds the whole log anew on each call, under the default test catalogue, so the result does
   * not follow later steps.
   */
  order(id = "A"): DerivedOrder {
    const order = this.state().orders[id];
    if (!order) throw new Error(`Order ${id} was not opened`);
    return order;
  }
}
