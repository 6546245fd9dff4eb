// What the page remembers for one agent, by id: it outlives a reload, while a practice has a record of its
// own, so that nothing of it is taken for real.
import { createSignal, untrack } from "solid-js";
import { BoundedMap, isRecord } from "#core";
import type { SafeStorage } from "../page/web-storage.ts";
import { practising } from "./agent-store.ts";

/** Some entries are never taken back: another till has ended what they were about. */
const mostEntries = 200;

/** `read` gives undefined for what is damaged. */
export function createAgentRecord<T>(
  storage: SafeStorage,
  key: string,
  read: (stored: unknown) => T | undefined,
) {
  function stored(): Map<string, T> {
    const entries = new Map<string, T>();
    const held = storage.readJson(key);
    for (const [id, value] of Object.entries(isRecord(held) ? held : {})) {
      const entry = read(value);
      if (entry !== undefined) entries.set(id, entry);
    }
    return entries;
  }

  const [real, setReal] = createSignal(stored());
  const [practised, setPractised] = createSignal(new Map<string, T>());
  const entries = (): ReadonlyMap<string, T> => (practising() ? practised() : real());

  function change(edit: (entries: Map<string, T>) => void): void {
    const next = new BoundedMap<string, T>(mostEntries);
    for (const [id, value] of untrack(entries)) next.set(id, value);
    edit(next);
    if (untrack(practising)) {
      setPractised(next);
      return;
    }
    storage.writeJson(key, Object.fromEntries(next));
    setReal(next);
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
