// The tokens by which agents know a screen that they have allowed. They are secrets: each goes into `auth` and
// nowhere else. The latest is also tried at an agent that this screen has never met, as tills of one store may
// share them; an agent that does not know it says so, and is not sent it again.
import { isRecord } from "#core";
import { korvuShell } from "#native/bridge.ts";
import { keptStorage } from "../page/web-storage.ts";

const latestKey = "korvu.screenToken";
const byAgentKey = "korvu.screenTokens";

/** By socket address, and by name. "" stands for an agent that knows none. */
function tokensByAgent(): Record<string, unknown> {
  const kept = keptStorage.readJson(byAgentKey);
  return isRecord(kept) ? { ...kept } : {};
}

/** After a power cut, a router may give the tills each other's addresses, so the name that one announces comes first. */
function keysOf(agentUrl: string): string[] {
  const { store, device } = korvuShell()?.found.get(agentUrl.replace(/^ws:\/\/|\/ui$/g, "")) ?? {};
  return device ? [`${store}/${device}`, agentUrl] : [agentUrl];
}

function withToken(agentUrl: string, token: string): Record<string, unknown> {
  return Object.assign(tokensByAgent(), ...keysOf(agentUrl).map((key) => ({ [key]: token })));
}

export function screenTokenFor(agentUrl: string): string | undefined {
  const tokens = tokensByAgent();
  const own = keysOf(agentUrl).map((key) => tokens[key]);
  return [...own, keptStorage.read(latestKey)].find((token) => typeof token === "string") || undefined;
}

export function keepScreenToken(agentUrl: string, token: string): void {
  keptStorage.writeJson(byAgentKey, withToken(agentUrl, token));
  keptStorage.write(latestKey, token || null);
}

export function forgetScreenToken(agentUrl: string): void {
  const refused = screenTokenFor(agentUrl);
  const tokens = withToken(agentUrl, "");
  keptStorage.writeJson(byAgentKey, tokens);
  const isAnothers = Object.values(tokens).includes(refused);
  if (!isAnothers && keptStorage.read(latestKey) === refused) keptStorage.write(latestKey, null);
}
