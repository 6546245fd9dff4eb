// The store's clock: its agent's. Whatever a screen sends as a time, or compares with one of the store's, is by
// this clock, as a tablet's own can be an hour off. The clock of `ui/` shows the same time as a signal.
import { setStoreClock } from "#ui/clock.ts";
import { httpAddressOf, measureClock } from "./clock-offset.ts";

export { storeNow as agentNow } from "#ui/clock.ts";

/** Somebody may put the agent's clock right in the middle of a queue, and the kitchen holds food by what was promised. */
const measureEveryMs = 10_000;

let followed: string | undefined;

/** From the agent's first word on, and until another answers. An agent inside the page shares its clock. */
export function followClockOf(agentUrl: string): void {
  if (!followed) setInterval(() => void measure(), measureEveryMs);
  followed = agentUrl;
  // One round trip tells an hour, and the next press may already promise a time.
  void measure(1).then(() => measure());
}

async function measure(sampleCount?: number): Promise<void> {
  const asked = followed;
  const measured = asked && (await measureClock(httpAddressOf(asked), sampleCount));
  // The last offset stands while the agent is away.
  if (measured && asked === followed) setStoreClock(measured.offset);
}
