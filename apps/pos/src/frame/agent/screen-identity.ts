// How this screen introduces itself to an agent: its name, and the token that the agent gave it.
import { type AgentLink, type AuthMessage, cleanText, omitAbsent, type ScreenKind, translate } from "#core";
import { screenKind } from "../page/page.ts";
import { keptStorage } from "../page/web-storage.ts";
import { openAgentLink, pairingState } from "./link-state.ts";
import { screenTokenFor } from "./screen-home.ts";

const nameKey = "korvu.screenName";
export const maxScreenNameLength = 40;

const kindNames: Record<ScreenKind, () => string> = {
  till: () => translate("Till screen"),
  kds: () => translate("Kitchen screen"),
  board: () => translate("Menu board"),
};

/** The first whose mark stands in the user-agent text. */
const platforms = [
  { mark: "iPad", name: () => "iPad" },
  { mark: "iPhone", name: () => "iPhone" },
  { mark: "Android", name: () => translate("Android") },
  { mark: "Windows", name: () => translate("Windows") },
  { mark: "Mac OS", name: () => translate("Mac") },
  { mark: "Linux", name: () => translate("Linux") },
];

export function screenName(): string {
  const kind = kindNames[screenKind]();
  const platform = platforms.find(({ mark }) => navigator.userAgent.includes(mark));
  return keptStorage.read(nameKey) || (platform ? `${kind} (${platform.name()})` : kind);
}

const introduction = (): AuthMessage => ({
  t: "auth",
  name: screenName(),
  kind: screenKind,
  lists_by_id: true,
  reads_catalog: true,
});

/** An empty name brings the default back. A till that is still deciding sees the new name at once. */
export function renameScreen(name: string): void {
  keptStorage.write(nameKey, cleanText(name, maxScreenNameLength) || null);
  if (pairingState()) openAgentLink()?.send(introduction());
}

export function sendAuth(link: AgentLink, agentUrl: string): void {
  const auth = omitAbsent<AuthMessage>({
    ...introduction(),
    token: screenTokenFor(agentUrl),
    failover: window.__korvuResolveAgent ? true : undefined,
  });
  link.send(auth);
}
