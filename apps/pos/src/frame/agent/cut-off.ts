import { isWebTill } from "../page/page.ts";
import { agentStore } from "./agent-store.ts";

/**
 * Whether this screen and the store's others hear nothing of each other, though its agent answers: a web till's is in
 * its own page, and reaches the rest of the store only through head office.
 */
export function isCutOff(): boolean {
  return isWebTill && agentStore.status?.cloud === "down";
}
