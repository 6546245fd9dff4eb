// The agent's clock, by which everything in its log is stamped. The device's own may be minutes off.
import { createEffect, createRoot, untrack } from "solid-js";
import { isRecord, minuteMs } from "#core";
import { isWebTill, mockMode } from "../page/page.ts";
import { agentUrl, linkStatus } from "./link-state.ts";

const roundTrips = 5;
const answerWithinMs = 3000;
const measureEveryMs = 10 * minuteMs;

let offsetMs = 0;

/** Milliseconds since the epoch. */
export function agentNow(): number {
  return Date.now() + offsetMs;
}

// An agent inside the page shares the page's clock.
if (!mockMode && !isWebTill) {
  createRoot(() => createEffect(measure));
  setInterval(() => untrack(measure), measureEveryMs);
}

/** The quickest answer counts: a slow one is mostly slow in one direction, which skews what it says. */
async function measure(): Promise<void> {
  const url = agentUrl();
  if (!url || linkStatus() !== "open") return;
  let quickest = Infinity;
  for (let asked = 0; asked < roundTrips; asked++) {
    const answer = await askTime(url);
    if (!answer || answer.tookMs >= quickest) continue;
    quickest = answer.tookMs;
    offsetMs = answer.offsetMs;
  }
}

async function askTime(url: string): Promise<{ offsetMs: number; tookMs: number } | undefined> {
  const request = new AbortController();
  const timeout = setTimeout(() => request.abort(), answerWithinMs);
  const askedAt = Date.now();
  // The device's clock may be set meanwhile; this one never jumps.
  const startedAt = performance.now();
  try {
    const address = `${url.replace(/^ws/, "http").replace(/\/ui$/, "")}/time`;
    const response = await fetch(address, { cache: "no-store", signal: request.signal });
    const tookMs = performance.now() - startedAt;
    const answer: unknown = await response.json();
    if (!isRecord(answer) || typeof answer.t !== "number") return undefined;
    return { offsetMs: Math.round(answer.t - (askedAt + tookMs / 2)), tookMs };
  } catch {
    // An agent that does not tell the time: the device's own clock stands.
    return undefined;
  } finally {
    clearTimeout(timeout);
  }
}
