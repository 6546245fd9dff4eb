// The customers saved on this till, folded from its log: who a phone number belongs to, and which saved
// addresses match a typed text.
import type { EventEnvelope } from "../events/envelope.ts";
import { isEventOf } from "../events/validate-event.ts";
import { AddressIndex, type SavedAddressHit } from "./address-index.ts";
import { type CustomerRecord, withSave } from "./customer-record.ts";
import { customerIdForPhone } from "./phone.ts";

/** Gets the record that a save changed, or none when records were forgotten. */
type BookWatcher = (saved: CustomerRecord | undefined) => void;

export class CustomerBook {
  private readonly records = new Map<string, CustomerRecord>();
  private readonly watchers: BookWatcher[] = [];
  /** Made by the first search, so that folding the log at start does not pay for it. */
  private addresses: AddressIndex | undefined;

  get size(): number {
    return this.records.size;
  }

  /** In the order first seen. */
  all(): CustomerRecord[] {
    return [...this.records.values()];
  }

  byId(customerId: string): CustomerRecord | undefined {
    return this.records.get(customerId);
  }

  byPhone(text: string): CustomerRecord | undefined {
    return this.byId(customerIdForPhone(text));
  }

  search(text: string, limit = 5): SavedAddressHit[] {
    this.addresses ??= new AddressIndex(this.all());
    return this.addresses.search(text, limit);
  }

  apply(event: EventEnvelope): void {
    if (!isEventOf(event, ["CustomerSaved"])) return;
    const { customer_id, phone } = event.data;
    if (!phone) return;
    const record = withSave(this.records.get(customer_id), { ...event.data, phone });
    this.records.set(customer_id, record);
    this.addresses?.put(record);
    for (const watcher of this.watchers) watcher(record);
  }

  applyAll(events: Iterable<EventEnvelope>): this {
    for (const event of events) this.apply(event);
    return this;
  }

  /** Without an id, everybody. */
  forget(customerId?: string): void {
    this.remove(customerId === undefined ? [...this.records.keys()] : [customerId]);
  }

  /** Forgets those last used before the instant, and tells how many they were. */
  forgetBefore(instant: number): number {
    const stale = this.all().filter((record) => record.used_at < instant);
    this.remove(stale.map((record) => record.customer_id));
    return stale.length;
  }

  /** For as long as the book lives. */
  watch(watcher: BookWatcher): void {
    this.watchers.push(watcher);
  }

  private remove(customerIds: string[]): void {
    for (const id of customerIds) this.records.delete(id);
    this.addresses = undefined;
    for (const watcher of this.watchers) watcher(undefined);
  }
}
