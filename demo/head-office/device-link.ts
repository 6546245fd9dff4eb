// Head office's end of one device's link, on whatever carries its frames. It believes nothing that the device has
// not signed: neither who it is, nor any of its events.
import {
  type CloudMessage,
  type CustomerCard,
  canonicalJson,
  cloudHelloText,
  type DeviceMessage,
  type Driver,
  decodeJson,
  type EventEnvelope,
  failureText,
  isRecord,
  omitAbsent,
  type PlatformStates,
} from "#core";
import type { SharedStore, StoreListener } from "../shared-store.ts";
import type { DeviceLogs } from "./device-logs.ts";
import type { DeviceCertificate, DeviceRegister } from "./devices.ts";
import type { OfficeListener, StandInHeadOffice } from "./head-office.ts";

/**
 * Applies when the desk sets no `eventsPerAnswer`. A device that lacks more gets the rest through
 * later heartbeats, as its vector moves on.
 */
const mostEventsPerAnswer = 500;
const platforms: PlatformStates = { ubereats: "live", mrd: "live" };

/** What head office has for all of its devices. */
export interface DeviceDesk {
  store: SharedStore;
  devices: DeviceRegister;
  logs: DeviceLogs;
  office: Pick<
    StandInHeadOffice,
    "listeners" | "requested" | "search" | "history" | "addresses" | "answerOffer"
  >;
  drivers: Driver[];
  customerCards(): CustomerCard[];
  /** A text that nobody can guess. */
  secret(): string;
  eventsPerAnswer?: number;
  now(): number;
}

/**
 * All that a link needs from its transport, so it never touches a socket itself.
 */
interface Wire {
  send(message: CloudMessage): void;
  close(): void;
}

type Sent<Kind> = Extract<DeviceMessage, { kind: Kind }>;

/**
 * A link sends a challenge, waits for a signed `HELLO`, and only then answers other messages.
 * `cert` marks the step: while it is unset, any failure closes the wire.
 */
export class DeviceLink {
  /**
   * New for each link and part of the text that the device signs, so a signature made for another
   * connection does not fit this one.
   */
  private readonly nonce: string;
  /** Once it has proved who it is. */
  private cert: DeviceCertificate | undefined;
  private listener: OfficeListener | undefined;
  /**
   * Both listeners are kept as fields because `closed` must delete the very same objects that
   * `greet` added.
   */
  private readonly storeListener: StoreListener = { published: () => this.sendCatalog() };
  private readonly wipeListener = (device: string) => device === this.cert?.device && this.sendWipe();

  constructor(
    private readonly desk: DeviceDesk,
    private readonly wire: Wire,
  ) {
    this.nonce = desk.secret();
    wire.send({ kind: "CHALLENGE", nonce: this.nonce });
  }

  /**
   * Anything thrown while a frame is handled ends up here as an `ERROR`. A device that has proved
   * itself keeps its link after one.
   */
  received(frame: string): void {
    try {
      const message = decodeJson(frame);
      if (!isDeviceMessage(message)) throw new Error("That is no message");
      if (message.kind === "HELLO") this.greet(message);
      else if (this.cert) this.answer(message, this.cert);
      else throw new Error("Say who you are first");
    } catch (failure) {
      this.wire.send({ kind: "ERROR", error: failureText(failure) });
      if (!this.cert) this.wire.close();
    }
  }

  /**
   * May run twice, once from `sendWipe` and again when the socket closes. Deleting a listener that
   * is already gone does nothing.
   */
  closed(): void {
    const { store, devices, office } = this.desk;
    store.listeners.delete(this.storeListener);
    devices.wipeListeners.delete(this.wipeListener);
    if (this.listener) office.listeners.delete(this.listener);
  }

  private greet({ store, device, role, auth }: Sent<"HELLO">): void {
    const { desk, wire } = this;
    const cert = desk.devices.find(device)?.cert;
    // The certificate must match the registered one in full, whatever the order of its keys, and
    // the signature must cover this link's nonce. `signedBy` also refuses a device whose wipe is
    // confirmed.
    const genuine =
      cert?.store === store &&
      cert.role === role &&
      canonicalJson(auth.cert) === canonicalJson(cert) &&
      desk.devices.signedBy(device, cloudHelloText(this.nonce, store, device), auth.sig);
    if (!genuine) throw new Error("This device is not known here");
    // A second valid `HELLO` changes nothing; going on would add another office listener and lose
    // hold of the first.
    if (this.cert) return;
    // Must be set before `sendWipe`, which looks up the device through it.
    this.cert = cert;
    desk.devices.wipeListeners.add(this.wipeListener);
    // A device with a wipe on order gets that instead of a welcome, and `sendWipe` takes the
    // listener just added away again.
    if (this.sendWipe()) return;
    wire.send({ kind: "WELCOME", vv: desk.logs.vector(), aggregators: platforms });
    wire.send({ kind: "DRIVERS", drivers: desk.drivers });
    this.listener = { told: (message) => wire.send(message), sells: role === "till" };
    desk.office.listeners.add(this.listener);
    desk.store.listeners.add(this.storeListener);
  }

  private answer(message: DeviceMessage, { device, role }: DeviceCertificate): void {
    const { desk, wire } = this;
    const { office, logs, devices } = desk;
    // Looked up for each message, since a wipe can be ordered while the link is open.
    const wipe = devices.find(device)?.wipe;
    // A device that is to be wiped is told nothing more, but what it has sold still counts.
    if (wipe && message.kind !== "WIPE_ACK" && message.kind !== "UPLOAD") return;
    switch (message.kind) {
      case "HB": {
        // Makes up for a catalog that was published while the device was away: one that reports
        // version 4 when the store has 5 is sent the catalog before its heartbeat is answered.
        if (message.cfg_version < desk.store.catalog.version) this.sendCatalog();
        const events = logs.missing(message.vv, desk.eventsPerAnswer ?? mostEventsPerAnswer);
        wire.send({ kind: "HB_RESP", vv: logs.vector(), aggregators: platforms, events });
        break;
      }
      case "UPLOAD":
        // The acknowledgement goes out even if an event is refused, ahead of the `ERROR`, so the
        // device learns from the vector how far its log was taken.
        try {
          this.takeEvents(message.events, device);
        } finally {
          wire.send({ kind: "UPLOAD_ACK", mid: message.mid, vv: logs.vector() });
        }
        break;
      case "AGG_ACK": {
        const { kind: _kind, ...answer } = message;
        if (role !== "till") throw new Error("Only a till answers for an order");
        office.answerOffer(answer);
        break;
      }
      case "CUSTOMER_COPY":
        if (role !== "till") throw new Error("Only a till keeps customers");
        wire.send({
          kind: "CUSTOMER_COPY",
          secret: desk.secret(),
          cards: desk.customerCards(),
          at: desk.now(),
        });
        break;
      case "CUSTOMER_SEARCH":
        this.reply({ kind: "CUSTOMER_RESULT", id: message.id }, async () => ({
          cards: await office.search(message.q),
        }));
        break;
      case "CUSTOMER_HISTORY":
        this.reply({ kind: "CUSTOMER_RESULT", id: message.id }, async () => ({
          history: await office.history(omitAbsent({ id: message.customer, phone: message.phone })),
        }));
        break;
      case "GEO_SUGGEST":
        // The empty `hits` stay in the frame if the lookup fails, so the answer carries a list
        // beside its error.
        this.reply({ kind: "GEO_RESULT", id: message.id, hits: [] }, async () => ({
          hits: await office.addresses(message.q, message.limit),
        }));
        break;
      case "REQ":
        this.reply({ kind: "REQ_RESULT", id: message.id }, async () => ({
          result: await office.requested(message.op, message.args),
        }));
        break;
      case "WIPE_ACK":
        if (message.id !== wipe?.id) throw new Error("No such wipe was ordered");
        // From here on `signedBy` turns the device down, so it can neither greet again nor upload
        // newly signed events.
        devices.confirmWipe(device);
        break;
    }
  }

  /** Takes them up to the first that is not in order, or not the device's own. */
  private takeEvents(events: readonly EventEnvelope[], device: string): void {
    // With 5 events held, a batch of 4 to 7 skips 4 and 5 if their signatures match, then takes 6
    // (5 + 0 + 1) and 7 (5 + 1 + 1). A batch that starts at 9 is left alone.
    const { logs, devices, store } = this.desk;
    const held = logs.of(device);
    const fresh: EventEnvelope[] = [];
    try {
      for (const event of events) {
        const { sig, ...signed } = event;
        // Sequence numbers start at 1, so event 1 sits at index 0.
        const earlier = held[event.seq - 1];
        if (earlier?.sig === sig) continue;
        if (earlier) throw new Error(`Event ${event.seq} of ${device} is another one here`);
        // An earlier batch is still on its way. The vector tells the device where to go on.
        if (event.seq !== held.length + fresh.length + 1) return;
        const own = event.device === device && event.store === store.id && sig.startsWith("ed1:");
        // The signature covers the event without its `sig` field, and the `ed1:` prefix is no part
        // of the signature itself.
        if (!own || !devices.signedBy(device, canonicalJson(signed), sig.slice("ed1:".length))) {
          throw new Error(`Event ${event.seq} is not signed by ${device}`);
        }
        fresh.push(event);
      }
    } finally {
      // Runs on an early return or a throw as well, so the good events before a bad one are kept.
      logs.take(fresh);
    }
  }

  /**
   * The work ends after `received` has returned, so its failures must be caught here. They go out
   * in the same frame, under the same id, with an `error` field.
   */
  private reply(frame: CloudMessage, work: () => Promise<object>): void {
    void work()
      .catch((failure) => ({ error: failureText(failure) }))
      .then((fields) => this.wire.send({ ...frame, ...fields }));
  }

  private sendCatalog(): void {
    this.wire.send({ kind: "CONFIG", catalog: this.desk.store.catalog });
  }

  private sendWipe(): boolean {
    const { devices } = this.desk;
    const wipe = devices.find(this.cert?.device)?.wipe;
    if (!wipe) return false;
    // Listeners go first, so that neither catalogs nor office messages follow the wipe. The wire
    // stays open for the device's last uploads and its `WIPE_ACK`.
    this.closed();
    this.wire.send({ kind: "WIPE", wipe, sig: devices.sign(wipe) });
    return true;
  }
}

/** A field that is missing or of the wrong kind fails where it is read, and is answered with an `ERROR`. */
function isDeviceMessage(value: unknown): value is DeviceMessage {
  // Checks only that there is a `kind`.
  return isRecord(value) && typeof value.kind === "string";
}
