// An agent that lives inside the page (the web till's, the practice sandbox, the development mock),
// as far as the model needs to know it.
import type { RosterSync } from "../attendance/roster.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { EventEnvelope } from "../events/envelope.ts";
import type { Projector } from "../orders/projector.ts";
import type { GuardContext } from "../roles/guard-command.ts";

export type UnsignedEvent = Omit<EventEnvelope, "sig">;

/** One object for the agent's whole life. Every field is read when a command's turn comes, so it may change. */
export interface PageAgent {
  projector: Projector;
  catalog: Catalog;
  device: string;
  store: string;
  /** Till 1 of 1 when absent. */
  tillIndex?: number;
  tillCount?: number;
  /** Of this device's last stored event. Recording counts it on. */
  seq: number;
  /** Without one, anybody may do anything and `approved_by` is taken as it comes. */
  guard?: GuardContext;
  roster?: RosterSync | null;
  /** What events carry while no trading day is open; the device's date when absent. */
  dayWhenClosed?: string;
  now(): number;
  sign(event: UnsignedEvent): string | Promise<string>;
  /** Keeps all of the events or none. When it fails, so does the command, and nothing is folded. */
  save?(events: readonly EventEnvelope[]): void | Promise<void>;
}
