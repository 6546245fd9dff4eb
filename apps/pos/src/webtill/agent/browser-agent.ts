import type { AgentLink } from "#core";
import type { WebTill } from "./web-till.ts";

export async function openBrowserAgent(_till: WebTill): Promise<AgentLink> {
  throw new Error("This app has no web till");
}
