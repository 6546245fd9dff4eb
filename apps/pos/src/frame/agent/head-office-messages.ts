// The remote view's and the remote restart's way to and from the real agent. Each has one handler.
import type { RemoteAnswer, RemoteRequest, RestartAnswer, RestartRequest, ScreenMessage } from "#core";
import { openAgentLink } from "./link-state.ts";

export const headOfficeHandlers: {
  remote?: (request: RemoteRequest) => void;
  restart?: (request: RestartRequest) => void;
} = {};

export function onRemoteMessage(handler: (request: RemoteRequest) => void): void {
  headOfficeHandlers.remote = handler;
}

export function onRestartMessage(handler: (request: RestartRequest) => void): void {
  headOfficeHandlers.restart = handler;
}

/** False, with nothing sent, while the link is not open. */
export function sendRemote(answer: RemoteAnswer): boolean {
  return sendIfOpen({ ...answer, t: "remote" });
}

export function sendRestart(answer: RestartAnswer): boolean {
  return sendIfOpen({ ...answer, t: "restart" });
}

function sendIfOpen(message: ScreenMessage): boolean {
  const link = openAgentLink();
  link?.send(message);
  return link !== undefined;
}
