// What a command works with: the state, the catalogue, and what the running agent says of the moment.
// A command is a pure function of these and its arguments.
import type { Punch } from "../attendance/attendance-view.ts";
import type { Roster } from "../attendance/roster.ts";
import type { Catalog } from "../catalog/catalog.ts";
import type { EventDraft } from "../events/envelope.ts";
import type { TillState } from "../orders/till-state.ts";
import type { UnknownRecord } from "../values/records.ts";

export interface CommandContext {
  device: string;
  /** This is till `tillIndex` of `tillCount`; order numbers are interleaved by it. */
  tillIndex: number;
  tillCount: number;
  staff: string;
  /** From the staff list, by staff id. */
  staffName?(id: string): string | undefined;
  now: number;
  /** For ids. The platform's generator when absent. */
  random?(): number;
  /** What the books say lay there at that instant. */
  stockAt?(code: string, at: number, location?: string): number;
  punches?: readonly Punch[];
  roster?: Roster;
  /** Cents an hour by staff id. */
  rates?: Record<string, number>;
  /** Devices whose events have not all reached this agent. */
  unsynced?: string[];
  chains?: UnknownRecord;
  deliveryFee?: number;
}

export interface CommandEnv {
  state: TillState;
  catalog: Catalog;
  context: CommandContext;
  /** A new id of the context's `now`; each is greater than the one before. */
  newId(): string;
}

/** Outside input: read it with the readers of arguments.ts. */
export type CommandArgs = UnknownRecord;

/** Gives the events to record (none for a repeat), or throws a `DomainError`. */
export type Command = (env: CommandEnv, args: CommandArgs) => EventDraft[];
