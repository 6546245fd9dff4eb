import { agentStore } from "#frame/agent/agent-store.ts";
import { isCutOff } from "#frame/agent/cut-off.ts";
import { linkStatus } from "#frame/agent/link-state.ts";
import { isBoardPreview } from "#frame/page/page.ts";

/**
 * Whether news reaches this screen. A till that has said nothing yet may leave the board on the menu that it kept; a
 * preview never has a state.
 */
export function isUpToDate(): boolean {
  if (isBoardPreview) return linkStatus() === "open";
  return linkStatus() === "open" && agentStore.state !== null && !isCutOff();
}
