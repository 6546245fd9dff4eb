// The tokens by which agents know a screen that they have allowed. They are secrets: each goes into `auth` and
// nowhere else. The latest is also tried at an agent that this screen has never met, as tills of one store may
// share them; an agent that does not know it says so, and is not sent it again.
import { isRecord } from "#core";
import { keptStorage } from "../page/web-storage.ts";

const latestKey = "korvu.screenToken";
const byAgentKey = "korvu.screenTokens";

/** By socket address. "" stands for an agent that knows none. */
function tokensByAgent(): Record<string, unknown> {
  const kept = keptStorage.readJson(byAgentKey);
  return isRecord(kept) ? { ...kept } : {};
}

export function screenTokenFor(agentUrl: string): string | undefined {
  const own = tokensByAgent()[agentUrl];
  return (typeof own === "string" ? own : keptStorage.read(latestKey)) || undefined;
}

export function keepScreenToken(agentUrl: string, token: string): void {
  keptStorage.writeJson(byAgentKey, { ...tokensByAgent(), [agentUrl]: token });
  keptStorage.write(latestKey, token || null);
}

export function forgetScreenToken(agentUrl: string): void {
  const refused = screenTokenFor(agentUrl);
  const tokens = { ...tokensByAgent(), [agentUrl]: "" };
  keptStorage.writeJson(byAgentKey, tokens);
  const isAnothers = Object.values(tokens).includes(refused);
  if (!isAnothers && keptStorage.read(latestKey) === refused) keptStorage.write(latestKey, null);
}
