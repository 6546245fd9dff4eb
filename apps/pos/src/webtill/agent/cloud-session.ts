// The conversation with head office: who this device is, heartbeats, uploads, and what each of head office's
// messages does. While the link is down the till works on its own log, and only the status tells.
import {
  type AgentStatus,
  type CloudMessage,
  type CloudMessageOf,
  cloudHelloText,
  type DeviceMessage,
  type Driver,
  type InPageAgent,
  isTill,
  mapValues,
  minuteMs,
  nonEmpty,
  type PlatformStates,
  type StoreTables,
  signText,
  takeTurn,
  type VersionVector,
} from "#core";
import { CloudLink } from "./cloud-link.ts";
import { cloudRequests } from "./cloud-requests.ts";
import type { LocalStore } from "./open-store.ts";
import type { Outbox } from "./outbox.ts";
import { eraseEverything, isGenuineWipe } from "./remote-wipe.ts";
import { every, type Surroundings } from "./surroundings.ts";
import type { WebTill } from "./web-till.ts";

/** The timers of a hidden tab may run a minute apart. */
const asleepMs = 2 * minuteMs;
const platformsOff: PlatformStates = { ubereats: "off", mrd: "off" };

type Reply = (answer: DeviceMessage) => boolean;
type Handlers = { [Kind in CloudMessage["kind"]]: (message: CloudMessageOf<Kind>, reply: Reply) => unknown };

/** Who gets what head office says. They are made after the session, because they ask head office through it. */
export interface Recipients {
  screen: InPageAgent;
  tables: StoreTables;
}

export function cloudSession(
  till: WebTill,
  world: Surroundings,
  { agent, log, agree, takeIn, takeCatalog }: LocalStore,
  outbox: Outbox,
  recipients: () => Recipients,
) {
  const { store, device } = agent;
  let platforms = platformsOff;
  let drivers: Driver[] = [];
  let mapsKey: string | undefined;
  let heartbeatAt: number | undefined;
  let roundTripMs: number | undefined;
  let refusal: string | undefined;
  let wiped: AgentStatus["wiped"];
  let erased: Promise<void> | undefined;

  const link = new CloudLink(world, {
    received,
    dropped(wasConnected) {
      outbox.forgetBatch();
      if (wasConnected) recipients().screen.pushState();
    },
  });
  const connected = () => link.connected && !wiped;
  const { headOffice, answers } = cloudRequests({ connected, send: (message) => link.send(message) }, world);
  const standing = () => ({ vv: log.vector(), cfg_version: agent.catalog.version, isolated: true }) as const;
  const tables = () => recipients().tables;
  const pushStatus = () => recipients().screen.pushStatus();

  function heartbeat(): void {
    if (!connected()) return;
    const screen = tables().screen.settings();
    const health = {
      screen,
      rtt_ms: roundTripMs,
      ...world.health(),
      outbox: outbox.size(),
      device_access: true,
    };
    heartbeatAt = world.now();
    link.send({ kind: "HB", ...standing(), want_lease: false, health });
    link.expectAnswer();
  }

  /**
   * A machine may always wake from the same image of its disk and memory, and then knows nothing of what it did after
   * it last woke. A clock that was set looks the same, and costs a new link.
   */
  function watchForSleep(): () => void {
    let awakeAt = world.now();
    return () => {
      const time = world.now();
      if (Math.abs(time - awakeAt) > asleepMs) {
        log.doubtNumbers();
        link.drop();
      }
      awakeAt = time;
    };
  }

  /** Kept for a tab that waits for this one, too: a new set-up link often opens there. */
  function noteRefusal(error?: string): void {
    refusal = error;
    till.database
      .kvPut("cloud_refused", error ?? "")
      .catch((failure) => world.warn("Whether head office refuses this device was not stored", failure));
  }

  async function heard(vector: VersionVector): Promise<void> {
    if (!outbox.heard(vector)) {
      await agree(vector, () => recipients().screen.hello());
      outbox.heard(vector);
    }
    upload();
  }

  function upload(): void {
    const batch = connected() && outbox.takeBatch();
    if (batch) link.send(batch);
  }

  async function wipe(order: CloudMessageOf<"WIPE">, reply: Reply): Promise<void> {
    if (!(await isGenuineWipe(order, till.registration(), world.trustedKeys))) return;
    if (!wiped) {
      wiped = { at: world.now(), reason: order.wipe.reason ?? "" };
      agent.wiped = true;
      tables().customers.copy.purge();
      // After the write that may be under way; no later one is made.
      erased = takeTurn(agent, () => {}).then(() => eraseEverything(till, world));
      pushStatus();
    }
    await erased;
    // If that socket is gone, the link goes on trying, and head office repeats its order.
    if (reply({ kind: "WIPE_ACK", id: order.wipe.id, store, device })) link.end();
  }

  const handlers: Handlers = {
    ...answers,
    async CHALLENGE({ nonce }, reply) {
      const { role, cert } = till.registration();
      const sig = await signText(world.signingKey, cloudHelloText(nonce, store, device));
      reply({ kind: "HELLO", store, device, role, auth: { cert, sig }, ...standing(), app_version: 1 });
    },
    WELCOME({ vv, aggregators = platformsOff, maps_key }) {
      link.welcomed();
      noteRefusal();
      const agreed = heard(vv);
      platforms = aggregators;
      mapsKey = maps_key;
      heartbeat();
      recipients().screen.pushState();
      if (isTill(agent)) link.send({ kind: "CUSTOMER_COPY" });
      tables().offers.reconnected();
      tables().vouchers.reconnected();
      return agreed;
    },
    async HB_RESP({ vv, aggregators = platforms, events = [] }) {
      if (heartbeatAt !== undefined) roundTripMs = world.now() - heartbeatAt;
      platforms = aggregators;
      await heard(vv);
      pushStatus();
      if (events.length > 0) await takeIn(events);
    },
    UPLOAD_ACK(message) {
      if (outbox.acknowledged(message)) upload();
      pushStatus();
    },
    CONFIG: ({ catalog }) =>
      takeCatalog(catalog, () => {
        recipients().screen.hello();
        heartbeat();
      }),
    MAPS_KEY({ maps_key }) {
      mapsKey = maps_key;
      pushStatus();
    },
    DRIVERS(message) {
      drivers = message.drivers;
      pushStatus();
    },
    AGG_STATUS({ aggregators }) {
      platforms = aggregators;
      pushStatus();
    },
    AGG_ORDER: ({ key, intent }) => tables().offers.ordered(key, intent),
    AGG_OFFER: ({ offer, intent }) => tables().offers.offered(offer, intent),
    AGG_OFFER_CLOSED: ({ key }) => tables().offers.closed(key),
    AGG_ACCEPTED: (update) => tables().updates.take(update),
    AGG_CANCELLED: (update) => tables().updates.take(update),
    DELIVERY_UPDATE: (update) => tables().updates.take(update),
    TABLE_CALL: (call) => tables().guests.called(call),
    TABLE_BILL_ASK: ({ table, watch_ms }) => tables().guests.billAsked(table, watch_ms),
    TABLE_PAY: ({ pay }) => tables().guests.paid(pay),
    CUSTOMER_COPY({ secret, cards, at }) {
      const stored = tables().customers.copy.received(secret, cards, at);
      pushStatus();
      return stored;
    },
    WIPE: wipe,
    ERROR({ error }) {
      world.warn(`Head office reports: ${error}`);
      // Before the welcome, it is about this device itself.
      if (link.connected) return;
      noteRefusal(error);
      pushStatus();
    },
  };

  async function handle<Kind extends CloudMessage["kind"]>(
    kind: Kind,
    message: CloudMessageOf<Kind>,
    reply: Reply,
  ) {
    await handlers[kind](message, reply);
  }

  function received(message: CloudMessage, reply: Reply): void {
    // After a wipe, any other message would bring the store's data back.
    if (wiped && message.kind !== "CHALLENGE" && message.kind !== "WIPE") return;
    // What could not be stored is sent again, because the next heartbeat does not count it.
    handle(message.kind, message, reply).catch((failure) =>
      world.warn(`${message.kind} was not taken`, failure),
    );
  }

  return {
    headOffice,
    heartbeat,
    upload,
    closeSocket: () => link.drop(),

    start(): void {
      link.start();
      every(world, 1000, watchForSleep());
      every(world, isTill(agent) ? 2500 : 1500, heartbeat);
    },

    status: (): AgentStatus => ({
      cloud: connected() ? "up" : "down",
      aggregators: connected()
        ? platforms
        : mapValues(platforms, (state) => (state === "off" ? "off" : "holding")),
      outbox: outbox.size(),
      last_sync: outbox.lastSync(),
      cloud_refused: refusal,
      drivers: nonEmpty(drivers),
      maps_key: mapsKey,
      wiped,
    }),
  };
}
