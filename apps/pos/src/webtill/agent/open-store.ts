// The store as this browser holds it: the stored log folded into an agent that records into the same log.
// Own events, other devices' events and a new catalogue all take their turns in the agent's one queue.
import {
  ApprovalTokens,
  type Catalog,
  compareById,
  type EventEnvelope,
  foldForeignEvents,
  type PageAgent,
  signRecord,
  takeTurn,
  type VersionVector,
} from "#core";
import { openEventLog } from "./event-log.ts";
import { openCatalogs } from "./kept-catalogs.ts";
import type { Surroundings } from "./surroundings.ts";
import type { WebTill } from "./web-till.ts";

export type LocalStore = Awaited<ReturnType<typeof openStore>>;

export async function openStore(till: WebTill, world: Surroundings) {
  const registration = till.registration();
  const { device, role, store, cert, identity } = registration;
  const [log, catalogs] = await Promise.all([
    openEventLog(till.database, registration),
    openCatalogs(till.database, registration.catalog),
  ]);

  const agent: PageAgent = {
    projector: catalogs.project(log.all()),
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

  const refold = () => {
    agent.projector = catalogs.project([...log.all()].sort(compareById));
  };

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
        refold();
        refolded();
      }),

    takeIn: (sent: readonly EventEnvelope[]) =>
      takeTurn(agent, async () => {
        if (!agent.wiped) foldForeignEvents(agent, await log.takeIn(sent, (id) => agent.projector.has(id)));
      }),

    /** Only a newer one. `swapped` runs in the same turn, before any event is folded into the new state. */
    takeCatalog: (catalog: Catalog, swapped: () => void) =>
      takeTurn(agent, async () => {
        if (agent.wiped || catalog.version <= agent.catalog.version) return;
        await catalogs.replace(catalog);
        if (!agent.projector.adoptCatalog(catalog)) {
          refold();
        }
        swapped();
      }),
  };
}
