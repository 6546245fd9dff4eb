// Asks the cloud whether a set-up code links a till, and to which store. A code that does not is handed to
// the web till or thrown away, so a cloud that is merely in trouble must not be taken to have refused the
// code.
import { decodeJson, isRecord } from "#core";
import { within } from "#native/within.ts";
import { cloudBase } from "../addresses.ts";
import type { Shell } from "../shell.ts";

const lookupMs = 10_000;

export interface Claim {
  code: string;
  store: string;
  name: string;
  brand: string;
  /** The store has a linked till already. */
  replaces: boolean;
}

type ClaimLookup = { kind: "linking"; claim: Claim } | { kind: "other" } | { kind: "offline" };

export async function lookupClaim({ plugins, settings }: Shell, code: string): Promise<ClaimLookup> {
  // Without an agent of its own a device cannot be linked, whatever the code is for.
  if (!plugins.KorvuAgent) return { kind: "other" };
  const asking = within<ClaimLookup>(lookupMs, async (signal) => {
    const response = await fetch(`${cloudBase(settings)}/setup/claim-lookup`, {
      method: "POST",
      headers: { "content-type": "application/json" },
      body: JSON.stringify({ code }),
      signal,
    });
    if (response.ok) return lookupIn(await response.text(), code);
    const { status } = response;
    return { kind: status >= 500 || status === 429 || status === 408 ? "offline" : "other" };
  });
  // No network, a time-out or a broken answer: none of them says anything about the code.
  return asking.catch(() => ({ kind: "offline" }));
}

function lookupIn(body: string, code: string): ClaimLookup {
  const answer = decodeJson(body);
  if (!isRecord(answer) || !answer.store) return { kind: "other" };
  const text = (field: string) => String(answer[field] ?? "");
  const replaces = Boolean(answer.replaces_identity);
  return {
    kind: "linking",
    claim: { code, store: text("store"), name: text("name"), brand: text("brand"), replaces },
  };
}
