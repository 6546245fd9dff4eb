// Switches this device's store agent on or off for good. The agent reads its settings only as it starts.
import { type AgentPlugin, agentStatus, optional } from "#native/plugins.ts";

export async function restartAgent(agent: AgentPlugin): Promise<void> {
  await agent.stop();
  await agent.start();
}

/** Fails only when the device is still a till, and so would be one again at its next start. */
export async function retireAgent(agent: AgentPlugin | undefined): Promise<void> {
  if (!agent) return;
  try {
    await agent.setSettings({ mode: "screen" });
  } catch (error) {
    if ((await agentStatus(agent))?.till) throw error;
    return;
  }
  await optional(() => agent.stop());
}
