// The lock that wrong PINs lead to: 30 seconds, then five minutes, then until head office unlocks the screen.
import { isFiniteNumber, isRecord, minuteMs, translate } from "#core";

export interface PinLockState {
  /** Wrong PINs since the last step or match. */
  fails: number;
  /** How many steps have been taken. */
  level: number;
  /** When a timed lock ends. */
  until: number;
  /** When the last step was taken. */
  at: number;
}

export const pinLockSteps = [
  { fails: 5, lockMs: 30_000 },
  { fails: 3, lockMs: 5 * minuteMs },
  { fails: 3, lockMs: Number.POSITIVE_INFINITY },
];

export const unlocked: PinLockState = { fails: 0, level: 0, until: 0, at: 0 };

export function readPinLock(stored: unknown): PinLockState {
  if (!isRecord(stored) || !isFiniteNumber(stored.fails)) return unlocked;
  const number = (value: unknown) => (isFiniteNumber(value) ? value : 0);
  return {
    fails: stored.fails,
    level: number(stored.level),
    until: number(stored.until),
    at: number(stored.at),
  };
}

export function isEndless({ level }: PinLockState): boolean {
  return level >= pinLockSteps.length;
}

export function afterFailure(lock: PinLockState, now: number): PinLockState {
  const step = pinLockSteps[lock.level];
  const fails = lock.fails + 1;
  if (!step || fails < step.fails) return { ...lock, fails };
  const until = Number.isFinite(step.lockMs) ? now + step.lockMs : 0;
  return { fails: 0, level: lock.level + 1, until, at: now };
}

/** An unlock that is older than the last step was meant for an earlier lock. */
export function afterUnlock(lock: PinLockState, unlockAt: number): PinLockState {
  return lock.level > 0 && unlockAt >= lock.at ? unlocked : lock;
}

/**
 * After the clock was set back, a lock that seems to begin later than now would outlast its time, and head office's
 * unlock would seem to be older than it.
 */
export function notAhead(lock: PinLockState, now: number): PinLockState {
  if (lock.at <= now) return lock;
  return { ...lock, at: now, until: lock.until && now + lock.until - lock.at };
}

export function lockoutRemaining(lock: PinLockState, now = Date.now()): number {
  return isEndless(lock) ? Number.POSITIVE_INFINITY : Math.max(0, lock.until - now);
}

export function lockoutMessage(msLeft: number): string {
  if (!Number.isFinite(msLeft)) {
    return translate(
      "Too many wrong PINs. This screen is locked until a manager unlocks it in HQ (Store → Web till → Unlock screens).",
    );
  }
  const seconds = Math.ceil(msLeft / 1000);
  const wait =
    seconds < 90
      ? translate("{s} seconds", { s: seconds })
      : translate("{ceil} minutes", { ceil: Math.ceil(seconds / 60) });
  return translate("Too many wrong PINs. Try again in {x}.", { x: wait });
}
