// One registered browser: a database that outlasts its pages, and one page at a time with the real agent in it.
// A page that is killed hears nothing more, of timers, writes or sockets.
import { generateKeyPairSync, sign } from "node:crypto";
import {
  type AckMessage,
  type AgentLink,
  type AgentMessage,
  type AgentStatus,
  applyPatch,
  type Catalog,
  type CommandArgs,
  compareById,
  type DerivedOrder,
  type EventEnvelope,
  isRecord,
  type KitchenTicket,
  type StaffMember,
  type TillState,
} from "#core";
import { TestPrinter, testStaff } from "#core/testing";
import type { Surroundings } from "../../apps/pos/src/webtill/agent/surroundings.ts";
import type {
  AgentDatabase,
  AgentRegistration,
  WebTill,
  WebTillRole,
} from "../../apps/pos/src/webtill/agent/web-till.ts";
import { webTillLink } from "../../apps/pos/src/webtill/agent/web-till-link.ts";
import type { Line, SimulatedStore } from "./simulated-store.ts";

/** What a screen holds: the last whole state, with every patch since. */
class Screen {
  orders = new Map<string, DerivedOrder>();
  tickets = new Map<string, KitchenTicket>();
  fields = new Map<string, unknown>();
  revision: number | undefined;
  status: AgentStatus = {};
  catalog: Catalog | undefined;

  /**
   * A hello with a state replaces all that is held, a patch changes it in place, and a hello
   * without a state leaves the screen as it is.
   */
  take(message: AgentMessage): void {
    if (message.t === "status") this.status = message.status;
    if (message.t === "patch" && !applyPatch(this, message))
      throw new Error("A patch did not fit the screen");
    if (message.t !== "hello" || !message.state) return;
    const { orders, tickets, ...fields } = message.state;
    this.orders = new Map(Object.entries(orders));
    this.tickets = new Map(tickets.map((ticket) => [ticket.ticket_id, ticket]));
    this.fields = new Map(Object.entries(fields));
    this.revision = message.rev;
    this.status = message.status ?? {};
    this.catalog = message.catalog;
  }
}

export class SimulatedBrowser {
  readonly registration: AgentRegistration;
  screen = new Screen();
  signedIn: StaffMember | undefined = testStaff[2];
  clockSkewMs = 0;
  online = true;
  line: Line | undefined;
  readonly warnings: string[] = [];
  /** The ids of the events, and of their orders, that were nowhere but on a disk that has gone back. */
  readonly gone = new Set<unknown>();
  /** As JSON, so that nothing in memory is shared with what is stored. */
  readonly kv = new Map<string, string>();
  private readonly events = new Map<string, string>();
  private image: { kv: Map<string, string>; events: Map<string, string> } | undefined;
  private off = false;
  /** What is due once the machine wakes. */
  private asleep: (() => void)[] | undefined;
  /** Its disk has gone back. */
  restored = false;
  private readonly keys: ReturnType<typeof newKeys>;
  /**
   * The virtual time at which the disk is done with its last transaction. It belongs to the
   * machine, so a new page queues behind what its predecessor began.
   */
  private busyUntil = 0;
  /**
   * Compared by identity: each load makes a new object, and callbacks that hold an older one do
   * nothing.
   */
  private page: { link?: AgentLink; cameOnline?(): void } | undefined;
  private readonly answers = new Map<string, (ack: AckMessage) => void>();
  private lastRid = 0;
  private lastState: TillState | undefined;

  /**
   * With an image, the browser takes over its keys and registration and enrols no new device, so
   * head office sees one and the same.
   */
  constructor(
    private readonly store: SimulatedStore,
    role: WebTillRole = "till",
    image?: SimulatedBrowser,
  ) {
    const { devices, store: shared } = store.desk;
    this.keys = image?.keys ?? newKeys();
    if (image) {
      this.registration = image.registration;
      return;
    }
    const cert = devices.enrol(role, this.keys.publicKey.export({ format: "jwk" }).x ?? "");
    this.registration = {
      device: cert.device,
      role,
      cert,
      identity: devices.identity,
      store: { id: shared.id, name: "Test" },
      catalog: shared.catalog,
      staff: testStaff,
      privateKey: {},
    };
  }

  get device(): string {
    return this.registration.device;
  }

  /** The agent has greeted the screen. */
  get running(): boolean {
    return this.screen.catalog !== undefined;
  }

  storedEvents(): EventEnvelope[] {
    return [...this.events.values()].map((text): EventEnvelope => JSON.parse(text)).sort(compareById);
  }

  /** As if an earlier page had recorded them. */
  recorded(events: readonly EventEnvelope[]): void {
    for (const event of events) this.events.set(event.id, JSON.stringify(event));
  }

  /** Never answered when the page is killed first. */
  command(name: string, args: CommandArgs = {}): Promise<AckMessage> {
    // Counted over all pages of the browser, so an answer can't settle a command that an earlier
    // page left open.
    const rid = String(++this.lastRid);
    return new Promise((answered) => {
      this.answers.set(rid, answered);
      this.page?.link?.send({ t: "cmd", rid, name, args });
    });
  }

  /**
   * Works only while the link answers a snapshot within the send itself. The field is cleared
   * first, so that without a page the result is undefined and not an older state.
   */
  state(): TillState | undefined {
    this.lastState = undefined;
    this.page?.link?.send({ t: "snapshot" });
    return this.lastState;
  }

  setOnline(online: boolean): void {
    this.online = online;
    if (online) this.page?.cameOnline?.();
  }

  /** What `restoreDisk` goes back to. */
  keepDisk(): void {
    if (!this.off) this.image = { kv: new Map(this.kv), events: new Map(this.events) };
  }

  /** Switches the machine off, and on again with its older disk when all that it had sent has arrived. */
  restoreDisk(): void {
    const { store, image, kv, events } = this;
    if (!image || this.off) return;
    // Must come before `off` is set, which would stop it. It closes the line, and the page it
    // makes is dropped at once, so that its start never runs.
    this.reload();
    this.page = undefined;
    this.off = true;
    this.restored = true;
    // Longer than the 20 s that a late or repeated frame can be on its way, so the log at head
    // office then shows what has really arrived.
    store.time.after(25_000, () => {
      const atOffice = new Set(store.desk.store.log.map(({ id }) => id));
      for (const { id, data } of this.storedEvents()) {
        if (!atOffice.has(id)) this.gone.add(id).add(isRecord(data) && data.order_id);
      }
      // Copies into the same maps, which the database of the page holds, and leaves the image
      // intact for another time.
      replace(kv, image.kv);
      replace(events, image.events);
      this.off = false;
      this.reload();
    });
  }

  /** The same machine, disk and memory aside, as it runs on while this image of it lies unused. */
  sleep(): SimulatedBrowser {
    const twin = new SimulatedBrowser(this.store, this.registration.role, this);
    replace(twin.kv, this.kv);
    replace(twin.events, this.events);
    // From here on, whatever falls due for the page is queued. The line is muted and not closed,
    // as head office hears nothing from a machine that sleeps.
    this.asleep = [];
    this.line?.mute();
    return twin;
  }

  wake(): void {
    const due = this.asleep ?? [];
    // Cleared before the queue is run, or each callback would only be queued again.
    this.asleep = undefined;
    for (const run of due) run();
  }

  switchOff(): void {
    this.line?.close();
    this.page = undefined;
  }

  /** Kills the page, if there is one, and loads a new one a little later. */
  reload(): void {
    if (this.off) return;
    const page: NonNullable<typeof this.page> = {};
    const { time, dice } = this.store;
    // Set before the surroundings are made, which remember the current page to tell whether they
    // are still alive.
    this.page = page;
    this.screen = new Screen();
    this.line?.close();
    // Decided when the callback is due, not when it is set: asleep it waits, and for a page that
    // has been replaced it is dropped.
    const runIfAwake = (run: () => void) =>
      this.asleep ? this.asleep.push(() => runIfAwake(run)) : this.page === page && run();
    const after = (ms: number, run: () => void) => time.after(ms, () => runIfAwake(run));
    const world = this.surroundings(after, (run) => {
      page.cameOnline = run;
    });
    const till = this.webTill(after);
    const start = () =>
      webTillLink(till, world).then(
        (link) => {
          // Kept on the page it was started for. If that page has been killed meanwhile, no
          // command reaches this link.
          page.link = link;
          link.onmessage = (message) => this.page === page && this.heard(message);
        },
        (failure) => {
          // Only the simulated full disk is a reason to try the start again, after half a second.
          // Any other failure is thrown on and shows up as an unhandled rejection.
          if (failure !== diskFull) throw failure;
          after(500, start);
        },
      );
    after(dice.between(100, 1000), start);
  }

  private heard(message: AgentMessage): void {
    this.screen.take(message);
    if (message.t === "state") this.lastState = message.state;
    if (message.t === "ack") this.answers.get(message.rid)?.(message);
  }

  private surroundings(after: Surroundings["after"], whenOnline: Surroundings["whenOnline"]): Surroundings {
    const { store, page } = this;
    const { time, dice } = store;
    // Lives as long as the page: after a reload the settings are undefined again.
    let settings: unknown;
    return {
      // The skew changes only what the agent reads as the time. Its timers run by the true virtual
      // time.
      now: () => time.now + this.clockSkewMs,
      random: dice.fraction,
      after,
      whenOnline,
      connect: ({ received, closed }) => {
        store.count("sockets");
        const alive = () => this.page === page;
        this.line = store.openLine(
          { received: (frame) => alive() && received(frame), closed: () => alive() && closed() },
          this.online,
        );
        return this.line;
      },
      signingKey: {
        // Ed25519 takes no separate digest, hence the null. The delay goes through the page's
        // timers, so a killed page never gets its signature.
        sign: (bytes) =>
          new Promise((signed) =>
            after(dice.between(0, 5), () => signed(sign(null, bytes, this.keys.privateKey))),
          ),
      },
      trustedKeys: [store.desk.devices.publicKey],
      screenSettings: {
        read: () => settings,
        write(next) {
          settings = next;
        },
      },
      health: () => ({}),
      // A full disk is the simulation's own doing and is not noted. Whatever else is warned of
      // fails the audit of a trading day.
      warn: (text, cause) => cause === diskFull || this.warnings.push(`${text} ${cause ?? ""}`.trim()),
    };
  }

  private webTill(after: Surroundings["after"]): WebTill {
    const { store, kv, events } = this;
    const { time, dice } = store;

    /** One after another. A write may be committed although its page never hears of it. */
    const transact = <T>(work: () => T, writes = false) =>
      new Promise<T>((done, failed) => {
        // At time 1000, with the disk busy until 1030 and a draw of 10, the work is done at 1040,
        // after a wait of 40.
        this.busyUntil = Math.max(this.busyUntil, time.now) + dice.between(1, 40);
        const wait = this.busyUntil - time.now;
        if (writes && store.happens("killedWriting")) after(dice.between(0, wait), () => this.reload());
        // Half of the transactions die with their page before they commit. The others run on the
        // bare clock and commit all the same, but their answer still goes through the page's
        // timers.
        const schedule = dice.chance(0.5) ? after : time.after.bind(time);
        schedule(wait, () => {
          // Fails before the work is done, so a failed write has stored nothing at all.
          if (writes && store.happens("failedWrite")) return after(0, () => failed(diskFull));
          const result = work();
          after(1, () => done(result));
        });
      });

    const database: AgentDatabase = {
      // A missing key and a stored null both read as undefined.
      kvGet: (key) => transact(() => JSON.parse(kv.get(key) ?? "null") ?? undefined),
      kvPut: (key, value) => database.putEvents([], { [key]: value }),
      kvDelete: (key) => transact(() => void kv.delete(key), true),
      eventsAfter: (after, limit) =>
        transact(() =>
          this.storedEvents()
            .filter(({ id }) => id > after)
            .slice(0, limit),
        ),
      eventsOf: (ids) => transact(() => this.storedEvents().filter(({ id }) => ids.includes(id))),
      putEvents(stored, entries = {}) {
        // Turned into text at the call, so a change that the caller makes before the commit is not
        // stored. Events and entries go in together or not at all.
        const puts = [
          ...stored.map((event) => [events, event.id, JSON.stringify(event)] as const),
          ...Object.entries(entries).map(([key, value]) => [kv, key, JSON.stringify(value)] as const),
        ];
        return transact(() => {
          for (const [table, key, text] of puts) table.set(key, text);
        }, true);
      },
    };
    return {
      database,
      registration: () => this.registration,
      signedIn: () => this.signedIn,
      matchPin: async (pin) => testStaff.find((person) => person.pin === pin),
      printer: new TestPrinter(),
      // Counts as a write, so it too can fail or be cut short by a kill.
      erase: () =>
        transact(() => {
          kv.clear();
          events.clear();
        }, true),
    };
  }
}

const newKeys = () => generateKeyPairSync("ed25519");

function replace(table: Map<string, string>, image: ReadonlyMap<string, string>): void {
  table.clear();
  for (const [key, text] of image) table.set(key, text);
}

/**
 * A single object, recognised by identity in `reload` and `warn`.
 */
const diskFull = new Error("The disk is full");
