// The store's clock: its agent's. Whatever a screen sends as a time, or compares with one of the store's, is by
// this clock, as a tablet's own can be an hour off. The clock of `ui/` shows the same time as a signal.
import { isFiniteNumber } from "#core";
import { pause } from "#native/pause.ts";
import { setStoreClock } from "#ui/clock.ts";
import { isWebTill } from "../page/page.ts";
import { keptStorage } from "../page/web-storage.ts";
import { httpAddressOf, measureClock } from "./clock-offset.ts";

export { storeNow as agentNow } from "#ui/clock.ts";

/** Somebody may put the agent's clock right in the middle of a queue, and the kitchen holds food by what was promised. */
const measureEveryMs = 10_000;
const lookEveryMs = 1000;
const jumpMs = 1000;

/**
 * A device's clock is put right over the internet. So when a web till starts without that, or on a slow line, it is
 * still as far off as it was.
 */
const leadKey = "korvu.clockLead";

interface Pace {
  everyMs: number;
  /** For one answer. */
  patienceMs?: number;
}

/** A line without an answer must not hold up what somebody records. */
const settleWithinMs = 2000;

let followed: ({ server: string } & Pace) | undefined;
let measuredAt = 0;
let settled = Promise.resolve();

/** It jumps when somebody sets this device's clock, and when the device has slept. */
const clockSetting = () => Date.now() - performance.now();
let lastSetting = clockSetting();
const hasJumpedSince = (setting: number) => Math.abs(clockSetting() - setting) > jumpMs;

/**
 * From the agent's first word on, and until another answers. An agent inside the page shares its clock. Ends with the
 * first answer, or without one after a few seconds.
 */
export function followClockOf(address: string, pace: Pace = { everyMs: measureEveryMs }): Promise<void> {
  if (!followed) setInterval(look, lookEveryMs);
  followed = { server: httpAddressOf(address), ...pace };
  const lead = isWebTill && keptStorage.readJson(leadKey);
  if (isFiniteNumber(lead)) setStoreClock(lead);
  return measureAnew();
}

function look(): void {
  if (hasJumpedSince(lastSetting)) void measureAnew();
  else if (followed && performance.now() - measuredAt >= followed.everyMs) void measure();
}

/** One round trip tells an hour, and the next press may already promise a time. */
function measureAnew(): Promise<void> {
  const first = measure(1);
  settled = Promise.race([first, pause(settleWithinMs)]);
  void first.then(() => measure());
  return first;
}

/** Somebody may have set this device's clock a moment ago, and what they press next would be recorded by it. */
export function clockSettled(): Promise<void> {
  if (hasJumpedSince(lastSetting)) void measureAnew();
  return settled;
}

async function measure(sampleCount?: number): Promise<void> {
  const asked = followed;
  measuredAt = performance.now();
  const setting = clockSetting();
  lastSetting = setting;
  const measured = asked && (await measureClock(asked.server, sampleCount, asked.patienceMs));
  // The last offset stands while the agent is away.
  if (!measured || asked !== followed || hasJumpedSince(setting)) return;
  setStoreClock(measured.offset);
  if (isWebTill) keptStorage.writeJson(leadKey, measured.offset);
}
