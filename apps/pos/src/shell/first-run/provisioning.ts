// A locked tablet that head office provisioned with a one-time code links itself, unless somebody has
// begun to set it up by hand, or it would replace the store's till.
import { optional } from "#native/plugins.ts";
import { lookupClaim } from "./claim-lookup.ts";
import { clearProvision, linkToStore } from "./outcomes.ts";
import type { Setup } from "./setup.ts";
import { normCode } from "./setup-input.ts";

export async function linkProvisionedTablet(setup: Setup, isOnHome: () => boolean): Promise<void> {
  const { shell } = setup;
  const { KorvuDevice: device, KorvuAgent: agent } = shell.plugins;
  if (!device || !agent) return;
  const provision = (await optional(() => device.info()))?.provision;
  if (!provision || !isOnHome()) return;

  const { cloud, code } = provision;
  if (cloud && /^https?:\/\/\S+$/.test(cloud) && cloud !== shell.settings.cloud) shell.save({ cloud });
  if (!code) return;

  const lookup = await lookupClaim(shell, normCode(code));
  if (!isOnHome() || lookup.kind === "offline") return;
  if (lookup.kind === "other") {
    void clearProvision(setup);
    setup.show({ name: "code", placeholder: "The code in the QR was used or expired" });
  } else if (lookup.claim.replaces) {
    setup.show({ name: "confirm", claim: lookup.claim });
  } else {
    await linkToStore(setup, lookup.claim);
  }
}
