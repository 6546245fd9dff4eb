// The store agent that runs inside a web till's page. To its screen it is like any other agent; its log lies in
// the browser's database and reaches the store's other devices through head office.
import {
  type AgentLink,
  type CustomerFile,
  dayMs,
  draftEvent,
  foldIntoTables,
  inPageLink,
  isRecord,
  omitAbsent,
  type PendingStorage,
  recordDrafts,
  runOrRefuse,
  storeTables,
} from "#core";
import { cloudSession, type Recipients } from "./cloud-session.ts";
import { openStore } from "./open-store.ts";
import { openOutbox } from "./outbox.ts";
import { pastOrders } from "./read-log.ts";
import { every, type Surroundings } from "./surroundings.ts";
import type { AgentDatabase, WebTill } from "./web-till.ts";

const statusEveryMs = 3000;
const customersKeptMs = 730 * dayMs;

/**
 * The key is 32 random bytes as 64 hex digits; `padStart` turns 5 into "05", so the length stays
 * fixed. It is returned only once stored: a failed write fails the start, and a later start reads
 * the same key.
 */
async function deviceKeyOf(database: AgentDatabase): Promise<string> {
  const stored = await database.kvGet("device_key");
  if (typeof stored === "string") return stored;
  const bytes = [...crypto.getRandomValues(new Uint8Array(32))];
  const key = bytes.map((byte) => byte.toString(16).padStart(2, "0")).join("");
  await database.kvPut("device_key", key);
  return key;
}

async function openCustomerFile(database: AgentDatabase, { warn }: Surroundings): Promise<CustomerFile> {
  const key = await deviceKeyOf(database);
  const failed = (failure: unknown) => warn("The stored customer copy was not changed", failure);
  return {
    deviceKey: () => key,
    pastOrders: (customerId) => pastOrders(database, customerId),
    file: {
      // Not awaited, so the caller goes on at once and a failed write ends as a warning.
      write: (text) => void database.kvPut("customers_enc", text).catch(failed),
      remove: () => void database.kvDelete("customers_enc").catch(failed),
    },
  };
}

async function openPending(database: AgentDatabase, { warn }: Surroundings): Promise<PendingStorage> {
  const stored = await database.kvGet("pending");
  let all = isRecord(stored) ? stored : {};
  return {
    read: (name) => all[name],
    // All names share one record. The copy in memory changes before the write, so `read` sees the
    // new entries at once, and a write under another name that follows meanwhile does not drop
    // them. A failed write only warns, and the promise still resolves.
    write(name, entries) {
      all = { ...all, [name]: entries };
      return database.kvPut("pending", all).catch((failure) => warn("Pending work was not stored", failure));
    },
  };
}

/** A start that fails leaves nothing running, and may be tried again. */
export async function webTillLink(till: WebTill, world: Surroundings): Promise<AgentLink> {
  const store = await openStore(till, world);
  const { agent, log } = store;
  const [outbox, customerFile, pending] = await Promise.all([
    openOutbox(till, log, world),
    openCustomerFile(till.database, world),
    openPending(till.database, world),
  ]);
  // Number 0 means that this device has recorded nothing yet, so its certificate becomes its first
  // event.
  if (agent.seq === 0) {
    await recordDrafts(agent, () => [draftEvent("DeviceCertified", { cert: till.registration().cert })]);
  }

  // The recipients come through a function because `screen` and `tables` are declared further
  // down: calling it before both exist would throw.
  const cloud = cloudSession(till, world, store, outbox, (): Recipients => ({ screen, tables }));
  const tables = storeTables(agent, {
    headOffice: cloud.headOffice,
    printer: till.printer,
    matchPin: till.matchPin,
    plan: () => till.registration().plan,
    customerFile,
    pending,
    screenSettings: {
      read: world.screenSettings.read,
      write(settings) {
        world.screenSettings.write(settings);
        cloud.heartbeat();
      },
    },
  });
  foldIntoTables([tables.customers], store.takeStoredEvents());
  // After the fold, so that old entries from the stored log go too: 730 days back from now.
  tables.customers.book.forgetBefore(world.now() - customersKeptMs);

  const identity = { device: agent.device, role: agent.role, store: agent.store };
  const screen = inPageLink(agent, {
    tables: tables.all,
    otherwise: runOrRefuse(agent),
    // `cloud.status()` may replace the identity and `peers` above it, but not the fields below it.
    status: () =>
      omitAbsent({
        ...identity,
        peers: [],
        ...cloud.status(),
        printers: [],
        security: "ed25519",
        paired: true,
      }),
  });
  const { folded } = agent;
  // A callback set earlier still runs, and before the upload. Keep this wrapper after whatever
  // sets `agent.folded`, or it would be overwritten and new events would not prompt an upload.
  agent.folded = (events) => {
    folded?.(events);
    cloud.upload();
  };

  screen.link.close = () => {
    cloud.closeSocket();
    // A screen closes its link to get the whole picture anew, and this link never ends.
    world.after(0, screen.hello);
  };
  // By then the caller has set its callbacks.
  world.after(0, () => {
    screen.open();
    cloud.start();
    every(world, statusEveryMs, screen.pushStatus);
  });
  return screen.link;
}
