// What the in-page agent needs of the rest of the web till: its registration, its database, its people and
// its printer.
import type {
  AgentPrinter,
  Catalog,
  EventEnvelope,
  PrivateKeyRecord,
  RosterSync,
  StaffMember,
  StockPlan,
} from "#core";

export type WebTillRole = "till" | "kds" | "board";

/** The fields of the stored registration that the agent reads. */
export interface AgentRegistration {
  device: string;
  role: WebTillRole;
  cert: { till_index?: number };
  identity?: { till_slots?: number };
  store: { id: string; name: string };
  catalog: Catalog;
  staff: readonly StaffMember[];
  privateKey: PrivateKeyRecord;
  roster?: RosterSync | null;
  plan?: StockPlan | null;
}

export interface AgentDatabase {
  kvGet(key: string): Promise<unknown>;
  kvPut(key: string, value: unknown): Promise<void>;
  kvDelete(key: string): Promise<void>;
  /** All or nothing, and on the disk when it resolves: an event that head office has must not be lost here. */
  putEvents(events: readonly EventEnvelope[], entries?: Record<string, unknown>): Promise<void>;
  /** Those with a greater id, in the order of their ids, and no more than `limit`. */
  eventsAfter(id: string, limit?: number): Promise<EventEnvelope[]>;
  /** Without those that are not stored. */
  eventsOf(ids: readonly string[]): Promise<EventEnvelope[]>;
}

export interface WebTill {
  /** As last refreshed. It goes on answering after a wipe. */
  registration(): AgentRegistration;
  database: AgentDatabase;
  signedIn(): StaffMember | undefined;
  /** Counts a wrong PIN, and throws the lockout's message. `approver`: the person is asked to approve. */
  matchPin(pin: string, role?: string, approver?: boolean): Promise<StaffMember | null | undefined>;
  printer: AgentPrinter;
  /**
   * For a remote wipe: refuses every later write, deletes the database and signs out, without a reload.
   * Fails while any data is left, and may then be called again.
   */
  erase(): Promise<void>;
}
