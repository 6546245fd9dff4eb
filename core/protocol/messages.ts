// What screens and store agents say to each other: JSON text frames on a socket, plain records inside
// the page. Either side ignores kinds that it does not know and fields that it does not read.
import type { Catalog } from "../catalog/catalog.ts";
import type { TillState } from "../orders/till-state.ts";
import type { UnknownRecord } from "../values/records.ts";
import type { AgentStatus, DeviceRole } from "./agent-status.ts";
import type { RemoteAnswer, RemoteRequest, RestartAnswer, RestartRequest } from "./head-office-messages.ts";
import type { StatePatch } from "./state-patch.ts";

export type ScreenKind = "till" | "kds" | "board";

/** This screen is not, or not yet, allowed by its agent. */
export interface PairingState {
  state: "waiting" | "denied" | "expired" | "busy" | "locked";
  /** The till that decides. */
  device: string;
  code?: string;
  /** The name under which that till sees this screen. */
  name?: string;
  error?: string;
}

export interface AuthMessage {
  t: "auth";
  token?: string;
  name: string;
  kind: ScreenKind;
  /** The native shell's resolver chose this agent. */
  failover?: true;
  /** This screen reads the `lists` of a patch. An older one gets those lists whole whenever an entry changes. */
  lists_by_id?: true;
  /** This screen reads `catalog`. An older one gets a whole `hello` with each new menu. */
  reads_catalog?: true;
}

export interface CommandMessage {
  t: "cmd";
  rid: string;
  name: string;
  args: UnknownRecord;
}

export interface HelloMessage {
  t: "hello";
  device: string;
  role: DeviceRole;
  store?: string;
  catalog?: Catalog;
  /** Null on a device that has yet to join a store. */
  state: TillState | null;
  status?: AgentStatus;
  /** Absent counts as true. */
  paired?: boolean;
  /** Absent counts as 0. */
  rev?: number;
}

export interface AckMessage {
  t: "ack";
  rid: string;
  ok: boolean;
  /** May also stand beside an error. */
  result?: unknown;
  error?: string;
}

/** The `error` by which a screen learns that its operator's session has ended. */
export const signedOutRefusal = "Sign in on the till first";

export type ScreenMessage =
  | AuthMessage
  | CommandMessage
  | ({ t: "remote" } & RemoteAnswer)
  | ({ t: "restart" } & RestartAnswer)
  | { t: "snapshot" };

export type AgentMessage =
  | HelloMessage
  | AckMessage
  | { t: "state"; state: TillState }
  /**
   * To a screen whose `auth` says `reads_catalog`, in place of a second `hello` wherever `adoptCatalog` goes on with the
   * state, which then comes by patches.
   */
  | { t: "catalog"; device: string; role: DeviceRole; catalog: Catalog }
  | ({ t: "patch" } & StatePatch)
  | { t: "status"; status: AgentStatus }
  | ({ t: "pairing"; forget?: boolean } & PairingState)
  | { t: "paired"; token: string }
  | ({ t: "remote" } & RemoteRequest)
  | ({ t: "restart" } & RestartRequest);

/** The way to any agent. The screen sets the callbacks; the agent never changes a record it has sent. */
export interface AgentLink {
  send(message: ScreenMessage): void;
  close(): void;
  onopen?: () => void;
  onmessage?: (message: AgentMessage) => void;
  onclose?: () => void;
}
