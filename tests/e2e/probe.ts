// Runs inside the page beside the app, for runs about the link itself: they need to send a bare command
// and to see the whole mirror, which no screen allows.
import { agentCommand } from "#frame/agent/agent-command.ts";
import { agentStore } from "#frame/agent/agent-store.ts";
import { agentUrl, linkStatus, pairingState } from "#frame/agent/link-state.ts";

// These runs also send what no screen could: unknown names, missing arguments.
const sendAnything = agentCommand as (name: string, args?: object, timeoutMs?: number) => Promise<unknown>;

const probe = {
  linkStatus,
  agentUrl,
  pairingState,
  askAgain: async () => (await import("#frame/agent/agent-link.ts")).askAgain(),
  store: (): typeof agentStore => JSON.parse(JSON.stringify(agentStore)),
  /** Gives the result, or the failure's text. */
  command: (name: string, args?: object, timeoutMs?: number) =>
    sendAnything(name, args, timeoutMs).catch((error: Error) => error.message),
};

declare global {
  interface Window {
    probe: typeof probe;
  }
}

window.probe = probe;
