// UNBUILT
// Waits until this browser is registered, then gives the link to the web till's own agent.
import type { AgentLink } from "#core";

export async function openWebTillLink(): Promise<AgentLink> {
  throw new Error("This app has no web till");
}
