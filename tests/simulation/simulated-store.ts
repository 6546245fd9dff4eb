// Head office and the lines to it, in virtual time. The code at both ends of a line is the real one.
import type { Catalog, CloudMessage, DeviceMessage } from "#core";
import { Dice, testCatalog, testDayStart } from "#core/testing";
import type { CloudSocket, SocketListener } from "../../apps/pos/src/webtill/agent/surroundings.ts";
import { DemoFolder } from "../../demo/demo-folder.ts";
import { type DeviceDesk, DeviceLink } from "../../demo/head-office/device-link.ts";
import { DeviceLogs } from "../../demo/head-office/device-logs.ts";
import { DeviceRegister } from "../../demo/head-office/devices.ts";
import { SharedStore } from "../../demo/shared-store.ts";
import { VirtualTime } from "./virtual-time.ts";

/** The odds of each mishap, for every message or write. */
export const noMishaps = { late: 0, repeated: 0, failedWrite: 0, killedWriting: 0 };

export interface Line extends CloudSocket {
  /** Both ends hear of it. */
  cut(): void;
  /** Nothing passes any more, and nobody is told. */
  mute(): void;
  /** As if head office had sent it. */
  tell(message: CloudMessage | object): void;
}

const unanswered = () => new Promise<never>(() => {});

export class SimulatedStore {
  readonly time = new VirtualTime(testDayStart);
  readonly dice: Dice;
  readonly desk: DeviceDesk;
  odds = noMishaps;
  /** How often each thing has happened. */
  readonly tally: Record<string, number> = {};
  /** Head office's `ERROR` messages. */
  readonly complaints: string[] = [];
  /** What reaches head office; false keeps it from being answered. */
  overhear: (message: DeviceMessage) => boolean = () => true;

  constructor(seed: number, catalog: Catalog = testCatalog()) {
    this.dice = Dice.ofSeed(seed);
    const premises = { store: new SharedStore(catalog), folder: new DemoFolder(), now: () => this.time.now };
    this.desk = {
      ...premises,
      devices: new DeviceRegister(premises),
      logs: new DeviceLogs(premises),
      office: {
        listeners: new Set(),
        requested: unanswered,
        search: unanswered,
        history: unanswered,
        addresses: unanswered,
        answerOffer() {},
      },
      drivers: [],
      customerCards: () => [],
      secret: () => String(this.dice.fraction()),
      // So few that a till is told in many parts what it lacks.
      eventsPerAnswer: 5,
    };
  }

  count(what: string, times = 1): void {
    this.tally[what] = (this.tally[what] ?? 0) + times;
  }

  happens(mishap: keyof typeof noMishaps): boolean {
    const happened = this.dice.chance(this.odds[mishap]);
    if (happened) this.count(mishap);
    return happened;
  }

  openLine(listener: SocketListener, reachable: boolean): Line {
    let link: DeviceLink | undefined;
    let state: "opening" | "open" | "mute" | "closed" = "opening";
    const up = this.direction(() => state === "open" || state === "closed");
    const down = this.direction(() => state === "open");

    const close = () => {
      if (state !== "mute") state = "closed";
      up(() => link?.closed());
    };
    const cut = () => {
      close();
      listener.closed();
    };
    const tell: Line["tell"] = (message) => {
      const frame = JSON.stringify(message);
      down(() => listener.received(frame));
    };
    const send = (message: CloudMessage) => {
      if (message.kind === "ERROR") this.complaints.push(message.error);
      // Sealing the copy takes the platform's own time, which no seed decides.
      if (message.kind !== "CUSTOMER_COPY") tell(message);
    };

    this.time.after(this.dice.between(5, 100), () => {
      if (state !== "opening") return;
      if (!reachable) return cut();
      state = "open";
      link = new DeviceLink(this.desk, { send, close: cut });
    });
    return {
      close,
      cut,
      tell,
      mute() {
        state = "mute";
      },
      send: (frame) => {
        if (state === "opening" || state === "closed") return false;
        up(() => this.overhear(JSON.parse(frame)) && link?.received(frame));
        return true;
      },
    };
  }

  /** Delivers in order, but for what comes late or twice. */
  private direction(passes: () => boolean): (deliver: () => void) => void {
    const { time, dice } = this;
    let lastArrival = 0;
    return (deliver) => {
      const arrive = () => passes() && deliver();
      lastArrival = Math.max(lastArrival, time.now + dice.between(5, 100));
      time.after(this.happens("late") ? dice.between(500, 20_000) : lastArrival - time.now, arrive);
      if (this.happens("repeated")) time.after(dice.between(100, 20_000), arrive);
    };
  }
}
