// Head office's HTTP API for web tills: it sets browsers up, and answers only calls that such a browser has signed.
import { pbkdf2Sync, randomBytes, randomInt } from "node:crypto";
import type { IncomingMessage, ServerResponse } from "node:http";
import { text as readText } from "node:stream/consumers";
import {
  cachedPer,
  decodeJson,
  failureText,
  isOneOf,
  isRecord,
  minuteMs,
  ownEntry,
  type RosterSync,
  type UnknownRecord,
} from "#core";
import { sendJson } from "../local-server.ts";
import type { Premises } from "../premises.ts";
import type { StaffWithPin } from "../store/staff.ts";
import type { DeviceLogs } from "./device-logs.ts";
import type { BrowserRole, DeviceRegister } from "./devices.ts";
import type { OfficeSite, StandInHeadOffice } from "./head-office.ts";

/**
 * Serves a small set of named calls under one base path, each looked up by method and path. A
 * browser registers its public key by link, by code or by naming the demo store, and receives a
 * certificate and the store's data. Its later calls carry a signature, which `signer` checks
 * before anything is answered or changed. Invitations, access requests and grants live in memory
 * and end with this object.
 */
export const browserRoles = ["till", "kds", "board"] as const;

const base = "/webtill/api/";
/**
 * Applies both ways: a browser's clock may be up to 15 minutes behind or ahead.
 */
const signatureLifeMs = 15 * minuteMs;
const accessCodeLifeMs = 10 * minuteMs;
const accessMs = 30 * minuteMs;
/**
 * Leaves out I, O, 0 and 1, which are easily confused when a code is read aloud or copied.
 */
const unmistakable = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

/**
 * Carries the HTTP status to `answer`, which gives any other error a 500.
 */
class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

function randomCode(length: number, alphabet = unmistakable): string {
  return Array.from({ length }, () => alphabet[randomInt(alphabet.length)]).join("");
}

/** People type codes with dashes, spaces and small letters. */
const bare = (code: unknown) =>
  String(code)
    .replace(/[^a-z\d]/gi, "")
    .toUpperCase();

/**
 * Each run draws a new salt and does 50,000 rounds, so hashing an unchanged PIN again would cost
 * time and give a different record.
 */
const pinRecordOf = cachedPer(({ id, name, role, pin }: StaffWithPin) => {
  const salt = randomBytes(12).toString("base64url");
  return { id, name, role, salt, hash: pbkdf2Sync(pin, salt, 50_000, 32, "sha256").toString("base64url") };
});

interface Invitation {
  link: string;
  code: string;
  role: BrowserRole;
}

interface WebTillSources {
  headOffice: StandInHeadOffice;
  devices: DeviceRegister;
  deviceLogs: DeviceLogs;
  /** May be replaced: a web till hears of it at its next refresh. */
  staff: readonly StaffWithPin[];
  roster: RosterSync;
  plan(): unknown;
}

export class WebTillApi implements OfficeSite {
  private readonly invitations = new Set<Invitation>();
  /** By device. */
  private readonly accessRequests = new Map<string, { code: string; unlockCode: string; at: number }>();
  private readonly accessUntil = new Map<string, number>();
  private unlockedAt: number | undefined;

  /**
   * The keys must match what `http` builds: the method, a space and all that follows the base
   * path. A query string would be part of the name and find no call.
   */
  private readonly calls: Record<string, (body: UnknownRecord) => unknown> = {
    "GET demo-stores": () => ({ stores: [this.store()] }),
    "POST register": (body) => this.register(body),
    "POST refresh": (body) => {
      // Throws unless the signature holds, so it has to come before the sources are read.
      this.signer(body, "refresh");
      const { roster, plan } = this.sources;
      return { ...this.pins(), roster, plan: plan(), unlock_at: this.unlockedAt };
    },
    "POST lockout": (body) => {
      const device = this.signer(body, "lockout", body.level);
      this.premises.say(`Head office: ${device} is locked after wrong PINs (level ${Number(body.level)}).`);
      return { ok: true };
    },
    "POST access": (body) => this.access(this.signer(body, "access", body.action), body),
  };

  constructor(
    private readonly premises: Premises,
    readonly sources: WebTillSources,
  ) {}

  /** The link sets up a screen of that role, the code one of any. Using either uses both up. */
  invite(role: BrowserRole): Invitation {
    const invitation = {
      link: randomBytes(24).toString("base64url"),
      code: `${randomCode(4)}-${randomCode(4)}`,
      role,
    };
    this.invitations.add(invitation);
    return invitation;
  }

  /** Lifts every lock that wrong PINs have led to so far. */
  unlockScreens(): void {
    // Screens learn of this as `unlock_at` in the answer to their next refresh.
    this.unlockedAt = this.premises.now();
  }

  /** What head office answers to a code that is read to it. */
  unlockCodeFor(code: string): string {
    const request = [...this.accessRequests.values()].find((each) => bare(each.code) === bare(code));
    if (!request) throw new Error(`No screen has asked with the code ${code}.`);
    return request.unlockCode;
  }

  http(request: IncomingMessage, response: ServerResponse): boolean {
    if (!request.url?.startsWith(base)) return false;
    const name = `${request.method} ${request.url.slice(base.length)}`;
    // The call runs inside `reach`. A rejection there, or while the body is read, cuts the
    // connection, so the browser sees a network failure and not an error answer.
    readText(request)
      .then((text) => this.sources.headOffice.reach(() => this.answer(name, decodeJson(text))))
      .then(
        ({ body, status }) => sendJson(response, body, status),
        () => response.destroy(),
      );
    return true;
  }

  /**
   * Turns whatever a call throws into an error body. Calls must be synchronous: the rejection of a
   * promise would escape this `try`.
   */
  private answer(name: string, body: unknown): { body: unknown; status: number } {
    try {
      const call = ownEntry(this.calls, name);
      if (!call) throw new Refusal(404, "Not found");
      return { body: call(isRecord(body) ? body : {}), status: 200 };
    } catch (failure) {
      return {
        body: { error: failureText(failure) },
        status: failure instanceof Refusal ? failure.status : 500,
      };
    }
  }

  private store() {
    const { id, catalog } = this.premises.store;
    return { id, name: catalog.hq?.store_name ?? catalog.brand };
  }

  private pins() {
    const { staff } = this.sources;
    // One length stands for all, so the PINs are taken to be equally long. With no staff it is
    // undefined, and JSON leaves it out.
    return { staff: staff.map(pinRecordOf), pin_len: staff[0]?.pin.length };
  }

  private register(body: UnknownRecord) {
    const { store, say } = this.premises;
    const { devices, deviceLogs } = this.sources;
    const { pubkey } = body;
    if (!isOneOf(browserRoles, body.role)) throw new Refusal(400, "Pick what this screen is");
    // 43 characters of unpadded base64url hold 32 bytes.
    if (typeof pubkey !== "string" || !/^[\w-]{43}$/.test(pubkey))
      throw new Refusal(400, "That is no public key");
    // Comes after the checks on role and key because `admit` uses the invitation up; a malformed
    // request must not spend it. A link's role overrides the one asked for, while a code leaves
    // the choice to the browser.
    const role = this.admit(body) ?? body.role;
    const cert = devices.enrol(role, pubkey);
    say(`Head office: a browser is now ${cert.device}.`);
    return {
      device: cert.device,
      role,
      cert,
      identity: devices.identity,
      store: { ...this.store(), demo: true },
      catalog: store.catalog,
      ...this.pins(),
      events: store.log,
      vv: deviceLogs.vector(),
    };
  }

  /** Gives the role that a link was made for. A demo store needs neither link nor code. */
  private admit({ link, code, store }: UnknownRecord): BrowserRole | undefined {
    const invited = link !== undefined || code !== undefined;
    // Without an invitation the store's id is required. With one it may be left out, but a wrong
    // id is still refused.
    if ((store !== undefined || !invited) && store !== this.store().id)
      throw new Refusal(404, "No such store");
    if (!invited) return undefined;
    // An absent code becomes "UNDEFINED" in `bare`, nine characters, which cannot equal an
    // eight-character code.
    const invitation = [...this.invitations].find(
      (each) => each.link === link || bare(each.code) === bare(code),
    );
    if (!invitation)
      throw new Refusal(403, `That set-up ${link ? "link" : "code"} is not right, or has been used`);
    this.invitations.delete(invitation);
    return link ? invitation.role : undefined;
  }

  /** The device that has signed this call. */
  private signer({ store, device, ts, sig }: UnknownRecord, purpose: string, ...more: unknown[]): string {
    // Field order and separators must be exactly those that the browser signed. For a lockout,
    // `more` adds the level as the last field.
    const text = [`korvu-webtill-${purpose}`, store, device, ts, ...more].join(":");
    // A missing or unreadable `ts` gives NaN, for which the comparison is false, so the call is
    // refused.
    const recent = Math.abs(this.premises.now() - Number(ts)) <= signatureLifeMs;
    if (store === this.store().id && recent && this.sources.devices.signedBy(device, text, sig))
      return String(device);
    throw new Refusal(401, "This screen is not known to head office, or its clock is wrong");
  }

  private access(device: string, { action, code }: UnknownRecord) {
    const now = this.premises.now();
    if (action === "status") return { full_until: this.accessUntil.get(device) ?? 0 };
    if (action === "request") {
      const request = {
        code: `${randomCode(3)}-${randomCode(3)}`,
        unlockCode: randomCode(6, "0123456789"),
        at: now,
      };
      // Replaces the device's earlier request, whose codes stop working.
      this.accessRequests.set(device, request);
      this.premises.say(`Head office: ${device} asks for access. Type "unlock ${request.code}".`);
      return { code: request.code };
    }
    if (action !== "unlock") throw new Refusal(400, "Unknown action");
    const request = this.accessRequests.get(device);
    // With no request open the left side is undefined, which never equals the string that `bare`
    // gives.
    if (request?.unlockCode !== bare(code)) return { ok: false };
    // Deleted before its age is tested, so the right code works once even when it comes too late.
    this.accessRequests.delete(device);
    if (now - request.at > accessCodeLifeMs) return { ok: false, error: "That unlock code has expired" };
    // Unlocked at 12:00, the device has full access until 12:30, which "status" then reports.
    this.accessUntil.set(device, now + accessMs);
    return { ok: true, until: now + accessMs };
  }
}
