// Head office's register of the browsers that are devices of the store, and the key with which it vouches for them.
import { createPrivateKey, createPublicKey, generateKeyPairSync, sign, verify } from "node:crypto";
import { canonicalJson, keyIdOf, type PrivateKeyRecord, type WipeOrder } from "#core";
import type { KeptRecord } from "../demo-folder.ts";
import type { Premises } from "../premises.ts";

/** Order numbers are dealt out among this many tills. The store agent's is the first. */
const tillSlots = 8;

export type BrowserRole = "till" | "kds" | "board";

export interface DeviceCertificate {
  store: string;
  device: string;
  role: BrowserRole;
  pubkey: string;
  till_index?: number;
  issued_at: number;
  key_id: string;
  sig: string;
}

interface RegisteredDevice {
  cert: DeviceCertificate;
  /** Ordered, and sent whenever the device connects. */
  wipe?: WipeOrder;
  /** The device has confirmed its wipe. */
  wiped?: boolean;
}

export function newOfficeKey(): PrivateKeyRecord {
  return generateKeyPairSync("ed25519").privateKey.export({ format: "jwk" });
}

export class DeviceRegister {
  readonly identity = { till_slots: tillSlots };
  /** Hear of a device whose wipe has been ordered. */
  readonly wipeListeners = new Set<(device: string) => void>();
  private readonly key: PrivateKeyRecord;
  private readonly devices: KeptRecord<RegisteredDevice[]>;

  /** Without a key, it makes one and keeps it. */
  constructor(
    private readonly premises: Pick<Premises, "store" | "folder" | "now">,
    key?: PrivateKeyRecord,
  ) {
    const kept = premises.folder.record<PrivateKeyRecord | undefined>("office-key", key);
    this.key = kept.read() ?? newOfficeKey();
    kept.write(this.key);
    this.devices = premises.folder.record("devices", []);
  }

  /** What a build must have among its trusted keys to obey a wipe. */
  get publicKey(): string {
    return this.key.x ?? "";
  }

  all(): readonly RegisteredDevice[] {
    return this.devices.read();
  }

  find(device: unknown): RegisteredDevice | undefined {
    return this.all().find(({ cert }) => cert.device === device);
  }

  /** Throws what the set-up screen shows. */
  enrol(role: BrowserRole, pubkey: string): DeviceCertificate {
    const { store, now } = this.premises;
    const fields = {
      store: store.id,
      device: `web-${role}-${this.all().length + 1}`,
      role,
      pubkey,
      ...(role === "till" && { till_index: this.freeTillIndex() }),
      issued_at: now(),
      key_id: keyIdOf(this.publicKey),
    };
    const cert = { ...fields, sig: this.sign(fields) };
    this.devices.write([...this.all(), { cert }]);
    return cert;
  }

  /** Whether that device, not yet wiped, has signed the text. */
  signedBy(device: unknown, text: string, signature: unknown): boolean {
    const known = this.find(device);
    if (!known || known.wiped || typeof signature !== "string") return false;
    try {
      const key = createPublicKey({
        key: { kty: "OKP", crv: "Ed25519", x: known.cert.pubkey },
        format: "jwk",
      });
      return verify(null, Buffer.from(text), key, Buffer.from(signature, "base64url"));
    } catch {
      // What it registered with was no key.
      return false;
    }
  }

  /** Head office's signature over the record's canonical JSON. */
  sign(record: object): string {
    const key = createPrivateKey({ key: { ...this.key }, format: "jwk" });
    return sign(null, Buffer.from(canonicalJson(record)), key).toString("base64url");
  }

  orderWipe(device: string, reason: string): void {
    const { store } = this.premises;
    const wipe = { id: `wipe-${device}`, key_id: keyIdOf(this.publicKey), store: store.id, device, reason };
    this.change(device, { wipe });
    for (const listener of this.wipeListeners) listener(device);
  }

  confirmWipe(device: string): void {
    this.change(device, { wiped: true });
  }

  private change(device: string, fields: Partial<RegisteredDevice>): void {
    if (!this.find(device)) throw new Error(`There is no device ${device}.`);
    this.devices.write(this.all().map((one) => (one.cert.device === device ? { ...one, ...fields } : one)));
  }

  /** The one that has been given least often, so that a demo never runs out of them. */
  private freeTillIndex(): number {
    const tills = this.all().filter(({ cert }) => cert.role === "till").length;
    return 2 + (tills % (tillSlots - 1));
  }
}
