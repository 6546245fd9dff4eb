// Tells whose PIN was typed, and counts the wrong ones. Head office is asked only before one is called wrong. All tabs
// of the origin share the count, so it is read anew for every change: another tab must not be worth five more guesses.
import { createEffect, createSignal, on, onCleanup, untrack } from "solid-js";
import { base64urlEncode, type StaffMember } from "#core";
import { keptStorage } from "#frame/page/web-storage.ts";
import { pause } from "#native/pause.ts";
import { now } from "#ui/clock.ts";
import { signedPost } from "./api.ts";
import {
  afterFailure,
  afterUnlock,
  lockoutMessage,
  lockoutRemaining,
  notAhead,
  type PinLockState,
  pinLockSteps,
  readPinLock,
  unlocked,
} from "./pin-lock.ts";
import type { StaffPinRecord, WebTillRegistration } from "./registration.ts";

const lockKey = "webtill.pinlock";
const iterations = 50_000;
/** The person at the keys waits for it, and a command must be answered within 5 seconds. */
const headOfficeWithinMs = 3500;

/** These rules stop somebody from guessing a manager's PIN and resetting the count with their own PIN. */
interface PinRules {
  /** The id of the person who said it is them. Anybody else's PIN is a wrong one. */
  expected?: string;
  /** Whether this person's PIN clears the count. Everybody's, when absent. */
  clearsCount?(person: StaffMember): boolean;
}

export async function hashPin(pin: string, salt: string): Promise<string> {
  const utf8 = new TextEncoder();
  const key = await crypto.subtle.importKey("raw", utf8.encode(pin), "PBKDF2", false, ["deriveBits"]);
  const method = { name: "PBKDF2", hash: "SHA-256", salt: utf8.encode(salt), iterations };
  return base64urlEncode(new Uint8Array(await crypto.subtle.deriveBits(method, key, 256)));
}

async function ownerOf(pin: string, staff: readonly StaffPinRecord[]): Promise<StaffMember | undefined> {
  for (const { id, name, role, salt, hash } of staff) {
    if ((await hashPin(pin, salt)) === hash) return { id, name, role };
  }
  return undefined;
}

/** `refresh` asks head office for the staff of now. */
export function createPinChecker(
  registration: () => WebTillRegistration | null | undefined,
  refresh: (device: WebTillRegistration) => Promise<void>,
) {
  const stored = () => readPinLock(keptStorage.readJson(lockKey));
  const [pinLockState, setLock] = createSignal(stored());
  let storageWorks = true;
  let lastCheck: Promise<unknown> = Promise.resolve();

  function latest(): PinLockState {
    const lock = storageWorks ? setLock(stored()) : untrack(pinLockState);
    const corrected = notAhead(lock, Date.now());
    if (corrected !== lock) keep(corrected);
    return corrected;
  }
  // Also while nobody types: the clock may be set right before a manager is asked to unlock the screen.
  createEffect(on(now, () => untrack(pinLockState).at > Date.now() && latest()));
  window.addEventListener("storage", latest);
  onCleanup(() => window.removeEventListener("storage", latest));

  function keep(lock: PinLockState): void {
    storageWorks = keptStorage.writeJson(lockKey, lock);
    setLock(lock);
  }

  function requireUnlocked(): void {
    const left = lockoutRemaining(latest());
    if (left > 0) throw new Error(lockoutMessage(left));
  }

  function countFailure(device: WebTillRegistration): void {
    const before = latest();
    const lock = afterFailure(before, Date.now());
    keep(lock);
    if (lock.level === before.level) return;
    const { fails } = pinLockSteps[before.level] ?? {};
    // The lock holds whether or not head office hears of it.
    signedPost(device, "lockout", { level: lock.level }, { fails }).catch(() => undefined);
    requireUnlocked();
  }

  async function check(pin: string, role: string | undefined, rules: PinRules): Promise<StaffMember | null> {
    const device = registration();
    if (!device) return null;
    requireUnlocked();
    async function match({ staff }: WebTillRegistration): Promise<StaffMember | undefined> {
      const candidates = staff.filter((each) => !role || each.role === role);
      const owner = await ownerOf(pin, candidates);
      return rules.expected && owner?.id !== rules.expected ? undefined : owner;
    }
    let person = await match(device);
    if (!person) {
      await Promise.race([refresh(device), pause(headOfficeWithinMs)]);
      const renewed = registration();
      if (renewed && renewed !== device) person = await match(renewed);
    }
    // Another tab may have locked the screen meanwhile.
    requireUnlocked();
    if (!person) {
      countFailure(device);
      return null;
    }
    if (rules.clearsCount?.(person) ?? true) keep(unlocked);
    return person;
  }

  return {
    pinLockState,

    /** Null for a wrong PIN; fails while the screen is locked. Checks take turns, so each sees the count so far. */
    checkPin(pin: string, role?: string, rules: PinRules = {}): Promise<StaffMember | null> {
      const turn = lastCheck.then(() => check(pin, role, rules));
      lastCheck = turn.catch(() => undefined);
      return turn;
    },

    /** `at` is by this device's clock. */
    headOfficeUnlocked(at: number): void {
      keep(afterUnlock(latest(), at));
    },
  };
}
