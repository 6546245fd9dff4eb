// The store as this browser holds it: the stored log folded into an agent that records into the same log.
// Own events, other devices' events and a new catalogue all take their turns in the agent's one queue.
import {
  ApprovalTokens,
  type Catalog,
  type EventEnvelope,
  foldForeignEvents,
  type PageAgent,
  signRecord,
  takeTurn,
  type VersionVector,
} from "#core";
import { openEventLog } from "./event-log.ts";
import { openCatalogs } from "./kept-catalogs.ts";
import { readLog } from "./read-log.ts";
import type { Surroundings } from "./surroundings.ts";
import type { WebTill } from "./web-till.ts";

export type LocalStore = Awaited<ReturnType<typeof openStore>>;

export async function openStore(till: WebTill, world: Surroundings) {
  const registration = till.registration();
  const { device, role, store, cert, identity } = registration;
  const { database } = till;
  const catalogs = await openCatalogs(database, registration.catalog, world);
  const { project } = catalogs;
  const read = () => readLog({ database, registration, project, warn: world.warn });
  const stored = await read();
  const log = await openEventLog(database, registration, stored);
  let unread: readonly EventEnvelope[] = stored.events;

  const agent: PageAgent = {
    projector: await project(stored.events, stored.base),
    get catalog() {
      return agent.projector.catalog;
    },
    device,
    store: store.id,
    role,
    tillIndex: cert.till_index ?? 1,
    tillCount: identity?.till_slots || 1,
    seq: log.lastSeq(),
    guard: {
      get people() {
        return till.registration().staff;
      },
      approvals: new ApprovalTokens(world.now),
    },
    sessions: { operatorId: () => till.signedIn()?.id },
    get roster() {
      return till.registration().roster;
    },
    now: world.now,
    random: world.random,
    after: world.after,
    sign: (event) => signRecord(event, world.signingKey),
    save: log.append,
  };

  async function refold(): Promise<void> {
    const again = await read();
    log.follow(again);
    agent.projector = await project(again.events, again.base);
  }

  return {
    agent,
    log,

    /** `refolded` runs in the same turn, when events have new numbers: a house account's balance goes by them. */
    agree: (office: VersionVector, refolded: () => void) =>
      takeTurn(agent, async () => {
        if (agent.wiped) return;
        const changed = await log.agree(office, async ({ sig: _sig, ...event }) => ({
          ...event,
          sig: await agent.sign(event),
        }));
        agent.seq = log.lastSeq();
        if (!changed) return;
        await refold();
        refolded();
      }),

    /** Once: what was folded is not held here, or it would lie in memory for as long as the page. */
    takeStoredEvents(): readonly EventEnvelope[] {
      const events = unread;
      unread = [];
      return events;
    },

    takeIn: (sent: readonly EventEnvelope[]) =>
      takeTurn(agent, async () => {
        if (agent.wiped) return;
        const fresh = await log.takeIn(sent, (id) => agent.projector.has(id));
        await catalogs.recall(fresh);
        foldForeignEvents(agent, fresh);
      }),

    /** Only a newer one. `swapped` runs in the same turn, before any event is folded into the new state. */
    takeCatalog: (catalog: Catalog, swapped: () => void) =>
      takeTurn(agent, async () => {
        if (agent.wiped || catalog.version <= agent.catalog.version) return;
        await catalogs.replace(catalog);
        if (!agent.projector.adoptCatalog(catalog)) await refold();
        swapped();
      }),
  };
}
