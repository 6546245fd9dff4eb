// After a failover, what a till sells counts for the drawer of the device whose agent stands in. So it goes back to
// its own till's agent as soon as that one answers again, knows all that happened since, and nobody would notice.
import { type DerivedOrder, type HelloMessage, type ShiftView, type TillState, todaysOrders } from "#core";
import { inUseAtThisAgent } from "../interruptions/in-use.ts";
import { agentStore, practising, realAgent } from "./agent-store.ts";
import { linkStatus } from "./link-state.ts";
import { homeRole, isInPlaceOfHome, ownTills } from "./screen-home.ts";

/** Long enough to be between two customers, not between two presses. */
const quietMs = 15_000;

let touchedAt = performance.now();
function noteTouch(): void {
  touchedAt = performance.now();
}
for (const type of ["pointerdown", "keydown"]) window.addEventListener(type, noteTouch, { capture: true });

/** This screen's own tills, the best first, that are better than the one whose agent answers. */
function betterTills(): ReturnType<typeof ownTills> {
  const tills = ownTills();
  const here = tills.findIndex(({ till }) => till === agentStore.device);
  return tills.slice(0, here < 0 ? undefined : here);
}

/** Where they are, while nobody is using this till. */
export function waysHome(): string[] {
  if (homeRole() !== "till" || linkStatus() !== "open" || practising() || inUseAtThisAgent()) return [];
  if (performance.now() - touchedAt <= quietMs) return [];
  return betterTills().map(({ address }) => address);
}

/** Whether this screen may go to the agent that has said so at that address. */
export function mayGoHomeTo(there: HelloMessage, url: string): boolean {
  const isOwn = betterTills().some(({ till }) => till === there.device) || isInPlaceOfHome(there, url);
  return isOwn && isUpToDate(there.state) && waysHome().includes(url);
}

/** What was sold, paid and sent to the kitchen. An agent of another version may tell the rest in its own way. */
const sumsOfOrder = ({ id, status, total, paid, lines }: DerivedOrder) =>
  `${id} ${status} ${total} ${paid} ${lines.map(({ sent }) => sent)}`;
const sumsOfShift = ({ shift_id, expected }: ShiftView) => `${shift_id} ${expected}`;

/** An agent that comes back has yet to hear from the others what happened without it. */
function isUpToDate(there: TillState | null): boolean {
  const here = realAgent.state;
  if (!here || !there) return false;
  const shifts = ({ cash }: Pick<TillState, "cash">) => String((cash?.open ?? []).map(sumsOfShift).sort());
  return (
    here.business_day === there.business_day &&
    shifts(here) === shifts(there) &&
    todaysOrders(here).every((order) => {
      const same = there.orders[order.id];
      return same !== undefined && sumsOfOrder(order) === sumsOfOrder(same);
    })
  );
}
