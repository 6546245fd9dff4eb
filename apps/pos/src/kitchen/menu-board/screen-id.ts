// The name under which head office knows this screen.
import { agentStore } from "#frame/agent/agent-store.ts";
import { homeTill } from "#frame/agent/screen-home.ts";
import { isBoardPreview, urlParams } from "#frame/page/page.ts";
import { keptStorage } from "#frame/page/web-storage.ts";

const storageKey = "korvu.board.screen";

/** Empty until an agent has named its device. One that stands in for this screen's own does not rename the screen. */
export function boardScreenId(): string {
  const { device, homeRole } = agentStore;
  if (!device && !isBoardPreview) return "";
  return urlParams.get("screen") || (homeRole === "board" && !isBoardPreview ? homeTill() : keptScreenId());
}

function keptScreenId(): string {
  const kept = keptStorage.read(storageKey);
  if (kept) return kept;
  const made = `tv-${Array.from({ length: 6 }, () => Math.floor(Math.random() * 36).toString(36)).join("")}`;
  return keptStorage.write(storageKey, made) ? made : "board1";
}
