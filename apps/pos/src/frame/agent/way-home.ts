// After a failover, what a till sells counts for the drawer of the device whose agent stands in. So it goes back to
// its own till's agent as soon as that one answers again, knows all that happened since, and nobody would notice.
import { type TillState, todaysOrders } from "#core";
import { inUseAtThisAgent } from "../interruptions/in-use.ts";
import { agentStore, practising, realAgent } from "./agent-store.ts";
import { linkStatus } from "./link-state.ts";
import { homeRole, ownTills } from "./screen-home.ts";

/** Long enough to be between two customers, not between two presses. */
const quietMs = 15_000;

let touchedAt = performance.now();
function noteTouch(): void {
  touchedAt = performance.now();
}
for (const type of ["pointerdown", "keydown"]) window.addEventListener(type, noteTouch, { capture: true });

/** This till's own agents, the best first, while a lesser one answers and nobody is using the till. */
export function waysHome(): ReturnType<typeof ownTills> {
  const tills = ownTills();
  const here = tills.findIndex(({ till }) => till === agentStore.device);
  if (homeRole() !== "till" || here === 0) return [];
  if (linkStatus() !== "open" || practising() || inUseAtThisAgent()) return [];
  return performance.now() - touchedAt > quietMs ? tills.slice(0, here < 0 ? undefined : here) : [];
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
