// How something plugs into the stand-in agent: a card terminal, a reader, the pairing of screens. Each is one
// file that calls `agent.plug`, and gives only the members that it needs. A table of the model's is a peer too.
import type { IncomingMessage, ServerResponse } from "node:http";
import type {
  AgentCommandName,
  AgentMessage,
  AgentStatus,
  AuthMessage,
  CommandArgs,
  EventEnvelope,
  PairingState,
  ResultOf,
  ScreenMessage,
} from "#core";

/** One screen's socket. A peer keeps what it knows of a screen in a `WeakMap` by this record. */
export interface Screen {
  /** How it last introduced itself: a waiting screen does so again when it is renamed. */
  auth: AuthMessage;
  ip: string;
  /** It has had its `hello`: its commands run, and it hears of every change. */
  admitted: boolean;
  send(message: AgentMessage): void;
  close(): void;
}

/** Gives the command's result or a promise of it, or throws its refusal. */
export type PeerHandler<Result = unknown> = (args: CommandArgs, screen: Screen) => Result | Promise<Result>;

/** A refusal whose `ack` carries a result beside the error. */
export class RefusalWithResult extends Error {
  constructor(
    message: string,
    readonly result: unknown,
  ) {
    super(message);
  }
}

export interface AgentPeer {
  /** A peer that is plugged in later goes before the earlier ones. */
  handlers?: { [Name in AgentCommandName]?: PeerHandler<ResultOf<Name>> };
  /** Its fields of that screen's status. `agent.pushStatus()` sends them before the next second is over. */
  status?(screen: Screen): AgentStatus;
  /** Gets every event of the store once, the stored ones first. */
  fold?(event: EventEnvelope): void;
  /** Keeps a screen that has just introduced itself waiting, or turns it away. `agent.admit(screen)` lets it in. */
  holdsBack?(screen: Screen): (PairingState & { forget?: boolean }) | undefined;
  /** Whatever an admitted screen sends beside commands. */
  received?(message: ScreenMessage, screen: Screen): void;
  left?(screen: Screen): void;
  /** On the agent's own port. True when it took the request. */
  http?(request: IncomingMessage, response: ServerResponse): boolean;
  /** Ends its timers when the agent goes away. */
  stop?(): void;
}
