import { screenKind } from "../page/page.ts";
import { agentStore } from "./agent-store.ts";

/** Guests watch this screen, and nobody is near to answer what it asks. */
export function isGuestScreen(): boolean {
  return screenKind === "board" || agentStore.homeRole === "board";
}
