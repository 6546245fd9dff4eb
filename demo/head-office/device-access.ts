// What head office decides about a store's devices: whether it has adopted the store, which till is the main one,
// and the unlock codes that it reads out over the phone.
import { createHmac, randomBytes } from "node:crypto";
import { minuteMs } from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";
import { isSameCode, spokenCode } from "../spoken-code.ts";

const adoptionLifeMs = 48 * 60 * minuteMs;

interface StoreStanding {
  linked: boolean;
  /** Asked for by the store, and not yet entered at head office. */
  adoption?: { code: string; expires_at: number };
  browserScreens: boolean;
}

export class DeviceAccess {
  private readonly kept: KeptRecord<StoreStanding>;
  /** The agents know it too, so a device can be unlocked without the internet. */
  private readonly secret = randomBytes(32);

  constructor(
    private readonly premises: Premises,
    /** Added tills last only as long as the demo runs, so this does too. */
    public mainTill: string,
  ) {
    this.kept = premises.folder.record<StoreStanding>("store-standing", {
      linked: true,
      browserScreens: true,
    });
  }

  standing(): StoreStanding {
    const { adoption, ...standing } = this.kept.read();
    return adoption && adoption.expires_at > this.premises.now() ? { ...standing, adoption } : standing;
  }

  change(changes: Partial<StoreStanding>): void {
    this.kept.write({ ...this.standing(), ...changes });
  }

  unlockCode(accessCode: string): string {
    const bare = accessCode.toUpperCase().replace(/\W/g, "");
    const digest = createHmac("sha256", this.secret).update(bare).digest();
    return String(digest.readUInt32BE() % 1_000_000).padStart(6, "0");
  }

  offerAdoption(): void {
    if (this.standing().linked) throw new Error("This store is already linked to head office");
    this.change({ adoption: { code: spokenCode(3), expires_at: this.premises.now() + adoptionLifeMs } });
  }

  adopt(code: string): void {
    const { adoption } = this.standing();
    if (!adoption || !isSameCode(adoption.code, code)) throw new Error("No store waits with that code.");
    this.change({ linked: true, adoption: undefined });
  }
}
