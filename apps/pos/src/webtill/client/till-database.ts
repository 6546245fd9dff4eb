// One role's database: its signed log, and the small entries beside it. Once it is gone it refuses every call,
// or an answer that was still on its way would write PIN hashes and sales back after a wipe.
import { type EventEnvelope, translate } from "#core";
import { createDatabase, type DatabaseWriter } from "#frame/page/database.ts";
import type { AgentDatabase, WebTillRole } from "../agent/web-till.ts";

interface Records {
  kv: unknown;
  events: EventEnvelope;
}

type Entries = Record<string, unknown>;

export interface TillDatabase extends AgentDatabase {
  /** Like `putEvents`, but nothing of an earlier registration stays. */
  replaceAll(events: readonly EventEnvelope[], entries: Entries): Promise<void>;
  /** Fails while any data is left, and may then be called again. */
  dropLocalDatabase(): Promise<void>;
}

function putAll({ put }: DatabaseWriter<Records>, events: readonly EventEnvelope[], entries: Entries): void {
  for (const event of events) put("events", event);
  for (const [key, value] of Object.entries(entries)) put("kv", value, key);
}

function clearAll({ clear }: DatabaseWriter<Records>): void {
  clear("events");
  clear("kv");
}

export function openTillDatabase(role: WebTillRole, onDeletedElsewhere?: () => void): TillDatabase {
  let gone = false;
  const database = createDatabase<Records>(
    `korvu-webtill-${role}`,
    { kv: {}, events: { keyPath: "id" } },
    {
      // A power cut must not take back a sequence number that head office already has.
      durability: "strict",
      onDeleted() {
        if (gone) return;
        gone = true;
        onDeletedElsewhere?.();
      },
    },
  );

  async function unlessGone<T>(work: () => Promise<T>): Promise<T> {
    if (gone) throw new Error(translate("This screen is not set up"));
    return work();
  }

  const write = (changes: (writer: DatabaseWriter<Records>) => void) =>
    unlessGone(() => database.write(changes));

  return {
    kvGet: (key) => unlessGone(() => database.get("kv", key)),
    kvPut: (key, value) => write(({ put }) => put("kv", value, key)),
    kvDelete: (key) => write((writer) => writer.delete("kv", key)),
    putEvents: (events, entries = {}) => write((writer) => putAll(writer, events, entries)),
    eventsAfter: (id, limit) => unlessGone(() => database.getAll("events", { after: id, limit })),
    eventsOf: (ids) => unlessGone(() => database.getMany("events", ids)),
    replaceAll: (events, entries) =>
      write((writer) => {
        clearAll(writer);
        putAll(writer, events, entries);
      }),
    async dropLocalDatabase() {
      gone = true;
      // Another tab can hold the delete up, but not the clearing.
      await database.write(clearAll);
      await database.drop();
    },
  };
}
