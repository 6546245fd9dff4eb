// Head office's remote view and remote restart, as the agent relays them: requests go to the screen,
// answers come from it.
import type { MirrorFrame, RemoteInput } from "./screen-mirror.ts";

export type RemoteRequest = { sid: string } & (
  | { op: "ask"; by?: string; name?: string; mode?: string; ms?: number }
  | { op: "start"; by?: string; name?: string; mode?: string }
  | { op: "control"; on: boolean }
  | { op: "input"; input?: RemoteInput[] }
  | { op: "resync" }
  | { op: "end"; why?: string }
);

export type RemoteAnswer = { sid: string } & (
  | { op: "allow" | "deny" | "end" }
  | { op: "frame"; seq: number; frame: MirrorFrame }
);

export type RestartRequest = { id: string } & (
  | { op: "ask"; by?: string; name?: string; ms?: number }
  | { op: "end"; why?: string }
);

export type RestartAnswer = { id: string } & (
  | { op: "waiting"; update?: string; failed?: { version: string; reason: string; at: number } }
  | { op: "refused" | "cancelled"; why: string }
  | { op: "counting"; update?: string }
  | { op: "restarting"; update?: string; why?: string }
);
