// After a failover, what a till sells counts for the drawer of the device whose agent stands in. So it goes back to
// its own till's agent as soon as that one answers again, knows all that happened since, and nobody would notice.
import { type TillState, todaysOrders } from "#core";
import { inUseAtThisAgent } from "../interruptions/in-use.ts";
import { agentStore, practising, realAgent } from "./agent-store.ts";
import { linkStatus } from "./link-state.ts";
import { homeRole, usualTill } from "./screen-home.ts";

/** Long enough to be between two customers, not between two presses. */
const quietMs = 15_000;

let touchedAt = performance.now();
function noteTouch(): void {
  touchedAt = performance.now();
}
for (const type of ["pointerdown", "keydown"]) window.addEventListener(type, noteTouch, { capture: true });

/** This till's own agent, while another one answers and nobody is using the till. */
export function wayHome(): ReturnType<typeof usualTill> {
  const usual = usualTill();
  if (homeRole() !== "till" || usual?.till === agentStore.device) return undefined;
  if (linkStatus() !== "open" || practising() || inUseAtThisAgent()) return undefined;
  return performance.now() - touchedAt > quietMs ? usual : undefined;
}

/** An agent that comes back has yet to hear from the others what was sold, paid and counted without it. */
export function isUpToDate(there: TillState | null): boolean {
  const here = realAgent.state;
  if (!here || !there) return false;
  const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
  return (
    here.business_day === there.business_day &&
    isSame(here.cash?.open, there.cash?.open) &&
    todaysOrders(here).every((order) => isSame(order, there.orders[order.id]))
  );
}
