// What an agent still owes head office or an order, kept so that a restart does not forget it.
import { isRecord, type UnknownRecord } from "../../values/records.ts";

export interface PendingStorage {
  /** What was last written under that name, before a restart too. */
  read(name: string): unknown;
  /** Never fails: what could not be stored is still done if the agent lives long enough. */
  write(name: string, entries: UnknownRecord): Promise<void>;
}

/** A few entries by key, stored whole at every change. Without storage they last as long as the agent. */
export class Pending<T> {
  private readonly held = new Map<string, T>();

  constructor(
    private readonly storage: PendingStorage | undefined,
    private readonly name: string,
    isEntry: (value: unknown) => value is T,
  ) {
    const stored = storage?.read(name);
    for (const [key, value] of Object.entries(isRecord(stored) ? stored : {})) {
      if (isEntry(value)) this.held.set(key, value);
    }
  }

  get(key: string): T | undefined {
    return this.held.get(key);
  }

  entries(): [string, T][] {
    return [...this.held];
  }

  /** In force at once, and stored when the promise resolves. */
  async set(key: string, value: T): Promise<void> {
    this.held.set(key, value);
    await this.store();
  }

  delete(...keys: string[]): void {
    if (keys.filter((key) => this.held.delete(key)).length > 0) void this.store();
  }

  private store(): Promise<void> | undefined {
    return this.storage?.write(this.name, Object.fromEntries(this.held));
  }
}
