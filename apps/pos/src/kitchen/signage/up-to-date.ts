import { agentStore } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { isWebTill } from "#frame/page/page.ts";

/** Whether news reaches this screen. A web till's agent is always there, but hears only through head office. */
export function isUpToDate(): boolean {
  return linkStatus() === "open" && !(isWebTill && agentStore.status?.cloud === "down");
}
