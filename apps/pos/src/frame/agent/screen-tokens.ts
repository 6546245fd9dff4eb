// The tokens by which agents know a screen that they have allowed. They are secrets: each goes into `auth` and
// nowhere else. An agent that has given none is sent the latest, as tills of one store may share them.
import { isRecord } from "#core";
import { hostAndPortOf } from "#native/agent-address.ts";
import { korvuShell } from "#native/bridge.ts";
import { keptStorage } from "../page/web-storage.ts";

const latestKey = "korvu.screenToken";
const byAgentKey = "korvu.screenTokens";

/** All tokens, where storage is full or blocked: a manager is not asked again each time that the link is cut. */
let unstored: Record<string, unknown> | undefined;

/** By socket address, and by name. */
function tokensByAgent(): Record<string, unknown> {
  const kept = unstored ?? keptStorage.readJson(byAgentKey);
  return isRecord(kept) ? { ...kept } : {};
}

function storeTokens(tokens: Record<string, unknown>): void {
  unstored = keptStorage.writeJson(byAgentKey, tokens) ? undefined : tokens;
}

const announcementAt = (agentUrl: string) => korvuShell()?.found.get(hostAndPortOf(agentUrl));

/** After a power cut, a router may give the tills each other's addresses, so the name of the one there comes first. */
function keysOf(agentUrl: string): string[] {
  const { store, device } = announcementAt(agentUrl) ?? {};
  return device ? [`${store}/${device}`, agentUrl] : [agentUrl];
}

/** What an agent says of itself holds: until the tills announce themselves anew, an address bears its former one's name. */
function nameAgent(agentUrl: string, device: string): void {
  const announcement = announcementAt(agentUrl);
  if (announcement) announcement.device = device;
}

function tokenOf(agentUrl: string): string | undefined {
  const tokens = tokensByAgent();
  const own = keysOf(agentUrl).map((key) => tokens[key]);
  return [...own, keptStorage.read(latestKey)].find((token) => typeof token === "string");
}

/** By address, the token that last went to the agent there, or came from it. */
const lastTokens = new Map<string, string | undefined>();

export function screenTokenFor(agentUrl: string): string | undefined {
  const token = tokenOf(agentUrl);
  lastTokens.set(agentUrl, token);
  return token;
}

export function keepScreenToken(agentUrl: string, token: string): void {
  lastTokens.set(agentUrl, token);
  const given = keysOf(agentUrl).map((key) => ({ [key]: token }));
  storeTokens(Object.assign(tokensByAgent(), ...given));
  keptStorage.write(latestKey, token);
}

/** That agent has let this screen in. When it gave the token, its name may not have been known. */
export function confirmScreenToken(agentUrl: string, device: string): void {
  nameAgent(agentUrl, device);
  const token = lastTokens.get(agentUrl);
  if (token) keepScreenToken(agentUrl, token);
}

/** True when that agent was sent another's token, and has yet to see its own. */
export function refuseScreenToken(
  agentUrl: string,
  { device, forget }: { device: string; forget?: boolean },
): boolean {
  const refused = lastTokens.get(agentUrl);
  nameAgent(agentUrl, device);
  if (forget) {
    const tokens = tokensByAgent();
    for (const key of keysOf(agentUrl)) if (tokens[key] === refused) delete tokens[key];
    storeTokens(tokens);
    const isAnothers = Object.values(tokens).includes(refused);
    if (!isAnothers && keptStorage.read(latestKey) === refused) keptStorage.write(latestKey, null);
  }
  const own = tokenOf(agentUrl);
  return own !== undefined && own !== refused;
}
