import { agentStore } from "#frame/agent/agent-store.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { isBoardPreview, isWebTill } from "#frame/page/page.ts";

/**
 * Whether news reaches this screen. A web till's agent is always there, but hears only through head office. A till
 * that has said nothing yet may leave the board on the menu that it kept; a preview never has a state.
 */
export function isUpToDate(): boolean {
  if (isBoardPreview) return linkStatus() === "open";
  const heard = linkStatus() === "open" && agentStore.state !== null;
  return heard && !(isWebTill && agentStore.status?.cloud === "down");
}
