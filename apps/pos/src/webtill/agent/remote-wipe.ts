// Head office may order a lost or stolen device to delete all that it holds.
import { type CloudMessageOf, canonicalJson, keyIdOf, verifySignature } from "#core";
import type { Surroundings } from "./surroundings.ts";
import type { AgentRegistration, WebTill } from "./web-till.ts";

const retryMs = 2000;

export async function isGenuineWipe(
  { wipe, sig }: CloudMessageOf<"WIPE">,
  { store, device }: AgentRegistration,
  trustedKeys: readonly string[],
): Promise<boolean> {
  const key = trustedKeys.find((trusted) => keyIdOf(trusted) === wipe.key_id);
  if (!key || wipe.store !== store.id || wipe.device !== device) return false;
  return verifySignature(key, sig, canonicalJson(wipe));
}

/** Tries until nothing is left: head office must not hear of a deletion that has not happened. */
export async function eraseEverything(till: WebTill, world: Surroundings): Promise<void> {
  world.screenSettings.write(undefined);
  for (;;) {
    try {
      return await till.erase();
    } catch (failure) {
      world.warn("This device's data could not be deleted", failure);
      await new Promise<void>((again) => world.after(retryMs, again));
    }
  }
}
