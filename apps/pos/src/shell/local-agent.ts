// The store agent on this device, if it is a till: starts it, waits for it, and knows its port.
// Whether the device is a till is the native layer's setting; the shell's `mode` only follows it.
import { pause } from "#native/pause.ts";
import { type AgentPlugin, agentStatus } from "#native/plugins.ts";
import type { Shell } from "./shell.ts";

const mostTries = 20;
const tryEveryMs = 500;

export interface LocalAgent {
  /** 0 while unknown. */
  port(): number;
  /** Gives the port, or 0. Callers at the same time share one check, so the service is started once. */
  check(): Promise<number>;
  /** For an agent that stopped answering: it may have to be started, or be back on another port. */
  forget(): void;
}

export function createLocalAgent(shell: Shell): LocalAgent {
  const agent = shell.plugins.KorvuAgent;
  let port = 0;
  let running: Promise<number> | undefined;

  async function findPort(): Promise<number> {
    port = agent ? await waitForPort(shell, agent) : 0;
    return port;
  }

  return {
    port: () => port,
    check() {
      running ??= findPort().finally(() => {
        running = undefined;
      });
      return running;
    },
    forget() {
      port = 0;
    },
  };
}

async function waitForPort(shell: Shell, agent: AgentPlugin): Promise<number> {
  for (let tries = 0; tries <= mostTries; tries++) {
    if (tries > 0) await pause(tryEveryMs);
    const status = await agentStatus(agent);
    if (!status) return 0;
    const isTill = status.till === true && !shell.orderReady;
    followNativeMode(shell, isTill ? "till" : "agent");
    if (!isTill) return 0;
    // After an update the agent is about to be restarted from the screen's bundle.
    if (status.bundle?.ui !== status.bundle?.agent) continue;
    if (status.running && status.port) return status.port;
    if (tries === 0 && !status.running) await agent.start();
  }
  return 0;
}

function followNativeMode({ settings, save }: Shell, mode: "till" | "agent"): void {
  if (settings.mode !== "cloud" && settings.mode !== mode) save({ mode });
}
