// Both ends of a join: the main till makes one-time codes, and a new device's agent redeems one over HTTP.
import { type CommandArgs, type DeviceRole, isOneOf, type JoinCodeOffer, minuteMs } from "#core";
import type { DeviceAccess } from "../head-office/device-access.ts";
import { sendJson } from "../local-server.ts";
import { isSameCode, spokenCode } from "../spoken-code.ts";
import type { StandInAgent } from "../store-agent.ts";

const codeLifeMs = 10 * minuteMs;
const answerTimeoutMs = 3000;
const roles = ["till", "kds", "board", "handheld"] as const;
const codeHeader = "x-join-code";

export const addressOf = (agent: StandInAgent) => `127.0.0.1:${agent.port}`;

export function offerJoinCodes(agent: StandInAgent, access: DeviceAccess): void {
  // Open offers, held in memory. `find` returns the very object that was added, so it can be
  // deleted by identity.
  const offers = new Set<JoinCodeOffer & { role?: DeviceRole }>();

  function createJoinCode({ role }: CommandArgs): JoinCodeOffer {
    // The agent's own device must be the main till; any other is told which till to use.
    if (access.mainTill !== agent.device) throw new Error(`Add devices on the main till, ${access.mainTill}`);
    const expires = agent.model.now() + codeLifeMs;
    const offer = {
      code: spokenCode(2),
      port: agent.port ?? 0,
      hosts: [addressOf(agent)],
      pair_v: 2,
      expires,
    };
    // The role is stored beside the code but left out of the reply, so the new device learns it by
    // redeeming. A role outside `roles` is stored as undefined.
    offers.add({ ...offer, role: isOneOf(roles, role) ? role : undefined });
    return offer;
  }

  agent.plug({
    handlers: { createJoinCode },
    status: () => ({ lan: [addressOf(agent)] }),
    http(request, response) {
      if (request.method !== "POST" || request.url !== "/pair") return false;
      const offer = [...offers].find(({ code }) => isSameCode(code, request.headers[codeHeader]));
      // The offer is removed before its expiry is looked at, so a single match spends the code, in
      // time or not.
      if (offer) offers.delete(offer);
      // A code made at 0 expires at 600,000. Redeemed at 599,999 it gives its role; at 600,000 it
      // gets a 403.
      if (offer && offer.expires > agent.model.now()) sendJson(response, { role: offer.role });
      else sendJson(response, {}, 403);
      return true;
    },
  });
}

/** `nearby` gives the addresses that a search of the network would find. */
export function joinByCode(agent: StandInAgent, nearby: () => string[]): void {
  async function pair({ code, hosts, host }: CommandArgs): Promise<object> {
    if (agent.paired) throw new Error("This device already belongs to a store");
    // A typed address replaces both lists, so neither is tried as a fallback.
    const addresses =
      typeof host === "string" ? [host] : [...(Array.isArray(hosts) ? hosts : []), ...nearby()];
    let refusal = "No till was found. Check that both are on the same network, or type the till's address.";
    // Addresses are tried one after another, and the Set drops one that was both offered and found
    // nearby. A 403 changes the final message but does not end the search, as a later till may
    // still accept the code.
    for (const address of new Set(addresses)) {
      const answer = await redeem(String(address), String(code));
      if (answer?.status === 403) refusal = "That code is wrong, was used, or has expired. Make a new one.";
      if (!answer?.ok) continue;
      const { role } = await answer.json();
      agent.model.role = isOneOf(roles, role) ? role : undefined;
      // Set once a till has accepted the code, so a failed attempt can be repeated, and before the
      // screens that were already connected are admitted.
      agent.paired = true;
      for (const screen of agent.screens()) agent.admit(screen);
      return {};
    }
    throw new Error(refusal);
  }
  agent.plug({ handlers: { pair } });
}

/** Nothing when no till answers. The demo never calls beyond this machine. */
async function redeem(address: string, code: string): Promise<Response | undefined> {
  // Any other form of address counts as a till that did not answer, and `pair` moves on.
  if (!/^(127\.0\.0\.1|localhost):\d+$/.test(address)) return undefined;
  const request = {
    method: "POST",
    headers: { [codeHeader]: encodeURIComponent(code) },
    signal: AbortSignal.timeout(answerTimeoutMs),
  };
  // A refused connection and the timeout both reject, and both end as undefined. As `pair` waits
  // for each address in turn, three silent ones cost about 9 seconds.
  return fetch(`http://${address}/pair`, request).catch(() => undefined);
}
