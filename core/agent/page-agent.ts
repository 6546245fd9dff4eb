// A store agent (the web till's, the practice sandbox, the development mock, the demo's) as far as the
// model needs to know it.
import type { RosterSync } from "../attendance/roster.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import type { Projector } from "../orders/projector.ts";
import type { CardTransaction, DeviceRole } from "../protocol/agent-status.ts";
import type { GuardContext } from "../roles/guard-command.ts";
import type { Sessions } from "./sessions.ts";

export type UnsignedEvent = Omit<EventEnvelope, "sig">;

/** One object for the agent's whole life. Every field is read when a command's turn comes, so it may change. */
export interface PageAgent {
  projector: Projector;
  /** One from head office or from storage goes through `usableCatalog` before it is put here, or in a projector. */
  catalog: Catalog;
  device: string;
  store: string;
  /** A till when absent. A menu board records nothing. */
  role?: DeviceRole;
  /** Head office has wiped the device: it records nothing more, and knows no customers. */
  wiped?: boolean;
  /** Till 1 of 1 when absent. */
  tillIndex?: number;
  tillCount?: number;
  /** Of this device's last stored event. Recording counts it on. */
  seq: number;
  /**
   * Without one, anybody may do anything and `approved_by` is taken as it comes.
   * Its `roles` are the catalogue's when absent.
   */
  guard?: GuardContext;
  /** Without them, nobody is ever signed in. */
  sessions?: Sessions;
  roster?: RosterSync | null;
  /** What events carry while no trading day is open; the device's date when absent. */
  dayWhenClosed?: string;
  /** The card terminal's transactions, where one is linked: nothing lowers what a card is out for. */
  cards?(): readonly CardTransaction[];
  now(): number;
  /** From 0 up to 1, for ids. The platform's generator when absent. */
  random?(): number;
  /** The platform's timer when absent. */
  after?(ms: number, run: () => void): void;
  sign(event: UnsignedEvent): string | Promise<string>;
  /** Keeps all of the events or none. When it fails, so does the command, and nothing is folded. */
  save?(events: readonly EventEnvelope[]): void | Promise<void>;
  /** Hears of the new events, own or taken in, once they are folded; of none after a repeated command. */
  folded?(events: readonly EventEnvelope[]): void;
  statusChanged?(): void;
}

export function later(agent: PageAgent, ms: number, run: () => void): void {
  if (agent.after) agent.after(ms, run);
  else setTimeout(run, ms);
}

export function isTill({ role = "till" }: PageAgent): boolean {
  return role === "till";
}
