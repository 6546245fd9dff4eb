// What the page remembers for the agents of one store, by id: it outlives a reload, while a practice has a record of
// its own, so that nothing of it is taken for real. A device that moves to another store leaves it behind.
import { createSignal, untrack } from "solid-js";
import { BoundedMap, isRecord } from "#core";
import type { SafeStorage } from "../page/web-storage.ts";
import { practising, realAgent } from "./agent-store.ts";

/** Some entries are never taken back: another till has ended what they were about. */
const mostEntries = 200;

/** In storage, where the store's own id stands among the entries. */
const storeKey = "";

/** `read` gives undefined for what is damaged. */
export function createAgentRecord<T>(
  storage: SafeStorage,
  key: string,
  read: (stored: unknown) => T | undefined,
) {
  function stored(): { store?: unknown; entries: ReadonlyMap<string, T> } {
    const entries = new Map<string, T>();
    const held = storage.readJson(key);
    const { [storeKey]: store, ...values } = isRecord(held) ? held : {};
    for (const [id, value] of Object.entries(values)) {
      const entry = read(value);
      if (entry !== undefined) entries.set(id, entry);
    }
    return { store, entries };
  }

  const [real, setReal] = createSignal(stored());
  const [practised, setPractised] = createSignal(new Map<string, T>());
  /** Of the agent that answers; until one has, of those that did. */
  const presentStore = () => realAgent.status?.store ?? real().store;

  function entries(): ReadonlyMap<string, T> {
    if (practising()) return practised();
    const { store, entries } = real();
    return !store || store === presentStore() ? entries : new Map();
  }

  function change(edit: (entries: Map<string, T>) => void): void {
    const next = new BoundedMap<string, T>(mostEntries);
    for (const [id, value] of untrack(entries)) next.set(id, value);
    edit(next);
    if (untrack(practising)) {
      setPractised(next);
      return;
    }
    const store = untrack(presentStore);
    storage.writeJson(key, { [storeKey]: store, ...Object.fromEntries(next) });
    setReal({ store, entries: next });
  }

  return {
    entries,
    get: (id: string) => entries().get(id),
    has: (id: string) => entries().has(id),
    /** The latest set is the last to be forgotten. */
    set(id: string, value: T): void {
      change((next) => {
        next.delete(id);
        next.set(id, value);
      });
    },
    delete(id: string): void {
      if (untrack(entries).has(id)) change((next) => next.delete(id));
    },
  };
}
