// Which view the customer display shows. After a payment it goes by the clock alone, from the change to the
// thanks to the welcome, so a snapshot that is sent again restarts nothing.
import type { CustomerDisplaySnapshot } from "#frame/display/customer-display-snapshot.ts";

type DisplayView = "off" | "idle" | "order" | "change" | "thanks";

const changeShowMs = 10_000;
const thanksShowMs = 4000;
/** A payment that lies further ahead was made before the clock was set back. */
const clockJitterMs = 1000;

export function displayView(
  snapshot: Pick<CustomerDisplaySnapshot, "state" | "change" | "paid_at"> | undefined,
  off: boolean,
  now: number,
): DisplayView {
  if (off) return "off";
  if (!snapshot || snapshot.state === "idle") return "idle";
  if (snapshot.state !== "paid") return "order";
  const elapsed = now - (snapshot.paid_at ?? 0);
  if (elapsed < -clockJitterMs) return "idle";
  const changeMs = snapshot.change > 0 ? changeShowMs : 0;
  if (changeMs > 0 && elapsed < changeMs) return "change";
  return elapsed < changeMs + thanksShowMs ? "thanks" : "idle";
}
