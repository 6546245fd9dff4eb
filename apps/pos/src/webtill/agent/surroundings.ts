// All that the agent takes from the world beside the web till's own things. The browser gives it in
// browser-agent.ts; tests and the simulation give their own.
import type { SigningKey, UnknownRecord } from "#core";

export interface CloudSocket {
  /** False when the socket is not open. */
  send(frame: string): boolean;
  close(): void;
}

export interface SocketListener {
  received(frame: string): void;
  /** Also when it failed, or never opened. */
  closed(): void;
}

export interface Surroundings {
  now(): number;
  /** From 0 up to 1. */
  random(): number;
  /** Gives the way to call it off. */
  after(ms: number, run: () => void): () => void;
  /** Opens a socket to head office. The listener hears nothing before this has returned. */
  connect(listener: SocketListener): CloudSocket;
  whenOnline(run: () => void): void;
  signingKey: SigningKey;
  /** Head office's public keys that may sign a wipe. */
  trustedKeys: readonly string[];
  /** Never throws. Undefined removes the settings. */
  screenSettings: { read(): unknown; write(settings: object | undefined): void };
  /** What only the page can tell of its health. */
  health(): UnknownRecord;
  warn(text: string, cause?: unknown): void;
}

export function every({ after }: Pick<Surroundings, "after">, ms: number, run: () => void): void {
  after(ms, function tick() {
    after(ms, tick);
    run();
  });
}
