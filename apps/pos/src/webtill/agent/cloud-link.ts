// The one socket to head office: opened again after every drop, and given up when it has gone silent.
import { type CloudMessage, type DeviceMessage, readCloudMessage } from "#core";
import type { CloudSocket, Surroundings } from "./surroundings.ts";

const firstDelayMs = 1000;
const onlineDelayMs = 500;
const longestDelayMs = 15_000;

// Without Wi-Fi a socket can stay open for minutes. A slow line looks the same while a large message is on its way,
// so each socket that was given up makes the next one wait twice as long.
const firstPatienceMs = 10_000;
const longestPatienceMs = 80_000;

interface LinkListener {
  /** `reply` goes nowhere, and gives false, once the message's socket is gone. */
  received(message: CloudMessage, reply: (answer: DeviceMessage) => boolean): void;
  dropped(wasConnected: boolean): void;
}

export class CloudLink {
  /** From head office's welcome until the socket closes. */
  connected = false;
  private socket: CloudSocket | undefined;
  private delayMs = firstDelayMs;
  private patienceMs = firstPatienceMs;
  private openedAt = 0;
  private stopWatching: (() => void) | undefined;
  private ended = false;

  constructor(
    private readonly world: Surroundings,
    private readonly listener: LinkListener,
  ) {}

  start(): void {
    this.world.whenOnline(() => {
      if (this.connected) return;
      this.delayMs = onlineDelayMs;
      this.drop();
    });
    this.connect();
  }

  welcomed(): void {
    this.connected = true;
    this.delayMs = firstDelayMs;
  }

  /** Lost, and false, unless the socket is open. */
  send(message: DeviceMessage): boolean {
    return this.socket?.send(JSON.stringify(message)) ?? false;
  }

  /** The socket is given up unless head office says something soon. */
  expectAnswer(): void {
    this.stopWatching ??= this.world.after(this.patienceMs, () => {
      this.patienceMs = Math.min(this.patienceMs * 2, longestPatienceMs);
      this.drop();
    });
  }

  /** Closes the socket, without waiting for a line that may be dead to confirm it, and tries again later. */
  drop(): void {
    const { socket, connected, world } = this;
    if (!socket) return;
    this.socket = undefined;
    this.connected = false;
    this.endWatch();
    socket.close();
    world.after(this.delayMs * (0.5 + world.random() / 2), () => this.connect());
    this.delayMs = Math.min(this.delayMs * 2, longestDelayMs);
    this.listener.dropped(connected);
  }

  /** For good. */
  end(): void {
    this.ended = true;
    this.drop();
  }

  private connect(): void {
    if (this.ended) return;
    const isCurrent = () => this.socket === socket;
    const socket = this.world.connect({
      received: (frame) => isCurrent() && this.hear(frame, (answer) => isCurrent() && this.send(answer)),
      closed: () => isCurrent() && this.drop(),
    });
    this.socket = socket;
    this.openedAt = this.world.now();
    this.expectAnswer();
  }

  private hear(frame: string, reply: (answer: DeviceMessage) => boolean): void {
    this.endWatch();
    if (this.world.now() - this.openedAt > longestPatienceMs) this.patienceMs = firstPatienceMs;
    const message = readCloudMessage(frame);
    // Until the welcome no heartbeat would notice a silence.
    if (!this.connected && message?.kind !== "WELCOME") this.expectAnswer();
    if (message) this.listener.received(message, reply);
  }

  private endWatch(): void {
    this.stopWatching?.();
    this.stopWatching = undefined;
  }
}
